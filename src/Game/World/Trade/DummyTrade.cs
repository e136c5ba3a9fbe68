namespace Quorin;

/// <summary>A wooden figure beside the trader that wears one thing for sale.</summary>
public sealed class DummyTrade : Component
{
    /// <summary>Where each of the two figures stands.</summary>
    public SceneObject pointSpawnMan = null!, pointSpawnWoman = null!;

    /// <summary>The id of what is on show.</summary>
    public string? currentItem;

    public SexPlayerType Body { get; private set; }

    SceneObject? figure;

    public void GenerateTradeCustomization(SexPlayerType sexPlayerType, Random random)
    {
        var wares = Mannequin.WaresFor(sexPlayerType);
        Dress(sexPlayerType, wares.Length == 0 ? null : wares[random.Below(wares.Length)]);
    }

    public void LoadCustomizationItem(bool canBuy, string? customizationItemId, SexPlayerType body)
    {
        HideAllDummies();
        if (canBuy) Dress(body, customizationItemId);
    }

    public void HideAllDummies()
    {
        if (figure.IsAlive()) DestroyNow(figure);
        currentItem = null;
    }

    /// <summary>Somebody has bought it; the figure stays.</summary>
    public void TakeOff() => Dress(Body, null);

    /// <summary>It belongs to the player at this machine now.</summary>
    public void Hand() => TakeOff();

    void Dress(SexPlayerType body, string? item)
    {
        HideAllDummies();
        if (body == SexPlayerType.None) return;

        (Body, currentItem) = (body, Mannequin.WaresFor(body).Contains(item) ? item : null);
        var isMan = body == SexPlayerType.Male;
        figure = Mannequin.Show(isMan ? pointSpawnMan : pointSpawnWoman, isMan ? PlayerBody.Male : PlayerBody.Female, currentItem is null ? [] : [currentItem]);
    }
}
