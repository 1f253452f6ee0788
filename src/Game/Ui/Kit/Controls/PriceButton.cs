using System.Globalization;

namespace Torvane;

/// <summary>Buys something: what it does, and below that all that it costs. What the player lacks is red.</summary>
public sealed class PriceButton : PushButton
{
    public Image well;
    public Row costs;
    public Icon currency;
    public Label amount, stones;
    public Icon stone;

    /// <summary>The currency whose balance alone decides whether the price can be paid, if one does.</summary>
    string purse;
    long price;

    internal bool IsMain { get; }

    /// <summary>Quick presses go on paying, but no other price in crystals than the one that was seen.</summary>
    protected override string Meaning => base.Meaning + (currency.Host.Active && currency.Shows("crystal") ? price : "") + Takes;

    /// <summary>What else it takes, where that may change from one press to the next: quick presses do not go on with another thing.</summary>
    public string Takes { get; set; }

    PriceButton() { }

    /// <summary>Palettes as for every <see cref="PushButton"/>; "gold" makes it the main button of its screen.</summary>
    public PriceButton(string text, Action clicked = null, float width = 330, float height = 116, string palette = null, string icon = null)
        : base(text, clicked, width, height, palette, icon)
    {
        IsMain = palette == "gold";
        caption.Size = height * 0.27f;
        if (this.icon != null)
        {
            this.icon.Rect.Size = new(height * 0.32f);
            this.icon.Tint = ink;
        }
        row.At(0, height * 0.22f);
        costs = new Row(height * 0.05f)
        {
            new Icon("gold", height * 0.3f).Out(out currency),
            new Label("", height * 0.25f).Out(out amount),
            new Icon("stone", height * 0.28f).Out(out stone),
            new Label("", height * 0.25f).Out(out stones),
        };
        Add(new Image("ui/well", width - height * 0.3f, height * 0.38f, Color.White) { costs }.At(0, -height * 0.15f).Out(out well));
        SetStones(0, true);
    }

    public void Set(string currency, long price, bool canPay)
    {
        Set(Atlas.Load(Icon.PathOf(currency)), price, canPay);
        purse = GoldInapp.Balance(currency) is { } owned && owned >= price == canPay ? currency : null;
    }

    public void Set(Picture currency, long price, bool canPay)
    {
        Show(true);
        this.currency.Picture = currency;
        this.price = price;
        amount.Text = Grouped(price);
        amount.Tint = canPay ? Ink.White : Ink.Danger;
    }

    /// <summary>The player may have bought what he lacked in a popup over this screen.</summary>
    internal void FollowBalance()
    {
        if (purse != null)
            amount.Tint = GoldInapp.Balance(purse) >= price ? Ink.White : Ink.Danger;
    }

    /// <summary>Evolve stones that go with the price, if any.</summary>
    public void SetStones(int count, bool canPay)
    {
        stone.Host.SetActive(count > 0);
        stones.Host.SetActive(count > 0);
        stones.Text = count.ToString(CultureInfo.InvariantCulture);
        stones.Tint = canPay ? Ink.White : Ink.Danger;
    }

    /// <summary>What a battle takes besides the price.</summary>
    public void AddEnergy(int energy)
    {
        var tag = new PriceTag("energy", 0, amount.Size);
        tag.Set("energy", energy);
        costs.Add(tag);
    }

    /// <summary>There is nothing left to buy.</summary>
    public void ShowNoPrice(string why)
    {
        Show(false);
        amount.Text = why;
        amount.Tint = Ink.Ice;
        SetStones(0, true);
    }

    void Show(bool hasPrice)
    {
        purse = null;
        currency.Host.SetActive(hasPrice);
    }
}
