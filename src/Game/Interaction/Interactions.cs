namespace Quorin.Interaction;

/// <summary>What the player looks at and does with it.</summary>
public partial class Interactions : Component
{
    /// <summary>Something was done in this frame; the next one rests, so that one press never acts twice.</summary>
    public bool doActionFrame;

    /// <summary>What is being picked up; it is not offered again meanwhile.</summary>
    public BasePickable? lastPickup;

    /// <summary>Nothing else is in view that the player could use: the axe may chop.</summary>
    public bool destroyMode;

    /// <summary>The brush is out.</summary>
    public bool paintingMode;

    public Player PlayerOwner { get => field ??= Object.InParents<Player>()!; set; } = null!;

    static bool IsBusy => Hud.CraftingWindow.isOpen || Hud.InventoryWindow.isOpen || Hud.BuildingWindow.isOpen || Hud.ColorBrushWindow.isOpen
        || GameManager.Instance.GameState != GameState.InGame;

    protected override void OnFrame()
    {
        if (!PlayerOwner.IsLocal) return;

        if (!PlayerOwner.InteractWithToolsState)
        {
            destroyMode = false;
            if (BuildMode) BuildUIOff();
        }
        var mustRest = IsBusy || doActionFrame;
        doActionFrame = false;
        if (mustRest) return;

        HandleBuilding();
        HandleDestroying();
    }

    public void StandUp() => PlayerOwner.CurrentState = PlayerState.Stay;
    public void WakeUpImmediately() => PlayerOwner.CurrentState = PlayerState.Stay;
    public void Attack() { }
}
