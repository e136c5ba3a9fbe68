namespace Quorin;

/// <summary>The places of a body, and of the hook, that can look different.</summary>
public enum CategoryTypeUI { None, SkinColor, Head, Accessories, Bottoms, Tops, Shoes, Hats, Maustaches, Beards, HairStyle, Sets, WeaponsHook }
