/*
 * Builds the short signs of battle in code, one object tree for each template path. Most go
 * through Passing, which puts an EffectRelease on the root and hangs the particles from One, Cut,
 * Sparks and Chevrons below it by way of Part. Part sets Loop, Duration and Order, so those four
 * helpers leave them alone. Injected, ExpertItem and PowerSaver are put together by hand, because
 * a bomb component or an animator has to hold some of their pieces.
 */
namespace Torvane;

/// <summary>
/// Small signs that something special has happened to an enemy or to the ship. They speak without words, in the colours of the player's side.
/// </summary>
static class BattleEffectTemplates
{
    /// <summary>
    /// Above the 20 to 26 that ExplosionTemplates uses, so that a sign is not lost behind a blast.
    /// </summary>
    const int Order = 30;

    static readonly Look light = new() { Additive = 1 };

    static Color Ice => Color.Hex("#E6FCFF");

    static Color Cyan => Color.Hex("#3FC8FF");

    static Color Red => Color.Hex("#FF4A5C");

    /// <summary>Two cuts across the target.</summary>
    [Template("Pools/FxCrit")]
    static SceneObject Crit() => Passing("FxCrit", 0.6f,
        Cut(35, 1.7f), Cut(-50, 1.3f), One("engine/flare", 1.5f, 0.28f, 0.5f), Sparks(9, 3.4f));

    /// <summary>A sight closes on the target.</summary>
    [Template("Pools/FxHeadshot")]
    static SceneObject Headshot() => Passing("FxHeadshot", 0.7f,
        One("effects/sight", 1, 0.5f, 2, Red, Color.Hex("#FFE0D8")), One("engine/flare", 1.3f, 0.2f, 0.4f), Sparks(7, 2.6f));

    /// <summary>
    /// The spread of 24, against the 180 that Sparks takes by default, gathers the sparks into a
    /// narrow jet.
    /// </summary>
    [Template("Pools/FxShieldPierce")]
    static SceneObject Pierce() => Passing("FxShieldPierce", 0.6f,
        Cut(0, 2), One("engine/ring", 1.3f, 0.3f, 0.25f), Sparks(12, 3.8f, spread: 24));

    /// <summary>The ship was not where the bullet went.</summary>
    [Template("Pools/FxEvade")]
    static SceneObject Evade() => Passing("FxEvade", 0.7f,
        Chevrons(90), Chevrons(-90), One("engine/ring", 1.1f, 0.35f, 0.6f));

    /// <summary>
    /// Cut and Sparks take a colour only for the end of their gradient, so these strokes still
    /// begin in Ice and redden as they fade.
    /// </summary>
    [Template("Pools/FxRupture")]
    static SceneObject Rupture() => Passing("FxRupture", 0.7f,
        Cut(15, 1.8f, Red), Cut(-22, 1.4f, Red), Sparks(12, 2.4f, color: Color.Hex("#FF8A9A")));

