namespace Quorin.UI.Windows;

/// <summary>Any colour, told to whoever asked for one.</summary>
public sealed class ColorPickerWindow : BaseColorPickerWindow
{
    Action<Colour> onColorChanged = null!;
    Action onClose = null!;

    public void Open(string title, Colour selectedColor, Action<Colour> colorChanged, Action close)
    {
        (onColorChanged, onClose) = (colorChanged, close);
        colorPicker.SetSilently(selectedColor);
        Appear(title);
    }

    protected override void OnColorPickerChangeColor(Colour colour) => onColorChanged(SkinTone.Chosen(colour));
    protected override void PutBack() => onClose();
}
