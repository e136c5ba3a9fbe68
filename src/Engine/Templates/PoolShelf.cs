namespace Quorin.Engine;

/// <summary>Where returned objects of one kind rest. Apart from the others, the last to come is the last child and leaves quickly.</summary>
sealed class PoolShelf(Template template)
{
    readonly Stack<PooledObject> resting = new();
    SceneObject? place;

    public Template Template { get; set; } = template;

    public void Put(PooledObject item)
    {
        if (!place.IsAlive()) place = new SceneObject(Template.Name, Pool.Container);
        item.Object.SetParent(place);
        resting.Push(item);
    }

    public PooledObject? Take()
    {
        while (resting.TryPop(out var item))
            if (item.Object.IsAlive()) return item;
        return null;
    }
}
