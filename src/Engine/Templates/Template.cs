namespace Quorin.Engine;

/// <summary>A recipe for an object tree. The builder names, fills and wires everything below the root it is given.</summary>
public sealed class Template(string name, Action<SceneObject> build)
{
    public string Name { get; } = name;

    /// <summary>The finished tree, before any callback.</summary>
    internal SceneObject Assemble(bool active = true) => Scene.Assemble(() =>
    {
        var root = new SceneObject(Name);
        build(root);
        Wiring.Connect(root);
        if (!active) root.Active = false;
        return root;
    });

    public override string ToString() => Name;
}
