namespace Quorin;

/// <summary>The arms in first person.</summary>
public partial class ArmsAnimator : Component;
