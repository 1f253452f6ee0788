/*
 * Checks the chances, caps and pauses that decide what enemies drop. Most tests load a battle
 * through the Battle helper, set the fields a roll depends on and call the drop check directly
 * instead of playing. Where a roll is stored in percentDrop the tests fix it to get a certain
 * answer; where it is drawn inside, they draw many times and check a range. Counters in the save
 * and in static fields carry over from call to call, so the order of calls within a test matters.
 */
using Torvane.Tests;

namespace Torvane;

public class DropTests
{
    static TestGame Battle(int level = 8)
    {
        var game = TestBattle.Load(static () => DecodeData.Set(GAMESTATE.LEVEL, 9));
        // Set after the load, so the level used by the drop rules is this one.
        GameManager.levelScene = level;
        return game;
    }

    [Fact]
    public void A_boss_gives_crystals_up_to_its_cap()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        var before = DecodeData.Get(GAMESTATE.CRYSTAl);
        for (var kill = 0; kill < 5; kill++)
        {
            // A roll of 0 is below the chance, so only the cap can stop the drop; it is set again
            // for each kill.
            battle.percentDrop = 0;
            battle.DropCrystal();
        }
        // Five winning rolls still give two crystals.
        Assert.Equal(2, DecodeData.Get(GAMESTATE.CRYSTAl) - before);
        Assert.Equal(2, WKEncryptedData.GetInt("CrystalDrop18"));

