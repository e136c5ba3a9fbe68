namespace Quorin;

/// <summary>Counts the rewarded ads of a day.</summary>
public class AdsLimiter : SavableSingleton<AdsLimiter>
{
    public void Init() => initialized = true;
}
