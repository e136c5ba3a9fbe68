namespace Quorin.UI;

/// <summary>A sign that is shown while something goes on.</summary>
public partial class BaseIndicatorUI : Component
{
    public bool IsActive
    {
        get;
        set => Object.Active = field = value;
    }
}
