using System.Numerics;
using BenchmarkDotNet.Attributes;
using Quorin.Engine;

/// <summary>A world of 5,000 pieces on its way to the disk and back: each way has to stay well under 100 ms.</summary>
public class SaveBenchmarks
{
    const string Key = "world.json?encrypt=true";

    readonly Piece[] world = [.. Enumerable.Range(0, 5000).Select(id => new Piece { id = id, position = new(id % 70, 1, id / 70f), rotation = new(0, id, 0) })];
    readonly string folder = Directory.CreateTempSubdirectory("quorin-benchmark-").FullName;
    readonly FileStore files;

    public SaveBenchmarks()
    {
        files = new(folder, () => "benchmark123456");
        Save();
    }

    public sealed class Piece
    {
        public int id, pid;
        public Vector3 position, rotation;
        public Colour color = Colour.White;
        public float health = 100;
        public List<int> links = [1, 2];
    }

    [GlobalCleanup]
    public void CleanUp() => Directory.Delete(folder, recursive: true);

    [Benchmark]
    public void Save() => files.Save(Key, Json.Write(world, indented: true));

    [Benchmark]
    public Piece[]? Load() => Json.Read<Piece[]>(files.Load<string>(Key));
}
