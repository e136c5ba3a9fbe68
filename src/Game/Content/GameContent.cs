namespace Quorin;

/// <summary>Makes templates, texts and tables known before the first scene. Each subject does so in a file of its own.</summary>
public static partial class GameContent
{
    public static void Define()
    {
        DefineTexts();
        DefineItems();
        EffectTemplates.Define();
        ProjectileTemplates.Define();
        DefineWorld();
        DefineBuildings();
        DefineStations();
        DefineWeapons();
        DefinePlayer();
        IslandTemplates.Define();
    }

    static partial void DefineTexts();
    static partial void DefineItems();
    static partial void DefineWorld();
    static partial void DefineBuildings();
    static partial void DefineStations();
    static partial void DefineWeapons();
    static partial void DefinePlayer();
}
