namespace Quorin;

/// <summary>Keeps the raft small during the tutorial: it hides the snap points behind an edge.</summary>
public sealed class FloorTutorialLimit : Component
{
    public BoxCollider BoxCollider = null!;
    public FloorBaseBuilding floor = null!;

    public void SetEnabled(bool value) => BoxCollider.Enabled = value;
}
