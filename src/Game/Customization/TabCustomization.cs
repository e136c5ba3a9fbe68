namespace Quorin;

/// <summary>The pages of the wardrobe.</summary>
public enum TabCustomization { None, Face, Head, Torso, Legs, Feet, Sets, Sales, Weapons }
