namespace Quorin.Tests;

public sealed class SlotModelTests : ItemsTest
{
    [Fact]
    public void APickupStopsAtTheFirstStackThatDoesNotFit()
    {
        Fill(ItemType.Rope);
        Bag.onlyInventoryCells[0].AddToModel(0, ItemType.Planks, 8);
        var found = new SlotModel();
        found.Init(3);
        found.AddToModel(0, ItemType.Planks, 30);
        found.AddToModel(1, ItemType.Planks, 1);

        Assert.False(found.OnPickup(out var taken));
        Assert.Equal([18, 1, 0], found.quantity);
        Assert.Equal(12, Assert.Single(taken).quantity);

        Bag.onlyInventoryCells[1].Clear();
        Assert.True(found.OnPickup(out _));
        Assert.True(found.IsQuantityItemZero());
    }

    [Fact]
    public void TheMasterChecksAPickupAgainstACopyOfTheBag()
    {
        Fill(ItemType.Rope);
        var copy = Bag.AllPlayerInventoryModel;
        copy[0] = new();
        var found = Cell(ItemType.Planks, 30);
        Assert.False(found.TryPickup(copy, out var taken));
        Assert.Equal((10, 20), (found.Quantity, Assert.Single(taken).quantity));
        Assert.Equal(0, Bag.GetCountAtInventory(ItemType.Planks));
    }

    [Fact]
    public void NobodyGetsASecondSignalPistol()
    {
        var found = new SlotModel();
        found.Init(2);
        found.AddToModel(0, ItemType.SignalPistol, 1);
        found.AddToModel(1, ItemType.SignalPistol, 1);
        found.OnPickup(out var taken);
        Assert.Single(taken);

        found.AddToModel(0, ItemType.SignalPistol, 1);
        found.OnPickup(out taken);
        Assert.Empty(taken);
    }

    [Fact]
    public void NewThingsRememberWhatTheyNeed()
    {
        Assert.Equal("""{"currentAmmo":0}""", Cell(ItemType.SignalPistol, 1).data[0]);
        Assert.Equal("""{"fuel":60.0}""", Cell(ItemType.Extinguisher, 1).data[0]);
        var battery = Json.Read<IslandScannerBatterySaveData>(Cell(ItemType.IslandScannerSupplyPower, 1).data[0]!)!;
        Assert.InRange(battery.batteryCapacity, 2, 4);
        Assert.Equal(battery.batteryMaxCapacity, battery.batteryCapacity);
    }

    [Fact]
    public void SlotsTravelAsFiveLists()
    {
        SlotModel_t[] slots = [new() { propID = 1, maxStack = 20, quantity = 5, data = "" }, new()];
        var text = SlotModelSimple.ToJson(slots);
        Assert.Equal("""{"propID":[1,0],"propCond":[0,0],"maxStack":[20,0],"quantity":[5,0],"data":["",null]}""", text);
        Assert.Equal(text, SlotModelSimple.ToJson((SlotModel_t[])SlotModelSimple.FromJson(text)));
        Assert.Equal("""{"propID":[],"propCond":[],"maxStack":[],"quantity":[],"data":[]}""", SlotModelSimple.ToJson([]));
    }

    [Fact]
    public void ATappedStackMovesOntoItsOwnKindFirst()
    {
        var source = new BaseSlotUI { slotModel = Cell(ItemType.Rope, 15) };
        List<BaseSlotUI> targets = [.. new[] { Cell(ItemType.Rope, 18), new SlotModel(), Cell(ItemType.Rope, 10) }.Select(cell => new BaseSlotUI { slotModel = cell })];
        Assert.Equal(0, source.TryPlaceInto(targets));
        Assert.True(source.IsEmpty());
        Assert.Equal("Rope 20, Rope 3, Rope 20", Show(targets.Select(target => target.slotModel)));

        source.slotModel = Cell(ItemType.Axe, 1, condition: 30);
        targets.RemoveAll(target => target.IsEmpty());
        Assert.Equal(1, source.TryPlaceInto(targets));
        Assert.Equal(30, source.slotModel.propCond[0]);
    }

    [Fact]
    public void AStackThatIsUsedUpLeavesAFreeCell()
    {
        Bag.onlyInventoryCells[3].AddToModel(0, ItemType.Rope, 5);
        Bag.RemoveFromInventory(ItemType.Rope, 5, Bag.AllInventoryCells, isBuilding: false);
        Assert.True(Bag.onlyInventoryCells[3].IsEmpty());
    }

    // A stack holds 20.
    [Theory]
    [InlineData("Rope 15", "Rope 5", "", "Rope 20")]
    [InlineData("Rope 15", "Rope 10", "Rope 5", "Rope 20")]
    [InlineData("Rope 5", "Rope 20", "Rope 5", "Rope 20")]
    [InlineData("Rope 5", "Planks 3", "Planks 3", "Rope 5")]
    [InlineData("Rope 5", "", "", "Rope 5")]
    public void OneCellMovesOntoAnother(string from, string to, string fromThen, string toThen)
    {
        var (a, b) = (Parse(from), Parse(to));
        a.MoveOnto(b);
        Assert.Equal((fromThen, toThen), (Show([a]), Show([b])));
    }

    [Theory]
    [InlineData("Rope 5", "", "Rope 2", "Rope 3")]
    [InlineData("Rope 1", "", "", "Rope 1")]
    [InlineData("Rope 8", "Rope 18", "Rope 6", "Rope 20")]
    [InlineData("Rope 8", "Planks 1", "Rope 8", "Planks 1")]
    public void HalfAStackMoves(string from, string to, string fromThen, string toThen)
    {
        var (a, b) = (Parse(from), Parse(to));
        a.MoveHalf(b);
        Assert.Equal((fromThen, toThen), (Show([a]), Show([b])));
    }

    static SlotModel Parse(string text) => text.Split(' ') is [var kind, var count] ? Cell(Enum.Parse<ItemType>(kind), int.Parse(count)) : new();
}
