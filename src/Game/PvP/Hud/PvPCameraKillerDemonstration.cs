namespace Quorin;

/// <summary>Shows the dead their killer, face to face: the view backs away from him, past the place of the death.</summary>
public sealed class PvPCameraKillerDemonstration : Component
{
    const float Speed = 2, FromWall = 0.3f, Highest = 12;

    /// <summary>From the killer's face, who may stand where the dead fell.</summary>
    const float Nearest = 1.7f;

    public float Distance = 4;
    public Camera Camera = null!;

    Player? killer;
    float currentDistance;
    Vector3 direction = Vector3.UnitZ;

    public static Template Template { get; } = new("PvPCameraKillerDemonstration", static o =>
        o.Add(new PvPCameraKillerDemonstration { Camera = new SceneObject("Eye", o).Add(new Camera { Order = 40, Layers = ~LayerMask.Of(Layers.FirstPerson) }) }));

    public void Init(Player? killer) => (this.killer, currentDistance) = (killer, 0);

    protected override void OnFrame()
    {
        if (currentDistance < Distance) currentDistance += Speed * Time.Delta;
        // Of a killer who is gone, the last direction stays.
        var toKiller = killer.OrNull()?.fpsController.OrNull() is { } body ? body.Object.Position - Object.Position : direction * Nearest;
        if (toKiller.Length() > 0.1f) direction = Vector3.Normalize(toKiller);
        var back = MathF.Max(currentDistance, Nearest - toKiller.Length());
        var free = Physics.Ray(Object.Position, -direction, back + FromWall, LayerManager.Instance.raftLayerMask, out var wall) ? wall.Distance - FromWall : back;
        Camera.Object.Position = Object.Position - direction * StayAboard(free) + Vector3.UnitY * PlayerTemplate.EyeHeight;
        Camera.Object.Forward = direction;
    }

    /// <summary>Through windows and over railings it would look at the arena's walls from outside.</summary>
    float StayAboard(float free)
    {
        const float step = 0.25f;
        if (!IsOverDeck(0)) return free;

        while (free > 0 && !IsOverDeck(free)) free -= step;
        return MathF.Max(0, free);
    }

    bool IsOverDeck(float back) => Physics.Ray(Object.Position - direction * back, -Vector3.UnitY, Highest, LayerManager.Instance.raftLayerMask, out _);
}
