/*
 * Checks what killed enemies leave behind and how likely it is: promised drops, boosters, help
 * after a loss, power-ups and the evolve stone. Spawn takes an enemy from the pool, gives it its
 * promise and chance through SetInfo, and steps the game so that it is ready to be killed. The
 * tests then count pickups in the scene. They also set static state of ItemManager, PilotManager
 * and GameManager, which has to happen after the game is opened and before the kill it should
 * affect.
 */
namespace Torvane;

public class EnemyDropTests
{
    static Enemy Spawn(TestGame game, DropBonusEnemy drop = DropBonusEnemy.normal, int type = 0, int percent = 0)
    {
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", default);
        // The second argument is the power-up chance in percent and the drop is what the enemy
        // promises. With the defaults it carries no promise and a chance of zero.
        enemy.SetInfo(10, percent, 1, 10, 0, 4, false, false, false, 0, false, 0, false, type, 0, drop, false, 100, 0, false, 0, 0);
        enemy.StartNew(0, 0);
        game.Step(2);
        return enemy;
    }

    static int Count<T>() where T : class => Scenes.FindAll<T>().Count;

    [Theory]
    [InlineData(DropBonusEnemy.bullet, 1)]
    [InlineData(DropBonusEnemy.super, 1)]
    [InlineData((DropBonusEnemy)7, 0)]
    public void A_promised_drop_always_comes(DropBonusEnemy promise, int pickups)
    {
        using var game = TestBattle.Load();
        for (var kill = 1; kill <= 5; kill++)
        {
            Spawn(game, promise).Kill();
            // Pickups stay in the scene from kill to kill, so the count must grow by the same
            // number each time.
            Assert.Equal(kill * pickups, Count<BonusController>());
        }
    }

    [Fact]
    public void A_booster_taken_before_the_level_comes_with_the_first_kill_beside_what_that_one_carries()
    {
        using var game = TestBattle.Load();
        ItemManager.powerUp = true;
        Enemy first = Spawn(game, DropBonusEnemy.bullet), extra = Spawn(game);
        // An enemy of an additional wave dies first and must not use up the booster; the flag is
        // still set after it.
        extra.spawnEnemy = new() { isAdditionalWave = true };
        extra.Kill();
        Assert.True(ItemManager.powerUp);
        first.Kill();
        Assert.Equal(2, Count<BonusController>());
        Assert.False(ItemManager.powerUp);
    }

    [Fact]
    public void Who_has_lost_gets_power_beside_what_the_first_enemy_carries_and_his_booster()
    {
        using var game = TestBattle.Load();
        ItemManager.powerUp = true;
        DecodeData.Set(GAMESTATE.LEVEL, GameManager.levelScene);
        var first = Spawn(game, DropBonusEnemy.bullet);
        (ItemManager.enemyDeathCount, ItemManager.spawBonusIndex) = (0, 1);
        first.Kill();
        // Three are due: the promised one, the booster and the help after a loss. Counting
        // different heights also makes sure that they do not lie on top of each other.
        Assert.Equal(3, Scenes.FindAll<BonusController>().DistinctBy(static pickup => pickup.Transform.Position.Y).Count());
    }

    [Fact]
    public void Pilots_and_items_make_power_ups_likelier_though_they_are_rare()
    {
        using var game = TestBattle.Load();
        var enemy = Spawn(game, percent: 4);
        PilotManager.pilotIndex[0] = 10;
        GameManager.Instance.mod_AddPowerChance.AddMod("item", 0.1f, replace: true);
        var drops = 0;
        for (var kill = 0; kill < 40_000; kill++)
        {
            // One living enemy rolls again and again, so every roll has to write forceDropPower
            // anew.
            enemy.CheckDropBonus();
            drops += enemy.forceDropPower ? 1 : 0;
        }
        // Four percent alone would be 0.04, and a tenth more only 0.044. The range asks for more
        // than that, so the pilot and the item must both count.
        Assert.InRange(drops / 40_000f, 0.046f, 0.051f);
    }

    [Fact]
    public void An_evolve_stone_comes_once_in_a_battle()
    {
        using var game = TestBattle.Load();
        GameManager.Instance.stateDropStone = 1;
        for (var kill = 0; kill < 60; kill++)
            Spawn(game).Kill();
        // The state moves from 1 to 2 when the stone falls. The stone itself may have left the
        // scene by now, so none is accepted as well as one, but never two.
        Assert.Equal(2, GameManager.Instance.stateDropStone);
        Assert.InRange(Count<ItemEvolveController>(), 0, 1);
    }

    [Fact]
    public void Later_ships_are_rarer_in_early_waves()
    {
        using var game = new TestGame();
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", default);
        int Kept(int kind) => Enumerable.Range(0, 1000).Count(_ =>
        {
            var ship = kind;
            // The method may replace the ship it is given by reference. What is counted is how
            // often the number stays: kinds 0 and 10 always do, and kind 9 in about three of ten
            // cases.
            Enemy.AddFilterShipByWave(ref ship);
            return ship == kind;
        });
        Assert.Equal(1000, Kept(0));
        Assert.InRange(Kept(9), 250, 360);
        Assert.Equal(1000, Kept(10));
    }
}
