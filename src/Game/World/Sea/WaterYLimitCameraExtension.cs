namespace Quorin;

/// <summary>Lifts a virtual camera that would dip under water.</summary>
public sealed class WaterYLimitCameraExtension : Component
{
    public Vector3 waterLevel = Vector3.UnitY;

    public Vector3 ConfinePoint(Vector3 camPos) => new(0, MathF.Max(waterLevel.Y - camPos.Y, 0), 0);

    protected override void OnEnabled()
    {
        if (Get<VirtualCamera>() is { } view) view.Positioned += ConfinePoint;
    }

    protected override void OnDisabled()
    {
        if (Get<VirtualCamera>() is { } view) view.Positioned -= ConfinePoint;
    }
}
