namespace Quorin;

/// <summary>The film before a new game: what a storm left on a morning sea.</summary>
public static class CutScene
{
    const float Dawn = 6.9f;
    const float BarHeight = 110, LineEvery = 2.8f, FadeSeconds = 0.6f;

    static readonly string[] lines = ["Cutscene/Intro/1", "Cutscene/Intro/2"];

    public static void Build()
    {
        var sun = new SceneObject("Sun").Add<SunLight>();
        new SceneObject("Sea").Add<Sea>();
        RaftScenery.Put("Floor", null, 0, 1, 0, yaw: 25);
        RaftScenery.Scatter(45, 40);
        DaySky.Show(WeatherPresets.DayNightCycle, Dawn, 0.15f, sun);

        var eye = new SceneObject("Eye") { Position = new(-7, 3, -19) };
        eye.Forward = new Vector3(0, 1.5f, 0) - eye.Position;
        eye.Add<Camera>();
        new SceneObject("Film").Add(new IntroCutsceneManager { eye = eye, eyeAtEnd = new(-2.5f, 2.2f, -5.5f), filmSeconds = lines.Length * LineEvery + 1, title = AddTitle() });
    }

    /// <summary>Dark bars above and below, and the lines one after the other.</summary>
    static Action AddTitle()
    {
        var canvas = Ui.Canvas("Film", WindowOrder.Hud);
        foreach (var edge in new[] { 0f, 1f })
        {
            var bar = canvas.Box(new(Colour.Black), "Bar");
            (bar.AnchorMin, bar.AnchorMax, bar.Pivot, bar.Size, bar.Offset) = (new(0, edge), new(1, edge), new(0.5f, edge), new(0, BarHeight), default);
        }
        var place = canvas.Area("Line").Sized(1600, BarHeight).Pin(Spot.Bottom);
        var fade = place.Object.Add(new FadeGroup { Alpha = 0 });
        var text = place.Text("", 34).Spread();
        text.Align = TextAlign.Centre;
        var hint = canvas.Label("Cutscene/Skip", Theme.SmallSize).Sized(400, BarHeight).Pin(Spot.BottomRight, -40);
        (hint.Align, hint.Colour) = (TextAlign.Right, Theme.TextMuted);

        return () =>
        {
            var film = Tween.Sequence(fade);
            foreach (var (index, line) in lines.Index())
            {
                film.Insert(0.6f + index * LineEvery, () => text.Key = line);
                film.Insert(0.6f + index * LineEvery, Tween.Fade(fade, 1, FadeSeconds));
                film.Insert((index + 1) * LineEvery, Tween.Fade(fade, 0, FadeSeconds));
            }
        };
    }
}
