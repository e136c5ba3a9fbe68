namespace Quorin.Saves;

public sealed class BSIPlayerStats : BaseSavingItem
{
    public Vector3 playerSpawnPoint;
    public float currentHealth, currentFood, currentWater;
    public int lvl;
    public float currentExp;
    public float currentStamina;
    public List<ItemType>? learnedDrafts;
    public bool completeTutorialSailman;
}
