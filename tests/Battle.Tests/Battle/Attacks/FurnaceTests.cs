/*
 * Places hazards in a running game and checks how they hold, heat, reflect, hide or burn. Tests
 * with a ship call Fly, which loads the level, waits for play to begin and sets the ship at a
 * known point; the others put a component into an empty game with Place. Time moves only through
 * Step and Run, at 60 steps a second, so expected values follow from step counts and from the
 * durations set on the components. The element table is checked without a game.
 */
namespace Torvane.Tests;

/// <summary>What holds the ship, comes back from walls, hides, and burns in turns.</summary>
public class FurnaceTests
{
    static T Place<T>(T component, Vector2 at = default, float turn = 0) where T : Component
    {
        new SceneObject("Thing", at: at, turn: turn) { component }.Place();
        return component;
    }

    /// <summary>
    /// Shooting is banned and death switched off so that neither disturbs what is measured. The
    /// position is set last, once the level has finished starting. The returned transform is the
    /// ship's own, so a test can read it later or move the ship with it.
    /// </summary>
    static Transform Fly(TestGame game, Vector2 at)
    {
        game.Load("Level");
        game.RunUntil(() => GameManager.state == GameManager.State.Playing, 10);
        PlayerController.Instance.shootBanned = true;
        Player.Instance.canDie = false;
        PlayerController.Instance.Transform.Position = at;
        return PlayerController.Instance.Transform;
    }

    [Theory]
    [InlineData(2.5f, false), InlineData(1.5f, true)]
    public void A_blob_catches_who_comes_near_and_drags_it_in(float distance, bool isCaught)
    {
        using var game = new TestGame();
        var ship = Fly(game, new(0, -3));
        var blob = Place(new WKAttack_StickyBlob(), new(distance, -3));
        game.Step(2);
        Assert.Equal(isCaught, blob.IsPlayerStuck);
        if (isCaught)
            Assert.Equal(2.25f, blob.GetCurrentPullStrength, 0.1f);
        game.Run(1);
        // The ship starts at x = 0, so passing 0.5 within a second means that it was dragged
        // toward the blob; at 2.5 units it is out of reach and stays behind that mark.
        Assert.Equal(isCaught, ship.Position.X > 0.5f);
    }

    [Theory]
    [InlineData(1.2f, true), InlineData(1.5f, false)]
    public void Who_flies_fast_tears_free_near_its_edge(float distance, bool isHeld)
    {
        using var game = new TestGame();
        var ship = Fly(game, new(distance, -3));
        var blob = Place(new WKAttack_StickyBlob(), new(0, -3));
        game.Step(2);
        // A jump of 0.2 units in one frame equals 12 units a second. It takes the ship from about
        // 1.2 to 1.4, where it is still held, or from about 1.5 to 1.7, where it tears free.
        ship.Position += new Vector2(12 / 60f, 0);
        game.Step();
        Assert.Equal(isHeld, blob.IsPlayerStuck);
    }

    [Fact]
    public void The_nearer_blob_takes_the_ship_and_its_end_lets_it_go()
    {
        using var game = new TestGame();
        Fly(game, new(0, -3));
        var far = Place(new WKAttack_StickyBlob(), new(1.5f, -3));
        game.Step(2);
        var bursts = 0;
        // This blob comes second, when the first has had two steps to catch the ship, so it must
        // win by being nearer (0.8 against 1.5) and not by being earlier.
        var near = Place(new WKAttack_StickyBlob { explosionDelay = 0.5f, onExplode = () => bursts++ }, new(-0.8f, -3));
        game.Step(2);
        Assert.True(near.IsPlayerStuck && !far.IsPlayerStuck && WKAttack_StickyBlob.IsPlayerBeingPulled);
        // Just longer than the explosionDelay of 0.5 seconds, so the near blob has burst and must
        // have let go.
        game.Run(0.6);
        Assert.True(!near.IsPlayerStuck && bursts == 1);
    }

    /// <summary>A wall at x = 1, and a ceiling.</summary>
    [Theory]
    [InlineData(1, 0, 0, -45, 45), InlineData(0, 1, 90, 0, 180)]
    public void A_bullet_glances_off_as_light_does(float x, float y, float turn, float heading, float after)
    {
        using var game = new TestGame();
        new SceneObject("BoxReflect", Layers.Breaker, at: new(x, y), turn: turn) { new BoxCollider(0.1f, 20) }.Place();
        var bullet = Place(new WKBouncingBullet { layer = Layers.Mask(Layers.Breaker), maxBounces = 1 }, turn: heading);
        for (var i = 0; i < 60; i++)
        {
            // The test moves the bullet itself, 0.13 units along its current heading in each
            // frame, so a changed rotation also changes the path. At -45 degrees it gains about
            // 0.09 in x per frame and is at the wall after some eleven frames.
            bullet.Transform.Position += bullet.Transform.Up * 0.13f;
            game.Step();
        }
        Assert.Equal(1, bullet.curBounces);
        // The sine is zero for equal headings even when they are full turns apart, but also for
        // opposite ones. The dot product below rules those out, as the bullet must be flying away
        // from the surface.
        Assert.Equal(0, MathF.Sin(float.DegreesToRadians(bullet.Transform.Rotation - after)), 0.01f);
        Assert.True(Vector2.Dot(bullet.Transform.Up, new(x, y)) < 0);
    }

