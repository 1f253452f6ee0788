/*
 * Describes ship 5 to the ship model it derives from: the constructor sets its shape and shot,
 * Mount hangs the beam and the evolved lightning on the gun, and Dress adds extras by skin number.
 * The sounds are built in code at the end and found by name. Hum then moves each fork on every
 * frame.
 */
using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Ship 5, a goblet whose open horn sings: an endless beam that burns the nearest enemy.</summary>
sealed class SoundBreaker : ShipModel
{
    const int FirstFork = 4, LastFork = 6;

    public SoundBreaker() : base(5)
    {
        Wing = new(24, -2);
        Engines = [new(41, -128), new(0, -132)];
        Muzzles = [new(58, -56)];
        // Must match the name in the Sound attribute on Pulse, just as "Horn" in Mount matches the
        // one on Horn.
        Sound = "Horn Pulse";
        Loudness = 0.7f;
    }

    public override void AddBullets(WKBulletConfig config) => config.ship5_bullSub_sprites = OfSkins("ship5-side");

    public override void Mount(PlayerController gun)
    {
        // Comes first, because the evolved form below takes its laser from this beam.
        gun.beam5 = ShipBeam.Make(gun, "bullets/ship5-beam", "Horn", new(0, 12));
        var lightning = new LineRenderer("engine/lightning", 0.7f) { Jitter = 0.22f, TextureLength = 2, Color = SkinLights[0], Look = Light, Order = -1 };
        // One lightning line is shared: WKEvolve5 drives it, the form holds it, and the setup
        // lists its widths.
        EvolveForm.Add(gun, 5, new("Lightning")
        {
            new WKEvolve5 { laser = gun.beam5.laser, autoPulseInterval = [0.35f, 0.8f], lightning = lightning }, lightning,
            new WKEvolveSetup { lineWidthPairs = [new() { lines = [lightning], widths = [0.45f, 0.45f, 0.7f, 1.1f] }] },
        });
    }

    /// <summary>Tuning forks beside the foot let the side shots bounce; the best skin sends rings of sound out of its horn.</summary>
    public override void Dress(ShipParts parts)
    {
        // Both ends count, so 4, 5 and 6 get forks. The test for rings is separate, so one skin
        // may get both.
        if (parts.Number is >= FirstFork and <= LastFork)
            foreach (var side in new[] { -1, 1 })
            {
                var fork = parts.New("Fork", "fork", HullOrder + 1, new(side * 0.58f, -0.56f));
                parts.Body.Add(fork);
                parts.Look.Add(new Hum { fork = fork.Transform, side = side });
            }
        if (parts.Number == BestSkin)
            parts.Body.Add(new SceneObject("Rings", at: new(0, 0.5f)) { Rings() });
    }

    /// <summary>Evolved, its lightning jumps on from the middle one.</summary>
    public override float Appeal(Enemy target) => Player.Instance is { evolve_currentActiveTime: > 0 } ? 0.3f * Math.Min(5, Company(target, 2, 2)) : 0;

    [GalleryPage("Weapons/Ship 5")]
    static SceneObject Range() => WeaponPages.Range(5);

    /// <summary>
    /// At 3 a second and 0.9 seconds of life, about three rings show at once. Each grows from 1.9 *
    /// 0.25 = 0.475 to 1.9 and is clear at both ends of its life.
    /// </summary>
    static Particles Rings() => new("engine/ring")
    {
        Rate = 3, From = Emitter.Cone(1), Speed = 1.6f, Lifetime = 0.9f, Size = 1.9f,
        Sizes = new() { { 0, 0.25f }, { 1, 1 } }, InWorld = false, Order = HullOrder + 2, Look = Light,
        Colors = new Gradient(Color.White, SkinLights[7]).Fade((0, 0), (0.2f, 0.8f), (1, 0)),
    };

    /// <summary>
    /// Attack and hold add up to the loop's 2 seconds (0.05 + 1.95), so no tone fades before the
    /// seam. Change them together with the loop.
    /// </summary>
    [Sound("Horn", Loudness = -34)]
    static Synth Horn() => new(loop: 2)
    {
        new Tone(Timbre.Saw, 220)
        {
            Attack = 0.05f, Hold = 1.95f, Decay = 0.08f, LowPass = 1400, Resonance = 0.3f, Voices = 3, Detune = 8, Wobble = 0.25f, WobbleRate = 6,
        },
        new Tone(Timbre.Sine, 330) { Level = 0.6f, Attack = 0.05f, Hold = 1.95f, Decay = 0.08f, Tremolo = 0.35f, TremoloRate = 6 },
        new Tone(Timbre.Sine, 660) { Level = 0.2f, Attack = 0.05f, Hold = 1.95f, Decay = 0.08f, Tremolo = 0.5f, TremoloRate = 3 },
    };

    [Sound("Horn Pulse", Loudness = -33, Vary = 0.03f)]
    static Synth Pulse() => new()
    {
        new Tone(Timbre.Sine, 440, 660) { Attack = 0.12f, Decay = 0.35f },
        new Tone(Timbre.Triangle, 220, 330) { Level = 0.5f, Attack = 0.1f, Decay = 0.3f, LowPass = 1200 },
    };

    /// <summary>
    /// Three clicks start at 0, 0.06 and 0.12. Both layers share Repeat and Every so that they
    /// strike together, and decays shorter than 0.06 keep the clicks apart.
    /// </summary>
    [Sound("Horn Clack", Loudness = -29, Vary = 0.04f)]
    static Synth Clack() => new()
    {
        new Tone(Timbre.Square, 900, 420) { Decay = 0.035f, LowPass = 3200, Repeat = 3, Every = 0.06f },
        new Noise { Level = 0.7f, Decay = 0.02f, BandPass = 2400, Repeat = 3, Every = 0.06f },
    };

    /// <summary>A fork that trembles.</summary>
    sealed class Hum : Component
    {
        public Transform fork;
        public int side;

        /// <summary>
        /// Swings between 2 - 3 = -1 and 2 + 3 = 5, mirrored by side. The angle is set, not added
        /// to, so it cannot drift, and the remainder keeps the sine's argument small however long
        /// the game runs.
        /// </summary>
        protected override void OnFrame() => fork.LocalRotation = side * (2 + 3 * MathF.Sin((float)(Time.Now * 40 % MathF.Tau)));
    }
}
