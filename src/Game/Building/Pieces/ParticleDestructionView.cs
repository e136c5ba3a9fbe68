namespace Quorin;

/// <summary>The shape of the effect shown when its piece is built, painted or taken down.</summary>
public sealed class ParticleDestructionView : Component
{
    public Vector3 offsetRotation;
    public BuildingDestructionType particleType;
    public Vector3 position;
    public Vector3 scale = Vector3.One;
}

public enum BuildingDestructionType { Dust, Wood, Stone }
