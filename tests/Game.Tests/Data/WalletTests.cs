/*
 * Checks gold, crystals and energy, and the bar that shows them. The first tests change balances
 * through GoldInapp and read them back from the store or the counters. The later ones place a bar
 * on a canvas and step the game, since the bar and its panels are looked at only after a frame has
 * run. Balances are static, so each test relies on the new TestGame that xUnit's new instance of
 * the class brings.
 */
namespace Torvane.Tests;

public sealed class WalletTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// A balance stops at 0 and at int.MaxValue: 500 - 800 gives 0, and 2,000,000,000 twice gives
    /// 2,147,483,647 rather than a negative overflow. Gold and crystals take different paths, so
    /// both are checked.
    /// </summary>
    [Theory]
    [InlineData(500, -800, 0), InlineData(500, -500, 0), InlineData(0, 70_000_000, 70_000_000), InlineData(2_000_000_000, 2_000_000_000, int.MaxValue)]
    public void Balances_stay_within_their_bounds(int before, int change, int after)
    {
        DecodeData.Set(GAMESTATE.GOLD, before);
        DecodeData.Set(GAMESTATE.CRYSTAl, before);
        GoldInapp.ShowGoldUp(change);
        GoldInapp.UpdateCrystal(change, CollectCrystal.Event, "", false, "1f", TransactionSource.Event);
        Assert.Equal(after, DecodeData.Get(GAMESTATE.GOLD));
        Assert.Equal(after, DecodeData.Get(GAMESTATE.CRYSTAl));
    }

    /// <summary>
    /// The 40 at the end shows that the two refused payments took nothing: 100 - 60.
    /// </summary>
    [Fact]
    public void Only_who_can_pay_pays()
    {
        DecodeData.Set(GAMESTATE.GOLD, 100);
        Assert.False(GoldInapp.TryPayGold(101, SpendGold.Ship));
        Assert.True(GoldInapp.TryPayGold(60, SpendGold.Ship));
        Assert.False(GoldInapp.TryPayGold(60, SpendGold.Ship));
        Assert.Equal(40, DecodeData.Get(GAMESTATE.GOLD));
    }

    /// <summary>
    /// Bought gold counts for the weekly quest but not for the day, hence 300 against 300 + 5000.
    /// The gain of 0 in between must leave the 300 as it is.
    /// </summary>
    [Fact]
    public void A_gain_of_nothing_does_not_clear_the_day()
    {
        GoldInapp.UpdateGold(300, CollectGold.Campaign, PVPType.PvP1vs1);
        GoldInapp.UpdateGold(0, CollectGold.Campaign, PVPType.PvP1vs1);
        GoldInapp.UpdateGold(5000, CollectGold.IAP, PVPType.PvP1vs1);
        Assert.Equal((300, 5300), (ItemManager.GetGoldEarnedToday(), QuestTrack.Weekly.GetProgress((int)NewWeekyQuestID.EARN_GOLD)));
    }

    [Fact]
    public void The_bar_shows_what_is_owned_and_who_calls()
    {
        new Canvas("Screen") { GoldInapp.Bar() }.Host.Place();
        game.Step();
        GoldInapp.UpdateGold(300, CollectGold.Campaign, PVPType.PvP1vs1);
        ItemManager.SetPVPEnergy(-5);
        var bar = GoldInapp.Instance;
        // Energy starts at 100 and SetPVPEnergy adds its argument, so -5 leaves 95.
        Assert.Equal((300, 95), (bar.goldPill.Value, bar.energyPill.Value));

        var isAccepted = false;
        bar.ShowNotiFriend(GoldInapp.TypeFriendNoti.CHALLENGE, "Quessa", "q1", 0, () => isAccepted = true);
        game.Step();
        Scenes.FindAll<IconButton>().Last().Click();
        game.Step();
        Assert.True(isAccepted);
        Assert.Empty(Scenes.FindAll<Panel>());

        // It lies over buttons, so news go by themselves.
        bar.ShowNotiFriend(GoldInapp.TypeFriendNoti.FirstTimeOnline, "2", "", 0);
        game.Run(4);
        Assert.Single(Scenes.FindAll<Panel>());
        game.Run(2);
        Assert.Empty(Scenes.FindAll<Panel>());

        // A stored 1 silences both kinds of message and 0 lets one panel appear, hence 1 - isOff.
        // The 6 s afterwards clear that panel before the next round counts.
        foreach (var tell in new Action<string, string, int>[] { bar.ReceiveNotiMess, bar.ReceiveNotiStatus })
            foreach (var isOff in new[] { 1, 0 })
            {
                WKEncryptedData.SetInt("ReceiveNotiSocket", isOff);
                tell("q1", "Quessa", 0);
                game.Step();
                Assert.Equal(1 - isOff, Scenes.FindAll<Panel>().Count);
                game.Run(6);
            }
    }

    [Fact]
    public void A_bar_shows_what_was_bought_on_a_page_that_lay_over_it()
    {
        new Canvas("Screen") { GoldInapp.Bar() }.Host.Place();
        game.Step();
        // Held from here on, because the page brings a second bar and the check is about this one.
        var bar = GoldInapp.Instance;
        var page = new Canvas("Page") { GoldInapp.Bar() }.Host.Place();
        game.Step();
        GoldInapp.UpdateGold(300, CollectGold.Campaign, PVPType.PvP1vs1);
        ItemManager.SetPVPEnergy(25);
        page.Destroy();
        game.Step();
        Assert.Equal((300, 125), (bar.goldPill.Value, bar.energyPill.Value));
    }

    /// <summary>
    /// Each reminder gets three turns. After seven visits gift has had three, wheel and trophy two
    /// each; one more for both, and the last visits show none.
    /// </summary>
    [Fact]
    public void Reminders_take_turns_lead_where_they_point_and_then_leave_him_alone()
    {
        GalleryGuide.StandStill();
        WKEncryptedData.SetInt("DayTotalPlay", 30);
        ItemManager.CountOffer();
        AchivermentManager.timesPlayPVP = 1000;
        Assert.Equal("gift wheel trophy gift wheel trophy gift", Visits(7));

        game.Press(Reminder);
        // Pressing opens the video page and takes the reminder off the bar at once.
        Assert.Equal((true, null), (UIVideoRecord.hasInstance, Reminder));
        Assert.Equal("wheel trophy none none", Visits(4));

        // Closes what opens by itself on Home, waits, and notes the last part of the icon's path,
        // or "none" without a reminder.
        string Visits(int times)
        {
            List<string> icons = [];
            for (; times > 0; times--)
            {
                game.Load("Home");
                game.Run(0.9);
                game.CloseAll();
                game.Run(100);
                icons.Add(Reminder?.InChildren<Icon>().Picture.Path.Split('/')[^1] ?? "none");
            }
            return string.Join(' ', icons);
        }
    }

    /// <summary>
    /// Only a button directly under the bar counts, not those deeper in it. Find gives null if
    /// there is none.
    /// </summary>
    static IconButton Reminder => GoldInapp.Instance.Host.AllInChildren<IconButton>().Find(static button => button.Transform.Parent == GoldInapp.Instance.Transform);
}
