namespace Quorin.Engine;

/// <summary>Where returned objects of one kind rest. Apart from the others, the last to come is the last child and leaves quickly.</summary>
sealed class PoolShelf(Template template)
{
    readonly List<PooledObject> resting = [];
    SceneObject? place;

    public Template Template { get; set; } = template;

    public void Put(PooledObject item)
    {
        if (!place.IsAlive()) place = new SceneObject(Template.Name, Pool.Container);
        item.Object.SetParent(place);
        resting.Add(item);
    }

    public PooledObject? Take()
    {
        if (resting.Count == 0) return null;

        var item = resting[^1];
        resting.RemoveAt(resting.Count - 1);
        return item;
    }

    public void Forget(PooledObject item) => resting.Remove(item);
}
