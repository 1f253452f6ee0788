/*
 * Covers the popup that picks a ship for one battle, and SwipPrefShip, which renumbers ships and
 * skins in old saves. The constructor loads an empty scene for the popups to open in. Choosing a
 * row sets ItemManager.startShip, which counts from 0, with 0 for the player's own ship, while
 * rows and passes use numbers from 1. The pass is used up later, by a separate call of TakePass.
 */
namespace Torvane.Tests;

/// <summary>Ships for one battle, and the old saves in which they had other numbers.</summary>
public sealed class ChooseSpaceshipTests : IDisposable
{
    readonly TestGame game = new();

    public ChooseSpaceshipTests() => game.Load("Test/Empty");

    public void Dispose() => game.Dispose();

    static UIChooseSpaceship Popup => UIChooseSpaceship.Instance;

    void Open(int caller = UIChooseSpaceship.ForLevel)
    {
        UIChooseSpaceship.Show(caller);
        game.Settle();
    }

    static ShipPassTile Row(int ship) => Popup.rows.Single(row => row.ship == ship);

    void Press(int ship) => game.Press(Row(ship).button);

    [Theory]
    [InlineData(2, 0), InlineData(3, 2), InlineData(5, 2), InlineData(6, 3), InlineData(9, 6), InlineData(11, 8), InlineData(12, 9), InlineData(15, 9)]
    public void VIP_levels_open_one_ship_after_the_other(int vip, int free)
    {
        ItemManager.vip = vip;
        // Counts the unbroken run of free ships from 2 up to 10, so 9 is the highest count.
        Assert.Equal(free, Enumerable.Range(2, 9).TakeWhile(UIChooseSpaceship.IsFree).Count());
        Open();
        Assert.All(Popup.rows, row => Assert.Equal(row.ship - 1 <= free ? "∞" : "x0", row.txtCountSpaceship.Text));
        Press(2);
        // The pass is added after the choice: a free ship must not use it, nor may the player's
        // own ship when none was free.
        ItemManager.SetNumSpaceShip(2, 1);
        Assert.Equal((free > 0 ? 1 : 0, 0), (ItemManager.startShip, UIChooseSpaceship.TakePass()));
    }

    [Fact]
    public void A_pass_is_used_by_the_battle_and_by_nothing_else()
    {
        RewardAllManager.UpdateRewardData(TypeRewardAll.NUM_SPACE7, 2, "", TransactionSource.Chest, DetailSource.Chest);
        // Choosing twice still shows two passes, and opening again sets the earlier choice back to
        // 0.
        for (var i = 0; i < 2; i++)
        {
            Open();
            Assert.Equal((0, "x2"), (ItemManager.startShip, Row(7).txtCountSpaceship.Text));
            Press(7);
            Assert.Equal((6, false), (ItemManager.startShip, UIChooseSpaceship.hasInstance));
        }
        Open();
        game.PressBack();
        UIChooseSpaceship.TakePass(); // with the player's own ship
        Assert.Equal((0, 2), (ItemManager.startShip, ItemManager.GetNumSpaceShip(7)));
        ItemManager.startShip = 6;
        UIChooseSpaceship.TakePass();
        Assert.Equal(1, ItemManager.GetNumSpaceShip(7));
    }

    /// <summary>
    /// Ship, gold, crystals, and whether they buy the pass. Where they do, the money is the exact
    /// price and ends at 0. The refusals show that 99 crystals do not make up for one missing gold,
    /// nor 9999 gold for crystals.
    /// </summary>
    [Theory]
    [InlineData(2, 500, 0, true), InlineData(4, 2000, 0, true), InlineData(4, 1999, 99, false), InlineData(5, 2500, 0, true)]
    [InlineData(6, 0, 1, true), InlineData(7, 9999, 0, false), InlineData(10, 0, 2, true)]
    public void A_pass_is_sold_for_what_the_player_has(int ship, int gold, int crystals, bool isSold)
    {
        DecodeData.Set(GAMESTATE.GOLD, gold);
        DecodeData.Set(GAMESTATE.CRYSTAl, crystals);
        Open();
        Press(ship);
        game.Press(UIDialogBuyItem.Instance.btnBuy);
        Assert.Equal(isSold ? (ship - 1, 1, 0, 0) : (0, 0, gold, crystals),
            (ItemManager.startShip, ItemManager.GetNumSpaceShip(ship), DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl)));
        Assert.Equal(!isSold, UIDialogBuyItem.hasInstance); // tells what is missing
    }

    /// <summary>
    /// Ships 4 and 5 trade numbers and take power and limit along: the 4 with 3/5 becomes 5, the 5
    /// with 7/9 becomes 4. Skin 1 of ship 5 turns into skin 2 of ship 4 when 5 alone was owned, and
    /// stays 51 in the other cases.
    /// </summary>
    [Theory]
    [InlineData(false, true, "4:7/9 5:- skins 42")] // the one that was 5
    [InlineData(true, false, "4:- 5:3/5 skins 51")]
    [InlineData(true, true, "4:7/9 5:3/5 skins 51")]
    [InlineData(false, false, "4:- 5:- skins 51")]
    public void An_old_save_gets_todays_numbers_once(bool hasFour, bool hasFive, string after)
    {
        if (hasFour)
            SwipPrefShip.SetShip(4, true, 3, 5);
        if (hasFive)
            SwipPrefShip.SetShip(5, true, 7, 9);
        SwipPrefShip.SetOwnedSkin(5, 1, true);
        var before = Describe();
        SwipPrefShip.CheckSwipShip();
        Assert.Equal(before, Describe()); // a save of today
        // The second round proves that running again does not trade the numbers back.
        for (var i = 0; i < 2; i++)
        {
            SwipPrefShip.CheckSwipShip(isOld: true);
            Assert.Equal(after, Describe());
        }

        static string Describe() =>
            $"4:{Ship(4)} 5:{Ship(5)} skins {string.Join(' ', new[] { (4, 1), (4, 2), (5, 1), (5, 2) }.Where(static s => SwipPrefShip.IsOwnedShin(s.Item1, s.Item2)).Select(static s => $"{s.Item1}{s.Item2}"))}";
        static string Ship(int ship) => SwipPrefShip.IsOwnedShip(ship) ? $"{SwipPrefShip.PowerShip(ship)}/{SwipPrefShip.LimitPowerShip(ship)}" : "-";
    }

    /// <summary>
    /// Skin 1 becomes 2 and skin 2 becomes 3. With both owned, 2 has to move before 1 takes its
    /// place, or one would be lost and "23" would not come out.
    /// </summary>
    [Theory]
    [InlineData(false, false, ""), InlineData(true, false, "2"), InlineData(false, true, "3"), InlineData(true, true, "23")]
    public void The_first_ships_skins_move_up(bool hasFirst, bool hasSecond, string after)
    {
        if (hasFirst)
            SwipPrefShip.SetOwnedSkin(1, 1, true);
        if (hasSecond)
            SwipPrefShip.SetOwnedSkin(1, 2, true);
        SwipPrefShip.CheckSwipShip(isOld: true);
        Assert.Equal(after, string.Concat(Enumerable.Range(1, 3).Where(static skin => SwipPrefShip.IsOwnedShin(1, skin))));
    }
}
