using System.Collections;

namespace Quorin.UI.Windows;

/// <summary>What was played, how it ended, and when everybody leaves.</summary>
public sealed class PvPFinishMatchTopPanel : WindowPopup
{
    Image Medal = null!;
    Label ModeText = null!, StatusText = null!, TimerText = null!;

    public void Init(PvPFinishMatchStatus status, int seconds, PvPMode mode)
    {
        Medal.Sprite = ModeIcons.Of(mode);
        (ModeText.Text, StatusText.Text) = (PvPGameMode.GetModeText(mode), PvPGameMode.GetFinishMatchStatusText(status));
        StatusText.Colour = Colour.Mix(status == PvPFinishMatchStatus.Victory ? Theme.Accent : status == PvPFinishMatchStatus.Defeat ? Theme.Bad : Theme.Sea, Colour.White, 0.4f);
        Run(Timer(seconds));
        OpenWindow();
    }

    protected override void OnClose() => StopAll();

    protected override void Build(Element screen)
    {
        var strip = screen.Box(Theme.Hud, "Strip").Fitting().Pin(Spot.Top, 0, -18);
        strip.CatchesPointer = false;
        strip.Centred(22, new Edges(26, 10));
        Medal = strip.Picture(null, "Medal").Sized(50, 50);
        Medal.Tint = Theme.Accent;
        (StatusText, ModeText, TimerText) = (Line(58, FontWeight.Bold), Line(30, FontWeight.SemiBold), Line(26, FontWeight.Regular));
        TimerText.Colour = Theme.TextMuted;

        Label Line(float size, FontWeight weight)
        {
            var line = strip.Text("", size);
            (line.Weight, line.Wraps) = (weight, false);
            return line;
        }
    }

    IEnumerator Timer(int seconds)
    {
        for (; seconds >= 0; seconds--)
        {
            TimerText.Text = Texts.Get("PvP/Battle/ExitAfterSeconds", seconds);
            yield return Wait.Seconds(1);
        }
    }
}
