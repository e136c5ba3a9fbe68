namespace Quorin;

public static class SceneryScene
{
    const float Morning = 9.5f;

    public static void Build()
    {
        var sun = new SceneObject("Sun").Add<SunLight>();
        new SceneObject("Sea").Add<Sea>();
        new SceneObject("Weather").Add(new WeatherManager
        {
            sun = sun,
            cycle = (float?)GameProgram.Options.TimeOfDay?.TotalHours ?? Morning,
            cloudiness = 0.2f,
            Storms = new() { Sky = new SceneObject("Sky") },
        });
        RaftScenery.Build();
        RaftScenery.Scatter(60, 60);
        AddShark();
        var eye = new SceneObject("Eye") { Position = new(-6, 4.5f, -8) };
        eye.Forward = new Vector3(0, 1.4f, 0.5f) - eye.Position;
        eye.Add<Camera>();
    }

    static void AddShark()
    {
        var shark = new SceneObject("Shark") { Position = new(4, -0.13f, -6), LocalAngles = new(0, -70, 0) };
        SharkModel.AddTo(shark);
        shark.Add(new Animator { Animations = SharkClips.All });
    }
}
