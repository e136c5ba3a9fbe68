namespace Quorin.Engine;

/// <summary>Places the children of the element beside it.</summary>
public abstract class LayoutGroup : Component
{
    public Edges Padding { get; set; }

    protected Element Element => Object.Get<Element>()!;

    internal abstract Vector2 Measure(float width);
    internal abstract void Arrange();

    /// <summary>The children to be placed; the list is the caller's until the next call on this group.</summary>
    protected List<Element> Members()
    {
        members.Clear();
        var children = Object.Children;
        for (var i = 0; i < children.Count; i++)
            if (children[i].Active && children[i].Get<Element>() is { IsFloating: false } child) members.Add(child);
        return members;
    }

    readonly List<Element> members = [];
}
