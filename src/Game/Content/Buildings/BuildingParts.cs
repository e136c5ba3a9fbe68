namespace Quorin;

/// <summary>What pieces have beyond a look: their stations, their fires, and the places where sea and shark touch them.</summary>
public static class BuildingParts
{
    public static void Floor(SceneObject o)
    {
        var floor = o.Get<FloorBaseBuilding>()!;
        Floating(o);
        Health(o);
        AddSeaVolumes(o);
        AddClimbingEdge(o);
        floor.tutorialLimites = [.. Sides(0.8f, 0.5f).Select(side => AddLimit(o, side, floor))];
        floor.sharkAttackPoints = [.. Sides(1.15f, -0.25f).Select(side => AddBitePoint(o, side))];
    }

    public static void AnchorFloor(SceneObject o)
    {
        Floating(o);
        Health(o);
        AddSeaVolumes(o);
        AddClimbingEdge(o);
    }

    /// <summary>Rides on the waves.</summary>
    public static void Floating(SceneObject o)
    {
        Body(o);
        o.Add<WaveObjectMover>();
    }

    public static void Body(SceneObject o) => o.Add(new Body { IsKinematic = true });

    public static void Health(SceneObject o) => o.Add<BaseBuildingDamagable>();

    public static void Ladder(SceneObject o)
    {
        var zone = Space.Between(-0.35f, 0, -0.3f, 0.05f, 2.75f, 0.3f).Place(o, "ClimbingTrigger", Layers.RaftVolume);
        zone.Object.Add<ClimbingTrigger>();
    }

    public static void Spikes(SceneObject o) =>
        Space.Between(0.1f, -0.5f, -0.7f, 0.9f, 0.2f, 0.7f).Place(o, "SharkSpike", Layers.RaftVolume).Object.Tag = "SharkSpike";

    public static void Net(SceneObject o)
    {
        new SceneObject("PointAlign", o) { LocalPosition = new(0.6f, 0, 0) };
        Space.Between(0.05f, -0.4f, -0.7f, 1.25f, 0.3f, 0.7f).Place(o, "Net", Layers.RaftVolume).Object.Tag = "Net";
    }

    /// <summary>Closed it stands across the doorway, at a right angle to its own zero.</summary>
    public static void Leaf(SceneObject o, Action<MeshKit, int> look)
    {
        var leaf = BuildingTemplates.AddLook(o, "Leaf", look, new(0, 0, -0.457f)).Object;
        leaf.LocalAngles = new(0, 90, 0);
        Space.Between(-0.9f, 0, -0.03f, 0, 2, 0.03f).Place(leaf, "Solid", Layers.Raft, isTrigger: false).Object.Tag = "Diro";
    }

    public static void Hearth(MeshKit kit, int variant) => Models.Fireplace(kit, variant);

    public static void Fireplace(SceneObject o)
    {
        o.Add(new FirePlace { buildBlockerTrigger = o.Child("BlockBuilder") });
        Flames(o, new(0, 0.1f, 0), 1);
        Log(o, "Wood", new(0, 0.2f, 0.05f));
        new SceneObject("Food", o) { LocalPosition = new(0, 0.32f, 0) };
    }

    public static void FurnaceBig(SceneObject o)
    {
        o.Add(new FurnaceBig { burners = [new(), new(), new(), new()] });
        for (var i = 0; i < 3; i++)
        {
            var z = 0.27f + i * 0.45f;
            Log(o, $"Wood{i}", new(0, 0.24f, z));
            Flames(o, new(0, 0.2f, z), 0.8f, $"Fire{i}");
        }
        for (var i = 0; i < 4; i++) new SceneObject($"Burner{i}", o) { LocalPosition = new(0, 0.86f, 0.12f + i * 0.4f) };
    }

    public static void WaterMaker(SceneObject o)
    {
        o.Add(new WaterMaker { buildBlockerTrigger = o.Child("BlockBuilder") });
        Flames(o, new(-0.1f, 0.12f, 0), 0.55f);
        Log(o, "Wood", new(-0.1f, 0.13f, 0));
        new SceneObject("BucketTarget", o) { LocalPosition = new(-0.1f, 1, 0) };
        Hidden(BuildingTemplates.AddLook(o, "Water", static (kit, _) => kit.Lathe(10, Palette.FreshWater, (0.07f, 0), (0.06f, 0.02f)), new(-0.1f, 0.97f, 0)));
        var cup = BuildingTemplates.AddLook(o, "Cup", static (kit, _) => kit.Like(gloss: 0.7f).Lathe(8, Palette.Steel, (0.06f, 0), (0.075f, 0.13f)), new(0.3f, 0.53f, 0));
        Hidden(BuildingTemplates.AddLook(cup.Object, "CupWater", static (kit, _) => kit.Lathe(8, Palette.FreshWater, (0.068f, 0), (0.068f, 0.01f)), new(0, 0.125f, 0)));
        Hidden(cup);
    }

