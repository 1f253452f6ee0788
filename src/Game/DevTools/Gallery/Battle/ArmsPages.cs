/*
 * Builds gallery scenes in which weapons go off again and again at enemies with so much health
 * that they stay standing. Each page starts from the scene that Page makes, and Name and Target
 * put captions and enemies into it. Target adds only a small Standing object, which brings in the
 * real enemy when it begins. What repeats is driven by a timer on some component of the scene, or
 * by an Each that is handed a running time.
 */
using static Torvane.DrawingPages;

namespace Torvane;

/// <summary>The gallery's pages on what ships, drones, bosses and traps fight with alike, on targets that never die.</summary>
static class ArmsPages
{
    [GalleryPage("Arms/Beams")]
    static SceneObject Beams()
    {
        var page = Page("Beams");
        Beam("one", new(-2.6f, -4), new(), 0.5f, 3);
        Beam("through all", new(-0.9f, -4), new() { pierce = 0.6f, width = 0.45f }, 0.5f, 2, 3.6f);
        var strong = new LineLaser { width = 0.4f };
        Beam("strong", new(0.9f, -4), strong, 3);
        strong.SetArc(0.37f);
        strong.ShowSubBeams(11);
        Beam("warns first", new(2.6f, -4), new() { mask = Layers.Mask(Layers.Player), warning = 1.2f, color = Color.Hex("#FF5A8C"), width = 0.35f }, 20);
        // The local Beam adds the laser's object last, so the page's last child is now the beam
        // that warns first. Anything added between that call and this line would blink in its
        // place.
        var blinking = page.Transform[^1].Host;
        // Off for the last 0.4 of every 3 seconds, so that the beam is switched on afresh each
        // round. The Each sits on the page and not on the beam that it switches off.
        page.Add(new Each(t => blinking.SetActive(t % 3 < 2.6f)));
        return page;

        // The targets are heights in the beam's own column. A length of 8 from y -4 spans to y 4,
        // just past the highest target at 3.6.
        void Beam(string name, Vector2 at, LineLaser beam, params float[] targets)
        {
            beam.length = 8;
            foreach (var y in targets)
                page.Add(Target(new(at.X, y)));
            page.Add(Name(name, at - new Vector2(0, 0.5f)));
            page.Add(new SceneObject("Beam", at: at) { beam });
        }
    }

    /// <summary>Where it begins is marked; what it hits next is left to chance.</summary>
    [GalleryPage("Arms/Chain lightning")]
    static SceneObject Chains()
    {
        var page = Page("Chains");
        // Three rows of three, by remainder and whole-number division: i = 5 gives column 2 and
        // row 1, which is (2.2, 2.5).
        for (var i = 0; i < 9; i++)
            page.Add(Target(new(i % 3 * 2.2f - 2.2f, 4.4f - i / 3 * 1.9f)));
        var gun = new PlayerController { flyInStartYoffset = 0 };
        page.Add(new SceneObject("Gun", at: new(0, -4), scale: 0.01f) { gun });
        // The first bolt comes after 0.5 seconds, the others 0.9 apart. The timer is the gun's
        // own, so the gun must stay in the scene for the firing to go on.
        gun.Every(0.5f, 0.9f, () => gun.FireChainLightning(gun.Transform, 10, 5, false));
        page.Add(Name("five jumps", new(0, -4.6f)));
        return page;
    }

    [GalleryPage("Arms/Areas")]
    static SceneObject Areas()
    {
        var page = Page("Areas");
        (string Name, AOEDamage.TYPE Type)[] kinds =
        [
            ("one blast", AOEDamage.TYPE.SINGLE_EXPLODE), ("again and again", AOEDamage.TYPE.MULTIPLE_EXPLODE),
            ("a disc that grows", AOEDamage.TYPE.INCREASE_MULTIPLE_EXPLODE), ("a ring that grows", AOEDamage.TYPE.INCREASE_SINGLE_EXPLODE),
        ];
        // Two by two: i = 3 gives (1.7, -1.8).
        for (var i = 0; i < kinds.Length; i++)
        {
            Vector2 at = new(i % 2 * 3.4f - 1.7f, 3 - i / 2 * 4.8f);
            // The four targets stand 0.85 aside and 0.95 above or below the centre, about 1.27
            // away, which is within the range of 1.6 that Explode sets.
            for (var target = 0; target < 4; target++)
                page.Add(Target(at + new Vector2(target % 2 * 1.7f - 0.85f, target / 2 * 1.9f - 0.95f)));
            // These are declared inside the loop, so each timer's lambda keeps its own. A lambda
            // that read kinds[i] later would find i at 4, past the end.
            var (name, type) = kinds[i];
            page.Add(Name(name, at - new Vector2(0, 1.9f)));
            // The page's first component serves only as a host for the timer. Page puts components
            // in, so index 0 exists.
            page.Components[0].Every(0.5f, 2, () => Explode(at, type));
        }
        return page;
    }

