/*
 * Stacks a frame, a picture, an amount, a padlock and a chosen mark, all scaled from the cell's
 * size. The constructor builds every part once; the Tier, Chosen and Locked properties afterwards
 * only swap pictures, tints and visibility. Chosen and Locked are independent, so a cell can show
 * both.
 */
namespace Torvane;

/// <summary>A thing that is owned, won or for sale: its picture in a frame of its rarity, and how many.</summary>
public sealed class ItemCell : Button
{
    const float LeastLetters = 16;

    /// <summary>
    /// One instance serves all locked cells, so a change to it would show on each of them.
    /// </summary>
    static readonly Look grey = new() { Grey = 1 };
    static readonly Color dark = new(0.45f, 0.5f, 0.65f);

    public Image frame, mark, tick;
    public Icon icon, padlock;
    public Label amount;

    Tier tier;
    bool chosen, locked;

    ItemCell() { }

    public ItemCell(string icon, string amount = "", Tier tier = Tier.Common, float size = 132, Action clicked = null) : base(size, size, clicked)
    {
        var scale = size / 136;
        frame = new() { Kind = ImageKind.Sliced, BorderScale = scale };
        Host.Add(frame);
        Add(new Icon(icon, size * 0.6f).At(0, size * 0.05f).Out(out this.icon));
        // Letters stop shrinking below a size of about 84: a cell of 132 gets 25, one of 72 gets
        // 16 instead of 13.7.
        var letters = Math.Max(size * 0.19f, LeastLetters);
        Add(new Label(amount, letters, width: size * 0.9f, height: letters * 1.2f) { Outline = 2.5f }.Pin(0.5f, 0).At(0, size * 0.055f).Out(out this.amount));
        Add(new Icon("lock", size * 0.36f, Ink.Ice).At(0, size * 0.07f).Hidden().Out(out padlock));
        mark = new("ui/chosen", size, size) { BorderScale = scale };
        // The tick is a child of the mark, so showing or hiding the mark does the same to it.
        mark.Add(new Image("ui/round", size * 0.3f, size * 0.3f, palette: "green") { new Icon("check", size * 0.18f).At(0, 1) }.Pin(1, 1)
            .At(size * 0.07f, size * 0.07f).Out(out tick));
        Add(mark.Hidden());
        // Goes through the property, which loads the frame's picture; the frame has none until
        // then, so it must exist already.
        Tier = tier;
        TakesPresses = clicked != null;
    }

    public ItemCell(string icon, long amount, Tier tier = Tier.Common, float size = 132, Action clicked = null)
        : this(icon, Count(amount), tier, size, clicked) { }

    public Tier Tier
    {
        get => tier;
        set => frame.Picture = Atlas.Load("ui/cell", (tier = value).Palette());
    }

    /// <summary>Framed and ticked.</summary>
    public bool Chosen
    {
        get => chosen;
        set
        {
            // Must come before the field is set, as it compares with the old state: choosing a
            // chosen cell again does not punch.
            if (value && !chosen && Host.Active)
                Transform.PunchScale(0.08f, 0.3f, 4).Unscaled();
            mark.Host.SetActive(chosen = value);
        }
    }

    /// <summary>Dark, with a padlock.</summary>
    public bool Locked
    {
        get => locked;
        set
        {
            locked = value;
            padlock.Host.SetActive(value);
            // Unlocking puts back no look and plain white, so any other look or tint given to the
            // icon or frame is lost.
            icon.Look = frame.Look = value ? grey : null;
            icon.Tint = frame.Tint = value ? dark : Color.White;
        }
    }

    /// <summary>Pressed twice it stays chosen: the second press was not to put it back.</summary>
    protected override string Meaning => chosen ? "chosen" : null;

    /// <summary>
    /// Zero or less shows no text, while 1 still shows "x1".
    /// </summary>
    static string Count(long amount) => amount <= 0 ? "" : "x" + Grouped(amount);
}
