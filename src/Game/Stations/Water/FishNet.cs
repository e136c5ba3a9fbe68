namespace Quorin;

public sealed class FishNet : Component, IStation<SBIFishNet>
{
    public ItemType gotchaItem;
    public bool active = true;

    /// <summary>Hours of the day since the last draw.</summary>
    public float timerFishing;

    public void Reset() => Load(new() { active = true });

    public void Load(SBIFishNet record)
    {
        gotchaItem = record.catchedItem;
        active = record.active;
        timerFishing = record.timerFishing;
    }

    public void Save(SBIFishNet record)
    {
        record.catchedItem = gotchaItem;
        record.active = active;
        record.timerFishing = timerFishing;
    }
}
