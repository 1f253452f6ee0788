/*
 * Plays the tide through its own screens and services and compares what was paid, won and shown.
 * Begin answers for the server and ties the machine's clock to the field now and to the time of
 * the frames; the constructor calls it, and after each restart both Begin and Open are needed
 * again. Open goes through Home to the event with a player of level 40. A test that moves time
 * under a running game replaces Elapsed, mostly along with now. The tests that kill the program
 * press a button for ten, stop some frames later and accept all of the deal or nothing of it.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What is drawn, bought and won in the tide: paid once, given once, also where the program is killed in between.</summary>
public sealed class TideRewardTests : IDisposable
{
    readonly TestGame game = new();
    /// <summary>
    /// The tide is open at this moment. The tests further down show it paying its awards fourteen
    /// days later and closed seventeen days later.
    /// </summary>
    DateTime now = new(2027, 1, 18, 10, 0, 0, DateTimeKind.Utc);

    public TideRewardTests() => Begin();

    public void Dispose() => game.Dispose();

    void Begin()
    {
        Web.Server = LocalWorld.Answer;
        MachineClock.Offset = static () => TimeSpan.Zero;
        // Reads the field each time, so a new now counts at once. Elapsed knows only the frames,
        // which is why a jump under a running game needs an Elapsed of its own.
        MachineClock.UtcNow = () => now.AddSeconds(Time.Real);
        MachineClock.Elapsed = static () => Time.Real;
    }

    /// <summary>
    /// Home comes first, and whatever pops up there is closed, so that nothing covers the event.
    /// The tide's state follows the clock, so a test that needs another day sets now before this.
    /// </summary>
    void Open()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        game.Load("Home");
        game.Run(2);
        game.CloseAll();
        game.Load("Event");
        game.Run(2);
    }

    [Fact]
    public void Each_table_is_whole()
    {
        // The rates are floats, so their sum is compared to three decimals.
        Assert.Equal(100, GachaConfig.instance.REWARD_RATES.Sum(), 3);
        Assert.Equal(21, GachaConfig.instance.REWARDS.Length);
        // RANDOM_PILOT is left out of the question whether a prize can be granted as it is.
        Assert.All(GachaConfig.instance.REWARDS.Where(static kind => kind != RANDOM_PILOT),
            static kind => Assert.True(RewardAllManager.CanGrant(kind), $"{kind}"));
        Assert.Equal(20, HalloweenPassManager.rewardData.Length);
    }

    [Fact]
    public void The_best_players_open_without_a_network_too()
    {
        Open();
        // The server fails only after Open, so the event itself has loaded and the board alone
        // meets the failure.
        Web.Server = static _ => WebReply.Failed("a test");
        UITideBoard.Show();
        game.Run(3);
        Assert.True(UITideBoard.hasInstance);
    }

    /// <summary>With each tide it is built anew.</summary>
    [Fact]
    public void The_ship_of_the_tide_grows_with_it_and_is_flown_by_who_likes_it()
    {
        Open();
        Assert.Equal((0, false), (UITideShip.Level, UITideShip.IsNew));
        // Nine levels of the tide make the ship level 2. It counts as new until its window has
        // been shown.
        DecodeData.Set("Level" + GAMESTATE.version, 9);
        Manager.Refresh();
        Assert.Equal((2, true), (UITideShip.Level, UITideShip.IsNew));
        UITideShip.Show();
        game.Settle();
        Assert.False(UITideShip.IsNew);
        game.Press(UITideShip.Instance.btnFly);
        game.Settle();
        Manager.Instance.StartEventGame();
        Assert.True(game.RunUntil(static () => Player.Instance is { eventShipCtrl.shipLevel: 2 }, 20));
        // A higher version is another tide, whose levels are kept under another key; Take then has
        // to set the ship back to 0.
        GAMESTATE.version++;
        UITideShip.Take();
        Assert.Equal(0, DecodeData.Get("EventShipLevel"));
    }

    [Fact]
    public void Who_has_seen_the_subscription_is_reminded_of_it_once_after_a_battle()
    {
        Open();
        UISubEvent.Show();
        game.Settle();
        // Seeing the offer once and leaving it is what makes the reminder due after the next
        // battle.
        UISubEvent.Instance.Hide();
        game.Settle();
        Manager.Instance.StartEventGame();
        Assert.True(game.RunUntil(static () => BattleMode.Current is EventMode, 20));
        game.Run(3);
        GameManager.Instance.ShowWin();
        game.Run(3);
        Assert.True(FloatAdManager.Instance.btnSubEvent.Host.ActiveSelf);
        game.Press(FloatAdManager.Instance.btnSubEvent);
        game.Settle();
        // Pressing the reminder opens the offer and takes the button away, so it can't remind him
        // again.
        Assert.Equal((false, true), (FloatAdManager.Instance.btnSubEvent.Host.ActiveSelf, UISubEvent.hasInstance));
        Assert.Equal(2, ItemManager.GetShowSubOnetime(GAMESTATE.SUB_BIG_EVENT));
    }

    /// <summary>
    /// The numbers are frames between the press and the kill, so that it falls before, while and
    /// after the roll is written down.
    /// </summary>
    [Theory]
    [InlineData(0), InlineData(1), InlineData(3), InlineData(8), InlineData(20), InlineData(200)]
    public void A_roll_of_which_the_program_is_killed_is_paid_once_and_won_once(int framesUntilKilled)
    {
        Open();
        ItemManager.SetEventCoin(1000, default, default, "");
        game.Restart(); // they are on the disk by now
        Begin();
        Open();
        Manager.Instance.place.Turn(Manager.Board);
        game.Run(1.5);
        PressTenAndDie(framesUntilKilled);
        // Time enough for the game to finish whatever it takes up again after the kill.
        game.Run(12);
        // Ten rolls cost 500. Either nothing has happened or all of it has; (500, 0) would be paid
        // and not won, (1000, 10) won and not paid.
        Assert.Contains((ItemManager.GetEventCoin(), BigEventMatrix.GetTotalMatrixRun()), new[] { (1000, 0), (500, 10) });
    }

    [Fact]
    public void A_second_press_ends_the_show_of_ten_rolls_and_pays_for_no_more()
    {
        Open();
        ItemManager.SetEventCoin(1000, default, default, "");
        Manager.Instance.place.Turn(Manager.Board);
        game.Run(1.5);
        PressTen();
        game.Run(2);
        // Comes while the ten rolls are still being shown. The rewards must then be there within a
        // second, and the balance of 500 with 10 rolls shows that no second ten was bought.
        PressTen();
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 1));
        Assert.Equal((500, 10), (ItemManager.GetEventCoin(), BigEventMatrix.GetTotalMatrixRun()));
    }

    /// <summary>Epic chests take five hits. Who presses a tab meanwhile misses nothing.</summary>
    [Fact]
    public void Hits_that_complete_nothing_are_shown_as_pieces()
    {
        Open();
        ItemManager.SetEventCoin(1000, default, default, "");
        Manager.Instance.place.Turn(Manager.Board);
        game.Run(1.5);
        // Steers each roll to slot 4 until it is set back to -1 below; it is static and would
        // otherwise reach the tests that follow.
        BigEventMatrix.slotCheated = 4;
        PressTen();
        game.Run(2);
        // The tab is left and the screen refreshed in the middle of the show, which must not lose
        // the rewards.
        Manager.Instance.place.Turn(Manager.Voyage);
        Manager.Refresh();
        game.Run(12);
        BigEventMatrix.slotCheated = -1;
        // Of ten hits the fifth and the tenth complete a chest. These are the 2 whole ones; the
        // other 8 are shown as pieces.
        Assert.Equal([(EPIC_CHEST, 8, true), (EPIC_CHEST, 2, false)], Shown());
    }

    [Fact]
    public void The_rare_slot_gives_its_look_at_the_next_roll_once_a_sale_look_has_completed_it()
    {
        Open();
        ItemManager.SetEventCoin(1000, default, default, "");
        // The progress of the rare slot and the bought skin are both there before the roll, and
        // nothing has joined them yet. The next roll, steered to slot 2, has to notice it and
        // unlock skin 4 of ship 13.
        ItemManager.SetSlotEventProgress(26, BigEventMatrix.Special);
        Inventory.SetUnlockShipSkin("63", 1, SkinUnlockType.Event, "");
        Manager.Instance.place.Turn(Manager.Board);
        game.Run(1.5);
        BigEventMatrix.slotCheated = 2;
        PressTen();
        game.Run(14);
        BigEventMatrix.slotCheated = -1;
        Assert.True(Inventory.GetUnlockShipSkin(13, 4));
    }

    [Fact]
    public void A_chest_with_a_piece_of_the_rare_look_shows_it()
    {
        Open();
        // Thirty rolls of this tide are written down without being made, which puts the chest
        // within reach.
        DecodeData.Set(GAMESTATE.BIG_EVENT_MATRIX + GAMESTATE.version, 30);
        Manager.Instance.place.Turn(Manager.Board);
        game.Run(1);
        Scenes.FindAll<UIProgress>().Single().OnChestClicked(1);
        game.Run(2);
        Assert.Equal([(SKIN_SHIP_134, 1, true)], Shown());
    }

    /// <summary>
    /// The rewards are read from the open window when the result is gone through, so it must be
    /// compared while that window is still there. The last value tells whether the reward is shown
    /// as a piece.
    /// </summary>
    static IEnumerable<(TypeRewardAll, int, bool)> Shown() =>
        UIRewardAll.Instance.itemReward.Select(static reward => (reward.Kind, reward.Amount, reward.piece.Active));

    [Fact]
    public void Past_rolls_tell_what_the_rare_slot_has_paid_to_who_owns_its_look()
    {
        // He owns the look before he rolls, so the rare slot has to pay him in coins.
        Inventory.SetUnlockShipSkin("134", 1, SkinUnlockType.Event, "");
        Open();
        ItemManager.SetEventCoin(1000, default, default, "");
        Manager.Instance.place.Turn(Manager.Board);
        game.Run(1.5);
        BigEventMatrix.slotCheated = BigEventMatrix.Special;
        PressTen();
        game.Run(12);
        BigEventMatrix.slotCheated = -1;
        ZarozedGetHistoryResponse past = null;
        // The reply comes through a callback in one of the next frames, so the game has to run
        // before past is read.
        RequestBehaviour.PostRequest(new ZarozedGetHistoryRequest { u = GAMESTATE.user_id, m = UpdateProfileMessageId.RollMysticMatrix }, reply => past = reply);
        game.Run(1);
        // The ten rolls make a single entry, and their payment is summed up to one reward of 1000.
        Assert.Equal([new($"{(int)SUB_EVENT_COIN}", 1000)], past.d.Single().r);
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(3), InlineData(8), InlineData(20), InlineData(60)]
    public void Summons_of_which_the_program_is_killed_are_paid_once_and_won_once(int framesUntilKilled)
    {
        Open();
        ItemManager.SetEventCoin(10_000, default, default, "");
        // Both are noted before the kill, as the state afterwards is compared with them.
        var (cost, crystals) = (Gacha.GachaManager.CostOf(10), DecodeData.Get(GAMESTATE.CRYSTAl));
        game.Restart();
        Begin();
        Open();
        // With one prize alone in the draw the win is known beforehand: ten summons bring 30
        // crystals.
        OnlyBring(2);
        Manager.Instance.place.Turn(Manager.Summons);
        game.Run(1.5);
        PressTenAndDie(framesUntilKilled);
        // Either the coins are all there and no crystal has come, or the whole cost is gone and
        // all 30 have.
        Assert.Contains((ItemManager.GetEventCoin(), DecodeData.Get(GAMESTATE.CRYSTAl)), new[] { (10_000, crystals), (10_000 - cost, crystals + 30) });
    }

    [Fact]
    public void Great_prizes_are_sure_after_so_many_summons()
    {
        Open();
        ItemManager.SetEventCoin(200_000, default, default, "");
        // By chance only prize 1 can come, so whatever else is drawn was a sure one.
        OnlyBring(1);
        var drawn = new List<int>();
        for (var tens = 0; tens < 11; tens++)
        {
            // After 90 draws both counts would run out at the hundredth. The immortal prize goes
            // first there, so the legendary one is promised a draw later: 11 and 10 remain.
            if (drawn.Count == 90) // both would be sure with the hundredth
                Assert.Equal((11, 10), (Gacha.GachaManager.GetRemainingRolls(Gacha.RARITY.LEGENDARY), Gacha.GachaManager.GetRemainingRolls(Gacha.RARITY.IMMORTAL)));
            // Asked in tens, since the counts must run on from one request to the next.
            Gacha.GachaManager.RequestReward(10, won => drawn.AddRange(won.Select(static prize => prize.Id)));
            game.Run(1);
        }
        Assert.Equal(110, drawn.Count);
        // The list counts from zero: these are the 20th, 50th and 100th draws.
        Assert.Equal((Gacha.GachaManager.Pilot, Gacha.GachaManager.Immortal, Gacha.GachaManager.Immortal), (drawn[19], drawn[49], drawn[99]));
        // The 40th, 60th and 80th draws, and the 101st, to which the one of the 100th has moved.
        // Any prize from Pilot up to the one before Immortal will do.
        Assert.All([39, 59, 79, 100], draw => Assert.InRange(drawn[draw], Gacha.GachaManager.Pilot, Gacha.GachaManager.Immortal - 1));
        // 110 draws less the seven sure ones: three in the comparison above, four in the ranges.
        Assert.Equal(103, drawn.Count(static id => id == 1));
    }

    /// <summary>They stay closed when its awards are gone, too, and then nothing is sold that serves until its end.</summary>
    [Theory, InlineData(14, 3), InlineData(17, 0)]
    public void At_its_end_the_levels_close_under_an_open_voyage(int days, int status)
    {
        Open();
        // Makes sure that there are buttons to lose; without it the check after the jump would
        // also pass on an empty screen.
        Assert.Contains(Scenes.FindAll<PriceButton>(), static button => button.Host.Active);
        now = now.AddDays(days);
        // The game is not restarted, so the clock that runs along with it has to jump by the same
        // number of days.
        MachineClock.Elapsed = () => Time.Real + days * 86400;
        game.Run(3);
        Assert.Equal(status, TimeEvent.status);
        Assert.DoesNotContain(Scenes.FindAll<PriceButton>(), static button => button.Host.Active);
        Assert.False(UISubEvent.IsOffered);
    }

    /// <summary>Its coins can still be spent then, but what serves until its end is no longer sold.</summary>
    [Fact]
    public void While_it_pays_its_awards_it_is_named_as_open_and_sells_no_subscription()
    {
        now = new(2027, 2, 1, 10, 0, 0, DateTimeKind.Utc);
        Open();
        // Status 3 is the time after the levels have closed, in which awards are paid and coins
        // still spent.
        Assert.Equal(3, TimeEvent.status);
        Assert.NotNull(Source.Of(SKIN_SHIP_134).Single().OpenWay);
        UIEventCoins.Show();
        game.Settle();
        var offers = Scenes.FindAll<SideButton>().Select(static button => button.caption.Text).ToArray();
        Assert.Equal((true, false), (offers.Contains("Three packs"), offers.Contains("High tide")));
        Manager.Instance.place.Turn(Manager.Pass);
        Assert.DoesNotContain(Scenes.FindAll<MainButton>(), IsPass);
        // With all gifts of the pass within reach nothing in it depends on the days that are left,
        // so it may be offered again.
        WKEncryptedData.SetInt("PassAll" + GAMESTATE.version, 1); // all its gifts are within reach
        Manager.Refresh();
        Assert.Contains(Scenes.FindAll<MainButton>(), IsPass);

        static bool IsPass(MainButton button) => button.caption.Text == "GET THE PASS";
    }

    [Fact]
    public void The_award_of_the_best_is_paid_once()
    {
        Open();
        // Sends a score while the tide is open; the place that it earns is what gets paid later.
        PushEvent.Requestt(900_000, 20);
        game.Run(1);
        now = new(2027, 2, 1, 10, 0, 0, DateTimeKind.Utc);
        game.Restart();
        Begin();
        Open();
        Assert.Equal((3, 1), (TimeEvent.status, GAMESTATE.CheckClamGive));
        // Noted before the claim, because the award depends on the place.
        var (rank, crystals) = (GAMESTATE.rank, DecodeData.Get(GAMESTATE.CRYSTAl));
        TideAward.ClamGiveEvent();
        // A second claim in the same frame, before any reply to the first can have come, must add
        // nothing.
        TideAward.ClamGiveEvent();
        Assert.Equal(crystals + TideAward.Crystals(rank), DecodeData.Get(GAMESTATE.CRYSTAl));
        // Killed without another frame since the claim: the payment and the note that it was made
        // must both have been stored by then.
        game.Restart(isKilled: true);
        Begin();
        Open();
        TideAward.ClamGiveEvent();
        Assert.Equal(crystals + TideAward.Crystals(rank), DecodeData.Get(GAMESTATE.CRYSTAl));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_award_of_the_best_comes_by_mail_to_who_has_not_claimed_it_in_time(bool isClaimed)
    {
        Open();
        PushEvent.Requestt(900_000, 20);
        game.Run(1);
        if (isClaimed)
        {
            now = new(2027, 2, 1, 10, 0, 0, DateTimeKind.Utc);
            game.Restart();
            Begin();
            Open();
            // He claims while the server can't be reached, so it can't know of it by itself. Begin
            // brings the server back at the next start, and still no letter may come.
            Web.Server = static _ => WebReply.Failed("the world hears nothing of it");
            TideAward.ClamGiveEvent();
        }
        // The order matters. After the awards have closed the letter comes, three weeks later it
        // is still the only one, and with the clock set back into the time of claiming the award
        // must not be offered beside it.
        foreach (var day in new[] { 4, 25, 1 })
        {
            now = new(2027, 2, day, 10, 0, 0, DateTimeKind.Utc);
            game.Restart();
            Begin();
            Open();
            List<Inbox> letters = null;
            RequestBehaviour.PostRequest(new FetchGlobalInboxRequest { userId = "me" }, reply => letters = reply.records);
            game.Run(1);
            // The score has won the first place, so the letter holds the gold and crystals of rank
            // 1; who has claimed gets no letter.
            Assert.Equal(isClaimed ? [] : [[TideAward.Gold(1), TideAward.Crystals(1)]],
                letters.FindAll(static letter => letter.ibId.StartsWith("tide", StringComparison.Ordinal)).Select(static letter => letter.itemsAmount));
            Assert.False(TideAward.IsWaiting);
        }
    }

    [Theory]
    [InlineData(0, 2000, 0), InlineData(1, 0, 50)]
    public void Coins_that_come_when_their_tide_is_over_are_paid_in_crystals(int tidesAgo, int coins, int crystals)
    {
        Credit.Have(500);
        Open();
        var owned = DecodeData.Get(GAMESTATE.CRYSTAl);
        // The purchase carries the version of the tide that it was made for. With the present one
        // it brings 2000 coins, with the one before no coin but 50 crystals.
        InAppManager.PurchaseProduct("ecoin499", 101, IapStatus.Event, extra: GAMESTATE.version - tidesAgo);
        game.Press(DialogConfirm.Instance.YesButton);
        game.Run(2);
        Assert.Equal((coins, crystals), (ItemManager.GetEventCoin(), DecodeData.Get(GAMESTATE.CRYSTAl) - owned));
    }

    [Fact]
    public void A_booster_that_is_turned_on_stays_on_over_the_common_store_and_is_told_on_the_voyage()
    {
        Open();
        ItemManager.SetEventBooster(GAMESTATE.EVENT_BOOSTER_10, 1);
        DialogEventBooster.Show();
        game.Settle();
        game.Press(DialogEventBooster.Instance.boosterDmg[0]);
        // The common store opens above the dialog and is closed again; the booster that was turned
        // on before must not be reset by that.
        DialogEventBoosterStorage.Ask();
        game.Run(2);
        DialogEventBoosterStorage.Instance.Hide();
        game.Settle();
        Assert.True(DialogEventBooster.Instance.boosterDmg[0].IsOn);
        DialogEventBooster.Instance.Hide();
        game.Settle();
        Assert.Contains(Scenes.FindAll<SideCard>(), static card => card.note.Text == $"+{EventConfig.instance.evbodp}%");
    }

    [Fact]
    public void Who_sees_it_end_is_told_the_place_that_counts()
    {
        now = new(2027, 3, 31, 19, 0, 0, DateTimeKind.Utc);
        Open();
        PushEvent.Requestt(coins: 30_000, level: 19);
        game.Run(1);
        var before = GAMESTATE.rank;
        // Six hours from 19:00 on the last day of March lead past midnight while the game goes on
        // running, so the tide ends before his eyes.
        MachineClock.Elapsed = static () => 6 * 3600 + Time.Real;
        Assert.True(game.RunUntil(static () => TimeEvent.status == 3, 5));
        // Kept before anyone asks the server again, to show that the end itself has brought the
        // right place.
        var told = GAMESTATE.rank;
        GetTopEvent.Request();
        game.Run(1);
        // A greater number is a lower place: others have passed him by the end, and asking once
        // more changes nothing.
        Assert.True(told == GAMESTATE.rank && told > before, $"{before}, {told}, {GAMESTATE.rank}");
    }

    [Fact]
    public void The_common_store_takes_boosters_again_after_midnight()
    {
        Open();
        // Naming it is enough to bring the calendar to life; the change of day at the end of this
        // test depends on it.
        _ = Calendar.Instance;
        ItemManager.SetEventBooster(GAMESTATE.EVENT_BOOSTER_10, 1);
        // One booster a day fills the store, so that a single press leads to 1/1.
        UpdateProfileBehaviour.config.cLEBED = 1;
        DialogEventBoosterStorage.Ask();
        game.Run(1);
        game.Press(DialogEventBoosterStorage.Instance.Host.AllInChildren<SmallButton>()[0]);
        game.Run(1);
        Assert.True(Reads("1/1"));
        now = now.AddDays(1);
        // Shifted by the same day as now, since the store stays open and has to see midnight pass.
        MachineClock.Elapsed = static () => TimeSpan.SecondsPerDay + Time.Real;
        game.Run(3);
        Assert.False(Reads("1/1"));

        static bool Reads(string used) => DialogEventBoosterStorage.Instance.Host.AllInChildren<Label>().Exists(label => label.Text == used);
    }

    [Fact]
    public void Letters_that_were_exchanged_are_gone_from_the_voyage()
    {
        Open();
        // The call takes a difference, not a new total: who has 3 of a letter gets -2, and each
        // letter ends at one. That is just enough for one exchange.
        for (var letter = 0; letter < UILetterManager.Letters; letter++)
            NewbieEventManager.SetLetterNum(letter, 1 - NewbieEventManager.GetLetterNum(letter));
        var waiting = Manager.Waiting();
        UILetterManager.Show();
        game.Settle();
        UILetterManager.Instance.ClickExchange();
        game.Settle();
        Assert.Contains(Scenes.FindAll<SideCard>(), static card => card.note.Text == $"0/{UILetterManager.Letters}");
        // The exchange uses up the letters, so one thing fewer waits for him on the voyage.
        Assert.Equal(waiting - 1, Manager.Waiting()); // for the ways to the tide
    }

    [Fact]
    public void Fifty_exchanges_bring_all_packs()
    {
        for (var i = 0; i < 50; i++)
            NewbieEventManager.SetLetterExchange(UILetterManager.DrawPack(), 1);
        // The five counts add up to 50, so however the draws fall, by the fiftieth each pack has
        // come exactly as often as it should.
        Assert.Equal([2, 5, 11, 14, 18], Enumerable.Range(0, 5).Select(NewbieEventManager.GetLetterExchange));
    }

    [Theory, InlineData(49, 1), InlineData(50, 0)]
    public void A_letter_is_sold_to_who_can_still_exchange_them(int exchanged, int letters)
    {
        Open();
        DecodeData.Set(GAMESTATE.CRYSTAl, 10);
        NewbieEventManager.SetLetterNum(0, 0);
        // 49 exchanges leave one to make, so a letter can be bought; after 50 it has no use, and
        // his 10 crystals, the price of one, stay with him.
        NewbieEventManager.SetLetterExchange(0, exchanged);
        UILetterManager.Show();
        game.Settle();
        UILetterManager.Instance.ClickBuyLetter(0);
        Assert.Equal((letters, 10 - 10 * letters), (NewbieEventManager.GetLetterNum(0), DecodeData.Get(GAMESTATE.CRYSTAl)));
    }

    /// <summary>Some are born in that moment, and take their looks from the place.</summary>
    [Fact]
    public void A_battle_keeps_its_sky_until_the_next_one_is_there()
    {
        GameManager.levelScene = 3;
        game.Load("LevelEvent");
        Sortie.Renew(level: 150);
        // Asked right after the renewal, without a frame between, which is the moment in which the
        // old battle goes and the new one comes.
        Assert.NotNull(Region.Around(GameManager.Instance));
    }

    /// <summary>A boss has blows of his own.</summary>
    [Fact]
    public void The_water_falls_in_a_single_lane_while_a_boss_fights()
    {
        GameManager.levelScene = 18;
        game.Load("LevelEvent");
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove == ShipFlight.InPlay, 10));
        // The ship has to outlive the waiting for two falls of water.
        Player.Instance.canDie = false;
        Assert.Equal(2, Fall());
        LevelManager.Instance.isBossWave = true;
        Assert.Equal(1, Fall());

        int Fall()
        {
            // Waits for dry lanes first, so that a fall which began before the boss came isn't
            // counted as his.
            Assert.True(game.RunUntil(static () => Lanes == 0, 10) && game.RunUntil(static () => Lanes > 0, 20));
            return Lanes;
        }
    }

    /// <summary>
    /// Counts the water by its running animations: active objects whose name begins with Ebb.
    /// </summary>
    static int Lanes => Scenes.FindAll<Animator>().Count(static water => water.Host.Active && water.Host.Name.StartsWith("Ebb", StringComparison.Ordinal));

    [Fact]
    public void A_lost_level_is_tried_again_in_the_tide()
    {
        GameManager.levelScene = 3;
        game.Load("LevelEvent");
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove == ShipFlight.InPlay, 10));
        GameManager.Instance.ShowLose();
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogLose.Active, 5));
        game.Run(2);
        // The lost battle is remembered, because it still exists for a while after the press.
        var (battle, energy) = (GameManager.Instance, ItemManager.GetPVPEnergy());
        game.Press(UIGameplay.instance.dialogLose.Get<DialogEventGAme>().btnOn);
        // In between there may be no battle at all, and the old one must not be taken for the new,
        // so both are ruled out before its state is asked.
        Assert.True(game.RunUntil(() => GameManager.Instance != null && GameManager.Instance != battle && GameManager.isPlaying, 30));
        // The same level in the same scene, for the price of one flight.
        Assert.Equal(("LevelEvent", 3, energy - ItemManager.costEnergyCampaign), (Scenes.Current, GameManager.levelScene, ItemManager.GetPVPEnergy()));
    }

    /// <summary>
    /// There is room for 20. With 19 the won booster is the twentieth and is shown; with 20 it
    /// finds no room, and the window must not show it.
    /// </summary>
    [Theory, InlineData(19, 1), InlineData(20, 0)]
    public void A_level_shows_no_booster_that_finds_no_room(int owned, int shown)
    {
        Open();
        DecodeData.Set("Level" + GAMESTATE.version, 15);
        ItemManager.SetEventBooster(GAMESTATE.EVENT_BOOSTER_10, owned);
        GameManager.levelScene = 12;
        game.Load("LevelEvent");
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove == ShipFlight.InPlay, 10));
        GameManager.Instance.ShowWin();
        Assert.True(game.RunUntil(static () => UIGameplay.instance.dialogWin.Active, 5));
        game.Run(2);
        // A cell is known by its picture, so the booster's own icon is looked up and counted in
        // the window.
        var booster = RewardLook.Of(EVENT_BOOSTER_10).Icon;
        Assert.Equal((20, shown), (WKEncryptedData.GetInt(GAMESTATE.EVENT_BOOSTER_10),
            UIGameplay.instance.dialogWin.AllInChildren<ItemCell>().Count(cell => cell.icon.Picture == booster)));
        game.Press(UIGameplay.instance.dialogWin.AllInChildren<SmallButton>().Single());
        Assert.True(DialogEventBooster.hasInstance);
    }

    [Fact]
    public void A_video_that_waits_is_free_again_under_an_open_shop()
    {
        Open();
        ItemManager.WriteTimestamp("CountDownFreeEvent", ItemManager.Now.AddSeconds(4));
        ItemManager.WriteTimestamp(LuckyDrawManager.Instance.AdKey, ItemManager.Now.AddSeconds(4));
        UIEventCoins.Show();
        // The board's shop is put under the open one, so that the videos of both are counted
        // together.
        UIEventCoins.Instance.Host.Add(BoardShop.Make(LuckyDrawManager.Instance, static () => { }));
        game.Run(1);
        Assert.Equal(1, Free());
        game.Run(5);
        // One was free from the start; six seconds have passed now, and the two that waited for
        // four have joined it.
        Assert.Equal(3, Free());

        static int Free() => Scenes.FindAll<PriceTag>().Count(static tag => tag.amount.Text == LocalizationManager.GetLocalizedValue("btn_free"));
    }

    [Theory]
    [InlineData(0, "ship 11, skin 5, wing 31"), InlineData(1, "ship 13, skin 4, wing 31; ship 2, costume True"), InlineData(2, "ship 1; bomb 2"), InlineData(3, "ship 1; shield 3"),
        InlineData(4, "ship 1; support 0")]
    public void What_the_tide_lends_is_flown_once_and_leads_back(int way, string lent)
    {
        Open();
        Manager.Instance.place.Turn(Manager.Summons);
        game.Run(1);
        game.Press(Scenes.FindAll<SmallButton>().Single(static button => button.caption.Text == "TRY NOW"));
        game.Settle();
        // The tiles are sorted from the top down, so way 0 is the highest one.
        game.Press(Scenes.FindAll<ChoiceTile>().OrderByDescending(static tile => tile.Transform.Position.Y).ElementAt(way));
        Assert.True(game.RunUntil(static () => GameManager.isPlaying, 30));
        // typeBull counts from zero, the ships of the expected text from one.
        var (ship, hud) = (PlayerController.Instance.typeBull + 1, GameManager.Instance.hud);
        var (skin, wing) = (ItemManager.GetSpaceshipSkinIndex(ship), ItemManager.wingTryNow);
        var found = $"ship {ship}" + (skin > 0 ? $", skin {skin}" : "") + (wing > 0 ? $", wing {wing}" : "")
            + (ItemManager.activeBoom ? $"; bomb {ItemManager.typeActiveBomb}" : "") + (ItemManager.activeInvi ? $"; shield {ItemManager.typeActiveInvi}" : "")
            + (ItemManager.activeSupport ? $"; support {ItemManager.typeActiveSupport}" : "");
        // Only a loan of two ships shows this button. The second is flown too, and its costume
        // checked, before the text is compared.
        if (hud.swapShip.ActiveSelf)
        {
            hud.OnClickSwapShip();
            game.Run(1);
            found += $"; ship {PlayerController.Instance.typeBull + 1}, costume {WKShipSkin.instance.isCostume}";
        }
        Assert.Equal(lent, found);
        UIPause.Instance.PauseActive();
        game.Settle();
        UIPause.Instance.ClickMenu();
        Assert.True(game.RunUntil(static () => Scenes.Current == "Event" && Manager.hasInstance, 30));
        game.Run(1);
        // He is back where he pressed, and the loan has left nothing behind: no ship, no skin, no
        // bomb.
        Assert.Equal((Manager.Summons, 0, 0, false), (Manager.Instance.place.Lit, ItemManager.shipTryNow, ItemManager.GetSpaceshipSkinIndex(ship), ItemManager.activeBoom));
    }

    /// <summary>Epic chests cost 60 each, and there are five.</summary>
    [Theory]
    [InlineData(false, 1000, 1), InlineData(true, 1000, 5), InlineData(true, 130, 2), InlineData(true, 59, 0)]
    public void One_press_exchanges_one_or_all_that_can_be_paid(bool isMax, int coins, int bought)
    {
        Open();
        ItemManager.SetSubEventCoin(coins);
        var chests = DecodeData.Get(GAMESTATE.EPIC_CHEST);
        Manager.Instance.place.Turn(Manager.Exchange);
        game.Run(1);
        // Without the tick one press buys one chest. With it, 1000 coins would pay for 16 but only
        // five are there, 130 pay for two and leave 10, and 59 pay for none.
        if (isMax)
            game.Press(Scenes.FindAll<CheckBox>().Single());
        game.Run(1);
        game.Press(Scenes.FindAll<TradeCard>().Single(static card => card.InChildren<Label>().Text.Contains("Epic", StringComparison.OrdinalIgnoreCase)));
        game.Run(1);
        // Who can't pay for one is asked nothing, so there is no button to press.
        if (bought > 0)
            game.Press(DialogConfirm.Instance.YesButton);
        game.Run(1);
        Assert.Equal((coins - 60 * bought, bought, chests + bought),
            (ItemManager.GetSubEventCoin(false), ItemManager.GetEventPackBuyed(2), DecodeData.Get(GAMESTATE.EPIC_CHEST)));
    }

    [Theory, InlineData(false), InlineData(true)]
    public void An_augment_is_sold_to_who_has_its_skin(bool hasSkin)
    {
        Open();
        ItemManager.SetSubEventCoin(900);
        // Skin 5 of ship 12, the one that the augment's text names.
        if (hasSkin)
            Inventory.SetUnlockShipSkin("125", 1, SkinUnlockType.Event, "");
        Manager.Instance.place.Turn(Manager.Exchange);
        game.Run(1);
        var name = LocalizationManager.GetLocalizedValue("txt_s12k5_aug");
        // Pressed in both cases: the card is there for everyone, but only the owner of the skin is
        // asked to confirm.
        Scenes.FindAll<TradeCard>().Single(card => card.InChildren<Label>().Text.Contains(name, StringComparison.Ordinal)).Click();
        game.Run(1);
        Assert.Equal(hasSkin, DialogConfirm.hasInstance);
    }

    [Fact]
    public void The_trader_comes_up_for_who_stays_at_the_summons()
    {
        now = now.AddDays(7); // he is there in the last days
        Open();
        game.CloseAll();
        WKEncryptedData.SetInt("FirstBigEventOpenTime" + GAMESTATE.version, 1);
        // This counts as the time of the last offer.
        ItemManager.WriteTimestamp("TimeShowPopupInapp", ItemManager.Now); // no other offer has come up today
        // A short look must not bring him; a second of staying does.
        Visit(0.1);
        Assert.False(Gacha.UI.UIEventTrader.hasInstance);
        Visit(1);
        Assert.True(Gacha.UI.UIEventTrader.hasInstance);

        void Visit(double seconds)
        {
            Manager.Instance.place.Turn(Manager.Summons);
            game.Run(seconds);
            Manager.Instance.place.Turn(Manager.Voyage);
            // He comes up only after the summons have been left, so the voyage gets time to show
            // him.
            game.Run(1);
        }
    }

    [Fact]
    public void No_sure_prize_is_promised_to_who_has_it()
    {
        Open();
        Inventory.SetUnlockShipSkin("115", 1, SkinUnlockType.Event, "");
        Manager.Instance.place.Turn(Manager.Summons);
        game.Run(1);
        // A sure prize is announced by such a line. For the one that he owns it must be missing,
        // while the line of the other stays.
        Assert.Single(Scenes.FindAll<Label>(), static label => label.Host.Active && label.Text.Contains(" more times"));
    }

    [Fact]
    public void A_piece_from_the_trader_is_counted_and_shown()
    {
        Open();
        // Exactly the price of the first card, so that a balance of zero proves the payment.
        ItemManager.SetEventCoin(15_000, default, default, "");
        Gacha.UI.UIEventTrader.Show();
        game.Run(1);
        game.Press(Scenes.FindAll<TradeCard>()[0]);
        game.Run(1);
        // He is told before he pays that this is one of two pieces and not the whole prize.
        Assert.Contains(DialogConfirm.Instance.Host.AllInChildren<Label>(), static label => label.Text.Contains("1 of 2 pieces"));
        game.Press(DialogConfirm.Instance.YesButton);
        game.Run(1);
        Assert.Equal((0, 1, true), (ItemManager.GetEventCoin(), Gacha.GachaManager.GetRewardPieceCount(18), Gacha.UI.UIGachaResult.hasInstance));
    }

    [Theory, InlineData(false, 600), InlineData(true, 1200)]
    public void One_press_pays_all_tasks(bool hasPass, int coins)
    {
        Open();
        HalloweenTaskManager.SetAll(2000);
        ItemManager.SetHalloweenPremiumRewardState(hasPass);
        ItemManager.SetClaimHalloweenPremium(0, hasPass);
        Manager.Instance.place.Turn(Manager.Tasks);
        game.Run(1);
        // Only the first row is pressed, and yet nothing may wait afterwards. The pass doubles the
        // coins, 600 to 1200, and they come as one reward.
        game.Press(Scenes.FindAll<QuestRow>()[0].claim);
        game.Run(1);
        Assert.Equal((coins, 0), (Shown().Single().Item2, HalloweenTaskManager.Waiting()));
    }

    [Fact]
    public void Who_stays_over_midnight_can_do_all_tasks_of_the_new_day()
    {
        // Brought to life before the scenes load, so that it is there to see the day change.
        _ = Calendar.Instance;
        Open();
        game.Run(12); // the calendar waits so long for a server's time
        HalloweenTaskManager.SetAll(2000);
        Manager.Instance.place.Turn(Manager.Tasks);
        now = now.AddDays(1);
        MachineClock.Elapsed = static () => Time.Real + 86400;
        game.Run(2);
        // All tasks were filled before midnight. Of the new day only the first stands at 1, as he
        // is there already, and its row alone can be claimed.
        Assert.Equal([1, 0, 0, 0, 0, 0], Enumerable.Range(0, 6).Select(ItemManager.GetProgressTaskHalloween));
        Assert.Single(Scenes.FindAll<QuestRow>(), static row => row.claim.Host.ActiveSelf);
    }

    /// <summary>Who has the wing of an earlier tide gets coins.</summary>
    [Theory]
    [InlineData(false, SUPER_WING_31), InlineData(true, COIN_EVENT)]
    public void The_first_gift_of_the_pass_is_the_one_that_it_shows(bool hasWing, TypeRewardAll gift)
    {
        Open();
        if (hasWing)
            ItemManager.SetSuperWing(31, 1, ItemSource.Event, "");
        ItemManager.SetHalloweenPremiumRewardState(true);
        Manager.Instance.place.Turn(Manager.Pass);
        game.Run(1);
        Assert.Equal(gift, HalloweenPassManager.FirstGift.Kind);
        // The gifts of the paid pass are in the cells to the right of the middle.
        game.Press(Scenes.FindAll<GiftCell>().First(static cell => cell.Transform.LocalPosition.X > 0));
        game.Run(1);
        Assert.Equal(gift, Shown().Single().Item1);
        // Either way he has one wing now. The claim gives it to who had none, and the pass must go
        // on naming the wing as his first gift instead of changing to coins.
        Assert.Equal((1, gift), (ItemManager.GetSuperWing(31), HalloweenPassManager.FirstGift.Kind));
    }

    void PressTen()
    {
        // Found by the end of its caption. Single fails if no button or more than one fits, so the
        // board or the summons must be the open tab.
        var button = Scenes.FindAll<PriceButton>().Single(static button => button.caption.Text.EndsWith("10", StringComparison.Ordinal));
        Input.Press(button.Transform.ToWorld(button.Rect.Middle));
        // The press has to last for some frames so that the game sees it before the release.
        game.Step(2);
        Input.Release();
    }

    void PressTenAndDie(int framesUntilKilled)
    {
        PressTen();
        game.Step(framesUntilKilled);
        StoreFile.Finish(); // an earlier write
        // One more frame lets the game hand over its latest state, and the second Finish brings
        // that to the disk. The kill then meets the state of this frame and not an older one.
        game.Step();
        StoreFile.Finish();
        game.Restart(isKilled: true);
        Begin();
        Open();
    }

    /// <summary>The service draws nothing else that is not sure.</summary>
    static void OnlyBring(int id) => GachaConfig.instance.REWARD_RATES = [.. Enumerable.Range(0, 21).Select(one => one == id ? 100f : 0)];
}
