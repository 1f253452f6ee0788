namespace Torvane;

/// <summary>The plate at the head of a window, with its title.</summary>
public sealed class TitlePlate : Image
{
    public const float Widest = 460;

    public Label text;

    TitlePlate() { }

    public TitlePlate(string title, float width = Widest) : base("ui/title", width, 92) =>
        Add(new Label(title, 42, width: width - 110, height: 60) { Capitals = true, Outline = 2.5f, OutlineColor = Color.Hex("#0B3A86") }.At(0, 2)
            .Out(out text));
}
