using Kind = Quorin.BuildItemId;

namespace Quorin.Tests;

/// <summary>What one does to a device, the other sees, whoever is the host; and who comes late finds it so.</summary>
public sealed class SharedDeviceTests
{
    /// <summary>Chests, beds and seats have tests of their own; a clock is read by each for himself.</summary>
    static IEnumerable<Kind> Kinds => PieceTrials.Uses.Where(static row => row.Value.Loaded is not null).Select(static row => row.Key).Except([Kind.Clocks]);

    [Fact]
    public void DevicesObeyEverybodyAboard()
    {
        using var crew = new Crew(3, debris: false);
        var ids = Kinds.ToDictionary(static kind => kind, kind => crew.Host.Get(static kind =>
        {
            var id = PieceTrials.Build(Here.Game, (Kind)kind);
            PieceTrials.Prepare((Kind)kind, PieceTrials.Find(id));
            SaveLoadManager.Instance.GetBuildingWithID(id)!.UpdateRecord();
            return id;
        }, (int)kind));
        var number = crew.Open();
        crew.Board(crew.Guest, number);

        var wrong = new List<string>();
        foreach (var (turn, (kind, id)) in ids.Index())
        {
            var before = State(crew.Host, kind, id);
            Work(crew, turn % 2 == 0 ? crew.Guest : crew.Host, kind, id, isFirst: true);
            Compare(crew.Guest, kind, id);
            // A button changes the lift, and not itself.
            if (kind != Kind.LiftButton && State(crew.Host, kind, id) == before) wrong.Add($"{kind}: nothing happened, it is {before}");
            Work(crew, turn % 2 == 0 ? crew.Host : crew.Guest, kind, id, isFirst: false);
            Compare(crew.Guest, kind, id);
        }

        crew.Board(crew.Peers[2], number);
        foreach (var (kind, id) in ids.Where(static row => Equals(PieceTrials.Uses[row.Key].Loaded, PieceTrials.Uses[row.Key].Then))) Compare(crew.Peers[2], kind, id);
        Assert.True(wrong.Count == 0, string.Join('\n', wrong));
        Assert.Empty(crew.Problems);

        void Compare(Peer other, Kind kind, int id)
        {
            var (mine, his) = (State(crew.Host, kind, id), State(other, kind, id));
            if (mine != his) wrong.Add($"{kind}: {mine} for the host, {his} for {other.Name}");
        }
    }

    static void Work(Crew crew, Peer peer, Kind kind, int id, bool isFirst)
    {
        peer.Do(static row =>
        {
            var use = PieceTrials.Uses[(Kind)row.kind];
            foreach (var hand in row.isFirst ? use.First : use.Again) PieceTrials.Press(Here.Game, PieceTrials.Find(row.id), hand);
        }, (kind: (int)kind, id, isFirst));
        crew.Run(1.5f);
    }

    static string State(Peer peer, Kind kind, int id) => peer.Get(static row => $"{PieceTrials.Uses[(Kind)row.kind].State(PieceTrials.Find(row.id))}", (kind: (int)kind, id));
}
