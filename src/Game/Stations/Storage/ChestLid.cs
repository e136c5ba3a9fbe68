namespace Quorin;

/// <summary>Stands open while somebody looks into the chest.</summary>
public sealed class ChestLid : Component
{
    const float Open = 72, DegreesPerSecond = 190;

    public Chest chest = null!;

    float angle;

    protected override void OnFrame()
    {
        var goal = chest.ActiveUser.IsAlive() ? Open : 0;
        if (angle == goal) return;

        angle = angle.Towards(goal, DegreesPerSecond * Time.Delta);
        Object.LocalAngles = new(-angle, 0, 0);
    }
}
