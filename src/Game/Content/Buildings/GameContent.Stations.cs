namespace Quorin;

public static partial class GameContent
{
    static partial void DefineStations()
    {
        foreach (var fish in AquariumFishes.All) Pool.Define(fish.fishTemplate);
    }
}
