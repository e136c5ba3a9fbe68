namespace Quorin;

/// <summary>Rocks a floating piece on the waves.</summary>
public partial class WaveObjectMover : Component
{
    const float SeaLevel = 1;

    public Vector3 StartPosition { get; private set; }
    public Vector3 StartAngles { get; private set; }
    public bool IsActive { get; private set; } = true;

    /// <summary>Rocks around the present pose from now on.</summary>
    public void InitWave()
    {
        StartPosition = Object.Position;
        StartAngles = Object.Angles;
    }

    public void SetSwayStatus(bool value)
    {
        IsActive = value && !LobbyController.IsPvPRoom;
        if (!IsActive) ResetTransform();
    }

    public void RestoreSwayStatus() => SetSwayStatus(true);
    public void DisableSway() => SetSwayStatus(false);

    /// <summary>Forgets the rocking without moving the piece.</summary>
    public void ResetTransform()
    {
        StartPosition = Object.Position with { Y = SeaLevel };
        StartAngles = PhantomManager.defaultFloorRotation;
    }
}
