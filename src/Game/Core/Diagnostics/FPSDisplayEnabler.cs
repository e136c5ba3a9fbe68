namespace Quorin;

/// <summary>Decides whether a scene begins with the frame rate shown.</summary>
public sealed class FPSDisplayEnabler : Component
{
    public FPSDisplay FPSDisplay = null!;
    public bool active;

    protected override void OnCreated() => FPSDisplay.ToggleActive(active);
}
