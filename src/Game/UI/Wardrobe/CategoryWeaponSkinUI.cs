namespace Quorin.UI.Windows;

/// <summary>Looks of the hook, among them the plain one.</summary>
public sealed class CategoryWeaponSkinUI : CategoryUI
{
    protected override bool ShowsNone => true;
}
