using System.Collections;

namespace Quorin;

/// <summary>A level above the first: when it is reached, and what it gives.</summary>
public sealed record PvPProgressionStage(int XP)
{
    public CustomizationItem[] RewardCustomizations { get; init; } = [];
    public int RewardPearl { get; init; }
    public int RewardShellPearl { get; init; }
    public int RewardPvPDoubloon { get; init; }

    /// <summary>Taken twice they change nothing.</summary>
    public Purchase Clothes => new(SaveLoadCustomizationManager.Keeper, [.. RewardCustomizations.Select(static item => item.id)]);

    public void GetReward()
    {
        var purse = MoneyManager.Instance;
        // Noted before the money is written: the wardrobe has a file of its own.
        if (RewardCustomizations.Length > 0) purse.Owe(Clothes);
        if (RewardPearl != 0) purse.AddMoney(RewardPearl, true);
        if (RewardShellPearl != 0) purse.AddMoneyTrade(RewardShellPearl, true);
        if (RewardPvPDoubloon != 0) purse.AddMoneyPvPDoubloon(RewardPvPDoubloon, true);
        if (RewardCustomizations.Length > 0) UnlockFreeCustomizations();
    }

    public void UnlockFreeCustomizations() => Player.Instance.Run(Unlock(Player.Instance));

    IEnumerator Unlock(Player player)
    {
        yield return Wait.Until(() => player.isLoadedCustomizationData);
        foreach (var item in RewardCustomizations) player.OnBuyCustomization(item.id);
    }
}
