namespace Torvane;

/// <summary>Something for sale: a heap or a picture, how much it is, and its price. What the player lacks is red.</summary>
public sealed class ShopCard : Tile
{
    public const float Width = 220, High = 208;

    public Label amount;
    public PriceTag price;
    public Ribbon ribbon;

    Func<TimeSpan> wait;
    string free;

    ShopCard() { }

    public ShopCard(Element picture, string amount, Action clicked) : base(Width, High, clicked)
    {
        Add(new Image("ui/glow", Width * 0.95f, High * 0.85f, Ink.Purple.Fade(0.25f)) { Look = new() { Additive = 1 } }.At(0, 34));
        Add(picture.At(0, 42));
        Add(new Label(amount, 27, width: Width - 24, height: 36) { Outline = 3 }.At(0, -27).Out(out this.amount));
        Add(new Well(Width - 30, 46) { new PriceTag("credit", "", 24).Out(out price) }.Pin(0.5f, 0).At(0, 12));
        Add(new Ribbon("").Pin(1, 1).At(10, 10).Hidden().Out(out ribbon));
    }

    public ShopCard Costs(string currency, string price, bool canPay = true)
    {
        this.price.icon.Set(currency);
        (this.price.amount.Text, this.price.amount.Tint) = (price, canPay ? Color.White : Ink.Danger);
        return this;
    }

    /// <summary>What the store takes for a product.</summary>
    public ShopCard CostsCredit(string product) => Costs("credit", InAppManager.GetPrice(product), InAppManager.CanPay(product));

    /// <summary>For a video, with its word in green.</summary>
    public ShopCard IsFree(string word)
    {
        Costs(RewardVideo.Sign, word);
        price.amount.Tint = Ink.Green;
        return this;
    }

    /// <summary>It comes back at a time.</summary>
    public ShopCard Waits(string time)
    {
        Costs("clock", time);
        price.amount.Tint = Ink.Dim;
        return this;
    }

    /// <summary>Counts down, and is free from then on.</summary>
    public ShopCard IsFreeAfter(Func<TimeSpan> wait, string word)
    {
        if (wait() <= TimeSpan.Zero)
            return IsFree(word);
        (this.wait, free) = (wait, word);
        return Waits(wait().ToShortText());
    }

    protected override void OnFrame()
    {
        if (wait == null)
            return;
        price.amount.Text = wait().ToShortText();
        if (wait() > TimeSpan.Zero)
            return;
        wait = null;
        IsFree(free);
    }

    /// <summary>One word at its corner: "SALE", "x2"; "green" for what costs nothing.</summary>
    public ShopCard WithRibbon(string word, string palette = null)
    {
        ribbon.Host.DestroyNow();
        Add(new Ribbon(word, palette).Pin(1, 1).At(10, 10).Out(out ribbon));
        return this;
    }
}
