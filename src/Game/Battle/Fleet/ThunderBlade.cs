/*
 * Sets up ship 4: its measures, its table of volleys, what hangs on its wings and its page in the
 * gallery. Make fills Volleys once, when the type is first set up. Dress adds moving parts by
 * skin, and these run on their own: Loading slides a missile into place whenever it is enabled,
 * and Hatches works its lids from the clock alone. Dress hands the missiles to the WKShipSkin_4
 * that NewSkin makes, so the two belong together.
 */
namespace Torvane;

/// <summary>Ship 4, a fortress with rows of missiles: one heavy blade ahead, and missiles that hunt the rest.</summary>
sealed class ThunderBlade : ShipModel
{
    /// <summary>The heavy shot by its kind and weight, and the pairs that leave the wings.</summary>
    public static readonly (int Kind, float Weight, WingPair[] Pairs)[] Volleys = Make();

    public ThunderBlade() : base(4)
    {
        Wing = new(48, -30);
        Engines = [new(37, -122), new(0, -126)];
        Muzzles = [new(18, 134)];
        Sound = "Shot Plasma";
        Kick = 0.05f;
        Loudness = 0.7f;
        Strength = 1.3f;
    }

    public override WKShipSkin NewSkin(int number) => new WKShipSkin_4();

    public override void AddBullets(WKBulletConfig config)
    {
        config.ship4_bullMain_sprites = OfSkins("ship4");
        config.ship4_bullSub_sprites = OfSkins("ship4-wing");
    }

    public override void Mount(PlayerController gun)
    {
        gun.ship4skin4_missileSprite = Atlas.Load("bullets/rocket");
        gun.ship4skin4_missileExp = Content.Load("Pools/FxBull6InjExp");
        gun.ship4skin4_missileTrail = Content.Load("Pools/FxMissileTrail");
        EvolveForm.Add(gun, 4, LightBow.Build(gun));
    }

    /// <summary>On some skins missiles hang on the wings until they leave. The hatches of the best open in a wave.</summary>
    public override void Dress(ShipParts parts)
    {
        // Without a WKShipSkin_4 nothing would hold the renderers, so no missiles are made. They
        // are listed left first, then right.
        if (parts.Number is 4 or 5 or 6 && parts.Skin is WKShipSkin_4 bomber)
            bomber.missileRenderers = [.. new[] { -1, 1 }.Select(side =>
            {
                var missile = parts.New("Missile", "missile", HullOrder + 1, new(side * 1.4f, -0.24f));
                missile.Add(new Loading());
                parts.Body.Add(missile);
                return missile.Get<SpriteRenderer>();
            })];
        if (parts.Number == BestSkin)
            parts.Look.Add(new Hatches { parts = parts });
    }

    static (int, float, WingPair[])[] Make()
    {
        // Each set is an array of its own. As three is spread into four, a change to three also
        // reaches the rows that use four.
        WingPair[] one = [new(0, 15)], two = [new(0, 15), new(0.2f, 30)], three = [new(0.1f, 15), new(0.2f, 30), new(0, 5)],
            four = [.. three, new(0.3f, 45)];
        // Row (9, 5, three) is a heavy shot of kind 9 and weight 5 with three pairs, six shots
        // from the wings. The rows with Big copy the pairs, so four itself stays unchanged.
        return
        [
            (6, 1.5f, []), (7, 2.2f, []), (6, 2, one), (7, 2, one), (8, 3, one), (9, 4, one), (8, 3, two), (9, 4, two), (9, 5, two),
            (8, 4, three), (9, 5, three), (8, 4, four), (9, 5, four), (9, 6, four),
            (9, 7, [.. four.Select(pair => pair with { Big = pair.Angle == 5 })]),
            (9, 8, [.. four.Select(pair => pair with { Big = pair.Angle is 5 or 15 })]),
            (9, 10, [.. four, new(0.3f, 60)]),
        ];
    }

    /// <summary>The next missile slides up onto its rail.</summary>
    sealed class Loading : Component
    {
        /// <summary>
        /// This Time hides the clock of the same name inside the class.
        /// </summary>
        const float Way = 0.5f, Time = 0.25f;

        Vector2? at;

        protected override void OnEnabled()
        {
            // Kept from the first time only: if enabled again in mid-slide, the missile would
            // otherwise take a place below its rail for its rest. The old slide is stopped first
            // so that two do not pull at once.
            at ??= Transform.LocalPosition;
            Tweens.Stop(Transform);
            Transform.LocalPosition = at.Value - new Vector2(0, Way);
            Transform.LocalMoveTo(at.Value, Time).With(Ease.OutBack);
        }
    }

    sealed class Hatches : Component
    {
        const float Pace = 2.4f, Lag = 0.75f;

        /// <summary>Where the missiles sit in the right wing, from its root.</summary>
        static readonly Vector2[] places = [new(20, 4), new(44, 12), new(68, -6)];

        /// <summary>
        /// Must be set before the component wakes, as OnWake reads both wings from it.
        /// </summary>
        public ShipParts parts;

        readonly List<(Transform Lid, SpriteRenderer Light)> hatches = [];

        protected override void OnWake()
        {
            foreach (var (wing, side) in new[] { (parts.Left, -1), (parts.Right, 1) })
                foreach (var place in places)
                {
                    var light = new SpriteRenderer("engine/glow") { Size = new(0.5f), Color = SkinLights[0], Look = Light, Order = WingOrder + 1 };
                    var lid = parts.New("Hatch", "hatch", WingOrder + 2);
                    // For the place (20, 4) this gives (0.2, 0.22) on the right wing and (-0.2,
                    // 0.22) on the left.
                    wing.Transform[0].Host.Add(new SceneObject("[Hatch]", at: new Vector2(place.X * side, place.Y + 18) / 100) { light, lid });
                    hatches.Add((lid.Transform, light));
                }
        }

        protected override void OnFrame()
        {
            for (var i = 0; i < hatches.Count; i++)
            {
                var (lid, light) = hatches[i];
                // Below zero the sine counts as shut, so a lid is open for about 1.3 s of each 2.6
                // s. The list holds the left three and then the right three, so the remainder
                // gives both wings the same wave, each lid about 0.3 s after the one before.
                var open = Math.Max(0, MathF.Sin((float)(Time.Now % 1000) * Pace - i % places.Length * Lag));
                lid.LocalPosition = new(0, 0.22f * open);
                light.Alpha = open;
            }
        }
    }

    /// <summary>One to each side: how far out, and at which angle.</summary>
    public readonly record struct WingPair(float Out, float Angle, bool Big = false);

    [GalleryPage("Weapons/Ship 4")]
    static SceneObject Range() => WeaponPages.Range(4);
}
