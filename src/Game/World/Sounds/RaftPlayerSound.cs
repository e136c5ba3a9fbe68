namespace Quorin;

/// <summary>The raft creaks under the player's feet.</summary>
public sealed class RaftPlayerSound : LastingSound
{
    Player? _player;

    public void BindPlayerSound(Player? player)
    {
        if (!player.IsAlive() || GameManager.Instance is { IsIsland: true }) return;

        _player = player;
        Playing?.Stop(fadeOut: true);
        Playing = AudioManager.Instance.Play(player.Object, "event:/Ambience/emb_raft");
    }

    protected override Sound? Begin()
    {
        if (PlayerSpawner.HasInstance) PlayerSpawner.Instance.OnPlayerSpawn += BindPlayerSound;
        BindPlayerSound(Player.HasInstance ? Player.Instance : null);
        return Playing;
    }

    protected override void OnFrame()
    {
        if (_player.IsAlive() && _player.fpsController.onRaft) Playing?.Place(_player.fpsController.Object.Position);
    }

    protected override void OnDestroyed()
    {
        if (PlayerSpawner.HasInstance) PlayerSpawner.Instance.OnPlayerSpawn -= BindPlayerSound;
        base.OnDestroyed();
    }
}