    /// <summary>Somebody is about to appear here.</summary>
    [Template("Pools/FxNotiTele")]
    static SceneObject Warning()
    {
        // The picture does not come from One, since it has to pulse between 0.95 and 1.1 of its
        // size and stay opaque until 0.85 of its life. The ring starts at 4 times its size of 0.5,
        // so at 2, and closes to 0.5 within 0.9 seconds.
        var sign = Passing("FxNotiTele", 1.4f,
            new Particles("effects/warning")
            {
                Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 1, Size = 1.2f,
                Sizes = new() { { 0, 0.5f }, { 0.15f, 1.1f }, { 0.3f, 0.95f }, { 0.5f, 1.08f }, { 0.7f, 0.95f }, { 1, 1.05f } },
                Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.1f, 1), (0.85f, 1), (1, 0)),
            },
            One("engine/ring", 0.5f, 0.9f, 4, Red, Red));
        // A bare circle with no bullet component: it can be told from a real bullet on the same
        // layer only by its tag.
        sign.Add(new SceneObject("Seen", Layers.EnemyBullet, tag: Warnings.Tag) { new CircleCollider(0.5f) });
        return sign;
    }

    /// <summary>What ship 7 has put into an enemy goes off, and hurts its neighbours.</summary>
    [Template("Pools/FxBull6InjExp")]
    static SceneObject Injected()
    {
        var area = new SceneObject("Area", Layers.PlayerBullet, tag: "bull");
        // One blast may touch several neighbours, so a hit must not use the bullet up, nor may one
        // enemy be hit twice.
        var bullet = new BulletController
        {
            hasSpriteRenderer = false, destroyedOnHit = false, destroyOffScreen = false, reHitSameTarget = false, damageType = DamageType.Explosion,
        };
        // Starts switched off, and is handed to WKBombExplosion as col together with the times for
        // its growth (0.12) and its life (0.2).
        var circle = new CircleCollider(1.3f) { On = false };
        area.Add(bullet);
        area.Add(circle);
        // Sits on the root and is handed over as psExplosion, so it does not pass through Part,
        // and its Order, Loop and PlayOnEnable are set here.
        var flash = One("engine/glow", 3.2f, 0.3f, 0.5f);
        flash.Order = Order;
        flash.Loop = flash.PlayOnEnable = false;
        return new("FxBull6InjExp")
        {
            flash,
            Part(One("engine/ring", 2.8f, 0.4f, 0.2f)),
            Part(Sparks(16, 5)),
            area,
            new WKBombExplosion
            {
                col = circle, bulletCtrl = bullet, psExplosion = flash, colLifeTime = 0.2f, colExpandTime = 0.12f, lifeTime = 0.8f, acExp = "Explosion 2",
            },
        };
    }

    /// <summary>An expert item has worked: its picture, in a ring of light.</summary>
    [Template("Pools/FxEIPopUp")]
    static SceneObject ExpertItem()
    {
        // White from end to end leaves the picture its own colours, and only the fade changes. It
        // lies one step above the ring, which would otherwise shine over it.
        var icon = new Particles("engine/flare")
        {
            Loop = false, PlayOnEnable = false, Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 1, Size = 0.7f,
            InWorld = false, Order = Order + 1, Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.1f, 1), (0.8f, 1), (1, 0)),
        };
        var ring = One("engine/ring", 1.3f, 0.5f, 0.3f);
        (ring.Loop, ring.PlayOnEnable, ring.Order) = (false, false, Order);
        var popUp = new WKEIPopUpFx { psIcon = icon };
        // Neither particle plays on enabling, so nothing is seen until the Show clip restarts both
        // at its first moment. Show lasts 1 second, as long as the icon lives, and then goes back
        // to the empty Wait.
        popUp.anim = new() { new Clip("Wait", 1), new Clip("Show", 1).At(0, (WKEIPopUpFx _) => { icon.Restart(); ring.Restart(); }).Next("Wait") };
        return new("FxEIPopUp") { popUp, popUp.anim, new SceneObject("Icon") { icon }, new SceneObject("Ring") { ring } };
    }

    /// <summary>The ship keeps the power that it would have lost.</summary>
    [Template("Pools/FxPowerSaver")]
    static SceneObject PowerSaver() => new("FxPowerSaver")
    {
        new SceneObject("Sign") { new SpriteRenderer("effects/chevron") { Size = new(0.8f), Color = Cyan, Alpha = 0, Order = Order, Look = light } },
        new Animator
        {
            new Clip("Rest", 1),
            new Clip("PowerSaver", 1.1f).Move("Sign", (0, 0, 0), (1.1f, 0, 1.4f)).Scale("Sign", (0, 0.3f), (0.2f, 1.2f), (1.1f, 0.9f))
                .Fade("Sign", (0, 0), (0.15f, 1), (0.7f, 0.9f), (1.1f, 0)).Next("Rest"),
        },
    };

    /// <summary>
    /// A single still picture. A from below 1 makes it grow and one above 1 makes it close in: 0.5
    /// passes through 0.9 at 0.4 of its life, while 2 passes through 1.2, and both end at 1.
    /// </summary>
    static Particles One(string picture, float size, float life, float from, Color? start = null, Color? end = null) => new(picture)
    {
        Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = life, Size = size, Look = light,
        Sizes = new() { { 0, from }, { 0.4f, 1 - (1 - from) * 0.2f }, { 1, 1 } },
        Colors = new Gradient(start ?? Ice, end ?? Cyan).Fade((0, 1), (0.5f, 0.8f), (1, 0)),
    };

    static Particles Cut(float angle, float length, Color? color = null) => new("effects/slash")
    {
        Bursts = [new(1)], From = Emitter.Circle(), Speed = 0, Lifetime = 0.3f, Size = length, Angle = angle, Look = light,
        Sizes = new() { { 0, 0.3f }, { 0.3f, 1 }, { 1, 1.15f } }, Colors = new Gradient(Ice, color ?? Cyan).Fade((0, 1), (0.4f, 1), (1, 0)),
    };

    static Particles Sparks(int count, float speed, float spread = 180, Color? color = null) => new("engine/spark")
    {
        Bursts = [new(count)], From = Emitter.Cone(spread), Lifetime = (0.2f, 0.45f),
        Speed = (speed * 0.5f, speed), Drag = 4, Size = (0.08f, 0.15f), Stretch = 0.06f,
        FaceWay = true, Look = light, Colors = new Gradient(Ice, color ?? Cyan).Fade((0, 1), (1, 0)),
    };

    /// <summary>
    /// Three arrows, 0.05 seconds apart, start almost at rest and are carried off by sideways
    /// gravity. The sign of way chooses the side: 90 gives -16 and so left, -90 gives 16 and so
    /// right.
    /// </summary>
    static Particles Chevrons(float way) => new("effects/chevron")
    {
        Bursts = [new(0, 1), new(0.05f, 1), new(0.1f, 1)], From = Emitter.Box(0.01f, 0.01f),
        Lifetime = 0.38f, Speed = 0.01f, Gravity = new(way > 0 ? -16 : 16, 0), Size = 0.42f, Angle = way,
        Look = light, Colors = new Gradient(Ice, Cyan).Fade((0, 0.9f), (1, 0)),
    };

    /// <summary>
    /// Overwrites Loop, Duration and Order, so a value set earlier is lost. The duration of 0.2 has
    /// to cover the last burst, which for Chevrons comes at 0.1.
    /// </summary>
    static SceneObject Part(Particles particles)
    {
        particles.Loop = false;
        particles.Duration = 0.2f;
        particles.Order = Order;
        return new("Part") { particles };
    }

    /// <summary>
    /// The seconds must outlast the slowest particle, counting its burst time: Evade gives 0.7, and
    /// its last chevrons end at 0.1 + 0.38 = 0.48.
    /// </summary>
    static SceneObject Passing(string name, float seconds, params Particles[] parts)
    {
        var effect = new SceneObject(name) { new EffectRelease { time = seconds } };
        foreach (var part in parts)
            effect.Add(Part(part));
        return effect;
    }
}
