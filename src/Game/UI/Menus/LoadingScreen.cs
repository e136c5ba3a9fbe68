namespace Quorin.UI;

/// <summary>What the loading screen looks like: a raft on an evening sea.</summary>
public static class LoadingScreen
{
    const int AdviceCount = 10;
    const float BarWidth = 620;

    static readonly Colour deepWater = Colour.Hex("163C49");
    static readonly BoxStyle sky = new(Colour.Hex("2F6577")) { FillTo = Colour.Hex("F7B56C") };
    static readonly Sprite wave = new("M0 6C8 6 8 2 16 2S24 6 32 6 40 2 48 2 56 6 64 6 72 2 80 2 88 6 96 6 104 2 112 2 120 6 128 6V128H0Z", 128);
    static readonly Sprite wood = new("M2 17.2H22V18.6H2ZM11.6 2H12.5V17.2H11.6ZM6.4 3.4H11.6V4H6.4ZM12.5 3.4H17.8V4H12.5ZM20 13.4H20.5V17.2H20ZM16.8 13.4H17.3V17.2H16.8Z");
    static readonly Sprite barrels = new("M3 18.6H7A1.3 1.3 0 0 1 7 21.2H3A1.3 1.3 0 0 1 3 18.6ZM10 18.6H14A1.3 1.3 0 0 1 14 21.2H10A1.3 1.3 0 0 1 10 18.6ZM17 18.6H21A1.3 1.3 0 0 1 21 21.2H17A1.3 1.3 0 0 1 17 18.6Z");
    static readonly Sprite sail = new("M7 4H17.2C18.4 7 18.4 10.6 17.4 13.6H6.6C7.8 10.4 7.8 7 7 4Z");
    static readonly Sprite stripe = new("M14 4H15.8C17 7 17 10.6 16 13.6H14.2C15.2 10.4 15.2 7 14 4Z");

    public static void Add(SceneObject services)
    {
        var canvas = Ui.Canvas("LoadingScreen", WindowOrder.Loading, services);
        var fade = canvas.Object.Add<FadeGroup>();
        canvas.Box(new(deepWater), "Depth").Spread();
        canvas.Box(sky, "Sky").Spread().AnchorMin = new(0, 0.4f);
        canvas.Box(new(Colour.Hex("FFE9BE"), 300), "Sun").Sized(230, 230).Pin(Spot.Centre, 330, 0);
        Wave(canvas, Colour.Hex("4A8C95"), 500, 40, 11);
        Raft(canvas);
        Wave(canvas, Colour.Hex("2A6473"), 410, 70, 8);
        Wave(canvas, deepWater, 320, 100, 6);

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

    static void Wave(Element canvas, Colour colour, float height, float drift, float seconds)
    {
        var row = canvas.Area("Wave").Spread();
        (row.AnchorMax, row.Pivot, row.Size) = (new(1, 0), new(0.5f, 0), new(0, height));
        var water = row.Picture(wave, "Water").Spread(new Edges(-2 * drift, 0));
        (water.KeepsAspect, water.Tint) = (false, colour);
        row.Object.Add(new Swaying { reach = new(drift, 6), seconds = seconds });
    }

    static void Raft(Element canvas)
    {
        var raft = canvas.Area("Raft").Sized(340, 340).Pin(Spot.Bottom, -150, 372);
        foreach (var (part, colour) in new[] { (barrels, "2F5F86"), (wood, "5B3820"), (sail, "EFE2C6"), (stripe, "7FA3AE") })
            raft.Picture(part, "Part").Spread().Tint = Colour.Hex(colour);
        raft.Object.Add(new Swaying { reach = new(10, 12), tilt = 3, seconds = 5 });
    }

    static Label Centred(Label label, Colour colour)
    {
        (label.Align, label.Colour) = (TextAlign.Centre, colour);
        return label;
    }
}
