namespace Torvane;

/// <summary>What a list shows when nothing is in it.</summary>
public sealed class EmptyState : Column
{
    EmptyState() { }

    public EmptyState(string icon, string text, float width = 420) : base(16, width)
    {
        Add(new Icon(icon, 120, Ink.Faint.Fade(0.7f)));
        Add(new Label(text, 26, Ink.Dim, width, wrap: true));
    }
}
