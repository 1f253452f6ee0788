namespace Torvane;

/// <summary>What a button buys for credit.</summary>
static class CreditPrice
{
    static readonly Color tooDear = Color.Hex("#B0102F");

    /// <summary>Its price is written on the button, in red when the player has less.</summary>
    public static T Costs<T>(this T button, string product) where T : PushButton
    {
        button.Text = InAppManager.GetPrice(product);
        button.caption.Tint = InAppManager.CanPay(product) ? button.ink : tooDear;
        return button;
    }
}
