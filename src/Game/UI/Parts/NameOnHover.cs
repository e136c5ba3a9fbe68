namespace Quorin.UI;

/// <summary>Shows the name of a control that is only a picture.</summary>
public sealed class NameOnHover : Component, IPointerEnter, IPointerExit, ISelect, IDeselect
{
    public SceneObject name = null!;

    public void OnPointerEnter(PointerEvent pointer) => name.Active = true;
    public void OnPointerExit(PointerEvent pointer) => name.Active = false;
    public void OnSelect() => name.Active = Focus.ShowsRing;
    public void OnDeselect() => name.Active = false;

    protected override void OnEnabled() => name.Active = false;
}
