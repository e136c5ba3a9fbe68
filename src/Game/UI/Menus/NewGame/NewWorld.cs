namespace Quorin.UI;

/// <summary>Starts a new game in a slot.</summary>
static class NewWorld
{
    public static void Begin(int slot, GameConfig rules)
    {
        var saves = SaveLoadManager.Instance;
        // The old world is forgotten first: a save at the wrong moment would write it into the new slot.
        saves.SavingData.ResetSave();
        saves.SavingData.gameConfig = new GameConfig(rules);
        saves.CurrentSaveSlot = slot;
        saves.ClearAllSavePlayerData();

        if (rules.IsCreativeMode) WorldEntry.BeginCreative();
        else SceneController.Instance.StartNewGameCutscene();
    }
}
