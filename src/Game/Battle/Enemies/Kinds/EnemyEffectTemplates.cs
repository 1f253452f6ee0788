/*
 * Builds pooled particle effects of two sorts. Those for a status go through Follower, which puts
 * a WKEffectAttacher over their particle systems and sets one drawing order for them. Those for a
 * single moment go through Passing, which adds a WKAutoDespawn with a fixed lifetime. The pressing
 * of a boss uses both, and the ticking bomb neither. Most colours come from Fading, so that
 * particles appear and vanish softly.
 */
namespace Torvane;

/// <summary>What is seen on an enemy while a status lasts, and where one comes or goes by other ways than flying.</summary>
static class EnemyEffectTemplates
{
    /// <summary>
    /// One look shared by the glowing particle systems; changing it changes them all.
    /// </summary>
    static readonly Look light = new() { Additive = 1 };

    static Color Blue => Color.Hex("#8FD8FF");

    static Color Red => Color.Hex("#FF4A5C");

    static Color Violet => Color.Hex("#C08CFF");

    /// <summary>
    /// Drops start without speed, and gravity alone pulls them down.
    /// </summary>
    [Template("Pools/EnemyWetEffect")]
    static SceneObject Wet() => Follower("EnemyWetEffect",
        new Particles("engine/star")
        {
            Rate = 14, From = Emitter.Box(0.8f, 0.5f), Lifetime = (0.5f, 0.8f), Speed = 0, Gravity = new(0, -2.4f),
            Size = (0.07f, 0.13f), Stretch = 0.05f, StartColor = Blue, Colors = Fading(Blue),
        });

    /// <summary>
    /// Two layers: small flakes that turn as they sink, and a wide, faint glow behind them, at 0.3
    /// of full strength.
    /// </summary>
    [Template("Pools/EnemyChilledEffect")]
    static SceneObject Chilled() => Follower("EnemyChilledEffect",
        new Particles("engine/flare")
        {
            Rate = 12, From = Emitter.Circle(0.5f), Lifetime = (0.6f, 1.1f), Speed = (0.1f, 0.3f), Gravity = new(0, -0.5f),
            Size = (0.1f, 0.24f), Angle = (0, 90), Spin = (-60, 60), Colors = Fading(Color.Hex("#DDF3FF")),
        },
        new Particles("engine/glow")
        {
            Rate = 5, From = Emitter.Circle(0.25f), Lifetime = 0.8f, Speed = 0.05f, Size = 1.1f, Colors = Fading(Blue, 0.3f), Look = light,
        });

    /// <summary>
    /// Flames shrink to a fifth of their size as they rise and go from yellow to red. At a rate of
    /// 44 and lives of 0.35 to 0.6, about 20 burn at once.
    /// </summary>
    [Template("Pools/EnemyBurnedEffect")]
    static SceneObject Burned() => Follower("EnemyBurnedEffect",
        new Particles("engine/glow")
        {
            Rate = 44, From = Emitter.Box(0.75f, 0.3f, 10), Lifetime = (0.35f, 0.6f), Speed = (0.8f, 1.6f), Size = (0.5f, 0.75f),
            Sizes = new() { { 0, 1 }, { 1, 0.2f } }, Look = light,
            Colors = new Gradient { { 0, Color.Hex("#FFE9A0") }, { 0.4f, Color.Hex("#FF8A2A") }, { 1, Color.Hex("#E0261E") } }.Fade((0, 0.9f), (1, 0))
        },
        new Particles("engine/spark")
        {
            Rate = 8, From = Emitter.Box(0.6f, 0.2f, 25), Lifetime = (0.4f, 0.8f), Speed = (1, 2), Size = (0.06f, 0.12f), Colors = Fading(Color.Hex("#FFD27A")),
        });

