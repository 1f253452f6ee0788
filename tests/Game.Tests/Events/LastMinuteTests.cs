/*
 * Opens pages shortly before a day, a month or a season ends, lets the end pass while they are
 * open, and checks that nothing is sold late, given twice or lost. Begin sets the clock and the
 * player and comes home. Pass then moves now, and Clear closes the windows in which gifts arrive.
 * The clock reads now through lambdas, so each change of that field takes effect at once. A test
 * that restarts the game has to call SetClock again before it goes on.
 */
using Torvane.ZELPlugins;
using static Torvane.TypeBattleQuest;

namespace Torvane;

/// <summary>Pages that lie open when their day, their season or their offer ends, and what was reached by then.</summary>
public sealed class LastMinuteTests : IDisposable
{
    static readonly DateTime start = new(2027, 1, 13, 10, 0, 0, DateTimeKind.Utc), monthsEnd = new(2027, 1, 31, 23, 59, 0, DateTimeKind.Utc);

    readonly TestGame game = new();
    DateTime now = start;

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The clock comes first, since the calendar and Home are already asked for at the given day.
    /// </summary>
    void Begin(DateTime day)
    {
        now = day;
        SetClock();
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        WKEncryptedData.SetInt("DayTotalPlay", 10);
        Credit.Have(99_900);
        ComeHome();
    }

