using System.Collections;

namespace Quorin.UI.Windows;

/// <summary>Counts down for a fighter who does nothing. Closes when he moves or acts.</summary>
public sealed class PvPAFKWarningPopup : WindowPopup
{
    Label WarningText = null!;

    public void Init(float time)
    {
        StopAll();
        Run(CountDown(time));
        OpenWindow();
    }

    protected override void Build(Element screen)
    {
        var board = screen.Box(Theme.Hud with { Border = Theme.Bad, BorderWidth = 3 }, "Warning").Fitting().Pin(Spot.Centre, y: 190);
        board.CatchesPointer = false;
        board.Centred(18, new Edges(34, 20));
        board.Picture(ScreenIcons.Clock).Sized(48, 48).Tint = Theme.Bad;
        WarningText = board.Text("", 32);
        (WarningText.Weight, WarningText.Wraps) = (FontWeight.Bold, false);
    }

    protected override void OnClose()
    {
        base.OnClose();
        StopAll();
    }

    IEnumerator CountDown(float time)
    {
        while (time > 0)
        {
            WarningText.SetKey("PvP/UI/AFKWarningDesc", --time);
            yield return Wait.Seconds(1);
        }
        CloseWindow();
    }
}
