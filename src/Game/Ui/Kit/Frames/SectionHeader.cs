/*
 * Lays a caption between two flexible lines that share the width it leaves, the right one
 * mirrored.
 */
namespace Torvane;

/// <summary>A heading with a line running out to each side.</summary>
public sealed class SectionHeader : Row
{
    public Label caption;

    SectionHeader() { }

    /// <summary>
    /// Height and letter spacing follow the size: 26 gives a row 36.4 high.
    /// </summary>
    public SectionHeader(string text, float width = 560, float size = 26) : base(14, width, size * 1.4f)
    {
        Add(new Image("ui/fade", 10, 3, Ink.Cyan.Fade(0.8f)).Flex());
        Add(new Label(text, size, Ink.Ice) { Capitals = true, LetterSpacing = size * 0.12f }.Out(out caption));
        Add(new Image("ui/fade", 10, 3, Ink.Cyan.Fade(0.8f)) { Mirrored = true }.Flex());
    }
}
