namespace Quorin;

/// <summary>Keeps how the player looks. It belongs to the device, not to a world.</summary>
public class SaveLoadCustomizationManager : SavableSingleton<SaveLoadCustomizationManager>
{
    const string FileName = "Saves/CustomizationData.json";

    BSIPlayerCustomization? record;

    public BSIPlayerCustomization PlayerCustomization => record ??= ReadFile<BSIPlayerCustomization>(FileName);

    public void OnChangeCustomizationData() => PlayerCustomization.lastBuyCustomizationDate = Json.Write(DateTime.Now);

    protected override void SaveInternal(bool useTempFile) => WriteFile(useTempFile, Json.Write(PlayerCustomization), FileName);
}
