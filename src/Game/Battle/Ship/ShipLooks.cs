/*
 * Builds the ship's shields, auras and flashes, which ShipTemplate hangs on the ship and stores in
 * fields. A few private builders carry most of it: Shield makes an inactive object that opens by
 * animation, Steady a picture that renews itself, Burst a one-time flash, and Group ties several
 * particle systems to one. Group returns the leading system; its object is reached through Host,
 * and it waits for a play call. Looks that are built inactive run by being turned on instead.
 */
namespace Torvane;

/// <summary>The shields and lights that lie on the player's ship, in its own units. The ship's template hangs them on; the gallery shows them all.</summary>
static partial class ShipLooks
{
    static readonly Look light = new() { Additive = 1 };

    static Color Ice => Color.Hex("#DDFBFF");

    static Color Cyan => Color.Hex("#2FC4FF");

    static Color Blue => Color.Hex("#4F8CFF");

    /// <summary>After a death, and as the sign of an extra life.</summary>
    public static SceneObject SafeZone() => SafeZone(out _);

    /// <param name="second">Round the first one.</param>
    public static SceneObject SafeZone(out SceneObject second) => Shield("SafeZone", "ships/bubble", 210, 4,
        second = new("Second", active: false) { new SpriteRenderer("ships/bubble") { Size = new(244, 244), Order = 8, Look = light } });

    public static SceneObject Ship8() => GuardianShield.Doors();

    /// <summary>
    /// The count-down is passed as an extra part, so it neither grows nor turns with the plates. A
    /// turn of -12 is 5 degrees a second, against the way of SafeZone.
    /// </summary>
    public static SceneObject Ship12() => Shield("Shield12", "ships/shield-plates", 230, -12, CountDown());

    public static SceneObject Thunder() => new("Thunder", active: false)
    {
        new Particles("engine/bolt")
        {
            // At 26 a second and at most 0.13 seconds of life, only two or three bolts are seen at
            // a time, which makes the flicker.
            Rate = 26, From = Emitter.Circle(70, 1), Lifetime = (0.06f, 0.13f), Speed = 0, Size = (50, 100),
            Angle = (0, 360), InWorld = false, Look = light, Order = 9, Colors = Fading(Ice, Cyan, 1),
        },
    };

    /// <summary>Wings of light that fold round the ship.</summary>
    public static SceneObject HawkWings()
    {
        // The wings' own alpha and the value at which the Fold fade ends. Hold has no fade track
        // and goes on from there.
        const float Clear = 0.5f;
        static SceneObject Wing(string name, int side) => new(name, at: new(side * 12, 0))
        {
            new SpriteRenderer("ships/shield-wing") { Size = new(100, 176), FlipX = side < 0, Order = 8, Look = light, Color = Color.White.Fade(Clear) },
        };
        // The clips find the wings by the names Left and Right, so these must match the children.
        // Fold swings them in from 50 degrees within 0.35 seconds, and Hold then sways them by 7;
        // the opposed signs keep the two sides mirrored.
        return new("HawkWings", active: false)
        {
            Wing("Left", -1), Wing("Right", 1), new LastBlinks(),
            new Animator
            {
                new Clip("Fold", 0.35f).Turn("Left", (0, 50), (0.35f, 0)).Turn("Right", (0, -50), (0.35f, 0)).Fade("Left", (0, 0), (0.35f, Clear))
                    .Fade("Right", (0, 0), (0.35f, Clear)).Next("Hold"),
                new Clip("Hold", 1.6f, loop: true).Turn("Left", (0, 0), (0.8f, 7), (1.6f, 0)).Turn("Right", (0, 0), (0.8f, -7), (1.6f, 0)),
            },
        };
    }

    /// <summary>The ring on which the time of the wings runs.</summary>
    public static SceneObject HawkRing() => new("HawkRing", active: false)
    {
        new Particles("engine/ring")
        {
            Rate = 1.4f, From = Emitter.Circle(), Speed = 0, Lifetime = 0.9f, Size = 230, Sizes = new() { { 0, 0.6f }, { 1, 1 } },
            InWorld = false, Look = light, Order = 7, Colors = Fading(Ice, Cyan, 0.4f),
        },
    };

