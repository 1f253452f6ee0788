/*
 * Shows how full the piggy bank is, what it holds and the price of breaking it. The state lives in
 * PiggyBank and ItemManager; Filled turns it into a share from which the market card takes its
 * percentage, Draw its bar, and Pig one of its pictures. The price on the button and the purchase
 * both go by Sku, which follows the bank's level.
 */
namespace Torvane;

/// <summary>The piggy bank with all that is in it, and what it costs to break it.</summary>
public class UIPiggyBank : OfferPopup<UIPiggyBank>
{
    static string Sku => "piggy" + PiggyBank.Level;

    /// <summary>
    /// The cast to float keeps the division from dropping the fraction, and the cap holds a bank
    /// past Most at 1. Half full gives 50% and picture 1 + (int)1.5 = 2; picture 4 comes only at
    /// exactly 1.
    /// </summary>
    static float Filled => Math.Min(1, ItemManager.GetPiggyEXP() / (float)PiggyBank.Most);

    [Card(Shelf.Offers, 30)]
    static PlaceCard Card() => !PiggyBank.IsThere ? null : new("title_piggy_bank", Show)
    {
        Icon = "offers/piggy-1", Palette = "card-purple", Picture = static () => Pig(150), Sign = static () => PiggyBank.IsFull ? -1 : 0,
        Line = static () => $"{(int)(Filled * 100)}%",
    };

    public static void Show() => Instance.Present();

    public void ClickBuy() => Buy(Sku, 1, IapStatus.PiggyBank);

    /// <summary>The fuller, the fatter.</summary>
    internal static Icon Pig(float height) => new($"offers/piggy-{1 + (int)(Filled * 3)}", height);

    protected override Element Draw()
    {
        const float Wide = 620, High = 860;
        var bar = new ProgressBar(420, Filled, Ink.Gold, 36, " ");
        // Capped like Filled, so the numbers never read more than Most of Most.
        bar.Count(Math.Min(ItemManager.GetPiggyEXP(), PiggyBank.Most), PiggyBank.Most);
        PushButton buy;
        var content = new Grid(new(84, 84), 8, 6);
        foreach (var item in PiggyBank.Content)
            content.Add(RewardLook.Cell(item.Kind, item.Amount, 84));
        var frame = new PopupFrame(Text("title_piggy_bank"), Wide, High, Hide)
        {
            new Rays(520, Ink.Purple).At(0, 216),
            Pig(270).At(0, 216),
            new Label(PiggyBank.IsFull ? Text("txt_piggy_full") : Text("txt_pass_level", ItemManager.GetPiggyLevel()), 28, Ink.White, 500, 40) { Outline = 3 }.At(0, 62),
            bar.At(0, 16),
            content.At(0, -110),
            new Label(Text("msg_new_piggy_bank"), 23, Ink.Ice, 520, 56, wrap: true).At(0, -231),
            new PushButton("", ClickBuy, 400, 112, "gold", "credit").Costs(Sku).Pin(0.5f, 0).At(0, 44).Out(out buy),
        };
        return frame;
    }
}
