namespace Quorin.Saves;

/// <summary>A piece that floats by itself: its pose is one in the world.</summary>
public abstract class RootRecord : SavingBuildableItem
{
    protected override void Place(SceneObject piece) => piece.SetPose(position, Rotations.FromAngles(rotation));
}
