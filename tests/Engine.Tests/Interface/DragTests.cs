namespace Quorin.Tests;

public sealed class DragTests : InterfaceTest
{
    readonly List<string> told = [];

    [Fact]
    public void ADragStartsBeyondTheThresholdAndEndsWithADrop()
    {
        var (from, to) = (Slot("from", -200), Slot("to", 200));
        Show();
        MoveTo(from);
        Press();
        MoveTo(from.Element.Bounds.Centre + new Vector2(3, 0));
        Assert.Empty(told);

        MoveTo(to);
        Release();
        Assert.Equal(["from begins", "to takes from", "from ends"], told);
    }

    [Fact]
    public void ADragEndsWhenItsObjectIsSwitchedOff()
    {
        var from = Slot("from", 0);
        Show();
        MoveTo(from);
        Press();
        MoveTo(new Vector2(100, 100));
        from.Object.Active = false;
        Show();
        MoveTo(new Vector2(120, 100));
        Release();
        Assert.Equal(["from begins", "from is cancelled"], told);
        Assert.False(Pointer.IsDragging);
    }

    [Fact]
    public void AHandThatClicksBeforeItComesToRestStillClicks()
    {
        var slot = Slot("slot", 0);
        Show();
        MoveTo(slot);
        Press();
        MoveTo(slot.Element.Bounds.Centre + new Vector2(12, 0));
        Release();
        Assert.Contains("slot is clicked", told);
    }

    [Fact]
    public void WhatIsDraggedAwayAndBroughtBackIsNotClicked()
    {
        var slot = Slot("slot", 0);
        Show();
        MoveTo(slot);
        Press();
        MoveTo(slot.Element.Bounds.Centre + new Vector2(200, 0));
        MoveTo(slot);
        Release();
        Assert.DoesNotContain("slot is clicked", told);
    }

    DraggedSlot Slot(string name, float x) =>
        Canvas.Box(Theme.Track, name).Pin(Spot.Centre, x).Object.Add(new DraggedSlot { Told = told });

    sealed class DraggedSlot : Component, IBeginDrag, IDrag, IDrop, IEndDrag, IPointerClick
    {
        public List<string> Told { get; init; } = [];
        public Element Element => Get<Element>()!;

        public void OnPointerClick(PointerEvent pointer) => Told.Add($"{Object.Name} is clicked");
        public void OnBeginDrag(PointerEvent pointer) => Told.Add($"{Object.Name} begins");
        public void OnDrag(PointerEvent pointer) { }
        public void OnDrop(PointerEvent pointer) => Told.Add($"{Object.Name} takes {pointer.Dragged}");
        public void OnEndDrag(PointerEvent pointer) => Told.Add($"{Object.Name} {(pointer.IsCancelled ? "is cancelled" : "ends")}");
    }
}
