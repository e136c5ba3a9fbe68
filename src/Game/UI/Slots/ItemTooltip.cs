namespace Quorin;

/// <summary>Names the item under the pointer.</summary>
public sealed class ItemTooltip : Component
{
    const float Delay = 0.2f;
    const float Above = 8;

    Element note = null!;
    Label text = null!;
    BaseSlotUI? cell;
    float restedFor;

    protected override void OnCreated()
    {
        note = Get<Element>()!.Box(Theme.Note, "Tooltip").Fitting();
        (note.Pivot, note.CatchesPointer) = (Spot.Bottom, false);
        note.Stacked(true, 0, new Edges(16, 6));
        text = note.Ink("", 23, FontWeight.SemiBold);
        text.Wraps = false;
        note.Object.Active = false;
    }

    protected override void OnFrame()
    {
        var under = Pointer.IsDragging ? null : Pointer.Over?.Get<BaseSlotUI>();
        if (under != cell) (cell, restedFor) = (under, 0);
        restedFor += Time.UnscaledDelta;

        note.Object.Active = cell.IsAlive() && !cell.IsEmpty() && restedFor >= Delay;
        if (!note.Object.Active) return;

        text.Text = ItemTable.Get(cell!.slotModel.GetItemType()).GetLocalizedName();
        var bounds = cell.Get<Element>()!.Bounds;
        note.MoveTo(new(bounds.Centre.X, bounds.Top + Above));
    }
}
