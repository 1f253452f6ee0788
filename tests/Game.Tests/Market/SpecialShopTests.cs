/*
 * Drives a running game through the shops that trade in chrono shards, fragments, packs and matrix
 * pieces, and checks that each trade takes and gives its goods once. Many tests begin with Live,
 * which connects the local server and waits for six things of today. The balances live in static
 * managers, so a test sets them, acts through a manager or a page, and lets the game run before it
 * reads them where an answer is awaited. Some tests swap the server or the clocks to imitate a
 * broken line, a new day or a killed program.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>The shops whose packs and things come back.</summary>
public sealed class SpecialShopTests : IDisposable
{
    /// <summary>
    /// xunit makes a new instance of this class for each test, so each test has its own game, and
    /// Dispose ends it.
    /// </summary>
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Reads the list anew at each use, so after a change of day it is another thing. A test that
    /// needs the earlier one copies it to a local first.
    /// </summary>
    static ChronoShopItem Thing => ChronoManager.GetTodayItems()[0];

    static int Parts => ItemManager.GetPartChrono(Thing.typeReward);

    /// <summary>
    /// The server must be in place before home loads, or the list of today has nobody to answer it.
    /// </summary>
    void Live()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        Web.Server = LocalWorld.Answer;
        ItemManager.CountOffer();
        game.Load("Home");
        game.Run(2);
        // The result is thrown away: the list may still be empty here, and the wait below looks
        // again until six things have come.
        _ = ChronoManager.GetTodayItems();
        Assert.True(game.RunUntil(static () => ChronoManager.GetTodayItems().Count == 6, 3));
    }

    [Fact]
    public void A_shop_that_was_refreshed_shows_its_new_things()
    {
        Live();
        UIShopChrono.Show();
        game.Settle();
        var before = PageText.Now();
        ChronoManager.ResetTodayItems(isPaid: false);
        // The new things come while the game runs, so the page is read after this second and not
        // straight after the reset.
        game.Run(1);
        Assert.NotEqual(before, PageText.Now());
    }

    [Fact]
    public void Each_thing_of_today_gives_one_part_and_enough_of_them_are_the_thing()
    {
        Live();
        var thing = Thing;
        // Twice the price leaves enough for a second exchange, so a refusal further down cannot
        // come from a lack of shards.
        ItemManager.SetChronoShard(thing.price * 2, TransactionSource.Chrono, "t");
        // One part short of the limit: a single exchange completes the thing, and the check below
        // confirms that it is not owned yet.
        ItemManager.SetPartChrono(thing.typeReward, thing.limitCount[0] - 1);
        Assert.False(ItemManager.CheckStatusItem(thing.typeReward, 1, 0));
        UIShopChrono.Show();
        game.Settle();
        game.Press(UIShopChrono.Instance.chronoItems[0]);
        Assert.Contains(DialogConfirm.Instance.Host.AllInChildren<Label>(), static label => label.Text == "1 of 5 pieces");
        game.PressBack();
        // Both calls are made before the game runs, so the second meets an exchange that is still
        // under way. From twice the price exactly one price must be left.
        ChronoManager.ExchangeItem(thing, 0);
        ChronoManager.ExchangeItem(thing, 0); // an impatient finger
        game.Run(2);
        Assert.Equal((thing.price, true, false),
            (ItemManager.GetChronoShard(), ItemManager.CheckStatusItem(thing.typeReward, 1, 0), ChronoManager.CheckAvailableToBuy(0)));
        // The thing is owned and its place sold by now. The shards would suffice, yet the balance
        // must not move.
        ChronoManager.ExchangeItem(thing, 0);
        game.Run(2);
        Assert.Equal(thing.price, ItemManager.GetChronoShard());
        Assert.Equal(thing, ChronoManager.SoldAt(0)); // and no fragment, of which the next one would be
    }

    /// <summary>
    /// With one piece in store and two taps in a row, the first takes the piece and pays 7 shards.
    /// The second finds none, so the end is 0 and 7, not -1 and 14.
    /// </summary>
    [Fact]
    public void The_trader_takes_one_piece_each_time()
    {
        const int Reward = Gacha.GachaManager.FirstInPieces, Shards = 7;
        Gacha.GachaManager.AddRewardPieceCount(Reward, 1);
        UIChronoTrader.Show();
        for (var tap = 0; tap < 2; tap++)
            UIChronoTrader.Instance.ClickTrade(Reward, Shards);
        Assert.Equal((0, Shards), (Gacha.GachaManager.GetRewardPieceCount(Reward), ItemManager.GetChronoShard()));
    }

    [Fact]
    public void A_thing_of_yesterday_takes_no_place_of_today()
    {
        var days = 0;
        // Both clocks read the captured day count, so days++ moves the date and the elapsed
        // seconds on together by 86,400. They are set before Live, which makes the first list one
        // of day 0.
        MachineClock.UtcNow = () => TestContent.Start.AddDays(days).AddSeconds(Time.Real);
        MachineClock.Elapsed = () => Time.Real + days * TimeSpan.SecondsPerDay;
        Live();
        var thing = Thing;
        ItemManager.SetChronoShard(100, TransactionSource.Chrono, "t");
        days++;
        _ = ChronoManager.GetTodayItems();
        // Six things alone could still be yesterday's list, so the wait also asks for a different
        // first one.
        Assert.True(game.RunUntil(() => ChronoManager.GetTodayItems().Count == 6 && Thing != thing, 3));
        // Yesterday's thing is offered for place 0, which a new thing holds now. The exchange must
        // cost nothing of the 100 shards and leave the place open.
        ChronoManager.ExchangeItem(thing, 0);
        game.Run(2);
        Assert.Equal((100, true), (ItemManager.GetChronoShard(), ChronoManager.CheckAvailableToBuy(0)));
    }

    [Fact]
    public void An_exchange_that_the_program_did_not_survive_is_made_once()
    {
        Live();
        ItemManager.SetChronoShard(100, TransactionSource.Chrono, "t");
        // Taken before the exchange, because both properties read live state and the restarts
        // below replace it.
        var (thing, before) = (Thing, Parts);
        // The line breaks only after Live, so the shop has its things but the exchange gets no
        // usable answer. Up to the restart neither shards nor parts may change.
        Web.Server = static _ => WebReply.Failed("the line is broken");
        ChronoManager.ExchangeItem(thing, 0);
        game.Run(2);
        Assert.Equal((100, before), (ItemManager.GetChronoShard(), Parts));
        // The first start has to complete the exchange that was left open, and the second must not
        // make it again: shards stay at 100 less one price, and parts at one more than before.
        for (var start = 0; start < 2; start++)
        {
            // Writing is finished, two frames may start more of it, and that is finished too.
            // Otherwise the kill could drop a half-written file and the outcome would depend on
            // timing.
            StoreFile.Finish();
            game.Step(2);
            StoreFile.Finish();
            game.Restart(isKilled: true);
            Live();
            Assert.True(game.RunUntil(() => ItemManager.GetPartChrono(thing.typeReward) == before + 1, 40));
            Assert.Equal(100 - thing.price, ItemManager.GetChronoShard());
        }
    }

    [Fact]
    public void Fragments_become_parts_and_gear_comes_level_by_level()
    {
        Live();
        var item = ChronoNormalShopConfig.instance.listPastItems[0];
        // Two parts cost four fragments at this rarity. Asking for 3 parts would need six of the 5
        // and does nothing, while asking for 2 leaves one fragment.
        ItemManager.SetPartChrono(ChronoManager.FragmentOf(item.rare), 5);
        ChronoManager.TransferItem(item.typeReward, item.rare, 3); // more than there is
        ChronoManager.TransferItem(item.typeReward, item.rare, 2);
        game.Run(2);
        Assert.Equal((1, 2), (ItemManager.GetPartChrono(ChronoManager.FragmentOf(item.rare)), ItemManager.GetPartChrono(item.typeReward)));

        ItemManager.SetChronoShard(120, TransactionSource.Chrono, "t");
        UIChronoShop.Show();
        // The amount is added to the balance and does not replace it, so -120 brings it back to
        // zero. The page was opened while the player could pay, and the click must go by what he
        // has now.
        ItemManager.SetChronoShard(-120, TransactionSource.Chrono, "t");
        UIChronoShop.Instance.ClickCraft(0);
        Assert.Equal((true, TypeRewardAll.CHRONO_SHARD), (UIItemInfo.isShow, UIItemInfo.showingItem)); // it says where they come from
        UIItemInfo.ClickClose();
        ItemManager.SetChronoShard(120, TransactionSource.Chrono, "t");
        // The first craft unlocks the shield and the second augments it, for 120 shards together.
        // Each needs its run before the next click, since the second level builds on the first.
        for (var level = 0; level < 2; level++)
        {
            UIChronoShop.Instance.ClickCraft(0);
            game.Run(2);
        }
        Assert.Equal((0, true, true), (ItemManager.GetChronoShard(), ItemManager.GetShieldUnlocked_LA(), ItemManager.GetShieldAugmented_LA()));
    }

    [Fact]
    public void Other_things_come_three_times_a_day()
    {
        Live();
        DecodeData.Set(GAMESTATE.CRYSTAl, 100);
        // The first reset is free and the others are paid. After four requests the counter stands
        // at 3 and 60 of the 100 crystals are spent.
        for (var reset = 0; reset < 4; reset++)
        {
            ChronoManager.ResetTodayItems(isPaid: reset > 0);
            game.Run(0.2);
        }
        Assert.Equal((3, 40), (ChronoManager.GetTodayReset, DecodeData.Get(GAMESTATE.CRYSTAl)));
    }

    [Fact]
    public void The_weeks_pack_comes_with_the_third_video_one_a_day()
    {
        Live();
        UITorvaneShop.Show();
        game.Settle();
        for (var day = 0; day < 4; day++)
        {
            for (var video = 0; video < 2; video++) // only the first one of a day counts
            {
                UITorvaneShop.Instance.Run(TorvaneShop.VideoDone(1));
                game.Step(3);
            }
            // Over the four days the count goes 1, 2, 3, 3 and the chests 0, 0, 2, 2: the pack
            // comes with the third video and not again on the fourth day.
            Assert.Equal((Math.Min(3, day + 1), day < 2 ? 0 : 2), (TorvaneShop.Watched(1), ItemManager.GetNormalChest()));
            UITorvaneShop.Instance.ClickTab(1);
            var watch = UITorvaneShop.Instance.list.Host.AllInChildren<PackCard>().First().buy;
            Assert.Equal((day < 2, day < 2), (watch.IsClosed, watch.Interactable)); // it can be pressed, and says that the next one comes tomorrow
            // All packs of the first tab are marked as bought, so that the daily step below has
            // something to clear.
            Array.ForEach(TorvaneShop.Tabs[0].Packs, static pack => ItemManager.SetPackBuyed(pack, 1));
            // Runs one row of the daily table by hand in place of moving the clock. Single throws
            // if no row or more than one has this order. The step also lets the next video count.
            DailyLimits.Table.Single(static row => row.Order == 49).Step();
            Assert.DoesNotContain(TorvaneShop.Tabs[0].Packs, TorvaneShop.IsBought);
        }
    }

    [Fact]
    public void Pieces_that_were_paid_for_wait_until_the_player_has_chosen()
    {
        Live();
        InAppManager.Fulfil(new() { id = "1", product = "torvane6", family = IapStatus.TorvaneShop, pack = 6 });
        StoreFile.Finish();
        game.Step(2);
        // The choice is still open when the game stops, so it has to be read back from the saved
        // data.
        game.Restart();
        Live();
        Assert.True(UISelectMatrixPiece.HasOwed);
        UISelectMatrixPiece.ShowOwed();
        game.Settle();
        // Going back must not give up the pieces: the same chooser is used for the choice
        // afterwards.
        game.PressBack();
        var item = UISelectMatrixPiece.Choices(MatrixRank.RANK_S).First();
        UISelectMatrixPiece.Instance.ClickSelectItem(item);
        UISelectMatrixPiece.Instance.ClickOK();
        // A second press on OK must give nothing more, so one piece is owned at the end and not
        // two.
        UISelectMatrixPiece.Instance.ClickOK();
        Assert.Equal((1, false), (MatrixPieces.Owned(MatrixRank.RANK_S, item), UISelectMatrixPiece.HasOwed));
    }

    /// <summary>Four doors to pieces, and the stones that come through each where nothing lacks any.</summary>
    public static TheoryData<string, int, Action> Pointless => new()
    {
        { "chosen", 7, static () => { UISelectMatrixPiece.Owe(MatrixRank.RANK_S, 7); UISelectMatrixPiece.ShowOwed(); } },
        { "in a pack", 15 + 8, static () => InAppManager.Fulfil(new() { id = "1", product = "bosspack37", family = IapStatus.BossPack, pack = 9 }) },
        { "of an event", 3, static () => new Present(default, default).Give([new(TypeRewardAll.BOOSTER_ITEM_RANDOM, 3, MatrixRank.RANK_S)]) },
        { "of the skin of the week", 4, static () => ItemManager.ClaimMatrixReward(17, 4, "") },
    };

    /// <summary>
    /// The rows hold delegates, which xunit cannot serialise, so they are enumerated when the test
    /// runs and not at discovery.
    /// </summary>
    [Theory, MemberData(nameof(Pointless), DisableDiscoveryEnumeration = true)]
    public void Who_lacks_no_pieces_gets_stones(string what, int stones, Action give)
    {
        // Each item of the pool gets just what it lacks, so whatever piece comes next has no place
        // to go.
        foreach (var item in MatrixPieces.Pool(MatrixRank.RANK_S, isAny: true))
            MatrixPieces.Give(MatrixRank.RANK_S, item, ItemSource.Matrix, "", MatrixPieces.Lacking(MatrixRank.RANK_S, item));
        give();
        // The stones are summed over kinds 1 to 10, since which kind comes does not matter here.
        // The row's name is the message, so a failure tells which door it was.
        Assert.True(stones == Enumerable.Range(1, 10).Sum(ItemManager.GetEvolveStone), what);
        Assert.False(UISelectMatrixPiece.hasInstance || UISelectMatrixPiece.HasOwed);
    }

    [Fact]
    public void Pieces_beyond_what_the_chosen_thing_takes_go_to_another()
    {
        int[] items = [.. UISelectMatrixPiece.Choices(MatrixRank.RANK_S).Take(2)];
        // The first item is filled until it lacks two. Of the 7 owed pieces it takes those 2, and
        // the chooser must come back with 5 for the second item.
        MatrixPieces.Give(MatrixRank.RANK_S, items[0], ItemSource.Matrix, "", MatrixPieces.Lacking(MatrixRank.RANK_S, items[0]) - 2);
        UISelectMatrixPiece.Owe(MatrixRank.RANK_S, 7);
        UISelectMatrixPiece.ShowOwed();
        foreach (var item in items)
        {
            game.Settle();
            UISelectMatrixPiece.Instance.ClickSelectItem(item);
            UISelectMatrixPiece.Instance.ClickOK();
            game.Settle();
            // GoOn does the work: it closes one shown reward after another and returns false when
            // none is left, which frees the screen for the next choice.
            while (UIRewardAll.GoOn())
            {
            }
        }
        Assert.Equal((true, 7 - 2, false),
            (MatrixPieces.IsOwned(MatrixRank.RANK_S, items[0]), MatrixPieces.Owned(MatrixRank.RANK_S, items[1]), UISelectMatrixPiece.HasOwed));
    }
}
