namespace Torvane;

/// <summary>A band at a corner that calls out: "SALE", "NEW".</summary>
public sealed class Ribbon : Image
{
    public Label text;

    Ribbon() { }

    public Ribbon(string text, string palette = null) : base("ui/ribbon", 120, 40, palette: palette)
    {
        BorderScale = 40 / 44f;
        Add(new Label(text, 22) { Capitals = true }.At(-4, 0).Out(out this.text));
        OnFrame();
    }

    protected override void OnFrame() => Rect.Width = text.TextWidth + 52;
}
