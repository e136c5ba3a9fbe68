namespace Quorin;

/// <summary>Shows a card of the wardrobe that does nothing when it is pressed.</summary>
public sealed class TestPlatform : Component
{
    public Element place = null!;

    SkinItemUI _skinItemUI = null!;

    protected override void OnCreated()
    {
        var body = Player.Instance.CurrentCustomizationPlayer!;
        _skinItemUI = SkinItemUI.Add(place, new(166, 190), new StillPage(), body.categoryViews.First(static view => view.categoryTypeUI == CategoryTypeUI.WeaponsHook), index: 0);
        _skinItemUI.UpdateView();
    }

    sealed class StillPage : CategoryUI
    {
        public override void OnClickSkinAction(SkinItemUI cell) { }
        public override void OnClickTakeOnOffAction(SkinItemUI cell) { }
    }
}
