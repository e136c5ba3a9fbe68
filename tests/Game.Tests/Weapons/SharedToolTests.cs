using Quorin.Weapons;

namespace Quorin.Tests;

public sealed class SharedToolTests
{
    static Player Friend => QuorinPlayerManager.Players.First(static player => !player.IsLocal);

    [Fact]
    public void FriendsSeeAHookFlyAndComeBack()
    {
        using var crew = new Crew(2).Together();
        crew.Guest.Do(static () => Here.Game.Hands.Press(MouseButton.Left));
        crew.Run(0.8f);
        crew.Guest.Do(static () => Here.Game.Hands.Release(MouseButton.Left));
        crew.Run(2);
        Assert.Null(crew.Guest.Get(static () => Here.Game.Player.hook.Object.Parent?.Name));
        var thrown = crew.Guest.Get(static () => Here.Game.Player.hook.Object.Position);
        Assert.Null(crew.Host.Get(static () => Friend.hook.Object.Parent?.Name));
        Assert.True(crew.Host.Get(static () => Friend.hook.Object.ActiveInScene));
        Assert.True(Vector3.Distance(thrown, crew.Host.Get(static () => Friend.hook.Object.Position)) < 1);

        crew.Guest.Do(static () => Here.Game.Hands.Press(MouseButton.Left));
        crew.Until(() => crew.Guest.Get(static () => Here.Game.Player.hook.inHand));
        crew.Run(0.5f);
        Assert.NotNull(crew.Host.Get(static () => Friend.hook.Object.Parent?.Name));
        Assert.Empty(crew.Problems);
    }

    [Fact]
    public void FriendsSeeWhereAFloatLands()
    {
        using var crew = new Crew(2).Together();
        crew.Guest.Do(static () => Here.Game.TakeInHand(ItemType.FishingRod));
        crew.Run(1);
        crew.Guest.Do(static () => Here.Game.Press(MouseButton.Left));
        crew.Until(() => crew.Guest.Get(static () => Here.Game.Player.fishingRod.fishing));
        crew.Run(1.5f);
        var landed = crew.Guest.Get(static () => Here.Game.Player.fishingRod.corkScript.corkPos);
        Assert.InRange(Vector3.Distance(landed, crew.Host.Get(static () => Friend.fishingRod.corkScript.Object.Position)), 0, 0.6f);

        crew.Guest.Do(static () => Here.Game.Press(MouseButton.Right));
        crew.Run(0.5f);
        Assert.NotNull(crew.Host.Get(static () => Friend.fishingRod.corkScript.Object.Parent?.Name));
        Assert.Empty(crew.Problems);
    }
}
