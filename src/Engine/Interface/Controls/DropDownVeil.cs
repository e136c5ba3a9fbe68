namespace Quorin.Engine;

/// <summary>Lies behind an open list: a press beside the list, or cancel, closes it.</summary>
sealed class DropDownVeil : Component, IPointerDown, ICancel
{
    public DropDown Owner { get; init; } = null!;

    public void OnPointerDown(PointerEvent pointer)
    {
        if (pointer.Over == Object) Owner.Close();
    }

    public void OnCancel() => Owner.Close();
}
