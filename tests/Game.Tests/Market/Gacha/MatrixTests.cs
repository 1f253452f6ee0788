/*
 * Drives the hourly matrix board, its piece bookkeeping and the two windows that sell or play it,
 * through a fresh headless game per test. Time comes from a field that a test moves by hand, so an
 * hour passes without waiting. Board tests set the stored turns and crystals, call MatrixBoard and
 * compare what is left. Page tests press the real buttons, then let frames run until the reward or
 * message is due.
 */
using static Torvane.TypeRewardAll;

namespace Torvane.Tests;

/// <summary>The matrix board: what it holds, what a run costs, and that its pieces become the things themselves.</summary>
public sealed class MatrixTests : IDisposable
{
    readonly TestGame game = new();
    DateTime now = new(2026, 3, 4, 12, 0, 0);

    /// <summary>
    /// The clock reads the field at each call, so a later change of now moves the game's time at
    /// once. The zero offset keeps local hours equal to those written here.
    /// </summary>
    public MatrixTests() => (MachineClock.Offset, MachineClock.UtcNow) = (static () => TimeSpan.Zero, () => now);

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Goes straight to the stored amount, past whatever the game does when crystals are earned or
    /// spent, so a test can set an exact purse.
    /// </summary>
    static int Crystals
    {
        get => DecodeData.Get(GAMESTATE.CRYSTAl);
        set => DecodeData.Set(GAMESTATE.CRYSTAl, value);
    }

    [Fact]
    public void It_is_drawn_anew_each_hour_from_what_the_player_lacks()
    {
        // The tuple is evaluated left to right: the first call draws the board, the second finds
        // the hour already served. From 12:00, the step to 12:59 must still answer false and the
        // one to 13:01 true.
        Assert.Equal((true, false), (MatrixBoard.RenewIfDue(), MatrixBoard.RenewIfDue()));
        now = now.AddMinutes(59);
        Assert.False(MatrixBoard.RenewIfDue());
        now = now.AddMinutes(2);
        Assert.True(MatrixBoard.RenewIfDue());

        // With each S, A and B item unlocked, no slot has a reason to offer one, so the boards
        // below must fill up with the other kinds of prize.
        foreach (var (rank, count) in new[]
        {
            (MatrixRank.RANK_S, Inventory.maxItemS), (MatrixRank.RANK_A, Inventory.maxItemA), (MatrixRank.RANK_B, Inventory.maxItemB),
        })
            for (var item = 0; item < count; item++)
                Inventory.SetUnlock((int)rank, item, 0, ItemSource.Matrix, "");
        // The draw is random, so one board would prove little; twenty are looked through slot by
        // slot.
        for (var board = 0; board < 20; board++)
        {
            MatrixBoard.Renew();
            for (var slot = 0; slot < MatrixBoard.Slots; slot++)
            {
                var thing = MatrixBoard.At(slot);
                Assert.Equal(thing.Rank == MatrixRank.EXPERT_ITEM, thing.HasPieces);
                // A prize has to be a stone, come in pieces, or be of a kind the reward window can
                // hand out. Otherwise a run could stop on something nobody can grant.
                Assert.True(thing.IsStone || thing.HasPieces || RewardAllManager.CanGrant(thing.Kind), $"{thing.Kind}");
            }
        }
    }

    /// <summary>
    /// One run costs 20. Three together cost 58 where single ones would come to 60, and ten cost
    /// 180 where single ones would come to 200.
    /// </summary>
    [Theory]
    [InlineData(10, true, 180, 0), InlineData(3, true, 58, 0), InlineData(3, false, 20, 2)]
    public void All_runs_together_are_cheaper(int left, bool all, int price, int leftAfter)
    {
        MatrixBoard.RenewIfDue();
        DecodeData.Set(GAMESTATE.MATRIX_PAID_TURN, left);
        // One crystal short must give null and use up nothing, which the next call proves: with
        // the exact price it still finds the full number of runs and leaves the purse at 0.
        Crystals = price - 1;
        Assert.Null(MatrixBoard.RunPaid(all));
        Crystals = price;
        var runs = MatrixBoard.RunPaid(all);
        Assert.Equal((all ? left : 1, leftAfter, 0), (runs.Count, MatrixBoard.PaidRuns, Crystals));
        Crystals = 1000;
        // With no paid runs left, even 1000 crystals buy none.
        if (leftAfter == 0)
            Assert.Null(MatrixBoard.RunPaid(all));
    }

