/*
 * Tests the special behaviours of V2Enemy, which one class holds and a type number selects. Battle
 * loads a running battle, and Bring takes an enemy from the pool, gives it 100 health and its
 * type, and starts it. As the same object serves one type after another, a test also checks that
 * nothing of the former life is left.
 */
namespace Torvane.Tests;

public class V2EnemyTests
{
    static V2Enemy Bring(V2Enemy.TYPE type, Vector2 at)
    {
        var enemy = PoolUtils.Spawn<V2Enemy>("EnemyNewV2", at);
        enemy.SetInfo(100, 0, 0, 10, 0, 4, false, false, false, 0, false, 1, false, 0, 0, DropBonusEnemy.normal, false, 100, 0, false, (int)type, 0);
        enemy.StartNew(0, 0);
        return enemy;
    }

    static TestGame Battle()
    {
        var game = TestBattle.Load();
        // This gives the battle time to get going before enemies are brought.
        game.Run(3);
        return game;
    }

    [Fact]
    public void A_new_life_has_only_its_own_behaviour()
    {
        using var game = Battle();
        var enemy = Bring(V2Enemy.TYPE.FIRE_PILAR, new(2, 4));
        game.Step(2);
        enemy.Kill();
        Assert.Single(Scenes.FindAll<FirePillar>());
        game.Run(7);
        Assert.Empty(Scenes.FindAll<FirePillar>());
        // The first pillar must be gone and the object the same, so that a pillar found later
        // could only come from its former type.
        Assert.Same(enemy, Bring(V2Enemy.TYPE.WRAITH, new(2, 4)));
        game.Run(5);
        var mists = TrapManager.instance.enemyMist.mists;
        Assert.Equal(1, mists.Count(mist => mist.Active));
        enemy.Kill();
        Assert.Empty(Scenes.FindAll<FirePillar>());
        game.Run(10);
        Assert.Equal(0, mists.Count(mist => mist.Active));
    }

    [Fact]
    public void A_pillar_of_fire_warns_then_kills_who_stays_in_it()
    {
        using var game = Battle();
        var player = Player.Instance;
        // While the player is invulnerable, the pillar could not kill him.
        player.ClearInvulStatus();
        var enemy = Bring(V2Enemy.TYPE.FIRE_PILAR, new(player.Transform.Position.X, 4));
        game.Step(2);
        enemy.Kill();
        // The pillar stands in his column but must spare him for the first 1.2, which is the time
        // to get away.
        game.Run(1.2);
        Assert.False(player.IsDeath);
        Assert.True(game.RunUntil(() => player.IsDeath, 2));
    }

    [Fact]
    public void A_monk_makes_its_neighbours_stronger_by_dying()
    {
        using var game = Battle();
        var monk = Bring(V2Enemy.TYPE.REINFORCEMENT, new(0, 4));
        // One neighbour is 1 away and gains half its health; the other is 5 away and gains
        // nothing.
        Enemy near = Bring(V2Enemy.TYPE.NONE, new(1, 4)), far = Bring(V2Enemy.TYPE.NONE, new(-3, 0));
        game.Step(2);
        monk.Kill();
        Assert.Equal((150, 100), (near.hp, far.hp));
    }

    [Fact]
    public void A_bull_swells_dives_and_bursts_once()
    {
        using var game = Battle();
        var bull = Bring(V2Enemy.TYPE.TERRORIST, new(0, 4));
        var deaths = 0;
        bull.OnDie += () => deaths++;
        game.Run(1);
        Assert.Equal(1, bull.Transform.LocalScale.X);
        // The bull keeps its size until its flight in has ended. Ending it by hand sets off the
        // swelling.
        bull.eFly.EndMove();
        game.Run(2.8);
        Assert.InRange(bull.Transform.LocalScale.X, 1.2f, 1.4f);
        Assert.True(game.RunUntil(() => !bull.Host.Active, 4));
        // The extra time would let a second death show up.
        game.Run(3);
        Assert.Equal(1, deaths);
    }

    [Fact]
    public void A_mirror_throws_shots_back()
    {
        using var game = Battle();
        var player = Player.Instance.Transform;
        // It hangs straight above the ship, in the way of its shots.
        Bring(V2Enemy.TYPE.SHIELDER, player.Position + new Vector2(0, 3));
        Assert.True(game.RunUntil(() => Scenes.FindAll<EBull>().Any(bullet => bullet.Host.Name.StartsWith("BullEnemyDeflect")), 6));
    }
}
