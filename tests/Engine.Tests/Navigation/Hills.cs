namespace Quorin.Tests;

/// <summary>An island of gentle hills with rocks and trunks all over it.</summary>
static class Hills
{
    public const int Props = 5;

    public static float Height(float x, float z) =>
        6 - new Vector2(x, z).LengthSquared() / 1200 + 2 * MathF.Sin(x * 0.09f) * MathF.Cos(z * 0.07f);

    public static void Raise(SceneObject island, float size, int props)
    {
        const int cells = 100;
        var points = new Vector3[(cells + 1) * (cells + 1)];
        List<int> corners = [];
        for (var i = 0; i < points.Length; i++)
        {
            var (column, row) = (i % (cells + 1), i / (cells + 1));
            var (x, z) = ((column / (float)cells - 0.5f) * size, (row / (float)cells - 0.5f) * size);
            points[i] = new(x, Height(x, z), z);
            if (column < cells && row < cells) corners.AddRange([i, i + cells + 1, i + 1, i + 1, i + cells + 1, i + cells + 2]);
        }
        new SceneObject("ground", island).Add(new MeshCollider { Mesh = new(points, [.. corners]) });

        var chance = new Random(3);
        for (var i = 0; i < props; i++)
        {
            var (x, z) = (chance.Range(-size / 2, size / 2), chance.Range(-size / 2, size / 2));
            var prop = new SceneObject("prop", island) { Layer = Props, Position = new(x, Height(x, z), z), Angles = new(0, chance.Range(0, 360), 0) };
            if (i % 2 == 0) prop.Add(new CapsuleCollider { Radius = 0.3f, Height = 6 });
            else prop.Add(new BoxCollider { Size = new(chance.Range(1, 4), 3, chance.Range(1, 4)) });
        }
    }
}
