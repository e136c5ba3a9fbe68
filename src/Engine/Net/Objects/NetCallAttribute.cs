namespace Quorin.Engine;

/// <summary>Marks a method that other members may run through <see cref="NetView"/>. A last parameter of type <see cref="NetInfo"/> tells who did.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class NetCallAttribute : Attribute;