        // Another level has a cap of its own that is not yet used up. Its chance is 20, and a roll
        // wins when it is below: 19 does, 20 does not.
        GameManager.levelScene = 9;
        battle.percentDrop = 20;
        Assert.False(battle.CheckDropCrystal());
        battle.percentDrop = 19;
        Assert.True(battle.CheckDropCrystal());
    }

    /// <summary>Mini-bosses may come before the first boss, and a tournament counts none.</summary>
    [Theory, InlineData("EndLess"), InlineData("GameTournament")]
    public void The_boss_of_the_last_endless_run_gives_no_crystal_in_the_next_one(string scene)
    {
        using var game = new TestGame();
        DecodeData.Set(GAMESTATE.LEVEL, 40);
        // Stands for the boss that an earlier run left in the static field.
        LevelManager.idBossEndless = 32;
        game.Load(scene);
        // The best possible roll, so a refusal must come from there being no boss in this run.
        GameManager.Instance.percentDrop = 0;
        Assert.False(GameManager.Instance.CheckDropCrystal());
    }

    [Fact]
    public void The_notice_of_a_crystal_goes_by_itself()
    {
        using var game = Battle();
        var notice = DropCrystalView.Instance;
        notice.Show();
        game.Run(1);
        Assert.Equal("Run", notice.anim.State);
        game.Run(2);
        Assert.Equal("Rest", notice.anim.State);
    }

    [Fact]
    public void The_first_boss_of_the_boss_mode_gives_a_crystal_for_certain()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        battle.Mode = BattleMode.Of(GamePlayMode.BossCampaign);
        // The worst roll wins the first time because the crystal is certain; the second time the
        // roll counts and loses.
        battle.percentDrop = 99;
        Assert.True(battle.CheckDropCrystal());
        Assert.False(battle.CheckDropCrystal());
    }

    [Fact]
    public void Bosses_of_a_match_of_four_give_crystals()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        battle.Mode = BattleMode.All.First(static mode => mode is FourMode);
        (NameBossView.Instance.typeBossNow, NameBossView.Instance.levelBossNow, battle.percentDrop) = (1, 2, 19);
        Assert.True(battle.CheckDropCrystal());
        battle.percentDrop = 20;
        Assert.False(battle.CheckDropCrystal());
    }

    [Fact]
    public void A_match_rolls_for_a_stone_every_half_minute()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        battle.Mode = BattleMode.Of(GamePlayMode.PVP);
        // Puts the clock exactly at the moment of the roll. The first of three calls takes it and
        // the others must find it already used, so the sum is 1.
        battle.timeCount = battle.timeCheck;
        for (var frame = 0; frame < 3; frame++)
            battle.Mode.RollForStone(battle);
        Assert.Equal(1, battle.countCheckShip.Sum());
    }

    [Fact]
    public void A_roll_that_comes_too_late_to_win_takes_no_event_coins_away()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        (battle.Mode, ItemManager.isCurrentEvent) = (BattleMode.Of(GamePlayMode.PVP), true);
        // Each roll raises the first counter, which ends the loop after twenty, and before keeps
        // the sum as it stood ahead of the roll. Later rolls may add nothing, but must not lower
        // it.
        for (var before = 0f; battle.countCheckShip[0] < 20; before = battle.eventCoinPercent)
        {
            battle.CheckDropEvolveStone();
            Assert.True(battle.eventCoinPercent >= before);
        }
    }

    [Fact]
    public void Evolve_stones_are_rare_where_there_were_many()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        (battle.currentLevel, GameManager.levelScene) = (8, 8);
        float NewLevel(int collected)
        {
            WKEncryptedData.SetInt(GAMESTATE.STONE_COLLECT_GAMEPLAY + 1, collected);
            return battle.GetPercentDropEvolveStone();
        }
        float OldLevel(int difficulty, int stars)
        {
            (GameManager.difficultLevelCampaign, battle.currentLevel, GameManager.levelScene, battle.allLevelStars) = (difficulty, 30, 5, stars);
            return battle.GetPercentDropEvolveStone();
        }
        // The rows for the new level must stay first, because OldLevel changes the level fields
        // and does not put them back.
        Table.Check(
            ("new level", 10f, NewLevel(0)), ("after three", 4f, NewLevel(3)), ("after nine", 4f, NewLevel(9)),
            ("far behind", 0f, OldLevel(0, 0)), ("hard, few stars", 2.5f, OldLevel(1, 0)), ("hard, 35 stars", 2.5f - 1.2f, OldLevel(1, 35)),
            ("crazy, 35 stars", 3 - 0.2f, OldLevel(2, 35)));

        int Allowed() => Enumerable.Range(0, 1000).Count(_ => battle.CheckCappingStone(1));
        Assert.Equal(1000, Allowed());
        DecodeData.Set(GAMESTATE.STONE_DROP_TODAY + 1, 7);
        // A tenth of 1000 is 100 and three quarters of that 75, about the middle of the range.
        Assert.InRange(Allowed(), 40, 120); // one in ten, and three quarters of that
    }

    [Fact]
    public void Luck_with_evolve_stones_counts_where_their_chance_is_highest()
    {
        using var game = Battle();
        var battle = GameManager.Instance;
        (battle.currentLevel, GameManager.levelScene, ItemManager.isCurrentEvent, LevelManager.Instance.coutWave) = (8, 8, true, 10);
        float Chance()
        {
            battle.eventCoinPercent = 0; // it sums up what is rolled for
            battle.CheckDropEvolveStoneWave();
            return battle.eventCoinPercent;
        }
        // The chance itself is not exposed, so it is read from the sum of event coin chances,
        // cleared before each check.
        var plain = Chance();
        battle.talentStoneValue = 25;
        // A talent of 25 adds a quarter; the pilot squad then doubles that, 1.25 * 2 = 2.5.
        Assert.Equal(1.25f * plain, Chance(), 0.01f);
        UIGameplay.instance.pilotSquadActive = (int)PilotSquad.RichMan;
        Assert.Equal(2.5f * plain, Chance(), 0.01f);
    }

    [Fact]
    public void Pickups_of_one_kind_keep_their_distance_in_time()
    {
        using var game = Battle();
        game.Run(15);
        // A check that passes also starts the pause for its kind, so the rows depend on their
        // order. Kinds 0 and 5 are both ships and share one pause, while 10 and 11 each have their
        // own.
        Table.Check(
            ("a ship", true, BonusController.IsDropBonusTimePass(0, false)),
            ("another", false, BonusController.IsDropBonusTimePass(5, false)),
            ("power", true, BonusController.IsDropBonusTimePass(10, false)),
            ("super", true, BonusController.IsDropBonusTimePass(11, false)));
        game.Run(0.6);
        // For power 0.6 seconds are enough here, but not when the second argument is true, nor on
        // level 30.
        Assert.True(BonusController.IsDropBonusTimePass(10, false));
        game.Run(0.6);
        Assert.False(BonusController.IsDropBonusTimePass(10, true));
        GameManager.levelScene = 30;
        Assert.False(BonusController.IsDropBonusTimePass(10, false));
    }

    [Fact]
    public void A_full_weapon_finds_ships_alone()
    {
        using var game = Battle();
        // A weapon at 7 is full and must never be offered power in 200 draws, while at 3 it is
        // sure to turn up among as many.
        Assert.DoesNotContain(BonusController.BULLET_ITEM_INDEX, Enumerable.Range(0, 200).Select(_ => BonusController.GetRandomType(0, 7)));
        Assert.Contains(BonusController.BULLET_ITEM_INDEX, Enumerable.Range(0, 200).Select(_ => BonusController.GetRandomType(0, 3)));
    }

    [Fact]
    public void The_ship_that_drops_is_drawn_by_weight_and_refused_when_it_comes_too_often()
    {
        using var game = Battle();
        GameManager.Instance.Mode = BattleMode.Of(GamePlayMode.Endless);
        // Ships 1 and 5 are owned; the position in the list is the ship's number less one.
        List<int> owned = [1, 0, 0, 0, 1, 0, 0, 0, 0, 0];

        // Ship 5 has 80; what the ships between weigh goes down to ship 1, which then has 390.
        int Draws(int ship, int flown) => Enumerable.Range(0, 2000).Count(_ =>
        {
            // Clears what the last draw left in the static fields, or most draws would be refused
            // for following too closely.
            GAMESTATE.turnPercentDropSpaceShip = 0;
            GAMESTATE.timePreriousDropShip = -1;
            Array.Clear(GAMESTATE.listTimeDropShip);
            return new RandomBonusManager(owned).GetRandomShip(flown) == ship;
        });
        // 80 of 470 is 17 percent, about 340 of 2000 draws. Draws that fall on ship 1, the one
        // being flown, are lost and do not go to ship 5.
        Assert.InRange(Draws(5, 1), 270, 410);
        Assert.Equal(0, Draws(1, 1));

        // Index 4 is ship 5, which has now dropped too often. The draws don't reset this count, so
        // it must come after the range check.
        GAMESTATE.turnDropSpaceShip[4] = 5;
        Assert.Equal(0, Draws(5, 1));

        // With no ship but the one flown there is nothing to give, which is answered with -1.
        Assert.Equal(-1, new RandomBonusManager([1, 0, 0, 0, 0, 0, 0, 0, 0, 0]).GetRandomShip(1));
    }

    [Fact]
    public void A_merged_ship_drops_as_itself()
    {
        using var game = new ShipGame(ship: 10);
        game.Battle.ShipMergeOwned = [12];
        // The flown ship 10 is kind 9. Over 400 draws the owned merged ship has to appear as its
        // own kind, not as a neighbouring one or as twin power.
        var kinds = Enumerable.Range(0, 400).Select(_ => BonusController.GetRandomShip(BonusController.GetUnlockedShips(isForMatch: false), 9)).ToHashSet();
        Assert.Contains(BonusController.SHIP_12_INDEX, kinds);
        Assert.DoesNotContain(kinds, static kind => kind is BonusController.SHIP_11_INDEX or BonusController.SHIP_13_INDEX or BonusController.TWIN_POWER);
    }
}
