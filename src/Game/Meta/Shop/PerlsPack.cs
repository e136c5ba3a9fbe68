namespace Quorin;

public enum PerlsPackShopType { None, WatchAd, Pearls_1, Pearls_2, Pearls_3, Pearls_4, Pearls_5 }

/// <summary>Pearls as the store sells them. Players from before the first records get the older amounts.</summary>
public sealed class PerlsPack
{
    public PerlsPackShopType perlsPackShopType;
    public bool isPaid, isTopSale, visible;
    public string productId = "";
    public int countPearls, bonus, countPearlsOld, bonusOld;

    public int GetTotalPearls(bool isNewUser) => isNewUser ? countPearls + bonus : countPearlsOld + bonusOld;
    public int GetBonus(bool isNewUser) => isNewUser ? bonus : bonusOld;
}
