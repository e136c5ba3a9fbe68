namespace Quorin;

/// <summary>The match that is played; there is none outside a match room.</summary>
public class PvPGameMode : SimpleSingleton<PvPGameMode>
{
    public PvPMode PvPMode;

    public bool AreEnemies(Player a, Player b) => PvPMode is PvPMode.DM or PvPMode.FreeMode;
    public void OnTakeDamage(Player initiator, Player victim, float damage) { }
    public void SendOnKill(Player killer, Player victim) { }
    public void SetPlayerActive() { }
    public void SetPlayerReadyState(NetMember player, bool ready) { }
    public void ToggleMatchStatistics() { }
}
