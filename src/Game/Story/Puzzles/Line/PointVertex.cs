namespace Quorin.UI.Windows.Puzzle.OneLine;

/// <summary>A post that ropes end at.</summary>
public sealed class PointVertex : Component
{
    static readonly ControlLook resting = Theme.Knob, walked = Painted(Colour.Hex("FFD9A0"), Colour.Hex("E9A65A")), wrong = Painted(Colour.Hex("EE7A66"), Theme.Bad),
        here = new(Round(Theme.PrimaryButton.Normal), Round(Theme.PrimaryButton.Hover), Round(Theme.PrimaryButton.Pressed), Round(Theme.PrimaryButton.Chosen));

    public readonly List<PointVertex> neighborhoods = [];

    /// <summary>Number of ropes that end here and are not part of the player's line yet.</summary>
    public int countDegrees;

    public PointVertexStatus Status { get; private set; }
    public Button Button => Get<Button>()!;

    public void Init(Action<PointVertex> click)
    {
        countDegrees = neighborhoods.Count;
        Button.Clicked = () => click(this);
        SetStatus(PointVertexStatus.Normal);
    }

    public void SetStatus(PointVertexStatus status)
    {
        Status = status;
        Show(isCurrent: false);
    }

    public void Show(bool isCurrent) => Button.Look = Status switch
    {
        PointVertexStatus.Error => wrong,
        PointVertexStatus.Success => isCurrent ? here : walked,
        _ => resting,
    };

    public void ClaimDegree() => countDegrees = Math.Max(0, countDegrees - 1);
    public void AddNeighborhood(PointVertex point) => neighborhoods.Add(point);

    static ControlLook Painted(Colour top, Colour bottom)
    {
        var style = Theme.Knob.Normal with { Fill = top, FillTo = bottom };
        return new(style, style, style, style);
    }

    static BoxStyle Round(BoxStyle style) => style with { Radius = 100 };
}
