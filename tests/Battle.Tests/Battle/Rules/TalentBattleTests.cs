/*
 * Measures in running battles what talents, survival cards and pilots change: damage, speeds,
 * durations and chances. Most tests compare a value with and without the bonus and check the
 * ratio, so that they do not depend on the base numbers. Talents are learned before the battle
 * loads, through the before callback, except where one battle is measured twice. Look gathers many
 * such values from one battle, and WayOfShot measures the speed of an enemy's bullet for it and
 * for the pilots.
 */
using System.Globalization;
using Torvane.Tests;

namespace Torvane;

/// <summary>What the talents promise on their page, measured in a battle.</summary>
public class TalentBattleTests
{
    /// <summary>
    /// Level to which Learn raises a talent, and the last column of the table of values, whose
    /// levels run from 0 to 12.
    /// </summary>
    const int Top = 12;

    static void Learn(params TalentID[] talents)
    {
        // POWER_UP goes to 4 instead of 12, which is the gain in weapon level that
        // The_next_battle_has_all_that_was_learned expects.
        foreach (var talent in talents)
            ItemManager.SetTalentLevel(talent, talent == TalentID.POWER_UP ? 4 : Top, TalentSource.Spin, "");
    }

    [Theory]
    [InlineData(5), InlineData(6), InlineData(9), InlineData(15)]
    public void More_damage_is_a_fifth_more_whatever_a_ship_fires(int ship)
    {
        using var game = new ShipGame();
        var range = new DamageRange();
        BulletController.dameCard = -1;
        var before = range.Measure(ship, 10, 11).One;
        Learn(TalentID.DAMAGE);
        // dameCard is set back to -1 before both measurements, so that they start alike and
        // nothing is carried over from the first to the second.
        BulletController.dameCard = -1;
        Assert.Equal(1.2, range.Measure(ship, 10, 11).One / before, 0.02);
    }

    [Theory]
    [InlineData(1), InlineData(5), InlineData(7)]
    public void In_survival_a_card_does_that_instead(int ship)
    {
        Assert.Equal(1.2, Measure(card: 4) / Measure(card: 0), 0.02);

        // Each card gets a battle of its own, and both the mode and the card must be set before
        // the damage is measured.
        double Measure(int card)
        {
            using var game = new ShipGame();
            game.Game.Expect("LEVELMANAGER"); // the mode asks for its waves
            game.Battle.Mode = BattleMode.Of(GamePlayMode.Survival);
            SurvivalItemController.applyDamageCard = card;
            return new DamageRange().Measure(ship, 10, 11).One;
        }
    }

    [Fact]
    public void Another_card_slows_all_enemies_there_and_no_talent_does()
    {
        using var game = new ShipGame(before: static () => Learn(TalentID.SLOW_ENEMY));
        game.Battle.Mode = BattleMode.Of(GamePlayMode.Survival);
        SurvivalItemController.applySlowEnemyCard = 4;
        // The talent is learned at its top level, yet the factor has to be that of the card alone.
        Assert.Equal(0.93f, PoolUtils.Spawn<Enemy>("EnemyNew", default).currentSpeedMult, 0.001f);
    }

