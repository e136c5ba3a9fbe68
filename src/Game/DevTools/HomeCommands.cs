namespace Quorin;

/// <summary>Lets a developer move into a finished house.</summary>
static class HomeCommands
{
    [ConsoleCommand("home", "builds a furnished house of two storeys around the raft's first tile, and sets all in it to work")]
    static void BuildHome()
    {
        HomeBuilder.Build(RaftPlans.Home);
        LiveIn();
    }

    [ConsoleCommand("livein", "lights, fuels, plants and switches on whatever stands on the raft")]
    public static void LiveIn()
    {
        foreach (var piece in BasePoolingBuilding.Cache.Where(static piece => piece.isSpawned).ToArray()) Use(piece.Object);
        SaveLoadManager.Instance.UpdateSaveModel();
    }

    static void Use(SceneObject piece)
    {
        if (piece.Get<Torch>() is { isLit: false } torch)
        {
            torch.Fill();
            if (!torch.isLit) torch.Toggle();
        }
        if (piece.Get<LampBaseBuilding>() is { isOn: false } lamp)
        {
            lamp.AddBattery();
            lamp.ToggleSwitch();
        }
        if (piece.Get<Kamin>() is { } stove)
            for (var log = 0; log < 5; log++) stove.AddWood();
        if (piece.Get<FirePlace>() is { foodType: ItemType.None } hearth)
        {
            hearth.AddFood(ItemType.RawFish);
            hearth.AddWood();
            hearth.ResetTimer();
        }
        if (piece.Get<GardenBoxController>() is { } garden) Plant(garden);
        if (piece.Get<PalmBox>() is { gotSeeds: false } palm)
        {
            palm.AddDirt();
            palm.AddSeeds();
            palm.AddWater();
            palm.currAnimTime = 0.99f;
        }
        if (piece.Get<Aquarium>() is { waterCapacity: 0 } tank)
        {
            for (var bucket = 0; bucket < Aquarium.MAX_WATER_CAPACITY; bucket++) tank.AddWater();
            foreach (var fish in (ReadOnlySpan<ItemType>)[ItemType.RawFish, ItemType.RawFishSmall_2, ItemType.RawFishSmall_3, ItemType.RawBeautifulFish]) tank.AddFish(fish);
        }
    }

    static void Plant(GardenBoxController garden)
    {
        garden.AddDirt();
        garden.AddWater();
        for (var i = 0; i < garden.cells.Length; i++)
        {
            if (garden.cells[i].model.hasSeeds) continue;

            garden.cells[i].Sow(GardenCrop.All[i % GardenCrop.All.Length].Type);
            garden.cells[i].model.stageGrowing = i % 3 == 2 ? GardenCellStageGrowing.Stage1 : GardenCellStageGrowing.StageFinish;
            garden.cells[i].UpdateView();
        }
    }
}
