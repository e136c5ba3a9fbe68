namespace Quorin;

public abstract class RecipeInfoWindow : BaseInfoWindow
{
    protected override void Build(Element screen) => SlotInfoUi.Build(screen);

    protected override void OnOpen()
    {
        base.OnOpen();
        SlotInfoUi.UpdateView();
    }
}
