namespace Quorin.Engine;

/// <summary>A component that moves its object with all colliders below it. Colliders that no such component moves never trigger each other.</summary>
interface IMover;
