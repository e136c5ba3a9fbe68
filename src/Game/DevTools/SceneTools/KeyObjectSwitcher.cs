namespace Quorin;

/// <summary>A key shows one of two things and hides the other.</summary>
public sealed class KeyObjectSwitcher : Component
{
    public SceneObject? object_A, object_B;
    public bool toggle;
    public Key keyToSwitch;

    protected override void OnFrame()
    {
        if (!Input.Down(keyToSwitch) || !object_A.IsAlive() || !object_B.IsAlive()) return;

        toggle = !toggle;
        (object_A.Active, object_B.Active) = (toggle, !toggle);
    }
}
