namespace Quorin;

public static class SceneryScene
{
    const float Morning = 9.5f;

    public static void Build()
    {
        var sun = new SceneObject("Sun").Add<SunLight>();
        new SceneObject("Sea").Add<Sea>();
        RaftScenery.Build();
        RaftScenery.Scatter(60, 60);
        var eye = new SceneObject("Eye") { Position = new(-6, 4.5f, -8) };
        eye.Forward = new Vector3(0, 1.4f, 0.5f) - eye.Position;
        eye.Add<Camera>();
        DaySky.Show(WeatherPresets.DayNightCycle, (float?)GameProgram.Options.TimeOfDay?.TotalHours ?? Morning, 0.2f, sun);
    }
}
