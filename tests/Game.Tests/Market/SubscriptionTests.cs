/*
 * Moves a clock by hours and days and checks what subscriptions, monthly packs, lent ships and
 * daily gifts give, keep or end. Start ties the game's clocks to the field now, so assigning it is
 * enough to let time pass, but the game notices a new day only while it runs. Tests therefore move
 * now, run the game for a moment and then read gold, flags or popups. Collect does this for awards
 * in an empty scene; other tests load home and imitate a player with input, because awards there
 * wait for somebody to be present. After a restart Start must be called again.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>What runs for some days: subscriptions, monthly packs, a ship for rent.</summary>
public sealed class SubscriptionTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// A Tuesday, ten minutes before midnight, so a single hour more already makes it Wednesday.
    /// </summary>
    DateTime now = new(2027, 1, 5, 23, 50, 0);

    public SubscriptionTests() => Start();

    public void Dispose() => game.Dispose();

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);

    /// <summary>
    /// The clocks read the field through lambdas, so later changes of now reach them without
    /// setting them again. With no offset, the days change at midnight of now.
    /// </summary>
    void Start()
    {
        (MachineClock.Offset, MachineClock.UtcNow, MachineClock.Elapsed) = (static () => TimeSpan.Zero, () => now, () => (now - TestContent.Start).TotalSeconds);
        Web.Server = LocalWorld.Answer;
        // An empty scene collects nothing by itself, so a test decides when an award is taken.
        game.Load("Test/Empty");
        _ = ItemManager.Now; // asks for the time
        game.Run(1);
    }

    /// <summary>
    /// Gives the pack at once, without a question or payment. The id is made of family and pack, so
    /// the same pack bought twice in one test would carry the same id.
    /// </summary>
    static void Buy(IapStatus family, int pack) => InAppManager.Fulfil(new() { id = $"{family}{pack}", product = "subgold", family = family, pack = pack });

    /// <summary>It brings 1,000 gold a day. Nothing lies over home any more.</summary>
    void SubscribeAtHome()
    {
        // Read only for its effect: the first access brings the calendar into being.
        _ = Calendar.Instance;
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        Buy(IapStatus.MonthlySubcription, 1);
        game.Load("Home");
        game.Run(1);
        // Popups of the first visit would keep the next day's award waiting, so they are cleared
        // away before the test takes its starting figures.
        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        game.Settle();
        game.Run(1);
    }

    /// <summary>Midnight, if there was one, and what home collects.</summary>
    int Collect()
    {
        // The return value is the difference in gold, so it is 0 when nothing was due. A second
        // call on the same day shows whether an award would be paid twice.
        var before = Gold;
        game.Run(1.2);
        MonthlySubscriptionManager.ClaimDailyReward("token");
        UIRewardAll.ShowSubscription((int)SubscriptionState.GoldenSubscription);
        // The condition does the work: each GoOn passes one shown reward, until none is left.
        while (UIRewardAll.GoOn())
        {
        }
        return Gold - before;
    }

    [Theory, InlineData(SubscriptionState.GoldenSubscription, 0), InlineData(SubscriptionState.LegendarySubscription, 2)]
    public void The_one_that_was_meant_stands_in_front(SubscriptionState kind, int page)
    {
        UiSubscription.Show(kind, null);
        game.Settle();
        Assert.Equal(page, Scenes.Find<OfferPages>().pages.Page);
    }

    /// <summary>
    /// The third value is the gold straight after buying. The subscription gives 20,000 on top of
    /// its first daily 3000, the monthly pack just the 3000.
    /// </summary>
    [Theory]
    [InlineData(IapStatus.Subscription, 1, 23_000, 3000, "Golden_Subscription")]
    [InlineData(IapStatus.MonthlySubcription, 2, 3000, 3000, "Monthly_Subscription1")]
    public void An_award_comes_on_each_calendar_day_for_thirty_days(IapStatus family, int pack, int first, int daily, string active)
    {
        Collect();
        Buy(family, pack);
        // The tuple is evaluated from left to right, so Gold is read before Collect runs. Nothing
        // more may come on the day of purchase.
        Assert.Equal((first, 0), (Gold, Collect()));
        var days = 1;
        // Steps of seven hours skip no day and enter the days at changing hours. They go on for 40
        // days, well past the end of the term.
        for (var hours = 0; hours < 40 * 24; hours += 7)
        {
            now += TimeSpan.FromHours(7);
            if (Collect() is > 0 and var award)
            {
                Assert.Equal((daily, 0, 1), (award, Collect(), WKEncryptedData.GetInt(active)));
                days++;
            }
        }
        // The day of purchase is counted as the first, so 29 later awards make thirty. After that
        // the flag must be off.
        Assert.Equal((30, 0), (days, WKEncryptedData.GetInt(active)));
    }

    /// <summary>Also of those that were bought at another price, and those that a store renews.</summary>
    [Fact]
    public void The_award_of_a_day_is_what_its_result_says()
    {
        List<string> found = [];
        foreach (var (kind, product) in new[] { (1, "subgoldnew"), (2, "Subcrystal3m"), (3, "SubLegen12m") })
            foreach (var price in new int?[] { 0, 1, 2, null })
            {
                if (price != null)
                    InAppManager.Fulfil(new() { id = $"{kind}{price}", product = "", family = IapStatus.Subscription, pack = kind });
                else
                    HandleSubscriptions.ReceiveSubscriptionProduct(new() { product = product, begin = now, end = now.AddDays(60) }, buyItem: false, "t");
                // Written after the purchase, so that the price under test and not the one just
                // stored decides the award.
                DecodeData.Set(SubscriptionKeys.All[kind - 1].Column, price ?? 0);
                DecodeData.Set("SubLengen30", price == 0 ? 1 : 0); // the legendary one had other terms once
                // Takes away what the purchase itself showed, so that only the award of the next
                // day is measured.
                game.TakeAll(most: 9);
                now = now.AddDays(1);
                game.Run(1.2);
                Deed.Shown.Clear();
                UIRewardAll.isAllowShowSub = true;
                // A fixed seed makes drawn rewards the same in each run. Without it the recorded
                // text would change by chance.
                Rand.Seed(1);
                var change = Deed.Change(() =>
                {
                    UIRewardAll.ShowRewardSubscription();
                    game.Step();
                    game.TakeAll(most: 9);
                });
                found.Add($"{(SubscriptionState)kind}, {(price == null ? "renewed" : $"price {price + 1}")}: {change} (shown {string.Join("; ", Deed.Shown)})");
                // Switches this subscription off, or its award would be mixed into the results of
                // the next one.
                WKEncryptedData.SetInt(SubscriptionKeys.All[kind - 1].Active, 0);
            }
        Kept.Check("Grants", "subscriptions", found);
    }

    [Fact]
    public void Days_away_are_lost_but_nothing_else_is()
    {
        Buy(IapStatus.Subscription, 1);
        // After twenty days away a single award of 3000 comes, not one for each missed day, and
        // the subscription still runs. Eleven more days make 31, which is past its end.
        now = now.AddDays(20);
        Assert.Equal((3000, 1), (Collect(), WKEncryptedData.GetInt("Golden_Subscription")));
        now = now.AddDays(11);
        Assert.Equal((0, 0), (Collect(), WKEncryptedData.GetInt("Golden_Subscription")));
    }

    [Fact]
    public void A_clock_that_is_set_back_brings_no_day_twice()
    {
        Buy(IapStatus.Subscription, 1);
        List<int> awards = [];
        // Forward pays, back does not, forward to the day already paid does not either, and only
        // the next new day pays again.
        foreach (var days in new[] { 1, -1, 1, 1 })
        {
            now = now.AddDays(days);
            awards.Add(Collect());
        }
        Assert.Equal([3000, 0, 0, 3000], awards);
    }

    [Fact]
    public void What_was_paid_for_goes_on_after_a_clock_was_ahead()
    {
        now = new(2027, 1, 9, 12, 0, 0); // a Saturday, on which ships are lent
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.CRYSTAl, 5);
        _ = Calendar.Instance;
        game.Run(1.2);
        Rentmanager.Visit();
        OnlineQuestManager.UpdateSeason();
        // The offer of the day is there only after these frames, so the ship is read below and not
        // earlier.
        game.Step(2);
        var ship = Rentmanager.offer.index;
        Assert.True(Rentmanager.Action_Rent(5, 24 * 3600));
        OnlineQuestManager.SetBattlePassBuyed(1);
        Buy(IapStatus.Subscription, 1);
        Buy(IapStatus.MonthlySubcription, 2);
        List<int> awards = [], messages = [];
        // Twenty hours bring both awards, 3000 each. The clock then runs 400 days ahead, past each
        // term, and comes back. At the end only 20 hours have truly gone by, so the rent of 24
        // hours, the pass and the packs must all be in force.
        foreach (var hours in new[] { 20, 400 * 24, -400 * 24, -20, 20 })
        {
            now = now.AddHours(hours);
            game.Run(1.2);
            // The count of messages has to rise when the packs seem to end, and must not fall when
            // the clock returns.
            messages.Add(UpdateProfileBehaviour.currentProfile.mi); // of the end of a pack, too
            awards.Add(Collect());
            Rentmanager.Visit();
            OnlineQuestManager.UpdateSeason();
        }
        Assert.Equal([6000, 0, 0, 0, 0], awards);
        Assert.True(messages[1] > messages[0] && messages.SequenceEqual(messages.Order()));
        Assert.Equal((ship, true, true, 40), (Rentmanager.rentedShip, OnlineQuestManager.HasPass,
            SubscriptionKeys.Of(SubscriptionState.GoldenSubscription).IsActive, MonthlySubscriptionManager.BenefitData.MaxEnergyBonus));
    }

    [Fact]
    public void A_letter_makes_a_pack_that_runs_longer_and_costs_no_award()
    {
        ItemManager.SetMaxEnergy();
        // The limit without a pack. The first pack adds 20 to it, and at the end it has to come
        // back to this value.
        var most = SyncDataUtil.MAX_ENERGY_TIME;
        Buy(IapStatus.MonthlySubcription, 1);
        Assert.Equal(most + 20, SyncDataUtil.MAX_ENERGY_TIME);
        now = now.AddDays(10);
        game.Run(1.2);
        // Counted from 0 here, while Buy counts from 1, so this is the same pack. Ten days in, the
        // letter brings the time left up to 29 whole days, and the 1000 of this day is still paid.
        MonthlySubscriptionManager.UnlockSub(0, "letter");
        Assert.Equal((29, 1000), (MonthlySubscriptionManager.TimeLeft(0).Days, Collect()));
        now = now.AddDays(30);
        Assert.Equal((0, most), (Collect(), SyncDataUtil.MAX_ENERGY_TIME));
    }

    /// <summary>
    /// With null he comes home anew for each visit. With a scene name he stays in that one all the
    /// time, and the awards must reach him there.
    /// </summary>
    [Theory, InlineData(null), InlineData("Home"), InlineData("ChoseLevel")]
    public void What_a_day_brings_comes_also_to_who_leaves_its_gift_or_the_game_open(string open)
    {
        _ = Calendar.Instance;
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        ItemManager.CountOffer();
        Buy(IapStatus.Subscription, 1);
        Buy(IapStatus.MonthlySubcription, 1);
        game.Load("Home");
        game.Run(1);
        if (open != null)
            game.Load(open);
        game.Run(1);
        // Each round is two days long. He misses the first entirely and comes on the second, so
        // one day's 4000 gold and one day's 100 credit are due, not two.
        for (var day = 1; day < 4; day++)
        {
            var (gold, credit) = (Gold, InAppManager.Credit);
            now = now.AddDays(1);
            game.Run(2); // on this one he does not come at all
            now = now.AddDays(1);
            game.Run(5);
            Assert.Equal(gold, Gold); // nobody is there to see it
            // An open question stands for a player who is busy. His input shows that he is there,
            // which brings the credit, but the awards must wait until the dialog is gone.
            DialogConfirm.Show("Buy it?");
            if (day == 2) // by keys alone
                Input.PressKey(Key.Up);
            else
                Input.Move(new(day, 0));
            game.Run(2);
            Input.ReleaseKey(Key.Up);
            Assert.Equal((gold, credit + 100), (Gold, InAppManager.Credit)); // he is in the middle of something
            DialogConfirm.Instance.Hide();
            game.Settle();
            var hasSeenGift = false;
            // Two visits check that the second brings nothing on top of what the first gave.
            for (var visit = 0; visit < 2; visit++)
            {
                if (open == null)
                    game.Load("Home");
                for (var popup = 0; popup < 8; popup++) // whatever comes, one after the other
                {
                    game.Run(1);
                    hasSeenGift |= UIDailyGiftNew.hasInstance;
                    // A shown reward is passed on. Where there is none, the popup in front is
                    // closed so that the next in line can come.
                    if (!UIRewardAll.GoOn())
                        ZELPlugins.PopupManager.Instance.SequenceHidePopup();
                }
            }
            Assert.Equal((gold + 3000 + 1000, credit + 100), (Gold, InAppManager.Credit));
            Assert.True(hasSeenGift || open != "Home");
        }
        // This time there is no input at all: loading home counts as coming, and the gift has to
        // appear.
        now = now.AddDays(1);
        game.Run(2);
        game.Load("Home");
        for (var popup = 0; popup < 8 && !UIDailyGiftNew.hasInstance; popup++)
        {
            game.Run(1);
            UIRewardAll.GoOn();
        }
        Assert.True(UIDailyGiftNew.hasInstance);
    }

    /// <summary>Home, until the next morning.</summary>
    void LeaveOverNight(DateTime evening)
    {
        now = evening;
        _ = Calendar.Instance;
        game.Load("Home");
        game.Run(1);
        UIDailyGiftNew.ShowPopupInapp();
        game.Settle();
        now = now.AddHours(9);
    }

    [Fact]
    public void A_present_that_comes_at_night_waits_for_the_player()
    {
        LeaveOverNight(new(2026, 12, 31, 23, 50, 0));
        game.Run(9);
        // The present has arrived during the night but is held back, as there was no input.
        Assert.NotNull(FirebaseManager.award);
        // The first movement brings the gift of the day, and the present is shown only once that
        // is closed.
        Input.Move(new(1, 0));
        Assert.True(game.RunUntil(static () => UIDailyGiftNew.hasInstance, 9));
        ZELPlugins.PopupManager.Instance.SequenceHidePopup();
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 2));
    }

    [Fact]
    public void The_gift_of_the_day_comes_before_its_message()
    {
        LeaveOverNight(new(2027, 4, 11, 23, 50, 0));
        game.Run(5.6); // home looks for messages each second: in a moment
        Assert.NotNull(GAMESTATE.Mes);
        // The message is already waiting when the player returns. The gift must come up alone,
        // with no message over it.
        Input.Move(new(1, 0));
        game.Run(3);
        Assert.Equal((true, false), (UIDailyGiftNew.hasInstance, UIDialogMessage.hasInstance));
    }

    [Fact]
    public void A_page_of_cards_that_is_open_all_the_time_costs_no_day()
    {
        SubscribeAtHome();
        CardPage.Show(Shelf.Solo);
        now = now.AddDays(1);
        game.Run(5);
        // Read after the day has begun but before any input, so the 1000 can be put down to the
        // movement. The page stays open meanwhile.
        var gold = Gold;
        Input.Move(new(1, 0));
        game.Run(1);
        Assert.Equal((gold + 1000, true), (Gold, CardPage.IsOpen));
    }

    [Fact]
    public void Nor_does_a_popup_to_which_all_battles_lead_back()
    {
        SubscribeAtHome();
        UIMissions.Show();
        now = now.AddDays(1);
        game.Run(2);
        var gold = Gold;
        Input.Move(new(1, 0));
        game.Run(1);
        // The missions popup holds the award back even though the player is there.
        Assert.Equal(gold, Gold);
        // Going into a battle and back to home is the way out: the popup opens again on return,
        // and this time the award is paid nonetheless.
        WaitScene.LoadScene("Level");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Level", 5));
        WaitScene.LoadScene("Home");
        Assert.True(game.RunUntil(static () => Scenes.Current == "Home" && UIMissions.hasInstance, 5));
        game.Run(1);
        Assert.Equal(gold + 1000, Gold);
    }

    [Fact]
    public void A_day_that_a_clock_began_too_early_still_gives_to_who_is_there_then()
    {
        SubscribeAtHome();
        var gold = Gold;
        // The next day begins with nobody there, the clock goes back and he comes, then the day
        // begins again. He must get nothing for the day he had already been paid for, and the
        // early start must not use up the award of the next.
        foreach (var days in new[] { 1, -1, 1 }) // and nobody there
        {
            now = now.AddDays(days);
            game.Run(2);
            if (days < 0)
                Come();
            // The step is part of both tuples, so a failure shows at which one it happened.
            Assert.Equal((days, gold), (days, Gold));
        }
        Come();
        Assert.Equal(gold + 1000, Gold);

        void Come()
        {
            // Moved relative to where the pointer is, so that each call is a real movement and
            // counts as presence.
            Input.Move(Input.Pointer + new Vector2(0.1f, 0));
            game.Run(3);
            ZELPlugins.PopupManager.Instance.HideAllPopup(null); // the gift of the day
            game.Settle();
        }
    }

    [Fact]
    public void One_that_has_paid_today_keeps_no_other_from_it()
    {
        Buy(IapStatus.Subscription, 2);
        now = now.AddDays(1);
        game.Run(1.2);
        // Buying this one pays its first award at once, on a day when the crystal one is still
        // due.
        Buy(IapStatus.Subscription, 1);
        var before = DecodeData.Get(GAMESTATE.CRYSTAl);
        UIRewardAll.isAllowShowSub = true;
        UIRewardAll.ShowRewardSubscription();
        // The second call must add nothing: 5 crystals come once. Of thirty days the crystal one
        // has used two, today and the day of purchase, and the golden one has used one.
        UIRewardAll.ShowRewardSubscription();
        Assert.Equal((before + 5, 28, 29),
            (DecodeData.Get(GAMESTATE.CRYSTAl), SubscriptionKeys.Of(SubscriptionState.CrystalSubcription).DaysLeft,
                SubscriptionKeys.Of(SubscriptionState.GoldenSubscription).DaysLeft));
    }

    [Fact]
    public void On_a_Wednesday_a_skin_costs_no_stones()
    {
        // The player owns ship 3, whose skin is the one on offer the next day.
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(3), 1);
        Rentmanager.Visit();
        game.Run(1);
        Assert.False(Rentmanager.IsLiveOpsOn);
        now = now.AddHours(1); // Wednesday
        Rentmanager.Visit();
        game.Run(1);
        game.Load("Home");
        game.Run(0.1);
        Assert.Equal("Ship skin", CardStart.instance.offers.caption.Text); // its own name would be too small to read
        // Exactly the price, so nothing is left after the purchase and any further charge would
        // show.
        DecodeData.Set(GAMESTATE.CRYSTAl, Rentmanager.currentLiveOps.price);
        UILiveOps.Show();
        game.Settle();
        UILiveOps.Instance.BuyLiveOps();
        game.Settle();
        DialogConfirm.Instance.OnClickYes();
        game.Settle();
        Assert.Equal((true, 0, false), (Inventory.GetUnlockShipSkin(3, 1), DecodeData.Get(GAMESTATE.CRYSTAl), Rentmanager.IsLiveOpsOn));
    }

    [Fact]
    public void What_a_day_offers_stays_whichever_other_ship_he_gets()
    {
        for (var ship = 2; ship <= 4; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        now = now.AddHours(1); // Wednesday
        var skin = Offered(static () => Rentmanager.currentLiveOps.id);
        // A further ship widens what could be offered, but the skin of this day must not change
        // with it.
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(5), 1);
        Assert.Equal(skin, Offered(static () => Rentmanager.currentLiveOps.id));
        now = now.AddDays(3);
        var rent = Offered(static () => Rentmanager.offer.index);
        // Gives him a ship other than the one offered, as owning that one would be a different
        // case.
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(rent == 6 ? 7 : 6), 1);
        Assert.Equal(rent, Offered(static () => Rentmanager.offer.index));

        // Takes a delegate because the value may be read only after the visit has had its answer.
        int Offered(Func<int> what)
        {
            Rentmanager.Visit();
            game.Run(1);
            return what();
        }
    }

    [Fact]
    public void Packs_that_run_add_up()
    {
        Buy(IapStatus.MonthlySubcription, 1);
        Assert.Equal((20, false, false),
            (MonthlySubscriptionManager.BenefitData.MaxEnergyBonus, ItemManager.IsAdFree, MonthlySubscriptionManager.BenefitData.AutoRechargePilotEnergy));
        Buy(IapStatus.MonthlySubcription, 3);
        var both = MonthlySubscriptionManager.BenefitData;
        Assert.Equal((80, 3, true), (both.MaxEnergyBonus, both.SurvivalTurnBonus, ItemManager.IsAdFree));
        // The bonuses are fractions, so they are compared as rounded tenths: 1.4 for gold and 1.1
        // for points.
        Assert.Equal((14, 11), ((int)MathF.Round(both.GoldBonus * 10), (int)MathF.Round(both.PvpPointBonus * 10)));
        UIMonthlySubscription.Show(null);
        game.Settle();
        Assert.Equal(1, Scenes.Find<OfferPages>().pages.Page); // the one that he lacks
    }

    [Fact]
    public void What_a_store_renews_pays_each_day_while_its_term_runs()
    {
        void Report(int days, bool? isExpired = false) =>
            HandleSubscriptions.ReceiveSubscriptionProduct(new() { product = "Subgold6m", begin = now, end = now.AddDays(days), isExpired = isExpired },
                buyItem: false, "t");

        Report(2);
        // The same report again on the same day must not pay again, so the gold is 4000 and not
        // 8000.
        Report(2); // at each start
        Assert.Equal((4000, 1), (Gold, WKEncryptedData.GetInt("Golden_Subscription")));
        now = now.AddDays(1);
        UIRewardAll.ShowNewSub(1);
        Assert.Equal(8000, Gold);
        // Three days after the report its term of two days is over: nothing is paid and the flag
        // goes off.
        now = now.AddDays(2);
        UIRewardAll.ShowNewSub(1);
        Assert.Equal((8000, 0), (Gold, WKEncryptedData.GetInt("Golden_Subscription")));
        // The end lies thirty days ahead, but the store calls it expired, and that decides.
        Report(30, isExpired: true);
        Assert.Equal((8000, 0), (Gold, WKEncryptedData.GetInt("Golden_Subscription")));
    }

    [Theory]
    [InlineData(false), InlineData(true)]
    public void A_rented_ship_goes_back_unless_it_was_bought_meanwhile(bool isBought)
    {
        now = new(2027, 1, 9, 12, 0, 0); // a Saturday
        DecodeData.Set(GAMESTATE.CRYSTAl, 5);
        Rentmanager.Visit();
        game.Step(2);
        var ship = Rentmanager.offer.index;
        Assert.True(Rentmanager.Action_Rent(5, 3600));
        Assert.False(Rentmanager.Action_Rent(0, 3600)); // one at a time
        // The ship can be flown although it is not owned, and the 5 crystals are spent once in
        // spite of the second try.
        Assert.Equal((0, ship, false, true),
            (DecodeData.Get(GAMESTATE.CRYSTAl), Rentmanager.rentedShip, ItemManager.OwnsShip(ship), UIChooseSpaceship.IsReady(ship)));
        game.Restart();
        // The restart needs the clocks and the server set again, or the rent would be judged by
        // another time.
        Start();
        Assert.Equal((ship, 14), (Rentmanager.rentedShip, DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship)));
        if (isBought)
            Buy(IapStatus.UnLock, ship);
        // A minute is far within the hour, so there it is the purchase that ends the rent.
        // Otherwise 61 minutes run it out. The lent strength of 14 goes in both cases.
        now += TimeSpan.FromMinutes(isBought ? 1 : 61);
        Rentmanager.Visit();
        Assert.Equal((0, isBought, 0), (Rentmanager.rentedShip, ItemManager.OwnsShip(ship), DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship)));
    }

    [Fact]
    public void A_rented_ship_flies_the_battle_for_which_it_was_chosen_in_time_and_none_after_that()
    {
        now = new(2027, 1, 9, 12, 0, 0); // a Saturday
        DecodeData.Set(GAMESTATE.CRYSTAl, 5);
        Rentmanager.Visit();
        game.Step(2);
        var ship = Rentmanager.offer.index;
        Assert.True(Rentmanager.Action_Rent(5, 3600));
        // Ships are counted from 0 here and from 1 in the rent, hence one less.
        ItemManager.startShip = ship - 1;
        now += TimeSpan.FromMinutes(61);
        Rentmanager.Look(); // over the preparation
        // The hour is over, but the ship is still chosen for a battle, so it keeps its lent
        // strength.
        Assert.Equal(14, DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship));
        UIChooseSpaceship.Record();
        ItemManager.startShip = 0; // it flies
        // The choice comes back after the battle, but the look that follows must end the rent and
        // put the first ship in its place.
        UIChooseSpaceship.Restore(); // for the next one, over the result
        Rentmanager.Look();
        Assert.Equal((0, 0), (ItemManager.startShip, Rentmanager.rentedShip));
    }

    [Theory]
    [InlineData("for gold"), InlineData("for credit"), InlineData("in a battle")]
    public void A_rented_ship_shows_the_strength_that_it_has_as_soon_as_it_is_the_players(string how)
    {
        now = new(2027, 1, 9, 12, 0, 0); // a Saturday
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        DecodeData.Set(GAMESTATE.GOLD, 1_000_000);
        DecodeData.Set(GAMESTATE.CRYSTAl, 1000);
        Rentmanager.Visit();
        game.Step(2);
        var ship = Rentmanager.offer.index;
        // The ships before the lent one are given to him, so that it is the next to be had in the
        // hangar.
        for (var other = 1; other < ship; other++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(other), 1);
        Assert.True(Rentmanager.Action_Rent(5, 3600));
        if (how == "in a battle")
        {
            game.Load("Level");
            game.Run(1);
            // Bought before the hangar is loaded, while the other two ways change the owner with
            // the hangar already on the screen.
            Buy(IapStatus.UnLock, ship);
        }
        game.Load("Upgrade");
        game.Run(0.3);
        var hangar = IconPickUpgrade.instance;
        hangar.HandClickSpaceship(ship);
        if (how == "for credit")
        {
            Buy(IapStatus.UnLock, ship); // in the shop, over the hangar
            game.Step(2);
        }
        else if (how == "for gold")
        {
            game.Press(hangar.upgradeUnlock.button);
            game.Press(DialogConfirm.Instance.YesButton);
        }
        // The display must fall from the lent 14 to the 0 that his own ship has, without leaving
        // the hangar.
        Assert.Equal((true, 0, "0/30"), (ItemManager.OwnsShip(ship), DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + ship), hangar.upgradePower.stat.value.Text));
    }
}
