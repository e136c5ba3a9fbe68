namespace Quorin;

/// <summary>Lets a developer play a match alone. Every other player is moved by a script, in a separate game within this process.</summary>
sealed class MatchCommands : Component
{
    readonly List<Action<float>> others = [];

    [ConsoleCommand("match", "begins a match on a room service in this process, with players moved by script, for example: match TDM 4")]
    static void Match(PvPMode mode, int fighters = 4)
    {
        var stage = LobbyController.Instance.Object.Add<MatchCommands>();
        for (var i = 1; i < fighters; i++)
        {
            var name = $"Fighter {i}";
            stage.others.Add(new SecondGame(name).Begin(Path.Combine(Storage.Folder, "fighters", name), mode, fighters));
        }
        MatchRehearsal.Begin(mode, fighters);
    }

    [ConsoleCommand("endmatch", "ends the match by its scores, where this game leads it")]
    static void End() => PvPGameMode.Instance?.RPC_FinishPvPMatch(-1);

    [ConsoleCommand("reward", "gives the reward of a match that was won with so many rivals defeated, for example: reward 12")]
    static void Reward(int kills)
    {
        var own = new MatchPlayerInfo(1) { Kills = kills };
        MatchReward.Take(PvPMode.TDM, PvPFinishMatchStatus.Victory, own, Net.UserId);
        MatchReward.Show(PvPMode.TDM, PvPFinishMatchStatus.Victory, own, Net.UserId);
    }

    [ConsoleCommand("profile", "shows what the player has achieved in matches")]
    static void Profile() => BaseUIManager.Instance.PvPPlayerProfile.Init(Net.Me);

    protected override void OnFrame()
    {
        foreach (var frame in others) frame(Time.UnscaledDelta);
    }
}
