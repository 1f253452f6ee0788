/*
 * Gives away one gift per tier for the VIP points gained since the popup was first shown. That
 * first Show stores the points and the end of the time, and progress and countdown are measured
 * from these. Draw builds a row per tier, whose cells call ClickReward, while a closed tier leads
 * to the shop. Claims are stored too, so a reopened popup goes on where it stood.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>Thanks for a first purchase: for a day the player picks one gift of three, and more of them as he buys more.</summary>
public class UIGrateful : OfferPopup<UIGrateful>
{
    const int Begun = 1, Over = 2, CrystalTab = 3;

    /// <summary>The VIP points since the first look that open a tier, what earns them, and its gifts.</summary>
    static readonly (int Points, string Product, PackItem[] Gifts)[] tiers =
    [
        (0, null, [new(GOLD, 6000), new(CRYSTAL, 2), new(NORMAL_CHEST, 1)]),
        (5, "crystal3", [new(GOLD, 30_000), new(CRYSTAL, 10), new(EPIC_CHEST, 1)]),
        (15, "captainpack", [new(TICKET_MATRIX, 2), new(TICKET_MINISHIP, 10), new(PIECE, 5)]),
    ];

    /// <summary>
    /// Gained since the first look, not owned in all: with 40 saved and 47 now it is 7, which opens
    /// the second tier but not the third.
    /// </summary>
    static int countVipPoint => WKEncryptedData.GetInt("ShowGrateful") == 0 ? 0 : DecodeData.Get(GAMESTATE.VIP_POINT) - WKEncryptedData.GetInt("SaveVipPoint");

    /// <summary>Before the first look it is all of it.</summary>
    static TimeSpan TimeLeft =>
        WKEncryptedData.GetInt("ShowGrateful") == 0
            ? TimeSpan.FromHours(ItemManager.time_grateful)
            : ItemManager.PauseLeft("CountDownGrateful", ItemManager.time_grateful * 3600);

    /// <summary>
    /// One of these is enough to end it: switched off, not begun or already over, out of time, or
    /// all tiers claimed.
    /// </summary>
    static bool IsOn =>
        ItemManager.on_off_grateful == 1 && DecodeData.Get("FirstBuyInapp") == Begun
            && TimeLeft > TimeSpan.Zero && !Enumerable.Range(0, tiers.Length).All(IsClaimed);

    protected override TimeSpan? Left => TimeLeft;

    [Card(Shelf.Offers, 80)]
    static PlaceCard Card() => !IsOn ? null : new("btn_gratitude", Show)
    {
        Icon = "heart", Palette = "card-red", Picture = static () => new Icon("heart", 130), Left = static () => TimeLeft,
        Sign = static () => Enumerable.Range(0, tiers.Length).Count(static tier => IsOpen(tier) && !IsClaimed(tier)),
    };

    public static void Show()
    {
        if (WKEncryptedData.GetInt("ShowGrateful") == 0)
        {
            ItemManager.WriteTimestamp("CountDownGrateful", ItemManager.Now.AddHours(ItemManager.time_grateful));
            WKEncryptedData.SetInt("SaveVipPoint", DecodeData.Get(GAMESTATE.VIP_POINT));
            // Written last: once it is 1, countVipPoint and TimeLeft rely on the two values above.
            WKEncryptedData.SetInt("ShowGrateful", 1);
        }
        Instance.Present();
    }

    /// <param name="index">1 to 9, three for each tier.</param>
    public void ClickReward(int index)
    {
        // Takes apart what Row puts together: 5 gives tier 4 / 3 = 1 and choice 4 % 3 = 1, the 10
        // crystals.
        var (tier, choice) = ((index - 1) / 3, (index - 1) % 3);
        if (!IsOpen(tier) || IsClaimed(tier) || TimeLeft <= TimeSpan.Zero)
            return;
        // Marked before the gift is given, so a second click finds the tier claimed.
        WKEncryptedData.SetInt(KeyOf(tier), 1);
        var present = new Present(TransactionSource.Grateful, DetailSource.Grateful);
        UpdateProfileBehaviour.OnClaimGrateful(index, present.Token);
        present.Give([tiers[tier].Gifts[choice]]);
        AnalysticManager.GratefulClaimSuccess(tier + 1, choice + 1);
        present.Show();
        Redraw();
    }

    /// <summary>
    /// Redraw goes along because points bought there may open a tier, and Ongoing, left at 0, never
    /// causes a redraw.
    /// </summary>
    public void ClickShowEnough() => DialogInapp.Show(CrystalTab, true, Redraw, 1);

    protected override Element Draw()
    {
        var column = new Column(16);
        for (var tier = 0; tier < tiers.Length; tier++)
            column.Add(Row(tier));
        var bar = new ProgressBar(420, 0, Ink.Gold, 30, " ");
        // Capped at the last tier, so that 22 points still count as 15 of 15.
        bar.Count(Math.Min(countVipPoint, tiers[^1].Points), tiers[^1].Points);
        return new PopupFrame(Text("btn_gratitude"), 660, 920, Hide)
        {
            new CountdownPill("", 210) { Left = static () => TimeLeft }.Pin(0.5f, 1).At(0, -58),
            new Row(14) { new Icon("crown", 44), bar }.Pin(0.5f, 1).At(0, -112),
            column.At(0, -64),
        };
    }

    static string KeyOf(int tier) => $"ClaimGrateful{tier + 1}";

    static bool IsClaimed(int tier) => WKEncryptedData.GetInt(KeyOf(tier)) == 1;

    static bool IsOpen(int tier) => countVipPoint >= tiers[tier].Points;

    Tile Row(int tier)
    {
        var (_, product, gifts) = tiers[tier];
        var (isOpen, isClaimed) = (IsOpen(tier), IsClaimed(tier));
        var row = new Row(28);
        for (var choice = 0; choice < gifts.Length; choice++)
        {
            // A fourth gift in a tier would run into the next tier's numbers: tier 0, choice 3
            // gives 4, as does tier 1, choice 0.
            var index = tier * 3 + choice + 1;
            var look = RewardLook.Of(gifts[choice].Kind);
            var cell = new ItemCell("gift", ItemRewardAll.ValueText(gifts[choice].Kind, gifts[choice].Amount), look.Tier, 128, () => ClickReward(index))
            {
                Locked = !isOpen || isClaimed,
            };
            cell.icon.Picture = look.Icon;
            // A claimed tier is locked too, but only a closed one shows the padlock.
            cell.padlock.Host.SetActive(!isOpen);
            row.Add(cell);
        }
        // Only a closed tier asks for a price; the first has no product, but needs 0 points.
        var text = isClaimed ? Text("txt_claimed") : isOpen ? Text("txt_choose_gift") : Text("txt_more_inapp", InAppManager.GetPrice(product));
        return new Tile(600, 226, isOpen ? null : ClickShowEnough)
        {
            new Label(text, 26, isOpen && !isClaimed ? Ink.Gold : Ink.Ice, 560, 36).Pin(0.5f, 1).At(0, -14), row.At(0, -22),
        };
    }

    protected override void OnDestroyed()
    {
        // Stores that the offer is over, so IsOn stays false whatever the clock says later.
        if (TimeLeft <= TimeSpan.Zero)
            DecodeData.Set("FirstBuyInapp", Over);
        base.OnDestroyed();
    }
}
