/*
 * Checks the helpers that work on placed objects: angles, searches for colliders, the enemy behind
 * a hit, moving colliders, paths and scales, and components that switch objects off or revive
 * them. The game is created with each test instance and ended in Dispose. Objects enter the scene
 * through Place, and whatever happens over time is seen by letting frames pass with Step or Run.
 */
namespace Torvane.Tests;

public class SceneObjectTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Layer 3 is the one the tests search with the mask 1 &lt;&lt; 3.
    /// </summary>
    static SceneObject Target(float x, float y, string name = "Target") => new SceneObject(name, layer: 3, at: new(x, y)) { new CircleCollider(0.1f) }.Place();

    /// <summary>
    /// Rotations are in degrees from straight up, with right at -90, whereas PointOnArc puts 90 on
    /// the right. ClampAngle first brings the angle to the matching turn: 300 is -60, which is
    /// already in range. The grid has 2 by 2 cells over an area of 4 by 4, so its cell centres lie
    /// at 1 or -1 on both axes. The condition also accepts the default point, since five points are
    /// requested from four cells.
    /// </summary>
    [Fact]
    public void AnglesCountFromUpwardsAndStayWithinBounds() => Table.Check(
        ("up", 0f, WKUtils.Get2DRotationToward(new(0, 1), default)),
        ("right", -90f, WKUtils.Get2DRotationToward(new(1, 0), default)),
        ("full circle", 330f, WKUtils.FullAngleTo360(-30)),
        ("two turns", 10f, WKUtils.FullAngleTo360(370)),
        ("clamped from another turn", -60f, WKUtils.ClampAngle(300, -60, 60)),
        ("clamped around the circle", -60f, WKUtils.ClampAngle(-100, -60, 60)),
        ("clamped above", 60f, WKUtils.ClampAngle(70, 10, 60)),
        ("arc", new Vector2(1, 0).X, WKUtils.PointOnArc(1, 90).X),
        ("signed", -90f, WKUtils.SignedAngle2D(new(0, 1), new(1, 0))),
        ("grid", 5, WKUtils.GetRandomPointsInGrid(5, 2, 2, 4, 4).Count(point => point == default || Math.Abs(point.X) == 1 && Math.Abs(point.Y) == 1)),
        ("colour halfway", new Color(1, 1, 0, 0.5f), WKUtils.TintColorPerc(new(1, 0, 0, 0.5f), new(0, 1, 0), 0.5f)));

    [Fact]
    public void TargetsAroundAPoint()
    {
        var ship = new SceneObject("Ship").Place().Transform;
        var (above, right, far, outside) = (Target(0, 2), Target(1, 0), Target(0, -3), Target(GameManager.screenHalfWidth + 0.1f, 0));
        const int Mask = 1 << 3;
        string[] Names(List<Collider> found) => [.. found.Select(collider => collider.Host == above ? "above" : collider.Host == right ? "right" : collider.Host == far ? "far" : "outside")];

        // Found colliders come nearest first, at distances 1, 2 and 3. The last argument leaves
        // out what is off the screen: the fourth target's centre is 0.1 past the edge, so it is
        // missing here and counted in the next line.
        Assert.Equal(["right", "above", "far"], Names(WKUtils.GetCollidersWithinCircle(ship, 5, Mask, false, true)));
        Assert.Equal(4, WKUtils.GetCollidersWithinCircle(ship, 5, Mask, false, false).Count);
        // The 30 degrees lie around the ship's upward direction, which leaves out the target at
        // its side and the one behind it.
        Assert.Equal(["above"], Names(WKUtils.GetCollidersInAngle(ship, 5, 30, Mask)));
        Assert.Same(right, WKUtils.GetClosestCollider(default, 5, Mask, true).Host);
        Assert.Same(above, WKUtils.GetClosestCollider(default, 5, Mask, true, [right.Get<Collider>()]).Host);
        // The nearest centre is exactly 1 away, and a target right at the given distance does not
        // count, even though its own circle reaches inside.
        Assert.Null(WKUtils.GetClosestCollider(default, 1, Mask, true));
        Assert.Empty(WKUtils.GetCollidersWithinCircle(ship, 5, 0, false, false));
    }

    [Fact]
    public void TheEnemyBehindAHit()
    {
        var body = new SceneObject("Body") { new CircleCollider() };
        var gun = new SceneObject("Gun") { new CircleCollider() };
        var enemy = new Enemy { wrapper = body.Transform };
        new SceneObject("Enemy") { enemy, body, gun }.Place();
        // The enemy's wrapper is the body, so with true only the body's collider leads to the
        // enemy. The gun's collider does not, while the same question put to the gun's object
        // does.
        Assert.Same(enemy, body.Get<Collider>().GetEnemy(true));
        Assert.Null(body.Get<Collider>().GetEnemy(false));
        Assert.Null(gun.Get<Collider>().GetEnemy(true));
        Assert.Same(enemy, gun.GetEnemy(true));
        // The path starts below the enemy, and an object that belongs to no enemy has an empty
        // one.
        Assert.Equal("Gun", WKUtils.GetWeaponPath(gun));
        Assert.Equal("", WKUtils.GetWeaponPath(Target(0, 0)));
    }

    /// <summary>
    /// Holds a reference in a plain field and another in an array, the two kinds that must be
    /// redirected to the new collider.
    /// </summary>
    sealed class Holder : Component
    {
        public Collider one;
        public Collider[] several = [];
    }

    [Fact]
    public void CollidersMoveWithAllThatRefersToThem()
    {
        var old = new CircleCollider(2);
        var from = new SceneObject("From") { old }.Place();
        var holder = new Holder { one = old, several = [old] };
        var to = new SceneObject("To") { holder }.Place();
        // The last argument is the object whose components are searched for references to the old
        // collider, so it has to be the one with the Holder. A frame passes before the check that
        // the old collider is gone.
        WKUtils.CopyAllColliders(from, to, true, to);
        game.Step();
        Assert.Null(from.Get<Collider>());
        Assert.Same(to.Get<Collider>(), holder.one);
        Assert.Same(holder.one, holder.several[0]);
        Assert.Equal(2, ((CircleCollider)holder.one).Radius);
    }

    [Fact]
    public void PlacesAndPaths()
    {
        var c = new SceneObject("C", scale: 2).Place();
        var b = new SceneObject("B") { c };
        var a = new SceneObject("A", scale: 3) { b }.Place();
        // World scale multiplies along the parents: 3 * 1 * 2 = 6.
        Assert.Equal(6, c.Transform.GetWorldScaleRatio2D());
        // The given ancestor is left out of the path, and null goes up to the root. The number
        // limits the climb: C is two steps below A, so a limit of 1 gives null.
        Assert.Equal("B/C", c.Transform.GetPathToParent(a.Transform, 10));
        Assert.Equal("A/B/C", c.Transform.GetPathToParent(null, 10));
        Assert.Null(c.Transform.GetPathToParent(a.Transform, 1));

        b.Transform.SetLossyScale(new(1), true);
        Assert.Equal((1f, 6f), (b.Transform.Scale.X, c.Transform.Scale.X));
        c.SetActive(false);
        // C is switched off by now. This search still finds it, the one by ending does not.
        Assert.Equal([c.Transform], a.Transform.FindDeepChildren("C"));
        Assert.Empty(WKUtils.FindChildrenEndWith(a.Transform, "C"));
    }

    [Fact]
    public void APointFarEnoughIsFoundOrGivenUp()
    {
        var answers = new List<bool>();
        void Look(float distance) => WKUtils.RandomInCircleMinDistance(default, 1, default, distance, (found, _) => answers.Add(found), 0.5f, 10);
        Look(0.5f);
        // No point in a circle of radius 1 is 2 away from its centre, so this cannot succeed. It
        // gives no answer straight away; false arrives during the run that follows.
        Look(2);
        Assert.Equal([true], answers);
        game.Run(0.6);
        Assert.Equal([true, false], answers);
    }

    [Fact]
    public void ObjectsLookAfterThemselves()
    {
        var timed = new SceneObject("Timed") { new WKAutoDisable { lifeTime = 0.5f } }.Place();
        // The offset widens the allowed area by 1, so the object starts 0.01 inside this limit and
        // is later moved 0.01 beyond it.
        var edge = GameManager.screenHalfWidth + 1;
        var flying = new SceneObject("Flying", at: new(edge - 0.01f, 0)) { new WKAutoDisableOffScreen { offset = new(1, 0) } }.Place();
        var collider = new CircleCollider();
        new SceneObject("Hitting") { collider, new WKAutoDisableCol { col = collider } }.Place();
        var enemy = new Enemy { maxHp = 5, health = 0 };
        var fallen = new SceneObject("Fallen") { enemy }.Place();
        var reviver = new WKAutoReviveEnemy { repeats = 1, delay = 0.3f, target = enemy };
        new SceneObject("Reviver") { reviver }.Place();
        // The enemy has to be down before its revival is queued, because the reviver brings it
        // back after 0.3 seconds.
        fallen.SetActive(false);
        reviver.QueueRevive();

        game.Run(0.1);
        Assert.Equal((true, true, true, false), (timed.Active, flying.Active, collider.On, fallen.Active));
        flying.Transform.Position = new(edge + 0.01f, 0);
        // Together with the first 0.1 this makes 0.5 seconds, the full life of the timed object
        // and more than the reviver's delay.
        game.Run(0.4);
        Assert.Equal((false, false, false, true), (timed.Active, flying.Active, collider.On, fallen.Active));
        Assert.Equal(5, enemy.health);

        // The single repeat has been used, so a second request changes nothing even after the
        // delay.
        fallen.SetActive(false);
        reviver.QueueRevive();
        game.Run(0.4);
        Assert.False(fallen.Active);
    }

    [Fact]
    public void OneEffectPlaysAtManyPlacesInTurn()
    {
        static WKPair_Vector3_AudioClip[] At(params float[] places) => [.. places.Select(x => new WKPair_Vector3_AudioClip(new(x, 0), null))];

        var effect = new Particles { Loop = false };
        new SceneObject("Effect") { effect }.Place();
        WKUtils.PlayMultiFx(effect, []);
        WKUtils.PlayMultiFx(effect, At(1, 2));
        WKUtils.PlayMultiFx(effect, At(3));
        // The first place is taken within the call itself, before any frame. Each step then moves
        // the effect on by one: 2, then 3 from the later call, which waited its turn. With nothing
        // left it stays at 3, and the empty list adds no place.
        var seen = new List<float> { effect.Transform.Position.X };
        for (var i = 0; i < 3; i++)
        {
            game.Step();
            seen.Add(effect.Transform.Position.X);
        }
        Assert.Equal([1, 2, 3, 3], seen);
    }
}
