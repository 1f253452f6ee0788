/*
 * Help popups that differ only in their heading and lines, which subclasses supply. Build stacks
 * the lines in a column, measures it and makes the frame fit, so longer texts give a taller popup.
 * The cross and the OK button both end in ClickClose.
 */
namespace Torvane;

/// <summary>Explains something in a few lines, each behind its picture.</summary>
public abstract class HelpPopup<T> : SingletonPopup<T> where T : HelpPopup<T>, new()
{
    const float Inner = 560, Picture = 84, Around = 230;

    /// <summary>Above the lines, where there is one.</summary>
    protected virtual string Heading => null;

    protected abstract (string Icon, string Text)[] Lines { get; }

    public void ClickClose() => Hide();

    protected override Element Build()
    {
        var lines = new Column(14, Inner);
        if (Heading != null)
            lines.Add(new Label(Heading, 27, Ink.Ice, Inner, wrap: true));
        foreach (var (icon, text) in Lines)
        {
            // The text is 560 - 84 - 50 = 426 wide. It starts at 110, which leaves 24 free at the
            // right.
            var label = new Label(text, 25, Ink.White, Inner - Picture - 50, align: Align.Left, wrap: true);
            lines.Add(new Well(Inner, Math.Max(Picture, label.TextHeight) + 20)
            {
                new Icon(icon, Picture * 0.8f).Pin(0, 0.5f).At(16, 0),
                label.Pin(0, 0.5f).At(Picture + 26, 0),
            });
        }
        // The frame takes its height from the column just below, so the column has to be laid out
        // first.
        lines.Rebuild();
        return new PopupFrame(Text("title_good_to_know"), Inner + 60, lines.Rect.Height + Around, ClickClose)
        {
            lines.Pin(0.5f, 1).At(0, -70),
            new MainButton(Text("title_ok"), ClickClose, 280, 92).Pin(0.5f, 0).At(0, 44),
        };
    }
}
