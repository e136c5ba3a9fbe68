namespace Quorin;

/// <summary>The colours of a level's medal: wood, copper, silver, gold.</summary>
public static class PvPLevelIcons
{
    static readonly (int Level, Colour Light, Colour Dark)[] all =
    [
        (0, Colour.Hex("C49A6C"), Colour.Hex("8A5E38")), (5, Colour.Hex("E39A6A"), Colour.Hex("A85B32")),
        (10, Colour.Hex("DDE6EA"), Colour.Hex("8FA1AB")), (15, Colour.Hex("F3C64A"), Colour.Hex("C98A22")),
    ];

    public static void Show(Image medal, int level)
    {
        var (_, light, dark) = all.Last(row => row.Level <= Math.Max(0, level));
        medal.Style = medal.Style with { Fill = light, FillTo = dark };
    }
}
