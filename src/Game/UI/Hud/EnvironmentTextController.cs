namespace Quorin.UI;

/// <summary>One line under the crosshair: the time on a clock, the name of a chest, or what a station waits for.</summary>
public sealed class EnvironmentTextController : Component
{
    public CycleTimeUI? CycleTimeUi;
    public ChestNameUIText? ChestNameUiText;

    public void ShowTime()
    {
        CycleTimeUi?.Show();
        ChestNameUiText?.Hide();
    }

    public void ShowChestName(string name)
    {
        ChestNameUiText?.ShowName(name);
        CycleTimeUi?.Hide();
    }

    public void ShowNeeds(IEnumerable<ItemType> items) =>
        ShowChestName(Texts.Get("Hud/Needs", string.Join(", ", items.Select(static item => DatabaseItem.Instance.GetLocalizedName(item)))));
}
