namespace Torvane;

/// <summary>An amount behind the sign of its currency.</summary>
public sealed class PriceTag : Row
{
    public Icon icon;
    public Label amount;

    /// <summary>The currency whose balance decides whether the price is red, if one does.</summary>
    string purse;
    long price;

    PriceTag() { }

    public PriceTag(string currency, string amount, float size = 32, Color? ink = null) : base(size * 0.25f)
    {
        Add(new Icon(currency, size * 1.3f).Out(out icon));
        Add(new Label(amount, size, ink).Out(out this.amount));
    }

    public PriceTag(string currency, long amount, float size = 32, Color? ink = null)
        : this(currency, Grouped(amount), size, ink) { }

    public PriceTag(Picture currency, long amount, float size = 32, Color? ink = null)
        : this("gold", amount, size, ink) => icon.Picture = currency;

    public void Set(long value) => amount.Text = Grouped(value);

    /// <summary>A price in gold, crystals or energy. It is red while the player has less.</summary>
    public void Set(string currency, long price)
    {
        (purse, this.price) = (currency, price);
        icon.Set(currency);
        Set(price);
        FollowBalance();
    }

    /// <summary>The player may have bought what he lacked in a popup over this screen.</summary>
    internal void FollowBalance()
    {
        if (purse != null)
            amount.Tint = GoldInapp.Balance(purse) >= price ? Ink.White : Ink.Danger;
    }
}
