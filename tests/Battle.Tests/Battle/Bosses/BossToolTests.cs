/*
 * Tests of single boss tools, each run in a small scene built for it out of real components. A
 * test creates its TestGame first, builds and places the objects, starts the tool, and then moves
 * time on with Step, Run or RunUntil before it compares what the components hold. Place and Foe do
 * the common building. Durations in the setups and waits in the tests belong together: the waits
 * are chosen to end between two events, so a changed duration usually needs a changed wait.
 */
namespace Torvane.Tests;

/// <summary>What bosses use beside their clips: barrels, sequences, flights, healing and nets of lightning.</summary>
public class BossToolTests
{
    /// <summary>
    /// The component and its companions are joined before the object is placed, so whatever runs at
    /// placing finds the whole hierarchy. The object takes the name of the component's type.
    /// </summary>
    static T Place<T>(T component, Vector2 at = default, params SceneObject[] with) where T : Component
    {
        var thing = new SceneObject(typeof(T).Name, at: at) { component };
        foreach (var other in with)
            thing.Add(other);
        thing.Place();
        return component;
    }

    static Enemy Foe(float health, Vector2 at = default)
    {
        var foe = new Enemy { hp = health, maxHp = 100 };
        new SceneObject("Foe", Layers.Enemy, at) { foe, new CircleCollider(0.3f), new BoxCollider(0.1f, 0.1f) { On = false } }.Place();
        // Health is written again after placing, so the foe starts with the given value whatever
        // placing did to it; 0 makes one that is already dead.
        foe.hp = health;
        return foe;
    }

    /// <summary>
    /// Zero loops still means one shot. The endless case gives five because 0.95 seconds hold four
    /// whole rounds of 0.2 and the greater part of a fifth.
    /// </summary>
    [Theory]
    [InlineData(0, false, 1), InlineData(3, false, 3), InlineData(0, true, 5)]
    public void A_barrel_fires_again_when_it_has_come_home(int loops, bool isEndless, int shots)
    {
        using var game = new TestGame();
        GameManager.state = GameManager.State.Playing;
        var (gun, fired) = Gun.Place(new QorNwayShot { _BulletNum = 1, _WayNum = 1 });
        var barrel = Place(new WKAnimFire { owner = new(), shot = gun, from = new(0, 0.3f), duration = 0.2f, loops = loops, loop = isEndless });
        barrel.Play();
        // No frame has run yet, so Play itself must have moved the barrel to its starting offset.
        Assert.Equal(0.3f, barrel.Transform.LocalPosition.Y);
        game.Run(0.95);
        Assert.Equal(shots, fired.Count);
        barrel.Stop(true);
        // Longer than two rounds of 0.2, so a shot still pending after Stop would show up in the
        // count.
        game.Run(0.5);
        Assert.Equal(shots, fired.Count);
    }

    [Fact]
    public void A_crypt_heeds_only_so_many_calls()
    {
        using var game = new TestGame();
        var crypt = Crypt.Of(2, rest: 0);
        // One call allowed: the first Raise brings up both risers, the second none, which is the 2
        // and 0 of the loop below.
        crypt.calls = 1;
        crypt.Host.Place();
        game.Step();
        foreach (var risen in new[] { 2, 0 })
        {
            crypt.Raise(default(Vector2));
            game.Step();
            Assert.Equal(risen, crypt.raiser.enemies.Count(static riser => riser.Host.Active));
            // The risen are put away before the next call, or those of the first round would be
            // counted again in the second.
            crypt.Bury();
            game.Step();
        }
    }

    [Fact]
    public void A_sequence_waits_for_the_end_of_each_state()
    {
        using var game = new TestGame();
        var heard = "";
        // Rest lasts longer than the 2.3 seconds of the whole test, so only the end of Open can
        // move the sequence on.
        var animator = new Animator { new Clip("Rest", 9), new Clip("Open", 0.5f) };
        var thing = new SceneObject("Door") { animator }.Place();
        var steps = Place(new WKAnimSequenceGroup
        {
            sequences = [new()
            {
                id = "Open",
                steps =
                [
                    new() { anims = [animator], action = () => heard += "a", loops = 2 },
                    new() { action = () => heard += "b", duration = 1 }, new() { action = () => heard += "c" },
                ],
            }],
        });
        steps.RemotePlay("Open");
        // Open takes 0.5 and is played twice: "a" is heard by 0.4 and again by 0.8. At 1.0 the
        // second pass ends and "b" follows, heard by 1.3. Its step has no animator and holds for
        // its duration of 1, so "c" comes at about 2.0 and is there at 2.3.
        foreach (var (seconds, expected) in new[] { (0.4, "a"), (0.4, "aa"), (0.5, "aab"), (1, "aabc") })
        {
            game.Run(seconds);
            Assert.Equal(expected, heard);
        }
    }

