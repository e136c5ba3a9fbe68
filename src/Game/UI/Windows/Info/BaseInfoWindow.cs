namespace Quorin;

/// <summary>Describes one kind of item.</summary>
public abstract class BaseInfoWindow : WindowPopup
{
    public ItemType itemType;
    public BaseSlotInfoUI SlotInfoUi = null!;
}

/// <summary>A recipe by hand, with the button that makes it.</summary>
public sealed class CraftInfoWindow : RecipeInfoWindow
{
    public GamepadButtonUI? craftButton;

    protected override void Build(Element screen)
    {
        base.Build(screen);
        craftButton = ((CraftSlotInfoUI)SlotInfoUi).craftButton.Object.Add(new GamepadButtonUI());
    }
}

/// <summary>A building recipe.</summary>
public sealed class BuildingInfoWindow : RecipeInfoWindow;

public abstract class RecipeInfoWindow : BaseInfoWindow
{
    protected override void Build(Element screen) => SlotInfoUi.Build(screen);

    protected override void OnOpen()
    {
        base.OnOpen();
        SlotInfoUi.UpdateView();
    }
}
