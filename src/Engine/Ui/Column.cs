/*
 * Measures the children first, then gives the flexible ones their share of the height left over
 * and puts each below the one before.
 */
namespace Torvane.Engine;

/// <summary>Children one below the other. What has a <see cref="RectTransform.Flex"/> shares the room that is left.</summary>
public class Column : LayoutGroup
{
    public Column() { }

    public Column(float gap, float width = 0, float height = 0, VerticalAlign vertical = VerticalAlign.Middle) : base("Column", width, height)
    {
        Gap = gap;
        Vertical = vertical;
    }

    /// <summary>Children become as wide as the column.</summary>
    public bool Stretch { get; set; }

    protected override int Settings => Stretch ? 1 : 0;

    protected override Vector2 Place()
    {
        float flex = 0, widest = 0;
        var room = Room;
        foreach (var item in items)
        {
            // Comes before heights are added up, so that a height which follows from the width
            // counts as it ends up. A hugging column knows its width only after this loop.
            if (Stretch && !HugWidth)
                Resize(item, new(room.X, item.Height));
            flex += item.Flex;
            widest = Math.Max(widest, item.Width * item.LocalScale.X);
        }
        var used = Gap * Math.Max(0, items.Count - 1);
        foreach (var item in items)
            used += item.Flex > 0 ? 0 : item.Height * item.LocalScale.Y;
        var spare = room.Y - used;
        if (HugWidth)
            room.X = widest;
        // With 300 of room and 100 used, the middle starts at 100; with 140 used of 100, at -20,
        // over both ends alike.
        var y = flex > 0 || HugHeight ? 0 : Vertical switch { VerticalAlign.Top => 0, VerticalAlign.Bottom => spare, _ => spare / 2 };
        foreach (var item in items)
        {
            // A spare 200 between flexes 1 and 3 gives 50 and 150; a negative spare gives 0.
            Resize(item, new(Stretch ? room.X : item.Width, item.Flex > 0 ? Math.Max(0, spare * item.Flex / flex) : item.Height));
            var beside = room.X - item.Width * item.LocalScale.X;
            Put(item, Align switch { Align.Left => 0, Align.Right => beside, _ => beside / 2 }, y);
            y += item.Height * item.LocalScale.Y + Gap;
        }
        // Flexible children add only their gaps to this height.
        return new(widest, used);
    }
}
