/*
 * Sells a pack once and hands out its three gifts by day. One stored number, Claimed, carries the
 * whole state: 0 means not bought, 1 and 2 mean days are still open, 3 means finished, and it is
 * also the index of the next gift. A purchase reaches Grant, which gives the first day; ClickClaim
 * gives the later ones as CanClaim allows. Draw picks the buy button, the claim button or a
 * waiting text from the same number.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The pack of the first three days: bought once, and claimed day by day. Whoever comes late may claim several at once.</summary>
public class UIStarterPack3Day : OfferPopup<UIStarterPack3Day>
{
    public const string Product = "startpack3day";
    const int Days = 3;

    /// <summary>
    /// Day 1 is row 0. Day shows the first item of a row as the large picture and the second as a
    /// cell, so a row needs at least two.
    /// </summary>
    static readonly PackItem[][] gifts =
    [
        [new(SHIP_4, 0), new(GOLDEN_LIFE, 3)], [new(DRONE_1, 1), new(EPIC_CHEST, 1)], [new(SKIN_SHIP_41, 1), new(DRONE1_SKIN1, 1)],
    ];

    public PushButton btnBuy, btnClaim;

    static int Claimed => ItemManager.GetCountDayClaimed();

    static bool IsBought => Claimed > 0;

    /// <summary>
    /// Bought on day 1, Claimed is 1 and 1 &lt; 1 fails until day 2. Someone who returns on day 3
    /// with Claimed 1 may claim twice: 1 &lt; 3, then 2 &lt; 3, then it ends.
    /// </summary>
    public static bool CanClaim => IsBought && Claimed < Math.Min(Days, ItemManager.GetDayTotalPlay());

    /// <summary>For sale on the first three days; then for who still has something to claim.</summary>
    public static bool IsOffered => Entry.IsTold(Place.Shop) && (IsBought ? Claimed < Days : ItemManager.GetDayTotalPlay() <= Days);

    /// <summary>To the end of the third day. What is bought waits for ever.</summary>
    static TimeSpan SaleLeft => TimeSpan.FromDays(Days - ItemManager.GetDayTotalPlay() + 1) - ItemManager.Now.TimeOfDay;

    /// <summary>
    /// Null means no time limit. Before the purchase, day 3 at 18:00 leaves 3 - 3 + 1 = 1 day less
    /// 18 hours, so 6 hours.
    /// </summary>
    protected override TimeSpan? Left => IsBought ? null : SaleLeft;

    public static void Show(Action whenClosed) => Instance.Present(whenClosed);

    [Card(Shelf.Offers, 15)]
    static PlaceCard Card() => !IsOffered ? null : new("btn_starter_pack", static () => UIRecommendStartpack.ShowOr(static () => Show(null)))
    {
        Icon = "gift", Palette = "card-gold", Picture = static () => new ShipPicture(4, 1, 150), Left = IsBought ? null : static () => SaleLeft,
        Line = static () => Text("txt_day_x", Math.Min(Days, Claimed + 1)), Sign = static () => CanClaim ? 1 : 0,
    };

    /// <summary>Each starter pack that was paid for brings the next day at once.</summary>
    [Grants(IapStatus.StartPack)]
    static void Grant(Purchase purchase)
    {
        // With all three claimed, gifts[3] would be out of range.
        if (Claimed >= Days)
            return;
        foreach (var gift in gifts[Claimed])
            purchase.Give(gift.Kind, gift.Amount);
        ItemManager.SetCountDayClaimed();
    }

    public void ClickClaim()
    {
        if (!CanClaim)
            return;
        SoundManager.instance.PlaySoundUI(GAMESTATE.SOUND_CLICK_GETCOINDAILY);
        var present = new Present(TransactionSource.StarterPack, DetailSource.IAP);
        // The gift must be taken before SetCountDayClaimed moves the count on, or the next day's
        // would be given.
        present.Give(gifts[Claimed]);
        ItemManager.SetCountDayClaimed();
        present.Show();
        if (Claimed < Days)
            Redraw();
        else
            Hide();
    }

    public void ClickBuy() => Buy(Product, 1, IapStatus.StartPack, Redraw);

    protected override Element Draw()
    {
        const float Wide = 680, Column = 202, Today = 226;
        // Keeps the highlighted day within the row: with Claimed 3 it stays on index 2.
        var today = Math.Min(Claimed, Days - 1);
        var frame = new PopupFrame(Text("btn_starter_pack"), Wide, 700, Hide);
        var row = new Row(8);
        for (var day = 0; day < Days; day++)
            row.Add(Day(day, day == today ? Today : Column - 12, day == today));
        frame.Add(row.At(0, 60));
        if (!IsBought)
            frame.Add(new CountdownPill("", 210) { Left = static () => SaleLeft }.At(0, -172));
        // CanClaim implies IsBought, so the second branch is left for a buyer whose next day has
        // not come yet.
        if (CanClaim)
            frame.Add(new MainButton(Text("btn_claim"), ClickClaim, 400, 108).At(0, -260).Out(out btnClaim));
        else if (IsBought)
            frame.Add(new Label(Text("msg_opens_on_day", Claimed + 1), 28, Ink.Ice, 560, 70, wrap: true).At(0, -260));
        else
            frame.Add(new PushButton("", ClickBuy, 400, 108, "gold", "credit").Costs(Product).At(0, -260).Out(out btnBuy));
        return frame;
    }

    static Tile Day(int day, float width, bool isToday)
    {
        const float Cell = 92;
        var items = gifts[day];
        var tile = new Tile(width, isToday ? 390 : 346)
        {
            new Label(Text("txt_day_x", day + 1), isToday ? 30 : 26, isToday ? Ink.Gold : Ink.Ice).Pin(0.5f, 1).At(day < Claimed ? -16 : 0, -14),
            OfferPicture.Of(items[0], isToday ? 176 : 140).At(0, isToday ? 36 : 30),
            RewardLook.Cell(items[1].Kind, items[1].Amount > 1 ? items[1].Amount : 0, Cell).Pin(0.5f, 0).At(0, 18),
        };
        if (isToday)
            tile.Add(new Image("ui/chosen", palette: "chosen-gold") { BorderScale = 0.8f }.Fill(-2, -2, -2, -2));
        // Only for days not yet claimed, as a claimed day already gets the check mark below.
        if (day >= Claimed && PackTable.IsOwned(items[0]))
            tile.Add(new Label(Text("txt_owned"), 22, Ink.Green, width - 20, 28).Pin(0.5f, 1).At(0, -50));
        if (day < Claimed)
            tile.Add(new Image("ui/round", 64, 64, palette: "green") { new Icon("check", 38) }.Pin(1, 1).At(10, 10));
        return tile;
    }
}
