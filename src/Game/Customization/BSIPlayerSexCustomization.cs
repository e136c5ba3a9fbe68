namespace Quorin.Saves;

public sealed class BSIPlayerSexCustomization
{
    public string playerName = "";
    public Colour skinColor = Colour.White;
}