    [Fact]
    public void Enough_pieces_are_the_thing_and_then_it_gives_nothing_more()
    {
        MatrixBoard.RenewIfDue();
        // Slot 5 is taken to hold an expert item. It is fetched before the runs and asked for
        // IsDone after them.
        var expert = MatrixBoard.At(5);
        var given = 0;
        DecodeData.Set(GAMESTATE.MATRIX_FREE_TURN, 1000);
        // A thousand free turns land on slot 5 far more often than it has pieces to give. Once the
        // item is complete such a run brings NONE, so only stops that gave something are counted:
        // 15, which makes level 3.
        while (MatrixBoard.FreeRuns > 0)
            given += MatrixBoard.RunFree().Count(static run => run.Slot == 5 && run.Prize.Kind != NONE);
        Assert.Equal((15, 3, true), (given, Inventory.GetTypeItemOwned((ExpertItemId)expert.Item), expert.IsDone));
        Assert.Null(MatrixBoard.RunFree());
    }

    [Theory]
    [InlineData(MatrixRank.RANK_S, false), InlineData(MatrixRank.RANK_A, false), InlineData(MatrixRank.RANK_B, false), InlineData(MatrixRank.RANK_S, true)]
    [InlineData(MatrixRank.RANK_A, true), InlineData(MatrixRank.RANK_B, true), InlineData(MatrixRank.EXPERT_ITEM, false)]
    public void Chance_brings_pieces_of_all_that_their_list_shows_and_the_player_lacks(MatrixRank rank, bool isAny)
    {
        const int Draws = 300;
        // Owning item 0 puts something into the pool that the draw must leave out and the list
        // must mark.
        Inventory.SetUnlock((int)rank, 0, 0, ItemSource.Matrix, "");
        UiDetailBossPack.Show(rank, isAny);
        game.Settle();
        // Compares sets of pictures, since a cell shows no item number. Equality works both ways:
        // no draw may bring what the list lacks or marks as chosen, and nothing listed may be
        // missing from 300 draws.
        Assert.Equal(UiDetailBossPack.Instance.Host.AllInChildren<ItemCell>().Where(static cell => !cell.Chosen).Select(static cell => cell.icon.Picture).ToHashSet(),
            Enumerable.Range(0, Draws).Select(_ => RewardLook.Of(MatrixPieces.KindOf(rank, MatrixPieces.Draw(rank, isAny))).Icon).ToHashSet());
    }

    [Theory, InlineData(MatrixRank.RANK_S), InlineData(MatrixRank.RANK_A), InlineData(MatrixRank.RANK_B)]
    public void Each_thing_takes_as_many_pieces_as_are_said(MatrixRank rank)
    {
        // The list is copied first because giving pieces changes IsOwned, on which the filter
        // depends.
        foreach (var item in MatrixPieces.Pool(rank).Where(item => !MatrixPieces.IsOwned(rank, item)).ToArray())
        {
            // One piece less than needed must not unlock the thing; the next call, which names no
            // amount, must add the last one. The item stands in the compared tuple so that a
            // failure tells which it was.
            MatrixPieces.Give(rank, item, ItemSource.Matrix, "", MatrixPieces.Needed(rank, item) - 1);
            var isEarly = MatrixPieces.IsOwned(rank, item);
            MatrixPieces.Give(rank, item, ItemSource.Matrix, "");
            Assert.Equal((item, false, true), (item, isEarly, MatrixPieces.IsOwned(rank, item)));
        }
    }

    [Fact]
    public void No_expert_piece_of_a_pack_is_lost_while_an_item_can_still_rise()
    {
        int[] items = [.. MatrixPieces.ItemsOf(MatrixRank.EXPERT_ITEM)];
        // Leaves room in two items only: the first has no pieces, the second 14 of 15, and the
        // rest are full.
        foreach (var item in items[1..])
            MatrixPieces.Give(MatrixRank.EXPERT_ITEM, item, ItemSource.Matrix, "", item == items[1] ? 14 : 15);
        InAppManager.Fulfil(new() { id = "1", product = "bosspack6", family = IapStatus.BossPack, pack = 6 });
        // The pack brings 2 + 2 + 1 = 5 pieces. One completes the second item at 15, and the other
        // four must go to the first instead of being lost on a full one.
        Assert.Equal((2 + 2 + 1 - 1, 15), (MatrixPieces.Owned(MatrixRank.EXPERT_ITEM, items[0]), MatrixPieces.Owned(MatrixRank.EXPERT_ITEM, items[1])));
    }

