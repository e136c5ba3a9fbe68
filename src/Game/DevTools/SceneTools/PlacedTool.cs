namespace Quorin;

/// <param name="Holder">Made for the tool, and goes with it. Without one the tool sits on a camera, which stays.</param>
sealed record PlacedTool(Component Tool, SceneObject? Holder)
{
    public bool IsThere => Tool.IsAlive() && (Holder is null || Holder.IsAlive());

    public void Remove() => LiveObject.Destroy(Holder ?? (LiveObject)Tool);
}
