namespace Quorin;

/// <summary>Goods that another file than the purse keeps.</summary>
/// <param name="Keeper">Who hands them over.</param>
public sealed record Purchase(string Keeper, string[] Goods);