    [Fact]
    public void The_page_plays_a_run_that_is_over()
    {
        DecodeData.Set(GAMESTATE.MATRIX_FREE_TURN, 1);
        DecodeData.Set(GAMESTATE.MATRIX_PAID_TURN, 0); // those of the day are used up
        NewQuestManager.isGoMatrix = true; // a quest has sent him
        MatrixController.Show();
        game.Settle();
        Assert.False(NewQuestManager.isGoMatrix);
        game.Press(MatrixController.Instance.main);
        // The turn is used up at the press, before the run has played out, so leaving early can't
        // win it back.
        Assert.Equal(0, MatrixBoard.FreeRuns);
        // Back doesn't leave the page while a run plays but cuts it short: the reward must appear
        // within a second and the page must still be there.
        game.PressBack();
        Assert.True(game.RunUntil(UIRewardAll.IsShowing, 1));
        Assert.True(MatrixController.hasInstance);
    }

    [Fact]
    public void A_run_that_stops_on_something_complete_says_so()
    {
        DecodeData.Set(GAMESTATE.MATRIX_FREE_TURN, 1000);
        MatrixController.Show();
        game.Settle();
        // Completes whatever comes in pieces on this board, so that a later run can stop on a slot
        // with nothing left to give.
        for (var slot = 0; slot < MatrixBoard.Slots; slot++)
            if (MatrixBoard.At(slot) is { HasPieces: true } thing)
                MatrixPieces.Give(thing.Rank, thing.Item, ItemSource.Event, "", MatrixPieces.Lacking(thing.Rank, thing.Item));
        bool isGiven;
        do
        {
            game.Press(MatrixController.Instance.main);
            game.PressBack(); // it comes to its end at once
            game.Run(0.5);
            // GoOn answers true while there is a reward to dismiss, so isGiven stays false only
            // after a run that brought none. That run ends the outer loop, and its message is
            // checked.
            for (isGiven = false; UIRewardAll.GoOn(); isGiven = true)
                game.Run(0.5);
        }
        while (isGiven);
        Assert.Equal(LocalizationManager.GetLocalizedValue("msg_have_got_this"), ToastManager.Instance.textToast.Text);
    }

    [Fact]
    public void A_random_piece_is_told_when_its_draw_has_run()
    {
        Crystals = 100;
        // The buying window takes what it offers from the gameplay instance, so this must be set
        // before Show.
        UIGameplay.instance = new() { packShowMatrix = TypeBuyMatrix.RANDOM_ITEM_S };
        UIBuyMatrix.Show(null);
        game.Settle();
        var ui = UIBuyMatrix.Instance;
        game.Press(ui.btnBuy);
        game.Settle();
        DialogConfirm.Instance.OnClickYes();
        // At 1.5 seconds after the yes the draw still runs, and neither name, details nor amount
        // may give the result away. By 2.7 seconds the name must be there.
        game.Run(1.5);
        Assert.False(ui.txtNameItem.Host.Active || ui.txtItemDetail.Host.Active || ui.txtBuffDamage.Host.Active || ui.imgItem.amount.Host.Active);
        game.Run(1.2);
        Assert.True(ui.txtNameItem.Host.Active);
    }

    [Fact]
    public void The_offer_after_a_battle_sells_one_piece_and_goes_on()
    {
        var closed = 0;
        Crystals = 45;
        UIBuyMatrix.Show(() => closed++);
        game.Settle();
        game.Press(UIBuyMatrix.Instance.btnBuy);
        game.Settle();
        Assert.Contains(DialogConfirm.Instance.Host.AllInChildren<Label>(), static label => label.Text.StartsWith("1 of ", StringComparison.Ordinal));
        DialogConfirm.Instance.OnClickYes();
        game.Settle();
        // 45 - 5 = 40 crystals were paid. The callback must not have run yet, for the reward still
        // covers the screen and the game would go on beneath it.
        Assert.Equal((5, 0, true), (Crystals, closed, UIRewardAll.IsShowing()));
        Assert.Equal(1, WKExpertItemManager.readyExpertItemInfos.Sum(static item => ItemManager.GetValueItem((int)MatrixRank.EXPERT_ITEM, (int)item.itemId)));
        // The first call ends the flying in, the second puts the reward away; only then may the
        // callback run, and once.
        UIRewardAll.GoOn();
        UIRewardAll.GoOn();
        game.Run(1);
        Assert.Equal(1, closed);

        // Completes each expert item on offer. With nothing left to sell, Show must call back at
        // once without opening a window, or the game would stand still after the battle.
        foreach (var item in WKExpertItemManager.readyExpertItemInfos)
            for (var piece = 0; piece < 15; piece++)
                MatrixPieces.Give(MatrixRank.EXPERT_ITEM, (int)item.itemId, ItemSource.Matrix, "");
        UIBuyMatrix.Show(() => closed++);
        Assert.Equal((2, false), (closed, UIBuyMatrix.hasInstance));
    }
}
