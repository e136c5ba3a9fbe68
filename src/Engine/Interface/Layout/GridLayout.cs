namespace Quorin.Engine;

/// <summary>Equal cells, row by row from the upper left.</summary>
public sealed class GridLayout : LayoutGroup
{
    public Vector2 Cell { get; set; } = new(100);
    public Vector2 Gap { get; set; }

    /// <summary>Cells grow wider until no space is left beside them.</summary>
    public bool Fills { get; set; }

    /// <summary>0 takes as many as fit.</summary>
    public int Columns { get; set; }

    internal override Vector2 Measure(float width)
    {
        var count = Members().Count;
        var columns = Math.Min(ColumnsAt(width), Math.Max(count, 1));
        var rows = (count + columns - 1) / columns;
        return new Vector2(columns, rows) * (Cell + Gap) - Gap * new Vector2(1, Math.Min(rows, 1)) + Padding.Total;
    }

    internal override void Arrange()
    {
        var size = Element.Rect.Size;
        var columns = ColumnsAt(size.X);
        var members = Members();
        var width = Fills ? (size.X - Padding.Total.X + Gap.X) / columns - Gap.X : Cell.X;
        for (var i = 0; i < members.Count; i++)
        {
            var x = Padding.Left + i % columns * (width + Gap.X);
            var y = size.Y - Padding.Top - i / columns * (Cell.Y + Gap.Y) - Cell.Y;
            members[i].Arrange(Element, new(x, y, width, Cell.Y));
        }
    }

    int ColumnsAt(float width) => Columns > 0 ? Columns
        : Math.Max(1, (int)((width - Padding.Total.X + Gap.X + 0.01f) / (Cell.X + Gap.X)));
}
