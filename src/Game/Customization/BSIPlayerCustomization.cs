namespace Quorin.Saves;

/// <summary>How the player looks, in each of the two bodies.</summary>
public sealed class BSIPlayerCustomization : BaseSavingItem
{
    public SexPlayerType currentSexPlayerType = SexPlayerType.Male;
    public Dictionary<SexPlayerType, BSIPlayerSexCustomization> saveCustomizations = GetSexDefaultData();
    public string? lastBuyCustomizationDate;

    public static Dictionary<SexPlayerType, BSIPlayerSexCustomization> GetSexDefaultData() => new()
    {
        [SexPlayerType.Male] = new() { playerName = "Player 1" },
        [SexPlayerType.Female] = new() { playerName = "Player 2" },
    };

    public BSIPlayerSexCustomization? GetDataCurrentSex(SexPlayerType body) => saveCustomizations.GetValueOrDefault(body);
}
