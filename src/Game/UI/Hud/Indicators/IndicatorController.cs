namespace Quorin.UI;

/// <summary>Where fires, the shark and the trader find their signs. They keep their state even where nothing is shown.</summary>
public sealed class IndicatorController : Component
{
    public SharkAttackIndicator SharkAttackIndicator { get => field ??= Hidden<SharkAttackIndicator>(); set; }
    public TradeRaftIndicator TradeRaftIndicator { get => field ??= Hidden<TradeRaftIndicator>(); set; }
    public FireRaftIndicator FireRaftIndicator { get => field ??= Hidden<FireRaftIndicator>(); set; }

    T Hidden<T>() where T : Component, new() => new SceneObject(typeof(T).Name, Object) { Active = false }.Add<T>();
}
