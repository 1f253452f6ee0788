/*
 * Drives the drone tab and its panel of looks with real button presses and checks the saved values
 * behind them. Open writes purse and drones, loads the "Upgrade" scene and selects a drone, so it
 * has to come before Drones, Screen or Looks is used. Press waits after each click, and Purse then
 * reads the four balances together, which checks a price and at the same time that no other
 * currency was touched. Drones are numbered from 1, but the screen's lists and indexes start at 0.
 */
namespace Torvane;

/// <summary>The hangar's drones, as a player presses them.</summary>
public sealed class DroneScreenTests : IDisposable
{
    readonly TestGame game = new();

    static UIMiniShip Drones => UIMiniShip.instance;

    static UIUpgradeShip Screen => UIUpgradeShip.instance;

    /// <summary>
    /// Also finds the panel while it is closed, as it is until the button for looks is pressed.
    /// </summary>
    static UIDroneSkin Looks => Screen.droneSkinObj.InChildren<UIDroneSkin>(inactive: true);

    static (int Tickets, int Pieces, int Gold, int Crystals) Purse =>
        (ItemManager.GetTicketMiniship(), ItemManager.GetPiece(), DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl));

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Values must be saved before the scene loads. What a test needs beyond these, it sets before
    /// calling Open, which leaves other keys alone.
    /// </summary>
    void Open(int drone, (int Tickets, int Pieces, int Gold, int Crystals) purse, params (int Drone, int Power)[] owned)
    {
        Videos.UseUp();
        (string Key, int Value)[] stored =
        [
            (GAMESTATE.LEVEL, 30), (GAMESTATE.TICKET, purse.Tickets), (GAMESTATE.PIECE, purse.Pieces),
            (GAMESTATE.GOLD, purse.Gold), (GAMESTATE.CRYSTAl, purse.Crystals),
        ];
        foreach (var (key, value) in stored)
            DecodeData.Set(key, value);
        foreach (var (number, power) in owned)
        {
            ItemManager.SetMiniShip(number);
            DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + number, power);
        }
        game.Load("Upgrade");
        game.Run(0.3);
        Screen.ClickTabMini();
        Screen.ClickSelectMini(drone - 1);
        game.Run(0.3);
    }

    void Press(Button button)
    {
        game.Press(button);
        game.Run(0.6);
    }

    [Fact]
    public void A_drone_is_bought_for_good_and_levelled_with_tickets_or_pieces()
    {
        // The sums show the prices: 30 tickets and 20,000 gold for the drone, then 3 tickets and
        // 6,000 gold for its first level. The second level is paid with 3 pieces and no gold.
        Open(3, (30 + 3, 3, 20000 + 6000, 0), (1, 0), (2, 0));
        Press(Drones.btnUnlockTicket);
        Assert.Equal((3, 3, 6000, 0), Purse);
        Press(Drones.btnUpgradeTicket);
        Assert.Equal((0, 3, 0, 0), Purse);
        Press(Drones.btnUpgradePiece);
        Assert.Equal((0, 0, 0, 0), Purse);
        StoreFile.Finish(); // an earlier write
        // The restart below is that of a killed game, so the presses have to be stored by then.
        // The step gives a further write the chance to begin, and the second Finish sees it
        // through.
        game.Step();
        StoreFile.Finish();
        game.Restart(isKilled: true);
        Assert.Equal((1, 2), (ItemManager.GetMiniShip(3), ItemManager.GetPowerMiniShip(3)));
    }

    [Fact]
    public void What_cannot_be_paid_or_comes_too_early_changes_nothing()
    {
        Open(2, (20, 19, 14999, 0), (1, 0));
        Press(Drones.btnUnlockTicket);
        Assert.True(UIDialogBuyItem.hasInstance);
        game.PressBack();
        Press(Drones.btnUnlockPiece);
        game.PressBack();
        Assert.Equal(((20, 19, 14999, 0), 0), (Purse, ItemManager.GetMiniShip(2)));
        // Index 2 is the third drone. While the second is not owned, the screen shows what is
        // required in place of both buttons.
        Screen.ClickSelectMini(2); // the second is not there
        Assert.Equal((true, false, false), (Drones.txtRequireUnlock.Host.Active, Drones.btnUnlockTicket.Host.Active, Drones.btnUnlockPiece.Host.Active));
    }

    [Fact]
    public void What_comes_from_the_shop_is_there_at_once()
    {
        Open(1, (5, 0, 0, 0), (1, 0));
        // The tickets change while the screen stays open underneath, so it has to read them again
        // on the way back from the shop.
        game.InShop(static () => DecodeData.Set(GAMESTATE.TICKET, 35));
        Assert.Equal("35", Drones.txtTicket.amount.Text);
        Press(Drones.btnSkin);
        Looks.ClickNext();
        Assert.False(Looks.btnFeature.Host.Active);
        // The key is the drone's number followed by the look's, here look 1 of drone 1. The button
        // to wear it appears only once it is owned.
        game.InShop(static () => DecodeData.Set(GAMESTATE.SKIN_DRONE + "11", 1));
        Assert.True(Looks.btnFeature.Host.Active);
    }

    [Theory, InlineData(3, 1), InlineData(11, 0)]
    public void Enter_buys_a_drone_for_gold_and_not_for_crystals(int drone, int bought)
    {
        // The earlier drones are all owned at power 12, so neither order nor parents stand in the
        // way. Both buttons are active and both prices can be paid, which leaves the currency as
        // the difference: Enter spends gold but not crystals.
        Open(drone, (150, 0, 20000, 900), Enumerable.Range(1, drone - 1).Select(static number => (number, 12)).ToArray());
        Assert.True(Drones.btnUnlockTicket.Host.Active);
        Input.PressKey(Key.Enter);
        game.Run(1);
        Assert.Equal((bought, 900), (ItemManager.GetMiniShip(drone), Purse.Crystals));
    }

    [Fact]
    public void At_its_tenth_power_a_drone_waits_to_be_promoted_and_then_brings_tech()
    {
        DecodeData.Set(GAMESTATE.OVERLOAD_BALL, 15);
        Open(7, (15, 0, 30000, 0), (7, 10));
        Assert.Equal(("10/10", false), (Drones.stat.value.Text, Drones.btnUpgradeTicket.Host.Active));
        Press(Drones.btnPromotion);
        game.Press(DialogConfirm.Instance.YesButton);
        // The promotion uses up the 15 balls and raises the limit from 10 to 15, but not the power
        // itself.
        Assert.Equal(("10/15", 0), (Drones.stat.value.Text, NewbieEventManager.GetOverloadBall()));
        Press(Drones.btnUpgradeTicket);
        // The level after the promotion costs all 15 tickets and 30,000 gold. Reaching power 11
        // also brings the evolution and one tech point.
        Assert.Equal(((0, 0, 0, 0), 11, 1, 1), (Purse, ItemManager.GetPowerMiniShip(7), ItemManager.GetDroneUnlockEvolve(7), TechManager.GetTechPoint()));
        Assert.True(UIRewardAll.IsShowing());
    }

    /// <summary>
    /// For drone 1 at power 3, 2 tickets with 4,000 gold are enough and 3,999 is not; with only 1
    /// ticket, the 2 pieces light the sign. Drone 7 at power 10 stays dark however full the purse
    /// is, because it has to be promoted first.
    /// </summary>
    [Theory]
    // The signs ask the price that the drone would cost, not that of the one on view.
    [InlineData(1, 3, 2, 4000, 0, true), InlineData(1, 3, 2, 3999, 0, false), InlineData(1, 3, 1, 90000, 2, true), InlineData(7, 9, 14, 28000, 0, true), InlineData(7, 10, 90, 900000, 90, false)]
    public void A_sign_stands_where_a_level_can_be_paid(int drone, int power, int tickets, int gold, int pieces, bool isLit)
    {
        Open(drone, (tickets, pieces, gold, 0), (drone, power));
        Assert.Equal(isLit, UIMiniShip.CanUpgrade(drone));
        Assert.Equal(isLit, Screen.listMini[drone - 1].sign.Count != 0);
    }

    [Fact]
    public void A_merged_drone_needs_both_parents_at_power_12()
    {
        Open(12, default, (6, 12), (8, 11));
        // Drone 12 comes from 6 and 8. The first has its power of 12, so only the second is
        // listed, with the power it needs.
        Assert.Equal([(8, 12)], UIMiniShip.Missing(12));
        Assert.Equal(new DronePrice(150, 0, 500), DronePrice.OfUnlock(12));
        Press(Drones.parents.Transform[1].Host.Get<Tile>()); // leads to what is missing
        // Index 7 is drone 8, the parent that lacks power. It is not merged itself, so the row of
        // parents is empty.
        Assert.Equal((7, 0), (Screen.currentIndexMini, Drones.parents.Transform.Count));
    }

    [Fact]
    public void A_look_grows_once_its_drone_is_there()
    {
        DecodeData.Set(GAMESTATE.SKIN_DRONE + "51", 1);
        Open(5, (50, 0, 100_000, 0), (1, 0));
        // The loop value is also the expected result: without the drone the press leaves the look
        // at power 0, and with it the same press brings 1.
        foreach (var isOwned in new[] { 0, 1 })
        {
            DecodeData.Set(GAMESTATE.MINI_SHIP + 5, isOwned);
            Screen.droneSkinObj.SetActive(true);
            Looks.ClickNext();
            Press(Looks.btnUpgrade);
            Assert.Equal((isOwned, isOwned == 1), (ItemManager.GetDroneSkinPower(5, 1), UIDroneSkin.CanUpgrade(5)));
            // Undoes the ClickNext, so that the second round comes to look 1 again.
            Looks.ClickBack();
        }
    }

    [Fact]
    public void A_look_is_worn_levelled_and_chosen_for_duels()
    {
        DecodeData.Set(GAMESTATE.SKIN_DRONE + "102", 1);
        DecodeData.Set(GAMESTATE.SKIN_DRONE_POWER + "102", 9);
        // The purse holds exactly the price of the last level, from 9 to 10, so it has to be empty
        // afterwards.
        Open(10, (56, 0, 112000, 0), (10, 0));
        Press(Drones.btnSkin);
        Looks.ClickBack(); // from its own look round to the last
        Assert.Equal((4, false), (Screen.indexSkinDrone, Looks.btnFeature.Host.Active));
        // Two steps back from index 4 lead to look 2, the one that is owned.
        Looks.ClickBack();
        Looks.ClickBack();
        game.Run(0.1);
        Press(Looks.btnFeature);
        var sign = Looks.Host.AllInChildren<SkinCell>()[2].sign;
        Assert.NotEqual(0, sign.Count);
        Press(Looks.btnUpgrade);
        // The sign was lit because the level could be paid. At 10/10 there is nothing left to buy,
        // so it goes out.
        Assert.Equal(0, sign.Count);
        Assert.Equal((2, 10, "10/10"), (ItemManager.indexSkinDrone[9], ItemManager.GetDroneSkinPower(10, 2), Looks.stat.value.Text));
        Assert.Equal((0, 0, 0, 0), Purse);
        Looks.ClickUsePvPDrone();
        Assert.Equal((2, true), (ItemManager.GetDroneSkinUsePvP(10), Looks.Host.AllInChildren<SkinCell>()[2].PvPTxt.Host.ActiveSelf));
        // The same button takes the choice for duels back, and 0 means that no look is chosen.
        Looks.ClickUsePvPDrone();
        Assert.Equal(0, ItemManager.GetDroneSkinUsePvP(10));
        Looks.ClickNext();
        game.PressBack(); // what was only looked at is forgotten
        Assert.Equal((2, true), (Screen.indexSkinDrone, Drones.btnSkin.Host.Active));
    }
}
