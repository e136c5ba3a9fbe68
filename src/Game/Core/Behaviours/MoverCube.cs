namespace Quorin;

/// <summary>Slides to and fro.</summary>
public sealed class MoverCube : Component
{
    /// <summary>Metres in a sixtieth of a second.</summary>
    public float movementSpeed;

    /// <summary>Seconds until it turns back.</summary>
    public float movementOffsetStartPos;
    public float timerMoveSide;
    public bool isLeftSide;

    protected override void OnFrame()
    {
        if (movementSpeed <= 0) return;

        timerMoveSide += Time.Delta;
        if (timerMoveSide > movementOffsetStartPos) (timerMoveSide, isLeftSide) = (0, !isLeftSide);
        Object.LocalPosition += Object.Right * (isLeftSide ? 1 : -1) * movementSpeed * Time.Delta * RotateTransform.FramesPerSecond;
    }
}
