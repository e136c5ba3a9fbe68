using Quorin.Island;

namespace Quorin.Tests;

public sealed class AssetTests : IDisposable
{
    static readonly Material Rope = new("Rope");

    readonly FakePacks packs = new();
    readonly AssetsPreloader assets;
    readonly List<AssetDownloadResponse<Material>> answers = [];

    public AssetTests()
    {
        GameLoop.Reset();
        Platform.ContentPacks = packs;
        Content.Add("rope-reference", Rope);
        assets = new SceneObject("Assets").Add<AssetsPreloader>();
        assets.AssetAddressableRegistry = new()
        {
            materials = [new("rope-reference", "pack", "Rope"), new("nowhere", "pack", "Lost")],
        };
    }

    public void Dispose()
    {
        Platform.ContentPacks = new NoContentPacks();
        GameLoop.Reset();
    }

    [Fact]
    public void EverybodyWhoWaitsGetsTheSameAnswerAndLaterOnesAtOnce()
    {
        assets.AddDownloaderService();
        assets.GetMaterial("Rope", answers.Add);
        assets.GetMaterial("Rope", answers.Add);
        Assert.Empty(answers);

        RunFrames(5);
        Assert.Equal(2, answers.Count);
        Assert.Same(answers[0], answers[1]);
        Assert.Same(Rope, answers[0].result);

        assets.GetMaterial("Rope", answers.Add);
        Assert.Same(Rope, answers[2].result);
    }

    [Fact]
    public void WhatNoSourceHasFailsAfterSeveralTriesOfEach()
    {
        packs.IsAvailable = true;
        assets.AddDownloaderService();
        assets.GetMaterial("Lost", answers.Add);
        RunFrames(60);

        Assert.Null(Assert.Single(answers).result);
        Assert.Equal(1, packs.Requests);
        assets.GetMaterial("Lost", answers.Add);
        Assert.Equal(IslandLoadResultCode.UnknowError, answers[1].code);
    }

    [Fact]
    public void ASceneChangeForgetsWhoWaits()
    {
        assets.AddDownloaderService();
        assets.GetMaterial("Rope", answers.Add);
        assets.FreeMemory();
        RunFrames(5);
        Assert.Empty(answers);

        assets.GetMaterial("Rope", answers.Add);
        RunFrames(5);
        Assert.Single(answers);
    }

    [Fact]
    public void AnUnknownNameIsAnErrorOfTheCaller() => Assert.Throws<ArgumentException>(() => assets.GetMaterial("Unknown", answers.Add));

    static void RunFrames(int count)
    {
        for (var i = 0; i < count; i++) GameLoop.Frame(1 / 30f);
    }

    sealed class FakePacks : IContentPacks, IContentPack
    {
        public bool IsAvailable { get; set; }
        public int Requests { get; private set; }
        public bool IsDone => true;
        public bool WaitsForWifi => false;
        public float Progress => 1;
        public ContentPackError Error => ContentPackError.Network;

        public IContentPack Request(string name)
        {
            Requests++;
            return this;
        }

        public void ConfirmMobileData(Action<ContentPackError, bool> done) => done(ContentPackError.None, true);
        public object? Load(string asset) => null;
        public void Cancel() { }
        public void Unload() { }
    }
}
