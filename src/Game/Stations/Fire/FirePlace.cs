namespace Quorin;

/// <summary>The campfire.</summary>
public sealed partial class FirePlace : Component, IStation<SBIFurnace>
{
    public SceneObject? buildBlockerTrigger;
    public bool gotWood, gotFood, gotFat;

    /// <summary>What lies on the fire, raw or cooked.</summary>
    public ItemType foodType;

    /// <summary>Seconds of cooking left.</summary>
    public float timer;

    SceneObject? IStation<SBIFurnace>.BuildBlocker => buildBlockerTrigger;

    public void Load(SBIFurnace record)
    {
        gotWood = record.wood;
        gotFood = record.food;
        gotFat = record.fat;
        foodType = record.type;
        timer = record.timer;
    }

    public void Save(SBIFurnace record)
    {
        record.wood = gotWood;
        record.food = gotFood;
        record.fat = gotFat;
        record.type = foodType;
        record.timer = timer;
    }
}