    public static Particles ChickenWings() => Steady("ships/bubble", 200, Color.White, Spray("engine/flare", Color.White, 12, (14, 30)));

    /// <summary>Three beads that circle the ship for a while and stop shots: a mate's ship lends them.</summary>
    public static Animator LentBeads()
    {
        // Whole-number division puts the beads at 0, 120 and 240 degrees. A count that does not
        // divide 360 would round angles down, as 7 gives 51 for the second bead.
        const int Count = 3;
        // The ring opens for 0.4 seconds, stands until 11.6 and has closed at 12. Outro closes it
        // early from full size.
        const float Lasts = 12, Opens = 0.4f, Away = 95;
        var motion = new Animator
        {
            new Clip("Intro", Lasts).Scale("Ring", (0, 0), (Opens, 1), (Lasts - Opens, 1), (Lasts, 0)),
            new Clip("Outro", Opens).Scale("Ring", (0, 1), (Opens, 0)),
        };
        // The object needs no variable: adding motion to it makes it reachable as motion.Host,
        // which ShipTemplate uses to hang it on.
        _ = new SceneObject("Lent beads", active: false)
        {
            motion,
            new SceneObject("Ring")
            {
                new WKSpin { speed = 150 },
                Enumerable.Range(0, Count).Select(static bead => new SceneObject("Bead",
                    Layers.Breaker, WKUtils.PointOnArc(Away, bead * 360 / Count), tag: "shield")
                {
                    new CircleCollider(26), new SpriteRenderer("ships/bubble") { Size = new(58), Order = 9, Look = light },
                }),
            },
        };
        return motion;
    }

    public static Particles Bubble()
    {
        var bubble = Steady("ships/bubble", 230, Color.Hex("#9CF6FF"), Spray("engine/disc", Color.Hex("#9CF6FF"), 7, (8, 18)));
        bubble.Host.Add(new LastBlinks());
        return bubble;
    }

    /// <summary>An arc before the bow, on which shots end.</summary>
    [Template("Ships/FrontShield")]
    public static SceneObject Front()
    {
        var arc = Steady("ships/shield-front", 250, Color.White);
        var impact = Burst(70, Cyan, "engine/spark", 8);
        // Off from the start, so the shield stops nothing until the collider is turned on. It
        // covers 95 units to either side and from 79 to 113 ahead of the centre.
        var stops = new BoxCollider(190, 34, new(0, 96)) { On = false };
        // The arc gets a parent of its own to move it 74 units forward; the burst stays at the
        // centre.
        return new("FrontShield")
        {
            new WKShield { psShield = arc, psImpact = impact, col = stops }, stops, new SceneObject("Arc", at: new(0, 74)) { arc.Host }, impact.Host,
        };
    }

    public static Particles BubbleBurst() => Burst(240, Color.Hex("#9CF6FF"), "engine/disc", 18);

    public static Particles Barrier() => Steady("ships/shield-plates", 210, Color.White.Fade(0.7f));

    public static Particles BarrierBurst() => Burst(300, Cyan, "ships/shard-1", 14);

    public static Particles Chronosphere() =>
        Steady("ships/shield-ring", 170, Color.Hex("#C8B8FF").Fade(0.8f), Spray("engine/star", Color.Hex("#B09CFF"), 10, (8, 16)));

    public static Particles ChronosphereRelease() => Burst(420, Color.Hex("#B09CFF"), "engine/flare", 26);

    /// <summary>The aura of the super power.</summary>
    public static Particles Super() => Group("Super",
        new Particles("engine/glow")
        {
            Rate = 16, From = Emitter.Circle(20), Lifetime = 0.5f, Speed = 0, Size = (150, 230),
            InWorld = false, Look = light, Order = -2, Colors = Fading(Cyan, Blue, 0.34f),
        },
        new Particles("engine/spark")
        {
            Rate = 26, From = Emitter.Circle(85, 0.5f), Lifetime = (0.3f, 0.55f), Speed = 0, Gravity = new(0, 700), Size = (7, 13),
            Stretch = 0.16f, FaceWay = true, InWorld = false, Look = light, Order = 6, Colors = Fading(Ice, Cyan, 0.8f),
        });

