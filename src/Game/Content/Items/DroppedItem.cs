namespace Quorin;

/// <summary>A bundle with the picture of what is in it.</summary>
public static class DroppedItem
{
    const float Size = 0.34f;

    public static Template Template { get; } = new("DroppedItem", Build);

    static void Build(SceneObject o)
    {
        o.Tag = "Pickable";
        o.Add(new Body { Mass = 2 });
        o.Add(new BoxCollider { Size = new(Size) });
        o.Add<NetView>();
        o.Add<SmoothPositionView>();
        o.Add<SlotModel>();
        var item = o.Add(new DropItemPickable { waterPickableType = WaterPickableType.DroppedBox });
        var floating = o.Add(new WaterFloating { activeOnStart = false, pickable = item, center = new SceneObject("Centre", o) });
        DebrisTemplates.AddHookTrigger(o, floating, reach: 0.6f);

        o.Add(new MeshRenderer { Mesh = Bundle() });
        for (var side = 0; side < 4; side++)
        {
            var turn = Rotations.FromAngles(0, side * 90, 0);
            var place = new SceneObject("Logo", o) { LocalRotation = turn, LocalPosition = Vector3.Transform(new(0, 0, -Size / 2 - 0.01f), turn) };
            item.itemLogos.Add(place.Add(new SpriteRenderer { Size = new(Size * 0.7f) }));
        }
    }

    static MeshData Bundle()
    {
        var kit = new MeshKit(9).Box(Size, Size, Size, Palette.Cloth, 0.06f);
        foreach (var yaw in (Span<float>)[0, 90]) kit.At(0, 0, 0, yaw: yaw).Box(Size + 0.015f, Size + 0.015f, 0.035f, Palette.Rope, 0.01f);
        return kit.At(0, Size / 2 + 0.02f, 0).Ball(0.04f, Palette.Rope, 6).Build("Bundle");
    }
}
