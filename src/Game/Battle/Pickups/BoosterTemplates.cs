/*
 * Builds the scene objects for a battle's boosters: three shields under one parent, an elemental
 * effect, a countdown and the dragonfire bomb. Build makes the parts first, because each is used
 * twice, as a reference in ItemInGamePlay and as a child in the scene. The shields, their parent
 * and the bomb start inactive, so nothing shows until other code switches them on. Animators find
 * their targets by child name, and clips follow one another by clip name, so a rename has to be
 * made on both sides.
 */
namespace Torvane;

/// <summary>The boosters of a battle, with the shields that they put round the ship.</summary>
static class BoosterTemplates
{
    /// <summary>
    /// One instance is shared by the glows and particles here, so a change to it shows in them all.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    [Template("Battle/Boosters")]
    static SceneObject Build()
    {
        SceneObject basic = Bubble("Basic", null, "#18E0FF"), elemental = Bubble("Elemental", "ice", "#5AA8FF"), scales = Scales();
        // The returned object is the bomb's root for the scene; the component that ItemInGamePlay
        // refers to comes out through stone.
        var bomb = DragonfireBomb.Build(out var stone);
        var boosters = new ItemInGamePlay
        {
            objShieldBasic = basic,
            objShieldElemental = elemental,
            objShieldLA = scales,
            shieldObjs = [basic, elemental, scales],
            dragonfireBomb = stone,
        };
        // The bomb is not placed in here, so the scaling and switching of the shield leave it
        // alone.
        boosters.objShied = new SceneObject("Shield", active: false)
        {
            new Animator
            {
                // Overshoots to 1.15 and settles at 1, the scale at which Breathe begins and ends,
                // so neither the change of clip nor the loop jumps.
                new Clip("Rise", 0.35f).Scale("", (0, 0.1f), (0.22f, 1.15f), (0.35f, 1)).Next("Breathe"),
                new Clip("Breathe", 1.8f, loop: true).Scale("", (0, 1), (0.9f, 1.05f), (1.8f, 1)).With(Ease.InOutSine),
            },
            basic,
            elemental,
            scales,
            Elemental(),
            new SceneObject("Time", at: new(0, -0.3f), scale: 0.01f) { ShipLooks.CountDown() },
        };
        return new SceneObject("Boosters")
        {
            boosters,
            boosters.objShied,
            bomb,
        };
    }

    /// <summary>What the shield of an element does besides.</summary>
    static SceneObject Elemental()
    {
        // The last number is the vertical pull: at 2.4 the fire rises, at -0.6 the ice sinks.
        Particles fire = Round("engine/spark", "#FFE9A8", "#FF5A1F", 2.4f), ice = Round("engine/star", "#FFFFFF", "#5AA8FF", -0.6f);
        return new("Element")
        {
            new WKElementalShield { psShieldFire = fire, psShieldIce = ice }, new SceneObject("Fire") { fire }, new SceneObject("Ice") { ice },
        };

        // With PlayOnEnable off the particles do not start when the shield appears.
        // WKElementalShield holds both, so that one element can be shown without the other.
        static Particles Round(string picture, string from, string to, float rise) => new(picture)
        {
            PlayOnEnable = false, Rate = 46, From = Emitter.Circle(1, 1), Lifetime = (0.35f, 0.7f),
            Speed = (0.05f, 0.3f), Gravity = new(0, rise), Size = (0.12f, 0.28f), InWorld = false,
            Colors = new Gradient(Color.Hex(from), Color.Hex(to)).Fade((0, 0), (0.2f, 0.9f), (1, 0)), Look = light, Order = 10,
        };
    }

    /// <summary>
    /// The glow has order 2 and the bubble 9, which puts the glow behind it.
    /// </summary>
    static SceneObject Bubble(string name, string palette, string color) => new(name, active: false)
    {
        new SpriteRenderer("battle/shield", palette) { Size = new(2.1f, 2.1f), Order = 9 },
        new SceneObject("Glow") { new SpriteRenderer("engine/glow") { Size = new(3.2f, 3.2f), Color = Color.Hex(color).Fade(0.35f), Look = light, Order = 2 } },
        new LastBlinks(),
    };