    /// <summary>Beams that an expert item makes stronger crackle at the bow.</summary>
    public static Particles LaserBoost() => Group("Laser boost",
        new Particles("engine/bolt")
        {
            Rate = 14, From = Emitter.Box(50, 20), Lifetime = (0.06f, 0.14f), Speed = 0, Size = (30, 60),
            Angle = (0, 360), InWorld = false, Look = light, Order = 7, Colors = Fading(Ice, Cyan, 0.7f),
        });

    /// <summary>An electro bomb is on board, or ships 1 and 2 are evolved.</summary>
    public static Particles Charged() => Group("Charged",
        new Particles("engine/bolt")
        {
            Rate = 9, From = Emitter.Circle(62, 0.7f), Lifetime = (0.06f, 0.14f), Speed = 0, Size = (26, 54),
            Angle = (0, 360), InWorld = false, Look = light, Order = 7, Colors = Fading(Ice, Cyan, 0.8f),
        });

    /// <summary>A dragonfire bomb is on board.</summary>
    public static Particles Embers() => Group("Embers",
        new Particles("engine/glow")
        {
            Rate = 14, From = Emitter.Circle(58, 0.6f), Lifetime = (0.4f, 0.7f), Speed = 0, Gravity = new(0, 130), Size = (14, 30),
            Stretch = 0.1f, FaceWay = true, InWorld = false, Look = light, Order = 7, Colors = Fading(Ice, Blue, 0.7f),
        });

    public static Particles Pickup() => Burst(190, Color.Hex("#8FF0FF"), "engine/flare", 12);

    /// <summary>The weapon has grown: arrows rise from the ship.</summary>
    public static SceneObject Upgrade() => new("Upgrade", active: false)
    {
        new Particles("effects/chevron")
        {
            // The last arrow is born at 0.2 seconds and gone at 0.7, before the lifeTime of 0.9
            // below; a lifeTime under 0.7 would cut it off.
            Loop = false, Duration = 0.4f, Bursts = [new(0, 1), new(0.1f, 1), new(0.2f, 1)], From = Emitter.Cone(1), Speed = 330,
            Lifetime = 0.5f, Size = (64, 72), InWorld = false, Look = light, Order = 9, Colors = Fading(Ice, Cyan, 0.9f),
        },
        new AudioSource { Clip = "Power Up", PlayOnEnabled = true, Volume = 0.7f },
        new WKAutoDisable { lifeTime = 0.9f },
    };

