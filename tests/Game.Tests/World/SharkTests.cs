using static Quorin.AbstractDamagable;

namespace Quorin.Tests;

public sealed class SharkTests : IDisposable
{
    readonly Playthrough game = Playthrough.NewRaft();

    public SharkTests()
    {
        ConsoleCommands.Run("tiles 3");
        TutorialManager.Instance.TutorSkip();
        Shark.Init(resetPosition: true);
    }

    static Shark Shark => EnemyManager.Instance.GetRandomShark()!;
    int Tiles => game.World.floors.Count;

    [Fact]
    public void BitesATileOffARaftLeftAlone()
    {
        LetItBite();
        game.RunUntil(() => Tiles == 8);
        game.RunUntil(() => !Shark.IsAttackRaftNow());
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void LetsGoWhenItIsHurtAndComesBackWhole()
    {
        LetItBite();
        var bitten = game.World.floors.Select(floor => (FloorBaseBuilding)floor.baseBuilding!).First(floor => floor.damagable.health < 100);
        while (Shark.currentHP > 8) Hit(DamageType.Spear);
        Assert.False(Shark.IsAttackRaftNow());
        Assert.Equal(100, bitten.damagable.health);
        game.Run(seconds: 61);
        Assert.Equal(Shark.maxHP, Shark.currentHP);
        Assert.Equal(9, Tiles);
    }

    [Theory]
    [InlineData(ItemType.Spear, 6)]
    [InlineData(ItemType.MetalSpear, 3)]
    public void FleesFromASpear(ItemType spear, int hits)
    {
        var edge = Quorin.Shark.BitePoints.MinBy(point => Vector3.Distance(point.Object.Position, game.Player.fpsController.Object.Position))!;
        game.TakeInHand(spear);
        game.Player.WarpToPosition(Vector3.Lerp(edge.Object.Position, new(0, 1, 0), 0.4f) + Vector3.UnitY);
        game.Run(0.5f);
        Shark.AttackImidiate(edge);

        var thrusts = 0;
        for (; Shark.IsAttackRaftNow() && thrusts < 10; thrusts++)
        {
            var health = Shark.currentHP;
            game.LookAt(Shark.Object.ToWorld(new(0, 0.5f, 0)));
            game.Press("Use");
            game.Run(1);
            Assert.True(Shark.currentHP < health);
        }
        Assert.Equal(hits, thrusts);
        game.Run(3);
        Assert.True(Vector3.Distance(Shark.Object.Position, edge.Object.Position) > 1.5f);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void LeavesMeatAndArrowsAndFindsASuccessor()
    {
        Shark.Object.Position = new(6, -0.13f, 0);
        Hit(DamageType.BowArrow);
        while (Shark is not null) Hit(DamageType.Mace);
        game.RunUntil(() => Scene.Find<SharkPickable>() is not null);
        var loot = Scene.Find<SharkPickable>()!.SlotModel.GetSlotModels().Select(slot => (ItemType)slot.propID);
        Assert.Equal([ItemType.RawShark, ItemType.SharkHead, ItemType.BowArrow_Level1], loot);

        game.Player.WarpToPosition(new(1.9f, 2, 0));
        game.RunUntil(() => Scene.Find<SharkPickable>()!.Object.Position.X < 4);
        game.Use(Scene.Find<SharkPickable>()!);
        Assert.Null(Scene.Find<SharkPickable>());
        Assert.True(game.Player.Inventory.GetCountAtInventory(ItemType.SharkHead) > 0);

        EnemyManager.Instance.timerSpawnShark = EnemyManager.Instance.totalTimeDead - 1;
        game.Run(seconds: 0.5f);
        Assert.Null(Shark);
        game.Run(seconds: 1);
        Assert.NotNull(Shark);
        Assert.Empty(game.Problems);
    }

    [Theory]
    [InlineData(SharkBehavior.Normal, true)]
    [InlineData(SharkBehavior.Harmless, false)]
    public void HuntsWhoSwims(SharkBehavior behavior, bool isDangerous)
    {
        game.World.gameConfig!.SharkBehavior = behavior;
        Shark.Init(resetPosition: true);
        Shark.LoadGameConfig(behavior);
        game.Player.WarpToPosition(new(-14, 0, -20));
        Shark.Object.Position = new(-20, -0.13f, -30);
        var health = game.Player.Stats.currentHealth;
        game.Run(seconds: 9);
        Assert.Equal(isDangerous, game.Player.Stats.currentHealth < health - 0.15f);
    }

    public void Dispose() => game.Dispose();

    static void Hit(DamageType type) => Shark.SharkDamagable.TakeDamage(type, null, Vector3.Zero, Vector3.UnitY);

    void LetItBite()
    {
        Shark.ImitateSharkAttack();
        game.RunUntil(() => game.World.floors.Exists(floor => floor.baseBuilding is FloorBaseBuilding { damagable.health: < 90 }));
    }
}
