namespace Quorin;

/// <summary>Shows the looks that belong to a chosen item, and the default look for every other item.</summary>
public sealed class CustomizationModelActivator : Component
{
    public SceneObject[] defaultLook = [];
    public Dictionary<string, SceneObject[]> looks = [];

    public void Activate(string itemId)
    {
        var chosen = looks.GetValueOrDefault(itemId, defaultLook);
        foreach (var look in looks.Values.SelectMany(static parts => parts).Concat(defaultLook)) look.Active = chosen.Contains(look);
    }
}
