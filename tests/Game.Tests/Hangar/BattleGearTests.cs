/*
 * Checks battle gear from its rules in BattleGearManager to the screens that use them. Levels,
 * parts, gold and owned ships are saved values, which the tests write before they load the
 * "Upgrade" scene or open a dialog, since the scene chooses its ship from them. Gear is stored
 * under ship numbers from 0, while UpgradeWP and the target ship count from 1. Button presses go
 * through TestGame, and the result is read back from the saved values or from the open dialog.
 */
using static Torvane.BattleGearRarity;

namespace Torvane;

public sealed class BattleGearTests : IDisposable
{
    /// <summary>
    /// Counted from 0, so the same ship is Ship + 1 wherever ownership is saved.
    /// </summary>
    const int Ship = 3;
    const BattleGearType Weapon = BattleGearType.DMG;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static void Own(BattleGearRarity rarity, int count) => BattleGearManager.AddItems(Ship, Weapon, rarity, count, "", TransactionSource.Chest);

    /// <summary>
    /// A multiple of five is the full fifth step of its rarity and not the start of the next one:
    /// level 5 is still Common at step 5 but improves to Rare, and level 6 is Rare at step 1. Level
    /// 0 is the exception, Common at step 0.
    /// </summary>
    [Theory]
    [InlineData(0, Common, 0, Common), InlineData(4, Common, 4, Common), InlineData(5, Common, 5, Rare), InlineData(6, Rare, 1, Rare), InlineData(25, Legendary, 5, Immortal)]
    public void Five_levels_are_one_rarity(int level, BattleGearRarity rarity, int step, BattleGearRarity next) =>
        Assert.Equal((rarity, step, next),
            (BattleGearManager.GetRarityFromLevel(level), BattleGearManager.GetSubLevelFromLevel(level), BattleGearManager.GetUpgradeRarity(level)));

    [Fact]
    public void Parts_and_gold_charge_a_level_and_one_more_part_leads_on()
    {
        // Of the ten parts the first level takes one, the charge two and the step to level 2 one
        // more, which leaves six. The charge alone costs gold: 1,500 - 1,000 = 500.
        Own(Common, 10);
        Assert.True(BattleGearManager.Improve(Ship, Weapon, Common));   // the first level needs no charge
        Assert.Equal((1, 9), (BattleGearManager.GetLevel(Ship, Weapon), BattleGearManager.GetItems(Ship, Weapon, Common)));

        Assert.False(BattleGearManager.Improve(Ship, Weapon, Common));  // no gold
        GoldInapp.UpdateGold(1500, CollectGold.Campaign, PVPType.PvP1vs1);
        Assert.Equal(new(2, 2, 1000), BattleGearManager.Next(Ship, Weapon, Common));
        Assert.True(BattleGearManager.CanImprove(Ship, Weapon));
        Assert.True(BattleGearManager.Improve(Ship, Weapon, Common));
        // Level 1 is Common, so a Rare part does not fit, although the gear is charged and waits
        // for one more part.
        Assert.False(BattleGearManager.Fits(Ship, Weapon, Rare));
        Assert.True(BattleGearManager.Improve(Ship, Weapon, Common));
        Assert.Equal((2, 0, 6, 500),
            (BattleGearManager.GetLevel(Ship, Weapon), BattleGearManager.GetPoints(Ship, Weapon),
                BattleGearManager.GetItems(Ship, Weapon, Common), DecodeData.Get(GAMESTATE.GOLD)));
        Assert.Equal(4, BattleGearManager.GetCurrentStrength(Ship, Weapon));
    }

