/*
 * Builds the columns, the burning field, the ray and the ring of shields. Ice and Flame differ
 * only in their component, colour and particles, and share Column for the rest. Rising makes the
 * upward particles for columns, field and ray, but leaves open where they come from, so each
 * caller sets From afterwards. Particles here do not play when their object is enabled; most are
 * handed to the weapon's component, as are lines, colliders and animators. What is handed over is
 * also placed in the object, and both must be the same instance.
 */
namespace Torvane;

/// <summary>What wings and expert items let loose on the field: columns of ice and fire, a burning field, a ray through everything.</summary>
static class FieldWeaponTemplates
{
    /// <summary>
    /// Half the height of a column, which runs from -7 to 7. The ray starts at its own origin and
    /// is twice this long, 14.
    /// </summary>
    const float Top = 7;

    static readonly Look light = new() { Additive = 1 };

    static readonly Color ice = Color.Hex("#BFF3FF"), blue = Color.Hex("#2F9CFF"), white = Color.Hex("#F2FDFF");

    /// <summary>
    /// The speed of 1.5 becomes an upward pull of 4.5 in Rising; the flames, with 7, get 21 and
    /// shoot up much faster.
    /// </summary>
    [Template("Pools/IceColumn")]
    static SceneObject Ice() => Column("IceColumn", new WKIceColumn { acActivation = ["Evolve"] }, ice, Rising("engine/star", 46, (0.16f, 0.4f), 1.5f, ice));

    [Template("Pools/FlameColumn")]
    static SceneObject Flame() =>
        Column("FlameColumn", new WKFlameColumn { acActivation = ["Beam Start"] }, blue, Rising("engine/glow", 70, (0.5f, 1), 7, white));

