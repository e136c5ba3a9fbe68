namespace Quorin;

public static partial class GameContent
{
    static partial void DefineWorld() => Pool.Define(new Template(ThunderFlash.TemplateName, static o =>
    {
        const float away = 260, height = 95;
        var random = new Random(7);
        var bolt = new LineRenderer { Width = 1.6f, EndWidth = 0.5f, IsLocal = true, Material = FlatMaterials.Light };
        for (var at = height; at > 0; at -= 9) bolt.Points.Add(new(random.Range(-7, 7), at, away));
        o.Add(bolt);
        o.Add<ThunderFlash>();
    }));
}
