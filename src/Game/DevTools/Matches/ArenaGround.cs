namespace Quorin;

/// <summary>Makes the raft that stands in the scene walkable for whoever finds his way by himself.</summary>
public static class ArenaGround
{
    public static SceneObject Build()
    {
        var ground = new SceneObject("Ground");
        foreach (var floor in SaveLoadManager.Instance.SavingData.floors)
            if (floor.Transform.IsAlive()) floor.Transform.SetParent(ground);
        ground.Add(new NavigationSurface
        {
            Settings = new() { Radius = 0.2f, Height = 1.7f, CellSize = 0.1f, Slope = 55 }, Layers = LayerMask.Of(Layers.Default, Layers.Raft, Layers.Interactions, Layers.Damagable),
        }).BuildNow();
        return ground;
    }
}
