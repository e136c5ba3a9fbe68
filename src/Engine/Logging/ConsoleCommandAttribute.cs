namespace Quorin.Engine;

/// <summary>Marks a static method that can be called by typing its name and arguments.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ConsoleCommandAttribute(string name, string help) : Attribute
{
    public string Name => name;
    public string Help => help;
}
