namespace Torvane;

/// <summary>An amount behind the sign of its currency.</summary>
public sealed class PriceTag : Row
{
    public Icon icon;
    public Label amount;

    PriceTag() { }

    public PriceTag(string currency, string amount, float size = 32, Color? ink = null) : base(size * 0.25f)
    {
        Add(new Icon(currency, size * 1.3f).Out(out icon));
        Add(new Label(amount, size, ink).Out(out this.amount));
    }

    public PriceTag(string currency, long amount, float size = 32, Color? ink = null)
        : this(currency, Grouped(amount), size, ink) { }

    public void Set(long value) => amount.Text = Grouped(value);
}
