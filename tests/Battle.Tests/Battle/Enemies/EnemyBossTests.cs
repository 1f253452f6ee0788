/*
 * Checks how bosses and other special enemies start, die, split, get wrapped and turn into
 * something else. A test opens its own game with TestBattle.Load or a bare TestGame, builds an
 * Enemy by hand or from the pool, and moves time on itself with Step and Run. Results are read
 * from the enemy and from static lists such as GameManager.aliveEnemies, so a game is opened
 * before anything is placed, and the using ends it before the next test.
 */
namespace Torvane;

public class EnemyBossTests
{
    static int Gold => Scenes.FindAll<ItemGoldDrop>().Count;

    [Fact]
    public void A_boss_dies_once_with_its_wave_and_leaves_gold()
    {
        using var game = TestBattle.Load();
        var boss = new Enemy { boss = true };
        var wave = new SceneObject("Wave") { new SceneObject("Boss", Layers.Enemy) { boss, new CircleCollider(1) } };
        // The boss hangs inside the wave, and parentDes names the wave as what has to go with it,
        // which IsDestroyed confirms below.
        boss.parentDes = wave;
        boss.hp = 500;
        wave.Place();
        game.Step(3);
        Assert.Equal((500, EnemyType.OldBoss), (boss.maxHp, boss.enemyType));
        Assert.Contains(boss, Enemy.bossInstances);
        Assert.Contains(boss, GameManager.aliveBosses);
        var kills = GameManager.Instance.totalEnemiesKilled;
        boss.AddHealth(-500, DamageType.Beam);
        // The 500 damage takes exactly its whole health, and then two more calls try to end it.
        // Kills may still rise by one only, and the gold must not exceed ten drops.
        boss.CheckDie();
        boss.BossDes();
        Assert.Equal(kills + 1, GameManager.Instance.totalEnemiesKilled);
        Assert.Equal(10, Gold);
        // The wave and the two boss lists are looked at after one more frame, while the kill and
        // the gold must already count before it.
        game.Step();
        Assert.True(wave.IsDestroyed);
        Assert.Empty(Enemy.bossInstances);
        Assert.Empty(GameManager.aliveBosses);
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Who_ends_a_boss_in_time_calls_its_blast_off(bool isInTime)
    {
        using var game = TestBattle.Load();
        var boss = new Enemy { boss = true, hp = 500 };
        new SceneObject("Boss", Layers.Enemy, at: new(0, 9)) { boss, new CircleCollider(1) }.Place();
        game.Step();
        GameManager.Instance.ForceKillExpode(boss.Transform, null);
        // The blast is still pending after this second. Health at zero by now spares the player;
        // otherwise he is dead a second later.
        game.Run(1);
        if (isInTime)
            boss.hp = 0; // it still bursts
        game.Run(1);
        Assert.Equal(!isInTime, Player.Instance.IsDeath);
    }

    [Fact]
    public void A_mini_boss_may_come_back_as_two()
    {
        using var game = TestBattle.Load();
        var first = new Enemy { enemyOld = true, isReSpawn = true };
        new SceneObject("Splitter", Layers.Enemy) { first, new CircleCollider(0.5f) }.Place();
        first.SetHp(80);
        game.Step(2);
        first.Kill();
        game.Step();
        var halves = GameManager.aliveEnemies.Where(enemy => enemy.enemyOld).ToList();
        // Both successors get the full 80 of the first one, not 40 each.
        Assert.Equal([80, 80], halves.Select(half => half.hp));
        foreach (var half in halves)
            half.Kill();
        game.Step();
        // The halves do not split again, or the list would still hold enemies with enemyOld.
        Assert.DoesNotContain(GameManager.aliveEnemies, enemy => enemy.enemyOld);
    }

    [Fact]
    public void A_boss_with_a_mover_gets_something_to_be_pulled_by()
    {
        using var game = new TestGame();
        var boss = new Enemy { boss = true, hp = 100 };
        var picture = new SceneObject("Picture", at: new(0, 1));
        var host = new SceneObject("Boss", Layers.Enemy, at: new(1, 2), tag: "Ebull") { boss, new BossMove(), new CircleCollider(1), picture }.Place();
        game.Step();
        boss.CreateBossWrapper();
        // A second call must not put a wrapper round the wrapper: the picture's parent is still
        // boss.wrapper, and it stays at (1, 2) + (0, 1) = (1, 3).
        boss.CreateBossWrapper();
        Assert.Equal(("BossWrapper", "Ebull", Layers.Enemy), (boss.wrapper.Host.Name, boss.wrapper.Host.Tag, boss.wrapper.Host.Layer));
        Assert.Equal(boss.wrapper, picture.Transform.Parent);
        Assert.Equal(new(1, 3), picture.Transform.Position);
        // The collider's move from the host to the wrapper is checked only after a frame has
        // passed.
        game.Step();
        Assert.NotNull(boss.wrapper.Host.Get<CircleCollider>());
        Assert.Null(host.Get<CircleCollider>());
        boss.GetPulled(new SceneObject("Hole").Place().Transform, 5);
        Assert.Equal(default, boss.wrapper.LocalPosition);
    }

    [Fact]
    public void It_grows_into_something_else_at_its_place()
    {
        using var game = new TestGame();
        var enemy = PoolUtils.Spawn<Enemy>("EnemyNew", new(1, 2));
        (enemy.morphPrefab, enemy.morphLifeTime) = (Content.Load("Pools/EnemyLucky"), 1);
        // The morph fields are set after the spawn, so the host goes off and on again to begin a
        // life that has them. The 1.1 seconds below then outlast its morphLifeTime of 1.
        enemy.Host.SetActive(false);
        enemy.Host.SetActive(true);
        enemy.SetHp(10);
        game.Run(1.1);
        Assert.False(enemy.Host.Active);
        Assert.Equal(new(1, 2), Assert.Single(GameManager.aliveEnemies).Transform.Position);
    }
}
