using BenchmarkDotNet.Attributes;
using Quorin.Engine;
using Quorin.Saves;

namespace Quorin.Benchmarks;

/// <summary>The text of a world of 5,000 pieces. Reading and rebuilding, or refreshing and writing, has 100 ms together.</summary>
public class WorldFileBenchmark
{
    readonly SavingData world = new();
    string text = "";

    [GlobalSetup]
    public void Build()
    {
        world.ResetSave();
        var random = new Quorin.Engine.Random(1);
        for (var id = 0; id < 5000; id++)
        {
            SavingBuildableItem piece = (id % 5) switch
            {
                0 => Add(world.floors),
                1 => Add(world.walls),
                2 => Add(world.ceils),
                3 => Add(world.chests),
                _ => Add(world.gardenBoxes),
            };
            (piece.id, piece.pid) = (id, id - id % 5);
            (piece.position, piece.rotation) = (random.InBall() * 30, new(0, random.Range(0, 360), 0));
        }
        text = Write();
    }

    [Benchmark] public string Write() => Json.Write(world, indented: true);
    [Benchmark] public SavingData? Read() => Json.Read<SavingData>(text);

    static T Add<T>(List<T> list) where T : new()
    {
        list.Add(new());
        return list[^1];
    }
}
