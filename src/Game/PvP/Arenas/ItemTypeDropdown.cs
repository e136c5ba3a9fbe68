namespace Quorin.UI.Windows;

/// <summary>Chooses an item by the name that builders of arenas know it by.</summary>
public sealed class ItemTypeDropdown : SettingsDropdownUI
{
    public List<ItemType> Items = [];

    public ItemType SelectedItem { get; private set; } = ItemType.None;

    protected override void FillingTranslationList() => translation = [.. Items.Select(static item => item.ToString())];

    public override void SetValue(int index)
    {
        InterfaceSound.Click();
        SelectedItem = Items[index];
    }
}