    /// <summary>A ring of scales, which the ship flies in. Bullets end on them, nothing else does.</summary>
    public static SceneObject Scales()
    {
        const int Count = 5;
        const float Radius = 1.12f;
        var color = Color.Hex("#8F9CFF");
        var ring = new SceneObject("Ring");
        var sections = new WKShield_DidivarIreviSection[Count];
        for (var i = 0; i < Count; i++)
        {
            // The section holds its bullet controller and animator as fields, but both must also
            // be added to the scene objects below. The animator has to sit on the parent of
            // "Scale", since its clips look for a child of that name.
            var section = sections[i] = new()
            {
                bc = new() { hasSpriteRenderer = false, destroyedOnHit = false, destroyOffScreen = false, damageType = DamageType.Melee },
                anim = new()
                {
                    new Clip("Closed", 1, loop: true).Show("Scale", (0, false)),
                    new Clip("Open", 0.3f).Move("Scale", (0, 0, -0.9f), (0.3f, 0, 0)).With(Ease.OutBack).Scale("Scale", (0, 0.2f), (0.3f, 1)).Next("Turn"),
                    new Clip("OpenAugment", 0.4f).Move("Scale", (0, 0, -0.9f), (0.22f, 0, 0.5f), (0.4f, 0, 0))
                        .Scale("Scale", (0, 0.2f), (0.22f, 1.3f), (0.4f, 1)).Next("Turn"),
                    new Clip("Turn", 1, loop: true),
                    new Clip("Close", 0.4f).Move("Scale", (0, 0, 0), (0.4f, 0, -0.9f)).Scale("Scale", (0, 1), (0.4f, 0.1f)).Next("Closed"),
                    new Clip("CloseAugment", 0.7f).Move("Scale", (0, 0, 0), (0.2f, 0, -0.2f), (0.7f, 0, 3)).Fade("Scale", (0.4f, 1), (0.7f, 0)).Next("Closed"),
                },
            };
            // Five sections stand 72 degrees apart. The point (-sin, cos) is straight up turned by
            // the angle: section 0 is at (0, 1.12), section 1 at about (-1.07, 0.35). The same
            // angle as turn makes each scale face outward. SinCos needs radians, turn takes
            // degrees.
            var angle = i * 360f / Count;
            var (sin, cos) = MathF.SinCos(angle * MathF.PI / 180);
            ring.Add(new SceneObject("Section", at: new Vector2(-sin, cos) * Radius, turn: angle)
            {
                section, section.anim,
                new SceneObject("Scale", Layers.PlayerBullet, tag: "bull", scale: 0.86f)
                {
                    section.bc, new BoxCollider(1.4f, 0.45f), new SpriteRenderer("battle/scale") { Order = 9 },
                    new SceneObject("blocker_noOffset", Layers.Breaker, tag: "shield") { new BoxCollider(1.6f, 0.45f) },
                },
            });
        }
        // Shares Radius with the sections, so the embers stay on the ring if its size changes.
        var embers = new Particles("engine/spark")
        {
            Rate = 34, From = Emitter.Circle(Radius, 0.2f), Lifetime = (0.3f, 0.6f), Speed = (0.3f, 1), Size = (0.08f, 0.16f), Look = light, Order = 8,
            Colors = new Gradient(Color.White, color).Fade((0, 0.9f), (1, 0)),
        };
        var aim = new SceneObject("Aim", active: false)
        {
            new SceneObject("Line", at: new(0, 6)) { new SpriteRenderer(0.06f, 9, color.Fade(0.6f)) { Order = 7 } },
        };
        return new("LA", active: false)
        {
            new WKShield_DidivarIrevi { fx = embers, partContainer = ring.Transform, sections = sections, aim = aim },
            ring, aim, new SceneObject("Embers") { embers },
            new SceneObject("Glow") { new SpriteRenderer("engine/glow") { Size = new(3.4f, 3.4f), Color = color.Fade(0.3f), Look = light, Order = 2 } },
        };
    }
}
