namespace Quorin.UI.Windows;

/// <summary>A swatch to press. The player's own colour carries a brush.</summary>
public sealed class ColorItemUI : Component
{
    Button button = null!;

    public int index { get; private set; }
    public ColorSkinModel colorModel { get; private set; } = null!;

    public static ColorItemUI Add(Element parent, int index, ColorSkinModel swatch, Action<ColorItemUI> clicked)
    {
        var item = new ColorItemUI { index = index, colorModel = swatch };
        item.button = parent.Swatch(swatch.color, _ => clicked(item));
        if (swatch.colorSelectionType == ColorSelectionType.Custom) item.button.Element.Picture(ScreenIcons.Brush, "Own").Spread(16).Tint = Theme.Text;
        item.button.Object.Add(item);
        item.UpdateView();
        return item;
    }

    public void UpdateView()
    {
        button.Look = Swatches.LookOf(colorModel.color);
        button.IsChosen = colorModel.selectionState != SelectionState.None;
    }
}
