namespace Quorin;

/// <summary>Asks a content player for a rating.</summary>
public partial class RateUsManager : SavableSingleton<RateUsManager>
{
    public void Init() => initialized = true;
}

/// <summary>Counts the rewarded ads of a day.</summary>
public partial class AdsLimiter : SavableSingleton<AdsLimiter>
{
    public void Init() => initialized = true;
}