    /// <summary>Rays that turn behind a ship of the third evolve level.</summary>
    public static SceneObject Shine()
    {
        var rays = new Particles("engine/flare")
        {
            PlayOnEnable = false, Rate = 3, From = Emitter.Circle(), Speed = 0, Lifetime = (1.2f, 1.8f),
            Size = (190, 300), Angle = (0, 360), Spin = (-40, 40), InWorld = false, Look = light, Order = -3,
            Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.4f, 0.5f), (1, 0)),
        };
        // The rays do not start by themselves, so WKEvolveL3Shine gets the reference to them.
        return new("Shine") { rays, new WKEvolveL3Shine { ps = rays } };
    }

    /// <summary>Sparkles round a ship's best skin.</summary>
    public static SceneObject Sparkle() => new("Sparkle", active: false)
    {
        new Particles("engine/flare")
        {
            // Size, not colour, brings a sparkle in and out: it grows from nothing to full at 0.4
            // of its life and shrinks back, so no fading gradient is set.
            Rate = 5, From = Emitter.Circle(70), Lifetime = (0.5f, 0.9f), Speed = 0, Size = (14, 34),
            Sizes = new() { { 0, 0 }, { 0.4f, 1 }, { 1, 0 } }, InWorld = false, Look = light, Order = 6, StartColor = Ice,
        },
    };

    /// <summary>A wave of cold or heat from an elemental shield.</summary>
    public static Particles Pulse(bool cold) => Burst(1100, cold ? Color.Hex("#8FD8FF") : Color.Hex("#FF8A2A"), cold ? "engine/star" : "engine/spark", 40);

    /// <summary>Two ships have become one, or one two. Shots end in the flash; one squad lives on that.</summary>
    public static SceneObject Merge()
    {
        const float Size = 360;
        var merge = Burst(Size, Cyan, "engine/spark", 34);
        // Group has turned self-start off for all parts. It is turned on again here because this
        // effect is set off by activating its object, without a play call.
        merge.PlayOnEnable = true;
        var host = merge.Host;
        foreach (var part in host.AllInChildren<Particles>(inactive: true))
            part.PlayOnEnable = true;
        host.SetActive(false);
        // One second outlasts the splinters, which are gone after at most 0.8: 0.1 of emission and
        // 0.7 of life. It also bounds the guard, which hangs on the same host with half the
        // picture's size as its radius, 180 units.
        host.Add(new WKAutoDisable { lifeTime = 1 });
        host.Add(new SceneObject("Guard", Layers.Breaker, tag: "shield") { new CircleCollider(Size / 2) });
        return host;
    }

    public static Particles Electric() => Burst(170, Color.Hex("#B09CFF"), "engine/bolt", 7);

    /// <summary>Light gathers on the ship.</summary>
    public static SceneObject Arming() => new("Arming", active: false)
    {
        new Particles("engine/ring")
        {
            // Sizes run backwards, from 260 units to 39 within 0.4 seconds, which makes the light
            // gather.
            Loop = false, Duration = 0.4f, Rate = 8, From = Emitter.Circle(), Speed = 0, Lifetime = 0.4f, Size = 260,
            Sizes = new() { { 0, 1 }, { 1, 0.15f } }, InWorld = false, Look = light, Order = 9, Colors = Fading(Color.White, Cyan, 0.8f),
        },
    };

    /// <summary>
    /// Turning the object on plays it. Unlike Upgrade and Merge it has no WKAutoDisable, so turning
    /// it off is left to the holder.
    /// </summary>
    public static SceneObject Blast()
    {
        var blast = new SceneObject("Emp", active: false)
        {
            new Particles("engine/ring")
            {
                Loop = false, Duration = 0.3f, Bursts = [new(0, 1), new(0.1f, 1), new(0.2f, 1)], From = Emitter.Circle(),
                Speed = 0, Lifetime = 0.8f, Size = 1500, Sizes = new() { { 0, 0.05f }, { 1, 1 } }, InWorld = false,
                Look = light, Order = 9, Colors = Fading(Color.Hex("#E6D4FF"), Color.Hex("#8F74FF"), 0.9f),
            },
            new SceneObject("Arcs")
            {
                new Particles("engine/bolt")
                {
                    Loop = false, Duration = 0.5f, Rate = 60, From = Emitter.Circle(260), Speed = 0, Lifetime = (0.06f, 0.14f), Size = (90, 200),
                    Angle = (0, 360), InWorld = false, Look = light, Order = 10, Colors = Fading(Ice, Color.Hex("#B09CFF"), 1),
                },
            },
        };
        return blast;
    }

    /// <summary>
    /// The clips find the child Shape by name, and only it is scaled, faded and turned. Parts are
    /// its siblings, so texts and the second bubble keep their size. For a size of 210 the picture
    /// opens at 73.5, overshoots to 226.8 after 0.18 seconds and settles at 210, where Hold takes
    /// over and breathes by 4 percent.
    /// </summary>
    static SceneObject Shield(string name, string picture, float size, float turn, params SceneObject[] parts)
    {
        var shape = new SceneObject("Shape") { new SpriteRenderer(picture) { Size = new(size, size), Order = 8, Look = light } };
        return new(name, active: false)
        {
            shape, parts, new LastBlinks(),
            new Animator
            {
                new Clip("Open", 0.28f).Scale("Shape", (0, 0.35f), (0.18f, 1.08f), (0.28f, 1)).Fade("Shape", (0, 0), (0.15f, 1)).Next("Hold"),
                new Clip("Hold", 2.4f, loop: true).Scale("Shape", (0, 1), (1.2f, 1.04f), (2.4f, 1)).Turn("Shape", (0, 0), (2.4f, turn)).With(Ease.Linear),
            },
        };
    }

    public static SceneObject CountDown()
    {
        var text = new Label("", 20, Ice) { Outline = 2, Order = ShipModel.TextOrder };
        var host = text.Host;
        host.Transform.LocalPosition = new(0, -114);
        host.Add(new DownTimeShield());
        return host;
    }

    /// <summary>One picture that stays as long as the effect plays; each one melts into the next.</summary>
    static Particles Steady(string picture, float size, Color tint, params Particles[] more) => Group("Shield", [
        new Particles(picture)
        {
            // A new picture is born every 0.8 seconds and lives for 1, so two overlap for 0.2. In
            // that time the old one fades out as the new one fades in: at 0.9 both stand at half.
            // Change Duration, Lifetime and the fade points together, or the shield flickers.
            Duration = 0.8f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 1,
            Size = size, InWorld = false, Look = light, Order = 8, StartColor = tint,
            Sizes = new() { { 0, 0.98f }, { 0.5f, 1.03f }, { 1, 0.98f } },
            Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.2f, 1), (0.8f, 1), (1, 0)),
        }, .. more]);

    /// <summary>
    /// An extra part for Steady that starts and stops with the group. A rate of 12 keeps about ten
    /// specks alive, since they live 0.85 seconds on average.
    /// </summary>
    static Particles Spray(string picture, Color color, float rate, Between size) => new(picture)
    {
        Rate = rate, From = Emitter.Circle(90, 0.9f), Lifetime = (0.6f, 1.1f), Speed = (6, 26), Size = size,
        Angle = (0, 360), Spin = (-90, 90), InWorld = false, Look = light, Order = 9, Colors = Fading(color, color, 0.8f),
    };

    /// <summary>
    /// Lengths and speeds scale with size. For 240 the splinters start within 72 units, are 9.6 to
    /// 24 big and set off at 96 to 288 before the drag. They leave InWorld at its default, while
    /// ring and glow set it to false.
    /// </summary>
    static Particles Burst(float size, Color color, string splinter, int count)
    {
        Particles Once(Particles part)
        {
            (part.Loop, part.Look) = (false, light);
            return part;
        }
        return Group("Burst",
            Once(new("engine/ring")
            {
                Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.45f, Size = size,
                Sizes = new() { { 0, 0.3f }, { 1, 1 } }, InWorld = false, Order = 9, Colors = Fading(Ice, color, 0.9f),
            }),
            Once(new("engine/glow")
            {
                Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.3f,
                Size = size * 0.9f, InWorld = false, Order = 8, Colors = Fading(Color.White, color, 0.7f),
            }),
            Once(new(splinter)
            {
                Duration = 0.1f, Bursts = [new(count)], From = Emitter.Circle(size * 0.3f, 0.8f), Lifetime = (0.35f, 0.7f), Speed = (size * 0.4f, size * 1.2f),
                Drag = 3, Size = (size * 0.04f, size * 0.1f), Angle = (0, 360), Spin = (-300, 300), Order = 10, Colors = Fading(Ice, color, 1),
            }));
    }

    /// <summary>Effects that are played and stopped by the first.</summary>
    static Particles Group(string name, params Particles[] parts)
    {
        // At least one part is needed: with an empty list this index throws.
        var first = parts[0];
        var host = new SceneObject(name) { first };
        foreach (var part in parts)
        {
            // Overwrites what the part was built with. Otherwise a part could start when its
            // object is enabled and not when the leading one is played.
            part.PlayOnEnable = false;
            if (part != first)
                host.Add(new SceneObject("Part") { part });
        }
        return first;
    }

    /// <summary>
    /// Rises to alpha in the first 12 percent of life, sinks to 70 percent of it at 0.6 and ends at
    /// nothing. An alpha of 0.9 thus gives 0, 0.9, 0.63 and 0. The rise keeps particles from
    /// popping in.
    /// </summary>
    static Gradient Fading(Color from, Color to, float alpha) => new Gradient(from, to).Fade((0, 0), (0.12f, alpha), (0.6f, alpha * 0.7f), (1, 0));
}
