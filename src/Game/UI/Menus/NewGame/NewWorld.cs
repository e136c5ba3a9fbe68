namespace Quorin.UI;

/// <summary>Starts a new game in a slot.</summary>
static class NewWorld
{
    public static void Begin(int slot, GameConfig rules)
    {
        var saves = SaveLoadManager.Instance;
        saves.SavingData.gameConfig = new GameConfig(rules);
        saves.CurrentSaveSlot = slot;
        saves.ClearAllSavePlayerData();

        if (rules.IsCreativeMode) WorldEntry.BeginCreative();
        else SceneController.Instance.StartNewGameCutscene();
    }
}
