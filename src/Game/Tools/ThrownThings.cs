namespace Quorin.Weapons;

static class ThrownThings
{
    /// <summary>On a small raft a friend's head would be in the way of every throw, and what is hauled in would lift whoever stands above it.</summary>
    public static void PassPlayers(this Collider thrown)
    {
        foreach (var player in QuorinPlayerManager.Players) Physics.Ignore(thrown, player.fpsController.m_CharacterController);
    }
}
