namespace Quorin.UI.Windows;

public sealed partial class PvPRespawnWindow
{
    static readonly BoxStyle gloom = new(Colour.Hex("2B0A0A90")) { FillTo = Colour.Hex("0A050800") };

    SceneObject KillerContainer = null!;
    Label KillerText = null!;
    PvPPlayerNameplate Nameplate = null!;
    Element watching = null!;

    protected override void Build(Element screen)
    {
        var shade = screen.Box(gloom, "Gloom").Spread();
        (shade.AnchorMin, shade.CatchesPointer) = (new(0, 0.6f), false);
        KillerText = screen.Banner("PvP/Battle/YourKillerName", Theme.Bad, 1200, 110);
        KillerText.Plain = true;
        KillerText.Parent!.Pin(Spot.Top, 0, -150);
        KillerContainer = KillerText.Parent!.Object;

        watching = screen.Row(14, 84, "Watching").Fitting(height: false).Pin(Spot.Bottom, 0, 70);
        watching.IconButton(Icons.Left, Button_PreviousPlayer).Wide(84);
        var plate = watching.Box(Theme.Hud, "Player").Fitting(height: false);
        plate.Centred(0, new Edges(20, 0));
        Nameplate = PvPPlayerNameplate.Build(plate);
        watching.IconButton(Icons.Right, Button_NextPlayer).Wide(84);
        watching.Object.Active = false;
    }

    void StartSpectating(Player player)
    {
        lastPlayer = player;
        player.LendEyes(true);
        if (player.Get<NetView>()?.Owner is { } owner) Nameplate.Init(owner.UserId);
        watching.Object.Active = true;
        Game.MainMenuLookAtPoint.SetEnabled(false);
    }

    void StopSpectating()
    {
        watching.Object.Active = false;
        lastPlayer.OrNull()?.LendEyes(false);
        lastPlayer = null;
        Game.MainMenuLookAtPoint.SetEnabled(true);
    }
}
