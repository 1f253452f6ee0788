/*
 * Builds ship 11: the table of its lances, the pooled lance and rocket, the effects on its gun,
 * and the parts of its skins. Mount creates the omens, the shield and the two blasts ahead of
 * time, all inactive, and stores them in the gun's fields, so that the gun only has to switch them
 * on. Dress depends on the order of Extras in the constructor. Small factories such as Once and
 * Breath return particles with common settings, which the caller may still change before use.
 */
using Torvane.Engine.Synthesis;
using static Torvane.PlayerController.PosFireMain11;

namespace Torvane;

/// <summary>Ship 11, frost in its left hand and fire in its right: a hail of needles, and lances that toll once a second.</summary>
sealed class ElementLord : ShipModel
{
    /// <summary>
    /// The number of the skin that breathes smoke.
    /// </summary>
    const int Nozzle = 1;

    /// <summary>Which lances fly at each weapon level: one step after another.</summary>
    public static readonly (PlayerController.PosFireMain11 Column, float Speed, float Delay, float Scale)[][] Lances = Build();

    public ElementLord() : base(11)
    {
        Wing = new(20, 0);
        // Dress takes these by index: 0 is the flame, 1 the bars. Swapping them here would put
        // each in the other hand.
        Extras = [new("flame", default, WingOrder), new("bars", default, WingOrder)];
        Risen = ("flame", default);
        Engines = [new(16, -132)];
        Muzzles = [new(0, 156)];
        Sound = "Shot Element";
        Loudness = 0.8f;
        Strength = 0.665f;
        BestSkin = 5;
    }

    /// <summary>
    /// Filled once and then shared by all readers, so the array must not be written to.
    /// </summary>
    public static Picture[] LancePictures { get; } = OfSkins("ship11-lance");

    public static Picture[] RocketPictures { get; } = OfSkins("ship11-rocket");

    public override void AddBullets(WKBulletConfig config) => config.ship11_bullMain_sprites = OfSkins("ship11");

    public override void Mount(PlayerController gun)
    {
        (gun.posRocket11_left, gun.posRocket11_right) = (Place("Rocket", -52).Transform, Place("Rocket", 52).Transform);
        // The assignment inside the call stores the same object that is added, so the gun's field
        // and the scene cannot drift apart.
        gun.Host.Add((gun.fxSpecialFrost11 = Omen("engine/star", SkinLights[3])));
        gun.Host.Add((gun.fxSpecialFire11 = Omen("engine/spark", SkinLights[1])));
        gun.Host.Add((gun.fxShield11 = Shield()));
        (gun.iceExplosion11, gun.fireExplosion11) = (Blast(-1, "engine/star", SkinLights[3]), Blast(1, "engine/spark", SkinLights[1]));

        SceneObject Place(string name, float x)
        {
            var place = new SceneObject(name, at: new(x, 0));
            gun.Host.Add(place);
            return place;
        }

        // The side is -1 or 1 and places the blast 70 to the left or right, 560 ahead of the gun.
        // It is a child of the gun and so starts from wherever the ship is.
        AOEDamage Blast(int side, string splinter, Color color)
        {
            const float Radius = 1.8f, Ahead = 560;
            // The ring ends 200 * 1.8 = 360 wide, which is twice the range at a hundred to one. It
            // is derived from Radius so that picture and damage grow together.
            var ring = Once("engine/ring", 1, 200 * Radius, color);
            // Starts at a fifth of its size, 72, and spreads to the full 360.
            ring.Sizes = new() { { 0, 0.2f }, { 1, 1 } };
            var splinters = Once(splinter, 22, 34, color);
            (splinters.From, splinters.Speed, splinters.Drag, splinters.Size) = (Emitter.Circle(20), (60, 420), 3, (12, 40));
            // Neither effect plays by itself when enabled, so the blast needs both in its list.
            // Its 0.8 seconds outlast the longest particle, which is gone after 0.1 + 0.6.
            var blast = new AOEDamage { AOERange = Radius, existTime = 0.8f, particleSystems = [ring, splinters] };
            gun.Host.Add(new SceneObject("Blast", at: new(side * 70, Ahead), active: false) { blast, ring, new SceneObject("Splinters") { splinters } });
            return blast;
        }
    }

