namespace Quorin.UI;

/// <summary>The signs at the edge of the screen that warn of something.</summary>
public partial class IndicatorController : Component
{
    public BaseIndicatorUI SharkAttackIndicator { get => field ??= Hidden<BaseIndicatorUI>(); set; }
    public FireRaftIndicator FireRaftIndicator { get => field ??= Hidden<FireRaftIndicator>(); set; }

    T Hidden<T>() where T : Component, new() => new SceneObject(typeof(T).Name, Object) { Active = false }.Add<T>();
}