    /// <summary>
    /// Long streaks at random angles flash for 0.22, while sparks fly out and are slowed by drag.
    /// </summary>
    [Template("Pools/EnemyRupturedEffect")]
    static SceneObject Ruptured() => Follower("EnemyRupturedEffect",
        new Particles("engine/beam")
        {
            Rate = 9, From = Emitter.Circle(0.2f), Lifetime = 0.22f, Speed = 0.2f, Size = (0.5f, 0.9f), Angle = (0, 360), Colors = Fading(Red), Look = light,
        },
        new Particles("engine/spark")
        {
            Rate = 16, From = Emitter.Circle(0.2f), Lifetime = (0.25f, 0.5f), Speed = (1.4f, 2.6f),
            Drag = 2, Size = (0.07f, 0.14f), Colors = Fading(Color.Hex("#FF9AA6")),
        });

    /// <summary>
    /// The rings close inward, from 1.3 to about 0.2, and are strongest at 0.7 of their life, so
    /// they seem to gather in the enemy before they vanish.
    /// </summary>
    [Template("Pools/EnemyInjExpEffect")]
    static SceneObject Injected() => Follower("EnemyInjExpEffect",
        new Particles("engine/ring")
        {
            Rate = 2.2f, From = Emitter.Circle(), Lifetime = 0.7f, Speed = 0, Size = 1.3f, Sizes = new() { { 0, 1 }, { 1, 0.15f } },
            Colors = new Gradient { { 0, Color.Hex("#FFE27A") }, { 1, Red } }.Fade((0, 0), (0.7f, 0.9f), (1, 0)),
        },
        new Particles("engine/glow")
        {
            Rate = 6, From = Emitter.Circle(), Lifetime = 0.3f, Speed = 0, Size = (0.4f, 0.7f), Colors = Fading(Color.Hex("#FFC24A"), 0.7f), Look = light,
        });

    /// <summary>
    /// Bolts live for a tenth of a second or so; at a rate of 16 that leaves one or two in sight,
    /// which makes them flicker.
    /// </summary>
    [Template("Pools/EnemyEmpEffect")]
    static SceneObject Emp() => Follower("EnemyEmpEffect",
        new Particles("engine/bolt")
        {
            Rate = 16, From = Emitter.Circle(0.35f), Lifetime = (0.06f, 0.14f), Speed = 0,
            Size = (0.5f, 0.9f), Angle = (0, 360), Colors = Fading(Color.Hex("#E6D4FF")), Look = light,
        },
        new Particles("engine/glow")
        {
            Rate = 8, From = Emitter.Circle(0.1f), Lifetime = 0.25f, Speed = 0, Size = (0.8f, 1.2f), Colors = Fading(Violet, 0.35f), Look = light,
        });

    /// <summary>
    /// Slow smoke under quick sparks; the smoke stays at 0.55 strength so that the enemy can be
    /// seen through it.
    /// </summary>
    [Template("Pools/EnemyDoTEffect")]
    static SceneObject Hurting() => Follower("EnemyDoTEffect",
        new Particles("engine/smoke")
        {
            Rate = 9, From = Emitter.Box(0.6f, 0.3f, 15), Lifetime = (0.6f, 1), Speed = (0.3f, 0.7f),
            Size = (0.25f, 0.45f), Spin = (-40, 40), Colors = Fading(Violet, 0.55f),
        },
        new Particles("engine/spark")
        {
            Rate = 10, From = Emitter.Circle(0.3f), Lifetime = 0.4f, Speed = 0.6f, Size = 0.1f, Colors = Fading(Color.Hex("#FF8FE0")),
        });

