namespace Quorin;

/// <summary>The tab that opens a page.</summary>
public sealed class ArtifactWindowTabUI : Component
{
    public Toggle toggle = null!;
    public ArtifactWindowPageType pageOpened;
    public RecipeWindow window = null!;

    public void OnChangeToggle(bool isOn)
    {
        if (!isOn) return;

        InterfaceSound.Click();
        window.OnToggleTabPage(pageOpened);
    }
}