    /// <summary>The whole field burns in the ship's own colours, low enough to see bullets over it.</summary>
    [Template("Pools/BurningField")]
    static SceneObject Field()
    {
        // The flames start at rest and are pulled up. They are brightest, at 0.6, after a fifth of
        // their life, and the order of -9 puts them under the sparks at -3.
        var flames = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 170, From = Emitter.Box(7, 10), Lifetime = (0.5f, 0.9f), Speed = 0,
            Gravity = new(0, 7), Size = (0.35f, 0.8f), Stretch = 0.35f, FaceWay = true, Order = -9, Look = light,
            Sizes = new() { { 0, 0.4f }, { 0.3f, 1 }, { 1, 0.2f } }, Colors = new Gradient(white, blue).Fade((0, 0), (0.2f, 0.6f), (1, 0)),
        };
        var sparks = Rising("engine/spark", 110, (0.1f, 0.24f), 3, ice);
        // Slightly smaller than the box of the flames, 7 by 10, so that the sparks rise from
        // within the fire.
        sparks.From = Emitter.Box(6.8f, 9);
        return new("BurningField", at: new(0, 1.5f))
        {
            flames,
            new SceneObject("Sparks") { sparks },
            new WKBurningZone { radius = 6.5f, lifeTime = 5, dmgPerSec = 25, fxZone = flames, acExplode = "Explosion 2" },
        };
    }

    [Template("Pools/PiercingLaser")]
    static SceneObject Ray()
    {
        // Transparent at its root and full after a tenth of its length, 1.4 of 14, so it has no
        // hard edge at the ship.
        var line = new LineRenderer("engine/beam", 3)
        {
            InWorld = false, TextureLength = 5, ScrollSpeed = 4, Color = ice.Fade(0.75f), Look = light, Order = -4,
            RoundEnds = false, Colors = new Gradient(Color.White, Color.White).Fade((0, 0), (0.1f, 1), (1, 1)),
        };
        line.Set(default, new(0, 2 * Top));
        // Rising gives the colours, the upward pull and the silent start; the next line replaces
        // the rest, so that the sparks spray out of a cone instead of starting at rest.
        var muzzle = Rising("engine/spark", 60, (0.1f, 0.2f), 6, ice);
        (muzzle.From, muzzle.Speed, muzzle.Size) = (Emitter.Cone(55), (2, 6), (0.12f, 0.26f));
        var laser = new WKLaser { line = line, psMuzzle = muzzle, castRadiusMult = 0.2f, dmgSpreadMult = [1, 0.9f, 0.8f, 0.7f], impactId = "EffHitBull7" };
        // The clips find the line by the name of its child, so "Line" must not be renamed. Open
        // calls Fire halfway, at 0.15 of 0.3, and runs on into Hold, which loops with a slight
        // flicker in width. Close calls StopFiring just before its end and returns to Closed. No
        // clip leads from Closed to Open or from Hold to Close; that has to come from outside.
        return new("PiercingLaser")
        {
            laser,
            (laser.anim = new()
            {
                new Clip("Closed", 1, loop: true),
                new Clip("Open", 0.3f).Stretch("Line", (0, 0, 0.2f), (0.3f, 1, 1)).At(0.15f, (WKLaser one) => one.Fire()).Next("Hold"),
                new Clip("Hold", 0.12f, loop: true).Stretch("Line", (0, 1, 1), (0.06f, 0.92f, 1), (0.12f, 1, 1)),
                new Clip("Close", 0.35f).Stretch("Line", (0, 1, 1), (0.35f, 0, 1)).At(0.34f, (WKLaser one) => one.StopFiring()).Next("Closed"),
            }),
            new WKAttachTransform { position = true },
            new SceneObject("Line") { line },
            new SceneObject("Muzzle") { muzzle },
        };
    }

    [Template("Pools/SpinShield")]
    static SceneObject Shields()
    {
        // All five are made here in advance, and the ring component holds them in its array.
        const int Most = 5;
        const float Away = 1.15f;
        var ring = new WKSpinShield { shields = new SceneObject[Most] };
        var shown = new SceneObject("SpinShield") { ring, new WKAttachTransform { position = true } };
        for (var i = 0; i < Most; i++)
        {
            // Spreads them evenly round the circle: the first stands at (1.15, 0), the second 72
            // degrees on at about (0.36, 1.09).
            var (sin, cos) = MathF.SinCos(MathF.Tau * i / Most);
            shown.Add(ring.shields[i] = new("Shield", at: new(cos * Away, sin * Away))
            {
                new SpriteRenderer("engine/glow") { Size = new(1), Color = blue.Fade(0.7f), Look = light, Order = 4 },
                new SpriteRenderer("engine/ring") { Size = new(0.7f), Color = ice, Look = light, Order = 5 },
            });
        }
        return shown;
    }

    /// <summary>
    /// Completes the given column: its line, both particle effects and its collider are set here,
    /// so callers only pass what differs.
    /// </summary>
    static SceneObject Column(string name, WKInstantColumn column, Color color, Particles rising)
    {
        const float Width = 1.5f;
        column.line = new("engine/beam", Width)
        {
            InWorld = false, TextureLength = 5, ScrollSpeed = 1.5f, Color = color.Fade(0.6f), Look = light, Order = -4, RoundEnds = false,
        };
        column.line.Set(new(0, -Top), new(0, Top));
        column.ps = rising;
        // As wide as the collider, 1.2, while the beam is drawn 1.5 wide: the outer edge of the
        // light does not hit.
        rising.From = Emitter.Box(Width * 0.8f, 2 * Top);
        // Two rings, 0.1 apart, each growing from 0.52 to 2.6. The duration must reach past the
        // second burst.
        var start = new Particles("engine/ring")
        {
            Loop = false, PlayOnEnable = false, Bursts = [new(0, 1), new(0.1f, 1)], Duration = 0.2f,
            From = Emitter.Circle(), Speed = 0, Lifetime = 0.5f, Size = 2.6f, Look = light, Order = 5,
            Sizes = new() { { 0, 0.2f }, { 1, 1 } }, Colors = new Gradient(white, color).Fade((0, 1), (1, 0)),
        };
        column.psStart = start;
        // The collider starts switched off, so a column that has just appeared touches nothing
        // until it is turned on through col.
        return new(name, Layers.PlayerBullet)
        {
            (column.col = new BoxCollider(Width * 0.8f, 2 * Top) { On = false }),
            column,
            new SceneObject("Line") { column.line },
            new SceneObject("Rising") { rising, new SceneObject("Start") { start } },
        };
    }

    /// <summary>
    /// The particles have no speed of their own; the pull of three times the given speed lifts
    /// them, so they start slowly and get faster.
    /// </summary>
    static Particles Rising(string picture, float rate, (float, float) size, float speed, Color color) => new(picture)
    {
        PlayOnEnable = false, Rate = rate, Lifetime = (0.3f, 0.6f), Speed = 0, Gravity = new(0, speed * 3), Size = size, Look = light, Order = -3,
        Colors = new Gradient(white, color).Fade((0, 0), (0.2f, 0.7f), (1, 0)),
    };
}
