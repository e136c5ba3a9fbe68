namespace Quorin.Tests;

public sealed class GivingUpTests
{
    static void Die(Peer peer) => peer.Do(static () => Here.Game.Player.PlayerDamagable.TakeFlatDamage(100, AbstractDamagable.DamageType.None));

    static void GiveUp(Crew crew, Peer peer, string offer)
    {
        Die(peer);
        crew.Until(() => peer.Get(static () => Here.Game.Ui.DeadWindow.isOpen));
        Assert.True(peer.Get(static offer => VisibleText.Find(offer) is not null, offer));
        peer.Do(static () => Here.Game.Ui.DeadWindow.Button_Menu());
        crew.Run(8);
        Assert.Equal(GameState.MainMenu, peer.Get(static () => Here.Game.State));
        Assert.False(peer.Get(static () => Net.InRoom || Here.Game.Ui.GameIsOfflineWindow.isOpen));
    }

    [Fact]
    public void WhoGivesUpInCompanyIsInTheMenuAndAGuestKeepsHisOwnRaft()
    {
        using var crew = new Crew(2, debris: false);
        crew.Guest.Do(static () => SaveLoadManager.Instance.SaveBuildingsFile(0));
        crew.Together();
        GiveUp(crew, crew.Guest, "Main menu");
        Assert.True(crew.Guest.Get(static () => z_SaveStore.Exists(SaveLoadManager.GetSavingWorldPath(0))));
        Assert.NotEmpty(Crew.RaftOf(crew.Host));
        GiveUp(crew, crew.Host, "Give up this world");
        Assert.False(crew.Host.Get(static () => z_SaveStore.Exists(SaveLoadManager.GetSavingWorldPath(0))));
        Assert.Empty(crew.Problems);
    }
}
