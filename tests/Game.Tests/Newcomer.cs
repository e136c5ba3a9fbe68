namespace Quorin.Tests;

/// <summary>Somebody who plays for the first time: sees what floats near, throws, hauls, and makes things from what comes in.</summary>
public sealed class Newcomer(Playthrough game)
{
    const float LongestThrow = 15, Arm = 3.2f, SecondsToAim = 1;

    /// <summary>How long a swing carries how far over the sea.</summary>
    static readonly (float Metres, float Seconds)[] swings = [(2.7f, 0.3f), (5, 0.5f), (8.9f, 0.75f), (13.3f, 1), (15.5f, 1.2f)];

    /// <summary>Out of reach behind a wall, or it drifted off: something else is tried first.</summary>
    readonly Queue<WaterFloating> missed = new();

    readonly float begin = Time.Now;

    public float Minutes => (Time.Now - begin) / 60;
    public int Catches { get; private set; }

    SceneObject Feet => game.Player.fpsController.Object;
    Quorin.Weapons.Hook Hook => game.Player.hook;

    public int Count(ItemType item) => game.Player.Inventory.GetCountAtInventory(item);

    /// <summary>Fishes until all of it is in the bag, as in "2 Planks, 2 Rags".</summary>
    public void Gather(string items)
    {
        var wanted = items.Split(", ").Select(static item => item.Split(' ')).Select(static words => (Count: int.Parse(words[0]), Item: Enum.Parse<ItemType>(words[1]))).ToList();
        while (wanted.Exists(item => Count(item.Item) < item.Count))
        {
            if (Minutes > 30) throw new TimeoutException($"Half an hour was not enough for {items}.");
            CatchSomething();
        }
    }

    public void CatchSomething()
    {
        if (missed.Count > 3) missed.Dequeue();
        if (Nearest() is not { } thing)
        {
            missed.Clear();
            game.Run(1);
        }
        else if (Distance(thing) < Arm) Take(thing);
        else Throw(thing);
    }

    public void Hold(ItemType item)
    {
        if (CellOf(item) < 0) TakeOutOfTheBag(item);
        game.Press($"Slot{CellOf(item) + 1}");
        game.Run(0.6f);
    }

    public void Craft(string name, int times = 1)
    {
        game.Press("Craft");
        game.Run(0.5f);
        game.Click(name);
        game.Run(0.5f);
        for (var i = 0; i < times; i++)
        {
            game.Click("Craft");
            game.Run(0.5f);
        }
        game.Press("Craft");
        game.Run(0.5f);
    }

    public void Build(string name, Vector3 place)
    {
        Hold(ItemType.Hammer);
        // The key does nothing while something to use is in view.
        game.LookAt(OverTheEdge(down: -1.5f));
        game.Press("Build");
        game.Run(0.5f);
        game.Click(name);
        game.Run(0.5f);
        game.Click("Build");
        game.Run(0.5f);
        game.LookAt(place);
        // Debris in the way drifts on.
        game.RunUntil(() => game.Player.Interactions.canBuild, 20);
        game.Press("Use");
        game.Run(0.5f);
        game.Press("Block");
    }

    /// <summary>With the thing in hand, a look and a press.</summary>
    public void Use(ItemType item, Component thing)
    {
        Hold(item);
        game.Run(SecondsToAim);
        game.Use(thing);
    }

    /// <summary>Until something comes up that can be fried.</summary>
    public ItemType Fish()
    {
        Hold(ItemType.FishingRod);
        var rod = game.Player.ActiveFishingRod;
        while (true)
        {
            game.LookAt(OverTheEdge(down: 0));
            game.Run(1);
            game.Press(MouseButton.Left);
            game.RunUntil(() => rod.corkScript.angryFish, 20);
            game.LandFish();
            game.RunUntil(() => !rod.fishing, 5);
            game.Run(1);
            if (rod.currentFishTaken != ItemType.OldShoe) return rod.currentFishTaken;
        }
    }

    public void Scoop()
    {
        Hold(ItemType.Bucket);
        game.LookAt(OverTheEdge(down: 0.8f));
        // What drifts past is picked up first.
        game.RunUntil(() =>
        {
            game.Press("Use");
            game.Run(2);
            return Count(ItemType.BucketFull) > 0;
        }, 20);
        game.Run(1);
    }

    public void Eat(ItemType item)
    {
        Hold(item);
        game.LookAt(OverTheEdge(down: -1.5f));
        game.Press("Eat");
        game.Run(3);
    }

    Vector3 OverTheEdge(float down)
    {
        var tiles = game.World.floors.Select(static floor => floor.Transform!.Position).ToList();
        var middle = new Vector3(tiles.Average(static tile => tile.X), 0, tiles.Average(static tile => tile.Z));
        var away = Vector3.Normalize((Feet.Position - middle) with { Y = 0 } + new Vector3(0.01f, 0, 0));
        return Feet.Position + away * 2 - Vector3.UnitY * down;
    }

    int CellOf(ItemType item) => Array.FindIndex(game.Ui.BottomPanelWindow.HotBarCells, cell => cell.slotModel.IsItemType(item));

    void TakeOutOfTheBag(ItemType item)
    {
        game.Press("Inventory");
        game.Run(0.5f);
        game.Click(game.Ui.InventoryWindow.inventorySlots.Find(cell => cell.slotModel.IsItemType(item))!, times: 2);
        game.Run(0.4f);
        game.Press("Inventory");
        game.Run(0.4f);
    }

    WaterFloating? Nearest() => PropsController.Instance.spawnedObject
        .Where(thing => thing.Object.ActiveInScene && !thing.onRaft && !missed.Contains(thing) && Distance(thing) < LongestThrow && thing.Object.Position.Y > 0.7f)
        .MinBy(Distance);

    float Distance(WaterFloating thing) => Vector3.Distance(thing.Object.Position with { Y = 0 }, Feet.Position with { Y = 0 });

    void Throw(WaterFloating thing)
    {
        Hold(ItemType.HookWithRope);
        game.Run(SecondsToAim);
        var place = thing.Object.Position;
        game.LookAt(place with { Y = game.Player.rotateX.Position.Y });
        game.Hold("Use", SwingFor(Distance(thing)));
        game.Run(1.5f);
        game.Hands.Press(MouseButton.Left);
        game.RunUntil(() => Hook.inHand, 30);
        game.Hands.Release(MouseButton.Left);
        game.Run(0.5f);
        if (!thing.IsAlive()) Catches++;
        else if (thing.Object.ActiveInScene && Distance(thing) < Arm) Take(thing);
        else missed.Enqueue(thing);
    }

    void Take(WaterFloating thing)
    {
        game.LookAt(thing.Object.Position);
        game.Press("Use");
        game.Run(0.8f);
        if (!thing.IsAlive()) Catches++;
        else missed.Enqueue(thing);
    }

    static float SwingFor(float metres)
    {
        var next = Math.Clamp(Array.FindIndex(swings, swing => swing.Metres >= metres), 1, swings.Length - 1);
        var (near, far) = (swings[next - 1], swings[next]);
        return float.Lerp(near.Seconds, far.Seconds, (metres - near.Metres) / (far.Metres - near.Metres));
    }
}
