namespace Quorin;

/// <summary>Who that is, and in a match whose side he is on.</summary>
public sealed class PlayerNickNameNameplate : HeadPlate
{
    static readonly Colour FriendColor = Colour.Hex("A6E07A"), EnemyColor = Colour.Hex("FF8A70");

    protected override string Words => PlayerNames.Shorten(PlayerOwner.CurrentCustomizationPlayer!.playerName);

    protected override void OnFrame()
    {
        base.OnFrame();
        Text.ColourOverride = ColourOf(PlayerOwner.Get<NetView>()?.Owner);
    }

    static Colour ColourOf(NetMember? member)
    {
        if (member is null || PvPGameMode.Instance is not { } match) return Colour.White;
        return match.GetTeamId(member) == match.LocalTeamId ? FriendColor : EnemyColor;
    }
}
