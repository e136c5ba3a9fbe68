namespace Quorin;

public sealed class SeasonModel
{
    public bool active;

    /// <summary>Blueprints learned during the event; the player knows them in every world.</summary>
    public List<ItemType> learnedDrafts = [];

    public void Learn(ItemType draft)
    {
        if (!learnedDrafts.Contains(draft)) learnedDrafts.Add(draft);
    }
}
