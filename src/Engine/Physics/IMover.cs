namespace Quorin.Engine;

/// <summary>Marks a component that moves its object with all colliders below it. Colliders that nothing moves never trigger each other.</summary>
interface IMover;
