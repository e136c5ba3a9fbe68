using System.Diagnostics;

namespace Quorin.Benchmarks;

/// <summary>Physics and queries of one frame: 1,000 pieces on 100 swaying tiles, 75 floating things, a walking player.</summary>
static class RaftFrame
{
    const int Side = 10;
    const int PiecesOnATile = 10;
    const int Debris = 75;
    const int Frames = 3000;
    const int RaysAFrame = 100;

    public static void Run()
    {
        Box(null, new Vector3(0, -10, 0), new Vector3(1000, 20, 1000), isTrigger: true);
        var tiles = Enumerable.Range(0, Side * Side).Select(Tile).ToArray();
        var floating = Enumerable.Range(0, Debris).Select(Float).ToArray();
        var player = new SceneObject("player") { Position = new Vector3(10, 2.4f, 10) }.Add(new CharacterBody { Height = 1.8f, Radius = 0.3f });
        var hits = new RayHit[8];

        for (var frame = 0; frame < Frames / 3; frame++) Step();
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var watch = Stopwatch.StartNew();
        for (var frame = 0; frame < Frames; frame++) Step();
        Console.WriteLine($"{watch.Elapsed.TotalMilliseconds / Frames:0.000} ms and {(GC.GetAllocatedBytesForCurrentThread() - garbage) / Frames} bytes a frame");

        void Step()
        {
            for (var i = 0; i < tiles.Length; i++) Sway(tiles[i], i);
            GameLoop.Frame(1 / 60f);
            player.Move(new Vector3(MathF.Sin(Time.Now), -5, MathF.Cos(Time.Now)) * Time.Delta);
            for (var i = 0; i < RaysAFrame; i++) Physics.Rays(new Vector3(i % Side * 2, 6, i / Side * 2), -Vector3.UnitY, 10, LayerMask.All, hits);
            foreach (var body in floating)
                if (body.Object.Position.X < -40) body.Object.Position += new Vector3(100, 0, 0);
        }
    }

    static void Sway(SceneObject tile, int i)
    {
        var swing = MathF.Sin(Time.Now + i);
        tile.SetPose(new Vector3(i % Side * 2, 1 + 0.12f * swing, i / Side * 2), Rotations.FromAngles(5 * swing, 0, 3 * swing));
    }

    static SceneObject Tile(int i)
    {
        var tile = Box(null, new Vector3(i % Side * 2, 1, i / Side * 2), new Vector3(2, 0.2f, 2));
        for (var piece = 0; piece < PiecesOnATile; piece++)
        {
            var o = new SceneObject("piece", tile) { LocalPosition = new Vector3(piece % 3 - 1, 0.3f, piece / 3 * 0.5f - 1) };
            for (var part = 0; part < 3; part++) Box(o, new Vector3(0, part * 0.2f, 0), new Vector3(0.3f, 0.2f, 0.3f), isTrigger: part == 2);
        }
        return tile;
    }

    static Body Float(int i)
    {
        var body = Box(null, new Vector3(i, 1, i % 2 == 0 ? -5 - i % 7 : i % 20), new Vector3(0.4f)).Add<Body>();
        (body.HasGravity, body.Velocity) = (false, new Vector3(-1, 0, 0));
        return body;
    }

    static SceneObject Box(SceneObject? parent, Vector3 at, Vector3 size, bool isTrigger = false)
    {
        var box = new SceneObject("box", parent) { LocalPosition = at };
        box.Add(new BoxCollider { Size = size, IsTrigger = isTrigger });
        return box;
    }
}