    /// <summary>Each stands at another level in each battle, so that none can do another one's work.</summary>
    [Fact]
    public void Each_talent_is_worth_what_it_was_at_each_level()
    {
        (TalentID Talent, Func<GameManager, float> Value)[] talents =
        [
            (TalentID.SUPER_TIME, static battle => battle.talentSuperValue), (TalentID.SHIELD_TIME, static battle => battle.talentShieldValue),
            (TalentID.BOMB_DAMAGE, static battle => battle.talentBombValue), (TalentID.DAMAGE, static battle => battle.talentDamageValue),
            (TalentID.SLOW_ENEMY, static battle => battle.talentSlowEnemyValue), (TalentID.SLOW_BULLET, static battle => battle.talentSlowBulletValue),
            (TalentID.QUEST_ITEM, static battle => battle.talentQuestItemValue), (TalentID.LUCKY_SHIP, static battle => battle.talentLuckyValue),
            (TalentID.DRONE_TIME, static battle => battle.talentDroneTimeValue), (TalentID.DRONE_DAMAGE, static battle => battle.talentDroneDamageValue),
            (TalentID.EVOLVE_TIME, static battle => battle.talentEvolveValue), (TalentID.STONE_RATE, static battle => battle.talentStoneValue),
        ];
        // One row for each talent and one column for each level, filled by a diagonal with every
        // battle.
        var values = new float[talents.Length, Top + 1];
        for (var shift = 0; shift <= Top; shift++)
        {
            // With 12 talents and 13 levels no two talents share a level in a battle, and after 13
            // battles each has stood at each level once. Place 11 at shift 3, for example, gets 14
            // % 13 = 1.
            int LevelOf(int place) => (place + shift) % (Top + 1);
            using var game = new ShipGame(before: () =>
            {
                for (var i = 0; i < talents.Length; i++)
                    DecodeData.Set(GAMESTATE.TALENT_LEVEL + talents[i].Talent, LevelOf(i));
            });
            for (var i = 0; i < talents.Length; i++)
                values[i, LevelOf(i)] = talents[i].Value(game.Battle);
        }
        // The invariant culture keeps the decimal point the same whatever the language of the
        // machine.
        Kept.Check("Items", "talents", [.. talents.Select((one, i) =>
            $"{one.Talent}: {string.Join(' ', Enumerable.Range(0, Top + 1).Select(level => values[i, level].ToString("0.###", CultureInfo.InvariantCulture)))}")]);
    }

    [Fact]
    public void The_next_battle_has_all_that_was_learned()
    {
        var before = Look();
        var after = Look([.. Enum.GetValues<TalentID>()]);
        Assert.Equal(before.Weapon + 4, after.Weapon);
        Assert.Equal(before.Super + 8, after.Super, 0.01f);
        Assert.Equal(before.Drone + 8, after.Drone, 0.01f);
        Assert.Equal(before.Charge - 4, after.Charge, 0.01f);
        Assert.Equal(before.Bomb * 1.25f, after.Bomb, 0.01f);
        Assert.Equal((before.Bullet * 0.75f, before.Enemy * 0.75f), (after.Bullet, after.Enemy));
        // Ships counts random draws out of 3000, so the gain of a fifth is checked only to within
        // 6 percent.
        Assert.InRange(after.Ships / (before.Ships * 1.2f), 0.94f, 1.06f);
    }

    [Fact]
    public void Pilots_slow_enemies_and_their_shots_without_any_talent()
    {
        using var game = new ShipGame();
        var before = WayOfShot(game);
        (PilotManager.pilotIndex[5], PilotManager.pilotIndex[6]) = (10, 20);
        Assert.Equal(before * 0.9f, WayOfShot(game), 0.01f);
        Assert.Equal(0.8f, PoolUtils.Spawn<Enemy>("EnemyNew", default).currentSpeedMult, 0.001f);
    }

    [Fact]
    public void Pilots_strengthen_bombs_and_lengthen_shields()
    {
        using var game = new ShipGame();
        var boosters = ItemInGamePlay.Instance;
        var bomb = boosters.GetBombDmgPercOnBoss();
        (PilotManager.pilotIndex[12], PilotManager.pilotIndex[13]) = (2, 50);
        Assert.Equal(1.5f * bomb, boosters.GetBombDmgPercOnBoss(), 0.01f);
        boosters.InviClick(true);
        // The shield must still stand at 11.9 seconds and be gone at 12.1, so it ends at about 12.
        game.Run(11.9);
        Assert.True(boosters.objShied.Active);
        game.Run(0.2);
        Assert.False(boosters.objShied.Active);
    }

    static (int Weapon, float Super, float Drone, float Charge, float Bomb, float Bullet, float Enemy, int Ships) Look(params TalentID[] learned)
    {
        using var game = new ShipGame(before: () => Learn(learned));
        game.Gun.CheckTimeSuper(0);
        ItemManager.evolveLevel[0] = 1;
        game.Ship.QueueEvolve(false);
        BonusMiniController.ShowDrone(0);
        // Measured ahead of the other values because it lets the battle run on for half a second.
        var way = WayOfShot(game);
        const int Rare = 9;
        return (game.Gun.levelBull, game.Gun.timeSuperFinal, Scenes.Find<MiniShipController>().CalculatorDroneTime(), game.Ship.curEvolveIntervalRange.X,
            Scenes.Find<ItemInGamePlay>().GetBombDmgPercOnBoss(), way, PoolUtils.Spawn<Enemy>("EnemyNew", default).currentSpeedMult, Enumerable.Range(0, 3000)
                .Count(static _ =>
            {
                // The filter may change the number it is given by reference, so each draw starts
                // again from 9; only those still at 9 count.
                var ship = Rare;
                Enemy.AddFilterShipByWave(ref ship);
                return ship == Rare;
            }));
    }

    /// <summary>How far an enemy's bullet comes in half a second.</summary>
    static float WayOfShot(ShipGame game)
    {
        var shot = new QorNwayShot { _BulletPrefab = EnemyBulls.Pearl, _BulletNum = 1, _WayNum = 1, _BulletSpeed = 3, _InitialPooling = false };
        // The shot is put on a scene object before it is asked for a bullet.
        _ = new SceneObject("Gun") { shot };
        var bullet = shot.GetBullet(new(0, 5), 180);
        shot.ShotBullet(bullet, 3, 180);
        var from = bullet.Transform.Position.Y;
        game.Run(0.5);
        // The bullet flies downwards, so start minus end is positive. Rounding removes float
        // noise, as one caller compares the ways without a tolerance.
        return MathF.Round(from - bullet.Transform.Position.Y, 3);
    }
}
