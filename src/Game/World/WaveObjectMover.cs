namespace Quorin;

/// <summary>Rocks a floating piece on the waves.</summary>
public partial class WaveObjectMover : Component
{
    public Vector3 StartPosition { get; private set; }
    public Vector3 StartAngles { get; private set; }

    /// <summary>Rocks around the present pose from now on.</summary>
    public void InitWave()
    {
        StartPosition = Object.Position;
        StartAngles = Object.Angles;
    }
}
