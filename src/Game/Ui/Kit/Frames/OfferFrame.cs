namespace Torvane;

/// <summary>
/// One thing is offered: the best of it large, how long, what is in it, what it cost and costs. Every offer looks so, and one press buys it.
/// </summary>
public sealed class OfferFrame : PopupFrame
{
    public const float Wide = 620, High = 800;
    const float CellRoom = 560;

    public PushButton buy;
    public CountdownPill left;
    public Label vip;

    OfferFrame() { }

    /// <param name="picture">The best thing in it, up to 290 high.</param>
    /// <param name="product">Where the shop takes more for as much, it stands there, too, with the difference.</param>
    /// <param name="left">Until when; none for what does not end.</param>
    public OfferFrame(string title, Element picture, PackItem[] items, string product, Action buy, Action closed, Func<TimeSpan> left = null) : base(title,
        Wide, High, closed)
    {
        Add(new Rays(520, Ink.Purple).At(0, 176));
        Add(picture.At(0, 176));
        if (left != null)
            Add(new CountdownPill("", 190) { Left = left }.At(0, -8).Out(out this.left));
        if (items.Length > 0)
            Add(PackCard.Cells(items, CellRoom).At(0, -110));
        Add(new PushButton("", buy, 400, 112, "gold", "credit").Costs(product).At(0, -294).Out(out this.buy));
        Add(new Label($"VIP +{InAppManager.VipPoints(product)}", 20, Ink.Dim, 200, 28, Align.Right).Pin(1, 0).At(-30, 12).Out(out vip));
        if (Product.Saving(product) is > 0 and var percent)
            InsteadOf(Product.Write(Product.Usual(product)), percent);
    }

    /// <summary>The offer has gone for now: what stands there in place of the button.</summary>
    public OfferFrame Instead(Element way)
    {
        buy.Host.SetActive(false);
        vip.Host.SetActive(false);
        Add(way.At(0, -294));
        return this;
    }

    /// <summary>Nothing of its own, but things of the shop that count twice for now.</summary>
    public OfferFrame Doubled(string what, Action shop)
    {
        Add(new Ribbon("x2").Pin(0, 1).At(-8, -70).Scaled(1.4f));
        Add(new Label(what, 28, Ink.Ice, 500, 110, wrap: true).At(0, -130));
        return Instead(new MainButton(Text("btn_shop"), shop, 400, 112, "shop"));
    }

    /// <summary>A line at its foot: how many are left.</summary>
    public OfferFrame Note(string text)
    {
        Add(new Label(text, 20, Ink.Ice, 380, 28, Align.Left).Pin(0, 0).At(30, 12));
        return this;
    }

    /// <summary>What it costs otherwise, struck through, and how much less that is now, in percent. Both are to be true.</summary>
    public OfferFrame InsteadOf(string price, int percent)
    {
        var old = new Label(price, 26, Ink.Dim);
        old.Add(new Image(Picture.White, old.TextWidth + 12, 3, Ink.Danger).Turned(-8));
        Add(new Row(10) { new Icon("credit", 30, Color.White.Fade(0.5f)), old }.At(0, -204));
        Add(new Ribbon($"-{percent}%").Pin(0, 1).At(-8, -70).Scaled(1.4f));
        return this;
    }
}
