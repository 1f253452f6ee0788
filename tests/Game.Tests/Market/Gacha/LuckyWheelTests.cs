/*
 * Plays the lucky wheel, the wheel of the day, the event's wheel and the one for ship 8, and
 * checks prices, waiting times, daily limits and prizes. Page tests go through Open, click or
 * press a button, look at the stored amounts while the wheel still turns, and call Finish before
 * the next turn. Others call Turn on a wheel object, which draws and grants without a page and
 * gives null when no turn is to be had. Amounts live in static game state, so a test sets what it
 * depends on before it opens the page or makes the wheel.
 */
namespace Torvane.Tests;

/// <summary>The wheels: a turn is paid, drawn and granted before anything moves, and no way of leaving costs or doubles a prize.</summary>
public sealed class LuckyWheelTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The clock's lambda reads this field at each call, so a test moves time by assigning it;
    /// frames do not change it. After game.Restart the tests set the clock anew.
    /// </summary>
    DateTime now = new(2026, 3, 4, 12, 0, 0);

    public LuckyWheelTests()
    {
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        ItemManager.UpdateNumBoom(true);
    }

    public void Dispose() => game.Dispose();

    static int Gold => DecodeData.Get(GAMESTATE.GOLD);
    static int Tickets => WKEncryptedData.GetInt("NumSpin");

    SpinController Open()
    {
        SpinController.Show();
        game.Settle();
        game.Run(2);
        return SpinController.Instance;
    }

    /// <summary>
    /// Lets a turn run out and its reward be dismissed. 6.5 is enough for a wheel that nobody
    /// hurries, and the two GoOn calls take the reward window through to its end; a click made
    /// earlier would only hurry the wheel.
    /// </summary>
    void Finish()
    {
        game.Run(6.5);
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        game.Run(1);
    }

    [Fact]
    public void An_hour_lies_between_two_videos_for_the_wheel_of_the_day()
    {
        Open();
        var wheel = new UINewSpin();
        PriceButton main = new(""), side = new("");
        wheel.TurnAside();
        game.Watch();
        Finish();
        // The minutes add up, since now is moved on in each pass: the button is looked at after 0,
        // 58 and 60 minutes.
        foreach (var (minutes, isOpen) in new[] { (0, false), (58, false), (2, true) })
        {
            now = now.AddMinutes(minutes);
            wheel.Show(main, side);
            Assert.Equal(isOpen, side.Interactable);
        }
    }

    [Fact]
    public void A_free_turn_is_the_players_before_the_wheel_moves()
    {
        NewQuestManager.isGoSpin = true; // a reminder has sent him
        var page = Open();
        Assert.False(NewQuestManager.isGoSpin);
        game.Press(page.main);
        Assert.Equal((1, 3600, true), (ItemManager.numBoom, ItemManager.secFreeSpin, page.wheel.IsTurning)); // the first one is lucky
        // Neither this click nor the back press may start a second turn or close the page, so the
        // count below is still 1.
        page.ClickMain();
        game.PressBack(); // only hurries it
        game.Run(1.6);
        Assert.Equal((1, true, true), (ItemManager.numBoom, UIRewardAll.IsShowing(), SpinController.hasInstance));
    }

    [Theory, InlineData(59, false), InlineData(61, true)]
    public void The_next_free_turn_comes_while_the_game_is_closed(int minutes, bool isFree)
    {
        Assert.NotNull(new LuckySpin().Turn());
        // The wait is 3600 seconds, so 59 minutes are too few and 61 enough, and UpdateData has to
        // take off the time in which no game was running.
        game.Restart();
        (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now.AddMinutes(minutes));
        ItemManager.UpdateData();
        Assert.Equal(isFree, LuckySpin.IsFree);
    }

    [Theory, InlineData(59, false), InlineData(61, true)]
    public void The_next_free_turn_comes_while_the_window_is_put_aside(int minutes, bool isFree)
    {
        new SceneObject("Items") { new ItemManager() }.Place();
        // Gives the placed ItemManager frames before the jump. Afterwards it must take the whole
        // gap from the clock, because the few frames that follow could never add up to an hour.
        game.Run(1);
        Assert.NotNull(new LuckySpin().Turn());
        now = now.AddMinutes(minutes); // and no frames pass
        game.Run(2);
        Assert.Equal(isFree, LuckySpin.IsFree);
    }

    [Fact]
    public void Enter_takes_free_turns_and_pays_for_none()
    {
        DecodeData.Set(GAMESTATE.GOLD, 50_000);
        Videos.UseUp();
        var page = Open();
        PressEnter();
        Assert.True(page.wheel.IsTurning);
        PressEnter(); // hurries it
        game.Run(2);
        Assert.True(UIRewardAll.IsShowing());
        Finish();
        // Read only after Finish, as the prize may itself be gold. The 50,000 from the start would
        // pay for another turn, so an unchanged sum shows that Enter did not buy one.
        var gold = Gold;
        PressEnter();
        Assert.Equal((gold, false), (Gold, page.wheel.IsTurning));

        void PressEnter()
        {
            Input.PressKey(Key.Enter);
            Input.ReleaseKey(Key.Enter);
            game.Step(3);
        }
    }

    [Fact]
    public void What_a_free_turn_brings_may_come_once_more_for_a_video()
    {
        // At 100 percent the offer to double is certain to appear, and the test doesn't hang on
        // chance. The first turn brings one bomb, the video the same again.
        ItemManager.rate_Spin_X2Reward = 100;
        game.Press(Open().main);
        game.Run(8);
        game.Press(UIRewardAll.Instance.btnVideoX2);
        game.Watch();
        game.Run(1);
        Assert.Equal(2, ItemManager.numBoom);
    }

    [Fact]
    public void No_tab_leads_away_while_something_is_drawn()
    {
        ItemManager.AddNormalChest(1, CollectChest.IAP, "", TransactionSource.IAP);
        UIChestController.Show();
        game.Settle();
        game.Press(UIChestController.Instance.main);
        // The chest is still being opened, so this press must not lead to the wheel. The same tab
        // works further down, once the two GoOn calls have ended the opening.
        game.Press(Tab(UIChestController.Instance, 1));
        game.Run(1);
        Assert.False(SpinController.hasInstance);
        UIChestController.Instance.opening.GoOn();
        UIChestController.Instance.opening.GoOn();

        game.Press(Tab(UIChestController.Instance, 1));
        game.Settle();
        game.Run(2);
        Assert.Equal((true, false), (SpinController.hasInstance, UIChestController.hasInstance));
        game.Press(SpinController.Instance.main);
        game.Press(Tab(SpinController.Instance, 2)); // only hurries the wheel
        game.Run(0.3);
        Assert.Equal((true, false), (SpinController.Instance.wheel.IsTurning, MatrixController.hasInstance));

        static Button Tab(Component page, int tab) => page.Host.InChildren<FootBar>().buttons[tab];
    }

    [Fact]
    public void The_wallet_does_not_tell_what_the_wheel_will_bring()
    {
        DecodeData.Set(GAMESTATE.GOLD, 500);
        var page = Open();
        GoldInapp.Hold(true);
        GoldInapp.UpdateGold(5000, CollectGold.Spin, PVPType.PvP1vs1);
        Assert.Equal(500, GoldInapp.Instance.goldPill.Value);
        // The hold is still on when the page is destroyed, and UpdateUI has to get through without
        // it. The stored gold was 500 + 5000 all along; only the pill kept it back.
        page.Host.DestroyNow();
        GoldInapp.UpdateUI();
        Assert.Equal(5500, Gold);
    }

    [Fact]
    public void Gold_and_tickets_share_the_turns_of_a_day()
    {
        Videos.UseUp();
        DecodeData.Set(GAMESTATE.GOLD, 3100);
        // With a wait still running there is no free turn, so the main button has to charge gold.
        ItemManager.secFreeSpin = 100;
        WKEncryptedData.SetInt("NumSpin", 3);
        WKEncryptedData.SetInt(GAMESTATE.SPIN_REMAIN_TODAY, 2);
        var page = Open();
        Assert.Equal(4, Tickets); // with that of the day
        page.choice.Selected = 0;
        var before = Gold;
        page.ClickMain();
        Assert.True(page.wheel.IsTurning);
        // The price is 3,000 and the prize is already granted, so the bounds allow for anything
        // from no gold to 10,000.
        Assert.InRange(Gold, before - 3000, before + 7000);
        Finish();
        page.ClickSide();
        Assert.Equal((3, 0), (Tickets, ItemManager.GetSpinRemainToday()));
        Finish();
        // Three tickets are left, so it is the spent daily count, not a lack of tickets, that must
        // stop this turn.
        page.ClickSide();
        page.ClickMain();
        Assert.Equal((3, 0, false), (Tickets, ItemManager.GetSpinRemainToday(), page.wheel.IsTurning));
        page.Hide();
        game.Settle();
        Open();
        Assert.Equal(3, Tickets);
    }

    [Fact]
    public void The_event_wheel_gives_three_turns_each_dearer()
    {
        DecodeData.Set(GAMESTATE.CRYSTAl, 1000);
        (ItemManager.isSpinEvent, ItemManager.timeSpinEvent, ItemManager.spinEventSeason) = (true, 1000, 2);
        var page = Open();
        SpinController.OpenEvent();
        // The turns cost 10, 20 and 30 crystals: 1000 - 10 = 990, then 970, then 940.
        foreach (var left in new[] { 990, 970, 940 })
        {
            page.ClickMain();
            Assert.Equal(left, DecodeData.Get(GAMESTATE.CRYSTAl));
            Finish();
        }
        page.ClickMain(); // the lucky wheel is back
        Assert.Equal(940, DecodeData.Get(GAMESTATE.CRYSTAl));

        ItemManager.SetConsumeEnergySpin(120);
        UISpinEventDetail.Show();
        UISpinEventDetail.Instance.ClickClaim();
        UISpinEventDetail.Instance.ClickClaim();
        Assert.Equal(2, ItemManager.GetNumSpinEvent());
    }

    /// <summary>
    /// From 50 crystals on, each adds 0.05 percent, up to 25: 300 give 15, while 9000 would give
    /// 450 and are held at 25. Below 50 the ship can't be won at all.
    /// </summary>
    [Theory]
    [InlineData(49, 0), InlineData(50, 2.5), InlineData(300, 15), InlineData(9000, 25)]
    public void Crystals_make_ship_8_likelier(int crystals, double percent)
    {
        DecodeData.Set(GAMESTATE.CRYSTAl, crystals);
        Assert.Equal(percent, 100 * new SpinNewSpaceShip().Prizes[0].Share, 3);
        // Enough turns to make a miss unlikely even at the smallest chance: 0.975 to the power of
        // 400 is about 0.00004. The loop ends early once the ship is won and the wheel is gone.
        WKEncryptedData.SetInt("CoutSpinS8", 400);
        for (var i = 0; i < 400 && SpinNewSpaceShip.IsThere; i++)
            _ = new SpinNewSpaceShip().Turn();
        Assert.Equal(percent > 0, ItemManager.OwnsShip(8));
        // One turn is put in store so that a null below can only come from owning the ship, not
        // from having no turn left.
        WKEncryptedData.SetInt("CoutSpinS8", 1);
        Assert.Equal(percent > 0, new SpinNewSpaceShip().Turn() == null); // nobody needs it twice
    }

    [Fact]
    public void With_the_ship_its_wheel_goes_and_turns_that_are_left_are_paid_back()
    {
        const int Price = 3_000;
        // 500 crystals give the highest chance, 25 percent, which keeps the loop below short.
        DecodeData.Set(GAMESTATE.CRYSTAl, 500);
        DecodeData.Set(GAMESTATE.GOLD, 1_000_000);
        var page = Open();
        page.choice.buttons[2].Clicked();
        page.ClickSide(); // one that he will not need
        var gold = 0;
        while (SpinNewSpaceShip.IsThere)
        {
            page.ClickSide();
            // Taken after this pass has bought its turn and before it is used, so at the end only
            // the refund of the one spare turn may lie on top.
            gold = Gold;
            game.Press(page.main);
            game.Run(1);
            Assert.Same(page, SpinController.Instance); // it does not tell before the wheel has stopped
            Finish();
            if (DialogConfirm.hasInstance)
                game.PressBack();
        }
        Assert.Equal((gold + Price, 2), (Gold, SpinController.Instance.choice.buttons.Count));

        SpinController.Instance.Hide();
        game.Settle();
        WKEncryptedData.SetInt("CoutSpinS8", 2); // the ship has come from elsewhere
        Open();
        // Two stored turns are paid back on opening, 2 * 3,000 on top of the 3,000 from before,
        // and their count goes to zero so that they can't be paid twice.
        Assert.Equal((gold + 3 * Price, 0), (Gold, WKEncryptedData.GetInt("CoutSpinS8")));
    }

    /// <summary>For beginners, players and strong pilots, also while the spin event is on, and on some VIP levels.</summary>
    [Fact]
    public void Each_wheel_gives_what_lies_on_it()
    {
        string[] counted = ["NumSpin", "SPIN_REMAIN_TODAY", "SecFreeSpinNew3", "timesRollLuckySpin", "NewbieEvent_LastDayProgressSpin", "TOTAL_CRYSTAL_SPEND", "TRVKGifts_TotalCrystal"];
        List<string> found = [];
        (ItemManager.timeSpinEvent, ItemManager.spinEventSeason) = (1000, 2);
        Stored.Once(GAMESTATE.FIRST_SPIN_EVENT, static () => { }); // the first turn of each is a lucky one
        foreach (var key in new[] { "FisrtSpinHomeStone", "FisrtSpinHomeGold", "FisrtSpinHomeBomb" })
            Stored.Once(key, static () => { });
        foreach (var (player, level, power) in new[] { ("a beginner", 5, 0), ("a player", 30, 0), ("a strong pilot", 30, 300_000) })
            foreach (var isEvent in new[] { false, true })
            {
                (ItemManager.combatPower, ItemManager.isSpinEvent) = (power, isEvent);
                DecodeData.Set(GAMESTATE.LEVEL, level);
                found.AddRange(Turn($"Lucky wheel, {player}{(isEvent ? ", event" : "")}", static () => new LuckySpin()));
            }
        found.AddRange(Turn("The event's wheel", static () => new SpinEvent()));
        foreach (var vip in new[] { 0, 7, 15 })
        {
            ItemManager.vip = vip;
            found.AddRange(Turn($"Wheel of the day, VIP {vip}", static () => new UINewSpin()));
        }
        Kept.Check("Wheels", "Prizes", found);

        // Draws until each place on the wheel has come up once and lists what each brought. It
        // takes a factory because wheels are made anew for each draw, under the level, power,
        // event and VIP set by the caller at that moment.
        IEnumerable<string> Turn(string name, Func<LuckyWheel> make)
        {
            var prizes = make().Prizes;
            Assert.Equal(1, prizes.Sum(static prize => prize.Share), 3);
            SortedDictionary<int, string> won = [];
            // Fixed seeds make the draws repeatable. A prize that seeds 1 to 399 never reach
            // leaves won too short and fails the count below.
            for (var seed = 1; won.Count < prizes.Length && seed < 400; seed++)
            {
                Rand.Seed(seed);
                // Puts back what earlier draws may have used up, so that a turn can be had for
                // each seed; if one were refused, Value would throw.
                ItemManager.secFreeSpin = 0;
                ItemManager.SetSpinRemainToday(0);
                DecodeData.Set(GAMESTATE.CRYSTAl, 10);
                WKEncryptedData.SetInt("NumSpin", 1);
                WheelTurn turn = default;
                var change = Deed.Change(() => turn = make().Turn().Value, counted);
                // Turns the wheel's angle back into an index. With 8 prizes, 90 degrees give 2 + 8
                // = 10, so place 2; -45 give -1 + 8 = 7; 350 round up to 16 and so to place 0.
                // Adding the length keeps angles down to -360 from giving a negative index.
                var place = (int)MathF.Round(turn.Degrees * prizes.Length / 360 + prizes.Length) % prizes.Length;
                // Only the first draw of a place is kept, and the dictionary sorts by place, so
                // the list doesn't depend on the order in which prizes came up.
                won.TryAdd(place, $"    [{prizes[place].Icon.Path.Split('/')[^1]}] {prizes[place].Amount} → {change}");
            }
            Assert.Equal(prizes.Length, won.Count);
            return won.Values.Prepend(name);
        }
    }
}
