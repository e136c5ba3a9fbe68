namespace Quorin.Weapons;

/// <summary>A mark on the rim of the compass.</summary>
static class CompasMarker
{
    static readonly Lazy<MeshData>
        kayak = new(static () => new MeshKit(1).Like(glow: 0.2f).At(0, 0, 0).Limb(6, Palette.FadedBlue, Vector3.UnitY, (new(-0.009f, 0, 0), 0.0005f, 0.0005f), (new(0, 0, 0), 0.0035f, 0.002f), (new(0.009f, 0, 0), 0.0005f, 0.0005f)).Build("Kayak")),
        chest = new(static () => new MeshKit(2).Like(glow: 0.2f).At(0, 0.002f, 0).Box(0.009f, 0.005f, 0.007f, Palette.Brass, 0.001f).Build("Treasure"));

    public static SceneObject Create(CompasMarkerType type, SceneObject rose)
    {
        var mark = new SceneObject(type.ToString(), rose) { Layer = rose.Layer };
        mark.Add(new MeshRenderer { Mesh = type == CompasMarkerType.Kayk ? kayak.Value : chest.Value, CastsShadow = false });
        return mark;
    }
}
