using BenchmarkDotNet.Configs;
using BenchmarkDotNet.Jobs;
using BenchmarkDotNet.Running;
using BenchmarkDotNet.Toolchains.InProcess.Emit;
using Quorin.Benchmarks;

if (args is ["rooms"])
{
    RoomLoad.Run();
    return;
}
if (args is ["raft"])
{
    RaftFrame.Run();
    return;
}
if (args is ["picture"])
{
    PictureFrame.Run();
    return;
}
if (args is ["island"])
{
    IslandFrame.Run();
    return;
}
if (args is ["places"])
{
    IslandTable.Print();
    return;
}
if (args is ["living"])
{
    LivingFrame.Run();
    return;
}
if (args is ["evening"])
{
    EveningFrame.Run();
    return;
}
if (args is ["visitors"])
{
    VisitorFrame.Run();
    return;
}
if (args is ["film"])
{
    FilmFrame.Run();
    return;
}
if (args is ["start", .. var games])
{
    StartUp.Run(games);
    return;
}
if (args is ["load"])
{
    RaftLoading.Run();
    return;
}
if (args is ["load", var folder])
{
    RaftLoading.RunOnce(folder);
    return;
}

// In this process: the separate one would need a project named like its assembly.
var job = Job.ShortRun.WithToolchain(new InProcessEmitToolchain(new()));
BenchmarkSwitcher.FromAssembly(typeof(SaveBenchmarks).Assembly).Run(args, DefaultConfig.Instance.AddJob(job));
