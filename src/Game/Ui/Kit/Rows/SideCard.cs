namespace Torvane;

/// <summary>A small way onward at the side of a screen: its sign and name, and a note such as the time that is left.</summary>
public class SideCard : Button
{
    public Image face;
    public Icon icon;
    public Label caption, note;
    public Badge badge;

    protected SideCard() { }

    public SideCard(string icon, string text, Action clicked) : base(96, 112, clicked)
    {
        Host.Add(face = new() { Picture = Atlas.Load("ui/glass"), Kind = ImageKind.Sliced, Overhang = 8 });
        Add(new Icon(icon, 58).At(0, 16).Out(out this.icon));
        Add(new Label(text, 20, Ink.Ice, 78, 26).Pin(0.5f, 0).At(0, 8).Out(out caption));
        Add(new Label("", 17, Ink.Gold, 96, 22) { Outline = 2 }.Pin(0.5f, 0).At(0, -20).Out(out note));
        Add(new Badge(0, 32).Pin(1, 1).At(8, 8).Out(out badge));
    }
}
