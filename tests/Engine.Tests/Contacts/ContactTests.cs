/*
 * Checks when colliders are told that they begin, go on and stop touching, by moving small shapes
 * through a running test game and comparing the lines they leave. Thing places an object whose Ear
 * writes its callbacks into the shared static list, and Heard turns that list into one text and
 * empties it. A test starts a game, places and changes its objects and then calls game.Step, since
 * contacts are looked for in the physics step. The order of the lines counts as well: of two
 * touching objects, the one placed first is told first.
 */
namespace Torvane.Tests;

public class ContactTests
{
    const int Ship = 1, Enemy = 2, Bullet = 3;

    static readonly List<string> heard = [];

    sealed class Ear : Component
    {
        public Action<Collider> onEnter;

        protected internal override void OnBegin() => heard.Add($"{Host.Name} begins");

        protected internal override void OnContactEnter(Collider other)
        {
            // Written before the handler runs, so the line stands even if the handler throws or
            // removes an object.
            heard.Add($"{Host.Name} +{other.Host.Name}");
            onEnter?.Invoke(other);
        }

        protected internal override void OnContactStay(Collider other) => heard.Add($"{Host.Name} ={other.Host.Name}");

        protected internal override void OnContactExit(Collider other) => heard.Add($"{Host.Name} -{other.Host.Name}");
    }

    public ContactTests()
    {
        // xUnit builds a new instance for each test case, so this empties the static list before
        // every one of them.
        heard.Clear();
        // Naming a pair from one side is enough: ships meet enemies and enemies meet bullets, in
        // both directions, while ship and bullet, or two ships, pass through each other.
        Layers.Define(Ship, "Ship", Enemy);
        Layers.Define(Enemy, "Enemy", Bullet);
    }

    static TestGame Start()
    {
        var game = new TestGame();
        // Steps and frames keep time with each other, so that a test can count them.
        Time.PhysicsStep = Time.FrameLength;
        return game;
    }

    static SceneObject Thing(string name, int layer, float x, float y, float radius = 0.5f, Action<Collider> onEnter = null) =>
        new SceneObject(name, layer, new(x, y)) { new Ear { onEnter = onEnter }, new CircleCollider(radius) }.Place();

    /// <summary>
    /// Leaves out the begin lines, and empties the list, so that each call gives only what was
    /// heard since the one before.
    /// </summary>
    static string Heard()
    {
        var text = string.Join(", ", heard.Where(line => !line.EndsWith("begins")));
        heard.Clear();
        return text;
    }

    [Fact]
    public void Every_component_on_both_objects_hears_of_enter_stay_and_exit()
    {
        using var game = Start();
        var ship = Thing("ship", Ship, 0, 0);
        ship.Add(new Ear());
        var enemy = Thing("enemy", Enemy, 0, 3);
        game.Step();
        Assert.Equal("", Heard());
        // Two circles of radius 0.5 touch when their centres are less than 1 apart, so 1.5 brings
        // nothing, 0.9 the enter and 1.1 the exit. The ship has two ears and therefore two lines
        // each time.
        enemy.Transform.Position = new(0, 1.5f);
        game.Step();
        enemy.Transform.Position = new(0, 0.9f);
        game.Step();
        Assert.Equal("ship +enemy, ship +enemy, enemy +ship", Heard());
        game.Step();
        Assert.Equal("ship =enemy, ship =enemy, enemy =ship", Heard());
        enemy.Transform.Position = new(0, 1.1f);
        game.Step();
        Assert.Equal("ship -enemy, ship -enemy, enemy -ship", Heard());
    }

    [Fact]
    public void Contacts_come_after_the_begin_of_their_object()
    {
        using var game = Start();
        Thing("ship", Ship, 0, 0);
        Thing("enemy", Enemy, 0, 0);
        game.Step();
        // Reads the list itself, because Heard would drop the begin lines that matter here.
        Assert.Equal(["ship begins", "enemy begins", "ship +enemy", "enemy +ship"], heard);
    }

