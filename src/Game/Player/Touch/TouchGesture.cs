namespace Quorin.InputSystem;

/// <summary>Tells taps and swipes from slow touches and reports them as the release of a virtual button.</summary>
sealed class TouchGesture
{
    const float Quick = 0.3f;

    /// <summary>Share of the screen's width.</summary>
    const float ShortestSwipe = 0.02f;

    float pressTime;
    Vector2 pressPosition;

    public bool IsPressed { get; private set; }
    public bool IsDragged { get; private set; }
    public Vector2 PressPosition => pressPosition;
    public float Seconds => IsPressed ? Time.RealNow - pressTime : 0;

    public void Begin(Vector2 position) => (IsPressed, IsDragged, pressTime, pressPosition) = (true, false, Time.RealNow, position);
    public void BeginDrag() => IsDragged = true;

    public void EndDrag(Vector2 position, string swipeButtonName)
    {
        if (Time.RealNow - pressTime < Quick && (position - pressPosition).Length() / Interface.Size.X > ShortestSwipe) VirtualControls.Release(swipeButtonName);
    }

    public void End(string tapButtonName)
    {
        if (Time.RealNow - pressTime < Quick && !IsDragged) VirtualControls.Release(tapButtonName);
        IsPressed = IsDragged = false;
    }
}