    /// <summary>A hull that flies apart.</summary>
    [Template("Pools/EnemyBurst")]
    static SceneObject Burst() => Passing(new SceneObject("EnemyBurst")
    {
        new Particles("engine/glow")
        {
            // A single flash, whose life of 0.32 ends well before the shards do.
            Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.32f, Speed = 0, Size = 3.4f,
            Sizes = new() { { 0, 0.6f }, { 0.3f, 1 }, { 1, 0.8f } }, Look = light, Order = 20,
            Colors = new Gradient { { 0, Color.White }, { 0.35f, Color.Hex("#FFC24A") }, { 1, Color.Hex("#FF3D2A") } }.Fade((0, 1), (0.4f, 0.8f), (1, 0)),
        },
        new SceneObject("Shards")
        {
            new Particles("enemies/shard")
            {
                // Seven to ten shards at once. They live up to 0.9, the longest of all the parts,
                // so the lifetime of 1 given to Passing must stay above that.
                Loop = false, Bursts = [new(0, 7, 10)], From = Emitter.Circle(0.15f), Lifetime = (0.5f, 0.9f), Speed = (1.4f, 3.6f),
                Drag = 2.4f, Gravity = new(0, -1.2f), Size = (0.14f, 0.34f), Angle = (0, 360), Spin = (-500, 500),
                Colors = ExplosionTemplates.tumbling, Order = 21,
            },
            new Splinters(),
        },
        new SceneObject("Sparks")
        {
            new Particles("engine/spark")
            {
                // Sparks leave fast, up to 6.5, but a drag of 4 soon holds them back; they are
                // stretched and turned along their way.
                Loop = false, Bursts = [new(0, 12, 16)], From = Emitter.Circle(0.1f), Lifetime = (0.25f, 0.55f), Speed = (3, 6.5f), Drag = 4,
                Size = (0.1f, 0.2f), Stretch = 0.07f, FaceWay = true, Colors = Fading(Color.Hex("#FFE27A")), Look = light, Order = 22,
            },
        },
        new SceneObject("Wave")
        {
            new Particles("engine/ring")
            {
                // The ring opens from 0.15 of its size to the whole, about 0.3 to 2.1, and is
                // drawn beneath the flash.
                Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.35f, Speed = 0, Size = 2.1f,
                Sizes = new() { { 0, 0.15f }, { 1, 1 } }, Colors = Fading(Color.Hex("#FF9A6A"), 0.6f), Order = 19,
            },
        },
    }, 1);

    /// <summary>The blast of a bomber.</summary>
    [Template("Pools/FxEnemyBombDestroy")]
    static SceneObject BomberBlast() => Passing(new SceneObject("FxEnemyBombDestroy")
    {
        new Particles("engine/smoke")
        {
            // Smoke lives up to 0.9, within the 1.2 after which the effect despawns.
            Loop = false, Bursts = [new(14)], From = Emitter.Circle(0.3f), Lifetime = (0.5f, 0.9f), Speed = (0.8f, 2), Drag = 2.5f,
            Size = (0.6f, 1.1f), Spin = (-60, 60), Order = 18,
            Colors = new Gradient { { 0, Color.Hex("#FFC24A") }, { 0.3f, Color.Hex("#F0561E") }, { 1, Color.Hex("#3A1420") } }
                .Fade((0, 0.9f), (0.5f, 0.6f), (1, 0)),
        },
        new SceneObject("Waves")
        {
            new Particles("engine/ring")
            {
                // Two rings, the second 0.1 after the first, so the last is gone at 0.55.
                Loop = false, Bursts = [new(0, 1), new(0.1f, 1)], From = Emitter.Circle(), Lifetime = 0.45f, Speed = 0,
                Size = 3.2f, Sizes = new() { { 0, 0.1f }, { 1, 1 } }, Colors = Fading(Color.Hex("#FFC27A"), 0.8f), Order = 19,
            },
        },
    }, 1.2f);

    /// <summary>Hangs on an enemy that is about to burst, and quickens.</summary>
    [Template("WK/FxTickingTimeBomb")]
    static SceneObject Ticking() => new("FxTickingTimeBomb")
    {
        new Particles("engine/ring")
        {
            // Stays still until something plays it, and begins with one ring a second; a higher
            // Rate is what makes it quicken. With InWorld off, the rings move along with the enemy
            // that bears them.
            PlayOnEnable = false, Rate = 1, From = Emitter.Circle(), Lifetime = 0.35f, Speed = 0, Size = 1.2f,
            Sizes = new() { { 0, 0.2f }, { 1, 1 } }, Colors = Fading(Red), InWorld = false, Order = 12,
        },
    };

