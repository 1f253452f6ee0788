namespace Torvane;

/// <summary>A figure that can grow: its sign and name, how full it is, and its number.</summary>
public sealed class StatRow : Element
{
    public Label name, value;

    /// <summary>What the next step brings.</summary>
    public Label gain;

    public ProgressBar bar;
    public Icon unit;

    StatRow() { }

    /// <param name="unit">The sign of what is counted, before the number.</param>
    public StatRow(string icon, string text, Color tint, float width = 632, string unit = null) : base("Stat", width, 60)
    {
        Add(new Icon(icon, 46).Pin(0, 0.5f));
        Add(new Label(text, 26, Ink.Ice, 176, 44, Align.Left).Pin(0, 0.5f).At(58, 0).Out(out name));
        Add(new ProgressBar(width - 400, 0, tint, 26).Pin(0, 0.5f).At(228, 0).Out(out bar));
        Add(new Label("", 24, Ink.Green, 66, 40, Align.Left).Pin(0, 0.5f).At(width - 162, 0).Out(out gain));
        Add(new Label("", 28, width: unit == null ? 88 : 104, height: 44, align: Align.Right).Pin(1, 0.5f).Out(out value));
        if (unit != null)
            Add(new Icon(unit, 36).Pin(1, 0.5f).At(-108, 0).Out(out this.unit));
    }

    /// <summary>"3/10", with the bar to match and a paler part for the next level.</summary>
    public void ShowLevel(int level, int top)
    {
        value.Text = $"{level}/{top}";
        bar.Value = level / (float)top;
        bar.Next = level < top ? (level + 1) / (float)top : 0;
    }
}
