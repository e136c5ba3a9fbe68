namespace Quorin.Tests;

public sealed class EatingTests : PlayerTest
{
    readonly BaseSlotUI view;

    public EatingTests() => view = new SceneObject("Slot").Add<BaseSlotUI>();

    static CharacterStats Stats => Player.Stats;
    static PlayerFoodController Food => Player.FoodController;

    [Theory]
    [InlineData(ItemType.CupFull, 0.96f, 0.5f, EatStatus.ICantDrink)]
    [InlineData(ItemType.Coconut_Open, 0.96f, 0.5f, EatStatus.YesICanEat)]
    [InlineData(ItemType.CookedFish, 0.5f, 0.95f, EatStatus.ICantEat)]
    [InlineData(ItemType.Bandage, 0, 0, EatStatus.ICantHeal)]
    [InlineData(ItemType.Planks, 0, 0, EatStatus.None)]
    public void NobodyEatsWhatHeDoesNotNeed(ItemType item, float water, float food, EatStatus expected)
    {
        (Stats.currentWater, Stats.currentFood) = (water, food);
        Assert.Equal(expected, Food.GetEatStatus(item));
    }

    [Fact]
    public void TheFirstCupIsDrunkEvenWithoutThirst()
    {
        Stats.currentWater = 1;
        TutorialManager.Instance.TutorialStage = 16;
        Assert.Equal(EatStatus.YesICanEat, Food.GetEatStatus(ItemType.CupFull));
        Assert.Equal(EatStatus.ICantDrink, Food.GetEatStatus(ItemType.WaterBottle));
    }

    [Fact]
    public void AMealTakesItsTimeAndThenFills()
    {
        Fill(ItemType.CookedFish, 2);
        Stats.currentFood = 0.5f;
        Assert.True(Food.TryEatThis(view));
        Run(0.5f);
        Assert.True(Player.FishMeet.Object.Active);
        Assert.False(Food.TryEatThis(view));

        Run(2);
        Assert.Equal(0.7f, Stats.currentFood, 2);
        Assert.Equal(1, view.slotModel.Quantity);
        Assert.False(Player.FishMeet.Object.Active || Player.armsAnimator.EatAnimNow || view.lockedDrag);
    }

    [Fact]
    public void ADrunkCupStaysAsAnEmptyOne()
    {
        Fill(ItemType.CupFull, 1);
        Stats.currentWater = 0.5f;
        Food.TryEatThis(view);
        Run(2.5f);
        Assert.Equal(0.8f, Stats.currentWater, 2);
        Assert.Equal(ItemType.Cup, view.slotModel.GetItemType());
        Assert.InRange(view.slotModel.propCond[0], 50, 99);
    }

    [Fact]
    public void ACupThatIsWornOutDoesNotVanishWithoutAWord()
    {
        Fill(ItemType.CupFull, 1);
        view.slotModel.propCond[0] = 5;
        Stats.currentWater = 0.5f;
        Food.TryEatThis(view);
        Run(2.5f);
        Assert.True(view.IsEmpty());
        Assert.True(Game.Shows("Worn out: Cup"));
    }

    [Fact]
    public void NorDoesAnAxeThatNobodyHoldsWhenItOpensItsLastCoconut()
    {
        var axe = Player.Inventory.hotBar[3];
        axe.Put(ItemType.Axe, 1, 5, 1, "");
        Player.Inventory.SpendResources(ItemType.Coconut_Open, [new(ItemTable.Get(ItemType.Axe), 1)], 1);
        Run(0.5f);
        Assert.True(axe.IsEmpty());
        Assert.True(Game.Shows("Worn out: Axe"));
    }

    [Fact]
    public void FallingIntoTheWaterEndsTheMealAtOnce()
    {
        Fill(ItemType.CookedPoisonFish, 1);
        Stats.currentFood = 0.5f;
        Food.TryEatThis(view);
        Run(0.3f);
        Player.fpsController.StartSwimming();
        Assert.Equal(0.6f, Stats.currentFood, 2);
        Assert.True(view.IsEmpty());
        Assert.True(Stats.poisoned);
    }

    [Fact]
    public void ABandageHealsAndEndsPoison()
    {
        Fill(ItemType.Bandage, 1);
        Stats.currentHealth = 0.5f;
        Player.BuffController.AddBuff(BuffType.Poison);
        Food.TryEatThis(view);
        Run(4);
        Assert.True(view.IsEmpty() && !Stats.poisoned && Stats.currentHealth > 0.55f);
    }

    [Fact]
    public void WhoSitsDownToEatGainsMore()
    {
        Stats.currentFood = 0.2f;
        Food.FoodBalance.ChangedValueStats(ItemType.Pumpkin, isSitting: true, Stats, null, 1);
        Assert.Equal(0.65f, Stats.currentFood, 3);
    }

    void Fill(ItemType item, int count) => view.slotModel.Put(item, count, 100, 10, null);
}