    /// <summary>What wings and expert items let loose, in turn.</summary>
    [GalleryPage("Arms/On the field")]
    static SceneObject OnTheField()
    {
        var page = Page("On the field");
        for (var i = 0; i < 12; i++)
            page.Add(Target(new(i % 4 * 1.7f - 2.55f, 4.2f - i / 4 * 1.8f)));
        var ship = new Label("", 28, Color.Hex("#BFF3FF"));
        page.Add(new SceneObject("Name", at: new(0, -4.6f), scale: 0.01f) { ship });
        (string Name, Action Show)[] all =
        [
            ("ice column", () => Raise("IceColumn", -0.85f)), ("flame column", () => Raise("FlameColumn", 0.85f)),
            ("burning field", () => PoolUtils.Spawn(Content.Load("Pools/BurningField"), new(0, 0))), ("death ray", Ray),
        ];
        var next = 0;
        ship.Every(0.2f, 3, () =>
        {
            // The name is read before next is raised in the line below, so label and effect belong
            // to the same entry. The remainder leads from the death ray back to the ice column.
            ship.Text = all[next % all.Length].Name;
            all[next++ % all.Length].Show();
        });
        return page;

        static void Raise(string name, float x) => PoolUtils.Spawn<WKInstantColumn>(name, new(x, 0)).Activate(true);

        static void Ray()
        {
            // The closing starts at 2 seconds and the ray goes back to the pool at 2.6, which
            // leaves 0.6 for the animation. Its turn comes every 12 seconds, long after that.
            var ray = PoolUtils.Spawn<WKLaser>("PiercingLaser", new(0, -4));
            (ray.dps, ray.line.Width) = (20, 3);
            ray.anim.Play("Open", 0);
            ray.After(2, () => ray.anim.Play("Close", 0));
            PoolUtils.Despawn(ray.Transform, 2.6f);
        }
    }

    /// <summary>A ring of shots goes with the last of them, and comes again whole.</summary>
    [GalleryPage("Arms/Shots that belong together")]
    static SceneObject Together()
    {
        const int Shots = 8;
        var page = Page("Together");
        var ring = new SceneObject("Ring", at: new(0, 1)) { new BulletAutoRelease { bull = true } };
        for (var i = 0; i < Shots; i++)
            ring.Add(new SceneObject("Shot", at: WKUtils.PointOnArc(1.6f, i * 360f / Shots)) { new SpriteRenderer("enemy-bullets/orb") });
        page.Add(ring);
        var next = 0;
        page.Components[0].Every(0.4f, 0.25f, () =>
        {
            // The shots go out one by one, next rising from 0 to 8. If the ring is off by the
            // following tick, next runs through 9, 10, 11 and 12, and 12 % 8 is 4: the ring
            // returns on the fourth tick, after a second. Only the ring is switched on here, not
            // the single shots.
            if (ring.ActiveSelf)
                ring.Transform[next++ % Shots].Host.SetActive(false);
            else if (++next % Shots == 4)
            {
                next = 0;
                ring.SetActive(true);
            }
        });
        return page;
    }

