namespace Quorin.Saves;

/// <summary>One inventory cell.</summary>
public sealed class BSIPlayerSlots : BaseSavingItem
{
    public int propId, propQuant, propCond, propStack;
    public string data = "";
}
