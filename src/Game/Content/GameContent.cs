namespace Quorin;

/// <summary>Makes templates and materials known before the first scene. Each subject does so in a file of its own.</summary>
public static partial class GameContent
{
    public static void Define()
    {
        EffectTemplates.Define();
        ProjectileTemplates.Define();
        DefineWorld();
        DefineBuildings();
        DefineStations();
        DefinePlayer();
        IslandTemplates.Define();
    }
}
