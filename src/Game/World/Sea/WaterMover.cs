namespace Quorin;

/// <summary>Keeps the sea under the player, however far they go.</summary>
public sealed class WaterMover : Component
{
    SceneObject? charTrans;

    protected override void OnFrame()
    {
        if (!charTrans.IsAlive()) charTrans = Player.HasInstance ? Player.Instance.fpsController.Object : null;
        if (charTrans is null) return;

        // Whole metres: the index of all colliders need not follow every step.
        var place = new Vector3(MathF.Truncate(charTrans.Position.X), Object.Position.Y, MathF.Truncate(charTrans.Position.Z));
        if (place != Object.Position) Object.Position = place;
    }
}
