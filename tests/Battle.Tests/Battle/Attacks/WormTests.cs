/*
 * Checks worms that a spawner sends out: the healing they bring to their master, the way their
 * nodes hang together, and their return to the pool. The tests load a level, switch automatic
 * spawning off and call Spawn themselves, so that exactly one worm is in spawner.worms. From there
 * they follow it until it leaves that list or its host goes inactive.
 */
namespace Torvane;

public class WormTests
{
    /// <summary>A worm that passes the ship closely, or far away.</summary>
    [Theory]
    [InlineData(1.2f, true), InlineData(20, false)]
    public void A_worm_heals_its_master_with_what_it_drank(float range, bool heals)
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step(2);
        PlayerController.Instance.Transform.Position = new(0, -3);
        PlayerController.Instance.shootBanned = true;
        // The ship has to survive the contact, since the worm can only drink from it while it is
        // there.
        Player.Instance.canDie = false;
        var master = PoolUtils.Spawn("EnemyBurrow", new(0, 3)).Host.Get<Enemy>();
        (master.maxHp, master.hp) = (1000, 100);
        var spawner = new WKSpawnWorms { autoSpawn = false, wormPrefab = Content.Load("Pools/EnemyWorm"), healTarget = master };
        new SceneObject("Worms") { spawner }.Place();
        spawner.Spawn();
        var worm = Assert.Single(spawner.worms);
        Assert.Equal(["Wrapper", "Node (1)", "Node (2)", "Node (3)", "Node (4)", "Tail"],
            worm.nodes.Select(static node => node.Host.Name.Replace("(Clone)", "")));
        // Keeps the worm on a straight course down, so that range alone decides how closely it
        // passes the ship at X = 0.
        worm.nav.mag = 0;
        worm.Transform.LocalRotation = 0;
        worm.Transform.Position = new(range, 2);
        Assert.True(game.RunUntil(() => worm.nodes[0].Transform.Position.Y <= WKWorm.finishLifeY, 15), $"{worm.nodes[0].Transform.Position}");
        // Reaching the end of its way does not remove the worm at once; the healing and the empty
        // list are read after three more seconds.
        game.Run(3);
        Assert.Equal(heals, master.hp > 100);
        Assert.Empty(spawner.worms);
    }

    [Fact]
    public void A_worm_comes_in_one_piece_and_goes_with_who_sent_it()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step(2);
        var spawner = new WKSpawnWorms { autoSpawn = false, wormPrefab = Content.Load("Pools/EnemyWorm") };
        new SceneObject("Worms") { spawner }.Place();
        spawner.Spawn();
        game.Step(2);
        var nodes = Assert.Single(spawner.worms).nodes;
        // Compares each node with the one behind it. A node left at its place in the prefab or
        // pool would show as a wide gap.
        Assert.All(nodes.Zip(nodes.Skip(1)), static pair =>
            Assert.InRange(Vector2.Distance(pair.First.Transform.Position, pair.Second.Transform.Position), 0, 0.5f));
        var worm = spawner.worms[0];
        spawner.Host.SetActive(false); // as with the boss that sent it
        game.Run(0.5);
        Assert.False(worm.Host.Active);
    }

    [Fact]
    public void A_worm_whose_last_life_ended_while_it_faded_is_seen_in_the_next()
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step(2);
        var spawner = new WKSpawnWorms { autoSpawn = false, wormPrefab = Content.Load("Pools/EnemyWorm") };
        new SceneObject("Worms") { spawner }.Place();
        spawner.Spawn();
        var worm = Assert.Single(spawner.worms);
        // Starts the fading by hand. After half a second it is under way, and the despawn below
        // cuts it off in the middle.
        worm.OnFinishLifeCycle();
        game.Run(0.5);
        Assert.NotEqual(0, worm.fadeMatInstance.Dissolve);
        PoolUtils.Despawn(worm.Transform, false);
        spawner.Spawn();
        // The pool gives back the same worm, so its half-dissolved material comes along. The
        // single entry also shows that the despawned life had left the list.
        Assert.Same(worm, Assert.Single(spawner.worms));
        game.Run(1);
        // A dissolve value kept from the last life would leave the new worm partly or wholly
        // unseen.
        Assert.Equal(0, worm.fadeMatInstance.Dissolve);
    }
}
