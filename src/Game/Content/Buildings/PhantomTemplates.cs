namespace Quorin;

/// <summary>Builds the ghosts of what is to be placed.</summary>
public static class PhantomTemplates
{
    public static PhantomManager Build()
    {
        var container = new SceneObject("Phantoms");
        return container.Add(new PhantomManager
        {
            phantomContainer = container,
            rotateBuildingDatas = [.. BuildingDesigns.All.Select(design => new RotateBuildingData(design.Kind, design.Turns))],
        });
    }

    public static PhantomScript Build(SceneObject container, BuildingDesign design)
    {
        var o = new SceneObject(design.Kind.ToString(), container) { Tag = "Phantom", Layer = Layers.Phantom };
        var look = BuildingTemplates.AddLook(o, "Look", design.Look, new(0, design.Foot, 0));
        look.Material = new Material("Phantom", "ghost");
        look.CastsShadow = false;
        look.Enabled = false;

        var room = BuildingTemplates.AddRoom(o, design, "Room", Layers.Phantom);
        room.Enabled = false;
        return o.Add(new PhantomScript { itemId = design.Kind, renderers = [look], BoxCollider = room });
    }
}
