namespace Quorin;

public static class UIExtension
{
    /// <summary>Switches every control on the object and its active descendants on or off.</summary>
    public static void ToggleInnerSelectable(this SceneObject panel, bool value)
    {
        foreach (var control in panel.AllInChildren<Selectable>()) control.Interactable = value;
    }
}
