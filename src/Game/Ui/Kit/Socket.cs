namespace Torvane;

/// <summary>A place for a part at the side of what is on the bench: a hexagon in the colour of the part's rarity. An empty one asks for a part.</summary>
public sealed class Socket : Button
{
    const float Side = 128;

    static readonly Look grey = new() { Grey = 1 };

    public Image face;
    public Icon icon;
    public Label name, note;
    public Badge badge;

    Socket() { }

    public Socket(string name, Action clicked) : base(Side, Side + 50, clicked)
    {
        Add(new Image("ui/hex", Side * 1.12f, Side * 1.12f).At(0, 25).Out(out face));
        Add(new Icon("plus", Side * 0.56f).At(0, 27).Out(out icon));
        Add(new Label(name, 22, width: Side - 14, height: 30).Pin(0.5f, 0).At(0, 22).Out(out this.name));
        Add(new Label("", 19, Ink.Cyan, Side, 26).Pin(0.5f, 0).At(0, -4).Out(out note));
        Add(new Badge(0) { IsArrow = true }.Pin(1, 1).At(0, -6).Out(out badge));
        Empty();
    }

    /// <param name="note">Its tier, level or energy.</param>
    public Socket Fit(string icon, Tier tier = Tier.Common, string note = "")
    {
        Draw(icon, tier, Color.White, null);
        this.note.Text = note;
        return this;
    }

    public Socket Empty() => Draw("plus", Tier.Common, Ink.Ice.Fade(0.6f), null);

    public Socket Lock(int fromLevel)
    {
        Draw("lock", Tier.Common, Ink.Ice, grey);
        note.Text = Text("txt_level_x", fromLevel);
        return this;
    }

    Socket Draw(string icon, Tier tier, Color tint, Look look)
    {
        face.Picture = Atlas.Load("ui/hex", tier.Palette());
        face.Look = look;
        this.icon.Set(icon);
        this.icon.Tint = tint;
        note.Text = "";
        return this;
    }
}
