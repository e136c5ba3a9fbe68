namespace Quorin.Saves;

/// <summary>How one of the two bodies looks.</summary>
public sealed class BSIPlayerSexCustomization
{
    public string playerName = "";
    public Colour skinColor = Colour.White;

    /// <summary>The choice between two skins, of older files; 0 since there are colours.</summary>
    public int skinColorType;

    /// <summary>For each category its things, both in the order of the catalogue.</summary>
    public List<SkinModel[]>? skinModels = [];
    public List<ColorSkinModel[]>? skinColorModels = [];
}
