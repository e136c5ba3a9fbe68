namespace Quorin;

/// <summary>What lies on one burner and how many seconds it still needs.</summary>
public sealed class BurnerFurnaceBigModel
{
    public ItemType foodType;
    public float timerCook;
}
