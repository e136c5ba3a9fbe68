namespace Quorin.Benchmarks;

/// <summary>What a frame costs the host when 500 things are put down on one spot of a house: while they fall, and once they lie.</summary>
static class PileFrame
{
    const int Things = 500, Seconds = 12;

    public static void Run()
    {
        var folder = Directory.CreateTempSubdirectory("quorin-benchmark-").FullName;
        try
        {
            EveningFrame.BeginGame(folder);
            foreach (var command in (string[])["tiles 5", "home"]) ConsoleCommands.Run(command);
            var spot = Player.Instance.fpsController.Object.Position + Vector3.UnitY;
            for (var i = 0; i < Things; i++) EntitiesManager.Instance.DropItemGround(new() { propID = (int)ItemType.Planks, quantity = 1, maxStack = 20, data = "" }, spot);
            for (var second = 0; second < Seconds; second++) Measure(second);
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    static void Measure(int second)
    {
        var times = new double[30];
        for (var frame = 0; frame < times.Length; frame++)
        {
            var before = Environment.CpuUsage.TotalTime;
            GameLoop.Frame(1 / 30f);
            times[frame] = (Environment.CpuUsage.TotalTime - before).TotalMilliseconds;
        }
        Console.WriteLine($"second {second}: {times.Order().ElementAt(15):F1} ms of processor time a frame, worst {times.Max():F0} ms");
    }
}
