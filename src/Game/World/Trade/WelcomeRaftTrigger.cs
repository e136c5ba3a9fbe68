namespace Quorin;

/// <summary>Counts the players on the trading raft.</summary>
public class WelcomeRaftTrigger : Component
{
    /// <summary>Told with their number when one comes or goes.</summary>
    public static Action<int>? OnChangePlayersTradeRaft { get; set; }
}
