namespace Quorin.Engine;

/// <summary>A way that no ground leads over: a jump, a ladder, a plank.</summary>
public sealed class NavigationLink : Component
{
    /// <summary>How far from walkable ground an end may be.</summary>
    internal const float Reach = 1.5f;

    int knownPose;

    /// <summary>Both ends, relative to the object.</summary>
    public Vector3 StartPoint { get; set; }
    public Vector3 EndPoint { get; set; }
    public bool IsTwoWay { get; set; } = true;

    /// <summary>Agents that leave this area out do not take the link.</summary>
    public int Area { get; set; }

    /// <summary>Follows its object when that moves.</summary>
    public bool AutoUpdate { get; set; }

    internal Vector3 From { get; private set; }
    internal Vector3 To { get; private set; }

    /// <summary>Takes over the ends as they are now.</summary>
    public void UpdateLink()
    {
        (From, To, knownPose) = (Object.ToWorld(StartPoint), Object.ToWorld(EndPoint), Object.PoseVersion);
        WalkableGround.LinksChanged();
    }

    protected internal override void OnEnabled()
    {
        WalkableGround.Links.Add(this);
        UpdateLink();
    }

    protected internal override void OnDisabled()
    {
        WalkableGround.Links.Remove(this);
        WalkableGround.LinksChanged();
    }

    protected internal override void OnFrame()
    {
        if (AutoUpdate && Object.PoseVersion != knownPose) UpdateLink();
    }
}
