namespace Quorin;

public static partial class GameContent
{
    static void DefineBuildings()
    {
        BuildingTemplates.Define();
        PhantomTemplates.Define();
    }
}
