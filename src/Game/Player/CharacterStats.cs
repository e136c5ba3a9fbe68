namespace Quorin;

/// <summary>Health, hunger, thirst, breath and experience.</summary>
public partial class CharacterStats : Component;