    /// <summary>A boss is pressed together.</summary>
    [Template("Pools/BossSmallerExplosion")]
    static SceneObject Shrunk() => Passing(Follower("BossSmallerExplosion",
        new Particles("engine/ring")
        {
            Loop = false, Bursts = [new(0, 1), new(0.1f, 1)], From = Emitter.Circle(), Lifetime = 0.45f, Speed = 0, Size = 5,
            Sizes = new() { { 0, 1 }, { 1, 0.1f } }, Colors = Fading(Violet),
        }), 1);

    /// <summary>An enemy vanishes, or appears out of nothing.</summary>
    [Template("Pools/FxEnemyTele")]
    static SceneObject Teleport() => Passing(new SceneObject("FxEnemyTele")
    {
        new Particles("engine/ring")
        {
            // The second ring starts at 0.12 and ends at 0.52, about half of the lifetime given to
            // Passing.
            Loop = false, Bursts = [new(0, 1), new(0.12f, 1)], From = Emitter.Circle(), Lifetime = 0.4f, Speed = 0,
            Size = 1.7f, Sizes = new() { { 0, 0.1f }, { 1, 1 } }, Colors = Fading(Color.Hex("#FFB0F0")), Order = 20,
        },
        new SceneObject("Sparks")
        {
            new Particles("engine/spark")
            {
                // These last the longest here, up to 0.6, so the effect has played out before it
                // despawns at 1.
                Loop = false, Bursts = [new(18)], From = Emitter.Circle(0.1f), Lifetime = (0.3f, 0.6f),
                Speed = (1.5f, 3.4f), Drag = 3, Size = (0.08f, 0.18f), Colors = Fading(Color.Hex("#FF8FE0")), Order = 21,
            },
        },
        new SceneObject("Flash")
        {
            new Particles("engine/glow")
            {
                // Drawn at 19, under the rings at 20 and the sparks at 21.
                Loop = false, Bursts = [new(1)], From = Emitter.Circle(), Lifetime = 0.3f, Speed = 0,
                Size = 1.9f, Colors = Fading(Color.Hex("#E68CFF"), 0.9f), Look = light, Order = 19,
            },
        },
    }, 1);

    /// <summary>
    /// The colour stays the same and only the alpha moves: from nothing to its peak at 0.15 of the
    /// life, then down to nothing. A particle that lives 0.8 is strongest at 0.12. A lower alpha
    /// lowers the peak and leaves the timing alone.
    /// </summary>
    static Gradient Fading(Color color, float alpha = 1) => new Gradient { { 0, color }, { 1, color } }.Fade((0, 0), (0.15f, alpha), (1, 0));

    static SceneObject Follower(string name, params Particles[] effects)
    {
        // The attacher gets the same particle systems that are hung below, so a new layer needs
        // only to be passed in as one more argument.
        var follower = new SceneObject(name) { new WKEffectAttacher { pss = effects, fadeOutDur = 0.5f } };
        foreach (var effect in effects)
        {
            // Overwrites whatever order the caller has set, so an Order given to a follower's
            // particles has no effect.
            effect.Order = 12;
            follower.Add(new SceneObject("Effect") { effect });
        }
        return follower;
    }

    /// <summary>Goes back to the pool by itself.</summary>
    static SceneObject Passing(SceneObject effect, float seconds)
    {
        // The seconds must outlast the last burst plus the longest particle life, or the effect is
        // cut off in sight. For two rings at 0 and 0.1 that live 0.45, anything over 0.55 will do.
        effect.Add(new WKAutoDespawn { lifeTime = seconds });
        return effect;
    }
}
