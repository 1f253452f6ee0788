/*
 * Moves the clock between visits to the home screen and checks what the absence brings: offline
 * gold, a welcome, daily gifts and offers, and in which order they come up. SetClock freezes the
 * time at an offset from firstDay, Start begins a new run of the game without showing home, and
 * Open makes a visit. The clock must be set before either visit or restart is judged, as Open
 * leaves it alone.
 */
namespace Torvane;

/// <summary>What waits for a player who comes back to the home screen: the gold of some hours, and a welcome after a week.</summary>
public sealed class ReturnTests : IDisposable
{
    static readonly DateTime firstDay = new(2026, 3, 2, 10, 0, 0);

    readonly TestGame game = new();

    /// <summary>
    /// Looked up at each use, because Open loads the scene anew and a kept card could belong to the
    /// scene before.
    /// </summary>
    static OfferCard Card => CardStart.instance.offers;

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);

    public ReturnTests() => SetClock(0);

    public void Dispose() => game.Dispose();

    [Fact]
    public void The_card_of_the_offline_gold_stays_until_it_is_claimed()
    {
        // The count starts at hour 0. At 5.99 hours there is no card yet; at 10 it appears within
        // about a second on the open screen, without another load.
        OfflineGold.Restart();
        SetClock(hours: 5.99);
        Open();
        Assert.False(Card.Host.Active);
        SetClock(hours: 10);
        game.Run(1.1);
        Assert.Equal((true, "+720"), (Card.Host.Active, Card.caption.Text));

        var before = Gold;
        game.Press(Card);
        // Leaving the popup by the back button must neither pay nor use up the card.
        game.PressBack();
        Assert.Equal((true, before), (Card.Host.Active, Gold));
        game.Press(Card);
        Assert.True(UIOfflineReward.Instance.btnClaimAds.Host.Active);
        UIOfflineReward.Instance.ClickClaim();
        UIOfflineReward.Instance.ClickClaim(); // an impatient finger
        // Both claims fall before the popup has settled, and still the gold grows by 720, not by
        // 1440.
        game.Settle();
        Assert.Equal((false, before + 720), (Card.Host.Active, Gold));
        Open();
        Assert.False(Card.Host.Active);
    }

    [Theory]
    [InlineData(6.9, 0), InlineData(7, 2000), InlineData(16, 5000)]
    public void Whoever_was_away_for_a_week_is_welcomed_before_all_else(double days, int reward)
    {
        // This visit on day 0 is what the absence is measured from.
        Open();
        var before = Gold;
        SetClock(days);
        // Gives the screen a second thing to show, DialogConfirm. It comes at once when there is
        // no welcome, and otherwise only after the welcome is closed.
        WKEncryptedData.SetInt("PVPSSTATE", (int)PVPType.PvP1vs1Champion);
        Open();
        Assert.Equal((reward > 0, reward == 0), (UIWelcomeBack.hasInstance, DialogConfirm.hasInstance));
        // The gold is already there while the welcome is still open, so closing it pays nothing
        // more.
        Assert.Equal(before + reward, Gold);
        game.Settle();
        game.PressBack();
        Assert.Equal((false, reward > 0), (UIWelcomeBack.hasInstance, DialogConfirm.hasInstance));
    }

    [Fact]
    public void An_absence_counts_once_whatever_the_player_does()
    {
        Start(0);
        var before = Gold;
        // He ends the game before he has seen the home screen, and the next time while he is being welcomed.
        Start(8);
        Start(8.1);
        Open();
        Assert.Equal((true, before + 2000), (UIWelcomeBack.hasInstance, Gold));
        // The clock jumps back and forth here. From 0 to 8.3 and from -20 to 8.4 are more than a
        // week each, yet neither pays again; 15 is only 6.6 days after 8.4, the latest time seen
        // until then.
        foreach (var days in new[] { 8.2, 0, 8.3, -20, 8.4, 15 })
        {
            Start(days);
            Open();
            Assert.Equal((false, before + 2000), (UIWelcomeBack.hasInstance, Gold));
        }
    }

    [Fact]
    public void One_thing_comes_up_on_a_visit_and_the_rest_waits()
    {
        DecodeData.Set(GAMESTATE.LEVEL, SyncDataUtil.MAX_LEVEL);
        WKEncryptedData.SetInt("DayTotalPlay", 20);
        Start(0);
        game.Restart();
        Web.Server = LocalWorld.Answer;
        SetClock(days: 10);
        ItemManager.CountOffer();
        // Read only for its effect: the instance exists, and has had a second to run, before home
        // is first loaded.
        _ = TimeFromToGoogle.Instance;
        game.Run(1);
        List<string> seen = [];
        for (var visit = 0; visit < 4; visit++)
        {
            Open();
            List<string> now = [];
            // Gathers the names of the popups in one visit. Each round waits up to 8 seconds for
            // the next one, the step lets the last one finish closing, and the cap of 5 ends a
            // visit that would never run dry.
            for (var popups = ZELPlugins.PopupManager.Instance.popupStacks; now.Count < 5 && game.RunUntil(() => popups.Count > 0, 8); game.Settle())
            {
                now.Add(popups.Peek().GetType().Name);
                game.Settle();
                popups.Peek().Hide();
            }
            seen.Add(string.Join(" ", now));
        }
        // Two popups in one visit would stand in one string with a space between; the empty string
        // is a fourth visit on which nothing came.
        Assert.Equal(["UIWelcomeBack", "UIDailyGiftNew", "UICampaignWon", ""], seen);
        Assert.Equal(-1, TZScript.UI.UIWatchNews.Sign);
    }

    [Fact]
    public void An_offer_after_the_gift_of_the_day_waits_for_the_next_visit()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 8);
        WKEncryptedData.SetInt("DayTotalPlay", 2);
        Start(0);
        Credit.Have(1000);
        game.Restart();
        Web.Server = LocalWorld.Answer;
        SetClock(days: 1);
        _ = TimeFromToGoogle.Instance;
        game.Run(1);
        game.Load("Home");
        game.Run(0.3);
        Input.PressKey(Key.Enter); // who is always quick has it, too
        Assert.True(game.RunUntil(static () => UIDailyGiftNew.hasInstance, 8));
        game.Settle();
        game.Press(UIDailyGiftNew.Instance.btnClaim);
        game.Run(8); // what it brings is shown, and goes by itself
        // The offer must not follow the gift on this same visit.
        Assert.Empty(ZELPlugins.PopupManager.Instance.popupStacks);
        MachineClock.Elapsed = static () => TimeSpan.FromDays(1).TotalSeconds + Time.Real; // by then there is another gift
        Open();
        Assert.True(game.RunUntil(static () => UIDailyGiftNew.hasInstance, 3));
        // Takes the new gift without its popup, so that nothing stands before the offer on the
        // next visit.
        HomeController.TakeDailyGift();
        game.CloseAll();
        Open();
        Assert.True(game.RunUntil(static () => UIStarterPack3Day.hasInstance, 3));
    }

    [Fact]
    public void A_gift_waits_for_who_does_not_take_it_and_the_first_follows_on_the_last()
    {
        List<int> gifts = [];
        for (var day = 0; day < 31; day++)
        {
            // Whole-number division: day 19 gives 19 but day 20 gives 21, so the clock skips one
            // day and stays one ahead.
            SetClock(day + day / 20); // once he is away for a day
            HomeController.FollowGiftDay();
            gifts.Add(HomeController.dayReturn);
            if (day != 9)
                Assert.Equal((true, false), (HomeController.TakeDailyGift(), HomeController.TakeDailyGift()));
        }
        // Gift 10 comes twice because it was not taken on day 9. The skipped day costs nothing,
        // and after gift 28 the row begins again at 1.
        Assert.Equal([.. Enumerable.Range(1, 10), .. Enumerable.Range(10, 19), 1, 2], gifts);
    }

    void Start(double days)
    {
        game.Restart();
        SetClock(days);
        // The clock is set before ItemManager is placed, so its first step already sees the new
        // day. Home is not loaded, which lets a test end the game before the player gets there.
        new SceneObject("Items") { new ItemManager() }.Place();
        game.Step();
    }

    void Open()
    {
        GAMESTATE.countLoading++; // he comes from a battle
        game.Load("Home");
        game.Run(0.7); // its doors are in their places
    }

    /// <summary>
    /// Days and hours add up, and what is left out is 0. The time stands still while the game runs,
    /// until the next call.
    /// </summary>
    static void SetClock(double days = 0, double hours = 0)
    {
        MachineClock.Offset = static () => TimeSpan.Zero;
        MachineClock.UtcNow = () => firstDay.AddDays(days).AddHours(hours);
    }
}
