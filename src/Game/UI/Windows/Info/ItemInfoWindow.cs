namespace Quorin;

/// <summary>Describes an item in the bag and offers what can be done with it.</summary>
public sealed class ItemInfoWindow : BaseInfoWindow
{
    public GamepadButtonUI? useButton;
    public BaseSlotUI slotUi = null!;

    public void SetSlotView(BaseSlotUI slotUi)
    {
        this.slotUi = slotUi;
        (SlotInfoUi as ISlotDataView)?.UpdateView(slotUi.slotModel.data[0] ?? "");
    }

    public void Button_EatTry() => Player.Instance.FoodController.TryEatThis(slotUi);
    public void Button_LearnDraft() => Player.Instance.PlayerDraftController.TryLearn(slotUi);
    public void Button_Build() => Player.Instance.BuildController.TryBuildThis(slotUi);

    protected override void Build(Element screen)
    {
        var note = screen.Box(Theme.Note, "Window").Spread().Fitting(width: false);
        (note.AnchorMin, note.Pivot) = (new(0, 1), Spot.Top);
        note.Stacked(false, 18, new Edges(30, 28));
        SlotInfoUi.Build(note);
        if (Use() is not var (key, use)) return;

        var button = note.Button(key, use, Theme.PrimaryButton);
        useButton = button.Object.Add(new GamepadButtonUI());
    }

    (string Key, Action Use)? Use()
    {
        var items = DatabaseItem.Instance;
        if (DatabaseItem.isBuildingType.InArray(itemType)) return ("ItemInfo/Place", Button_Build);
        if (DatabaseItem.IsDraftItem(itemType)) return ("ItemInfo/Learn", Button_LearnDraft);
        if (items.IsHealItem(itemType)) return ("ItemInfo/Heal", Button_EatTry);
        if (items.checkWaterLevel.InArray(itemType)) return ("ItemInfo/Drink", Button_EatTry);
        if (items.checkFoodLevel.InArray(itemType) || items.checkWaterFoodLevel.InArray(itemType)) return ("ItemInfo/Eat", Button_EatTry);
        return null;
    }
}