    /// <summary>
    /// The relation is directed: Fire against Acid is Stronger, so Acid against Fire is Weaker.
    /// Radiant is Stronger even against itself, and unrelated pairs, or None, give None.
    /// </summary>
    [Theory]
    [InlineData(ElementType.Fire, ElementType.Acid, ElementCounter.Stronger)]
    [InlineData(ElementType.Acid, ElementType.Fire, ElementCounter.Weaker)]
    [InlineData(ElementType.Fire, ElementType.Electro, ElementCounter.None)]
    [InlineData(ElementType.Radiant, ElementType.Radiant, ElementCounter.Stronger)]
    [InlineData(ElementType.Void, ElementType.Radiant, ElementCounter.Weaker)]
    [InlineData(ElementType.None, ElementType.Fire, ElementCounter.None)]
    public void Each_element_has_its_match(ElementType one, ElementType other, ElementCounter expected) =>
        Assert.Equal(expected, WKElementManager.GetCounterState(one, other));

    /// <summary>
    /// The results fit a start at 50 and one second of exposure: 50 + 30 = 80 unprotected, 50 + 15
    /// = 65 with the matching shield, and 35 or 20 for cold. A fire shield does nothing against
    /// cold.
    /// </summary>
    [Theory]
    [InlineData(30, ShieldType.Basic, 80), InlineData(30, ShieldType.Fire, 65), InlineData(-30, ShieldType.Ice, 35), InlineData(-30, ShieldType.Fire, 20)]
    public void Heat_and_cold_are_halved_by_the_shield_of_their_kind(float perSecond, ShieldType shield, float after)
    {
        using var game = new TestGame();
        var ship = Fly(game, new(0, -3));
        PlayerController.Instance.shieldType = shield;
        // Without decay the temperature after a second shows the flame's effect alone.
        Player.Instance.tempDecayPerSec = 0;
        new SceneObject("Flame", Layers.EnemyBullet, at: ship.Position) { new CircleCollider(1), new WKFlameCollider { tempPerSec = perSecond } }.Place();
        game.Run(1);
        // At 30 a second one frame adds 0.5, so the tolerance of 1.5 allows for three frames more
        // or less.
        Assert.Equal(after, Player.Instance.temperature, 1.5f);
    }

    [Fact]
    public void A_trail_is_made_anew_only_for_another_element()
    {
        using var game = new TestGame();
        var trail = Place(new WKElementalTrail { elemType = ElementType.Fire, activateOnEnabled = true });
        game.Step();
        var first = trail.psElemTrail;
        // With the element unchanged the very same object must remain; after the switch to Ice the
        // new one is known by its name.
        trail.InitTrail();
        Assert.Same(first, trail.psElemTrail);
        trail.elemType = ElementType.Ice;
        trail.InitTrail();
        Assert.Equal("ElemTrail_Ice", trail.psElemTrail.Host.Name);
    }

    [Fact]
    public void What_hides_comes_back_by_itself_and_hides_again()
    {
        using var game = new TestGame();
        // Equal ends of the random range fix the wait at one second. With a fade of 0.5 the cloak
        // is complete at 1.5, before the check at 1.7; the later checks fall at 3.7 and 4.7
        // seconds.
        var cloak = Place(new WKCloakingInstance { targetRenderer = new SpriteRenderer(), autoDisengage = 2, duration = 0.5f, randomAutoCloak = [1, 1] });
        game.Run(1.7);
        Assert.True(cloak.isCloaked && cloak.alpha == 0 && cloak.targetRenderer.Look.Tint.A == 0);
        game.Run(2);
        Assert.True(!cloak.isCloaked && cloak.alpha == 1);
        game.Run(1);
        Assert.True(cloak.isCloaked);
    }

    [Fact]
    public void Beams_of_a_matrix_warn_and_burn_step_by_step()
    {
        using var game = new TestGame();
        // Laser and ray both start inactive, so whichever is active later was switched on by the
        // matrix.
        WKLaserMatrixBeam Beam() => new() { laser = new("Line", active: false), ray = new("Ray", active: false) };
        WKLaserMatrixBeam first = Beam(), second = Beam();
        // A timeMult of 2 stretches each half second to a whole one: the first beam warns until 1
        // second and burns until 2. The checks at 0.9, 1.2 and 2.2 seconds lie close to those
        // changes.
        var matrix = new WKLaserMatrix
        {
            chargeTime = 0.5f, lifeTime = 0.5f, timeMult = 2, sequences = [new() { beams = [first], delayAfter = 1 }, new() { beams = [second] }],
        };
        new SceneObject("Matrix") { matrix, new SceneObject("First") { first, first.laser, first.ray }, new SceneObject("Second") { second, second.laser, second.ray } }.Place();
        game.Run(0.9);
        Assert.True(first.laser.Active && !first.ray.Active && !second.laser.Active);
        game.Run(0.3);
        Assert.True(!first.laser.Active && first.ray.Active);
        game.Run(1);
        Assert.True(!first.ray.Active && second.laser.Active);
        // No step follows, so Stop must switch the warning line off at once.
        matrix.Stop();
        Assert.False(second.laser.Active);
    }

    [Fact]
    public void A_star_has_each_number_of_beams_once_before_one_comes_again()
    {
        using var game = new TestGame();
        var star = Place(new WKRandomLaserGroup { prefabLaser = Content.Load("Bosses/BoxLaser") });
        for (var round = 0; round < 2; round++)
        {
            // A set drops duplicates, so a number that came twice within four calls would leave
            // fewer than four entries. The second round shows that the choice starts afresh once
            // all four are used.
            var counts = new SortedSet<int>();
            for (var i = 0; i < 4; i++)
            {
                star.ShowPainter();
                counts.Add(star.laserCount);
            }
            Assert.Equal([4, 5, 6, 7], counts);
        }
        for (var i = 0; i < 12; i++)
        {
            star.StartRotating();
            Assert.InRange(star.rnd, -2, 2);
        }
    }
}
