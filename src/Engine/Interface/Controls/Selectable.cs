namespace Quorin.Engine;

/// <summary>A control that can be pointed at, pressed and selected, and shows it.</summary>
public abstract class Selectable : Component, IPointerEnter, IPointerExit, IPointerDown, IPointerUp
{
    const float BlendSeconds = 0.09f;

    static readonly List<Selectable> all = [];
    static readonly Dictionary<MoveDirection, Selectable> none = [];

    Dictionary<MoveDirection, Selectable> neighbours = none;
    BoxStyle from, to;
    float blend = 1;
    bool isHovered, isPressed, isDressed;

    /// <summary>Any control was clicked or submitted, or came under the pointer: for sounds.</summary>
    public static event Action<Selectable>? AnyUsed;
    public static event Action<Selectable>? AnyHovered;

    public bool Interactable { get; set; } = true;

    /// <summary>Directions and gamepads pass it by; the pointer still works.</summary>
    public bool IsSkippedByFocus { get; set; }

    /// <summary>The picture that wears the look; by itself the one on the own object.</summary>
    public Image? Target { get; set; }

    public ControlLook? Look
    {
        get;
        set
        {
            field = value;
            isDressed = false;
            Dress();
        }
    }

    /// <summary>Stands out for longer than a press: an open tab, a picked card.</summary>
    public virtual bool IsChosen { get; set; }

    public bool IsUsable => Interactable && IsRunning && Element.AcceptsInput;
    public Element Element => Object.Get<Element>()!;

    internal static IReadOnlyList<Selectable> All => all;
    internal bool CanBeSelected => IsUsable && !IsSkippedByFocus;

    /// <summary>Overrides where a direction leads.</summary>
    public void SetNeighbour(MoveDirection direction, Selectable? next)
    {
        if (ReferenceEquals(neighbours, none)) neighbours = [];
        if (next is null) neighbours.Remove(direction);
        else neighbours[direction] = next;
    }

    public Selectable? Neighbour(MoveDirection direction) => neighbours.GetValueOrDefault(direction).OrNull();

    public void Select() => Focus.Select(Object);

    public virtual void OnPointerEnter(PointerEvent pointer)
    {
        isHovered = true;
        if (IsUsable) AnyHovered?.Invoke(this);
    }

    public virtual void OnPointerExit(PointerEvent pointer) => isHovered = false;
    public virtual void OnPointerDown(PointerEvent pointer) => isPressed = pointer.Button == PointerButton.Left;
    public virtual void OnPointerUp(PointerEvent pointer) => isPressed = false;

    protected void Used() => AnyUsed?.Invoke(this);

    protected internal override void OnEnabled()
    {
        all.Add(this);
        isDressed = false;
    }

    protected internal override void OnDisabled()
    {
        all.Remove(this);
        isHovered = isPressed = false;
        if (Focus.Selected == Object) Focus.Select(null, Focus.IsByNavigation);
    }

    protected internal override void OnFrame() => Dress();

    void Dress()
    {
        if (Look is not { } look || Object is null || (Target ??= Object.Get<Image>()) is not { } image) return;

        var wanted = Wanted(look);
        if (!isDressed)
        {
            isDressed = true;
            (from, to, blend) = (wanted, wanted, 1);
            image.Style = wanted;
        }
        if (wanted != to) (from, to, blend) = (image.Style, wanted, 0);
        if (blend >= 1) return;

        blend = Math.Min(1, blend + Time.UnscaledDelta / BlendSeconds);
        image.Style = BoxStyle.Mix(from, to, blend);
    }

    BoxStyle Wanted(ControlLook look)
    {
        if (!Interactable) return Paler(IsChosen ? look.Chosen : look.Normal);
        if (isPressed) return look.Pressed;
        if (IsChosen) return look.Chosen;
        return isHovered ? look.Hover : look.Normal;
    }

    static BoxStyle Paler(BoxStyle style) => style with
    {
        Fill = style.Fill.WithAlpha(style.Fill.A * 0.4f),
        FillTo = style.FillTo?.WithAlpha(style.FillTo.Value.A * 0.4f),
        Border = style.Border.WithAlpha(style.Border.A * 0.4f),
        Shadow = Colour.Clear,
        Bevel = 0,
    };
}
