using Newtonsoft.Json;

namespace Quorin;

/// <summary>How one thing of the wardrobe stands on one body: owned, worn, dyed, seen.</summary>
public sealed class SkinModel
{
    const int WireLength = 2 + ColorNetModel.Length;

    public SelectionState selectionState;
    public bool isLock;
    public bool canChangeColor;

    /// <summary>White as long as nobody has dyed it.</summary>
    public Colour selectedColor = Colour.White;

    /// <summary>Unix seconds; 0 before the first look.</summary>
    public long viewedTimestamp;
    public CreationSkinItemFilter tag;

    /// <summary>Percent. It comes from outside and goes with the program.</summary>
    [JsonIgnore]
    public int discount;

    public bool IsDiscountItem => discount > 0;
    public bool IsNewItem => viewedTimestamp <= 0;

    public bool GetIsLock() => isLock;
    public void SetIsLock(bool value) => isLock = value;

    public void UpdateTag() =>
        tag = IsDiscountItem ? CreationSkinItemFilter.DiscountItems : IsNewItem ? CreationSkinItemFilter.NewItems : CreationSkinItemFilter.NormalItems;

    /// <summary>What is left of a price.</summary>
    public int Reduced(int price) => discount < 1 ? price : Math.Max(0, price - price * discount / 100);

    internal SkinModel Copy() => (SkinModel)MemberwiseClone();

    public static byte[] Serialize(SkinModel skin) => [(byte)skin.selectionState, (byte)(skin.isLock ? 1 : 0), .. ColorNetModel.Serialize(skin.selectedColor)];

    public static SkinModel Deserialize(byte[] bytes)
    {
        if (bytes.Length < WireLength) throw new InvalidDataException($"{bytes.Length} bytes are no {nameof(SkinModel)}");

        return new() { selectionState = StateOf(bytes[0]), isLock = bytes[1] == 1, selectedColor = ColorNetModel.Deserialize(bytes, 2) };
    }

    /// <summary>A state that nobody here knows is worn by nobody here.</summary>
    internal static SelectionState StateOf(byte number) => number <= (byte)SelectionState.Selected ? (SelectionState)number : SelectionState.None;
}
