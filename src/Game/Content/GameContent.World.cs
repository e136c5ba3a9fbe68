namespace Quorin;

public static partial class GameContent
{
    static void DefineWorld() => Pool.Define(new Template(ThunderFlash.TemplateName, static o =>
    {
        const float away = 260;
        var random = new Random(7);
        var trunk = AddBolt(new(0, 170, away), lean: 0, length: 170, width: 1.8f);
        AddBolt(trunk.Points[6], lean: 0.7f, length: 60, width: 0.9f);
        AddBolt(trunk.Points[10], lean: -0.8f, length: 45, width: 0.7f);
        o.Add<ThunderFlash>();

        LineRenderer AddBolt(Vector3 from, float lean, float length, float width)
        {
            var bolt = new LineRenderer { Width = width, EndWidth = 0.3f, IsLocal = true, Material = FlatMaterials.FarLight };
            bolt.Points.Add(from);
            for (var fallen = 0f; fallen < length; fallen += 9)
                bolt.Points.Add(from + new Vector3(fallen * lean + random.Range(-6, 6), -fallen - 9, 0));
            new SceneObject("Bolt", o).Add(bolt);
            return bolt;
        }
    }));
}
