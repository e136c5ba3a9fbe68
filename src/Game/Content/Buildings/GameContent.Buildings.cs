namespace Quorin;

public static partial class GameContent
{
    static partial void DefineBuildings()
    {
        BuildingTemplates.Define();
        PhantomTemplates.Define();
    }
}
