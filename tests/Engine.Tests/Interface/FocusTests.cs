namespace Quorin.Tests;

public sealed class FocusTests : InterfaceTest
{
    [Fact]
    public void DirectionsLeadToTheNextControl()
    {
        var grid = Canvas.Grid(columns: 3);
        var slots = Enumerable.Range(0, 9).Select(_ => grid.Pressable(Theme.Slot)).ToList();
        Show();
        UiInput.Move(MoveDirection.Right);
        Assert.Equal(slots[0].Object, Focus.Selected);

        Assert.Equal([1, 2, 2, 5, 8, 7, 4], Walk("RRRDDLU"));

        slots[4].SetNeighbour(MoveDirection.Up, slots[8]);
        Assert.Equal([8], Walk("U"));

        int[] Walk(string way) => [.. way.Select(step =>
        {
            UiInput.Move(step switch { 'R' => MoveDirection.Right, 'L' => MoveDirection.Left, 'U' => MoveDirection.Up, _ => MoveDirection.Down });
            return slots.FindIndex(s => s.Object == Focus.Selected);
        })];
    }

    [Fact]
    public void AWindowInFrontKeepsTheFocus()
    {
        var behind = Canvas.PlainButton("behind").Pin(Spot.Centre, 0, -100);
        var window = Canvas.Window("Front", 700, 700);
        var inside = window.PlainButton("inside");
        Show();
        UiInput.Move(MoveDirection.Down);
        UiInput.Move(MoveDirection.Down);
        Assert.Equal(inside.Object, Focus.Selected);
        Assert.NotEqual(behind.Object, Focus.Selected);
    }

    [Fact]
    public void PointerAndNavigationCanBeToldApart()
    {
        var (one, two) = (Canvas.PlainButton("one").Pin(Spot.Left), Canvas.PlainButton("two").Pin(Spot.Right));
        Show();
        Click(one);
        Assert.Equal((one.Object, false), (Focus.Selected, Focus.IsByNavigation));

        UiInput.Move(MoveDirection.Right);
        Assert.Equal((one.Object, true), (Focus.Selected, Focus.IsByNavigation));
        UiInput.Move(MoveDirection.Right);
        Assert.Equal(two.Object, Focus.Selected);

        two.Object.Active = false;
        Assert.Null(Focus.Selected);
    }
}
