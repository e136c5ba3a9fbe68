namespace Quorin;

/// <summary>What one slot holds.</summary>
public sealed class SlotModel_t
{
    public int propID, propCond, maxStack, quantity;
    public string? data;

    public override string ToString() => $"{propID} {propCond} {maxStack} {quantity} {data}";
}
