/*
 * Plays the event boards on a clock the tests move themselves, and checks that what is paid, given
 * or renewed happens once. Begin puts in the local server and the clock; Open then loads Home at
 * level 40 and shows a popup or just starts the events, and the tests go on through the managers,
 * their saved models or presses on the page. Cells are often overwritten with one known item, so
 * that a random draw has a fixed result. Many claims are made twice, where the second must change
 * nothing.
 */
using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The boards in their week: paid once and given once, whatever comes in between.</summary>
public sealed class BoardTests : IDisposable
{
    readonly TestGame game = new();
    static readonly DateTime day = new(2027, 1, 6, 10, 0, 0, DateTimeKind.Utc); // a week of the lottery
    /// <summary>
    /// Tests move this field to let days pass; the clocks set in Begin read it at each call, so a
    /// change counts at once.
    /// </summary>
    DateTime now = day;

    public BoardTests() => Begin();

    /// <summary>
    /// Called again after a restart, so that the new run has the same server and clock. Time.Real
    /// is added so that seconds also pass while the game runs, and both clocks jump together when
    /// the field is moved.
    /// </summary>
    void Begin()
    {
        Web.Server = LocalWorld.Answer;
        MachineClock.Offset = static () => TimeSpan.Zero;
        MachineClock.UtcNow = () => now.AddSeconds(Time.Real);
        MachineClock.Elapsed = () => (now - day).TotalSeconds + Time.Real;
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Level 40 is set before Home loads, and what Home puts up by itself is closed before the
    /// call, so the test finds its own popup on top.
    /// </summary>
    void Open(Action show)
    {
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        game.Load("Home");
        game.Run(2);
        game.CloseAll();
        show();
        game.Settle();
    }

    [Fact]
    public void A_draw_that_is_killed_was_paid_once_and_has_given_its_prize()
    {
        Open(PopupLuckLotteryControl.Show);
        var lottery = LuckLotteryManager.Instance;
        Assert.True(lottery.eventActive);
        lottery.dbModel.listMapItem.ForEach(static cell => cell.itemIndex = 2); // 500 gold in each
        var gold = GoldInapp.gold;
        game.Press(Scenes.FindAll<PriceButton>().First());
        Assert.Equal((9, gold + 500), (lottery.dbModel.ticket, GoldInapp.gold));
        game.Step();
        StoreFile.Finish();
        game.Restart(isKilled: true);
        Begin();
        Open(PopupLuckLotteryControl.Show);
        var saved = LuckLotteryManager.Instance.dbModel;
        // The save may hold the whole draw or none of it. A mix, such as 9 tickets and no gold,
        // would mean that the player paid for nothing.
        Assert.Contains((saved.ticket, saved.pointRw, saved.listMapItem.Count(static cell => cell.claimed), GoldInapp.gold - gold),
            new[] { (9, 1, 1, 500), (10, 0, 0, 0) });
    }

    [Fact]
    public void A_new_day_renews_the_quests_and_a_new_week_everything()
    {
        Open(PopupLuckLotteryControl.Show);
        var lottery = LuckLotteryManager.Instance;
        lottery.dbModel.chanceToday = lottery.assetData.chanceLimitOneDay;
        game.Press(Scenes.FindAll<PriceButton>().First());
        Assert.Equal((true, 10), (lottery.QuestsReady > 0, lottery.dbModel.ticket)); // no draw is left today
        // The second call must add nothing, so ten tickets become 12 and not 14.
        lottery.ClaimQuests();
        lottery.ClaimQuests();
        Assert.Equal(12, lottery.dbModel.ticket);
        lottery.ResetNewDayData();
        Assert.Equal(1, lottery.dbModel.listQuest[0].claimed);
        GoldInapp.crystal = 3;
        // Three crystals buy the first new board; the next costs 6 and is refused. The tuple is
        // worked out from left to right, so the price is read after both.
        Assert.Equal((true, false, 6), (lottery.Deal(), lottery.Deal(), lottery.NewBoardPrice));
        now = now.AddDays(1);
        lottery.ResetNewDayData();
        Assert.Equal((0, 12, 3), (lottery.dbModel.listQuest[0].claimed, lottery.dbModel.ticket, lottery.NewBoardPrice));
        Assert.Equal(lottery.assetData.chanceLimitOneDay, lottery.ChancesLeft);
        // Fourteen days after the start another run of the event is due, and the 12 tickets must
        // not carry over.
        now = now.AddDays(13);
        BrisaEventManager.StartEvent();
        Assert.NotEqual(12, lottery.dbModel.ticket);
    }

    [Fact]
    public void Who_comes_late_to_the_dice_has_been_there_on_one_day()
    {
        now = new(2027, 4, 3, 10, 0, 0, DateTimeKind.Utc); // their week began on Monday
        _ = Calendar.Instance;
        Open(PopupLuckyDrawControl.Show);
        int Days() => LuckyDrawManager.Instance.dbModel.listQuest[0].counter;
        // The clock stands on a Saturday, the sixth day of that week, but the quest counts the
        // days the player came and not those of the event.
        Assert.Equal(1, Days());
        LuckyDrawManager.Instance.dbModel.adToday2 = 1;
        now = now.AddDays(1);
        game.Run(2);
        Assert.Equal((2, 0), (Days(), LuckyDrawManager.Instance.dbModel.adToday2));
    }

    [Fact]
    public void A_save_keeps_the_last_boards_of_each_kind()
    {
        const int Turns = 9, DaysBetween = 56;
        // Turns lie eight weeks apart, and the ticket count carries the turn's number, so the
        // saves can be told apart afterwards.
        for (var turn = 1; turn <= Turns; turn++, now = now.AddDays(DaysBetween))
        {
            game.Load("Test/Empty");
            new SceneObject("Events") { new TimeEvent() }.Place(); // begins those of the week
            var lottery = LuckLotteryManager.Instance;
            Assert.True(lottery.eventActive);
            lottery.dbModel.ticket = turn;
            lottery.Save();
        }
        var kept = WKEncryptedData.encData.strings.Keys.Where(static key => key.StartsWith(GAMESTATE.H_EVENT_LUCKLOTTERY, StringComparison.Ordinal));
        // Nine saves were made and the newest six remain; those of turns 1 to 3 are gone.
        Assert.Equal([4, 5, 6, 7, 8, 9], kept.Select(static key => Stored.Read<LuckLotteryDBModel>(key).ticket).Order());
    }

    /// <summary>
    /// Amount 0 marks the thing itself being unlocked. PILOT7 gives (PILOT7, 0) to who lacks it and
    /// one ZAROZED_KEY to its owner; crystals can be had again and again and stay crystals.
    /// </summary>
    [Theory]
    [InlineData(PILOT7, false, PILOT7, 0)]
    [InlineData(PILOT7, true, ZAROZED_KEY, 1)]
    [InlineData(SUPER_WING_5, false, SUPER_WING_5, 0)]
    [InlineData(SUPER_WING_5, true, ZAROZED_CHEST, 1)]
    [InlineData(SKIN_SHIP_44, true, ZAROZED_CHEST, 2)]
    [InlineData(CRYSTAL, true, CRYSTAL, 1)]
    public void What_is_owned_already_becomes_something_else(TypeRewardAll kind, bool isOwned, TypeRewardAll shown, int amount)
    {
        if (isOwned)
            BrisaEventManager.Grant([new() { index = kind }], "a", TransactionSource.Lottery_Play);
        var present = BrisaEventManager.Grant([new() { index = GOLD, value = 100 }, new() { index = kind }], "b", TransactionSource.Lottery_Play);
        Assert.Equal([new(GOLD, 100), new(shown, amount)], present.Items);
    }

    [Fact]
    public void Chance_brings_only_what_is_missing_and_something_else_once_all_is_there()
    {
        // Sixty draws for ships and sixty for wings, in turn, are enough to run out of both, as
        // the shards below show.
        var all = Enumerable.Range(0, 120)
            .SelectMany(static draw => BrisaEventManager.Grant([new() { index = draw % 2 == 0 ? SHIP_RANDOM : OLD_WING_RANDOM }],
            "a", TransactionSource.Lottery_Play).Items)
            .ToList();
        var unlocked = all.Where(static item => item.Amount == 0).ToList();
        Assert.Equal(unlocked.Count, unlocked.Distinct().Count());
        Assert.Equal(14, unlocked.Count(static item => RewardName.Of(item.Kind).Family == RewardFamily.SuperWing));
        Assert.Superset(new HashSet<PackItem> { new(CHRONO_SHARD, 50), new(CHRONO_SHARD, 100) }, all.ToHashSet()); // for ships, and for wings
    }

    [Fact]
    public void Who_lacks_no_pilot_gets_a_chest_and_no_trade()
    {
        Open(static () => BrisaEventManager.StartEvent());
        var pilot = LuckLotteryManager.Instance.Trades[3];
        Assert.False(pilot.IsSold);
        for (var one = 1; one <= SyncDataUtil.MAX_PILOT; one++)
            PilotManager.SetPilotUnlock(one, 1, PilotSource.NONE, "");
        Assert.True(pilot.IsSold);
        var dice = LuckyDrawManager.Instance;
        dice.dbModel.totalPoint = 450;
        dice.dbModel.listRwItem.ForEach(static gift => gift.claimed = gift.index < 10);
        var chests = ZarozedManager.GetZarozedChest(TypeZarozedShip.GOLDEN);
        // All pilots are owned by now, so one golden chest comes in the pilot's place, and the
        // second claim adds none.
        dice.ClaimProgress();
        dice.ClaimProgress();
        Assert.Equal(chests + 1, ZarozedManager.GetZarozedChest(TypeZarozedShip.GOLDEN));
    }

    [Theory, InlineData(5, OLD_WING_RANDOM), InlineData(7, TWIN_POWER_RANDOM)]
    public void A_trade_shows_what_it_brings_to_who_lacks_nothing(int trade, TypeRewardAll random)
    {
        Open(static () => BrisaEventManager.StartEvent());
        Assert.Equal([new(random, 0)], LuckLotteryManager.Instance.Trades[trade].Gives);
        for (var one = 1; one <= SyncDataUtil.MAX_SHIP; one++)
        {
            ItemManager.SetSuperWing(one, 1, ItemSource.Compensation, "");
            ItemManager.SetTwinPower(one, 1);
        }
        var given = BrisaEventManager.Grant([new() { index = random }], "", TransactionSource.Lottery_Play);
        // Held against a real grant and not a fixed list, so that the trade and the gift cannot
        // drift apart.
        Assert.Equal(given.Items, LuckLotteryManager.Instance.Trades[trade].Gives);
    }

    [Fact]
    public void A_letter_can_hold_a_look_of_chance()
    {
        var present = new Present(TransactionSource.Inbox, DetailSource.Event);
        MailGifts.Give(present, InboxItem.RANDOM_SKIN_SHIP, 1);
        Assert.Equal(RewardFamily.ShipSkin, RewardName.Of(present.Items.Single().Kind).Family);
    }

    [Fact]
    public void The_ring_holds_frees_and_forks()
    {
        var assets = new LuckyDrawAssetData();
        var ring = new LuckyDrawDBModel { listMapItem = assets.Deal(), x2CardCount = 1 };
        foreach (var square in ring.listMapItem)
            square.itemIndex = 3; // 500 gold
        Assert.Equal(1000, ring.Roll(1, 2, assets).Gifts.Single().value);
        ring.Roll(1, 1, assets); // lands on the fork and turns it
        Assert.Equal((5, true, 6), (ring.currentIndex, ring.directDown, ring.diceNormal));
        // Three steps from the fork at 5 lead to 14 with directDown set; further down the same
        // throw without it ends at 23.
        ring.Roll(1, 2, assets);
        Assert.Equal(14, ring.currentIndex);
        ring.listMapItem[21].itemIndex = 28;
        // From 14 a throw of 7 would land on 21, where item 28 now lies, so the pair is changed to
        // 4 and 4, which passes it by.
        Assert.Equal((4, 4), ring.AvoidSpecial(3, 4, assets));
        // Holds has to be asked before Roll moves on, which the tuple's order from left to right
        // ensures; the two must agree on all six throws.
        foreach (var (dice, isHeld) in new[] { ((2, 2), false), ((1, 1), false), ((1, 1), true), ((1, 2), true), ((1, 2), true), ((1, 2), false) })
            Assert.Equal((isHeld, isHeld), (ring.Holds(dice.Item1, dice.Item2, assets), ring.Roll(dice.Item1, dice.Item2, assets).IsHeld));
        (ring.currentIndex, ring.directDown) = (5, false);
        Assert.Equal((5, 23), (ring.Roll(1, 2, assets).Gifts.Count(), ring.currentIndex));
        ring.currentIndex = 31;
        Assert.Equal(10, ring.Roll(1, 2, assets).Steps[0].Gifts.Single().value);
    }

    [Fact]
    public void Bombs_take_what_lies_open_and_leave_what_wants_a_press_of_its_own()
    {
        var assets = new MysticalDiamondAssetData();
        var map = new MysticalDiamondDBModel();
        map.Deal(24, assets);
        foreach (var cell in map.listMapItem)
            cell.itemIndex = 14; // 300 gold
        (map.listMapItem[24].itemIndex, map.listMapItem[17].itemIndex, map.listMapItem[25].itemIndex) = (5, 0, 6); // a bomb, beside it the remote and a red magnet
        var find = map.Claim(24, assets);
        // The bomb uncovers the eight cells around it. Less the remote and the magnet, which stay
        // for a press of their own, that leaves six gifts of gold.
        Assert.Equal((8, 7, 6), (find.Uncovered.Count, find.Taken.Count, find.Gifts.Count));
        map.listMapItem[26].itemIndex = 10; // a red diamond, which the magnet uncovers
        Assert.Equal(2, map.Claim(25, assets).Gifts.Single().value);
        map.Claim(17, assets);
        Assert.Equal([17], map.listMapItem.Where(static cell => cell.status == MapItemStatus.Unlock).Select(static cell => cell.index));
    }

    [Fact]
    public void Who_blasts_all_that_lies_open_finds_a_way_on()
    {
        Open(PopupMysticalDiamondControl.Show);
        var map = MysticalDiamondManager.Instance;
        foreach (var cell in map.dbModel.listMapItem)
            cell.itemIndex = 14; // 300 gold
        map.dbModel.listMapItem[24].itemIndex = 3; // takes its whole row
        map.Claim(24);
        // The map is seven cells wide. The blast empties the row from 21 to 27, and the rows
        // beside it, 14 to 20 and 28 to 34, must lie open: 7 + 7 = 14.
        Assert.Equal(14, Ways());
        // Locking what is open and saving makes a map without a move; ReloadData must open the
        // same number of ways again.
        foreach (var cell in map.dbModel.listMapItem.Where(static cell => cell.status == MapItemStatus.Unlock))
            cell.status = MapItemStatus.Lock;
        map.Save();
        map.ReloadData(); // who was stuck before comes back
        Assert.Equal(14, Ways());

        int Ways() => map.dbModel.listMapItem.Count(static cell => cell.status == MapItemStatus.Unlock);
    }

    /// <summary>A press on what the player sees, through to the prize, on each board.</summary>
    [Fact]
    public void Each_board_plays_to_its_end_and_hurries_when_one_wants()
    {
        Open(PopupLuckyDrawControl.Show);
        game.Press(Scenes.FindAll<PriceButton>().First());
        // The quest has counted the throw while the dice are still being played out.
        Assert.Equal(1, LuckyDrawManager.Instance.dbModel.listQuest[5].counter);
        Assert.True(ItemManager.isPlayingMiniEvent);
        Assert.True(game.RunUntil(static () => !ItemManager.isPlayingMiniEvent, 8));
        game.Run(3);
        Open(PopupMysticalDiamondControl.Show);
        var map = MysticalDiamondManager.Instance;
        map.dbModel.skipAnim = true;
        game.Press(Scenes.FindAll<ItemCell>().Single(static cell => cell.Transform.Parent?.Host.Name == "Map" && cell.Rect.AnchoredPosition == Vector2.Zero));
        Assert.Equal(MapItemStatus.Claimed, map.dbModel.listMapItem[24].status);
        Assert.True(game.RunUntil(static () => !ItemManager.isPlayingMiniEvent, 1));
    }

    [Fact]
    public void A_throw_counts_at_once_and_a_weak_one_costs_nothing()
    {
        Open(static () => BrisaEventManager.StartEvent());
        var nests = DragonNestManager.Instance;
        nests.Invite(0, 1, "Ana");
        // A pull of 0.8 is too weak to count as a throw, so the score is 0 and the five balls
        // stay.
        Assert.Equal(0, nests.Throw(0, new(0.8f), 1));
        Assert.Equal(5, nests.dbModel.normalBall);
        var score = nests.Throw(0, new(1.32f), 5);
        Assert.Equal((0, score), (nests.dbModel.normalBall, nests.dbModel.nestProgress[0].myPoint));
        Assert.InRange(score, 4 * 5, 20 * 20 * 5);
        Assert.Equal(0, nests.Throw(0, new(1.32f), 1));
        // Points enough for the chests are put in directly. Both claims are then made twice, and
        // five chests and one ticket show that the second call brought nothing.
        foreach (var nest in nests.dbModel.nestProgress)
            (nest.myPoint, nest.isFinish) = (13_000, true);
        nests.ClaimChests(0);
        nests.ClaimChests(0);
        nests.OpenGrandPrize();
        nests.OpenGrandPrize();
        Assert.Equal((5, 1, true),
            (nests.dbModel.listRwClaimItem.Count(static row => row.claimed), ItemManager.GetTicketMiniship(), nests.dbModel.claimedGrandPrize));
    }

    [Fact]
    public void What_was_won_on_a_board_and_not_taken_comes_once_when_its_week_is_over()
    {
        Open(static () => BrisaEventManager.StartEvent());
        var (lottery, nests) = (LuckLotteryManager.Instance, DragonNestManager.Instance);
        lottery.dbModel.pointRw = 3 * lottery.assetData.pointRwTarget;
        nests.dbModel.nestProgress.ForEach(static nest => (nest.myPoint, nest.isFinish) = (13_000, true));
        lottery.Save();
        nests.Save();
        Assert.Equal(lottery.assetData.listRwItem.Take(3).Select(static gift => gift.rwItem.index), Rest(lottery));
        Assert.Equal([GOLD, TICKET_MINISHIP, NORMAL_CHEST, CRYSTAL, PIECE, EPIC_CHEST], Rest(nests).SkipLast(1)); // and a look
        // What Rest has handed out counts as taken, so a second call must leave the present empty.
        Assert.Empty(Rest(lottery).Concat(Rest(nests)));

        static TypeRewardAll[] Rest(BoardManager board)
        {
            var present = new Present(TransactionSource.Event, DetailSource.Event);
            // Rest returns the gold for bought tickets left over, and none were bought here.
            Assert.Equal(0, board.Rest(present));
            return [.. present.Items.Select(static item => item.Kind)];
        }
    }

    [Theory, InlineData(0, 6000), InlineData(4, 6000), InlineData(10, 6000), InlineData(12, 4800)]
    public void Tickets_that_were_bought_and_not_used_become_gold(int used, int gold)
    {
        Open(static () => BrisaEventManager.StartEvent());
        var lottery = LuckLotteryManager.Instance;
        // Uses up to ten tickets, buys ten, then uses the remainder. With 12 used, 10 - 10 + 10 -
        // 2 leaves 8, at 600 gold each 4800; with 4 used, 16 are left but just the ten bought ones
        // count, hence 6000.
        foreach (var change in new[] { -Math.Min(used, 10), 10, Math.Min(0, 10 - used) }) // he has ten at first
            lottery.Change(lottery.currency, change, TransactionSource.Event, "");
        Assert.Equal(gold, lottery.Rest(new(TransactionSource.Event, DetailSource.Event)));
        lottery.Change(lottery.currency, -1, TransactionSource.Lottery_Play, ""); // after a clock that was ahead
        Assert.Equal(0, lottery.Rest(new(TransactionSource.Event, DetailSource.Event)));
    }

    [Fact]
    public void A_friend_who_asks_for_it_helps_with_a_nest()
    {
        Open(static () => { });
        foreach (var person in People.All.Take(2))
            LocalWorld.Follow(person.Id, isOn: true);
        PopupDragonNestInvite.Show(0);
        game.Settle();
        var popup = PopupDragonNestInvite.Instance;
        popup.tabs.Selected = 1;
        game.Step(2);
        // Both are noted before the presses, because the list shrinks with each answer.
        var (first, second) = (LocalWorld.AskingForNest()[0], LocalWorld.AskingForNest()[1]);
        // The icon turns the first friend away; the small button further down accepts the second,
        // which starts nest 0 with that name as its guest.
        game.Press(popup.inviteScroll.Host.AllInChildren<IconButton>().First());
        game.Settle();
        Assert.Equal([second], LocalWorld.AskingForNest());
        game.Press(popup.inviteScroll.Host.AllInChildren<SmallButton>().Single());
        game.Settle();
        Assert.Equal((true, second.Name),
            (DragonNestManager.Instance.dbModel.nestProgress[0].isStart, DragonNestManager.Instance.dbModel.nestProgress[0].guestName));
        Assert.Empty(LocalWorld.AskingForNest());
    }

    [Fact]
    public void Balls_are_sold_until_all_dragons_have_hatched()
    {
        now = now.AddDays(42);
        Open(DragonNestHome.Show);
        for (var nest = 0; nest < DragonNestManager.TOTAL_NEST; nest++)
        {
            // While a nest is still unfinished the shop has five cards. It is counted before each
            // score is set, and the last score leaves one card.
            Assert.Equal(5, Cards());
            DragonNestManager.Instance.SetMyScore(nest, 50_000);
        }
        Assert.Equal(1, Cards()); // a video

        int Cards()
        {
            game.Press(DragonNestHome.Instance.Host.InChildren<FootBar>().buttons[^1]);
            game.Settle();
            return Scenes.FindAll<ShopCard>().Count;
        }
    }

    [Fact]
    public void A_ball_is_pulled_with_the_finger()
    {
        Open(static () => { });
        DragonNestManager.Instance.Invite(0, 1, "Ana");
        DragonNestHome.Show();
        game.Settle();
        DragonNestHome.Instance.ClickPlay(0);
        game.Step(3);
        var plunger = Scenes.FindAll<Element>().Single(static part => part.Host.Name == "Plunger");
        Input.Press(Down(0));
        game.Step(2);
        // Twelve moves of 10, with a step after each, draw the plunger down by 120 as a finger
        // would, and not in one jump.
        for (var pull = 1; pull <= 12; pull++)
        {
            Input.Move(Down(pull * 10));
            game.Step();
        }
        Input.Release();
        game.Step(3);
        Assert.Equal(4, DragonNestManager.Instance.dbModel.normalBall);
        // A limit of 18 leaves room over the 16.1 seconds within which a ball has to end.
        Assert.True(game.RunUntil(static () => !ItemManager.isPlayingMiniEvent, 18));

        Vector2 Down(float by) => plunger.Transform.ToWorld(plunger.Rect.Middle - new Vector2(0, by));
    }
}
