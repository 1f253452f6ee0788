namespace Torvane;

/// <summary>Writes on a button what a product costs in credit, in red when the player has less.</summary>
static class CreditPrice
{
    static readonly Color tooDear = Color.Hex("#B0102F");

    public static T Costs<T>(this T button, string product) where T : PushButton
    {
        button.Text = InAppManager.GetPrice(product);
        button.caption.Tint = InAppManager.CanPay(product) ? button.ink : tooDear;
        return button;
    }

    public static void Costs(this PriceButton button, string product)
    {
        button.Set("credit", 0, InAppManager.CanPay(product));
        button.amount.Text = InAppManager.GetPrice(product);
    }

    public static void Costs(this SideCard card, string product)
    {
        card.caption.Text = InAppManager.GetPrice(product);
        card.caption.Tint = InAppManager.CanPay(product) ? Ink.Ice : Ink.Danger;
    }
}
