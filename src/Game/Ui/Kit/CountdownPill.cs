namespace Torvane;

/// <summary>The time that is left, behind a clock.</summary>
public sealed class CountdownPill : Image
{
    public Label text;

    /// <summary>Where it is set, the time goes on by itself.</summary>
    public Func<TimeSpan> Left;

    double next;

    CountdownPill() { }

    public CountdownPill(string text, float width = 210) : base("ui/pill", width, 48)
    {
        Add(new Icon("clock", 34).Pin(0, 0.5f).At(8, 0));
        Add(new Label(text, 24, Ink.Ice, width - 60, 36).Pin(0, 0.5f).At(48, 0).Out(out this.text));
    }

    protected override void OnFrame()
    {
        if (Left == null || Time.Real < next)
            return;
        next = Time.Real + 1;
        Set(Left());
    }

    /// <summary>"2d 04:10" or "04:10:09".</summary>
    public void Set(TimeSpan left)
    {
        if (left < TimeSpan.Zero)
            left = TimeSpan.Zero;
        text.Text = left.TotalDays >= 1 ? Text(() => $"{Text("txt_days_x", (int)left.TotalDays)} {left.Hours:00}:{left.Minutes:00}") : left.ToStringDDHHMMSS();
        text.Tint = left.TotalMinutes < 10 ? Ink.Danger : Ink.Ice;
    }
}
