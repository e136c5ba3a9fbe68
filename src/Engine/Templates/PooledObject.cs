namespace Quorin.Engine;

/// <summary>The pool's record of one object it made.</summary>
sealed class PooledObject(SceneObject o, Stack<PooledObject> shelf)
{
    public SceneObject Object { get; } = o;
    public Stack<PooledObject> Shelf { get; } = shelf;
    public Vector3 Scale { get; } = o.LocalScale;
    public bool IsOut { get; set; }

    public void Tell(Action<IPooled> notice) => Tell(Object, notice);

    // Guests that hang below have records, and notices, of their own.
    void Tell(SceneObject at, Action<IPooled> notice)
    {
        if (at.Pooled != this) return;

        foreach (var component in at.Components.ToArray())
            if (component is IPooled pooled && component.IsAlive()) component.Guarded(_ => notice(pooled));
        foreach (var child in at.Children.ToArray()) Tell(child, notice);
    }
}