    [Fact]
    public void Only_layers_in_the_table_meet()
    {
        using var game = Start();
        Thing("ship", Ship, 0, 0);
        var bullet = Thing("bullet", Bullet, 0, 0);
        Thing("other ship", Ship, 0, 0);
        game.Step();
        Assert.Equal("", Heard());
        // A new layer counts from the next step on, though nothing has moved. Going back to the
        // old layer ends the contacts in the same way.
        bullet.Layer = Enemy;
        game.Step();
        Assert.Equal("ship +bullet, bullet +ship, bullet +other ship, other ship +bullet", Heard());
        bullet.Layer = Bullet;
        game.Step();
        Assert.Equal("ship -bullet, bullet -ship, bullet -other ship, other ship -bullet", Heard());
    }

    public static TheoryData<string, Action<SceneObject>> Removals => new()
    {
        { "hidden", thing => thing.SetActive(false) },
        { "collider off", thing => thing.Get<Collider>().On = false },
        { "destroyed at the end of the frame", thing => thing.Destroy() },
        { "destroyed at once", thing => thing.DestroyNow() },
    };

    [Theory]
    [MemberData(nameof(Removals))]
    public void Removing_one_side_ends_the_contact_and_tells_both(string how, Action<SceneObject> remove)
    {
        using var game = Start();
        Thing("ship", Ship, 0, 0);
        var enemy = Thing("enemy", Enemy, 0, 0);
        game.Step();
        Heard();
        remove(enemy);
        // Destroy only takes effect when a frame ends, so this case needs a step before the exit
        // is heard. That step may report a stay first, which is why only the end of the text is
        // compared.
        if (how == "destroyed at the end of the frame")
            game.Step();
        Assert.EndsWith("ship -enemy, enemy -ship", Heard());
        game.Step();
        Assert.Equal("", Heard());
    }

    [Theory]
    [MemberData(nameof(Removals))]
    public void Both_sides_hear_although_the_first_removes_one_of_them(string how, Action<SceneObject> remove)
    {
        foreach (var itself in new[] { true, false })
        {
            using var game = Start();
            SceneObject enemy = null;
            // The enemy is placed first and so hears first, which lets its handler remove one side
            // before the bullet has heard of the enter. The variable is declared beforehand
            // because the handler captures it; it is set by the time a step calls the handler.
            enemy = Thing("enemy", Enemy, 0, 0, onEnter: other => remove(itself ? enemy : other.Host));
            Thing("bullet", Bullet, 0, 0);
            game.Step();
            // What was destroyed at once hears no more, the other side always does.
            var deaf = how == "destroyed at once";
            // Enter and exit both fall into the one step. If the enemy destroys itself at once,
            // the bullet still hears both but the enemy misses its exit; if it destroys the
            // bullet, only the enemy's two lines remain.
            Assert.Equal(
                !deaf ? "enemy +bullet, bullet +enemy, enemy -bullet, bullet -enemy"
                : itself ? "enemy +bullet, bullet +enemy, bullet -enemy" : "enemy +bullet, enemy -bullet", Heard());
        }
    }

