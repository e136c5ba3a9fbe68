namespace Quorin;

/// <summary>Walking, jumping and swimming.</summary>
public partial class MovementController : Component;
