namespace Quorin.Weapons;

// The plain hook can look as its player likes; the durable one is always the same.
public partial class Hook
{
    public PlayerHookCustomization _playerHookCustomization = null!;

    CustomizationItem? _selectedSkin;
    bool _isStrong;

    public void OnChangeSexPlayer(SexPlayerType newSexPlayer) => _playerHookCustomization.currentSexPlayerType = newSexPlayer;

    public void SetHookSkin(CustomizationItem categoryDataItem, SexPlayerType sexPlayerType)
    {
        if (!categoryDataItem.canChangeHandView || sexPlayerType != _playerHookCustomization.currentSexPlayerType) return;

        _selectedSkin = categoryDataItem;
        ShowSkin();
    }

    void ShowSkin()
    {
        if (!_isStrong && _selectedSkin is not null) _playerHookCustomization.hookCustomization.Activate(_selectedSkin.id);
    }
}
