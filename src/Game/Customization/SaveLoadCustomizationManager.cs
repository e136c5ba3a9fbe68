namespace Quorin;

/// <summary>Keeps how the player looks and what he owns to wear. It belongs to the device, not to a world.</summary>
public class SaveLoadCustomizationManager : SavableSingleton<SaveLoadCustomizationManager>
{
    /// <summary>The name under which the purse knows it.</summary>
    public const string Keeper = "wardrobe";

    const string FileName = "Saves/CustomizationData.json";

    BSIPlayerCustomization? record;

    public BSIPlayerCustomization PlayerCustomization => record ??= LoadCustomization();

    /// <summary>Takes over how a body looks; the file follows with the next save.</summary>
    public void UpdateCustomizationData(SexPlayerType type, CustomizationPlayer? body)
    {
        if (type != SexPlayerType.None && body.IsAlive()) PlayerCustomization.saveCustomizations[type] = body.GetSaveData();
    }

    /// <summary>Of the body that is worn. Whoever is in the room sees it at once.</summary>
    public void Rename(string name)
    {
        if (PlayerCustomization.GetDataCurrentSex(PlayerCustomization.currentSexPlayerType) is not { } look) return;

        look.playerName = name;
        SaveSafe();
        if (Player.Instance?.CurrentCustomizationPlayer.OrNull() is { } body) body.UpdatePlayerModel_new(name, body.selectedSkinColor, null);
        FriendListController.SetNickName(name);
        Net.SetNickName(LobbyController.OnlyOneByte(name));
    }

    public void OnChangeCustomizationData() => PlayerCustomization.lastBuyCustomizationDate = Json.Write(DateTime.Now);

    /// <summary>Whoever owns a thing owns it for both bodies.</summary>
    /// <returns>Whether the file holds it.</returns>
    public bool Own(string[] ids)
    {
        foreach (var (type, look) in PlayerCustomization.saveCustomizations)
        {
            var categories = WardrobeCatalogue.Of(type);
            look.skinModels ??= [];
            for (var i = look.skinModels.Count; i < categories.Length; i++) look.skinModels.Add(WardrobeCatalogue.FirstStates(categories[i]));
            for (var i = 0; i < categories.Length; i++) look.skinModels[i] = Unlocked(categories[i], look.skinModels[i], ids);
        }
        OnChangeCustomizationData();
        return SaveSafe();
    }

    protected override void SaveInternal(bool useTempFile) => WriteFile(useTempFile, Json.Write(PlayerCustomization), FileName);

    static BSIPlayerCustomization LoadCustomization()
    {
        var record = ReadFile<BSIPlayerCustomization>(FileName);
        record.Complete();
        return record;
    }

    static SkinModel[] Unlocked(CategoryData category, SkinModel[]? skins, string[] ids)
    {
        var all = WardrobeCatalogue.FirstStates(category);
        for (var i = 0; i < all.Length; i++)
        {
            if (skins is not null && i < skins.Length && skins[i] is { } known) all[i] = known;
            if (ids.Contains(category.items[i].id)) all[i].isLock = false;
        }
        return all;
    }
}
