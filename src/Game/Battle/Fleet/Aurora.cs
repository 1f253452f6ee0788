/*
 * Builds ship 1 through the overrides of ShipModel: its bullet pictures, the evolved form mounted
 * on the gun, and the extras of single skins. The shots are plain data: Fan turns angles into
 * barrels, Big enlarges some of them, and two tables are filled this way once, when the type is
 * initialised. Both tables have 17 rows, so an index that fits one fits the other. Curtain alone
 * works frame by frame, and redraws its own ribbon.
 */
namespace Torvane;

/// <summary>Ship 1, a dart: a steady fan that forgives small mistakes.</summary>
sealed class Aurora : ShipModel
{
    const float Nose = 1;

    /// <summary>A fan that grows wider; the last levels have big shots in it.</summary>
    public static readonly Barrel[][] Volleys =
    [
        [new(0, Nose, 0)],
        [new(0.08f, Nose, 0), new(-0.08f, Nose, 0)],
        [new(0, 1.1f, 0), new(-0.16f, Nose, 0), new(0.16f, Nose, 0)],
        Fan(2, 5),
        Fan(2.5f, 5, 0),
        Fan(2, 4, 6),
        Fan(0, 2.5f, 5, 7.5f),
        Fan(2, 4, 6, 8),
        Fan(0, 2.5f, 5, 7.5f, 10),
        Fan(2, 4, 6, 8, 10),
        Fan(0, 2.5f, 5, 7.5f, 10, 12.5f),
        Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f),
        Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f, 0),
        Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f, 0.5f),
        Big(Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f, 0.5f), 0.5f, 3.5f),
        Big(Fan(1.5f, 3.5f, 5.5f, 7.5f, 9.5f, 11.5f, 0.5f), 0.5f, 1.5f, 3.5f, 5.5f),
        Fan(0.5f, 2, 3.5f, 5, 7.5f, 10, 12.5f),
    ];

    /// <summary>
    /// No angle here is 0, so no shot flies straight ahead and each count is even: 4 at first, 14
    /// in the last five rows. Of those, the two rows with Big enlarge 4 and 8 shots.
    /// </summary>
    public static readonly Barrel[][] Evolved =
    [
        Fan(1, 3), Fan(1, 3), Fan(1, 3), Fan(1, 3),
        Fan(1, 3, 6), Fan(1, 3, 6),
        Fan(1, 3, 6, 9), Fan(1, 3, 6, 9),
        Fan(1, 3, 6, 9, 12), Fan(1, 3, 6, 9, 12),
        Fan(1, 3, 6, 9, 12, 15), Fan(1, 3, 6, 9, 12, 15),
        Fan(1, 3, 6, 9, 12, 15, 18), Fan(1, 3, 6, 9, 12, 15, 18),
        Big(Fan(1, 3, 6, 9, 12, 15, 18), 1, 6),
        Big(Fan(1, 3, 6, 9, 12, 15, 18), 1, 3, 6, 9),
        Fan(1, 3, 6, 9, 12, 15, 18),
    ];

    public Aurora() : base(1)
    {
        Wing = new(34, -50);
        Engines = [new(22, -128)];
        Muzzles = [new(0, 160)];
        Sound = "Shot Pulse";
    }

    public override void AddBullets(WKBulletConfig config)
    {
        config.ship1_bull_sprites = OfSkins("ship1");
        config.ship1_lone_sprites = OfSkins("ship1-lone");
    }

    /// <summary>
    /// Veils builds a new object at each call, so two guns never share one.
    /// </summary>
    public override void Mount(PlayerController gun) => EvolveForm.Add(gun, 1, Veils());

    /// <summary>
    /// Some skins have two inner barrels, whose shots glow. The best lights up at the nose with each volley, and curtains of light wave behind its wing tips.
    /// </summary>
    public override void Dress(ShipParts parts)
    {
        if (parts.Number is 4 or 5 or 6)
            parts.AddGuns("barrel", new(38, 52), 80, HullOrder - 1);
        // From here on, everything belongs to the best skin alone.
        if (parts.Number != BestSkin)
            return;
        foreach (var side in new[] { -1, 1 })
            parts.Body.Add(new SceneObject("Curtain", at: new(side * 1.34f, -1.16f)) { new Curtain { side = side } });
        var flare = new Particles("engine/flare")
        {
            Loop = false, PlayOnEnable = false, Duration = 0.05f, Bursts = [new(1)],
            From = Emitter.Circle(), Speed = 0, Lifetime = 0.1f, Size = (0.9f, 1.3f), Angle = (-20, 20),
            InWorld = false, Order = 5, Look = Light, Colors = new Gradient(Color.White, Color.Hex("#6FE0FF")).Fade((0, 0.8f), (1, 0)),
        };
        // The flare does not play when enabled. It stays dark until whoever holds this list plays
        // it, and then gives one particle for a tenth of a second.
        parts.Skin.fxMuzzleFlashes = [flare];
        parts.Skin.Host.Add(new SceneObject("NoseLight", at: new(0, 0.82f)) { flare });
    }

    /// <summary>Northern lights: a ribbon that waves behind the ship.</summary>
    sealed class Curtain : Component
    {
        const int Points = 12;
        const float Length = 2.1f, Wave = 0.2f;

        /// <summary>
        /// -1 or 1. It mirrors the sway and also shifts its phase, so the two ribbons do not move
        /// as one; 0 would leave a straight line.
        /// </summary>
        public int side;

        readonly LineRenderer ribbon = new("engine/beam", 0.85f)
        {
            InWorld = false, Look = Light, Order = 0, RoundEnds = false, Widths = new() { { 0, 0.25f }, { 0.3f, 1 }, { 1, 0.5f } },
            Colors = new Gradient(Color.Hex("#7FFFF0"), Color.Hex("#8C7CFF")).Fade((0, 0), (0.12f, 1), (0.6f, 0.6f), (1, 0)),
        };

        protected override void OnWake() => Host.Add(new SceneObject("[Light]") { ribbon });

        protected override void OnFrame()
        {
            // The remainder is taken before the cast, so the float stays small and keeps steps
            // fine enough for a smooth wave.
            var time = (float)(Time.Now % 1000);
            ribbon.Count = Points;
            for (var i = 0; i < Points; i++)
            {
                // Runs from 0 at the wing to 1 at the tip; the float in the divisor prevents
                // whole-number division.
                var far = i / (Points - 1f);
                // The sway grows with the distance, so the root stays fixed while the tip moves
                // between -0.12 and 0.52 to its side. Subtracting far * 5 delays the lower points,
                // which makes the wave run downwards.
                ribbon.Points[i] = new(side * (Wave * far * (1 + 1.6f * MathF.Sin(time * 3.1f - far * 5 + side))), -Length * far);
            }
        }
    }

    /// <summary>One shot to each side for every angle, one alone for 0.</summary>
    static Barrel[] Fan(params ReadOnlySpan<float> angles)
    {
        var fan = new List<Barrel>();
        foreach (var angle in angles)
        {
            // Fan(2.5f, 5, 0) gives five barrels: 2.5, -2.5, 5, -5 and a single 0, which would
            // otherwise be doubled.
            fan.Add(new(0, Nose, angle));
            if (angle != 0)
                fan.Add(new(0, Nose, -angle));
        }
        return [.. fan];
    }

    /// <summary>Curtains of light hang from the wings of the evolved ship, while the guns about it are silent.</summary>
    static SceneObject Veils()
    {
        var veils = new SceneObject("Veils")
        {
            new Animator
            {
                // The clips find their targets by name, so "Left" and "Right" must match the
                // children added below.
                new Clip("Unfold", 0.4f).Scale("Left", (0, 0.1f), (0.4f, 1)).With(Ease.OutBack).Scale("Right", (0, 0.1f), (0.4f, 1)).With(Ease.OutBack)
                    .Next("Wave"),
                new Clip("Wave", 1.6f, loop: true)
                    .Turn("Left", (0, 0), (0.8f, -9), (1.6f, 0)).Turn("Right", (0, 0), (0.8f, 9), (1.6f, 0))
                    .Stretch("Left", (0, 1, 1), (0.8f, 1.12f, 0.94f), (1.6f, 1, 1)).Stretch("Right", (0, 1, 1), (0.8f, 1.12f, 0.94f), (1.6f, 1, 1)),
            },
        };
        foreach (var side in new[] { -1, 1 })
            veils.Add(new SceneObject(side < 0 ? "Left" : "Right", at: new(side * 24, 6))
            {
                new SpriteRenderer("ships/veil") { Size = new(92, 184), FlipX = side < 0, Look = Light, Order = 1 },
            });
        veils.Add(EvolveForm.Growing(veils.Transform));
        return veils;
    }

    /// <summary>
    /// Compares the size of the angle exactly, so one entry catches both sides but must be the same
    /// number as in the fan. Enlarging 0.5 and 3.5 changes four shots; the rest pass through as
    /// they are.
    /// </summary>
    static Barrel[] Big(Barrel[] fan, params float[] angles) =>
        [.. fan.Select(shot => angles.Contains(MathF.Abs(shot.Angle)) ? shot with { Big = true, Weight = 1.25f } : shot)];

    [GalleryPage("Weapons/Ship 1")]
    static SceneObject Range() => WeaponPages.Range(1);
}
