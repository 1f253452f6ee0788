namespace Torvane;

/// <summary>The head of a whole screen: the way back, its name, and at the right whatever belongs there.</summary>
public sealed class PageHeader : Image
{
    public Label title;
    public IconButton back;

    PageHeader() { }

    public PageHeader(string title, Action back, float height = 96) : base(Picture.White, 720, height, Color.Hex("#0B1740").Fade(0.92f))
    {
        Foot = Color.Hex("#13245E").Fade(0.92f);
        TakesPresses = true;
        this.Pin(0.5f, 1);
        Add(new Image(Picture.White, 720, 2.5f, Ink.Cyan.Fade(0.7f)).Pin(0.5f, 0));
        Add(new IconButton("back", back, 68).Pin(0, 0.5f).At(14, 0).Out(out this.back));
        Add(new Label(title, 38, width: 300, height: 60, align: Align.Left).Pin(0, 0.5f).At(100, 0).Out(out this.title));
    }
}
