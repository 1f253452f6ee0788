/*
 * Places its children from left to right in two passes: the first sums gaps, fixed widths and Flex
 * shares and finds the greatest height, the second gives each child its size and place from those
 * sums.
 */
namespace Torvane.Engine;

/// <summary>Children side by side. What has a <see cref="RectTransform.Flex"/> shares the room that is left.</summary>
public class Row : LayoutGroup
{
    public Row() { }

    public Row(float gap, float width = 0, float height = 0, Align align = Align.Center) : base("Row", width, height)
    {
        Gap = gap;
        Align = align;
    }

    /// <summary>Children become as high as the row.</summary>
    public bool Stretch { get; set; }

    protected override int Settings => Stretch ? 1 : 0;

    protected override Vector2 Place()
    {
        float used = Gap * Math.Max(0, items.Count - 1), flex = 0, highest = 0;
        foreach (var item in items)
        {
            flex += item.Flex;
            used += item.Flex > 0 ? 0 : item.Width * item.LocalScale.X;
            highest = Math.Max(highest, item.Height * item.LocalScale.Y);
        }
        var room = Room;
        var spare = room.X - used;
        if (HugHeight)
            room.Y = highest;
        // Align counts only when no child has Flex and the width is not hugged.
        var x = flex > 0 || HugWidth ? 0 : Align switch { Align.Left => 0, Align.Right => spare, _ => spare / 2 };
        foreach (var item in items)
        {
            // With room.X 320, gaps of 10, a fixed child of 100 and two with Flex 1 and 3, spare
            // is 200 and they get 50 and 150.
            Resize(item, new(item.Flex > 0 ? Math.Max(0, spare * item.Flex / flex) : item.Width, Stretch ? room.Y : item.Height));
            var below = room.Y - item.Height * item.LocalScale.Y;
            Put(item, x, Vertical switch { VerticalAlign.Top => 0, VerticalAlign.Bottom => below, _ => below / 2 });
            x += item.Width * item.LocalScale.X + Gap;
        }
        return new(used, highest);
    }
}
