namespace Quorin;

/// <summary>Something the compass points at.</summary>
public sealed class CompasWorldObject : Component
{
    public CompasMarkerType markerType;
    public SceneObject? followTransform;
}

public enum CompasMarkerType { None, Kayk, IslandReward }
