namespace Quorin.Saves;

/// <summary>One player of a slot.</summary>
public partial class BSIPlayerData : BaseSavingItem
{
    public string nickName = "";
    public BSIPlayerStats playerStats = new();
    public List<BSIPlayerSlots> savingPlayerSlots = [];
    public List<BSIPlayerSlots> additionPlayerSlots = [];
}
