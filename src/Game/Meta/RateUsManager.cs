namespace Quorin;

/// <summary>Asks a content player for a rating.</summary>
public partial class RateUsManager : SavableSingleton<RateUsManager>
{
    public void Init() => initialized = true;
}
