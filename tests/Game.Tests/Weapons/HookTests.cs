using Quorin.Pickable;
using Quorin.Weapons;

namespace Quorin.Tests;

public sealed class HookTests : IDisposable
{
    readonly Playthrough game = Playthrough.NewRaft();

    Hook Hook => game.Player.hook;
    SceneObject Eyes => game.Player.cameraControll.mainCamera.Object;
    int Condition => Hook.PlayerOwner.Inventory.activeSlot.slotModel!.propCond[0];

    [Fact]
    public void AThrownHookCatchesWhatItTouchesAndBringsItToTheRaft()
    {
        var barrel = PutAhead(metres: 8);
        var (condition, experience) = (Condition, game.Player.Stats.currentExp);
        Throw(seconds: 0.75f);
        game.RunUntil(() => barrel.Hooked, atMost: 6);
        Assert.Same(barrel, Hook.hookedItem);
        Assert.True(game.Player.Stats.currentExp > experience);

        game.Hands.Press(MouseButton.Left);
        game.RunUntil(() => Hook.inHand, atMost: 15);
        game.Hands.Release(MouseButton.Left);
        Assert.True(Vector3.Distance(barrel.Object.Position, game.Player.fpsController.Object.Position) < 3);
        Assert.True(Condition < condition);
        Assert.Equal(HookState.Idle, Hook.currentState);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void TheEyesFollowACatchSoThatItCanBeTakenWhenItIsNear()
    {
        PutAhead(metres: 7);
        Throw(seconds: 0.65f);
        game.RunUntil(() => Hook.hookedItem.IsAlive(), atMost: 6);
        game.Hands.Press(MouseButton.Left);
        game.RunUntil(() => Hook.inHand, atMost: 10);
        game.Hands.Release(MouseButton.Left);
        game.Frames(2);
        var before = game.Player.Inventory.AllPlayerInventoryModel.Sum(static cell => cell.quantity);
        game.Press(Key.E);
        game.Run(1);
        Assert.True(game.Player.Inventory.AllPlayerInventoryModel.Sum(static cell => cell.quantity) > before);
        Assert.True(Hook.inHand);
    }

    [Fact]
    public void AnEmptyHookIsHauledBackAndCostsNothingWhenTheRaftStopsIt()
    {
        ClearTheSea();
        var condition = Condition;
        Throw(seconds: 0.8f);
        game.Run(2);
        Assert.Equal(HookState.RopePull, Hook.currentState);
        Assert.True(Vector3.Distance(Hook.Object.Position, Eyes.Position) > 6);

        game.Hold(MouseButton.Left, 8);
        Assert.True(Hook.inHand);
        Assert.Equal(Hook.hand, Hook.Object.Parent);
        Assert.Equal(condition, Condition);
    }

    [Fact]
    public void AShortPressOrAViewOfTheDeckThrowsNothing()
    {
        game.Hold(MouseButton.Left, 0.15f);
        game.Run(0.5f);
        Assert.Equal(HookState.Idle, Hook.currentState);

        game.Turn(0, up: -2000);
        Throw(seconds: 1);
        game.Run(0.5f);
        Assert.True(Hook.inHand);
    }

    [Fact]
    public void OpeningTheBackpackBringsTheHookBack()
    {
        Throw(seconds: 0.8f);
        game.Run(1);
        game.Game.ChangeState(GameState.Pause);
        game.Frames(3);
        Assert.True(Hook.inHand);
    }

    [Fact]
    public void AHookBreaksWithItsLastCatch()
    {
        Hook.PlayerOwner.Inventory.activeSlot.slotModel!.propCond[0] = 1;
        Hook.PickupHook(damagedHook: true);
        game.Frames(3);
        Assert.True(Hook.PlayerOwner.Inventory.activeSlot.slotModel!.IsEmpty());
        Assert.Equal(HookState.None, Hook.currentState);
        Assert.False(Hook.Object.Active);
    }

    [Fact]
    public void SeenFromOutsideItIsThrownAndPutAwayAsWell()
    {
        game.Press("ChangeView");
        game.Run(0.5f);
        Throw(seconds: 0.8f);
        game.Run(1);
        Assert.False(Hook.inHand);

        game.TakeInHand(ItemType.Hammer);
        Assert.Equal(HookState.None, Hook.currentState);
        Assert.False(game.Ui.buttonHook.Active);
        Assert.True(game.Player.hammer.Object.ActiveInScene);
    }

    public void Dispose() => game.Dispose();

    void Throw(float seconds) => game.Hold(MouseButton.Left, seconds);

    WaterFloating PutAhead(float metres)
    {
        ClearTheSea();
        var thing = PropsController.Instance.spawnedObject.First(static thing => thing.pickable?.waterPickableType == WaterPickableType.Barrel);
        var ahead = Vector3.Normalize(Eyes.Forward with { Y = 0 });
        thing.Object.Position = (Eyes.Position + ahead * metres) with { Y = 1 };
        game.Frames(1);
        return thing;
    }

    void ClearTheSea()
    {
        foreach (var thing in PropsController.Instance.spawnedObject) thing.Object.Position += new Vector3(90, 0, 0);
        game.Frames(2);
    }
}
