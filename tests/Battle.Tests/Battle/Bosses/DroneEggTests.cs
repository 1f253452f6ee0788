/*
 * Three devices of late bosses are followed through their stages by the clock. Drone eggs hatch,
 * fly to places and are joined by lines, all run by a manager that Manager builds; a shield
 * closes, heals chosen modules and goes; a cluster shows a sign and then throws out its children.
 * The waits fall between the stages, so they depend on the delays set here and on the components'
 * own.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>What some late bosses carry: drone eggs, a shield under which they heal, and a bullet that flies apart.</summary>
public class DroneEggTests
{
    /// <summary>
    /// The difficulty is set before the manager is made and decides how many eggs it spawns. Drones
    /// and lines get separate roots, so the tests can count each by its parent.
    /// </summary>
    static TZConnectorManager Manager(int difficulty)
    {
        GameManager.difficultLevelCampaign = difficulty;
        SceneObject drones = new SceneObject("Drones").Place(), lines = new SceneObject("Lines").Place();
        var manager = new TZConnectorManager
        {
            rootDrones = drones.Transform, rootLines = lines.Transform,
            connectStartPos = [.. new Vector2[] { new(-2, 2), new(2, 2), new(0, -2) }.Select(static place => new SceneObject("Anchor", at: place).Place().Transform)],
            drone = new("TestDrone", static () =>
            {
                var animator = new Animator { new Clip("Idle", 1, loop: true), new Clip("Fly", 1, loop: true) };
                SceneObject egg = new("Egg"), head = new("Head"), wing = new("Wing");
                return new("Drone")
                {
                    egg, head, wing, new Enemy { canDie = false, isNotInWave = true }, animator,
                    new TZDroneEgg { m_Egg = egg, m_Head = head, m_Wing = wing, mAnimator = animator, delayTimeIdle = 5 },
                };
            }),
            line = new("TestLine", static () =>
            {
                var beam = new SceneObject("Beam");
                return new("Line") { beam, new TZLineConnect { mTransBeam = beam.Transform } };
            }),
        };
        new SceneObject("Manager") { manager }.Place();
        return manager;
    }

    /// <summary>
    /// Three anchors give three eggs for each level of difficulty counted from 0: 3 * 1 and 3 * 3.
    /// </summary>
    [Theory]
    [InlineData(0, 3), InlineData(2, 9)]
    public void Eggs_hatch_fly_and_tie_themselves_to_each_other(int difficulty, int eggs)
    {
        using var game = new TestGame();
        game.Load("Level");
        game.Step();
        GameManager.Instance.playTime = 40;
        var manager = Manager(difficulty);
        manager.SpawnDrone();
        var drones = manager.rootDrones.Host.AllInChildren<TZDroneEgg>();
        Assert.Equal(eggs, drones.Count());
        Assert.All(drones, static drone => Assert.Equal((DroneState.Egg, 50000), (drone.currentState, drone.mEnemy.hp)));
        // Hatched, grown, and arrived.
        game.Run(6.2 / (difficulty + 1));
        Assert.All(drones, static drone => Assert.Equal((DroneState.Wing, false), (drone.currentState, drone.isMoving)));
        // One line for each pair of drones: 3 for three, 36 for nine.
        Assert.Equal(eggs * (eggs - 1) / 2, Lit());
        // The list holds places still free, and each drone has taken one.
        Assert.Empty(manager.connectEndPos);

        var first = drones.First(static drone => drone.newTrans != null);
        manager.DeactiveDrone(first);
        // The lost drone takes its lines with it: 3 become 1, 36 become 28. Its place returns to
        // the free list.
        Assert.Equal((eggs - 1) * (eggs - 2) / 2, Lit());
        Assert.Single(manager.connectEndPos);
        manager.SpawnDrone();
        // The same object is used again, and must start over as an egg.
        Assert.Equal((true, DroneState.Egg), (first.Host.Active, first.currentState));

        int Lit() => manager.rootLines.GetChildren().Count(static line => line.Host.Active);
    }

    [Fact]
    public void Under_its_shield_a_boss_heals_and_cannot_be_hit()
    {
        using var game = new TestGame();
        WKBaseModule healed = new() { maxHp = 100, hp = 50, hitBox = new CircleCollider(1) }, other = new()
        {
            maxHp = 100, hp = 50, hitBox = new CircleCollider(1),
        };
        // The controller is switched off so that its own updates do not mix with the shield's work
        // on the modules.
        var boss = new WKBossController { childModules = [healed, other], On = false };
        new SceneObject("Boss") { boss, new SceneObject("Healed") { healed.hitBox, healed }, new SceneObject("Other") { other.hitBox, other } }.Place();
        (healed.hp, other.hp) = (50, 50);
        // Only one module is listed for healing, but the shield covers the hitboxes of both.
        var shield = new TZShield { boss = boss, modsHeal = [healed], maxTimeHeal = 2 };
        new SceneObject("Shield") { shield }.Place();
        // At 1.9 seconds the shield has not closed yet, at 3.1 it covers the boss, and at 4.3 it
        // is gone and the hitboxes are back. The healing brings 20 in the 2 seconds of
        // maxTimeHeal.
        game.Run(1.9);
        Assert.True(healed.hitBox.On && healed.hp == 50);
        game.Run(1.2);
        Assert.False(healed.hitBox.On || other.hitBox.On);
        game.Run(1.2);
        Assert.False(shield.Host.Active);
        Assert.True(healed.hitBox.On && other.hitBox.On);
        Assert.Equal(70, healed.hp, 1f);
        Assert.Equal(50, other.hp);
    }

    [Fact]
    public void A_cluster_warns_before_it_flies_apart()
    {
        using var game = new TestGame();
        SceneObject child = new("Child", turn: 90), sign = new("Sign");
        var cluster = new TZBull { childBullets = [child], objectsActiveOnDes = [sign] };
        new SceneObject("Cluster") { child, sign, cluster }.Place();
        // The sign is still off at 2.9 seconds, on at 3.8 while the child has not moved, and off
        // again at 4.5 when the child has flown.
        game.Run(2.9);
        Assert.False(sign.Active);
        game.Run(0.9);
        Assert.Equal((true, default(Vector2)), (sign.Active, child.Transform.LocalPosition));
        game.Run(0.7);
        Assert.False(sign.Active);
        // A child turned by 90 degrees has its upward direction along negative X, so it flies left
        // and keeps its height.
        Assert.True(child.Transform.LocalPosition is { X: < -3, Y: > -0.1f and < 0.1f });
    }
}
