/*
 * Defines ship 8: its volleys by weapon level, hull figures, skin extras, its place in a fight and
 * the blades of its evolved form. Blades builds the ring of lasers and the animator, and WKEvolve8
 * runs them; the clip Open starts the turning by calling back into it. Mount hangs that form on
 * the gun and, where there is a Player, adds the shield's fuse.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Ship 8, a shield of two doors: a wall of slugs that rams its way.</summary>
sealed class Guardian : ShipModel
{
    /// <summary>
    /// A row lies this far behind the one before it, so the third stands at 2 * Row, which is -0.3.
    /// </summary>
    const float Row = -0.15f;

    /// <summary>A block in staggered rows, as fast as the first figure says.</summary>
    public static readonly (float Speed, Barrel[] Shots)[] Volleys =
    [
        (20, [new(0, 0, 0, 2.56f)]),
        (25, Pair(0.05f, 0, 1.89f)),
        (25, [new(0, 0, 0, 1.5f), new(0.1f, Row, 0, 1.5f), new(-0.1f, Row, 0, 2)]),
        (30, [new(0, 0, 0, 2.5f), .. Pair(0.1f, Row, 2.5f)]),
        (30, [new(0, 0, 0, 3), new(0.1f, Row, 0, 4), new(-0.1f, Row, 0, 3)]),
        (35, [.. Pair(0.05f, 0, 3), .. Pair(0.15f, Row, 3)]),
        (35, [.. Pair(0.05f, 0, 3.5f), .. Pair(0.15f, Row, 3.5f)]),
        (35, [.. Pair(0.05f, 0, 4), .. Pair(0.15f, Row, 4)]),
        (40, [new(0, 0, 0, 4), .. Pair(0.1f, Row, 4), new(0.2f, 2 * Row, 0, 4), new(-0.2f, 2 * Row, 0, 2)]),
        (40, [new(0, 0, 0, 3.5f), .. Pair(0.1f, Row, 4), .. Pair(0.2f, 2 * Row, 4)]),
        (45, [.. Pair(0.05f, 0, 3), .. Pair(0.15f, Row, 3), .. Pair(0.25f, 2 * Row, 3.4f)]),
        (45, [.. Pair(0.05f, 0, 3), .. Pair(0.15f, Row, 3), new(0.25f, 2 * Row, 0, 3), new(-0.25f, 2 * Row, 0, 4)]),
        (45, [.. Pair(0.05f, 0, 3.5f), .. Pair(0.15f, Row, 3.5f), .. Pair(0.25f, 2 * Row, 4)]),
        (50, [.. Pair(0.05f, 0, 4), .. Pair(0.15f, Row, 3.5f), .. Pair(0.25f, 2 * Row, 4)]),
        (50, [.. Pair(0.05f, 0, 5, true), .. Pair(0.15f, Row, 3.5f), .. Pair(0.25f, 2 * Row, 4)]),
        (50, [.. Pair(0.05f, 0, 5, true), .. Pair(0.15f, Row, 4.5f, true), .. Pair(0.25f, 2 * Row, 4)]),
        (60, [new(0, 0, 0, 5), .. Pair(0.1f, Row, 5), .. Pair(0.2f, 2 * Row, 4), .. Pair(0.3f, 3 * Row, 4)]),
    ];

    public Guardian() : base(8)
    {
        Wing = new(30, 20);
        Engines = [new(18, -136)];
        Muzzles = [new(0, 144), new(78, 118)];
        Sound = "Shot Slug";
        Kick = 0.05f;
        Strength = 1.05f;
        BestSkin = 6;
        FirstPart = 5;
    }

    public override void AddBullets(WKBulletConfig config)
    {
        config.ship8_bullMain_sprites = OfSkins("ship8");
        config.ship8_bullSub_sprites = OfSkins("ship8-side");
    }

    public override void Mount(PlayerController gun)
    {
        EvolveForm.Add(gun, 8, Blades());
        // A gun without a Player, as in the gallery, gets the blades but no fuse.
        if (gun.Host.Get<Player>() is { } ship)
            GuardianShield.AddFuse(ship);
    }

    /// <summary>Ricochet guns on the doors of some skins; on the best one runes of light climb them.</summary>
    public override void Dress(ShipParts parts)
    {
        // The guns hang from the first child of each wing and so move with it. That child must be
        // at index 0 by the time Dress runs.
        if (parts.Number is 5 or 6)
            foreach (var side in new[] { -1, 1 })
                (side < 0 ? parts.Left : parts.Right).Transform[0].Host.Add(parts.New("Ricochet", "ricochet", HullOrder + 1, new(side * 0.78f, 0.86f)));
        // BestSkin is 6, so that skin gets the runes on top of the ricochet guns.
        if (parts.Number == BestSkin)
            foreach (var side in new[] { -1, 1 })
                parts.Body.Add(new SceneObject("Runes", at: new(side * 0.72f, -0.2f)) { Runes() });
    }

    /// <summary>Evolved it rams, and leaves while its shield still holds.</summary>
    public override Vector2? Station(Enemy target)
    {
        // TimeToLeave counts at both ends: the form must have run for more than 1.5 s and the
        // shield must have more than 1.5 s left. With a shield until 10 the ship rams until 8.5,
        // then null gives up the station.
        const float TimeToLeave = 1.5f, Highest = 1.5f;
        // It aims 0.7 below the target's centre but no higher than 1.5: a target at height 1 gives
        // 0.3, one at 3 gives 1.5 and not 2.3.
        return Player.Instance is { evolve_currentActiveTime: > TimeToLeave } ship && ship.shieldUntil > Time.Now + TimeToLeave
            ? target.centerPos with { Y = Math.Min(target.centerPos.Y - 0.7f, Highest) } : null;
    }

    [GalleryPage("Weapons/Ship 8")]
    static SceneObject Range() => WeaponPages.Range(8);

    /// <summary>
    /// Two mirrored barrels of equal weight, the right one first. Volleys whose sides differ in
    /// weight list their barrels singly instead.
    /// </summary>
    static Barrel[] Pair(float x, float y, float weight, bool big = false) => [new(x, y, 0, weight, big), new(-x, y, 0, weight, big)];

    /// <summary>
    /// At 0.9 a second for 1.1 s a rune climbs about one unit. InWorld is off, so the runes stay on
    /// the door when the ship moves.
    /// </summary>
    static Particles Runes() => new("effects/chevron")
    {
        Rate = 2.4f, From = Emitter.Cone(1), Speed = 0.9f, Lifetime = 1.1f, Size = 0.42f, InWorld = false, Order = HullOrder + 2, Look = Light,
        Colors = new Gradient(Color.White, SkinLights[6]).Fade((0, 0), (0.25f, 1), (0.7f, 0.8f), (1, 0)),
    };

    /// <summary>
    /// Blades stand evenly on a circle round the rotator, so turning that one object carries them
    /// together.
    /// </summary>
    static SceneObject Blades()
    {
        const int Count = 6;
        const float Inner = 62, Length = 1.15f;
        var rotator = new SceneObject("Rotator");
        var lasers = new LineLaser[Count];
        for (var i = 0; i < Count; i++)
        {
            lasers[i] = new() { length = Length, width = 0.42f, pierce = 1, damageType = DamageType.Melee, color = SkinLights[0], order = 5 };
            // Blade i stands i × 60 degrees from straight up and is turned by the same angle, so
            // it points outward. Blade 1 is at about (-53.7, 31), on the left.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / Count);
            rotator.Add(new SceneObject("Blade", at: new Vector2(-sin, cos) * Inner, turn: i * 360f / Count) { lasers[i] });
        }
        // The blades are the lasers' own transforms in the same order, so WKEvolve8 can hide one
        // by its index without touching the rotator.
        var form = new WKEvolve8
        {
            lasers = lasers, blades = Array.ConvertAll(lasers, static laser => laser.Transform),
            tRotator = rotator.Transform, laserDps = 30, laserPowerDpsMult = 14,
        };
        // Open finds its target by the name Rotator, which must stay the same as that object's. It
        // grows the ring from 0.2 to full size and starts the turning at 0.1 s, before it is fully
        // open.
        form.anim = new()
        {
            new Clip("Open", 0.35f).Scale("Rotator", (0, 0.2f), (0.35f, 1)).With(Ease.OutBack).At(0.1f, (WKEvolve8 one) => one.StartRotating()).Next("Turn"),
            new Clip("Turn", 1, loop: true),
        };
        return new("Blades") { form, form.anim, rotator };
    }

    /// <summary>
    /// The longest part decays in 0.08 s, so quick fire stays a row of separate knocks.
    /// </summary>
    [Sound("Shot Slug", Loudness = -30, Vary = 0.04f)]
    static Synth Slug() => new()
    {
        new Tone(Timbre.Sine, 310, 140) { Level = 0.7f, Decay = 0.08f, Slide = 0.05f, Drive = 1 },
        new Noise { Level = 0.5f, Decay = 0.03f, LowPass = 1800, LowPassTo = 500 },
        new Tone(Timbre.Triangle, 560, 280) { Level = 0.4f, Decay = 0.04f, LowPass = 1500 },
    };
}
