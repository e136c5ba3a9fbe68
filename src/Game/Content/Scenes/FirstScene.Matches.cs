namespace Quorin;

public static partial class FirstScene
{
    static partial void AddMatches(SceneObject services)
    {
        services.Add(new PvPProfileController { Stages = ProgressionTable.Stages });
        services.Add(new PvPArenas { DM = Of(PvPMode.DM), TDM = Of(PvPMode.TDM), CTF = Of(PvPMode.CTF), FreeMode = Of(PvPMode.FreeMode) });

        static List<PvPArenaData> Of(PvPMode mode) => [new() { Plan = ArenaPlans.All[mode] }];
    }
}
