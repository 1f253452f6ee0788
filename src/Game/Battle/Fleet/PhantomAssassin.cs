using Torvane.Engine.Synthesis;

namespace Torvane;

/// <summary>Ship 6, an arrowhead in shards: daggers that burst into splinters among crowds.</summary>
sealed class PhantomAssassin : ShipModel
{
    /// <summary>
    /// The slim daggers, the heavy one, and its kind: it bursts into more splinters from 8 and from 15 on. Scale is a place in the lists of sizes.
    /// </summary>
    public static readonly ((float Weight, float Speed, int Scale) Side, (float Weight, float Speed, int Scale) Main, int Kind)[] Volleys =
    [
        ((0.644f, 10, 0), (1.288f, 20, 0), 1),
        ((1.147f, 10, 0), (2.294f, 20, 0), 2),
        ((1.65f, 10, 0), (3.3f, 20, 0), 3),
        ((2.2f, 15, 0), (4.4f, 25, 1), 4),
        ((2.75f, 15, 1), (5.5f, 25, 1), 5),
        ((2.75f, 15, 1), (6.6f, 25, 1), 6),
        ((2.75f, 20, 1), (7.7f, 25, 2), 7),
        ((2.75f, 20, 1), (8.25f, 25, 2), 8),
        ((2.75f, 20, 2), (8.8f, 25, 2), 9),
        ((3.3f, 25, 2), (8.8f, 30, 3), 10),
        ((3.3f, 25, 2), (9.35f, 30, 3), 11),
        ((3.85f, 25, 2), (9.35f, 30, 3), 12),
        ((3.85f, 30, 2), (9.9f, 30, 3), 13),
        ((4.1f, 32, 2), (10.45f, 32, 3), 13),
        ((4.2f, 34, 2), (11.1f, 34, 4), 13),
        ((4.3f, 36, 2), (11.7f, 36, 4), 13),
        ((4.6f, 40, 3), (14.2f, 40, 4), 16),
    ];

    public PhantomAssassin() : base(6)
    {
        Wing = new(70, -40);
        Extras = [new("blade", new(42, 10), HullOrder)];
        Engines = [new(14, -132)];
        Muzzles = [new(0, 158), new(46, 60)];
        Sound = "Shot Dagger";
    }

    public override void AddBullets(WKBulletConfig config)
    {
        config.ship6_bullMain_sprites = OfSkins("ship6");
        config.ship6_bullSub_sprites = OfSkins("ship6-side");
        config.ship6_bullExp_sprites = OfSkins("ship6-splinter");
    }

    public override void Mount(PlayerController gun)
    {
        var razors = OfSkins("ship6-razor");
        gun.ship6skin4_qorShot = new QorSinWaveBulletNwayShot
        {
            _BulletPrefab = Content.Load("Pools/Razor"), _BulletNum = 1, _WayNum = 1, _CenterAngle = 0, _BulletSpeed = 9, _WaveRangeSize = 50, _WaveSpeed = 7,
            _InitialPooling = false, canShootWhileDisabled = false, shotAudioClip = "Razor",
            onGetBullet = bullet => bullet.InChildren<SpriteRenderer>().Picture = BulletController.OfSkin(razors, 6),
        };
        gun.Host.Add(new SceneObject("Razor", at: new(0, 70)) { gun.ship6skin4_qorShot });
        EvolveForm.Add(gun, 6, EvolveForm.Orbit("bullets/ship6-side", [5, 7, 9], 100, new(15, 54), 2));
    }

    /// <summary>The shards float beside one another. On some skins a razor hangs below the nose; those of the best one change their places.</summary>
    public override void Dress(ShipParts parts)
    {
        parts.Look.Add(new Floating
        {
            blades = parts.Extras, wings = [parts.Left.Transform[0], parts.Right.Transform[0]], isRestless = parts.Number == BestSkin,
        });
        if (parts.Number is 4 or 5 or 6)
            parts.Body.Add(parts.New("Razor", "razor", HullOrder + 1, new(0, 0.86f)));
    }

    /// <summary>Its splinters want company.</summary>
    public override float Appeal(Enemy target) => 0.3f * Math.Min(5, Company(target, 1.2f, 1.2f));

    [GalleryPage("Weapons/Ship 6")]
    static SceneObject Range() => WeaponPages.Range(6);

    /// <summary>Goes through everything, and hurts each enemy once. Now and then that is enough for any but a boss.</summary>
    [Template("Pools/Razor")]
    static SceneObject Razor() => new("Razor", Layers.PlayerBullet, tag: "bull")
    {
        new BulletController { despawnOnDestroy = false, destroyedOnHit = false, reHitSameTarget = false, headShotChance = 0.1f },
        new QorBullet(),
        new SpriteRenderer("bullets/ship6-razor") { Order = BulletController.DEFAULT_SORTORDER, Look = Light },
        new BoxCollider(1, 0.5f),
    };

    [Sound("Shot Dagger", Loudness = -31, Vary = 0.05f)]
    static Synth Dagger() => new()
    {
        new Noise { Level = 0.9f, Attack = 0.004f, Decay = 0.06f, HighPass = 2500, BandPass = 5200, BandPassTo = 3000 },
        new Tone(Timbre.Sine, 2093, 2090) { Level = 0.22f, At = 0.03f, Decay = 0.14f },
        new Tone(Timbre.Sine, 3136, 3130) { Level = 0.12f, At = 0.05f, Decay = 0.12f },
    };

    [Sound("Razor", Loudness = -27, Vary = 0.04f)]
    static Synth Throw() => new()
    {
        new Noise { Attack = 0.04f, Decay = 0.3f, BandPass = 1800, BandPassTo = 5200, Resonance = 0.5f, Tremolo = 0.7f, TremoloRate = 22 },
        new Tone(Timbre.Sine, 1568, 1560) { Level = 0.3f, Decay = 0.3f, Tremolo = 0.5f, TremoloRate = 22 },
    };

    sealed class Floating : Component
    {
        const float Reach = 0.05f, Swap = 0.9f;

        public Transform[] blades, wings;
        public bool isRestless;

        Vector2[] homes;

        protected override void OnBegin() => homes = [.. blades.Select(static blade => blade.LocalPosition)];

        protected override void OnFrame()
        {
            var time = (float)(Time.Now % 1000);
            for (var i = 0; i < blades.Length; i++)
            {
                blades[i].LocalPosition = homes[i] + new Vector2(0, Reach * MathF.Sin(time * 2.6f + i * 0.7f) + Forward(time));
                wings[i].LocalPosition = new(0, Reach * MathF.Sin(time * 2.2f + 2 + i * 0.7f) - Forward(time));
            }
        }

        /// <summary>The inner pair runs ahead while the outer one falls back, and the other way round.</summary>
        float Forward(float time) => isRestless ? 0.22f * Math.Clamp(MathF.Sin(time * Swap * MathF.PI) * 3, -1, 1) : 0;
    }
}
