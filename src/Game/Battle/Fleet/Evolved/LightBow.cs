/*
 * Builds the bow as one looping animation that also does the shooting. Build creates the shot, the
 * nocked arrow, the limbs and the string; its Draw clip pulls the nock back and calls Fire at the
 * moment of release. The arrows that fly come from the three Pools templates, which share one Shot
 * method and differ in visible size. WK_Evolve4_ArrowString draws the string through the two tips
 * and the nock wherever the clip has moved them.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>The evolve form of ship 4: a bow of light, which draws and lets an arrow go through everything, again and again.</summary>
static class LightBow
{
    const int Order = 6;
    const int ValentineCostume = (int)ShipCostume.VALENTINE25;

    static readonly Look light = new() { Additive = 1 };

    static readonly Picture plain = Atlas.Load("bullets/ship4-arrow"), heart = Atlas.Load("bullets/ship4-heart");

    /// <summary>A costume has arrows of its own.</summary>
    static Picture Arrow => ItemManager.GetShipCostumeUsing(4) == ValentineCostume ? heart : plain;

    public static SceneObject Build(PlayerController gun)
    {
        // Drawn and Cycle are seconds within the clip, Tip and Rest places within the bow: the
        // string's ends lie at (-109, 50) and (109, 50).
        const float Drawn = 0.8f, Cycle = 1.1f, Tip = 109, Rest = 50;
        // The templates carry the plain picture, so each arrow is given the costume's own as the
        // shot takes it.
        var shot = new QorLinearShot
        {
            _BulletPrefab = Content.Load("Pools/Arrow"), _BulletNum = 1, _BulletSpeed = 26,
            _InitialPooling = false, canShootWhileDisabled = false, shotAudioClip = "Bow",
            onGetBullet = static arrow => arrow.InChildren<SpriteRenderer>().Picture = Arrow,
        };
        // The same component is kept on the gun and hung on the bow below, where the clip calls
        // its Fire.
        gun.evolve4_arrowShot = new() { qorShot = shot, powerBonusMult = 12 };
        var nocked = new SpriteRenderer { Picture = Arrow, Size = new(30, 95), Order = Order };
        SceneObject left = new("Left", at: new(-Tip, Rest)), right = new("Right", at: new(Tip, Rest)), nock = new("Nock", at: new(0, Rest))
        {
            new SceneObject("Arrow", at: new(0, 46)) { nocked },
        };
        var limbs = new[] { Limb("Limb left", -1), Limb("Limb right", 1) };
        // Only the limbs are scaled with the level; tips, nock and nocked arrow stay the same, so
        // the string keeps its shape.
        var growth = EvolveForm.Growing(Array.ConvertAll(limbs, static limb => limb.Transform));
        growth.bulletPairs = [new()
        {
            // Four entries, as many as the scales in Growing, and in both the first two are equal:
            // the plain arrow goes with 0.82, Arrow2 with 1 and Arrow3 with 1.22.
            shot = shot, bullets = [Content.Load("Pools/Arrow"), Content.Load("Pools/Arrow"), Content.Load("Pools/Arrow2"), Content.Load("Pools/Arrow3")],
        }];
        // The nock goes from 50 down to -30 in 0.8 seconds, springs past its rest to 66 and
        // settles. The nocked arrow fades out within 0.01 seconds of Drawn, just as Fire sends the
        // real one, so the two are not seen together. The limbs turn in mirrored angles and swing
        // back beyond zero on release.
        return new("Bow")
        {
            gun.evolve4_arrowShot, growth,
            new Animator
            {
                new Clip("Draw", Cycle, loop: true)
                    .Move("Nock", (0, 0, Rest), (Drawn, 0, -30), (Drawn + 0.05f, 0, Rest + 16), (Drawn + 0.14f, 0, Rest), (Cycle, 0, Rest)).With(Ease.OutQuad)
                    .Fade("Nock/Arrow", (0, 0), (0.25f, 1), (Drawn, 1), (Drawn + 0.01f, 0), (Cycle, 0))
                    .Turn("Limb left", (0, 0), (Drawn, 9), (Drawn + 0.08f, -6), (Cycle, 0))
                    .Turn("Limb right", (0, 0), (Drawn, -9), (Drawn + 0.08f, 6), (Cycle, 0))
                    .At(Drawn, (WKPlayerQorShot one) => one.Fire()),
            },
            new SceneObject("Muzzle", at: new(0, 90)) { shot },
            limbs, left, nock, right,
            new SceneObject("String") { new WK_Evolve4_ArrowString { points = [left.Transform, nock.Transform, right.Transform] } },
        };
    }

    /// <summary>
    /// Side is -1 or 1: it mirrors both the place, 18 to either side, and the picture.
    /// </summary>
    static SceneObject Limb(string name, int side) => new(name, at: new(side * 18, 70))
    {
        new SpriteRenderer("ships/limb") { Size = new(102, 72), FlipX = side < 0, Look = light, Order = Order },
    };

    [Template("Pools/Arrow")]
    static SceneObject Shot() => Shot("Arrow", 1);

    /// <summary>
    /// At 1.25 the picture is 0.775 by 2.4375, while both colliders keep 0.6 by 1.7.
    /// </summary>
    [Template("Pools/Arrow2")]
    static SceneObject Shot2() => Shot("Arrow2", 1.25f);

    [Template("Pools/Arrow3")]
    static SceneObject Shot3() => Shot("Arrow3", 1.55f);

    /// <summary>With the evolve level it is seen to grow; it hits what it has always hit.</summary>
    static SceneObject Shot(string name, float size) => new(name, Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { despawnOnDestroy = false, destroyedOnHit = false, reHitSameTarget = false },
        new QorBullet(),
        new SpriteRenderer { Picture = plain, Size = new(0.62f * size, 1.95f * size), Order = BulletController.DEFAULT_SORTORDER + 1 },
        new BoxCollider(0.6f, 1.7f),
        new SceneObject("Point", Layers.Breaker) { new BoxCollider(0.6f, 1.7f), new TrapValentineArrow() },
        new SceneObject("Trail", at: new(0, -0.7f))
        {
            new Particles("engine/glow")
            {
                // Rate and particle size both rise with the arrow, so a larger one leaves a
                // thicker and denser trail.
                RateOverDistance = 5 * size, From = Emitter.Circle(0.05f), Speed = 0, Lifetime = (0.15f, 0.3f),
                Size = (0.25f * size, 0.45f * size), Look = light, Order = BulletController.DEFAULT_SORTORDER,
                Colors = new Gradient(Color.White, ShipModel.SkinLights[0]).Fade((0, 0.8f), (1, 0)),
            },
        },
    };

    /// <summary>
    /// The name must match the shotAudioClip that Build gives the shot.
    /// </summary>
    [Sound("Bow", Loudness = -26, Vary = 0.04f)]
    static Synth Release() => new()
    {
        new Tone(Timbre.Triangle, 196, 190) { Decay = 0.35f, LowPass = 2600 },
        new Noise { Level = 0.6f, Attack = 0.01f, Decay = 0.2f, BandPass = 1400, BandPassTo = 4200, Resonance = 0.3f },
        new Tone(Timbre.Sine, 784, 1568) { Level = 0.25f, Attack = 0.02f, Decay = 0.25f, Slide = 0.1f },
    };
}

/// <summary>A string over some points, as they move.</summary>
sealed class WK_Evolve4_ArrowString : LineRenderer
{
    public Transform[] points = [];

    public WK_Evolve4_ArrowString() : base("engine/beam", 0.07f) => (Color, Look, Order) = (ShipModel.SkinLights[0], new() { Additive = 1 }, 6);

    /// <summary>
    /// Reads the points anew in each late frame, in the order of the array. At full draw they are
    /// (-109, 50), (0, -30) and (109, 50) in the bow's own measure, which gives the V of a drawn
    /// string.
    /// </summary>
    protected override void OnLateFrame() => Set([.. points.Select(static point => point.Position)]);
}
