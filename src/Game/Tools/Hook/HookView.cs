namespace Quorin.Weapons;

/// <summary>The two looks of the hook and its rope.</summary>
public sealed class HookView : Component
{
    public SceneObject hook = null!, hookDurable = null!;
    public Material ropeNormalMaterial = null!, ropeDurableMaterial = null!;
    public LineRenderer _lineRenderer = null!;

    public void SetView(bool isDurable)
    {
        hook.Active = !isDurable;
        hookDurable.Active = isDurable;
        _lineRenderer.Material = isDurable ? ropeDurableMaterial : ropeNormalMaterial;
    }
}
