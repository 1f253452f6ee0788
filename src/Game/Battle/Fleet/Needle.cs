/*
 * Defines ship 3: its volleys by weapon level, its hull figures and what some skins add. NewSkin
 * makes the skin object that Dress later fills with aiming guns and their line of sight. On the
 * best skin Beats lays moving shadows over the wings. The fuller volleys come from Block, the
 * first six are written out.
 */
namespace Torvane;

/// <summary>Ship 3, a bat with ears: the fastest stream, straight ahead.</summary>
sealed class Needle : ShipModel
{
    /// <summary>A tight block straight ahead.</summary>
    public static readonly Barrel[][] Volleys =
    [
        [new(0, 0, 0, 1.15f)],
        [new(-0.1f, 0, 0, 1.15f), new(0.1f, 0, 0, 1.15f)],
        [new(0, 0, 0, 1.15f), new(0.28f, -0.1f, 0, 1.15f, Row: 1), new(-0.28f, -0.1f, 0, 1.15f, Row: 1)],
        [new(0.08f, 0, 0, 1.15f), new(-0.08f, 0, 0, 1.15f), new(0.28f, -0.1f, 0, 1.15f, Row: 1), new(-0.28f, -0.1f, 0, 1.15f, Row: 1)],
        [
            new(0, 0.03f, 0, 1.15f), new(0.15f, 0, 0, 1.15f, Row: 1), new(-0.15f, 0, 0, 1.15f, Row: 1),
            new(0.28f, -0.1f, 0, 1.15f, Row: 2), new(-0.28f, -0.1f, 0, 1.15f, Row: 2),
        ],
        [
            new(0.15f, 0.1f, 0, 1.15f), new(-0.15f, 0.1f, 0, 1.15f), new(0.32f, 0.05f, 0, 1.15f, Row: 1), new(-0.32f, 0.05f, 0, 1.15f, Row: 1),
            new(0.47f, 0, 0, 1.15f, Row: 2), new(-0.47f, 0, 0, 1.15f, Row: 2),
        ],
        Block(1.15f, 1.15f, 1.15f, 1.15f),
        Block(2.3f, 1.15f, 1.15f, 1.15f),
        Block(2.3f, 1.15f, 1.15f, 1.15f),
        Block(1.15f, 1.15f, 1.15f, 1.15f),
        Block(2.3f, 1.15f, 1.15f, 1.15f),
        Block(2.3f, 2.3f, 1.15f, 1.15f),
        Block(2.3f, 1.3f, 1.3f, 1.3f),
        Block(2.3f, 1.45f, 1.45f, 1.45f),
        Block(4.6f, 1.45f, 1.45f, 1.45f, bigCentre: true),
        Block(4.6f, 1.45f, 1.45f, 2.175f, bigCentre: true, bigMiddle: true),
        Block(2.35f, 2, 2, 2),
    ];

    public Needle() : base(3)
    {
        Wing = new(30, -20);
        Engines = [new(18, -122)];
        Muzzles = [new(24, 124)];
        Sound = "Shot Gatling";
    }

    /// <summary>
    /// Dress relies on this type: with another skin class its cast fails and the aiming guns are
    /// left out.
    /// </summary>
    public override WKShipSkin NewSkin(int number) => new WKShipSkin_3Sub { isMerged = number == MergedSkin };

    public override void AddBullets(WKBulletConfig config) => config.ship3_bull_sprites = OfSkins("ship3");

    /// <summary>Some skins have guns that aim by themselves. The wings of the best beat too fast to be seen.</summary>
    public override void Dress(ShipParts parts)
    {
        const float Sight = 9;
        // This comes before the early return below, so the best skin has its shadows whether or
        // not it carries guns.
        if (parts.Number == BestSkin)
            parts.Look.Add(new Beats { parts = parts });
        if (parts.Number is not (4 or 5 or 6) || parts.Skin is not WKShipSkin_3Sub aiming)
            return;
        // Gun and muzzle are added in step, so the same index in tGuns and tMuzzles means the same
        // gun.
        foreach (var gun in parts.AddGuns("gun", new(74, -4), 66, HullOrder + 1))
        {
            var muzzle = new SceneObject("Muzzle", at: new(0, 0.66f));
            gun.Add(muzzle);
            aiming.tGuns.Add(gun.Transform);
            aiming.tMuzzles.Add(muzzle.Transform);
        }
        aiming.los = new() { targetMask = Layers.Mask(Layers.Enemy) };
        // The box is 18 by 18 and its centre lies 9 ahead, so it reaches 9 to either side and 18
        // forward, with its rear edge at the ship. Enemies behind are not sighted.
        parts.Body.Add(new SceneObject("[Sight]", Layers.PlayerBullet) { aiming.los, new BoxCollider(2 * Sight, 2 * Sight, new(0, Sight)) });
    }

    /// <summary>Shadows of the wings, where they have just been.</summary>
    sealed class Beats : Component
    {
        const int Shadows = 3;
        const float Reach = 15, Pace = 31;

        public ShipParts parts;

        readonly List<(SpriteRenderer Shadow, int Side)> shadows = [];

        /// <summary>
        /// Parts must be set before this runs, as Dress does in the initializer. Three shadows go
        /// on each wing, one order below it, with the left ones flipped.
        /// </summary>
        protected override void OnWake()
        {
            foreach (var (wing, side) in new[] { (parts.Left, -1), (parts.Right, 1) })
                for (var i = 0; i < Shadows; i++)
                {
                    var shadow = new SpriteRenderer($"ships/3/wing", parts.Palette) { FlipX = side < 0, Order = WingOrder - 1, Look = Light };
                    wing.Add(new SceneObject("[Shadow]") { shadow });
                    shadows.Add((shadow, side));
                }
        }

        protected override void OnFrame()
        {
            for (var i = 0; i < shadows.Count; i++)
            {
                var (shadow, side) = shadows[i];
                // The modulo keeps the number small enough for a float to stay exact within a
                // beat. Shadows of a wing are 0.8 radians apart, about 0.026 s at this pace, and i
                // % Shadows gives both wings the same phases.
                var beat = MathF.Sin((float)(Time.Now % 1000) * Pace + i % Shadows * 0.8f);
                // Side turns the angle round for the left wing, so the two beat as mirror images,
                // up to 15 degrees each way.
                shadow.Transform.LocalRotation = side * Reach * beat;
                // A shadow is clearest, at 0.34, at the ends of its swing and vanishes as it
                // passes the middle.
                shadow.Alpha = 0.34f * Math.Abs(beat);
            }
        }
    }

    /// <summary>
    /// Seven barrels in a wedge, with Row counting outward from the centre. Right and left weigh
    /// one barrel each, middle weighs two, and the outermost pair stays at 1.15. Block(4.6f, 1.45f,
    /// 1.45f, 2.175f) thus comes to 4.6 + 2.9 + 4.35 + 2.3 = 14.15.
    /// </summary>
    static Barrel[] Block(float centre, float right, float left, float middle, bool bigCentre = false, bool bigMiddle = false) =>
    [
        new(0, 0.15f, 0, centre, bigCentre),
        new(0.15f, 0.1f, 0, right, Row: 1), new(-0.15f, 0.1f, 0, left, Row: 1),
        new(0.32f, 0.05f, 0, middle, bigMiddle, 2), new(-0.32f, 0.05f, 0, middle, bigMiddle, 2),
        new(0.47f, 0, 0, 1.15f, Row: 3), new(-0.47f, 0, 0, 1.15f, Row: 3),
    ];

    [GalleryPage("Weapons/Ship 3")]
    static SceneObject Range() => WeaponPages.Range(3);
}
