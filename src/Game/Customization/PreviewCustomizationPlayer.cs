namespace Quorin;

/// <summary>A place on a stage where somebody stands as others know him.</summary>
public sealed class PreviewCustomizationPlayer : Component
{
    CustomizationPlayer? customizationPlayer;

    public bool IsShown => customizationPlayer.IsAlive();

    public void Init(SexPlayerType type, string playerName, Colour skinColour, IReadOnlyList<SkinModel[]> skins, IReadOnlyList<ColorSkinModel[]> colours)
    {
        if (type is not (SexPlayerType.Male or SexPlayerType.Female)) return;

        if (customizationPlayer.OrNull()?.SexPlayerType != type)
        {
            Clear();
            customizationPlayer = Scene.Create(type == SexPlayerType.Female ? PlayerBody.Female : PlayerBody.Male, Object).Get<CustomizationPlayer>()!;
        }
        customizationPlayer!.UpdatePlayerModel_new(playerName, skinColour, skins, colours);
    }

    /// <summary>Who stands there, to be shown in another place as well. Nobody has no body.</summary>
    public (SexPlayerType Type, string Name, Colour Skin, IReadOnlyList<SkinModel[]> Skins, IReadOnlyList<ColorSkinModel[]> Colours) GetData()
    {
        if (customizationPlayer.OrNull() is not { } body) return (SexPlayerType.None, "", Colour.White, [], []);

        var (skin, skins, colours) = body.GetSelectedIndexes();
        return (body.SexPlayerType, body.playerName, skin, skins, colours);
    }

    public void Clear()
    {
        if (customizationPlayer.IsAlive()) Destroy(customizationPlayer.Object);
        customizationPlayer = null;
    }
}
