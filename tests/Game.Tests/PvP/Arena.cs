namespace Quorin.Tests;

/// <summary>Several whole games that meet in one match.</summary>
public sealed class Arena : IDisposable
{
    readonly PeerGroup group;

    public Arena(PvPMode mode, int fighters, int delay = 0, double loss = 0)
    {
        group = new(fighters, delay: delay, loss: loss, playAgain: true);
        foreach (var peer in Peers) peer.Do(static settings => Here.Game = Playthrough.Start(settings), $$"""{ "Regions": { "eu": "{{group.Address}}" } }""");
        foreach (var peer in Peers) Enter(peer, mode, fighters);
        Until(() => Peers.All(static peer => peer.Get(static () => PvPGameMode.Instance is { isMatchStarted: true } && GameManager.Instance.GameState == GameState.InGame)));
    }

    public IReadOnlyList<Peer> Peers => group.Peers;
    public PeerGroup Group => group;

    public IEnumerable<string> Problems => Peers.SelectMany(static peer => peer.Get(static () => Here.Game.Problems.ToArray()).Select(problem => $"{peer.Name}: {problem}"));

    public static void Enter(Peer peer, PvPMode mode, int fighters) => peer.Do(static (mode, fighters) => MatchRehearsal.Begin((PvPMode)mode, fighters), (int)mode, fighters);

    public void Run(float seconds) => group.Run(seconds);

    public void Until(Func<bool> isSo, [System.Runtime.CompilerServices.CallerArgumentExpression(nameof(isSo))] string what = "")
    {
        try
        {
            group.Until(isSo, what);
        }
        catch (TimeoutException timeout)
        {
            throw new TimeoutException($"{timeout.Message}\n{string.Join('\n', Peers.Select(static peer => peer.Get(static () =>
                $"{Net.UserId} {Net.State} {Net.Members.Count} {GameManager.Instance?.GameState} {PvPGameMode.Instance is not null} {PvPGameMode.Instance?.isMatchStartInProcess} {QuorinPlayerManager.Players.Count}")))}\n{string.Join('\n', Problems)}");
        }
    }

    public void Dispose()
    {
        foreach (var peer in Peers) peer.Do(static () => Here.Game.Dispose());
        group.Dispose();
    }
}
