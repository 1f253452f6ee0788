/*
 * Checks pilots from experience and energy to seats, squads and their part in a battle.
 * SetPVPEnergy(-5) stands for the start of a battle in many tests: it refreshes energy, recharges,
 * takes 5 from whoever can pay, and decides who is active, so seats and energy must be set before
 * it. Some tests look only at PilotManager and ItemManager, others load a scene and press the
 * buttons. A pilot starts with 50 energy, and the tests state lower values as a change from that.
 */
namespace Torvane;

public sealed class PilotTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    static void Own(params int[] pilots)
    {
        foreach (var pilot in pilots)
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
    }

    /// <summary>
    /// Level 2 starts at 30 and level 20 at 3480. Level 19 starts at 3030, so 3479 is 449 into it.
    /// Level 20 is the last: 9000 stays there, and the surplus of 5520 is still counted as
    /// progress.
    /// </summary>
    [Theory]
    [InlineData(29, 1, 29), InlineData(30, 2, 0), InlineData(3479, 19, 449), InlineData(3480, 20, 0), InlineData(9000, 20, 5520)]
    public void Experience_makes_levels(int exp, int level, int progress)
    {
        PilotManager.SetPilotEXP(1, exp, "");
        Assert.Equal((level, progress), (PilotManager.GetPilotLevel(1), PilotManager.GetPilotEXPProgress(1)));
    }

    [Fact]
    public void Energy_comes_back_with_time_and_the_timer_goes_on()
    {
        Own(1);
        PilotManager.SetPilotEnergy(1, -20, 0);
        // The timestamp is when the next point is due, and points are 900 seconds apart. Due 2000
        // seconds ago means points at 2000, 1100 and 200 seconds back, so 30 becomes 33 and the
        // next is due in 700.
        ItemManager.WriteTimestamp(GAMESTATE.PILOT_TIME_REGEN + 1, ItemManager.Now.AddSeconds(-2000));
        PilotManager.UpdatePilotEnergy(1);
        Assert.Equal(33, PilotManager.GetPilotEnergy(1));
        // The range allows for the time that the test itself takes.
        Assert.InRange((PilotManager.NextPoint(1) - ItemManager.Now).TotalSeconds, 698, 701);
        // With pilot 1 this makes ten pilots, which raises the limit from 50 to 55.
        Own([.. Enumerable.Range(2, 9)]);
        Assert.Equal(55, SyncDataUtil.MAX_PILOT_ENERGY);
    }

    [Fact]
    public void Who_has_rested_flies_along_though_nobody_has_looked_at_him()
    {
        Own(1, 2);
        PilotManager.SetPilotUsing(1);
        PilotManager.SetCoPilotUsing(1, 2);
        foreach (var pilot in new[] { 1, 2 })
        {
            PilotManager.SetPilotEnergy(pilot, -50, 0);
            // Three hours overdue gives 1 + 10800 / 900 = 13 points.
            ItemManager.WriteTimestamp(GAMESTATE.PILOT_TIME_REGEN + pilot, ItemManager.Now.AddHours(-3));
        }
        // UpdatePilotEnergy is not called here, so this call must credit the 13 points before it
        // asks for 5. That leaves 8 for each of the two.
        ItemManager.SetPVPEnergy(-5);
        Assert.Equal((true, true, 8, 8),
            (ItemManager.isActivePilot, ItemManager.isActiveCoPilot1, PilotManager.GetPilotEnergy(1), PilotManager.GetPilotEnergy(2)));
    }

    /// <summary>
    /// A battle costs each pilot 5. A co-pilot with 4 pays nothing and brings nothing, while the
    /// captain flies on. A captain with 4 grounds the co-pilot too, even if that one has 50.
    /// </summary>
    [Theory]
    // Energy of the captain and of the first co-pilot; who pays, and what the captain's damage and the co-pilot's gold are worth.
    [InlineData(50, 50, 45, 45, true, 6 * 1.01f, 10), InlineData(50, 4, 45, 4, true, 6 * 1.01f, 0), InlineData(4, 50, 4, 50, false, 0, 0)]
    public void Who_has_the_energy_pays_for_the_battle_and_helps_in_it(int captain,
        int copilot, int captainLeft, int copilotLeft, bool isActive, float damage, float gold)
    {
        Own(1, 2);
        PilotManager.SetPilotUsing(1);
        PilotManager.SetCoPilotUsing(1, 2);
        PilotManager.SetPilotEnergy(1, captain - 50, 0);
        PilotManager.SetPilotEnergy(2, copilot - 50, 0);
        ItemManager.SetPVPEnergy(-5);
        Assert.Equal((captainLeft, copilotLeft, isActive), (PilotManager.GetPilotEnergy(1), PilotManager.GetPilotEnergy(2), ItemManager.isActivePilot));
        Assert.Equal(damage, PilotManager.pilotIndex[2], 0.001f);
        Assert.Equal(gold, PilotManager.pilotIndex[10], 0.001f);
        // The 5 go back only to a pilot from whom they were taken, so one left at 4 stays at 4.
        ItemManager.BackUpPilotEnergyPVP(5); // only who has paid
        Assert.Equal((isActive ? 50 : captain, gold > 0 ? 50 : copilot), (PilotManager.GetPilotEnergy(1), PilotManager.GetPilotEnergy(2)));
    }

    [Fact]
    public void The_map_shows_the_captain_who_was_chosen_over_it()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        Own(1, 2);
        PilotManager.SetPilotUsing(1);
        PilotManager.SetPilotEXP(2, 30, "");
        PilotManager.SetPilotEnergy(2, -20, 0);
        PilotManager.SetItemRecharge(1);
        game.Load("ChoseLevel");
        game.Run(1);
        // Closes what the map opened by itself, so the pilot screen lies directly over the map.
        game.CloseAll();
        UIPilotForce.Show();
        UIPilotForce.Instance.ClickSelectPilot(2);
        game.Press(UIPilotForce.Instance.btnEquip);
        // The map was not loaded again, so its texts must follow the choice made above it. Pilot 2
        // has 30 experience, enough for level 2, and 50 - 20 energy.
        Assert.Equal(("Lv 2", "30/50"), (UIChooseLevel.instance.txtPilotLevel.Text, UIChooseLevel.instance.txtEnergy.Text));
        // Uses the one recharge item, and the map must show that at once as well.
        UIPilotForce.Instance.ClickRecharge();
        Assert.Equal("50/50", UIChooseLevel.instance.txtEnergy.Text);
    }

    /// <summary>
    /// Both pilots have 4, one short of the cost. An item fills one pilot to 50, and the battle
    /// then leaves 45. The captain comes first, so a single item leaves the co-pilot at 4, and of
    /// three items one remains.
    /// </summary>
    [Theory, InlineData(0, 4, 4, 0), InlineData(1, 45, 4, 0), InlineData(3, 45, 45, 1)]
    public void Tired_pilots_take_what_recharges_them_as_long_as_there_is_some(int items, int captain, int copilot, int left)
    {
        Own(1, 2);
        PilotManager.SetPilotUsing(1);
        PilotManager.SetCoPilotUsing(2, 2);
        MonthlySubscriptionManager.UnlockSub(2, "a token");
        PilotManager.SetAutoRechargeEnergy(1);
        PilotManager.SetItemRecharge(items);
        foreach (var pilot in new[] { 1, 2 })
            PilotManager.SetPilotEnergy(pilot, -46, 0);
        ItemManager.SetPVPEnergy(-5);
        Assert.Equal((captain, copilot, left), (PilotManager.GetPilotEnergy(1), PilotManager.GetPilotEnergy(2), PilotManager.GetItemRecharge()));
    }

    [Fact]
    public void Who_is_too_tired_to_fly_along_says_so_once()
    {
        Own(1, 2);
        PilotManager.SetPilotUsing(1);
        PilotManager.SetCoPilotUsing(1, 2);
        // The co-pilot goes from 50 to 45, then to 0 and is reported. Still at 0 he is not
        // reported again. After a battle that he can pay for, the next time he is too tired counts
        // as new.
        foreach (var (rest, isTold) in new[] { (0, false), (-45, true), (0, false), (50, false), (-50, true) })
        {
            PilotManager.SetPilotEnergy(2, rest, 0);
            ItemManager.SetPVPEnergy(-5);
            game.Run(0.5);
            Assert.Equal(isTold, ToastManager.Instance.isShowing);
            // Lets the message disappear, so that the next round does not see this one.
            game.Run(5);
        }
    }

    [Fact]
    public void Every_squad_has_three_pilots_and_every_pilot_two_squads()
    {
        Assert.Equal(SyncDataUtil.MAX_PILOT_SQUAD, SOPilotSquad.All.Length);
        Assert.All(SOPilotSquad.All, static squad => Assert.Equal(3, squad.pilot.Length));
        // Together with the distinct count below, this shows that no pilot is left without a
        // squad.
        Assert.All(SOPilotSquad.All.SelectMany(static squad => squad.pilot).CountBy(static pilot => pilot), static pilot => Assert.Equal(2, pilot.Value));
        Assert.Equal(SyncDataUtil.MAX_PILOT, SOPilotSquad.All.SelectMany(static squad => squad.pilot).Distinct().Count());
    }

    [Fact]
    public void A_squad_is_bought_seated_and_with_the_player_in_battle()
    {
        const int AirForce = 6;
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        // Just enough for two seats and the squad, so ending at 0 proves that each was charged
        // once.
        DecodeData.Set(GAMESTATE.CRYSTAl, 300 + 2 * UIPilotForce.costUnlockCoPilot);
        Own(1, 2, 3);
        game.Load("Upgrade");
        game.Run(0.3);
        UIPilotForce.Show();
        foreach (var seat in UIPilotForce.Instance.seats[..2])
        {
            game.Press(seat);
            game.Press(DialogConfirm.Instance.YesButton);
        }
        game.Press(UIPilotForce.Instance.btnEquip); // the first free one, beside whom nobody sits yet
        // Pilot 1 went into the seat bought last, and there is still no captain.
        Assert.Equal((0, 0, 1), (PilotManager.GetPilotUsing(), PilotManager.GetCoPilotUsing(1), PilotManager.GetCoPilotUsing(2)));
        UIPilotSquad.Show();
        game.Press(UIPilotSquad.Instance.listSquad[0].btnUnlock);
        game.Press(DialogConfirm.Instance.YesButton);
        Assert.Equal((0, 1), (DecodeData.Get(GAMESTATE.CRYSTAl), PilotManager.GetSquadUnlock(AirForce)));
        // Buying the squad replaces that seating with its own three, captain included.
        Assert.Equal((2, 1, 3), (PilotManager.GetPilotUsing(), PilotManager.GetCoPilotUsing(1), PilotManager.GetCoPilotUsing(2)));

        ZELPlugins.PopupManager.Instance.HideAllPopup(null);
        game.Run(1);
        // Must come before the level loads, because the squad counts in battle only if its three
        // pilots have paid.
        ItemManager.SetPVPEnergy(-5);
        WKBossTest.instance = new(); // no level is loaded
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(0.2);
        Assert.Equal(AirForce, UIGameplay.instance.pilotSquadActive);
        Assert.True(UIGameplay.instance.imgCoPilot2.Host.Active);
        // Pilot 3 can no longer pay, and the squad's bonus depends on the three flying together.
        PilotManager.SetPilotEnergy(3, -50, 0);
        ItemManager.SetPVPEnergy(-5);
        Assert.Equal(PilotSquad.None, PilotManager.GetActiveSquad()); // one was too tired
    }

    [Fact]
    public void No_squad_is_sold_to_who_has_no_seats_for_it()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        DecodeData.Set(GAMESTATE.CRYSTAl, 300);
        Own(1, 2, 3);
        PilotManager.SetPilotUsing(1);
        game.Load("Upgrade");
        UIPilotSquad.Show();
        game.Press(UIPilotSquad.Instance.listSquad[0].btnUnlock);
        // The 300 crystals would be enough, but the co-pilots' seats were not bought. So no dialog
        // opens, nothing is paid and the captain stays.
        Assert.Equal((false, 300, 1), (DialogConfirm.hasInstance, DecodeData.Get(GAMESTATE.CRYSTAl), PilotManager.GetPilotUsing()));
    }

    [Fact]
    public void A_battle_teaches_those_who_flew()
    {
        Own(1, 2);
        PilotManager.SetPilotUsing(1);
        PilotManager.SetCoPilotUsing(1, 2);
        PilotManager.SetPilotEXP(1, 115, "");
        ItemManager.SetPVPEnergy(-5);
        // Overrides what the battle's start has just decided, so that the co-pilot is seated but
        // did not fly.
        ItemManager.isActiveCoPilot1 = false;
        WKBossTest.instance = new();
        GameManager.levelScene = 1;
        game.Load("Level");
        game.Run(0.2);
        // The amount must be set before the panel is switched on, since the panel reads it then.
        UIGameplay.instance.pilotExpAdd = 100;
        UIGameplay.instance.pilotExp.SetActive(true);
        game.Step(2);
        // 115 + 100 = 215, and level 4 starts at 210, so 5 remain. The experience is already
        // credited here, while the panel is still counting.
        Assert.Equal((4, 5, 0), (PilotManager.GetPilotLevel(1), PilotManager.GetPilotEXPProgress(1), PilotManager.GetPilotEXP(2)));
        game.Run(5.2);
        Assert.False(UIGameplay.instance.pilotExp.Active);
        // The step by which the display counts grows from 1 through 5 to 10 and goes no higher.
        Assert.Equal([1, 1, 5, 10, 10], new[] { 0, 5, 17, 30, 400 }.Select(UIPilotAddEXP.GainOf));
    }

    [Fact]
    public void A_pilot_who_is_paid_for_waits_until_he_is_chosen()
    {
        DecodeData.Set(GAMESTATE.LEVEL, 30);
        Own(4);
        // The debt is recorded before the restart and must survive it, as the player has paid but
        // not yet chosen.
        UISelectPilotIAP.AddOwed();
        game.Restart();
        game.Load("Upgrade");
        game.Run(0.3);
        UIPilotForce.Show();
        game.PressBack();
        var choice = UISelectPilotIAP.Instance;
        Assert.True(game.RunUntil(() => choice.itemPilot.All(static cell => cell.picture != null), 1)); // there is something to choose from
        choice.ClickSelectPilot(4); // he is there already
        // A pilot who is already owned cannot be taken, or the purchase would be wasted.
        Assert.False(choice.btnDone.Interactable);
        choice.ClickSelectPilot(5);
        game.Press(choice.btnDone);
        Assert.Equal((1, 0), (PilotManager.GetPilotUnlock(5), UISelectPilotIAP.Owed));
    }
}
