namespace Quorin;

public enum PerlsPackShopType { None, WatchAd, Pearls_1, Pearls_2, Pearls_3, Pearls_4, Pearls_5 }

/// <summary>A pack of pearls, as the store sells it. Players whose usage record does not mark them as new get the older amounts.</summary>
public sealed class PerlsPack
{
    public PerlsPackShopType perlsPackShopType;
    public bool isPaid, isTopSale, visible;
    public string productId = "";
    public int countPearls, bonus, countPearlsOld, bonusOld;

    public int GetTotalPearls(bool isNewUser) => isNewUser ? countPearls + bonus : countPearlsOld + bonusOld;
    public int GetBonus(bool isNewUser) => isNewUser ? bonus : bonusOld;
}
