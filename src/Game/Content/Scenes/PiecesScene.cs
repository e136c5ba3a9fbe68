namespace Quorin;

/// <summary>All building pieces where they are built, a page of them at a time: for whoever shapes them.</summary>
public static class PiecesScene
{
    public const int Pages = 9;

    const int Columns = 4, Rows = 3;
    const float Distance = 3.3f, Morning = 9.5f;

    static readonly KindSet reachingFar = KindSets.LongFurniture | BuildItemId.BedDouble;

    public static void Build(int page)
    {
        var designs = BuildingDesigns.All.Skip(page * Columns * Rows).Take(Columns * Rows).ToArray();
        for (var i = 0; i < designs.Length; i++) Show(designs[i].Kind, new((i % Columns - 1.5f) * Distance, 1, i / Columns * Distance * 1.2f));
        LookFrom(new(0, 5.6f, -4.8f), new(0, 0.9f, 2.8f));
    }

    /// <summary>A small house, put together at the places that its pieces offer each other.</summary>
    public static void BuildHome()
    {
        var tiles = new SceneObject[5, 4];
        for (var x = 0; x < 5; x++)
            for (var z = 0; z < 4; z++) tiles[x, z] = Put(BuildItemId.Floor, null, new((x - 2) * 1.5f, 1, (z - 1.5f) * 1.5f));

        for (var x = 1; x < 4; x++)
        {
            Put(x == 2 ? BuildItemId.Door : BuildItemId.Window, tiles[x, 1], new(0, 0.05f, -0.75f), 90);
            var back = Put(BuildItemId.Wall, tiles[x, 2], new(0, 0.05f, 0.75f), 270);
            Put(BuildItemId.Roof, back, new(0, 2.45f, 0), 180);
            Put(BuildItemId.Roof, tiles[x, 1], new(0, 2.5f, -0.75f), 270);
        }
        for (var z = 1; z < 3; z++)
        {
            Put(BuildItemId.WallLogs, tiles[1, z], new(-0.75f, 0.05f, 0), 180);
            var wall = Put(BuildItemId.Wall, tiles[3, z], new(0.75f, 0.05f, 0));
            Put(BuildItemId.RoofTriangle, wall, new(0, 2.45f, 0), z == 1 ? 180 : 0);
            Put(z == 1 ? BuildItemId.TorchWall : BuildItemId.Clocks, wall, new(0.03f, 1.7f, 0));
        }
        Put(BuildItemId.DoorBox, tiles[2, 1], new(0, 0.05f, -0.75f), 90);
        Put(BuildItemId.Bed, tiles[4, 2], Vector3.Zero);
        Put(BuildItemId.Chest, tiles[0, 0], new(0, 0.092f, 0.2f), 160);
        Put(BuildItemId.Fireplace, tiles[1, 0], new(0, 0.092f, 0));
        Put(BuildItemId.Watermaker, tiles[3, 0], new(0, 0.092f, 0), 180);
        Put(BuildItemId.WaterCollector, tiles[4, 0], new(0, 0.092f, 0));
        Put(BuildItemId.Ladder, tiles[3, 2], new(0.65f, 0.05f, 0));
        Put(BuildItemId.Stairs, tiles[0, 2], new(0, 0.092f, 0));
        Put(BuildItemId.Ceil, tiles[0, 3], new(0, 2.5f, 0));
        Put(BuildItemId.Column, tiles[0, 3], new(-0.75f, 0.05f, 0.75f));
        Put(BuildItemId.Table, tiles[2, 0], new(0.1f, 0.092f, 0), 10);
        for (var x = 0; x < 5; x++) Put(x % 2 == 0 ? BuildItemId.Rails : BuildItemId.Spikes, tiles[x, 0], x % 2 == 0 ? new(0, 0.092f, -0.69f) : new(0, 0, -0.75f), 90);

        LookFrom(new(-5.5f, 4.2f, -7.5f), new(0, 1.9f, 0));
    }

    static SceneObject Put(BuildItemId kind, SceneObject? on, Vector3 at, float yaw = 0)
    {
        var o = Pool.Take(BuildingTemplates.NameOf(kind), Vector3.Zero, Quaternion.Identity, on)!;
        (o.LocalPosition, o.LocalAngles) = (at, new(0, yaw, 0));
        return o;
    }

    static void LookFrom(Vector3 place, Vector3 at)
    {
        var sun = new SceneObject("Sun").Add<SunLight>();
        new SceneObject("Sea").Add<Sea>();
        var eye = new SceneObject("Eye") { Position = place };
        eye.Forward = at - place;
        eye.Add<Camera>();
        DaySky.Show(WeatherPresets.DayNightCycle, (float?)GameProgram.Options.TimeOfDay?.TotalHours ?? Morning, 0.2f, sun);
    }

    // The far edge of its tile carries the wall, so that one looks at what hangs there.
    static void Show(BuildItemId kind, Vector3 at)
    {
        var tile = Put(BuildItemId.Floor, null, at, 290);
        if (reachingFar.Contains(kind))
            foreach (var next in (ReadOnlySpan<Vector3>)[new(0, 0, 1.5f), new(-1.5f, 0, 0), new(-1.5f, 0, 1.5f)]) Put(BuildItemId.Floor, tile, next);

        var layout = SnapLayouts.All.First(layout => layout.Offers.Contains(kind));
        var carrierKind = Enum.GetValues<BuildItemId>().First(layout.On.Contains);
        var carrier = carrierKind switch
        {
            BuildItemId.Floor => tile,
            _ when KindSets.Walls.Contains(carrierKind) => Put(carrierKind, tile, new(0.75f, 0.05f, 0)),
            _ => Put(carrierKind, tile, new(0, 0.092f, 0)),
        };
        var place = layout.Places[^1];
        if (layout.Places.Length == 4 && kind != BuildItemId.BedDouble) place = layout.Places[place.At.Y < 0.05f ? 2 : 0];
        Put(kind, carrier, place.At, layout.IsFree ? 290 : place.Yaw);
    }
}
