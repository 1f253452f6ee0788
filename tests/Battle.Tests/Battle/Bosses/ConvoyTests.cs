/*
 * The convoy is a ship that travels a set length, driven on by hits on its claw or by GoOn, and
 * ends the boss's current phase when it arrives. The tests watch that journey from both sides:
 * what arrival kills, and what bullets, boxes and a vanished phase do to the ship. Convoy builds
 * it with a bar, an ally and a claw, and the tests about arrival make their boss before it.
 */
namespace Torvane;

/// <summary>The fire ship that the player brings through to a boss.</summary>
public sealed class ConvoyTests : IDisposable
{
    /// <summary>
    /// xUnit creates the class anew for each test, so no two tests share a game.
    /// </summary>
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Who_frees_it_is_rid_of_the_phase()
    {
        var boss = SmallBoss.Make(100, null, ["A", "B"], ["C"]);
        var convoy = Convoy();
        // Taking 60 from the claw is worth 60 of the length of 100, hence a progress of 0.6.
        convoy.InChildren<WKCD_EnemyHit>().AddHealth(-60, DamageType.Projectile);
        game.Step(60);
        Assert.Equal((0.6f, false), (convoy.progress, boss.Part("A").isDead));
        Assert.True(convoy.ally.Transform.Position.Y > 0.5f);
        convoy.GoOn(60);
        game.Step(90);
        // Arrival kills both parts of the phase under way and leaves C, which belongs to the next.
        Assert.Equal((true, true, false), (boss.Part("A").isDead, boss.Part("B").isDead, boss.Part("C").isDead));
        Assert.False(convoy.Host.Active);
    }

    [Fact]
    public void It_ends_no_phase_that_began_while_it_was_on_its_way()
    {
        var boss = SmallBoss.Make(100, null, ["A"], ["B"]);
        Convoy().GoOn(100);
        // The phase ends while the ship is still travelling, so its arrival must not count against
        // B.
        boss.KillCurrentPhase(false);
        game.Step(90);
        Assert.Equal((1, false), (boss.currentPhase, boss.Part("B").isDead));
    }

    [Fact]
    public void Bullets_and_boxes_wear_it_down_and_a_revival_mends_it()
    {
        var convoy = Convoy();
        var bullet = new SceneObject("Bullet", Layers.EnemyBullet, tag: "Ebull") { new EBull { damage = 3 }, new CircleCollider(0.1f) }.Place();
        bullet.Transform.Position = convoy.ally.Transform.Position;
        game.Step(2);
        // The ally starts with 16 and the bullet takes 3; the bullet is used up by the hit.
        Assert.Equal((13, false), (convoy.ally.hp, bullet.Active));
        convoy.OnPlayerRevived();
        Assert.Equal(16, convoy.ally.hp);
        var box = convoy.box.Make<WKPushableBox>(convoy.ally.Transform.Position + new Vector2(0, 1.6f), parent: convoy.Transform);
        box.ally = convoy.ally;
        // Damage pushes the box away instead of breaking it: from 1.6 above the ally to more than
        // 1.8. Left alone it sinks back, bursts on the ally and costs it 5, from 16 to 11.
        box.TakeDamage(1000, DamageType.Projectile);
        game.Step(20);
        Assert.True(box.Transform.Position.Y > convoy.ally.Transform.Position.Y + 1.8f);
        game.Step(300);
        Assert.True(box.IsDestroyed);
        Assert.Equal(11, convoy.ally.hp);
        convoy.ally.Hurt(11);
        Assert.False(convoy.Host.Active);
    }

    /// <summary>It goes with the phase in which it came.</summary>
    [Fact]
    public void No_mine_sinks_onto_a_fire_ship_that_has_gone()
    {
        var convoy = Convoy(betweenBoxes: 1);
        convoy.Host.SetActive(false);
        game.Run(3);
        Assert.Empty(convoy.Host.AllInChildren<WKPushableBox>(inactive: true));
    }

    /// <summary>
    /// The default gap of 1000 keeps boxes from coming by themselves in tests that are not about
    /// them.
    /// </summary>
    static WKMinigame_ConvoyDefense Convoy(float betweenBoxes = 1000)
    {
        var convoy = new WKMinigame_ConvoyDefense
        {
            from = new(-2, -1), to = new(-2, 2), length = 100, betweenBoxes = betweenBoxes,
            box = new("Box", static () => new("Box", Layers.Enemy) { new WKPushableBox { isNotInWave = true }, new CircleCollider(0.3f) }),
        };
        var bar = BossKit.Bar("Bar", default);
        convoy.ally = new() { game = convoy, bar = bar.Get<WKProgressBar>() };
        new SceneObject("Convoy") { convoy, new SceneObject("Ally") { convoy.ally, bar, new SceneObject("Claw", at: new(0, 1)) { new WKCD_EnemyHit { game = convoy } } } }.Place();
        Frame.Step();
        return convoy;
    }
}