    [Fact]
    public void It_winds_its_way_to_where_its_target_was()
    {
        using var game = new TestGame();
        var target = new SceneObject("Target", at: new(0, 4)).Place().Transform;
        var flyer = Place(new WKSinWaveToPoint { frequency = 4 });
        flyer.StartChasing(target);
        // Moved after the chase has begun: the flyer must still end at (0, 4), the place taken at
        // the start.
        target.Position = new(9, 9);
        var widest = 0f;
        for (var i = 0; i < 60; i++)
        {
            game.Step();
            // Start and aim both have X = 0, so any distance sideways comes from the wave alone.
            widest = Math.Max(widest, Math.Abs(flyer.Transform.Position.X));
        }
        Assert.InRange(widest, 0.1f, 1);
        game.RunUntil(() => !flyer.IsActivelyChasingTarget(), 3);
        // Arrival ends the chase but not the movement, so the two flags are expected to differ
        // here.
        Assert.True(Vector2.Distance(flyer.Transform.Position, new(0, 4)) < 0.15f && flyer.IsMoving());
    }

    [Fact]
    public void It_flies_by_along_each_pair_before_one_comes_again()
    {
        using var game = new TestGame();
        var twn = new WKTweenPosition();
        var flyer = new SceneObject("Flyer") { twn };
        var flights = Place(new WKRandomFlyBy
        {
            twn = twn, gap = 1, flyDur = 0.5f, runOnEnabled = true,
            pairs = [new(new(-5, 0), new(5, 0)), new(new(-5, 1), new(5, 1)), new(new(-5, 2), new(5, 2))],
        },
            default, flyer);
        var seen = new HashSet<float>();
        for (var i = 0; i < 3; i++)
        {
            // One turn of the loop lasts 1 second, like the gap. The look at 0.8 comes after the
            // flight of 0.5 is over, and the pairs differ in Y, so the height tells which pair was
            // flown.
            game.Run(0.8);
            seen.Add(flyer.Transform.Position.Y);
            Assert.Equal(90, flyer.Transform.Angle, 0.1f); // its lower side, where enemies have their face, looks to the right
            game.Run(0.2);
        }
        Assert.Equal(3, seen.Count);
        // Switching the flights off has to bring the flyer back to its local origin, not leave it
        // at the end of a pair.
        flights.Host.SetActive(false);
        Assert.Equal(default, flyer.Transform.LocalPosition);
    }

    /// <summary>
    /// Three of the four healers live, which gives the boss 15 and a healer 30 for an addMult of 1.
    /// With 9 that would be 135 and 270; clamping cuts both to 90, what is missing from 10 to a
    /// maxHp of 100.
    /// </summary>
    [Theory]
    [InlineData(1, true, 15, 30), InlineData(0.5f, true, 7.5f, 15), InlineData(9, true, 90, 90), InlineData(9, false, 135, 270)]
    public void The_more_healers_live_the_more_they_heal(float mult, bool isClamped, float forBoss, float forHealer)
    {
        using var game = new TestGame();
        Enemy boss = Foe(10), dead = Foe(0);
        Enemy[] healers = [Foe(10), Foe(10), Foe(10), dead];
        WKSetEnemyHp Of(Enemy enemy) => new() { target = enemy, addMult = mult, clamped = isClamped };
        Place(new WKGroupHealer { healers = healers, bossHpSetter = Of(boss), healerHpSetters = Array.ConvertAll(healers, Of) }).Heal();
        // The dead healer is in the list and has a setter too, yet must stay at 0.
        Assert.Equal((10 + forBoss, 10 + forHealer, 0), (boss.hp, healers[0].hp, dead.hp));
    }

    [Fact]
    public void The_fallen_rise_together_but_not_at_once()
    {
        using var game = new TestGame();
        Enemy[] group = [Foe(50), Foe(50)];
        var told = "";
        var grave = Place(new WKEnemyReEnabler { enemies = group, onRespawn = () => told += "some ", onRespawnAllDead = () => told += "all " });
        game.Step();
        // Only one of the two is dead, so this call heals both to the full at once and reports
        // "some".
        group[0].hp = 0;
        grave.RespawnAll();
        Assert.Equal((100, 100), (group[0].hp, group[1].hp));
        foreach (var enemy in group)
        {
            enemy.hp = 0;
            enemy.Host.SetActive(false);
        }
        // With the whole group dead there is a wait: a call after 4 seconds is refused, one after
        // 12 is heeded. The refused call runs neither callback, or the text at the end would hold
        // more than "some all ".
        game.Run(4);
        grave.RespawnAll();
        Assert.False(group[0].Host.Active);
        game.Run(8);
        grave.RespawnAll();
        Assert.True(group[0].Host.Active && group[1].hp == 100);
        Assert.Equal("some all ", told);
    }

