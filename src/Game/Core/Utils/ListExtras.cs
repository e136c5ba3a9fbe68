namespace Quorin;

public static class ListExtras
{
    public static void Resize(this List<BSIPlayerSlots> list, int sz)
    {
        if (list.Count > sz) list.RemoveRange(sz, list.Count - sz);
        while (list.Count < sz) list.Add(new());
    }
}
