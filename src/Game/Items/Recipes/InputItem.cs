namespace Quorin;

/// <summary>One ingredient of a recipe.</summary>
public sealed record InputItem(BaseItem item, int count);
