namespace Quorin.Saves;

// Fire, cooking and light. Times are seconds of game time.

public sealed class SBIFurnace : SavingBuildableItem { public bool fat, food; public float timer; public ItemType type; public bool wood; }
public sealed class SBIKamin : SavingBuildableItem { public int woodCapacity; public float timerFire; public bool lastFrameFired; public Vector3 fireSteamPos; }
public sealed class SBIKaminExpand : SavingBuildableItem { public int parentKaminId; }
public sealed class SBIMill : SavingBuildableItem { public MillModel? model; }
public sealed class SBITorch : SavingBuildableItem { public bool isFiredNow; public float timer; public bool gotFat; }
public sealed class SBIFloorTorch : SavingBuildableItem { public bool active; public float timer; public bool fat; }
public sealed class SBIPumpkinTorch : SavingBuildableItem { public bool active; }
public sealed class SBILamp : SavingBuildableItem { public float batteryCharge; public bool isOn; }
public sealed class SBIChristmasGarland : SavingBuildableItem { public GarlandLightType lightType; }
public sealed class SBIChristmasTree : SavingBuildableItem { public ChristmasTree.PresentChristmasData[]? presents; public int toyCapacity; }

public sealed class SBIFurnaceBig : SavingBuildableItem
{
    public int fatCapacity, woodCapacity;
    public BurnerFurnaceBigModel[]? BurnerFurnaceBigModels;
    public float timerFire;
    public bool lastFrameFired;
}

public sealed class SBIBaker : SavingBuildableItem
{
    public int woodCapacity;
    public BurnerFurnaceBigModel[]? BurnerFurnaceBigModels;
    public float timerFire;
    public bool lastFrameFired;
}

// Water, growing and catching.

public sealed class SBIWaterCollector : SavingBuildableItem { public float timerWater; }
public sealed class SBIFishNet : SavingBuildableItem { public ItemType catchedItem; public bool active; public float timerFishing; }
public sealed class SBIAquarium : SavingBuildableItem { public int waterCapacity; public ItemType[]? spawnedFishType; }

public sealed class SBIWatermaker : SavingBuildableItem
{
    public bool gotCup;
    public int cupCond;
    public bool ready;
    public float timer;
    public bool gotWater, gotWood;
}

public sealed class SBIWaterBarrel : SavingBuildableItem
{
    public float timerWater;
    public bool hasCup;
    public int cupCond;
    public bool cupFull;
    public float timerFillCup;
}

public sealed class SBIGardenBox : SavingBuildableItem
{
    public bool isBig;
    public float wetTimer;
    public bool hasDirt;
    public GardenBoxCellModel[]? models;

    protected override bool IsVariant => isBig;
}

public sealed class SBIPalmBox : SavingBuildableItem
{
    public float animTime;
    public bool dirt, seed, wet;
    public float savingWetTimer, savingNut1Size, savingNut2Size, savingNut3Size;
}