    [Fact]
    public void A_scene_that_unloads_tells_nobody()
    {
        // The block ends the game before the assertion, so that lines written while it unloads
        // would be seen.
        using (var game = Start())
        {
            Thing("ship", Ship, 0, 0);
            Thing("enemy", Enemy, 0, 0);
            game.Step();
            Heard();
        }
        Assert.Equal("", Heard());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_bullet_hits_the_first_on_its_way_and_no_other_once_it_is_off(bool shownAgain)
    {
        using var game = Start();
        // The far one is placed first, so going by the order of placing would give the wrong
        // answer. On its way from 0 to 1.9 the bullet touches the near one at 0.35 and would touch
        // the far one at 0.95.
        Thing("far", Enemy, 0, 1.2f, 0.2f);
        Thing("near", Enemy, 0, 0.6f, 0.2f);
        SceneObject bullet = null;
        bullet = Thing("bullet", Bullet, 0, 0, 0.05f, _ =>
        {
            // Hiding ends the contact within the step. Even if the bullet is shown again at once,
            // the rest of its old way no longer counts, so the far enemy hears nothing.
            bullet.SetActive(false);
            bullet.SetActive(shownAgain);
            bullet.Transform.Position = new(3, 0);
        });
        game.Step();
        bullet.Transform.Position = new(0, 1.9f);
        game.Step();
        Assert.Equal("near +bullet, bullet +near, near -bullet, bullet -near", Heard());
        game.Step();
        Assert.Equal("", Heard());
    }

    [Theory]
    [InlineData(1.9f, true)]
    [InlineData(2.1f, false)]
    public void A_fast_mover_is_swept_and_a_jump_is_not(float way, bool met)
    {
        using var game = Start();
        new SceneObject("wall", Enemy, new(0, 1)) { new Ear(), new BoxCollider(3, 0.01f) }.Place();
        var bullet = Thing("bullet", Bullet, 0, 0, 0.01f);
        game.Step();
        // Neither 1.9 nor 2.1 touches the thin wall at 1, so only a sweep along the way can find
        // it. The two values lie on either side of the length from which a move is taken as a
        // jump.
        bullet.Transform.Position = new(0, way);
        game.Step();
        Assert.Equal(met ? "wall +bullet, bullet +wall" : "", Heard());
        game.Step();
        Assert.Equal(met ? "wall -bullet, bullet -wall" : "", Heard());
        bullet.Transform.Position = new(0, 5);
        game.Step();
        // This move of 4 is a jump too, but it ends on the wall: where a jump lands is still
        // tested.
        bullet.Transform.Position = new(0, 1);
        game.Step();
        Assert.Equal("wall +bullet, bullet +wall", Heard());
    }

    [Fact]
    public void A_turning_blade_misses_nothing_between_two_steps()
    {
        using var game = Start();
        // The blade reaches from its pivot to x = 4. The enemy lies about 3.7 from the pivot at an
        // angle of about 15.5 degrees, clear of the blade both at 0 and at 28 degrees, so only the
        // turn between the steps can touch it.
        Thing("enemy", Enemy, 3.6f, 1, 0.05f);
        var blade = new SceneObject("blade", Bullet) { new Ear(), new BoxCollider(4, 0.02f, offset: new(2, 0)) }.Place();
        game.Step();
        blade.Transform.Rotation = 28;
        game.Step();
        Assert.Equal("enemy +blade, blade +enemy", Heard());
    }

    [Fact]
    public void Showing_an_area_touches_what_stands_in_it_and_nothing_on_the_way_there()
    {
        using var game = Start();
        Thing("left", Enemy, -1, 0, 0.2f);
        Thing("middle", Enemy, 0, 0, 0.2f);
        var area = Thing("area", Bullet, -1, 0, 0.2f);
        area.SetActive(false);
        game.Step();
        // The area was hidden on top of the left enemy. Once shown it must start afresh: a sweep
        // from the old place at -1 would touch the left one, while the place at 0 touches only the
        // middle one.
        area.Transform.Position = new(0.5f, 0);
        area.SetActive(true);
        area.Transform.Position = new(0, 0);
        game.Step();
        Assert.Equal("middle +area, area +middle", Heard());
    }

    [Fact]
    public void A_failing_handler_keeps_nobody_from_hearing()
    {
        // Announces the error that the handler is going to throw. The ship's line was written
        // before the throw, and the enemy must still get its own.
        using var game = Start().Expect("no luck");
        Thing("ship", Ship, 0, 0, onEnter: _ => throw new InvalidOperationException("no luck"));
        Thing("enemy", Enemy, 0, 0);
        game.Step();
        Assert.Equal("ship +enemy, enemy +ship", Heard());
    }

    [Fact]
    public void Colliders_follow_the_scale_turn_and_mirroring_of_their_object()
    {
        using var game = Start();
        // The child's 100 units shrink to 1 and turn upwards, which puts it at (1, 1). The box
        // centre lies another 0.5 up at (1, 1.5), with half sizes of 0.2 across and 1 upwards,
        // hence the bounds from (0.8, 0.5) to (1.2, 2.5).
        var parent = new SceneObject("parent", at: new(1, 0), turn: 90, scale: 0.01f)
        {
            new SceneObject("child", at: new(100, 0)) { new BoxCollider(200, 40, offset: new(50, 0)) },
        };
        // Mirrors the y axis. The negative scale must not swap the minimum and maximum of the
        // bounds or break Contains.
        parent.Transform.LocalScale *= new Vector2(1, -1);
        var box = parent.Place().InChildren<BoxCollider>();
        Assert.Equal(new(0.8f, 0.5f), box.Bounds.Min, Near);
        Assert.Equal(new(1.2f, 2.5f), box.Bounds.Max, Near);
        Assert.True(box.Contains(new(1.1f, 2.4f)));
        Assert.False(box.Contains(new(1.3f, 2.4f)));
    }

    static bool Near(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 0.001f;
}
