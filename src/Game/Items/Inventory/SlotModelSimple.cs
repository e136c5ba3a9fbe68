namespace Quorin;

/// <summary>The JSON form of a row of slots: five lists in step.</summary>
public struct SlotModelSimple(SlotModel_t[] slots)
{
    public int[] propID = [.. slots.Select(slot => slot.propID)];
    public int[] propCond = [.. slots.Select(slot => slot.propCond)];
    public int[] maxStack = [.. slots.Select(slot => slot.maxStack)];
    public int[] quantity = [.. slots.Select(slot => slot.quantity)];
    public string?[] data = [.. slots.Select(slot => slot.data)];

    public static string ToJson(SlotModel_t[] slotModels) => Json.Write(new SlotModelSimple(slotModels));
    public static SlotModelSimple FromJson(string json) => Json.Read<SlotModelSimple>(json);

    public static explicit operator SlotModel_t[](SlotModelSimple simple) =>
    [
        .. simple.propID.Select((item, i) => new SlotModel_t
        {
            propID = item,
            propCond = simple.propCond[i],
            maxStack = simple.maxStack[i],
            quantity = simple.quantity[i],
            data = simple.data[i],
        }),
    ];
}
