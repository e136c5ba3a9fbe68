namespace Quorin.UI;

/// <summary>An area in which a finger turns the view. Each movement counts in one frame only.</summary>
public class BRTouchPad : Component, IPointerDown, IPointerUp, IBeginDrag, IDrag, IEndDrag
{
    readonly TouchGesture touch = new();

    public float minSens = 0.1f;
    public bool clamp01, sendPressTime;
    public string horizontalAxisName = "Mouse X", verticalAxisName = "Mouse Y", pressTimeAxisName = "PressTime";
    public string swipeButtonName = "Swipe", tapButtonName = "Press";

    Vector2 delta;
    bool axesUpToDate = true, hasTurned;

    public void OnPointerDown(PointerEvent pointer) => touch.Begin(pointer.Position);
    public void OnBeginDrag(PointerEvent pointer) => touch.BeginDrag();
    public void OnDrag(PointerEvent pointer) => (delta, axesUpToDate) = (pointer.Delta, false);

    public void OnEndDrag(PointerEvent pointer)
    {
        touch.EndDrag(pointer.Position, swipeButtonName);
        SetAxes(Vector2.Zero);
    }

    public void OnPointerUp(PointerEvent pointer) => touch.End(tapButtonName);

    protected override void OnFrame()
    {
        if (sendPressTime) VirtualControls.SetAxis(pressTimeAxisName, touch.Seconds);
        // An untouched pad leaves the axes to the mouse.
        if (!axesUpToDate || hasTurned) SetAxes(axesUpToDate ? Vector2.Zero : delta);
        hasTurned = !axesUpToDate;
        axesUpToDate = true;
    }

    void SetAxes(Vector2 turn)
    {
        if (turn.Length() < minSens) turn = Vector2.Zero;
        if (clamp01) turn /= new Vector2(Interface.Size.Y, Interface.Size.X);
        VirtualControls.SetAxis(horizontalAxisName, turn.X);
        VirtualControls.SetAxis(verticalAxisName, turn.Y);
    }
}
