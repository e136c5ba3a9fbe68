namespace Quorin.Tests;

public sealed class PoisonTests : PlayerTest
{
    static PoisonBuff Poison => Player.Get<PoisonBuff>()!;

    [Fact]
    public void TwoDosesLastTwiceAsLongAndABandageEndsThem()
    {
        var skin = Player.CurrentCustomizationPlayer!.Object.InChildren<SkinnedRenderer>()!;
        var natural = skin.ColourOverride;
        Player.BuffController.AddBuff(BuffType.Poison);
        Player.BuffController.AddBuff(BuffType.Poison);
        Run(12);
        Assert.True(Poison.active && Player.Stats.poisoned);
        Assert.NotEqual(natural, skin.ColourOverride);
        Assert.InRange(Player.Stats.currentHealth, 0.86f, 0.93f);

        Player.BuffController.RemoveBuff(BuffType.Poison);
        Assert.False(Poison.active || Player.Stats.poisoned);
        Assert.Equal(natural, skin.ColourOverride);
    }

    [Fact]
    public void RestoredPoisonGoesOnWhereItWas()
    {
        Poison.SetSaveData(new PoisonBuffSaveData { active = true, duration = float.NaN });
        Assert.False(Poison.active);
        Poison.SetSaveData(new PoisonBuffSaveData { active = true, duration = 3, damage = 1 });
        Run(2.5f);
        Assert.True(Poison.active);
        Assert.InRange(Player.Stats.currentHealth, 0.96f, 0.985f);
        Run(1);
        Assert.False(Poison.active);
    }

    [Fact]
    public void TheHealthBarIsNotGreenForGoodWhenAPoisonedPlayerGoesOnline()
    {
        using var crew = new Crew(1);
        crew.Host.Do(static () =>
        {
            Here.Game.Player.BuffController.AddBuff(BuffType.Poison);
            Here.Game.RunUntil(static () => Here.Game.Ui.CharacterStatsUI.healthPoisoned!.Alpha > 0.5f);
        });
        crew.Open();
        crew.Run(2);
        Assert.Equal(0, crew.Host.Get(static () => Here.Game.Ui.CharacterStatsUI.healthPoisoned!.Alpha));
    }
}
