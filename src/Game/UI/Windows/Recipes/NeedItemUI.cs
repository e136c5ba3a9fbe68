namespace Quorin;

/// <summary>One ingredient: how many it takes and how many the player has.</summary>
public class NeedItemUI : Component
{
    public Image icon = null!;
    public Label itemNameText = null!, playerHaveText = null!, needCountText = null!;

    ItemType itemType;
    int count;

    public ItemType GetItemType() => itemType;
    public int GetCount() => count;

    public void Init(InputItem input)
    {
        (itemType, count) = (input.item.itemType, input.count);
        var row = Get<Element>()!;
        row.Object.Name = $"{itemType}";
        row.Stacked(true, 12, new Edges(10, 5)).Object.Get<StackLayout>()!.CrossAlign = 0.5f;
        icon = row.Picture(null, "Icon").Wide(52);
        icon.ShowItem(itemType);
        itemNameText = row.Ink("", 23).Naming(input.item).Growing().Wide(10);
        itemNameText.Wraps = false;
        playerHaveText = row.Ink("", 27, FontWeight.Bold);
        needCountText = row.Ink($"/ {count}", 23);
        needCountText.Colour = InfoLook.Faded;
    }

    /// <returns>Whether there is enough.</returns>
    public bool ShowHeld(PlayerInventory bag, bool isEndless)
    {
        var held = bag.GetCountAtInventory(itemType);
        var isEnough = isEndless || held >= count;
        playerHaveText.Text = isEndless ? "99" : $"{held}";
        playerHaveText.Colour = isEnough ? UIColors.Current.accessColor : UIColors.Current.unaccessColor;
        return isEnough;
    }
}

public sealed class NeedItemCraftUI : NeedItemUI;
public sealed class NeedItemBuildUI : NeedItemUI;
