namespace Quorin;

/// <summary>What players can change about their looks: the body, single clothes, whole outfits, and the hook.</summary>
public enum CategoryTypeUI { None, SkinColor, Head, Accessories, Bottoms, Tops, Shoes, Hats, Maustaches, Beards, HairStyle, Sets, WeaponsHook }
