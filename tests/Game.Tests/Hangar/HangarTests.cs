/*
 * Drives the upgrade screen through its buttons and keys and compares what it shows with what is
 * stored. Most tests call Open, which writes the player's values and then loads the scene, and go
 * on through Press or AfterEnter. Stored reads the saved numbers of ship 1 and not the labels, so
 * a screen that only looks right does not pass. Hangar is the ship view and Screen the page around
 * it; both are looked up anew at each use, since a scene can load several times in one test. Some
 * tests check prices alone and need no scene.
 */
namespace Torvane;

/// <summary>The hangar, as a player presses it.</summary>
public sealed class HangarTests : IDisposable
{
    /// <summary>
    /// Ships count from one here, and the number is appended to a key to name the value of that
    /// ship. Arrays such as Hangar.spaceship and ItemManager.evolveLevel begin at zero.
    /// </summary>
    const int Ship = 1;

    readonly TestGame game = new();

    static IconPickUpgrade Hangar => IconPickUpgrade.instance;

    static UIUpgradeShip Screen => UIUpgradeShip.instance;

    static (int Power, int Limit, int Gold) Stored =>
        (DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + Ship), DecodeData.Get(GAMESTATE.LIMIT_POWER2 + Ship), DecodeData.Get(GAMESTATE.GOLD));

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Values are written before the scene loads, and those in player come last, so they win over
    /// the defaults. A second call in the same test resets only level, gold and the first three
    /// ships; anything else stays as the test left it.
    /// </summary>
    void Open(int gold, int level = 9, params (string Key, int Value)[] player)
    {
        Videos.UseUp(); // else one is offered to whoever lacks gold
        DecodeData.Set(GAMESTATE.LEVEL, level);
        DecodeData.Set(GAMESTATE.GOLD, gold);
        for (var ship = 1; ship <= 3; ship++)
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        foreach (var (key, value) in player)
            DecodeData.Set(key, value);
        game.Load("Upgrade");
        game.Run(0.3);
    }

    void Press(Button button)
    {
        game.Press(button);
        game.Run(0.6); // nothing is sold while the last upgrade still flashes
    }

    /// <summary>
    /// Returns the gold as it stands just after the key is released. Equal gold before and after
    /// means that the key bought nothing.
    /// </summary>
    int AfterEnter()
    {
        Input.PressKey(Key.Enter);
        game.Step(2);
        Input.ReleaseKey(Key.Enter);
        game.Step(2);
        return Stored.Gold;
    }

    [Fact]
    public void An_upgrade_costs_what_it_shows_and_is_there_after_a_restart()
    {
        // The first two levels cost 1,000 each, so 3,500 leaves 1,500, and only then does the
        // price rise to 2,000.
        Open(gold: 3500);
        Assert.Equal(("1,000", "0/30"), (Hangar.upgradePower.button.amount.Text, Hangar.upgradePower.stat.value.Text));
        Press(Hangar.upgradePower.button);
        Press(Hangar.upgradePower.button);
        Assert.Equal(("2,000", "2/30"), (Hangar.upgradePower.button.amount.Text, Hangar.upgradePower.stat.value.Text));
        Assert.Equal((2, 0, 1500), Stored);
        game.Restart();
        Assert.Equal((2, 0, 1500), Stored);
    }

    [Fact]
    public void Who_taps_on_when_a_level_costs_crystals_is_asked_once()
    {
        // Level 13 costs exactly the 14,000 gold. The next costs 10 crystals and 4 stones and is
        // asked about, so the second press changes nothing yet. After the yes 11 crystals remain,
        // which pay for the level after it without another question.
        Open(gold: 14_000, player: [(GAMESTATE.POWER_UP_SHIP2 + Ship, 13), (GAMESTATE.EVOLVE_STONE + Ship, 4), (GAMESTATE.CRYSTAl, 21)]);
        Press(Hangar.upgradePower.button);
        Press(Hangar.upgradePower.button);
        Assert.Equal((14, 21), (Stored.Power, DecodeData.Get(GAMESTATE.CRYSTAl)));
        Assert.Equal(["10", "4"], DialogConfirm.Instance.Host.AllInChildren<PriceTag>().Select(static tag => tag.amount.Text));
        Press(DialogConfirm.Instance.YesButton);
        Press(Hangar.upgradePower.button);
        Assert.Equal((16, 0), (Stored.Power, DecodeData.Get(GAMESTATE.CRYSTAl)));
    }

    [Fact]
    public void What_an_upgrade_has_brought_is_not_written_over_something_else()
    {
        Open(gold: 3500, level: 30);
        // The ways of leaving run one after the other on the same screen, so Screen.ClickNext is
        // tried while the drones are open. The text must still stand after half a second, or its
        // vanishing would prove nothing about the leaving.
        foreach (var leave in new[] { Hangar.HandlerClickNext, Screen.ClickTabMini, Screen.ClickNext, Screen.ClickTabMain, () => Hangar.ShowSkin(1), () => Hangar.ShowSkin(2) })
        {
            Hangar.ShowGain("+1");
            game.Run(0.5);
            Assert.Equal("+1", Hangar.txtGain.Text);
            leave();
            game.Step();
            Assert.Equal("", Hangar.txtGain.Text);
        }
    }

    [Fact]
    public void The_key_that_led_here_buys_nothing_when_it_is_pressed_twice()
    {
        Open(gold: 3500);
        WaitScene.LoadScene("Upgrade");
        Assert.True(game.RunUntil(static () => !WaitScene.IsLeaving, 2));
        // A key pressed this soon after the scene has come must be ignored. After the same pause
        // once more it buys the first level for 1,000.
        game.Run(0.2);
        Assert.Equal(3500, AfterEnter());
        game.Run(0.2);
        Assert.Equal(2500, AfterEnter());
    }

    [Fact]
    public void The_key_says_yes_to_a_price_only_once_it_can_have_been_read()
    {
        Open(gold: 20_000);
        // Ship 4 costs all of the 20,000, so gold is either untouched or 0. The first Enter opens
        // the question, the second comes too early and must leave it open, and the third buys.
        Hangar.HandClickSpaceship(4);
        AfterEnter();
        game.Run(0.25);
        Assert.Equal(20_000, AfterEnter());
        Assert.True(DialogConfirm.hasInstance);
        game.Run(0.5);
        AfterEnter();
        game.Settle();
        Assert.Equal(0, Stored.Gold);
    }

    [Fact]
    public void Held_down_the_button_goes_on_as_far_as_the_gold_reaches()
    {
        Open(gold: 4500);
        Input.Press(Hangar.upgradePower.button.Transform.Position);
        // Holding buys nothing at first; the repeats begin later. Then 1,000, 1,000 and 2,000 are
        // paid from 4,500, and the remaining 500 must end the run without a dialog that offers
        // gold.
        game.Run(0.3);
        Assert.Equal(0, Stored.Power);
        game.Run(3);
        Input.Release();
        game.Step(2);
        Assert.Equal((3, 0, 500, false), (Stored.Power, Stored.Limit, Stored.Gold, UIDialogBuyItem.hasInstance));
    }

    [Fact]
    public void Who_holds_the_button_buys_only_what_is_under_his_finger()
    {
        Open(gold: 4500);
        Input.Press(Hangar.upgradePower.button.Transform.Position);
        game.Run(0.3);
        // While the button is held the key must not turn to another ship, or the next repeat would
        // pay for one that he did not choose.
        Input.PressKey(Key.Right); // to another ship
        game.Run(0.3);
        Assert.Equal((1, 1), (Hangar.upgradePower.typeSpaceship, Stored.Power));
        // The finger leaves the button without being lifted. Nothing more may be bought, so only
        // the first 1,000 is gone.
        Input.Move(default);
        game.Run(3);
        Input.Release();
        game.Step(2);
        Assert.Equal((1, 3500), (Stored.Power, Stored.Gold));
    }

    [Fact]
    public void A_short_sale_stays_at_hand_until_it_is_bought()
    {
        const int Skin = 1, Stones = 6;
        Open(gold: 0, level: 40);
        FlashSaleManager.currentSkinFlash = Skin;
        FlashSaleManager.ShowSkinFlashSale(true);
        game.Settle();
        // The offer is closed, and he looks at another ship and at its skins. The button must
        // still bring back the same offer with its time running on.
        UIFlashSale.Instance.Hide();
        game.Settle();
        Hangar.HandClickSpaceship(2);
        Hangar.ClickSkin();
        Hangar.CloseSkinView();
        game.Press(Screen.btnFlashSale);
        game.Settle();
        Assert.Equal((Skin, true), (FlashSaleManager.currentSkinFlash, UIFlashSale.hasInstance));
        Assert.Equal(Left(), Screen.tsFlashSale.TotalSeconds, 1.0);
        // Once the pack is delivered, both the dialog and the button that leads back to it must
        // go.
        InAppManager.Fulfil(new() { id = "1", product = "flash16", family = IapStatus.FlashSale, pack = 16, extra = Skin });
        game.Run(1);
        Assert.Equal((false, false), (UIFlashSale.hasInstance, Screen.btnFlashSale.Host.Active));

        Hangar.HandClickSpaceship(Ship);
        FlashSaleManager.ShowStoneFlashSale(Ship, true);
        game.Run(1);
        Assert.True(Screen.btnFlashSale.Host.Active);
        Assert.Equal(Left(), Screen.tsFlashSale.TotalSeconds, 1.0);
        InAppManager.Fulfil(new() { id = "2", product = $"flash{Stones}", family = IapStatus.FlashSale, pack = Stones });
        game.Run(1);
        // The label shows the stones he has before the slash, so the delivered pack must have
        // brought 30 of them.
        Assert.Equal((false, "30"), (Screen.btnFlashSale.Host.Active, Screen.stoneEvolve.value.Text.Split('/')[0]));

        static double Left() => FlashSaleManager.TimeLeft(UIFlashSale.Instance.idPack).TotalSeconds;
    }

    [Theory]
    [InlineData(0, 0), InlineData(6, 200)] // ship 5, and its pack of the day
    public void A_ship_can_be_had_for_credit_before_those_below_it(int sale, int saved)
    {
        // Open gives ships 1 to 3 only, so ship 4 is still missing. For credit that must not
        // matter, unlike a purchase with gold.
        const int Wanted = 5;
        Credit.Have(1000);
        Web.Server = LocalWorld.Answer;
        InAppManager.Visit();
        game.Step(2);
        WKEncryptedData.SetInt("DayTotalPlay", 10);
        // Pack is read for what the reading does, and its value is dropped. ItemSale is written
        // after it, so that the chosen sale stands and not the one of the day.
        _ = DailySale.Pack;
        WKEncryptedData.SetInt("ItemSale", sale);
        Open(gold: 0);
        Hangar.HandClickSpaceship(Wanted);
        game.Run(0.3);
        Press(Hangar.upgradeUnlock.credit);
        game.Press(DialogConfirm.Instance.YesButton);
        game.Run(1);
        // The ship costs 499 of the 1,000 credit, which leaves 501; with its pack on sale it costs
        // 299 and leaves 701.
        Assert.Equal((true, 501 + saved), (ItemManager.OwnsShip(Wanted), InAppManager.Credit));
    }

    [Fact]
    public void A_ship_that_came_another_way_is_not_sold_any_more()
    {
        const int Merged = 11, Other = 4;
        Open(gold: 0, level: 40);
        Hangar.HandClickSpaceship(Merged);
        // Another ship arrives while the merged one is on view. Its padlock must go, but the craft
        // button belongs to ship 11 and has to stay.
        InAppManager.Fulfil(new() { id = "0", product = Ships.Product(Other), family = IapStatus.UnLock, pack = Other });
        game.Run(0.1);
        Assert.Equal((true, false), (Screen.craft.Host.Active, Hangar.spaceship[Other - 1].padlock.Host.Active));
        // Now the ship on view itself arrives. The screen must change its buttons although nobody
        // has clicked.
        InAppManager.Fulfil(new() { id = "1", product = Ships.Product(Merged), family = IapStatus.UnLock, pack = Merged });
        game.Run(0.1);
        Assert.Equal((false, true, true), (Screen.craft.Host.Active, Hangar.btnItems.Host.Active, Hangar.btnFavourite.Host.Active));
    }

    [Fact]
    public void Who_comes_for_a_ship_sees_it_before_the_one_for_sale()
    {
        WKEncryptedData.SetInt("DayTotalPlay", 10);
        _ = DailySale.Pack;
        WKEncryptedData.SetInt("ItemSale", 5); // ship 4
        // The recommendation counts for one visit: the first opening shows ship 7 and uses it up,
        // so the second falls back to the ship on sale.
        ItemManager.shipRecommend = 7;
        Open(gold: 0);
        Assert.Equal(7, Hangar.index);
        Open(gold: 0);
        Assert.Equal(4, Hangar.index);
    }

    [Fact]
    public void The_next_battle_has_the_stronger_ship()
    {
        // Measured before Open has changed anything. It leaves the battle scene loaded, and Open
        // then brings the hangar back.
        var before = ShotInBattle();
        Open(gold: 7000, player: [(GAMESTATE.EVOLVE_STONE + Ship, 5)]);
        Press(Hangar.upgradePower.button);
        Press(Hangar.upgradeLimit.button);
        // Both upgrades cost 1,000 gold at level 0, and the better weapon takes a stone as well.
        Assert.Equal((1, 1, 5000), Stored);
        var after = ShotInBattle();
        Assert.True(after.Damage > before.Damage, $"{after} after {before}");
        Assert.Equal(before.Cap + 1, after.Cap);
    }

    [Theory]
    [InlineData(0), InlineData(29), InlineData(30), InlineData(39)]
    public void A_level_of_power_adds_the_damage_that_the_hangar_promises(int power)
    {
        Open(gold: 0, player: [(GAMESTATE.POWER_UP_SHIP2 + Ship, power)]);
        // Read before any measurement, since DamageAt rewrites the stored power and loads the
        // battle in place of the hangar.
        var (promised, bringsCore) = (Hangar.upgradePower.stat.gain.Text, Hangar.upgradePower.core.Host.Active);
        // The gain is a share of the damage at power 0, not of the present damage. Where it rounds
        // to nothing, the hangar must promise a core with +1 instead of a percentage.
        var added = (int)MathF.Round(100 * (DamageAt(power + 1) - DamageAt(power)) / DamageAt(0));
        Assert.Equal(added > 0 ? ($"+{added}%", false) : ("+1", true), (promised, bringsCore));

        float DamageAt(int power)
        {
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + Ship, power);
            return ShotInBattle().Damage;
        }
    }

    (float Damage, int Cap) ShotInBattle()
    {
        WKBossTest.instance = new(); // no level is loaded
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(0.2);
        // The damage is asked of the player in the loaded battle, so it includes whatever the
        // stored upgrades did on the way there.
        return (PlayerController.Instance.ShotDamage(Ship, 1, 1), PlayerController.CapOf(Ship));
    }

    [Fact]
    public void What_cannot_be_paid_changes_nothing()
    {
        // One gold short of the first price of 1,000, though the stone is there. The second half
        // turns it round, with plenty of gold and no stone. Power is not reset in between, so the
        // last check covers both presses.
        Open(gold: 999, player: [(GAMESTATE.EVOLVE_STONE + Ship, 1)]);
        Press(Hangar.upgradePower.button);
        Assert.True(UIDialogBuyItem.hasInstance);
        game.PressBack();
        Open(gold: 50000, player: [(GAMESTATE.EVOLVE_STONE + Ship, 0)]);
        Press(Hangar.upgradeLimit.button);
        Assert.Equal((0, 0, 50000), Stored);
    }

    [Fact]
    public void Who_lacks_gold_is_led_to_the_next_battle_or_gets_it_for_crystals()
    {
        Open(gold: 0, player: [(GAMESTATE.CRYSTAl, 1)]);
        Press(Hangar.upgradePower.button);
        game.Press(UIDialogBuyItem.Instance.btnWay);
        Assert.True(game.RunUntil(static () => Scenes.Current == "ChoseLevel", 2));
        Assert.Equal((0, 0, 0), Stored);

        // The one crystal from the first Open is still there and pays for the gold. It brings just
        // the 1,000 that the upgrade costs and does not buy the upgrade itself; white means that
        // the price can now be paid.
        Open(gold: 0);
        Press(Hangar.upgradePower.button);
        game.Press(UIDialogBuyItem.Instance.btnBuy);
        game.Run(2);
        Assert.Equal((0, 0, 1000), Stored);
        Assert.Equal(Ink.White, Hangar.upgradePower.button.amount.Tint);
    }

    [Fact]
    public void Who_lacks_pieces_is_led_to_the_chests_or_to_the_shop()
    {
        UIDialogBuyItem.ShowNotEnoughPieces(2);
        // For pieces the buying button leads to the chests and the other one to the shop. The
        // second dialog opens over the chests, which are not closed first.
        game.Press(UIDialogBuyItem.Instance.btnBuy);
        game.Settle();
        Assert.True(UIChestController.hasInstance);
        UIDialogBuyItem.ShowNotEnoughPieces(2);
        game.Press(UIDialogBuyItem.Instance.btnWay);
        game.Settle();
        Assert.True(DialogInapp.hasInstance);
    }

    /// <summary>
    /// Power is the level that the ship already has, so the price is that of the next one: ship 1
    /// at 13 pays 14,000 gold to reach 14.
    /// </summary>
    [Theory]
    // Ship, power, weapon, price, stones; the currency is that of the ship and level.
    [InlineData(1, 13, 14000, ResourceType.Gold, 0), InlineData(1, 14, 10, ResourceType.Crystal, 4), InlineData(5, 29, 31000, ResourceType.Gold, 0)]
    [InlineData(5, 30, 30000, ResourceType.Gold, 10), InlineData(12, 0, 1, ResourceType.Piece, 0), InlineData(2, 24, 13000, ResourceType.Gold, 16)]
    [InlineData(9, 39, 60, ResourceType.Crystal, 10), InlineData(4, 4, 4000, ResourceType.Gold, 1)]
    public void Power_has_its_price(int ship, int power, int price, ResourceType currency, int stones) =>
        Assert.Equal(new ShipPrice(ship, currency, price, stones), ShipPrice.OfPower(ship, power));

    /// <summary>
    /// The level is again the one he has, and the stones are one more than that: 5 at level 4, 8 at
    /// level 7.
    /// </summary>
    [Theory]
    [InlineData(9, 4, 150000, ResourceType.Gold), InlineData(9, 5, 100, ResourceType.Crystal), InlineData(8, 7, 400000, ResourceType.Gold), InlineData(13, 7, 80, ResourceType.Piece)]
    public void A_better_weapon_has_its_price(int ship, int level, int price, ResourceType currency) =>
        Assert.Equal(new ShipPrice(ship, currency, price, level + 1), ShipPrice.OfLimit(ship, level));

    [Fact]
    public void Merged_ships_take_the_stones_of_one_of_their_parts()
    {
        // Ships 11 to 15 use the stones of another ship, while the others use their own. So the
        // step from level 4 of ship 11 takes its 5 stones from ship 7.
        Assert.Equal([7, 8, 6, 9, 10, 1, 10], new[] { 11, 12, 13, 14, 15, 1, 10 }.Select(ShipPrice.StoneOf));
        DecodeData.Set(GAMESTATE.EVOLVE_STONE + 7, 5);
        ShipPrice.OfLimit(11, 4).Pay(ShipPrice.Ware.ShipUpgrade, "");
        Assert.Equal(0, ItemManager.GetEvolveStone(7));
    }

    [Fact]
    public void A_ship_is_bought_once_and_only_with_the_money_that_is_still_there()
    {
        Open(gold: 20000);
        Hangar.HandClickSpaceship(4);
        Assert.True(Screen.uiMainLocked.Active);
        Press(Hangar.upgradeUnlock.button);
        Assert.Equal("20,000", DialogConfirm.Instance.InChildren<PriceTag>().amount.Text);
        // The gold changes while the question is open. The yes has to look at the gold again,
        // since now one is missing from the 20,000 that was shown.
        GoldInapp.UpdateGold(-1, SpendGold.Spin);
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.False(ItemManager.OwnsShip(4));
        game.PressBack();
        // A refused purchase must leave no popup behind after a single step back, or it would
        // cover the next try.
        Assert.Empty(ZELPlugins.PopupManager.Instance.popupStacks);
        GoldInapp.UpdateGold(1, CollectGold.DeepLink, PVPType.PvP1vs1);
        Press(Hangar.upgradeUnlock.button);
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.Equal((true, true, 0), (ItemManager.OwnsShip(4), Screen.uiMainUnlocked.Active, Stored.Gold));
    }

    [Fact]
    public void A_ship_that_was_looked_at_is_not_announced_any_more()
    {
        Open(gold: 20_600, level: 10);
        // Gold is enough for ship 4, the first that he lacks. Looking at it once ends the
        // announcement, although it is still not bought.
        Assert.Equal(4, ShipRecommender.GetShipInReach());
        Hangar.HandClickSpaceship(4);
        Assert.Equal(0, ShipRecommender.GetShipInReach());
    }

    [Fact]
    public void Ships_are_bought_in_their_order()
    {
        Open(gold: 200000);
        Hangar.HandClickSpaceship(7);
        Press(Hangar.upgradeUnlock.button);
        // Ships 4 to 6 are all missing, and the message names the one directly below the wanted
        // ship.
        Assert.Contains(LocalizationManager.GetLocalizedValue("txt_ship6_skin0"), DialogConfirm.Instance.textContent.Text);
        game.PressBack();
        Assert.False(ItemManager.OwnsShip(7));
    }

    /// <summary>
    /// Each refused row misses one condition that the last row meets: the level of the player, one
    /// stone of the 80, or one level of power.
    /// </summary>
    [Theory]
    [InlineData(5, 200, 10, 4, false, false)] // too early
    [InlineData(9, 79, 10, 4, false, false)]
    [InlineData(9, 80, 9, 4, false, true)] // the stones are there, the levels are not
    [InlineData(9, 80, 10, 4, true, false)]
    public void A_ship_evolves_once_it_has_its_stones_and_levels(int level, int stones, int power, int limit, bool canEvolve, bool waits)
    {
        Open(0, level, (GAMESTATE.EVOLVE_STONE + Ship, stones), (GAMESTATE.POWER_UP_SHIP2 + Ship, power), (GAMESTATE.LIMIT_POWER2 + Ship, limit));
        Assert.Equal((canEvolve, waits && level >= 6), (Screen.btnEvolve.Host.Active, Screen.notiFullStone.Count != 0));
        if (!canEvolve)
            return;
        Press(Screen.btnEvolve);
        // The evolution takes all 80 stones, so the button has to go again at once.
        Assert.Equal((1, 0, 1), (ItemManager.GetShipUnlockEvolve(Ship), ItemManager.GetEvolveStone(Ship), ItemManager.evolveLevel[0]));
        Assert.False(Screen.btnEvolve.Host.Active);
    }

    [Fact]
    public void A_double_click_evolves_a_ship_once()
    {
        Open(0, 9, (GAMESTATE.EVOLVE_STONE + Ship, 500), (GAMESTATE.POWER_UP_SHIP2 + Ship, 30), (GAMESTATE.LIMIT_POWER2 + Ship, 8));
        // Pressed through game, not through the helper, so no pause comes between the two clicks.
        // Stones and levels would allow a second evolution, and 420 shows that only one took its
        // 80.
        game.Press(Screen.btnEvolve);
        game.Press(Screen.btnEvolve);
        Assert.Equal((1, 420), (ItemManager.GetShipUnlockEvolve(Ship), ItemManager.GetEvolveStone(Ship)));
    }

    [Fact]
    public void At_its_highest_power_a_ship_waits_to_be_promoted()
    {
        Open(gold: 100000, player: [(GAMESTATE.POWER_UP_SHIP2 + 2, 30), (GAMESTATE.EVOLVE_STONE + 2, 10), (GAMESTATE.OVERLOAD_BALL, 20)]);
        Hangar.HandClickSpaceship(2);
        // At 30 of 30 the upgrade button gives way to the promotion, which takes the 20 balls and
        // raises the limit to 40 without adding a level.
        Assert.Equal((true, false), (Screen.btnPromtion.Host.Active, Hangar.upgradePower.button.Host.Active));
        Press(Screen.btnPromtion);
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.Equal((0, "30/40"), (NewbieEventManager.GetOverloadBall(), Hangar.upgradePower.stat.value.Text));
        Press(Hangar.upgradePower.button);
        Assert.Equal((31, 15, 0), (DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + 2), DecodeData.Get(GAMESTATE.POWER_UP_SHIP + 2), ItemManager.GetEvolveStone(2)));
    }

    [Theory]
    [InlineData(1, 3, 1), InlineData(2, 3, 3), InlineData(9, 3, 6), InlineData(12, 0, 6), InlineData(4, 1, 2)]
    public void Stars_tell_the_ship_and_its_skin(int ship, int skin, int stars)
    {
        Open(0);
        // The first ship is stored with skin 0 whatever its row says, and shows one star.
        ItemManager.SetSpaceshipSkinIndex(ship, ship == 1 ? 0 : skin);
        Screen.UpdateStar(ship);
        Assert.Equal(stars, Screen.starRow.Count);
    }

    [Fact]
    public void It_opens_on_the_best_ship_and_the_keys_lead_to_the_others()
    {
        Open(0);
        Assert.Equal(1, Hangar.index);
        Open(0, 60, (UpgradeWP.GetSpaceShipPrefsNew(7), 1));
        Assert.Equal(7, Hangar.index);
        PressKey(Key.Enter); // the golden button, which nobody can pay
        Assert.True(UIDialogBuyItem.hasInstance);
        // The popups have to be gone before the arrow keys are tried, and how many there are is
        // not fixed.
        while (!ZELPlugins.PopupManager.IsScreenFree)
            game.PressBack(); // an offer may follow
        PressKey(Key.Left);
        Assert.Equal((6, true), (Hangar.index, Screen.uiMainLocked.Active));
        // At the last ship further presses must leave the view where it is, not lead round to the
        // first.
        for (var i = 0; i < 20; i++)
            PressKey(Key.Right);
        Assert.Equal((SyncDataUtil.MAX_SHIP, false, true), (Hangar.index, Hangar.next.Host.Active, Hangar.back.Host.Active));
        game.PressBack();
        // The name of the coming scene is checked, since the change itself is still under way.
        Assert.Equal("Home", WaitScene.Instance.nameSceneNext);

        void PressKey(Key key)
        {
            Input.PressKey(key);
            game.Step();
            Input.ReleaseKey(key);
            game.Step();
        }
    }

    [Fact]
    public void Who_comes_back_finds_the_ship_that_he_has_left()
    {
        // Ship 7 is the one the hangar would open on by itself, so finding ship 2 after the way
        // back shows that his choice was kept.
        Open(0, 60, (UpgradeWP.GetSpaceShipPrefsNew(7), 1));
        Hangar.HandClickSpaceship(2);
        WaitScene.LoadScene("Vip");
        game.Run(2);
        game.PressBack();
        game.Run(2);
        Assert.Equal(("Upgrade", 2), (Scenes.Current, Hangar.index));
    }

    [Theory]
    [InlineData(0, 1, false), InlineData(6, 6, true)]
    public void The_drones_open_on_the_best_one(int owned, int shown, bool hasBefore)
    {
        // Set before the scene loads. A player without a drone is given the first, so its page has
        // nothing before it; with six, the view opens at index 5.
        ItemManager.SetMiniShip(Math.Max(owned, 1));
        Open(0);
        Screen.ClickTabMini();
        Assert.Equal((shown - 1, true, hasBefore, true),
            (Screen.currentIndexMini, Screen.uiMini.Active, Screen.btnBackMini.Host.Active, Screen.btnNextMini.Host.Active));
        Screen.ClickTabMain();
        Assert.True(Screen.uiMain.Active);
    }
}
