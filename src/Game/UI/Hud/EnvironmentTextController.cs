namespace Quorin.UI;

/// <summary>One line under the crosshair: the time on a clock, or the name of a chest.</summary>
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
}
