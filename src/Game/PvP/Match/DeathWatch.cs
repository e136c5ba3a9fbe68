namespace Quorin;

/// <summary>Believes in a death that a member tells of when it is seen, and in one a life.</summary>
sealed class DeathWatch
{
    /// <summary>Health comes a little later than the news.</summary>
    const float SecondsToSee = 1;

    readonly Dictionary<Player, (NetMember Killer, NetMember Victim, float At)> told = [];
    readonly Dictionary<Player, float> counted = [];

    public void Tell(Player victim, NetMember killer, NetMember owner) => told.TryAdd(victim, (killer, owner, Time.Now));

    /// <summary>The deaths that count from this frame on.</summary>
    public IReadOnlyList<(NetMember Killer, NetMember Victim)> Seen()
    {
        List<(NetMember, NetMember)>? seen = null;
        foreach (var (player, at) in counted)
            if (!player.IsAlive() || !player.Stats.IsDead && Time.Now - at > PvPRespawnWindow.SecondsOfDeath - SecondsToSee) counted.Remove(player);

        foreach (var (player, (killer, victim, at)) in told)
        {
            if (player.IsAlive() && player.Stats.IsDead)
            {
                if (counted.TryAdd(player, Time.Now)) (seen ??= []).Add((killer, victim));
            }
            else if (player.IsAlive() && Time.Now - at < SecondsToSee) continue;

            told.Remove(player);
        }
        return seen ?? [];
    }
}
