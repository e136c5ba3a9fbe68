namespace Quorin;

public static partial class PlayScene
{
    static void AddBuilding(SceneObject managers)
    {
        managers.Add(new EntitiesManager { Templates = [.. BuildingTemplates.Rows], TemplatesByParent = [.. BuildingTemplates.RowsByParent] });
        PhantomTemplates.Build();
    }
}
