/*
 * Builds the blasts of battle as layers of particles. Blast makes the common one, a glow on the
 * root with wave, fire, sparks, smoke and debris below it, all scaled from one number. OneShot
 * silences those layers and hands the glow to a WKOneShotExplosion, while Large leaves them as
 * they are and adds an EffectRelease. Bomb, Muzzle and ShieldDisrupt choose their own layers but
 * share the helpers and the drawing orders counted up from Order.
 */
namespace Torvane;

/// <summary>
/// What is left of an enemy for a moment: a flash, fire, a wave, sparks, smoke and pieces of its hull. All lie below the enemies' bullets,
/// for no blast may hide what can kill.
/// </summary>
static class ExplosionTemplates
{
    /// <summary>
    /// The layers here reach from 20 for smoke to 26 for the muzzle flash. Whoever raises this
    /// number or adds a higher step must keep the highest below the enemies' bullets.
    /// </summary>
    const int Order = 20;

    /// <summary>
    /// Fire adds only about a third of its light, so that many puffs on top of each other keep
    /// their orange instead of burning out to white. Smoke and debris use neither look, as dark
    /// colours that are added would hardly show.
    /// </summary>
    static readonly Look light = new() { Additive = 1 }, fire = new() { Additive = 0.35f };

    /// <summary>
    /// Keys run from 0 to 1 over a particle's life, and Fade gives the opacity. The smoke in
    /// drifting starts unseen and is thickest at a quarter of its life, which at size 1 is 0.18 to
    /// 0.3 seconds after the flash, when the fire is already dying.
    /// </summary>
    static readonly Gradient
        flashing = new Gradient { { 0, Color.White }, { 0.3f, Color.Hex("#FFC46A") }, { 1, Color.Hex("#FF3A5A") } }.Fade((0, 1), (0.3f, 0.7f), (1, 0)),
        burning = new Gradient
        {
            { 0, Color.Hex("#FFF0C0") }, { 0.15f, Color.Hex("#FFB43A") }, { 0.45f, Color.Hex("#FF5A1E") }, { 0.75f, Color.Hex("#C81E4A") },
            { 1, Color.Hex("#4A1040") },
        }.Fade((0, 1), (0.55f, 0.85f), (1, 0)),
        cooling = new Gradient { { 0, Color.Hex("#FFF0C0") }, { 0.5f, Color.Hex("#FFB03A") }, { 1, Color.Hex("#FF3A5A") } }.Fade((0, 1), (0.6f, 0.9f), (1, 0)),
        spreading = new Gradient { { 0, Color.Hex("#FFC08A") }, { 1, Color.Hex("#FF2A7A") } }.Fade((0, 0.85f), (1, 0)),
        drifting = new Gradient { { 0, Color.Hex("#7A4A5E") }, { 1, Color.Hex("#2A2440") } }.Fade((0, 0), (0.25f, 0.55f), (1, 0));

    /// <summary>Pieces of a hull, in its paint but without its shine, which would make them pass for bullets.</summary>
    internal static readonly Gradient tumbling = new Gradient(Color.Hex("#907C98"), Color.Hex("#52405E")).Fade((0, 1), (0.65f, 1), (1, 0));

    /// <summary>An ordinary enemy.</summary>
    [Template("OneShotExplosions/Explosion")]
    static SceneObject Small() => OneShot("Explosion", 1);

    /// <summary>A rock, a bomber, a big enemy.</summary>
    [Template("OneShotExplosions/ExplosionBig")]
    static SceneObject Medium() => OneShot("ExplosionBig", 1.7f);

    /// <summary>
    /// OneShot's blast at size 2.2, and the one template here that sets a castExpRadius.
    /// </summary>
    [Template("OneShotExplosions/ExplosionPowder")]
    static SceneObject Powder()
    {
        var blast = OneShot("ExplosionPowder", 2.2f);
        // Get finds the component because OneShot has put it on the root; a blast straight from
        // Blast has none.
        blast.Get<WKOneShotExplosion>().castExpRadius = 1.5f;
        return blast;
    }

    /// <summary>A ship with a name: mini bosses, and parts of bosses.</summary>
    [Template("Pools/EffDie")]
    static SceneObject Large()
    {
        // Taken from Blast and not from OneShot, so the particles are not silenced. The slowest
        // smoke lives 1.2 * sqrt(2.6), about 1.93 seconds, which just fits into the 2 seconds of
        // EffectRelease. A size above about 2.7 needs a longer time.
        var blast = Blast("EffDie", 2.6f);
        blast.Add(new EffectRelease { time = 2 });
        blast.Add(new WKImpactEffect { iType = ImpactType.DeadExplosion });
        return blast;
    }