    [Theory, InlineData(5, Common, Rare), InlineData(25, Legendary, Immortal)]
    public void Parts_that_are_too_good_to_charge_with_lead_to_others_and_cost_nothing(int level, BattleGearRarity needed, BattleGearRarity owned)
    {
        // Far more than is needed, so that the parts alone can stand in the way.
        const int Gold = 2_000_000;
        DecodeData.Set(GAMESTATE.GOLD, Gold);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(Ship + 1), 1);
        WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", Ship, Weapon), level);
        Own(owned, 12);
        game.Load("Upgrade"); // it opens on the last of his ships
        game.Run(0.3);
        UIBattleGear.Show();
        // Level 5 is charged with Common and level 25 with Legendary parts. The player holds only
        // the next rarity, which the screen must not choose for him.
        Assert.Equal(needed, UIBattleGear.Instance.selectedRarity);
        game.Press(UIBattleGear.Instance.main);
        Assert.Equal((true, false, Gold), (UIChestController.hasInstance, UIDialogBuyItem.hasInstance, DecodeData.Get(GAMESTATE.GOLD)));
    }

    [Fact]
    public void Chests_are_for_no_ship_whose_gear_is_at_its_end()
    {
        foreach (var ship in new[] { 1, 2, 4 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        // Ship 2 has the gear number 1. Level 30 is the end, where nothing is left to improve.
        WKEncryptedData.SetInt("BAGELEVEL__1_0_", 30);
        WKEncryptedData.SetInt("BAGELEVEL__1_1_", 30);
        UIChestController.Show(TypeChest.MilitaryChest);
        game.Settle();
        var (ships, next) = (new List<int>(), UIChestController.Instance.target.Host.AllInChildren<IconButton>().Last());
        for (var press = 0; press < 3; press++)
        {
            game.Press(next);
            ships.Add(BattleGearManager.GetTargetShip());
        }
        // The button goes round the owned ships by their numbers from 1, leaves out ship 2 and
        // ends at 0, which stands for no ship.
        Assert.Equal([1, 4, 0], ships);
        // Choosing the finished ship directly comes to the same as choosing none, and then no part
        // is wanted either: -1.
        BattleGearManager.SetTargetShip(2);
        Assert.Equal((0, -1), (BattleGearManager.GetTargetShip(), BattleGearManager.GetTargetItemId()));
    }

    [Fact]
    public void A_double_click_does_not_go_on_with_the_rarer_parts()
    {
        DecodeData.Set(GAMESTATE.GOLD, 100_000);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(Ship + 1), 1);
        WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", Ship, Weapon), 8);
        Own(Common, 3);
        Own(Rare, 2);
        game.Load("Upgrade");
        game.Run(0.3);
        UIBattleGear.Show();
        game.Run(2);
        // Kept from before the first press, so that the second lands on the same place even if the
        // button has changed or moved by then.
        var at = Pointer.PlaceOf(UIBattleGear.Instance.main).Value;
        for (var press = 0; press < 2; press++)
        {
            // The second press comes nine frames after the first. The first puts the three Common
            // parts into the charge, and the second must not spend a Rare part on the next level.
            Input.Press(at);
            game.Step(3);
            Input.Release();
            game.Step(6);
        }
        Assert.Equal((0, 2), (BattleGearManager.GetItems(Ship, Weapon, Common), BattleGearManager.GetItems(Ship, Weapon, Rare)));
    }

    [Fact]
    public void Who_comes_back_from_the_chests_charges_with_what_they_held()
    {
        DecodeData.Set(GAMESTATE.GOLD, 100_000);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(Ship + 1), 1);
        WKEncryptedData.SetInt(BattleGearManager.Key("LEVEL", Ship, Weapon), 8);
        game.Load("Upgrade");
        game.Run(0.3);
        UIBattleGear.Show();
        game.Press(UIBattleGear.Instance.main); // he has none
        // The parts arrive while the chest dialog lies over the gear screen. After the way back
        // the same button has to charge with them and not open the chests again.
        Own(Common, 3);
        game.PressBack();
        game.Press(UIBattleGear.Instance.main);
        Assert.Equal((false, 3), (UIChestController.hasInstance, BattleGearManager.GetPoints(Ship, Weapon)));
    }

    [Fact]
    public void The_wanted_part_is_of_the_gear_that_is_not_at_its_end()
    {
        Assert.Equal(-1, BattleGearManager.GetTargetItemId());
        WKEncryptedData.SetInt("BAGELEVEL__0_0_", 30);
        WKEncryptedData.SetInt("BAGELEVEL__0_1_", 7);
        // With gear 0 at its end at level 30 and gear 1 at level 7, the wanted part must belong to
        // gear 1. Before a target ship was set there was none: -1.
        BattleGearManager.SetTargetShip(1);
        Assert.Equal((101, 1L), (BattleGearManager.GetTargetItemId(), BattleGearManager.GetOwnedBits()));
        // A number past the last ship is brought down to 15.
        BattleGearManager.SetTargetShip(20);
        Assert.Equal(15, BattleGearManager.GetTargetShip());
    }

    [Fact]
    public void Who_looks_at_a_ship_for_sale_finds_the_gear_of_his_own()
    {
        game.Load("Upgrade");
        // Ship 5 is on view but not owned. Opening the gear has to move the hangar to a ship of
        // the player's, here the first.
        IconPickUpgrade.instance.HandClickSpaceship(5);
        UIBattleGear.Show();
        Assert.Equal(1, IconPickUpgrade._index);
    }

    [Fact]
    public void The_keys_lead_round_the_players_ships()
    {
        foreach (var ship in new[] { 1, 2, 4 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        game.Load("Upgrade"); // it opens on the last of them
        UIBattleGear.Show();
        game.Settle();
        // From ship 4 the right key wraps round to 1 and then goes to 2; the left key goes back to
        // 1 and wraps to 4. Ship 3 is not owned and is passed over.
        foreach (var (key, ship) in new[] { (Key.Right, 1), (Key.Right, 2), (Key.Left, 1), (Key.Left, 4) })
        {
            Input.PressKey(key);
            game.Step();
            Input.ReleaseKey(key);
            // A frame without the key lets the next PressKey count as a new press.
            game.Step();
            Assert.Equal(ship, IconPickUpgrade._index);
        }
    }

    [Fact]
    public void An_arrow_leads_to_the_ship_whose_gear_can_be_better()
    {
        foreach (var ship in new[] { 1, 2, 3, 4 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        game.Load("Upgrade");
        Own(Common, 1); // of the fourth ship
        // A count of -1 is a sign without a number, and 0 is no sign. Ship 4 lies just before ship
        // 1, round the end, and just after ship 3. On ship 4 itself no arrow has anywhere better
        // to lead.
        foreach (var (ship, before, after) in new[] { (1, -1, 0), (3, 0, -1), (4, 0, 0) })
        {
            IconPickUpgrade.instance.HandClickSpaceship(ship);
            UIBattleGear.Show();
            Assert.Equal((before, after), (UIBattleGear.Instance.before.Count, UIBattleGear.Instance.after.Count));
        }
    }
}
