namespace Quorin;

/// <summary>Names the masks that casts and overlaps use.</summary>
public class LayerManager : SimpleSingleton<LayerManager>
{
    public LayerMask interactPickupLayerMask = LayerMask.Of(Layers.Default, Layers.Raft, Layers.Props, Layers.Pickable, Layers.Interactions, Layers.Lying, Layers.Grip);
    public LayerMask disableHookLayerMask = LayerMask.Of(Layers.Default, Layers.Raft);
    public LayerMask destructableLayerMask = LayerMask.Of(Layers.Destractable);

    /// <summary>Players and floating things take space as well as pieces do.</summary>
    public LayerMask buildBlockerLayerMask = LayerMask.Of(Layers.BuildBlockerTrigger, Layers.Player, Layers.Props, Layers.Pickable);
    public LayerMask buildBlockerCarpetLayerMask = LayerMask.Of(Layers.BuildBlockerCarpet);
    public LayerMask raftLayerMask = LayerMask.Of(Layers.Raft);
    public LayerMask tutorialLimitsMaks = LayerMask.Of(Layers.TutorialLimits);

    /// <summary>The limits of the tutorial raft hide the snap points behind them.</summary>
    public LayerMask buildLayerMask = LayerMask.Of(Layers.BuildTriggerCollider, Layers.TutorialLimits);
    public LayerMask damagableLayerMask = LayerMask.Of(Layers.Player, Layers.Damagable);
    public LayerMask bowArrowLayerMask = LayerMask.Of(Layers.Default, Layers.Player, Layers.Raft, Layers.Water, Layers.Damagable);
    public LayerMask buildTriggerMask = LayerMask.Of(Layers.BuildTrigger);
    public LayerMask fishingCheckMask = LayerMask.Of(Layers.Default, Layers.Raft);
    public LayerMask sharkObstacle = LayerMask.Of(Layers.Default, Layers.Raft, Layers.RaftVolume);

    /// <summary>Whoever wades treads on what lies under the water.</summary>
    public LayerMask footstepLayerMask = ~LayerMask.Of(Layers.Water, Layers.WaterVolume);

    protected override void OnCreated() => Layers.SetCollisions();
}
