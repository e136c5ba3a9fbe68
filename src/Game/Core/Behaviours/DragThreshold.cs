namespace Quorin;

/// <summary>On a dense screen a finger trembles over more pixels before it means to drag.</summary>
public sealed class DragThreshold : Component
{
    const float PlainDensity = 160, Highest = 10;

    protected override void OnCreated()
    {
        var now = Pointer.DragThreshold;
        Pointer.DragThreshold = Math.Min(Highest, Math.Max(now, MathF.Truncate(Platform.Device.ScreenDpi * now / PlainDensity)));
    }
}