    void SetClock()
    {
        Web.Server = LocalWorld.Answer;
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now.AddSeconds(Time.Real));
        MachineClock.Elapsed = () => (now - start).TotalSeconds + Time.Real;
    }

    void ComeHome()
    {
        _ = Calendar.Instance;
        game.Load("Home");
        Clear();
    }

    /// <summary>
    /// Runs before it looks, because a free screen may only mean that the windows have not come
    /// yet. It gives up after twenty tries without failing.
    /// </summary>
    void Clear()
    {
        game.Run(3);
        for (var tries = 0; tries < 20 && !PopupManager.IsScreenFree; tries++)
        {
            UIRewardAll.GoOn();
            PopupManager.Instance.popupStacks.LastOrDefault()?.Hide();
            game.Run(1);
        }
        game.Run(2);
    }

    void Pass(TimeSpan time)
    {
        now += time;
        game.Run(3);
    }

    [Fact]
    public void The_gift_of_the_day_follows_midnight_and_comes_once_a_date()
    {
        Begin(start.Date.AddHours(23));
        List<int> taken = [];
        // Starts at 23:00 on the 13th. The first gift is taken there, the second at 01:00 on the
        // 14th. Loading again, going back to the 13th and returning give nothing, and a day later
        // the third one comes.
        foreach (var (hours, isLoaded) in new[] { (0, false), (2, false), (0, true), (-2, false), (2, true), (24, false) })
        {
            UIDailyGiftNew.Show();
            game.Run(1);
            Pass(TimeSpan.FromHours(hours)); // it lies open
            if (isLoaded)
                ComeHome();
            // Asks for the page again, because coming home has closed it in some rounds.
            UIDailyGiftNew.Show();
            game.Run(1);
            if (UIDailyGiftNew.Instance.btnClaim.Interactable)
            {
                // Notes the number of the day before the press, so the list shows both how often
                // and for which days gifts came.
                taken.Add(HomeController.dayReturn);
                game.Press(UIDailyGiftNew.Instance.btnClaim);
            }
            Clear();
        }
        Assert.Equal([1, 2, 3], taken);
    }

    public static TheoryData<string> Offers => ["pass", "coins", "tide", "cheap", "today"];

    [Theory, MemberData(nameof(Offers))]
    public void Nobody_pays_for_an_offer_that_has_ended(string offer)
    {
        Begin(monthsEnd);
        switch (offer)
        {
            case "pass": UIActiveBattle.Show(); break;
            case "coins": UISubEvent.Show(); break;
            case "tide": UITidePass.Show(); break;
            case "cheap": UIEventCoinSale.Show(); break;
            default:
                _ = DailySale.Pack;
                WKEncryptedData.SetInt("ItemSale", (int)SalePackType.OfferPack);
                DialogSaleItem.Show((int)SalePackType.OfferPack, true, null);
                Pass(TimeSpan.FromMinutes(-1));
                break;
        }
        game.Settle();
        var (popup, credit) = (PopupManager.Instance.Top, InAppManager.Credit);
        // Single also makes sure that exactly one button shows a price icon.
        game.Press(popup.Host.AllInChildren<PushButton>().Single(static button => button.icon is { Host.Active: true }));
        game.Run(1);
        // The question is open by now, and the offer ends under it. Two minutes lead from 23:59 to
        // 00:01 of the next month.
        Pass(TimeSpan.FromMinutes(offer == "today" ? 9 * 60 : 2));
        game.Press(DialogConfirm.Instance.YesButton);
        game.Run(2);
        // Saying yes must cost nothing, and the page of the ended offer has to be gone.
        Assert.Equal((credit, false), (InAppManager.Credit, popup.Alive()));
    }

    /// <summary>A gift of the pass for everybody on eleven levels, and as many for who has paid, less the first.</summary>
    [Theory, InlineData(false, 11), InlineData(true, 21)]
    public void What_the_months_pass_has_reached_is_given_once(bool isPaid, int gifts)
    {
        Begin(monthsEnd);
        BattlePassManager.SetBattlePassEXP(21_000);
        BattlePassManager.SetBattlePassBuyed(isPaid ? 1 : 0);
        // Eleven gifts are free. Who has paid gets eleven more less the first: 11 + 11 - 1 = 21.
        Assert.Equal(gifts, BattlePassManager.Waiting);
        if (isPaid)
            WKEncryptedData.SetInt("PassSettled", 0); // as an older game leaves it
        UIBattlePass.Show();
        game.Settle();
        Pass(TimeSpan.FromMinutes(2));
        // The open page must have turned to the new month by itself, back at level 1.
        Assert.Equal((1, "FEBRUARY"), (BattlePassManager.GetBattlePassLevel(), UIBattlePass.Instance.page.head.Host.InChildren<Label>().Text.ToUpperInvariant()));
        // Read before the windows are closed, since the two chests are added in the course of
        // Clear.
        var chests = ItemManager.GetNormalChest();
        Clear();
        chests = ItemManager.GetNormalChest() - chests;
        Assert.Equal(2, chests);
        // From 1 February this goes to 31 January, back again, and on to 13 March. No round may
        // bring another chest.
        foreach (var days in new[] { 0, -1, 1, 40 }) // killed, the clock put back and on again, the next month
        {
            game.Restart(isKilled: true);
            SetClock();
            now = now.AddDays(days);
            chests = ItemManager.GetNormalChest();
            ComeHome();
            Assert.Equal(chests, ItemManager.GetNormalChest());
        }
    }

    [Fact]
    public void What_was_paid_for_in_the_passes_of_mission_and_duels_does_not_go_with_them()
    {
        Begin(monthsEnd);
        OnlineQuestManager.UpdateSeason();
        OnlineQuestManager.SetBattlePassBuyed(1);
        // Counts exactly what the first step requires, so one reward of the pass is reached and
        // left unclaimed.
        OnlineQuestManager.Count(CAMPAIGN_QUEST, OnlineQuestManager.StepOf(CAMPAIGN_QUEST, 0).require);
        ItemManager.SetTodayPvPPoint(60);
        WKEncryptedData.SetInt(GAMESTATE.PVP_REWARD_PREMIUM_PASS, 1);
        // Takes the first stage by hand, which leaves only the second for midnight to give.
        Assert.True(PvPSeason.OfTodayPaid.Claim(0));
        Clear();
        var crystals = GoldInapp.ReadCrystal();
        foreach (var days in new[] { 1, -1, 1 })
        {
            Pass(TimeSpan.FromDays(days));
            Clear();
            Assert.Equal(crystals + 5, GoldInapp.ReadCrystal()); // of the second stage
        }
        // Read before the season changes, while the pass and its steps are still the old ones.
        var reward = OnlineQuestManager.RewardOfPass(CAMPAIGN_QUEST, 0);
        var gold = GoldInapp.gold;
        Pass(TimeSpan.FromDays(7));
        OnlineQuestManager.UpdateSeason();
        // The kind is checked as well, since the amount can only be compared with gold if the
        // reward is gold.
        Assert.Equal((TypeRewardAll.GOLD, gold + reward.Amount), (reward.Kind, GoldInapp.gold));
        Assert.False(OnlineQuestManager.HasPass);
    }
}
