namespace Quorin.UI;

/// <summary>How a key or button is shown to the player.</summary>
/// <param name="spriteIndex">Place in the sprite set <see cref="ControllerGlyphs.SetName"/>, or −1 for keys, which have none.</param>
/// <param name="inputName">Short enough for a key cap.</param>
public sealed record GlyphRecord(int spriteIndex, string inputName)
{
    public Sprite? sprite => SpriteSet.Find(ControllerGlyphs.SetName, spriteIndex);
}
