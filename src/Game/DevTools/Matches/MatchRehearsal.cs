using System.Collections;

namespace Quorin;

/// <summary>Brings this game into a match room and, when all have come, into the arena.</summary>
public sealed class MatchRehearsal : Component
{
    const string RoomName = "Rehearsal";

    public PvPMode Mode;
    public int Fighters;

    public static void Begin(PvPMode mode, int fighters) => LobbyController.Instance.Object.Add(new MatchRehearsal { Mode = mode, Fighters = fighters });

    protected override void OnStarted() => Run(Enter());

    IEnumerator Enter()
    {
        var lobby = LobbyController.Instance;
        lobby.IsPvPMode = true;
        lobby.Connect("");
        yield return Wait.Until(static () => Net.State == NetState.InLobby);
        lobby.EnterMatchRoom(RoomName, Mode);
        yield return Wait.Until(() => Net.Members.Count >= Fighters || PvPGameMode.Instance is not null);
        if (Net.IsMaster) Divide();
        yield return Wait.Until(static () => PvPGameMode.Instance is not null);
        if (!PvPGameMode.Instance.isMatchStartInProcess) PvPArena.Enter(0);
        Destroy(this);
    }

    void Divide()
    {
        var users = Net.Members.Select(static member => member.UserId).Index().ToLookup(static user => user.Index % 2, static user => user.Item);
        LobbyController.CreateMatch(users[0], users[1], Mode);
    }
}
