/*
 * Keeps the gifts of the tide's pass, decides which can be taken and builds the page that shows
 * them. A gift is named by its index in rewardData, from 0, and by its side, free or premium;
 * CanClaim joins the three conditions: level reached, pass bought where needed, not yet taken. A
 * click on a cell runs Claim, which takes what is open up to that cell through TakeReward, and
 * GiveRest does the same for both sides once the tide is over. TakeReward marks a gift as taken
 * before handing it back, so its caller has to give it.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The pass of the tide: each of its levels brings a gift, and who has bought the pass another one.</summary>
static class HalloweenPassManager
{
    /// <summary>One entry of the pass, for whoever has won the levels before it.</summary>
    /// <param name="Premium">Nothing for the first and the last one, which give something of their own.</param>
    public readonly record struct HalloweenRewardData(int Level, PackItem Free, PackItem Premium);

    /// <summary>
    /// Last is an index, not a level: 19 stands for the entry of level 20.
    /// </summary>
    const int Wing = 31, CoinsForWing = 1000, Last = 19;

    public static readonly HalloweenRewardData[] rewardData =
    [
        Entry(1, COIN_EVENT, 400), Entry(2, TICKET_MINISHIP, 2), Entry(3, NORMAL_CHEST, 1),
        Entry(4, OVERLOAD_BALL, 3), Entry(5, COIN_EVENT, 600), Entry(6, TICKET_MINISHIP, 3),
        Entry(7, PIECE, 1), Entry(8, EPIC_CHEST, 1), Entry(9, COIN_EVENT, 800),
        Entry(10, OVERLOAD_BALL, 5), Entry(11, NORMAL_CHEST, 2), Entry(12, TICKET_MINISHIP, 4),
        Entry(13, COIN_EVENT, 1000), Entry(14, PIECE, 2), Entry(15, EPIC_CHEST, 1),
        Entry(16, OVERLOAD_BALL, 8), Entry(17, COIN_EVENT, 1200), Entry(18, PIECE, 3),
        Entry(19, EPIC_CHEST, 2), Entry(20, MYTHICAL_CHEST, 1),
    ];

    /// <summary>
    /// Takes the place of the premium gift in the last entry, both items together.
    /// </summary>
    static readonly PackItem[] lastGift = [new(ZAROZED_CHEST, 3), new(ZAROZED_KEY, 3)];

    static bool IsPremium => ItemManager.GetHalloweenPremiumRewardState();

    /// <summary>Once the levels are closed, it is only of use to who has won them all.</summary>
    public static bool IsOffered => !IsPremium && (!TimeEvent.IsTideOver || TideLevel.IsAllWon);

    /// <summary>The first premium gift doubles what the tasks pay, and makes ten rolls cost nine.</summary>
    public static bool HasBonus => IsPremium && ItemManager.GetClaimHalloweenPremium(0);

    /// <summary>The first premium gift: the wing, or coins for who had it before this tide.</summary>
    public static PackItem FirstGift =>
        ItemManager.GetSuperWing(Wing) == 1 && WKEncryptedData.GetInt(WingKey) == 0 ? new(COIN_EVENT, CoinsForWing) : new(SUPER_WING_31, 0);

    /// <summary>All of a kind that the paid side gives on its way.</summary>
    public static PackItem PremiumOf(TypeRewardAll kind) =>
        new(kind, rewardData.Select(static data => data.Premium).Concat(lastGift).Where(gift => gift.Kind == kind).Sum(static gift => gift.Amount));

    static string WingKey => GAMESTATE.OWNED_FIRST_ITEM + GAMESTATE.version;

    /// <summary>
    /// The paid side gives twice the free one: 600 coins at level 5 become 1200. Levels 1 and 20
    /// get NONE, and TakeReward picks their gifts itself.
    /// </summary>
    static HalloweenRewardData Entry(int level, TypeRewardAll kind, int amount) =>
        new(level, new(kind, amount), new(level is 1 or 20 ? NONE : kind, amount * 2));

    /// <summary>The first one is there from the start.</summary>
    static bool IsReached(int index) => index == 0 || rewardData[index].Level <= TideLevel.Won;

    static bool IsClaimed(int index, bool premium) => premium ? ItemManager.GetClaimHalloweenPremium(index) : ItemManager.GetClaimHalloween(index);

    static bool CanClaim(int index, bool premium) => IsReached(index) && (!premium || IsPremium) && !IsClaimed(index, premium);

    /// <summary>
    /// Counts both sides apart: with three levels won and nothing taken it is 3, or 6 with the
    /// pass.
    /// </summary>
    public static int Waiting() =>
        Enumerable.Range(0, rewardData.Length).Sum(static index => (CanClaim(index, false) ? 1 : 0) + (CanClaim(index, true) ? 1 : 0));

    /// <summary>Takes all gifts of a side up to this one.</summary>
    static void Claim(int last, bool premium)
    {
        // While the pass can still be bought, a click on its side leads to the offer, whether the
        // level is reached or not.
        if (premium && IsOffered)
        {
            ClickPopPremium();
            return;
        }
        // Without the pass, the premium side gets here only when the tide is over and not all
        // levels are won, so the message is then that the tide is over.
        if (!IsReached(last) || premium && !IsPremium)
        {
            ToastManager.Show(TimeEvent.IsTideOver ? Text("txt_tide_over") : Text("msg_complete_level_claim", rewardData[last].Level));
            return;
        }
        var present = new Present(TransactionSource.Event, DetailSource.Event);
        // Starts at the first entry, so one click also collects earlier gifts that were left;
        // those already taken are skipped.
        for (var index = 0; index <= last; index++)
            if (CanClaim(index, premium))
                present.Give(TakeReward(present, index, premium));
        present.Show();
        Manager.Refresh();
    }

    static PackItem[] TakeReward(Present present, int index, bool premium)
    {
        UpdateProfileBehaviour.OnHalloweenPassRewardClaim(index, premium, present.Token);
        if (!premium)
        {
            ItemManager.SetClaimHalloween(index, true);
            return [rewardData[index].Free];
        }
        ItemManager.SetClaimHalloweenPremium(index, true);
        if (index is > 0 and < Last)
            return [rewardData[index].Premium];
        if (index == Last)
            return lastGift;
        // Read before the key is set, as FirstGift depends on it. The key is set for the wing
        // alone, so whoever got coins goes on seeing coins.
        var gift = FirstGift;
        if (gift.Kind == SUPER_WING_31)
            WKEncryptedData.SetInt(WingKey, 1);
        return [gift with { Amount = Math.Max(1, gift.Amount) }];
    }

    /// <summary>For whoever took part and has not taken all: gives it when the tide is over, and says how many coins were there.</summary>
    public static int GiveRest(Present present)
    {
        // The first free gift counts as reached even with no level won, so without this check it
        // would go to players who never took part.
        if (TideLevel.Won == 0 && !IsPremium)
            return 0;
        // TakeReward marks gifts while the query runs, and ToLookup runs it just once. Coins are
        // split off and returned for the caller to pay: with five levels won, no pass and nothing
        // taken, that is 400 + 600 = 1000, while tickets, chest and balls are given here.
        var left = (from premium in new[] { false, true }
                    from index in Enumerable.Range(0, rewardData.Length)
                    where CanClaim(index, premium)
                    from gift in TakeReward(present, index, premium)
                    select gift).ToLookup(static gift => gift.Kind == COIN_EVENT);
        present.Give(left[false]);
        return left[true].Sum(static gift => gift.Amount);
    }

    static void ClickPopPremium() => UITidePass.Show();

    /// <summary>For developers.</summary>
    public static void ClickResetReward()
    {
        // Resets marks and progress, not the gifts themselves. A wing that is still owned now
        // looks like an older one, so the first premium gift turns into coins.
        DecodeData.Set("Level" + GAMESTATE.version, 0);
        WKEncryptedData.SetInt("PassAll" + GAMESTATE.version, 0);
        WKEncryptedData.SetInt(WingKey, 0);
        ItemManager.SetHalloweenPremiumRewardState(false);
        for (var index = 0; index < rewardData.Length; index++)
        {
            ItemManager.SetClaimHalloween(index, false);
            ItemManager.SetClaimHalloweenPremium(index, false);
        }
    }

    public static Element Make()
    {
        const float Top = 478, Button = 116;
        var rows = new Column(10, 720, 0, VerticalAlign.Top) { Padding = new(0, 10, 0, 20) };
        for (var index = 0; index < rewardData.Length; index++)
            rows.Add(Row(index));
        // The rows need their places before OffsetOf can tell where one of them lies.
        rows.Rebuild();
        var list = new ScrollView(720, 900 - (IsOffered ? Button : 0), layout: rows).Pin(0.5f, 0.5f);
        // Keeps the upper edge at 418 for either height: 784 with the offer's button below puts
        // the centre at 26, 900 without it at -32.
        list.At(0, Top - 60 - list.Rect.Height / 2);
        // Opens at the last level won: 7 wins give index 6, which is level 7. The clamp keeps 0
        // wins at the first row.
        list.Offset = list.OffsetOf((RectTransform)rows.Transform[Math.Clamp(TideLevel.Won - 1, 0, Last)]);
        var page = new Sheet("Pass")
        {
            new IconButton("info", static () => DialogConfirm.Show(Text("msg_tide_pass_rules")), 48).At(328, Top - 28),
            new Row(10, 240, 36) { new Icon("gift", 32), new Label(Capitals(Text("btn_free")), 24, Ink.Ice, height: 36) }.At(-190, Top - 28),
            new ProgressBar(130, (float)TideLevel.Won / TideLevel.Count, Ink.Gold, 30, $"{TideLevel.Won} / {TideLevel.Count}").At(0, Top - 28),
            new Row(10, 240, 36) { new Icon("medal", 32), new Label(Capitals(Text(Manager.Pass)), 24, Ink.Gold, height: 36) }.At(190, Top - 28),
            list,
        };
        if (IsOffered)
            page.Add(new MainButton(Text("btn_active_pass"), ClickPopPremium, 460).At(0, -462));
        return page;
    }

    static Well Row(int index)
    {
        var data = rewardData[index];
        var row = new Well(690, 128)
        {
            new Image("ui/round", 60, 60) { Tint = IsReached(index) ? Color.White : Ink.Dim }.At(0, 0), new Label($"{data.Level}", 27).At(0, 0),
            Cell(index, data.Free, premium: false).At(-190, 0),
            Cell(index, index switch { 0 => FirstGift, Last => lastGift[0], _ => data.Premium }, premium: true).At(190, 0),
        };
        // The cell has room for one gift, so the second of the last pair stands beside it until
        // both are taken.
        if (index == Last && !IsClaimed(index, true))
            row.Add(RewardLook.Cell(lastGift[1].Kind, lastGift[1].Amount, 76).At(290, 0));
        return row;
    }

    static GiftCell Cell(int index, PackItem gift, bool premium)
    {
        var cell = new GiftCell(index, gift, 104) { _OnClicked = last => Claim(last, premium) };
        // Open is taken, Close can be taken and Disable cannot yet; the padlock tells apart what
        // waits for the pass.
        cell.SetState(IsClaimed(index, premium) ? UIChest.State.Open : CanClaim(index, premium) ? UIChest.State.Close : UIChest.State.Disable);
        cell.padlock.Host.SetActive(premium && !IsPremium);
        return cell;
    }
}
