namespace Quorin;

/// <summary>Follows the place of a floating thing that another machine moves.</summary>
public partial class SmoothPositionView : Component
{
    public bool SendValueByTime = true;
    public float MaxDeltaSpeed = 1;
    public bool DisableSync;
}
