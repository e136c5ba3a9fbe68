namespace Quorin;

/// <summary>A house on land that can be entered. Daylight and lamplight are worked out for one that is near: no eye is in two, and elsewhere it would only cost time.</summary>
public sealed class Home : Component
{
    const float Reach = 15;

    static readonly List<Home> standing = [];
    static Home? near;
    static bool wasLit;

    public HomePlan plan = null!;
    public DoorInteractionObject door = null!;

    /// <summary>What keeps light out of its room, and its lamps.</summary>
    public SceneObject air = null!;

    /// <summary>Stands in for the lantern while nobody is near.</summary>
    public SceneObject? farLight;

    /// <summary>Whether a place on the map is in its room.</summary>
    public bool Covers(Vector3 place)
    {
        var inside = Object.ToLocal(place);
        return MathF.Abs(inside.X) < plan.Width / 2 && MathF.Abs(inside.Z) < plan.Depth / 2;
    }

    /// <summary>Whether the walls of a house stand between two who would fight. No animal comes in.</summary>
    public static bool IsBetween(Vector3 one, Vector3 other) => standing.Exists(home => home.Holds(one) != home.Holds(other));

    /// <summary>Chests and letters have their own places in a house.</summary>
    public void TakeIn(IslandPlace kind, SceneObject place)
    {
        var spot = kind == IslandPlace.Letter ? plan.Letter : plan.Chest;
        place.SetPose(Object.ToWorld(new(spot.X, spot.Up, spot.Z)), Object.Rotation * Rotations.FromAngles(0, spot.Yaw, 0));
    }

    protected override void OnEnabled() => standing.Add(this);

    protected override void OnDisabled()
    {
        standing.Remove(this);
        if (near == this) near = null;
        if (standing.Count == 0) wasLit = false;
    }

    protected override void OnFrame()
    {
        if (standing[0] != this || Camera.Main is not { } eye) return;

        float Away(Home home) => Vector3.Distance(home.Object.Position, eye.Object.Position);
        var nearest = standing.MinBy(Away);
        // The first picture is drawn with it in any case: what it takes is ready when somebody comes.
        if (Away(nearest!) > Reach && wasLit) nearest = null;
        wasLit = true;
        if (nearest == near) return;

        near.OrNull()?.Show(isNear: false);
        near = nearest;
        if (near is null) return;

        // The cubes in which light is counted stand as its walls do.
        LampField.Yaw = near.Object.Angles.Y;
        near.Show(isNear: true);
    }

    /// <summary>Not below its floor: some stand on stilts, one in a tree.</summary>
    bool Holds(Vector3 place) => Covers(place) && Object.ToLocal(place).Y is var height && height > -0.5f && height < plan.Peak;

    void Show(bool isNear)
    {
        air.Active = isNear;
        farLight?.Active = !isNear;
    }
}
