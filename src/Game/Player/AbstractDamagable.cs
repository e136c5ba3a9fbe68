namespace Quorin;

/// <summary>Something that can be hurt.</summary>
public partial class AbstractDamagable : Component;