    /// <summary>
    /// The player's bomb: the field goes white, and a wave runs from the ship to its ends, with fire behind it. One more would make the picture flash
    /// faster than some eyes can bear. The blasts that follow are the enemies'.
    /// </summary>
    [Template("Pools/BombBlast")]
    static SceneObject Bomb()
    {
        // Shared by the heart, the wave and the sparks, so that they cool from white to blue in
        // step.
        var cold = new Gradient { { 0, Color.White }, { 0.35f, Color.Hex("#9CF6FF") }, { 1, Color.Hex("#1F6CFF") } }.Fade((0, 1), (0.4f, 0.75f), (1, 0));
        // The fire wave starts 0.2 seconds late and is smaller, 20 against 26, so it stays behind
        // the cold one. It ends last, at 0.2 + 0.9 = 1.1 seconds, well within the 2 of
        // EffectRelease.
        return new("BombBlast")
        {
            new EffectRelease { time = 2 },
            Part("Light",
                One("engine/glow", 34, 0.45f, new Gradient(Color.White, Color.Hex("#5FDCFF")).Fade((0, 1), (0.25f, 0.55f), (1, 0)), light, 0.8f, Order + 5)),
            Part("Heart", One("engine/glow", 7, 0.6f, cold, light, 0.3f, Order + 4)),
            Part("Wave", One("effects/shock", 26, 0.75f, cold, light, 0.03f, Order + 4)),
            Late(Part("Fire wave", One("engine/ring", 20, 0.9f, spreading, light, 0.03f, Order + 3)), 0.2f, default),
            Part("Sparks", new Particles("engine/spark")
            {
                Bursts = [new(0, 70, 80)], From = Emitter.Circle(0.4f), Lifetime = (0.5f, 0.95f),
                Speed = (7, 20), Drag = 1.6f, Size = (0.14f, 0.3f), Stretch = 0.07f,
                FaceWay = true, Colors = cold, Look = light, Order = Order + 5,
            }),
        };
    }

    /// <summary>Where an enemy has just fired: nobody overlooks a bullet that begins with a flash.</summary>
    [Template("OneShotExplosions/EnemyMuzzle")]
    static SceneObject Muzzle()
    {
        // The same particles are put on the object and given to WKOneShotExplosion as psExp; being
        // quiet, they do not play on enabling.
        var flash = Quiet(One("engine/flare", 1.1f, 0.16f, new Gradient(Color.White, Color.Hex("#FF3C9A")).Fade((0, 1), (1, 0)), light, 0.5f, Order + 6));
        return new("EnemyMuzzle") { flash, new WKOneShotExplosion { psExp = flash } };
    }

    /// <summary>An enemy's shield breaks down.</summary>
    [Template("WK/FxEnemyShieldDisrupt")]
    static SceneObject ShieldDisrupt() => new("FxEnemyShieldDisrupt")
    {
        Quiet(One("engine/ring", 1.7f, 0.35f, new Gradient(Color.Hex("#FFD0F4"), Color.Hex("#C04AFF")).Fade((0, 1), (1, 0)), light, 0.5f, Order)),
        new SceneObject("Splinters")
        {
            Quiet(new Particles("engine/beam")
            {
                Loop = false, Duration = 0.1f, Bursts = [new(0, 9, 12)], From = Emitter.Circle(0.5f, 1), Lifetime = (0.25f, 0.45f), Speed = (1, 2.6f), Drag = 3,
                Size = (0.16f, 0.34f), Angle = (0, 360), Spin = (-400, 400),
                Colors = new Gradient(Color.Hex("#FFE6FA"), Color.Hex("#B04AFF")).Fade((0, 1), (1, 0)), Look = light, Order = Order + 1,
            }),
        },
    };

    /// <summary>
    /// Each layer is silenced, not just the first, or the others would go off as soon as the object
    /// is enabled.
    /// </summary>
    static SceneObject OneShot(string name, float size)
    {
        var blast = Blast(name, size);
        var parts = blast.AllInChildren<Particles>(inactive: true);
        parts.ForEach(part => Quiet(part));
        // Relies on the glow coming first in the list: Blast puts it on the root, ahead of the
        // children.
        blast.Add(new WKOneShotExplosion { psExp = parts[0], rndRotation = new(0, 360) });
        return blast;
    }

