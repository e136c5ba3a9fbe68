namespace Quorin;

/// <summary>Asks a content player for a rating.</summary>
public class RateUsManager : SavableSingleton<RateUsManager>
{
    public void Init() => initialized = true;
}