    [Fact]
    public void A_cloud_shelters_who_is_in_it_while_it_is_thick()
    {
        using var game = new TestGame();
        Enemy inside = Foe(100, new(0.5f, 0)), outside = Foe(100, new(3, 0));
        var smoke = new Particles("engine/smoke") { Rate = 5 };
        new SceneObject("Cloud", Layers.Cloud) { new CircleCollider(1), smoke, new ThickCloudProtectEnemy { cloudParticles = smoke } }.Place();
        game.Step(3);
        Assert.Equal((true, false), (inside.isProtectedByThickCloud, outside.isProtectedByThickCloud));
        // The foe stays where it is, so only the thinning of the smoke can end its protection.
        smoke.Stop();
        game.RunUntil(() => !inside.isProtectedByThickCloud, 6);
    }

    [Fact]
    public void A_net_links_its_nodes_one_after_the_other_and_ends()
    {
        using var game = new TestGame();
        WKWaypointList Layout(params Vector2[] places) => new() { waypoints = [.. places.Select(static at => new SceneObject("Place", at: at).Place().Transform)] };
        // The factory builds new objects at each call, so nodes share no line, box or transform.
        Template node = new("Node", static () =>
        {
            var line = new LineRenderer("engine/lightning", 0.2f);
            SceneObject look = new("Look"), drift = new("Drift") { look }, beam = new("Beam") { line, new LineBeamAnimator { line = line } };
            var box = new SceneObject("Box", Layers.EnemyBullet, tag: "Ebull") { new BoxCollider(0.1f, 0.1f), new WKBoxCol2DLine() };
            return new("Node")
            {
                new WKElectroMatrix_Node
                {
                    container = look.Transform, floatContainer = drift.Transform, lbaLink = beam.Get<LineBeamAnimator>(), lineBox = box.Get<WKBoxCol2DLine>(),
                },
                drift, beam, box,
            };
        });
        var net = Place(new WKElectroMatrix
        {
            prefabNode = node, loops = 1, lingerDelay = 1, swapDelay = 1, disableDelay = 1,
            waypointLists = [Layout(new(-2, 0), new(0, 1), new(2, 0)), Layout(new(0, 2), new(0, -2))],
        });
        // A link counts when its node is active and its box can hit; the pattern also passes over
        // a node whose box is null.
        int Links() => net.nodes.Count(static node => node.Host.Active && node.lineBox.box is { On: true });
        var layouts = new HashSet<WKWaypointList>();
        for (var pass = 0; pass < 2; pass++)
        {
            // Add returns true only for a layout not seen before, so the condition both waits for
            // the next layout and records it.
            game.RunUntil(() => layouts.Add(net.curList), 3);
            // A row of n places has n - 1 links: two for the first layout, one for the second.
            game.RunUntil(() => Links() == net.curList.waypoints.Count - 1, 6);
            game.RunUntil(() => Links() == 0, 6);
        }
        Assert.Equal(2, layouts.Count);
        game.RunUntil(() => !net.Host.Active, 4);
    }

    /// <summary>In turn, or at once where it has gone from one to the other.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Lightning_strikes_each_ball_and_who_is_before_it(bool isChain)
    {
        using var game = new TestGame();
        Template ball = new("Ball", static () =>
        {
            var line = new LineRenderer("engine/lightning", 0.2f);
            var area = new CircleCollider(0.3f);
            return new("Ball", Layers.EnemyBullet, tag: "Ebull") { line, area, new WKBossLightningMatrix_Ball { lrDetonate = line, col = area } };
        });
        var place = new SceneObject("From", at: new(0, 5)).Place().Transform;
        // The line decides the mode: without one the balls are struck in turn, with one all
        // together.
        var chain = isChain ? Place(new WKBoxCol2DLine { lr = new LineRenderer("engine/lightning", 0.2f) }, default) : null;
        var matrix = Place(new WKBossLightningMatrix { prefabBall = ball, ballSpawnPoints = [place], line = chain }, new(0, 5));
        game.Run(2);
        Assert.InRange(matrix.balls.Count, 14, 15); // no more than cells
        var struck = 0;
        game.RunUntil(() =>
        {
            // The condition runs as time passes and keeps the greatest number of lightnings seen
            // on together. That must be 1 in turn and the full count of balls in a chain.
            struck = Math.Max(struck, matrix.balls.Count(static ball => ball.lrDetonate.On));
            return matrix.balls.TrueForAll(static ball => ball.isBursting || !ball.Host.Active);
        }, 4);
        Assert.Equal(isChain ? matrix.balls.Count : 1, struck);
        Assert.True(game.RunUntil(() => matrix.balls.TrueForAll(static ball => !ball.Host.Active), 4));
    }
}
