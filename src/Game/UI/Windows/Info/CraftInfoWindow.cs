namespace Quorin;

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
