namespace Quorin.Tests;

public sealed class SlotTests : WorldTest
{
    const int Slot = 3;
    const string WorldFile = "Saves/3/SaveData.json";

    readonly string folder = Directory.CreateTempSubdirectory("quorin-").FullName;
    readonly BaseUIManager ui;

    public SlotTests()
    {
        Storage.Open(folder);
        ui = new SceneObject("Interface").Add<BaseUIManager>();
    }

    public override void Dispose()
    {
        base.Dispose();
        Storage.Close();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void AnEmptySlotBeginsWithOneFloor()
    {
        Saves.LoadGameSlot(Slot);

        var floor = Assert.Single(World.floors);
        Assert.Equal((0, SavingBuildableItem.NoParent, 1), (floor.id, floor.pid, World.floorLastId));
        Assert.Equal(new Vector3(0, 1, 0), floor.Transform!.Position);
        Assert.Equal(25, floor.Transform.Angles.Y, 0.01f);
        Assert.False(ui.DamagableSavedGameWindow.isOpen);
    }

    [Theory]
    [InlineData("")]
    [InlineData("{\"floors\": [{\"id\": 0}")]
    [InlineData("[1, 2]")]
    [InlineData("{\"timePlayed\": 60.0, \"floors\": []}")]
    public void ADamagedWorldIsKeptAsideAndReplaced(string text)
    {
        Storage.Files.Save(WorldFile, text);
        Storage.Files.Save("Saves/3/saveDataMeta.json", new SavingMetaData { playedTime = 36000, daysGone = 40 });

        Saves.LoadGameSlot(Slot);

        Assert.Single(World.floors);
        Assert.Equal(1, World.floorLastId);
        Assert.True(ui.DamagableSavedGameWindow.isOpen);
        Assert.Equal(text, File.ReadAllText(Path.Combine(folder, WorldFile + ".damaged")));
        Assert.Equal(text, File.ReadAllText(Path.Combine(folder, "Saves/Backups/3/SaveData.json")));
        Assert.Equal((0, 0), (Saves.GetSaveMetaData(Slot).playedTime, Saves.GetSaveMetaData(Slot).daysGone));
        Assert.Equal(LoadWorldSaveStatus.LoadingSuccessfull, WorldUtils.LoadSavingDataWorld(WorldFile).loadingStatus);
    }

    [Theory]
    [InlineData("garbage")]
    [InlineData("{\"playerStats\": null}")]
    public void ADamagedPlayerFileCostsThatPlayerOnly(string text)
    {
        var (friend, unlucky) = (Guid.NewGuid().ToString(), Guid.NewGuid().ToString());
        Storage.Files.Save($"Saves/3/Players/{friend}.json", new BSIPlayerData { playerStats = { lvl = 7 } });
        Storage.Files.Save($"Saves/3/Players/{unlucky}.json", text);

        Saves.LoadAllPlayersData(Slot);

        Assert.Equal(7, Saves.SavingPlayerDatas[friend]!.playerStats.lvl);
        Assert.Null(Saves.SavingPlayerDatas[unlucky]);
        Assert.Equal(text, Storage.Files.Load<string>($"Saves/3/Players/{unlucky}.json"));
    }

    [Theory]
    [InlineData(null)]
    [InlineData("garbage")]
    public void ASummaryIsMadeFromTheWorldWhenItIsMissingOrDamaged(string? summary)
    {
        World.timePlayed = 90;
        World.gameConfig!.StartingResources = StartingResources.Infinity;
        Saves.SaveBuildingsFile(Slot);
        Storage.Files.Save("Saves/3/Players/player0.json", new BSIPlayerData { playerStats = { lvl = 12 } });
        if (summary is not null) Storage.Files.Save("Saves/3/saveDataMeta.json", summary);

        var meta = Saves.CreateOrLoadSaveMeta(Slot);

        Assert.Equal((90f, 12, true, false), (meta.playedTime, meta.playerLevel, meta.endlessResources, meta.IsEmpty));
        Assert.Equal(12, Storage.Files.Load<SavingMetaData>("Saves/3/saveDataMeta.json").playerLevel);
        Assert.True(Saves.CreateOrLoadSaveMeta(4).IsEmpty);
    }

    [Theory]
    [InlineData("../../Saves/UserId")]
    [InlineData("player0")]
    public void AGuestCannotNameAnotherFile(string key) =>
        Assert.Throws<ArgumentException>(() => Saves.WritePlayerSaveData(new(), key));

    [Fact]
    public void TheInstallationKeepsItsUserId()
    {
        Saves.LoadUserId();
        var id = Saves.LocalUserId;
        Saves.LoadUserId();

        Assert.Equal(id, Saves.LocalUserId);
        Assert.Matches("^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$", id);
    }

    [Fact]
    public void PreferencesOfOldVersionsAreStillRead()
    {
        Storage.Preferences.SetInt("Lang", 3);
        Assert.Equal(3, PrefsStore.GetInt("Lang"));

        PrefsStore.SetInt("Lang", 5);
        PrefsStore.SetBool("creativeMode", true);
        Assert.Equal(5, PrefsStore.GetInt("Lang"));

        File.WriteAllText(Path.Combine(folder, "Saves/prefs.save"), "garbage");
        Assert.Equal((5, false), (PrefsStore.GetInt("Lang"), PrefsStore.GetBool("creativeMode", false)));

        PrefsStore.DeleteKey("Lang");
        Assert.False(PrefsStore.HasKey("Lang"));
    }
}
