using System.Collections;

namespace Quorin;

/// <summary>Brings this game into a match room and, when all have come, into the arena.</summary>
public sealed class MatchRehearsal : Component
{
    const string RoomName = "Rehearsal";

    public PvPMode Mode;

    /// <summary>0 for whoever comes back into a match that is on.</summary>
    public int Fighters;
    public string Name = "";

    public static void Begin(PvPMode mode, int fighters, string? name = null) =>
        LobbyController.Instance.Object.Add(new MatchRehearsal { Mode = mode, Fighters = fighters, Name = name ?? LobbyController.LocalPlayerName });

    protected override void OnStarted() => Run(Enter());

    IEnumerator Enter()
    {
        var lobby = LobbyController.Instance;
        lobby.IsPvPMode = true;
        lobby.Connect("");
        for (var tries = 0; Net.State != NetState.InLobby; tries++)
        {
            yield return Wait.RealSeconds(0.1f);
            // The service may not run yet.
            if (tries % 20 != 19 || Net.State != NetState.Disconnected) continue;

            lobby.IsPvPMode = true;
            lobby.Connect("");
        }
        PvPProfileController.SetPvPProfile();
        Net.SetMyProperties(new Dictionary<string, object?> { [nameof(NetPlayersManager.Properties.NickName)] = AdditionalRPCs.EncodeStr(Name) });
        lobby.EnterMatchRoom(RoomName, Mode);
        if (Fighters > 0) yield return Gather();
        Destroy(this);
    }

    IEnumerator Gather()
    {
        yield return Wait.Until(() => Net.Members.Count >= Fighters || PvPGameMode.Instance is not null);
        if (Net.IsMaster) Divide();
        yield return Wait.Until(static () => PvPGameMode.Instance is not null);
        if (!PvPGameMode.Instance.isMatchStartInProcess) PvPArena.Enter(0);
    }

    void Divide()
    {
        var users = Net.Members.Select(static member => member.UserId).Index().ToLookup(static user => user.Index % 2, static user => user.Item);
        LobbyController.CreateMatch(users[0], users[1], Mode);
    }
}
