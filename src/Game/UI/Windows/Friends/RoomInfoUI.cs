namespace Quorin.UI.Windows;

/// <summary>A game that the player has been to.</summary>
public sealed class RoomInfoUI : ListRow<RoomInfoPlayer>
{
    public enum RoomStatusInfo { None, MaxPlayers, Offline, Online }

    Label idText = null!, infoText = null!, playerCounterText = null!;

    protected override bool IsAvailable => GetStatusRoom() == RoomStatusInfo.Online;

    public RoomStatusInfo GetStatusRoom()
    {
        if (!Record.IsOnline) return RoomStatusInfo.Offline;
        return Record.PlayerCount < Record.MaxPlayers ? RoomStatusInfo.Online : RoomStatusInfo.MaxPlayers;
    }

    public override void UpdateView()
    {
        base.UpdateView();
        idText.Text = Texts.Get("ConnectListServerWindow/RoomInfo/GameId", string.Concat(Record.Name.Where(char.IsAsciiDigit)));
        infoText.Text = Texts.Get("ConnectListServerWindow/RoomInfo/GameMode", Texts.Get(Record.IsCreative ? "Creative" : "Survival"));
        playerCounterText.Text = Texts.Get("ConnectListServerWindow/RoomInfo/PlayerCount", Record.PlayerCount);
    }

    protected override void Build(Element row)
    {
        idText = Part(400, Theme.Text).Growing();
        infoText = Part(300, Theme.TextMuted);
        playerCounterText = Part(200, Theme.TextMuted);

        Label Part(float width, Colour ink)
        {
            var label = row.Text("").Wide(width);
            (label.Wraps, label.Colour) = (false, ink);
            return label;
        }
    }
}