    /// <summary>The bars and the flame are its hands, and move with the shoulders.</summary>
    public override void Dress(ShipParts parts)
    {
        // Hangs the flame on the first child of the right part and the bars on that of the left,
        // so these children must exist before this runs.
        parts.Extras[0].SetParent(parts.Right.Transform[0]);
        parts.Extras[1].SetParent(parts.Left.Transform[0]);
        if (parts.Number == Nozzle)
            parts.Body.Add(new SceneObject("Nozzle", at: new(-1.1f, 0)) { Breath("engine/smoke", SkinLights[3], 0.5f) });
        // The ice and the frost below are for the best skin alone.
        if (parts.Number != BestSkin)
            return;
        // Ice climbs up the flame's side, and melts.
        parts.Body.Add(new SceneObject("Ice", at: new(0.85f, -0.2f)) { Climbing() });
        parts.Body.Add(new SceneObject("Frost", at: new(-0.7f, 0)) { Breath("engine/star", SkinLights[3], 0.2f) });
    }

    /// <summary>Its lances go through a whole column.</summary>
    public override float Appeal(Enemy target) => 0.3f * Math.Min(5, Company(target, 0.8f, 10));

    [GalleryPage("Weapons/Ship 11")]
    static SceneObject Range() => WeaponPages.Range(11);

