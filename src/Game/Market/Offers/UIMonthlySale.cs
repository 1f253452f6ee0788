/*
 * Sells six packs whose purchase counts are stored under keys holding year and month, so a new
 * month starts from fresh counts without a reset. SaleLeft, taken from EventCalendar, feeds IsOn,
 * the market card, the countdown and the popup's own Left. Draw builds one card per pack; a click
 * runs through ClickBuy, which checks the limit before Buy, and the callback redraws so that
 * counts and buttons follow. Packs are numbered from 1, while limitBuy is indexed from 0.
 */
namespace Torvane;

/// <summary>Six packs for a week of each month, each sold a few times. One of them brings a pilot whom the player has chosen.</summary>
public class UIMonthlySale : OfferPopup<UIMonthlySale>
{
    const int WithPilot = 6, FromLevel = 21;
    const string Seen = "MonthlySaleSeen";

    /// <summary>How often each pack is sold in a month.</summary>
    static readonly int[] limitBuy = [5, 5, 5, 3, 3, 1];

    public List<ShopCard> cards = [];

    static int year => ItemManager.Now.Year;
    static int month => ItemManager.Now.Month;

    public static bool IsOn => ItemManager.PlayerLevel >= FromLevel && SaleLeft > TimeSpan.Zero;

    /// <summary>The player has not seen this month's yet.</summary>
    public static bool IsNew => IsOn && WKEncryptedData.GetInt(Seen) != year * 12 + month;

    /// <summary>
    /// The pattern with var matches whatever comes and only names the result, so the calendar is
    /// asked once. Outside the sale the answer is zero, which IsOn reads as closed.
    /// </summary>
    static TimeSpan SaleLeft =>
        EventCalendar.MonthlySale(ItemManager.Now) is var sale && sale.Contains(ItemManager.Now) ? sale.End - ItemManager.Now : TimeSpan.Zero;

    protected override TimeSpan? Left => SaleLeft;

    /// <summary>Who was chosen for this month, from 1; 0 is nobody, also when he has come another way since.</summary>
    public static int Pilot => ItemManager.GetPilotMonthly() is not 0 and var pilot && PilotManager.GetPilotUnlock(pilot) != 1 ? pilot : 0;

    [Card(Shelf.Offers, 25)]
    static PlaceCard Card() => !IsOn ? null : new("title_monthly_sale", Show)
    {
        Icon = "calendar", Palette = "card-purple", Picture = static () => new Icon("offers/monthly-sale", 150), Left = static () => SaleLeft,
    };

    public static void Show()
    {
        // Twelve times the year plus the month gives each month its own number: December 2024 is
        // 24300, January 2025 is 24301. IsNew compares with the same sum.
        WKEncryptedData.SetInt(Seen, year * 12 + month);
        Instance.Present();
    }

    /// <summary>How often a pack was bought in this month.</summary>
    public static int GetLimitMonthlyPack(int pack) => WKEncryptedData.GetInt(Key(pack));

    /// <summary>0 clears it, anything else counts a purchase.</summary>
    public static void SetLimitMonthlyPack(int pack, int value) => Stored.CountInt(Key(pack), value == 0 ? 0 : 1);

    /// <param name="pack">From 1.</param>
    public void ClickBuy(int pack)
    {
        if (IsSoldOut(pack))
            DialogConfirm.Show(Text("msg_package_limit"));
        else
            Buy(ProductOf(pack), pack, IapStatus.MonthlySale, () =>
            {
                Redraw();
                UISelectPilotIAP.ShowOwed();
            });
    }

    public void ClickSelectPilot()
    {
        if (IsSoldOut(WithPilot) || PilotManager.HasAll)
            return;
        SoundManager.PlayClick();
        UISelectPilotIAP.Show(true);
        // Draw reads Pilot afresh, so the new choice appears on the card of pack 6 through this
        // Redraw.
        UISelectPilotIAP.Instance.Chosen = Redraw;
    }

    protected override Element Draw()
    {
        const float Wide = 688, High = 860;
        cards = [.. Enumerable.Range(1, limitBuy.Length).Select(Card)];
        var grid = new Grid(new(ShopCard.Width - 6, 262), 6, 3);
        foreach (var card in cards)
            grid.Add(card);
        return new PopupFrame(Text("title_monthly_sale"), Wide, High, Hide)
        {
            new CountdownPill("", 210) { Left = static () => SaleLeft }.Pin(0.5f, 1).At(0, -66),
            grid.At(0, 30),
            HasPilot ? new SideButton(Text("title_choose_pilot"), ClickSelectPilot, 440, 92, "pilot").Pin(0.5f, 0).At(0, 36) : null,
        };
    }

    static bool HasPilot => !PilotManager.HasAll && !IsSoldOut(WithPilot);

    /// <summary>
    /// Takes packs 1 to 6; 0 or 7 would run off limitBuy. Pack 6 has limitBuy[5] = 1, so one
    /// counted purchase sells it out and also turns HasPilot false.
    /// </summary>
    static bool IsSoldOut(int pack) => GetLimitMonthlyPack(pack) >= limitBuy[pack - 1];

    internal static string ProductOf(int pack) => "monthlysale" + pack;

    /// <summary>
    /// Pack 6 in May 2025 ends the key in 202556. The parts have no separator: with one-digit packs
    /// they stay distinct, but a pack 11 in January would share 2025111 with pack 1 in November.
    /// </summary>
    static string Key(int pack) => $"{GAMESTATE.MONTHLY_SALE_PACK}{year}{month}{pack}";

    ShopCard Card(int pack)
    {
        var (items, product) = (PackTable.Of(IapStatus.MonthlySale, pack), ProductOf(pack));
        var picture = new Row(6);
        foreach (var item in items)
            picture.Add(RewardLook.Cell(item.Kind, item.Amount, items.Length > 2 ? 62 : 84));
        if (pack == WithPilot && HasPilot)
        {
            var pilot = new PilotPicture(84, Pilot);
            if (Pilot == 0)
                pilot.Add(new Icon("pilot", 56, Ink.Ice));
            picture.Add(pilot);
        }
        var card = new ShopCard(picture, "", () => ClickBuy(pack)).CostsCredit(product);
        card.amount.Text = Text("txt_remaining_x", Math.Max(0, limitBuy[pack - 1] - GetLimitMonthlyPack(pack)), limitBuy[pack - 1]);
        // Has to come after CostsCredit, because it puts a check mark where the price was.
        if (IsSoldOut(pack))
            card.Costs("check", Text("txt_owned"));
        return card;
    }
}
