namespace Torvane.Engine;

/// <summary>Children of one size in rows, from the upper left.</summary>
public class Grid : LayoutGroup
{
    public Grid() { }

    /// <summary>Without a number of columns as many stand in a row as its width allows.</summary>
    public Grid(Vector2 cell, float gap, int columns = 0, float width = 0, float height = 0) : base("Grid", width, height)
    {
        Cell = cell;
        Gap = gap;
        Columns = columns;
    }

    /// <summary>The size of each child.</summary>
    public Vector2 Cell { get; set; }

    public int Columns { get; set; }

    protected override int Settings => HashCode.Combine(Cell, Columns);

    protected override Vector2 Place()
    {
        var room = Room;
        var columns = Columns > 0 ? Columns : HugWidth ? items.Count : Math.Max(1, (int)((room.X + Gap) / (Cell.X + Gap)));
        var step = Cell + new Vector2(Gap);
        var rows = (items.Count + columns - 1) / Math.Max(1, columns);
        var taken = new Vector2(Math.Min(columns, items.Count), rows) * step - new Vector2(items.Count > 0 ? Gap : 0);
        var left = HugWidth ? 0 : Align switch { Align.Left => 0, Align.Right => room.X - taken.X, _ => (room.X - taken.X) / 2 };
        var top = HugHeight ? 0 : Vertical switch { VerticalAlign.Top => 0, VerticalAlign.Bottom => room.Y - taken.Y, _ => (room.Y - taken.Y) / 2 };
        for (var i = 0; i < items.Count; i++)
        {
            Resize(items[i], Cell);
            Put(items[i], left + i % columns * step.X, top + i / columns * step.Y);
        }
        return taken;
    }
}
