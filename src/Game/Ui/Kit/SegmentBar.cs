/*
 * Draws a value as equal pieces in a row, tinted up to the value and faint after it.
 */
namespace Torvane;

/// <summary>Steps of a level, lit one by one.</summary>
public sealed class SegmentBar : Row
{
    public List<Image> segments = [];
    /// <summary>
    /// Read only while Value is being set, so a new tint shows with the next assignment.
    /// </summary>
    public Color tint;

    int value;

    SegmentBar() { }

    public SegmentBar(int count, int value, float width = 300, Color? tint = null, float height = 20) : base(-3, width, height)
    {
        this.tint = tint ?? Ink.Cyan;
        for (var i = 0; i < count; i++)
        {
            var segment = new Image("ui/segment", 20, height).Flex();
            segments.Add(segment);
            Add(segment);
        }
        // Goes through the setter, which paints the segments and so needs them in the list first.
        Value = value;
    }

    public int Value
    {
        get => value;
        set
        {
            this.value = value;
            for (var i = 0; i < segments.Count; i++)
                segments[i].Tint = i < value ? tint : Ink.Faint.Fade(0.45f);
        }
    }
}
