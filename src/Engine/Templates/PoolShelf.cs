namespace Quorin.Engine;

/// <summary>Returned objects of one template, below a parent of their own. The next one taken is its last child, which is quick to remove.</summary>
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