    /// <param name="size">1 suits an ordinary enemy.</param>
    internal static SceneObject Blast(string name, float size)
    {
        // Reach grows with size, but numbers, and most lifetimes, only with its root, so that a
        // big blast does not become crowded or slow. At 2.6 the root is 1.61, and the fire has 18
        // to 23 puffs in place of 11 to 14. Size must be positive, and below about 0.3 ranges such
        // as the debris' lifetime (0.55 to much) would turn upside down.
        var much = MathF.Sqrt(size);
        int Many(float count) => (int)MathF.Round(count * much);
        // The glow must stay first and on the root itself, since OneShot takes it for psExp. The
        // layers' orders go smoke, fire, wave and debris, flash, sparks.
        return new(name)
        {
            One("engine/glow", 2.7f * size, 0.26f + 0.06f * size, flashing, light, 0.55f, Order + 3),
            Part("Wave", One("effects/shock", 2.5f * size, 0.3f + 0.07f * size, spreading, light, 0.12f, Order + 2)),
            Part("Fire", new Particles("engine/smoke")
            {
                Bursts = [new(0, Many(11), Many(14))], From = Emitter.Circle(0.22f * size),
                Lifetime = (0.26f * much, 0.6f * much), Speed = (0.4f * size, 2.2f * size), Drag = 3,
                Size = (0.34f * size, 0.7f * size), Sizes = new() { { 0, 0.5f }, { 0.25f, 1 }, { 1, 0.6f } },
                Angle = (0, 360), Spin = (-70, 70), Colors = burning, Look = fire, Order = Order + 1,
            }),
            Part("Sparks", new Particles("engine/spark")
            {
                Bursts = [new(0, Many(12), Many(16))], From = Emitter.Circle(0.1f * size),
                Lifetime = (0.25f, 0.5f * much), Speed = (2.6f * much, 6.4f * much), Drag = 3.6f,
                Size = (0.09f, 0.17f * much), Stretch = 0.07f, FaceWay = true, Colors = cooling, Look = light, Order = Order + 4,
            }),
            Part("Smoke", new Particles("engine/smoke")
            {
                Bursts = [new(0, Many(4), Many(6))], From = Emitter.Circle(0.3f * size),
                Lifetime = (0.7f * much, 1.2f * much), Speed = (0.1f, 0.5f * size), Drag = 1, Gravity = new(0, 0.2f),
                Size = (0.7f * size, 1.15f * size), Sizes = new() { { 0, 0.5f }, { 1, 1.25f } },
                Angle = (0, 360), Spin = (-40, 40), Colors = drifting, Order = Order,
            }),
            Part("Debris", new Particles("enemies/shard")
            {
                Bursts = [new(0, Many(5), Many(7))], From = Emitter.Circle(0.15f * size), Lifetime = (0.55f, 1 * much),
                Speed = (1.2f * much, 3.6f * much), Drag = 1.8f, Gravity = new(0, -1.6f),
                Size = (0.1f * much, 0.26f * much), Angle = (0, 360), Spin = (-540, 540), Colors = tumbling, Order = Order + 2,
            }),
        };
    }

    /// <summary>
    /// Leaves Order to the caller. The duration of 0.1 is enough because the bursts here all come
    /// at 0; a later burst would need more.
    /// </summary>
    static SceneObject Part(string name, Particles particles)
    {
        particles.Loop = false;
        particles.Duration = 0.1f;
        return new(name) { particles };
    }

    /// <param name="from">The part of its size that it starts with.</param>
    static Particles One(string picture, float size, float life, Gradient colors, Look look, float from, int order) => new(picture)
    {
        Loop = false, Duration = 0.1f, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = life, Size = size, Angle = (0, 360),
        Sizes = new() { { 0, from }, { 0.35f, 1 - (1 - from) * 0.25f }, { 1, 1 } }, Colors = colors, Look = look, Order = order,
    };

    /// <summary>
    /// Moves the blast within its parent and holds back all its particles by the same delay, so the
    /// layers keep their timing among themselves. A delay set before is replaced, not added to.
    /// </summary>
    static SceneObject Late(SceneObject blast, float delay, Vector2 at)
    {
        blast.Transform.LocalPosition = at;
        foreach (var part in blast.AllInChildren<Particles>(inactive: true))
            part.Delay = delay;
        return blast;
    }

    /// <summary>Waits to be told.</summary>
    static Particles Quiet(Particles particles)
    {
        particles.PlayOnEnable = false;
        // The same particles, not a copy: callers can wrap them in place, or ignore the result as
        // OneShot does.
        return particles;
    }
}