    public static void WaterCollector(SceneObject o)
    {
        o.Add(new WaterCollector { buildBlockerTrigger = o.Child("BlockBuilder") });
        WaterLevels(o, 0.31f, 0.1f, 0.07f);
    }

    public static void WaterBarrel(SceneObject o)
    {
        o.Get<WaterBarrelBaseBuilding>()!.buildBlockerTrigger = o.Child("BlockBuilder");
        WaterLevels(o, 0.33f, 0.5f, 0.15f);
    }

    public static void Garden(SceneObject o, int cells)
    {
        o.Add(new GardenBoxController { isBig = cells > 4, cells = [.. Enumerable.Range(0, cells).Select(_ => new GardenBoxCellModel())] });
        for (var i = 0; i < cells; i++)
            new SceneObject($"Cell{i}", o) { LocalPosition = cells > 4 ? new(i % 2 * 0.4f - 0.2f, 0.42f, i / 2 * 0.62f - 0.18f) : new(i * 0.3f - 0.45f, 0.33f, 0) };
    }

    /// <summary>A fire that is out until its station lights it.</summary>
    public static void Flames(SceneObject o, Vector3 at, float size, string name = "Fire")
    {
        var fire = BuildingTemplates.AddLook(o, name, Models.Flames, at);
        fire.CastsShadow = false;
        fire.Object.LocalScale = new(size);
        new SceneObject("Light", fire.Object) { LocalPosition = new(0, 0.5f, 0) }.Add(new PointLight { Colour = Palette.Flame, Intensity = 1.4f, Range = 6 });
        new SceneObject("Sparks", fire.Object).Add(new Particles { Style = Effects.Sparks });
        new SceneObject("Smoke", fire.Object) { LocalPosition = new(0, 0.5f, 0) }.Add(new Particles { Style = Effects.Smoke });
        Hidden(fire);
    }

    static void Log(SceneObject o, string name, Vector3 at) => Hidden(BuildingTemplates.AddLook(o, name,
        static (kit, _) => kit.At(0, 0, 0, yaw: 70).Log(0.06f, 0.5f, Palette.Bark, Palette.LightWood), at));

    static void WaterLevels(SceneObject o, float radius, float lowest, float step)
    {
        for (var i = 0; i < 5; i++)
        {
            var water = BuildingTemplates.AddLook(o, $"Level{i}", static (kit, _) => kit.Like(gloss: 1).Lathe(12, Palette.FreshWater, (1, 0), (1, 0.02f)), new(0, lowest + i * step, 0));
            water.Object.LocalScale = new(radius, 1, radius);
            Hidden(water);
        }
    }

    static void Hidden(Renderer part) => part.Object.Active = false;

    /// <summary>Debris drifts against the tile and dives under it.</summary>
    static void AddSeaVolumes(SceneObject o)
    {
        Space.Between(-0.95f, -0.6f, -0.95f, 0.95f, 0.2f, 0.95f).Place(o, "Diro", Layers.RaftVolume).Object.Tag = "Diro";
        Space.Between(-0.75f, -0.6f, -0.75f, 0.75f, 0.05f, 0.75f).Place(o, "Sinker", Layers.RaftVolume).Object.Tag = "Sinker";
    }

    /// <summary>Swimmers who push against it climb out.</summary>
    static void AddClimbingEdge(SceneObject o) =>
        Space.Between(-0.85f, -0.7f, -0.85f, 0.85f, -0.1f, 0.85f).Place(o, "Edge", Layers.RaftVolume).Object.Tag = "CharBlocker";

    static FloorTutorialLimit AddLimit(SceneObject o, (Vector3 At, float Yaw) side, FloorBaseBuilding floor)
    {
        var place = new SceneObject("Limit", o) { LocalPosition = side.At, LocalAngles = new(0, side.Yaw, 0), Layer = Layers.TutorialLimits };
        var wall = place.Add(new BoxCollider { Size = new(0.04f, 2, 1.5f), IsTrigger = true, Enabled = false });
        return place.Add(new FloorTutorialLimit { BoxCollider = wall, floor = floor });
    }

    static SharkAttackPoint AddBitePoint(SceneObject o, (Vector3 At, float Yaw) side)
    {
        var place = new SceneObject("BitePoint", o) { LocalPosition = side.At, LocalAngles = new(0, side.Yaw - 90, 0) };
        return place.Add(new SharkAttackPoint { damagableBuilding = o.Get<BaseBuildingDamagable>()! });
    }

    static IEnumerable<(Vector3 At, float Yaw)> Sides(float distance, float height) =>
        Enumerable.Range(0, 4).Select(side => (Vector3.Transform(new(distance, height, 0), Rotations.FromAngles(0, side * 90, 0)), side * 90f));
}
