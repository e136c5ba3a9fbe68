namespace Quorin;

public static partial class GameContent
{
    static void DefineStations()
    {
        foreach (var fish in AquariumFishes.All) Pool.Define(fish.fishTemplate);
    }
}
