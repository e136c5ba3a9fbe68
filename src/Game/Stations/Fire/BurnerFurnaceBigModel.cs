namespace Quorin;

/// <summary>What lies on one burner and how many seconds it still needs.</summary>
public sealed class BurnerFurnaceBigModel
{
    public ItemType foodType;
    public float timerCook;

    /// <summary>Burners keep their own models; entries that a record lacks leave theirs empty.</summary>
    public static void Load(BurnerFurnaceBigModel[] burners, BurnerFurnaceBigModel[]? saved)
    {
        for (var i = 0; i < burners.Length; i++)
        {
            var entry = saved?.ElementAtOrDefault(i);
            burners[i].foodType = entry?.foodType ?? ItemType.None;
            burners[i].timerCook = entry?.timerCook ?? 0;
        }
    }
}
