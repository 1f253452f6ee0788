/*
 * Loses a ship in battle and follows the ways in which another one, or the same one, flies on.
 * Lost brings a campaign battle to the open offer; from there the tests press through UISaveMe and
 * UiBackUpShip to the resume button of DialogPauseAds, and only that one sets the battle going
 * again. Payment is checked on both sides, gold or crystals and energy, also where it must not
 * happen. The last test needs no battle and compares prices only.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>Another ship takes over for a lost one.</summary>
public class BackUpTests
{
    static UIGameplay Screen => UIGameplay.instance;

    /// <summary>The player owns ships 1, 4 and 6, and has lost the first one.</summary>
    static TestGame Lost(bool againstBoss, int energy = 10)
    {
        var game = new TestGame();
        GameManager.levelScene = 12;
        // Ship 1 needs no entry here. The others are stored before the level loads.
        foreach (var ship in new[] { 4, 6 })
            DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
        DecodeData.Set(GAMESTATE.GOLD, 3000);
        game.Load("Level");
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove >= 2, 10));
        game.Run(3); // the first wave is there
        // The call adds to what is there, so the difference is passed: with 3 in store and 10
        // wanted it adds 7.
        ItemManager.SetPVPEnergy(energy - ItemManager.GetPVPEnergy());
        // Has to be set before the ship dies, because the offer differs with it.
        LevelManager.Instance.isBossWave = againstBoss;
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(static () => Screen.isShowSaveMe, 5));
        // The offer ignores presses at first; after this wait the tests can press at once.
        game.Run(0.5);
        return game;
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_ship_comes_to_help_against_a_boss(bool againstBoss)
    {
        using var game = Lost(againstBoss);
        // The revive for gold is offered in both cases, the other ship only against a boss.
        Assert.Equal((true, againstBoss), (UISaveMe.instance.btnRelifeGold.Host.Active, UISaveMe.instance.btnBackUp.Host.Active));
        game.PressBack();
        Assert.False(Screen.isShowSaveMe);
    }

    [Fact]
    public void It_flies_on_for_gold_and_energy()
    {
        using var game = Lost(againstBoss: true);
        game.Press(UISaveMe.instance.btnBackUp);
        game.Press(UiBackUpShip.Instance.btnGold);
        // The ship has cost 2000 of the 3000 gold and 6 of the 10 energy.
        Assert.Equal((1000, 4), (DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetPVPEnergy()));
        game.Press(DialogPauseAds.Instance.btnResume);
        game.Step(3);
        // Types count from 0, so 5 is ship 6: of the two ships in reserve, this one comes and not
        // ship 4.
        Assert.Equal((GameManager.State.Playing, 5), (GameManager.state, PlayerController.Instance.typeBull));

        GameManager.state = GameManager.State.GameOver; // it comes once
        Assert.True(game.RunUntil(static () => Screen.isShowSaveMe, 5));
        Assert.False(UISaveMe.instance.btnBackUp.Host.Active);
    }

    [Fact]
    public void Pilots_who_are_too_tired_for_another_ship_fly_on()
    {
        const int Pilot = 3;
        using var game = Lost(againstBoss: true);
        PilotManager.SetPilotUnlock(Pilot, 1, PilotSource.NONE, "");
        PilotManager.SetPilotUsing(Pilot);
        ItemManager.BringPilots(SyncDataUtil.MAX_PILOT_ENERGY);
        // Taken before the change of ships, so that the check below can tell whether a bonus was
        // lost or counted twice.
        var bonus = PilotManager.pilotIndex.Sum();
        game.Press(UISaveMe.instance.btnBackUp);
        game.Press(UiBackUpShip.Instance.btnGold);
        // Energy falls from 10 to 4 as it does without pilots, so they add nothing to the price,
        // and they stay active.
        Assert.Equal((4, true, bonus), (ItemManager.GetPVPEnergy(), ItemManager.isActivePilot, PilotManager.pilotIndex.Sum()));
    }

    [Theory, InlineData("Terra"), InlineData("LevelHell")]
    public void A_squad_can_do_without_its_next_ship(string scene)
    {
        using var game = new TestGame();
        GameManager.levelScene = 1;
        DecodeData.Set(GAMESTATE.CRYSTAl, 1);
        ItemManager.SetPVPEnergy(10);
        game.Load(scene);
        Assert.True(game.RunUntil(static () => GameManager.Instance.countMove >= 2, 10));
        // Noted before the loss: the revive has to bring back this very ship for exactly one
        // golden life.
        var (ship, lives) = (PlayerController.Instance.typeBull, ItemManager.GetGoldenLife());
        game.Run(3);
        Player.Instance.Die(true, "a test");
        Assert.True(game.RunUntil(static () => Screen.isShowSaveMe, 5));
        game.Run(0.5);
        // Leads from the squad's offer to the usual one. The back key returns to the squad's offer
        // instead of giving up, so the same button can be pressed again.
        game.Press(UiBackUpShip.Instance.btnRelife);
        game.PressBack();
        game.Press(UiBackUpShip.Instance.btnRelife);
        game.Run(1);
        // Time must still stand after going back and forth, or the battle would run on behind the
        // offer.
        Assert.Equal(0, Time.Scale);
        game.Press(UISaveMe.instance.btnRelifeGold);
        game.Press(DialogPauseAds.Instance.btnResume);
        game.Step(3);
        Assert.Equal((GameManager.State.Playing, ship, lives - 1), (GameManager.state, PlayerController.Instance.typeBull, ItemManager.GetGoldenLife()));

        GameManager.state = GameManager.State.GameOver; // it waits for the next time
        Assert.True(game.RunUntil(static () => Screen.isShowSaveMe, 5));
        game.Run(0.5);
        game.Press(UiBackUpShip.Instance.btnCrystal);
        Assert.Equal(3, DialogPauseAds.Instance.typeShip);
        // Ship 3 has left the list, and two remain for later losses.
        Assert.Equal([2, 1], GAMESTATE.ListShipBackUp);

        // It comes with the power that was saved, as far as it can use that.
        PlayerController.Instance.levelBulletSave = SyncDataUtil.MAX_BULLET;
        game.Press(DialogPauseAds.Instance.btnResume);
        game.Step(3);
        // The saved level was set to the maximum, yet the new ship starts at START_BULLET.
        Assert.Equal((3, SyncDataUtil.START_BULLET), (PlayerController.Instance.typeBull, PlayerController.Instance.levelBull));
    }

    [Fact]
    public void Without_the_energy_nothing_is_paid()
    {
        // One less than the 6 that the ship costs.
        using var game = Lost(againstBoss: true, energy: 5);
        game.Press(UISaveMe.instance.btnBackUp);
        game.Press(UiBackUpShip.Instance.btnGold);
        Assert.True(PopupBonusEnergy.hasInstance);
        Assert.Equal((3000, 5), (DecodeData.Get(GAMESTATE.GOLD), ItemManager.GetPVPEnergy()));
    }

    [Fact]
    public void The_price_grows_with_the_way()
    {
        using var game = new TestGame();
        ItemManager.planetHero = 1;
        // Worked out before planetHero changes, since the price reads that static field; inside
        // the table both rows would give the price of the third planet.
        var first = ReviveGold.HeroModeReviveGold(1);
        ItemManager.planetHero = 3;
        // The rows sit on both sides of the steps: level 10 costs 1000 and level 11 costs 2000,
        // level 130 costs 7000 and level 131 costs 8000. Events and leagues start over: after 5000
        // at event 20 and 6000 at league 5, the next one costs 1000 again.
        Table.Check(
            ("level 10", 1000, ReviveGold.CampainReviveGold(10, 0)), ("level 11", 2000, ReviveGold.CampainReviveGold(11, 0)),
            ("hard level 31", 5000, ReviveGold.CampainReviveGold(31, 2)), ("level 130", 7000, ReviveGold.CampainReviveGold(130, 0)),
            ("level 131", 8000, ReviveGold.CampainReviveGold(131, 0)), ("first planet", 2000, first), ("third planet", 6000, ReviveGold.HeroModeReviveGold(1)),
            ("event 4", 1000, ReviveGold.EventReviveGold(4)), ("event 20", 5000, ReviveGold.EventReviveGold(20)),
            ("event 21", 1000, ReviveGold.EventReviveGold(21)),
            ("league 5", 6000, ReviveGold.TourReviveGold(5)), ("league 6", 1000, ReviveGold.TourReviveGold(6)));
    }
}
