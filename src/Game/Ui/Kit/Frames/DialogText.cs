namespace Torvane;

/// <summary>The message of a dialog, whose panel is as high as the text needs.</summary>
static class DialogText
{
    const float Highest = 760;

    // Line spacings are told for letters that fill twice their line.
    const float Spacing = 0.6f;

    /// <param name="around">The panel's height without the text.</param>
    public static void Write(this Label label, RectTransform panel, float around, string content, Align align, int fontSize, float lineSpacing)
    {
        (label.Align, label.Size, label.LineSpacing) = (align, fontSize, Math.Max(1, lineSpacing * Spacing));
        label.Text = content;
        var height = label.TextHeight;
        if (height > Highest)
        {
            // From here on the letters grow smaller instead.
            (label.Hug, label.MinSize) = (false, fontSize / 2f);
            height = label.Rect.Height = Highest;
        }
        panel.Height = around + height;
    }
}
