namespace Quorin;

/// <summary>All building pieces on tiles of their own, a page of them at a time: for whoever shapes them.</summary>
public static class PiecesScene
{
    public const int Pages = 5;

    const int Columns = 6, Rows = 4;
    const float Distance = 2.6f, Morning = 9.5f;

    public static void Build(int page)
    {
        var sun = new SceneObject("Sun").Add<SunLight>();
        new SceneObject("Sea").Add<Sea>();
        var designs = BuildingDesigns.All.Skip(page * Columns * Rows).Take(Columns * Rows).ToArray();
        for (var i = 0; i < designs.Length; i++) Show(designs[i], new((i % Columns - 2.5f) * Distance, 1, (i / Columns - 1.5f) * Distance * 1.4f));

        var eye = new SceneObject("Eye") { Position = new(0, 7.5f, -12) };
        eye.Forward = new Vector3(0, 0.6f, -1.2f) - eye.Position;
        eye.Add<Camera>();
        DaySky.Show(WeatherPresets.DayNightCycle, (float?)GameProgram.Options.TimeOfDay?.TotalHours ?? Morning, 0.2f, sun);
    }

    static void Show(BuildingDesign design, Vector3 at)
    {
        var isFloor = design.Kind is BuildItemId.Floor or BuildItemId.AnchorFloor;
        if (!isFloor) RaftScenery.Put("Floor", null, at.X, at.Y, at.Z);
        var isFlat = design.Solids is { Length: 0 } && design.Room is null && design.Bounds.Size.Y > 0.1f;
        var foot = isFloor || design.Foot > 0 ? 0 : isFlat ? 1.5f : 0.092f;
        Pool.Take(BuildingTemplates.NameOf(design.Kind), at + new Vector3(0, foot, 0), Rotations.FromAngles(0, isFlat ? 120 : 200, 0));
    }
}
