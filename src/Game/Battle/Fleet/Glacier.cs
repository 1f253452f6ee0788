/*
 * Defines ship 9: its hull figures, bullet pictures, weapon parts, pooled objects and sounds.
 * Mount builds the beam, the evolved form and the frost shield and leaves them in fields of the
 * PlayerController, which works them from there. The comet templates share one builder and differ
 * by the skin's light, and the sounds are found by the names in their attributes, such as the one
 * the constructor puts in Sound.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Ship 9, a comb of ice: a beam through everything, then a comet.</summary>
sealed class Glacier : ShipModel
{
    public Glacier() : base(9)
    {
        Wing = new(24, 72);
        Engines = [new(0, -136)];
        Muzzles = [new(86, 116)];
        Sound = "Shot Ice";
        Loudness = 0.7f;
        Strength = 0.7f;
        BestSkin = 6;
    }

    static Color Frost => Color.Hex("#BFF3FF");

    public override void AddBullets(WKBulletConfig config)
    {
        config.ship9_bullSub_sprites = OfSkins("ship9-side");
        config.ship9_bullHoming_sprites = OfSkins("rocket");
        config.ship9_bullShieldWave_sprites = OfSkins("ship9-comet");
    }

    public override void Mount(PlayerController gun)
    {
        // The name of the sound must match that of the Drone synth below, or the beam loses its
        // hum.
        gun.beam9 = ShipBeam.Make(gun, "bullets/ship9-beam", "Ice Drone", new(0, 36), endless: true);
        SceneObject lasers = new("Lasers") { gun.beam9.Host }, evolved = new("Evolved lasers", at: new(0, 8));
        // Both containers join the gun either way; only the ship's references to them depend on
        // there being a Player.
        if (gun.Host.Get<Player>() is { } ship) // the gallery has none
            (ship.ship9LaserContainer, ship.ship9EvolveContainer) = (lasers.Transform, evolved.Transform);
        gun.Host.Add([lasers, evolved]);
        EvolveForm.Add(gun, 9, EvolveForm.Orbit("bullets/ship9-side", [8, 12, 16], 98, new(20, 40), 9));
        gun.prefabS9BurnZone = Content.Load("Pools/Ship9BurnZone");
        gun.preparceShieldEffect = DrawnIn("engine/star", 60, (10, 24));
        // The collider starts switched off, so the shield stops nothing until it is turned on
        // through this field.
        gun.sheildCollider = new CircleCollider(75) { On = false };
        // The gun has a field for the stars alone. The ring hangs below them as a child, and
        // neither starts on enabling, so both wait for a call to play.
        gun.Host.Add(new SceneObject("Frost") { gun.preparceShieldEffect, new SceneObject("Ring") { Closing() } });
        // Layer and tag belong to an object, so the collider gets one to itself instead of sharing
        // that of the effect.
        gun.Host.Add(new SceneObject("Frost shield", Layers.Player, tag: "shield") { gun.sheildCollider });
    }

    /// <summary>On the best skin icicles break off, and grow again.</summary>
    public override void Dress(ShipParts parts)
    {
        if (parts.Number != BestSkin)
            return;
        foreach (var side in new[] { -1, 1 })
            parts.Body.Add(new SceneObject("Icicles", at: new(side * 0.75f, 0.1f)) { Icicles() });
    }

    /// <summary>Its beam wants them in a line.</summary>
    public override float Appeal(Enemy target) => 0.4f * Math.Min(5, Company(target, 0.4f, 10));

    [GalleryPage("Weapons/Ship 9")]
    static SceneObject Range() => WeaponPages.Range(9);

    /// <summary>
    /// The destroyDelay equals the trail's Lifetime, 0.22 s. Change them together, so that the
    /// trail has time to fade before the rocket is gone.
    /// </summary>
    [Template("Pools/Rocket")]
    static SceneObject Rocket() => new("Rocket", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { destroyDelay = 0.22f },
        new SpriteRenderer("bullets/rocket") { Order = BulletController.DEFAULT_SORTORDER },
        new BoxCollider(0.2f, 0.4f),
        new Body(),
        new TrailRenderer("engine/trail", 0.14f) { Lifetime = 0.22f, Order = BulletController.DEFAULT_SORTORDER - 1 },
    };

    /// <summary>What flies inside the comet: enemy shots break on it.</summary>
    [Template("Pools/Comet")]
    static SceneObject Core() => new("Comet", Layers.Breaker, tag: "bull")
    {
        new BulletController(), new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER, Look = Light }, new BoxCollider(0.2f, 0.4f), new Body(),
    };

    /// <summary>
    /// Template names count from 1, with the first left bare, while skins count from 0: fireball is
    /// skin 0 and fireball3 is skin 2.
    /// </summary>
    [Template("Pools/fireball")]
    static SceneObject Comet() => Comet(0);

    [Template("Pools/fireball2")]
    static SceneObject Comet2() => Comet(1);

    [Template("Pools/fireball3")]
    static SceneObject Comet3() => Comet(2);

    [Template("Pools/fireball4")]
    static SceneObject Comet4() => Comet(3);

    [Template("Pools/fireball5")]
    static SceneObject Comet5() => Comet(4);

    [Template("Pools/fireball6")]
    static SceneObject Comet6() => Comet(5);

    /// <summary>
    /// The last comet belongs to skin 6, the BestSkin. One more skin would need a template here as
    /// well as its light in SkinLights.
    /// </summary>
    [Template("Pools/fireball7")]
    static SceneObject Comet7() => Comet(6);

    [Template("Pools/Ship9BurnZone")]
    static SceneObject BurnZone()
    {
        // The flames have no speed of their own and rise by the upward Gravity alone. They are
        // born within 0.7, a little inside the zone's radius of 0.8, so the fire does not seem
        // wider than what burns.
        var flames = new Particles("engine/glow")
        {
            PlayOnEnable = false, Rate = 40, From = Emitter.Circle(0.7f), Lifetime = (0.4f, 0.7f),
            Speed = 0, Gravity = new(0, 3), Size = (0.25f, 0.5f), Order = -5, Look = Light,
            Colors = new Gradient(Color.White, SkinLights[0]).Fade((0, 0), (0.2f, 0.6f), (1, 0)),
        };
        // The same particles are a part of the object and the zone's fxZone. As they do not play
        // on enabling, the zone has to start them.
        return new("Ship9BurnZone") { flames, new WKBurningZone { radius = 0.8f, lifeTime = 2, fxZone = flames } };
    }

    static SceneObject Comet(int skin)
    {
        // Stars are shed by distance, 26 to a unit flown, so the tail is equally dense at any
        // speed and a comet at rest sheds none.
        var tail = new Particles("engine/star")
        {
            PlayOnEnable = false, RateOverDistance = 26, From = Emitter.Circle(0.35f), Lifetime = (0.5f, 1),
            Speed = (0, 0.4f), Size = (0.1f, 0.3f), Spin = (-180, 180), Look = Light,
            Order = BulletController.DEFAULT_SORTORDER - 1, Colors = new Gradient(Color.White, SkinLights[skin]).Fade((0, 0.9f), (1, 0)),
        };
        // The orders stack the comet: the bullet's picture on top, the tail one below it, this
        // glow two below.
        var shine = new SpriteRenderer("engine/glow")
        {
            Size = new(3, 3), Color = SkinLights[skin].Fade(0.45f), Look = Light, Order = BulletController.DEFAULT_SORTORDER - 2,
        };
        return new("fireball") { new FireBallParticle { tail = tail }, tail, new SceneObject("Shine") { shine } };
    }

    /// <summary>
    /// The negative speed draws the particles inward. At 160 a second for 0.6 s they cover 96
    /// units, so one born at radius 105 dies about 9 short of the centre; a longer life or more
    /// speed would carry them out on the other side.
    /// </summary>
    static Particles DrawnIn(string picture, float rate, Between size) => new(picture)
    {
        PlayOnEnable = false, Rate = rate, From = Emitter.Circle(105, 0.2f), Lifetime = 0.6f,
        Speed = -160, Size = size, Sizes = new() { { 0, 1 }, { 1, 0.15f } }, InWorld = false,
        Look = Light, Order = 7, Colors = new Gradient(Frost, Color.White).Fade((0, 0), (0.3f, 0.9f), (1, 0.4f)),
    };

    /// <summary>
    /// A ring closes by shrinking, not by moving: from 260 to 52 in 0.7 s. A new one comes every
    /// 0.4 s, so one or two are seen at a time.
    /// </summary>
    static Particles Closing() => new("engine/ring")
    {
        PlayOnEnable = false, Rate = 2.5f, From = Emitter.Circle(), Lifetime = 0.7f,
        Speed = 0, Size = 260, Sizes = new() { { 0, 1 }, { 1, 0.2f } }, InWorld = false,
        Look = Light, Order = 7, Colors = new Gradient(Frost, Color.White).Fade((0, 0), (0.4f, 0.6f), (1, 0)),
    };

    /// <summary>
    /// An icicle grows to full size in the first 0.35 of its life, about 0.42 s, while Gravity
    /// already pulls at it slowly. By its end at 1.2 s it has dropped about 1.7 units.
    /// </summary>
    static Particles Icicles() => new("bullets/ship9-side")
    {
        Rate = 2.2f, From = Emitter.Box(0.8f, 0.1f), Lifetime = 1.2f, Speed = 0, Gravity = new(0, -2.4f),
        Size = 0.75f, Sizes = new() { { 0, 0.2f }, { 0.35f, 1 }, { 1, 0.8f } },
        Order = HullOrder + 1, Look = Light, Colors = new Gradient(Color.White, SkinLights[6]).Fade((0, 0), (0.2f, 1), (0.8f, 0.9f), (1, 0)),
    };

    /// <summary>
    /// Attack and hold add up to the loop of 2 s (0.06 + 1.94), so the drone has no gap. The
    /// tremolos make whole turns in that time, 5 × 2 = 10 and 3.5 × 2 = 7, and so meet themselves
    /// at the seam; keep both true when changing a figure.
    /// </summary>
    [Sound("Ice Drone", Loudness = -35)]
    static Synth Drone() => new(loop: 2)
    {
        new Tone(Timbre.Sine, 880) { Attack = 0.06f, Hold = 1.94f, Decay = 0.08f, Tremolo = 0.3f, TremoloRate = 5, Voices = 3, Detune = 9 },
        new Tone(Timbre.Sine, 1320) { Level = 0.4f, Attack = 0.06f, Hold = 1.94f, Decay = 0.08f, Tremolo = 0.6f, TremoloRate = 3.5f },
        new Tone(Timbre.Sine, 110) { Level = 0.6f, Attack = 0.06f, Hold = 1.94f, Decay = 0.08f },
    };

    /// <summary>
    /// The second tone lies about a fifth above the first and comes 0.05 s later, which makes the
    /// shot ring like struck ice.
    /// </summary>
    [Sound("Shot Ice", Loudness = -33, Vary = 0.03f)]
    static Synth Ice() => new()
    {
        new Tone(Timbre.Sine, 1760, 1755) { Decay = 0.4f, Fm = 1.2f, FmRatio = 3.5f, FmDecay = 0.1f },
        new Tone(Timbre.Sine, 2637, 2630) { Level = 0.3f, At = 0.05f, Decay = 0.3f },
    };

    /// <summary>
    /// The noise grows duller while the low tone slides from 140 down to 46, so the release seems
    /// to move away; the reverb comes last and takes in the sounds before it.
    /// </summary>
    [Sound("Comet", Loudness = -23)]
    static Synth Release() => new()
    {
        new Noise { Attack = 0.08f, Decay = 1.1f, LowPass = 2600, LowPassTo = 300 },
        new Tone(Timbre.Sine, 140, 46) { Decay = 0.8f, Slide = 0.4f, Drive = 1 },
        new Tone(Timbre.Sine, 1760, 1318) { Level = 0.25f, Decay = 0.9f, Fm = 1, FmRatio = 2.76f, FmDecay = 0.4f },
        new Reverb(1.2f, 0.25f),
    };
}
