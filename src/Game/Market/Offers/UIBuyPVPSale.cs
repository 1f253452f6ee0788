/*
 * Sells timed advantages in duels through two popups and explains duel points in a third. The
 * first offers won duels, lost duels or both; it notes the time left at each drawing, and draws
 * itself anew after a purchase or when one of these times runs out. The second sells only the pair
 * and goes once it is bought. What runs at the moment is asked from PaidTime and ItemManager, so
 * the popups hold no clock of their own.
 */
namespace Torvane;

/// <summary>For an hour a won duel counts twice, a lost one costs nothing, or both.</summary>
public class UIBuyPVPSale : OfferPopup<UIBuyPVPSale>
{
    const int Win = 1, Lose = 2, Both = 3;

    public PushButton btnBuyWin, btnBuyLose, btnBuyBoth;

    /// <summary>
    /// The time left at the last drawing, not now: OnFrame compares them with the clock, and Way
    /// reads them for the button of both.
    /// </summary>
    TimeSpan tsWin, tsLose;

    /// <summary>For who has fought a duel.</summary>
    [Card(Shelf.Offers, 50)]
    static PlaceCard Card() => ItemManager.PlayerLevel < GAMESTATE.LEVEL_PVP_UNLOCK || !MatchSearch.HasFought ? null : new("tab_rivals", Show)
    {
        Icon = "swords", Palette = "card-red", Picture = static () => new Icon("swords", 130), Line = static () => Text("msg_earn_pvp_points"),
    };

    public static void Show() => Instance.Present();

    /// <param name="pack">1 for won duels, 2 for lost ones, 3 for both.</param>
    public void ClickBuy(int pack) => Buy(ProductOf(pack), pack, IapStatus.PVPSale, Redraw);

    /// <summary>
    /// A redraw sets the noted times to what is left by then, so one that has run out triggers it
    /// just once.
    /// </summary>
    protected override void OnFrame()
    {
        base.OnFrame();
        // What has run out can be bought again.
        if (tsWin > TimeSpan.Zero && LeftOf(Win) <= TimeSpan.Zero || tsLose > TimeSpan.Zero && LeftOf(Lose) <= TimeSpan.Zero)
            Redraw();
    }

    protected override Element Draw()
    {
        (tsWin, tsLose) = (LeftOf(Win), LeftOf(Lose));
        return new PopupFrame(Text("title_special_offer"), 660, 720, Hide)
        {
            new Column(16)
            {
                Way(Win, "trophy", Text("txt_duel_double"), out btnBuyWin),
                Way(Lose, "shield", Text("txt_duel_safe"), out btnBuyLose),
                Way(Both, "swords", Text("txt_duel_both"), out btnBuyBoth),
            }.At(0, -14),
        };
    }

    static string ProductOf(int pack) => pack switch { Win => "pvpwin", Lose => "pvplose", _ => "pvpboth" };

    /// <summary>
    /// Meant for Win and Lose: any other number, Both too, would be answered with the time of lost
    /// duels.
    /// </summary>
    static TimeSpan LeftOf(int pack) => PaidTime.Left(pack == Win ? GAMESTATE.PVP_SALE_WIN : GAMESTATE.PVP_SALE_LOSE);

    Tile Way(int pack, string icon, string text, out PushButton buy)
    {
        // Both has no time of its own, so its row never swaps its button for a countdown.
        var left = pack == Both ? TimeSpan.Zero : LeftOf(pack);
        var tile = new Tile(590, 176)
        {
            new Icon(icon, 96).Pin(0, 0.5f).At(22, 0),
            new Label(text, 26, Ink.White, 240, 110, Align.Left, wrap: true) { Outline = 2 }.Pin(0, 0.5f).At(136, 0),
            new PushButton("", () => ClickBuy(pack), 180, 92, pack == Both ? "gold" : null, "credit").Costs(ProductOf(pack)).Pin(1, 0.5f)
                .At(-20, 0).Out(out buy),
        };
        // The pair is for sale only while neither half runs: with 20 minutes of Win left, its
        // button is shown but can't be pressed.
        buy.Interactable = pack != Both || tsWin <= TimeSpan.Zero && tsLose <= TimeSpan.Zero;
        if (left > TimeSpan.Zero)
        {
            // While it runs, a countdown takes the button's place; the button is only hidden, so
            // btnBuyWin and btnBuyLose still refer to one.
            buy.Host.SetActive(false);
            tile.Add(new CountdownPill("", 180) { Left = () => LeftOf(pack) }.Pin(1, 0.5f).At(-20, 0));
        }
        if (pack == Both)
            tile.Add(new Ribbon($"-{Product.Saving(ProductOf(Both))}%").Pin(1, 1).At(10, 10));
        return tile;
    }
}

/// <summary>Both of them at once, before a duel.</summary>
public class UIPVPSale : OfferPopup<UIPVPSale>
{
    const string Sku = "pvpboth";
    /// <summary>
    /// The same number as Both in UIBuyPVPSale, since the two popups buy through the same
    /// IapStatus.PVPSale.
    /// </summary>
    const int currentPack = 3;

    /// <summary>As many duels of five minutes fit into its hour, with the way there.</summary>
    public const int numMatch = 10;

    /// <summary>One of the two runs already: then only the other is for sale.</summary>
    public static bool IsOffered => ItemManager.PVPSaleActive(isWin: true) == 0 && ItemManager.PVPSaleActive(isWin: false) == 0;

    public static void Show(Action whenClosed) => Instance.Present(whenClosed);

    /// <summary>
    /// Without a callback Buy hides the popup after a successful purchase.
    /// </summary>
    public void ClickBuy() => Buy(Sku, currentPack, IapStatus.PVPSale);

    protected override Element Draw()
    {
        var frame = new OfferFrame(Text("title_special_offer"), new Icon("swords", 220), [], Sku, ClickBuy, Hide);
        frame.Add(new Column(10)
        {
            Line("trophy", "txt_duel_double"), Line("shield", "txt_duel_safe"),
            new Label(Text("txt_next_pvp_match", numMatch), 24, Ink.Gold, 520, 36),
        }.At(0, -82));
        return frame;

        static Row Line(string icon, string text) => new(14) { new Icon(icon, 48), new Label(Text(text), 26, Ink.Ice, 430, 66, Align.Left, wrap: true) };
    }
}

/// <summary>What duel points are.</summary>
public class DialogPVPPointJapan : HelpPopup<DialogPVPPointJapan>
{
    protected override (string Icon, string Text)[] Lines => [("swords", Text("msg_duel_points")), ("calendar", Text("txt_pvppoint_notice_season"))];

    public static void Show() => Instance.Open();
}