    /// <summary>It goes through everything, and at times through a shield.</summary>
    [Template("Pools/BulletMain11")]
    static SceneObject Lance() => new("BulletMain11", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { shieldPiercingChance = 0.35f },
        new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER, Look = Light }, new BoxCollider(0.18f, 0.46f), new Body(),
    };

    /// <summary>Enemy shots break on it.</summary>
    [Template("Pools/BulletRocket11")]
    static SceneObject Rocket() => new("BulletRocket11", Layers.Breaker, tag: "bull")
    {
        new BulletController { destroyDelay = 0.3f }, new SpriteRenderer { Order = BulletController.DEFAULT_SORTORDER },
        new BoxCollider(0.2f, 0.32f), new Body(),
        new TrailRenderer("engine/trail", 0.16f) { Lifetime = 0.3f, Order = BulletController.DEFAULT_SORTORDER - 1 },
    };

    /// <summary>
    /// Each entry is column, speed, delay in seconds and scale. The larger sets are put together
    /// from the smaller ones, so a change to "three" also reaches "five", and one to "four" also
    /// reaches "six".
    /// </summary>
    static (PlayerController.PosFireMain11, float, float, float)[][] Build()
    {
        const float Usual = 35, Heavy = 40, Large = 1.2f;
        (PlayerController.PosFireMain11, float, float, float)[] first = [.. Pair(LEFT1, RIGHT1, 0, 30)],
        three = [(CENTER, Usual, 0, 1), .. Pair(LEFT1, RIGHT1, 0.1f)],
            four = [.. Pair(LEFT1, RIGHT1, 0), .. Pair(LEFT2, RIGHT2, 0.1f)],
            five = [.. three, .. Pair(LEFT2, RIGHT2, 0.2f)], six = [.. four, .. Pair(LEFT3, RIGHT3, 0.2f)],
            seven = [(CENTER, Heavy, 0, Large), .. Pair(LEFT1, RIGHT1, 0.1f), .. Pair(LEFT2, RIGHT2, 0.2f), .. Pair(LEFT3, RIGHT3, 0.3f)];
        // Seventeen levels, from 2 lances to 9. Several rows are the same array, not copies, so
        // writing to one would change its twins. The last two levels add to "seven" at 0.4
        // seconds, after its final pair at 0.3, so the toll goes on in even steps.
        return
        [
            first, first, first, three, three, three, four, four, five, five, six, six, six, seven,
            seven, [.. seven, (CENTER, Heavy, 0.4f, Large)], [.. seven, .. Pair(LEFT2, RIGHT2, 0.4f)],
        ];

        // Two lances that leave together at normal scale. The first levels pass a speed of 30; the
        // others take the usual 35.
        static (PlayerController.PosFireMain11, float, float, float)[] Pair(PlayerController.PosFireMain11 left,
            PlayerController.PosFireMain11 right, float delay, float speed = Usual) =>
            [(left, speed, delay, 1), (right, speed, delay, 1)];
    }

    /// <summary>Something is about to come: it gathers for a second.</summary>
    static SceneObject Omen(string picture, Color color) => new("Omen", active: false)
    {
        new WKAutoDisable { lifeTime = 1.2f },
        new Particles(picture)
        {
            Loop = false, Duration = 0.8f, Rate = 70, From = Emitter.Circle(150, 0.2f), Lifetime = 0.45f,
            Speed = -300, Size = (14, 34), InWorld = false, Look = Light, Order = 8,
            Colors = new Gradient(color, Color.White).Fade((0, 0), (0.3f, 0.9f), (1, 0.4f)),
        },
    };

    /// <summary>Small shots end on it.</summary>
    static SceneObject Shield()
    {
        // The ring is drawn 2.3 * 84 = 193 wide, while the collider measures 168, so the picture
        // reaches a little beyond what stops shots.
        const float Radius = 84;
        // Both fours must agree, or the blinking would not match the end of the shield. The clips
        // scale and turn only "Shape"; the collider sits on the host and has its full size from
        // the first moment.
        return new("Shield11", Layers.Breaker, active: false, tag: "shield")
        {
            new WKAutoDisable { lifeTime = 4 }, new LastBlinks { lasts = 4 }, new CircleCollider(Radius),
            new SceneObject("Shape")
            {
                new SpriteRenderer("ships/shield-ring") { Size = new(2.3f * Radius, 2.3f * Radius), Color = SkinLights[3].Fade(0.8f), Order = 8, Look = Light },
            },
            new Animator
            {
                new Clip("Open", 0.3f).Scale("Shape", (0, 0.2f), (0.3f, 1)).With(Ease.OutBack).Next("Hold"),
                new Clip("Hold", 3, loop: true).Turn("Shape", (0, 0), (3, 120)).With(Ease.Linear),
            },
        };
    }

    /// <summary>
    /// A single burst that waits to be played. With Speed 0 the particles stay in place unless the
    /// caller sets another, as the splinters do.
    /// </summary>
    static Particles Once(string picture, int count, float size, Color color) => new(picture)
    {
        Loop = false, PlayOnEnable = false, Duration = 0.1f, Bursts = [new(count)], From = Emitter.Circle(),
        Speed = 0, Lifetime = (0.4f, 0.6f), Size = size, Angle = (0, 360), Look = Light, Order = 6,
        Colors = new Gradient(Color.White, color).Fade((0, 1), (1, 0)),
    };

    /// <summary>
    /// The size given is the largest; particles vary from half of it upwards. The negative gravity
    /// lets them sink.
    /// </summary>
    static Particles Breath(string picture, Color color, float size) => new(picture)
    {
        Rate = 9, From = Emitter.Box(0.5f, 0.9f), Lifetime = (0.5f, 1), Speed = (0, 0.3f), Gravity = new(0, -1),
        Size = (size * 0.5f, size), Angle = (0, 360), Look = Light, Order = HullOrder + 1,
        Colors = new Gradient(Color.White, color).Fade((0, 0), (0.3f, 0.7f), (1, 0)),
    };

    /// <summary>
    /// Speed is 0, so the upward gravity alone lifts the ice: 0.5 * 1.6 * 1.2² is about 1.15 over
    /// its life. It grows until halfway and then shrinks to nothing.
    /// </summary>
    static Particles Climbing() => new("bullets/ship9-side")
    {
        Rate = 7, From = Emitter.Box(0.5f, 0.3f), Lifetime = 1.2f, Speed = 0, Gravity = new(0, 1.6f), Size = 0.5f,
        Sizes = new() { { 0, 0.2f }, { 0.5f, 1 }, { 1, 0 } }, InWorld = false, Look = Light, Order = HullOrder + 1,
        Colors = new Gradient(Color.White, SkinLights[3]).Fade((0, 0), (0.25f, 0.9f), (1, 0)),
    };

    /// <summary>
    /// All three layers fade within hundredths of a second, so that the clicks of a fast hail stay
    /// apart. It is also set quieter than the toll, at -34 against -28.
    /// </summary>
    [Sound("Shot Element", Loudness = -34, Vary = 0.05f)]
    static Synth Click() => new()
    {
        new Tone(Timbre.Sine, 2100, 1750) { Decay = 0.03f },
        new Noise { Level = 0.6f, Decay = 0.02f, HighPass = 3500 },
        new Tone(Timbre.Triangle, 700, 420) { Level = 0.4f, Decay = 0.03f },
    };

    /// <summary>The toll of the lances.</summary>
    [Sound("Lances", Loudness = -28, Vary = 0.02f)]
    static Synth Toll() => new()
    {
        new Tone(Timbre.Sine, 392, 390) { Decay = 0.7f, Fm = 1.8f, FmRatio = 2.76f, FmDecay = 0.25f },
        new Tone(Timbre.Sine, 196, 195) { Level = 0.6f, Decay = 0.5f },
        new Noise { Level = 0.35f, Attack = 0.01f, Decay = 0.12f, BandPass = 2400, BandPassTo = 900 },
        new Reverb(0.8f, 0.15f),
    };
}
