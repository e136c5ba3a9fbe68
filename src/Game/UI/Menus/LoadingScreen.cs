namespace Quorin.UI;

/// <summary>What the loading screen looks like: a raft on an evening sea.</summary>
public static class LoadingScreen
{
    const int AdviceCount = 10;
    const float BarWidth = 620;

    static readonly BoxStyle sky = new(Colour.Hex("F3B06B")) { FillTo = Colour.Hex("4B8D97") };
    static readonly Sprite wave = new("M0 6C8 6 8 2 16 2S24 6 32 6 40 2 48 2 56 6 64 6 72 2 80 2 88 6 96 6 104 2 112 2 120 6 128 6V40H0Z", 128);
    static readonly Sprite hull = new("M2 17H22L20.5 20H3.5ZM11.4 3H12.4V17H11.4Z");
    static readonly Sprite sail = new("M13 4C17 6 19 10 19 14.5H13Z");

    public static void Add(SceneObject services)
    {
        var canvas = Ui.Canvas("LoadingScreen", WindowOrder.Loading, services);
        var fade = canvas.Object.Add<FadeGroup>();
        canvas.Box(sky, "Sky").Spread();
        canvas.Box(new(Colour.Hex("FFE3B0"), 300), "Sun").Sized(220, 220).Pin(Spot.Centre, 330, 70);
        Wave(canvas, "3E7F8C", 470, 40, 11);
        Raft(canvas);
        Wave(canvas, "2A6473", 400, 70, 8);
        Wave(canvas, "173F4C", 310, 100, 6);

        var name = canvas.Text("QUORIN", 120, "Name").Pin(Spot.Top, y: -150);
        (name.Weight, name.HasShadow, name.Wraps) = (FontWeight.Bold, true, false);

        var foot = canvas.Column(16, name: "Foot").Wide(BarWidth * 1.6f).Pin(Spot.Bottom, y: 70);
        var advice = Centred(foot.Text("", Theme.TextSize, "Advice"), Theme.Cloth);
        var bar = foot.Slider(0, 1, 0).High(20);
        (bar.Interactable, bar.IsSkippedByFocus) = (false, true);
        bar.Knob!.Object.Active = false;
        var line = foot.Row(height: 34);
        var status = line.Text("", Theme.SmallSize).Growing();
        var progress = line.Text("", Theme.SmallSize);
        status.Colour = progress.Colour = Theme.TextMuted;
        advice.Object.Add(new ChangingAdvice { text = advice, count = AdviceCount });

        canvas.Object.Active = false;
        services.Add(new LoadingCanvas
        {
            _adviceText = status, _progressText = progress, _progressSlider = bar, _canvas = canvas, _canvasGroup = fade,
        });
    }

    static void Wave(Element canvas, string colour, float height, float drift, float seconds)
    {
        var row = canvas.Area("Wave").Spread();
        (row.AnchorMax, row.Pivot, row.Size) = (new(1, 0), new(0.5f, 0), new(0, height));
        var water = row.Picture(wave, "Water").Spread(new Edges(-2 * drift, 0));
        (water.KeepsAspect, water.Tint) = (false, Colour.Hex(colour));
        row.Object.Add(new Swaying { reach = new(drift, 6), seconds = seconds });
    }

    static void Raft(Element canvas)
    {
        var raft = canvas.Area("Raft").Sized(300, 300).Pin(Spot.Bottom, -120, 350);
        raft.Picture(hull, "Hull").Spread().Tint = Colour.Hex("4A2E1C");
        raft.Picture(sail, "Sail").Spread().Tint = Theme.Cloth;
        raft.Object.Add(new Swaying { reach = new(10, 12), tilt = 3, seconds = 5 });
    }

    static Label Centred(Label label, Colour colour)
    {
        (label.Align, label.Colour) = (TextAlign.Centre, colour);
        return label;
    }
}
