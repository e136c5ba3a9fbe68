namespace Quorin;

/// <summary>What is cheaper, what was never looked at, and the rest.</summary>
[Flags]
public enum CreationSkinItemFilter { None = 0, DiscountItems = 1, NewItems = 2, NormalItems = 4 }
