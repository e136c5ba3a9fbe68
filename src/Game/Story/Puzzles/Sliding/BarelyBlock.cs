namespace Quorin.UI.Windows.Puzzle.BarelyBreak;

/// <summary>A numbered tile. Numbers count from 0; players read them from 1.</summary>
public sealed class BarelyBlock : Component
{
    int number;

    public Button Button => Get<Button>()!;

    public void Init(int number, Action<BarelyBlock> clickAction)
    {
        SetNumber(number);
        Button.Clicked = () => clickAction(this);
    }

    public void SetNumber(int newNumber)
    {
        number = newNumber;
        Object.InChildren<Label>(inactive: true)!.Text = $"{newNumber + 1}";
    }

    public int GetNumber() => number;
}
