namespace Quorin;

/// <summary>Puts the picture of an item into an image.</summary>
public static class ItemPictures
{
    const string Card = "Card";

    public static void ShowItem(this Image image, ItemType item)
    {
        var record = item == ItemType.None ? null : ItemTable.Get(item);
        var icon = record?.icon;
        image.Sprite = icon;
        // A kind that has no picture yet shows its name on a card.
        var needsCard = icon is { Texture: null, Outline: "" };
        var card = image.Object.Children.FirstOrDefault(child => child.Name == Card);
        if (!needsCard)
        {
            if (card is not null) card.Active = false;
            return;
        }
        var name = (card ?? MakeCard(image)).Get<Image>()!;
        name.Object.Active = true;
        name.Style = name.Style with { Fill = ColourPicker.FromHsv((int)item * 47 % 360, 0.32f, 0.5f) };
        var text = name.Object.InChildren<Label>(inactive: true)!;
        text.Text = record!.GetLocalizedName();
        text.TextSize = 15 * MathF.Min(1, 6.5f / text.Text.Split(' ').Max(static word => word.Length));
    }

    /// <summary>Names an item in whatever language is chosen.</summary>
    public static Label Naming(this Label label, BaseItem item)
    {
        if (item.localizedKey == "") label.Text = item.GetLocalizedName();
        else label.Key = item.localizedKey;
        return label;
    }

    static SceneObject MakeCard(Image image)
    {
        var card = image.Box(new(default, 10) { Border = Colour.Hex("FFE7C050"), BorderWidth = 2, Bevel = 0.3f }, Card).Spread();
        card.CatchesPointer = false;
        var name = card.Text("", 15).Spread(5);
        (name.Align, name.LineHeight, name.SmallestSize, name.Weight) = (TextAlign.Centre, 1, 9, FontWeight.SemiBold);
        return card.Object;
    }
}
