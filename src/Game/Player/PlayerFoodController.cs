namespace Quorin;

/// <summary>Eating, drinking and healing.</summary>
public partial class PlayerFoodController : Component;
