namespace Quorin.Tests;

public sealed class OldSaveTests
{
    const string Old = "Saves/Survival/Saves41815162342.json", OldCreative = "Saves/Creative/Saves41815162342.json";

    [Fact]
    public void FlagsBecomePiecesOnce()
    {
        var world = WorldUtils.NewWorld();
        world.floorLastId = 40;
        world.walls.Add(new() { id = 7, hasTourchse = 3, gotFatLeft = true, torchLTimer = 5, hasLeftSharkHead = true, hasRightChristmasGarland = true, rightGarlandLightType = (GarlandLightType)1 });
        world.doors.Add(new() { id = 8, hasDoor = true, hasIronDoor = true });
        world.doorsLog.Add(new() { id = 9, hasIronDoor = true });

        for (var time = 0; time < 2; time++)
        {
            Assert.Equal(time == 0, MigrateUtils.Migrate(world));
            Assert.Equal([(40, 7, false, 0f, 90f), (41, 7, true, 5f, -90f)], world.torches.Select(static torch => (torch.id, torch.pid, torch.gotFat, torch.timer, torch.rotation.Y)));
            Assert.Equal((42, -0.027f), (Assert.Single(world.sharkHeadTrophies).id, world.sharkHeadTrophies[0].position.X));
            Assert.Equal((GarlandLightType)1, Assert.Single(world.christmasGarlands).lightType);
            Assert.Equal((44, 8), (Assert.Single(world.doorWoods).id, world.doorWoods[0].pid));
            Assert.Equal((45, 9), (Assert.Single(world.doorMetals).id, world.doorMetals[0].pid));
            Assert.Equal(46, world.floorLastId);
        }
    }

    [Fact]
    public void WhatHungOnAWallStaysThereThoughIdsWereLost()
    {
        var world = WorldUtils.NewWorld();
        world.floors.Add(SBIFloor.New(id: 0));
        world.walls.Add(new() { id = 30, hasTourchse = 1 });
        world.walls.Add(new() { hasLeftFish = true });
        MigrateUtils.Migrate(world);
        Assert.Equal((31, 30), (world.torches[0].id, world.torches[0].pid));
        Assert.Equal((32, 32), (world.walls[1].id, world.fishTrophies[0].pid));
    }

    [Fact]
    public void OldWorldsGetFreeSlotsOnceWhateverHappensToThePreferences()
    {
        using var game = Playthrough.NewRaft();
        var saves = SaveLoadManager.Instance;
        saves.SaveAll(checkPlayedTime: false, splitToSameFrames: false);
        var current = Storage.Files.Load<string>(SaveLoadManager.GetSavingWorldPath(0));

        var old = WorldUtils.NewWorld();
        (old.gameConfig, old.tutorialData, old.timePlayed) = (null, null, 77);
        old.floors.Add(SBIFloor.New(id: 0));
        (old.playerStats, old.savingPlayerSlots) = (new() { lvl = 9 }, [new() { propId = (int)ItemType.Rope, propQuant = 4, propStack = 20 }]);
        Storage.Files.Save(Old, Json.Write(old));
        Storage.Files.Save(OldCreative, "{ damaged");

        for (var start = 0; start < 2; start++)
        {
            PrefsStore.DeleteKey("MigrateFromOldSaves_ONCE");
            saves.MigrateFromOldSaves();
            Assert.Equal(current, Storage.Files.Load<string>(SaveLoadManager.GetSavingWorldPath(0)));
            Assert.False(z_SaveStore.Exists(SaveLoadManager.GetSavingWorldPath(2)));
        }
        game.Problems.Clear();
        var moved = z_SaveStore.Load<SavingData>(SaveLoadManager.GetSavingWorldPath(1));
        Assert.Equal((77, false, -1), (moved.timePlayed, moved.gameConfig!.IsCreativeMode, moved.tutorialData!.tutorialStage));
        Assert.Null(moved.playerStats);
        var host = saves.GetSavePlayerData("player0.json", 1)!;
        Assert.Equal((9, 4), (host.playerStats.lvl, host.savingPlayerSlots[0].propQuant));
    }

    [Fact]
    public void AnOldWorldWaitsForAFreeSlot()
    {
        using var game = Playthrough.Start();
        PrefsStore.DeleteKey("MigrateFromOldSaves_ONCE");
        Storage.Files.Save(Old, Json.Write(WorldUtils.NewWorld()));
        for (var slot = 0; slot < UI.Windows.SelectSlotWindow.TOTAL_SAVE_SLOTS; slot++) Storage.Files.Save(SaveLoadManager.GetSavingWorldPath(slot), "{}");
        SaveLoadManager.Instance.MigrateFromOldSaves();

        SaveLoadManager.Instance.DeleteSaveSlot(3);
        SaveLoadManager.Instance.MigrateFromOldSaves();
        Assert.True(z_SaveStore.Exists(SaveLoadManager.GetSavingWorldPath(3)));
    }

    [Fact]
    public void AnEmptyBatteryIsTakenForOne()
    {
        var record = new BSIPlayerData
        {
            savingPlayerSlots =
            [
                new() { propId = (int)ItemType.IslandScannerSupplyPower, data = """{"batteryCapacity":0,"batteryMaxCapacity":3}""" },
                new() { propId = (int)ItemType.IslandScannerSupplyPower, data = """{"batteryCapacity":3,"batteryMaxCapacity":3}""" },
                new() { propId = (int)ItemType.IslandScannerSupplyPower, data = "" },
            ],
        };
        record.Migrate_RechargedSupplyPower();
        Assert.Equal([173, 82, 82], record.savingPlayerSlots.Select(static slot => slot.propId));
    }
}
