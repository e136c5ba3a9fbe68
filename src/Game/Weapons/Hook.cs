namespace Quorin.Weapons;

/// <summary>The hook on its rope.</summary>
public partial class Hook : Component;