    /// <summary>What bosses are put together from.</summary>
    [GalleryPage("Arms/Lines")]
    static SceneObject Lines()
    {
        var page = Page("Lines");
        var pink = Color.Hex("#FF5A8C");

        // The renderer is both the rope's field and a component of the same object, so the rope
        // shapes the line that the object draws. Twelve links of 0.22 make about 2.6, which ends
        // above the caption.
        var rope = new WKChain { lr = new("engine/trail", 0.16f) { Color = pink, RoundEnds = true }, linkCount = 12, linkLength = 0.22f };
        page.Add(new SceneObject("Rope", at: new(-2.2f, 4.6f)) { rope, rope.lr });
        page.Add(Name("a rope", new(-2.2f, 1.2f)));

        var (one, other) = (new SceneObject("One", at: new(0, 4)), new SceneObject("Other"));
        var beam = new LineBeamAnimator { line = Beam(pink), startObj = one.Transform, endObj = other.Transform, minWidth = 0.4f };
        page.Add([one, other, new SceneObject("Beam") { beam, beam.line }]);
        page.Add(Name("between two things", new(1.7f, 1.2f)));

        SceneObject[] nodes = [.. Enumerable.Range(0, 9).Select(_ => new SceneObject("Node") { new SpriteRenderer("engine/star") { Color = pink } })];
        page.Add(new SceneObject("Arc", at: new(-2.6f, -1.8f))
        {
            new LineBeamAnimator
            {
                // Out hands the new renderer to a variable in the middle of the initializer, so
                // that it can also be added to the object below.
                line = Beam(pink).Out(out LineRenderer arc), chainNodes = [.. nodes.Select(node => node.Transform)], autoArc = true, minWidth = 0.35f,
            },
            arc, nodes,
        });
        page.Add(Name("an arc", new(-2.1f, -4.5f)));

        var fan = new LineRenderer { Color = Color.Hex("#3FC8FF").Fade(0.3f) };
        var cone = new ConeObjectDetector2D { autoUpdate = true, coneAngle = 50, coneLength = 3.2f, coneRenderer = new() { fan = fan } };
        var apex = new SceneObject("Cone", at: new(1.4f, -3.9f)) { cone, cone.coneRenderer, fan };
        // The cone's apex is the object that holds the cone, so it can be set only once that
        // object is built.
        cone.coneApex = apex.Transform;
        page.Add(apex);
        // The three stand between 2.5 and 2.8 from the apex, within the cone's length of 3.2, so
        // it is the swing of the cone that changes the count.
        for (var i = 0; i < 3; i++)
            page.Add(Target(new(0.4f + i * 1.1f, -1.4f)));
        var found = new Label("", 24, Color.Hex("#BFF3FF"));
        page.Add(new SceneObject("Found", at: new(1.5f, -4.5f), scale: 0.01f) { found });

        page.Add(new Each(t =>
        {
            other.Transform.Position = new(1.8f + MathF.Sin(t), 2.6f + MathF.Cos(t * 1.3f));
            apex.Transform.LocalRotation = 35 * MathF.Sin(t * 0.8f);
            found.Text = "a cone finds " + cone.detectedColliders.Count;
            // The last node may be null, hence the test. It is pushed aside during the first 0.6
            // of every 3 seconds and then let go, which keeps the rope swinging.
            if (rope.lastNode != null && t % 3 < 0.6f)
                rope.lastNode.Position += new Vector2(0.03f, 0);
        }));
        return page;

        static LineRenderer Beam(Color color) => new("engine/beam", 0.4f) { Color = color, Look = new() { Additive = 1 } };
    }

    public static SceneObject Page(string name) => new(name) { new StarBackground(), new Field() };

    /// <summary>
    /// The scale turns the label's units into those of the field: a text size of 24 becomes 0.24.
    /// </summary>
    public static SceneObject Name(string text, Vector2 at) => new("Name", at: at, scale: 0.01f) { new Label(text, 24, Color.Hex("#BFF3FF")) };

    public static SceneObject Target(Vector2 at, int hp = 1_000_000) => new("Place", at: at) { new Standing { hp = hp } };

    static void Explode(Vector2 at, AOEDamage.TYPE type)
    {
        // A pooled blast may come back with the values of another kind, so all of them are set on
        // each use, and before Trigger.
        var blast = PoolUtils.Spawn<AreaBlast>("AreaBlast", at);
        (blast.type, blast.numOfExplode, blast.timeExplode, blast.AOERange, blast.Damage) = (type, 5, 0.5f, 1.6f, 20);
        blast.Trigger();
    }

    /// <summary>
    /// Holds a place until the scene begins, because the enemy is made from this object's final
    /// position and becomes its child.
    /// </summary>
    sealed class Standing : Component
    {
        public int hp;

        /// <summary>
        /// The look follows from the height, so a row shares one look: y 2.5 gives 27, before the
        /// remainder. The 20 keeps the number from going negative down to about y -6.7; below that
        /// the remainder could be negative too.
        /// </summary>
        protected override void OnBegin() =>
            EnemyPages.Bring("EnemyNew", (int)(Transform.Position.Y * 3 + 20) % EnemyLooks.Count, Transform.Position, Transform, hp);
    }
}
