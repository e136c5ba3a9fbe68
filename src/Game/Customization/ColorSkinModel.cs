namespace Quorin;

/// <summary>A swatch of colour to choose from.</summary>
public sealed class ColorSkinModel
{
    const int WireLength = 2 + ColorNetModel.Length;

    public SelectionState selectionState;
    public ColorSelectionType colorSelectionType;
    public Colour color = Colour.White;

    public static byte[] Serialize(ColorSkinModel swatch) => [(byte)swatch.selectionState, (byte)swatch.colorSelectionType, .. ColorNetModel.Serialize(swatch.color)];

    public static ColorSkinModel Deserialize(byte[] bytes)
    {
        if (bytes.Length < WireLength) throw new InvalidDataException($"{bytes.Length} bytes are no {nameof(ColorSkinModel)}");

        return new()
        {
            selectionState = SkinModel.StateOf(bytes[0]),
            colorSelectionType = bytes[1] <= (byte)ColorSelectionType.Custom ? (ColorSelectionType)bytes[1] : ColorSelectionType.None,
            color = ColorNetModel.Deserialize(bytes, 2),
        };
    }
}
