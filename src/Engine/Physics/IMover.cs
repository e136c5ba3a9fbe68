namespace Quorin.Engine;

/// <summary>Marks the object that carries all colliders below it. Only what moves by itself enters a trigger.</summary>
interface IMover;
