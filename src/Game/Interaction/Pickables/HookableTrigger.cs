namespace Quorin;

/// <summary>Lets a thrown hook catch what floats.</summary>
public sealed class HookableTrigger : Component
{
    public WaterFloating waterFloating = null!;

    public void OnHooked() => waterFloating.OnHooked();
}
