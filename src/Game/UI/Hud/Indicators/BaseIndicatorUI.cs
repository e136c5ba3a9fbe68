namespace Quorin.UI;

/// <summary>A sign at the edge of the screen that something is happening.</summary>
public abstract class BaseIndicatorUI : Component
{
    public Animator? animator;

    public bool IsActive
    {
        get;
        set
        {
            field = value;
            Object.Active = value;
        }
    } = true;
}
