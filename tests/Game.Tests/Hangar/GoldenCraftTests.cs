/*
 * Checks that chests, keys, pieces and parts of golden ships add up when a server decides over
 * each change. Live comes first in each test: it sets the level and puts LocalWorld.Answer behind
 * Web.Server. Own then fills the stock, and GoldenCraft or a button of UIZarozed sends a request.
 * The answer comes some steps later, so game.RunUntil steps the game until ZarozedManager holds
 * the new numbers, which Stock and AllParts read back. An assertion without that wait would still
 * see the old stock.
 */
using static Torvane.TypeZarozedShip;

namespace Torvane;

/// <summary>Golden ships, with the world that decides over their parts.</summary>
public sealed class GoldenCraftTests : IDisposable
{
    /// <summary>
    /// Ship counts from zero, as Parts, Merge and UIZarozed.Show take it. The target ship and the
    /// keys of owned ships count from one, hence Ship + 1 there; a target of 0 means that no ship
    /// is wanted.
    /// </summary>
    const int Ship = 3, Parts = 9;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    void Live()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        Web.Server = LocalWorld.Answer;
        game.Load("Home");
        game.Run(2);
    }

    static void Own(int chests, int keys, int pieces)
    {
        ZarozedManager.SetZarozedChest(GOLDEN, chests, TransactionSource.Chest, "");
        ZarozedManager.SetZarozedKey(keys, TransactionSource.Chest, "");
        ZarozedManager.SetZarozedKeyPiece(pieces, TransactionSource.Chest, "");
    }

    /// <summary>
    /// Sums over all ships, as a part from a chest or a merge can land on another ship than the one
    /// under test.
    /// </summary>
    static int AllParts => Enumerable.Range(0, SyncDataUtil.MAX_ZAROZED_SHIP).Sum(static ship => ZarozedManager.Parts(ship, GOLDEN).Sum());

    static (int Chests, int Keys, int Pieces, int Parts) Stock =>
        (ZarozedManager.GetZarozedChest(GOLDEN), ZarozedManager.GetZarozedKey(), ZarozedManager.GetZarozedKeyPiece(), AllParts);

    [Fact]
    public void A_wanted_ship_is_complete_after_ten_chests_for_each_part()
    {
        Live();
        ZarozedManager.SetTargetShip(Ship + 1);
        // That is 90 chests, 88 keys and 29 pieces. Ten pieces make a key, so CraftKeys turns 20
        // of them into the two missing keys and leaves 9.
        Own(10 * Parts, 10 * Parts - 2, 29);
        Assert.True(GoldenCraft.CraftKeys());
        Assert.False(GoldenCraft.OpenChests()); // the keys are not there yet
        Assert.True(game.RunUntil(static () => ZarozedManager.GetZarozedKey() == 10 * Parts, 10));
        while (GoldenCraft.ChestsToOpen > 0)
        {
            // The count is taken anew before each request, so that the wait below ends with this
            // answer and not with an earlier one.
            var left = Stock.Chests;
            Assert.True(GoldenCraft.OpenChests());
            Assert.True(game.RunUntil(() => Stock.Chests < left, 10));
        }
        Assert.Equal((0, 0, 9, 10 * Parts), Stock);
        Assert.True(GoldenCraft.CanCraft(Ship));
        game.CloseAll();
        UIZarozed.Show(Ship);
        game.Settle();
        // A level takes one part of each of the nine kinds, so 90 parts become 81. The nine parts
        // given at the end of the round make 90 again, and the second level must leave 81 as well.
        for (var level = 1; level <= 2; level++)
        {
            game.Press(UIZarozed.Instance.main);
            Assert.True(game.RunUntil(() => ZarozedManager.GetZarozedShipLv(Ship, GOLDEN) == level, 10));
            game.Settle();
            Assert.Equal((level, 9 * Parts, level == 1), (level, AllParts, UIRewardAll.IsShowing())); // only the first time it is a new ship
            while (UIRewardAll.GoOn())
                game.Settle();
            for (var part = 0; part < Parts; part++)
                ZarozedManager.SetZarozedPart(Ship, part, 1, TransactionSource.Chest, "", GOLDEN);
            UIZarozed.Show(Ship);
        }
        UIZarozedHistory.Show();
        Assert.True(game.RunUntil(static () => UIZarozedHistory.Instance.list.GetItemCount() > 0, 3));
        Assert.All(UIZarozedHistory.Instance.list._dataList, static line => Assert.All(line.Parts, static part => Assert.True(part.IsWon)));
    }

    [Fact]
    public void A_missing_part_begins_the_count_anew_however_it_comes()
    {
        Live();
        ZarozedManager.SetTargetShip(1); // one that he has, so that chance brings its parts, too
        for (var chest = 0; chest < 30; chest++)
        {
            // Missing counts the kinds of which he has none, so a part that he already had leaves
            // it as it was. The failed count must be zero after exactly those chests that brought
            // a new kind.
            var missing = Missing();
            Own(1, 1, 0);
            Assert.True(GoldenCraft.OpenChests());
            Assert.True(game.RunUntil(static () => Stock.Chests == 0, 10));
            Assert.Equal(Missing() < missing, ZarozedManager.GetFailedCount() == 0);
        }

        static int Missing() => ZarozedManager.Parts(0, GOLDEN).Count(static part => part == 0);
    }

    [Fact]
    public void A_ship_that_takes_no_more_parts_is_not_wanted_any_longer()
    {
        Live();
        ZarozedManager.SetTargetShip(Ship + 1);
        // The level is added to the one he has: this call leaves the ship one below the highest,
        // where it may still be wanted, and the next one brings it to the top.
        ZarozedManager.SetZarozedShipLv(Ship, GoldenCraft.HighestLevel - 1, GOLDEN);
        Assert.Equal(Ship + 1, ZarozedManager.GetTargetShip());
        ZarozedManager.SetZarozedShipLv(Ship, 1, GOLDEN);
        Own(20, 20, 0);
        UIZarozed.Show(Ship);
        game.Press(UIZarozed.Instance.main);
        Assert.True(game.RunUntil(static () => Stock.Chests == 0, 10));
        Assert.Equal((0, 0), (ZarozedManager.GetTargetShip(), ZarozedManager.Parts(Ship, GOLDEN).Sum())); // he does not own it, so that chance does not bring them
    }

    [Fact]
    public void Two_parts_become_another_one()
    {
        Live();
        // Each round puts in two parts and gets one back, so the sum equals the number of merges.
        // What comes out is drawn, and thirty rounds give it many chances to land on the two kinds
        // that must end empty.
        for (var merge = 1; merge <= 30; merge++)
        {
            ZarozedManager.SetZarozedPart(Ship, 0, 1, TransactionSource.Chest, "", GOLDEN);
            ZarozedManager.SetZarozedPart(Ship, 1, 1, TransactionSource.Chest, "", GOLDEN);
            Assert.True(GoldenCraft.Merge(Ship, 0, 1));
            Assert.True(game.RunUntil(() => AllParts == merge, 10));
        }
        Assert.Equal([0, 0], ZarozedManager.Parts(Ship, GOLDEN).Take(2));
    }

    [Theory, InlineData(2), InlineData(Ship + 1)] // he has another one, or only the finished one
    public void What_a_finished_ship_has_left_becomes_a_part_of_another_one(int owned)
    {
        Live();
        foreach (var ship in new[] { owned, Ship + 1 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        ZarozedManager.SetZarozedShipLv(Ship, GoldenCraft.HighestLevel, GOLDEN);
        ZarozedManager.SetZarozedPart(Ship, 0, 2, TransactionSource.Chest, "", GOLDEN);
        // Both parts are of kind 0, so the same kind is named twice and the stock of two is used
        // up. The single part left, and the 20 from the chests below, must all belong to other
        // ships.
        Assert.True(GoldenCraft.Merge(Ship, 0, 0));
        Assert.True(game.RunUntil(static () => AllParts == 1, 10));
        Own(20, 20, 0);
        Assert.True(GoldenCraft.OpenChests());
        Assert.True(game.RunUntil(static () => AllParts == 21, 10));
        Assert.Equal(0, ZarozedManager.Parts(Ship, GOLDEN).Sum());
    }

    [Fact]
    public void What_the_shop_has_brought_can_be_used_at_once()
    {
        Live();
        game.CloseAll(); // the gift of the day
        UIZarozed.Show(Ship);
        game.Settle();
        // The stock changes while the screen is already open and nothing shows it again, so the
        // button has to take up the new chest and key by itself.
        game.InShop(static () => Own(1, 1, 0));
        game.Press(UIZarozed.Instance.main);
        Assert.True(game.RunUntil(static () => Stock.Chests == 0, 10));
        Assert.Equal(Ship + 1, ZarozedManager.GetTargetShip()); // the one on view, as he has named no other
    }

    [Fact]
    public void The_button_names_the_pieces_that_it_takes()
    {
        Live();
        // 29 pieces are enough for two keys, so the button must say 20 and not 29, and 9 pieces
        // stay.
        Own(0, 0, 29);
        UIZarozed.Show(Ship);
        Assert.Equal("20", UIZarozed.Instance.main.amount.Text);
        game.Press(UIZarozed.Instance.main);
        Assert.True(game.RunUntil(static () => Stock == (0, 2, 9, 0), 10));
    }

    [Fact]
    public void Another_chest_is_opened_even_when_the_first_completed_the_ship()
    {
        Live();
        // Enough for two full rounds, so that chests are left for the button that opens again.
        Own(2 * GoldenCraft.MostAtOnce, 2 * GoldenCraft.MostAtOnce, 0);
        UIZarozed.Show(Ship);
        game.Settle();
        var screen = UIZarozed.Instance;
        game.Press(screen.main);
        Assert.True(game.RunUntil(() => screen.opening.IsOpen, 10));
        screen.opening.GoOn();
        // With one part of each kind the ship could now be crafted. The level of 0 at the end
        // shows that the second press opened chests and did not craft instead.
        for (var part = 0; part < Parts; part++)
            ZarozedManager.SetZarozedPart(Ship, part, 1, TransactionSource.Chest, "", GOLDEN);
        game.Press(screen.opening.again);
        Assert.True(game.RunUntil(static () => Stock.Chests == 0, 10));
        Assert.Equal(0, ZarozedManager.GetZarozedShipLv(Ship, GOLDEN));
    }

    [Fact]
    public void What_the_world_decides_reaches_a_game_that_was_killed_meanwhile()
    {
        Live();
        // No answer gets through, so the request for the merge has to wait, and the two parts must
        // still be there after the long run below.
        Web.Server = static _ => WebReply.Failed("the line is broken");
        ZarozedManager.SetZarozedPart(Ship, 0, 2, TransactionSource.Chest, "", GOLDEN);
        UIZarozed.Show(Ship);
        game.Settle();
        var screen = UIZarozed.Instance;
        // The same part is chosen twice, once for each of the two that go into the merge.
        screen.ClickSelectPart(0);
        screen.ClickSelectPart(0);
        game.Press(screen.merge);
        game.Run(12);
        Assert.Equal(2, AllParts);
        StoreFile.Finish(); // an earlier write
        // These steps let the present state go out as a new write, and the second Finish sees it
        // to its end. Without them the kill could lose the waiting request.
        game.Step(2);
        StoreFile.Finish();
        game.Restart(isKilled: true);
        // Puts the answering server back, so the request kept from before the kill can now be
        // decided.
        Live();
        Assert.True(game.RunUntil(static () => AllParts == 1, 60));
        // More time passes to show that the merge is counted once: a repeated answer must not
        // change the single part.
        game.Run(5);
        Assert.Equal(1, AllParts);
    }
}
