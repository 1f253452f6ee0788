/*
 * Describes ship 2 to the game: the constructor places its wings, engines and muzzles, and Mount
 * and Dress hang an evolve marker and skin-dependent parts on the objects that they are given.
 * Make builds the table Volleys once, from small local functions that stand for fixed barrel
 * places. Hinges and Arc work out their pose in each frame from the game clock alone, so they have
 * nothing to reset.
 */
namespace Torvane;

/// <summary>Ship 2, two hulls with horns ahead: a wide curtain of shots with a thin middle.</summary>
sealed class Twinfang : ShipModel
{
    /// <summary>How fast the fan opens and shuts.</summary>
    public const float FanPace = 3;

    /// <summary>Rows of shots from all along the wings.</summary>
    public static readonly Barrel[][] Volleys = Make();

    public Twinfang() : base(2)
    {
        Wing = new(54, -30);
        Engines = [new(46, -118)];
        Muzzles = [new(44, 134)];
        Sound = "Shot Twin";
        Loudness = 0.57f;
    }

    public override void AddBullets(WKBulletConfig config) => config.ship2_bull_sprites = OfSkins("ship2");

    /// <summary>Marks where the rows of the evolved ship cross: there it hurts most.</summary>
    public override void Mount(PlayerController gun)
    {
        const float Crossing = 450;
        var crossing = new SceneObject("Crossing", at: new(0, Crossing))
        {
            new Animator
            {
                // The clip finds its target by the name Sight, so the child below must keep it.
                // The turn covers 90 degrees and starts again at 0, which is seamless for a
                // picture that looks the same after a quarter turn; the scale begins and ends at
                // 1, so it does not jump either.
                new Clip("Turn", 2.4f, loop: true).Turn("Sight", (0, 0), (2.4f, 90)).With(Ease.Linear)
                    .Scale("Sight", (0, 1), (0.3f, 1.16f), (0.6f, 1), (2.4f, 1)),
            },
            new SceneObject("Sight")
            {
                new SpriteRenderer("effects/sight") { Size = new(120, 120), Color = SkinLights[0].Fade(0.55f), Look = Light, Order = -4 },
            },
        };
        crossing.Add(EvolveForm.Growing(crossing.Transform));
        EvolveForm.Add(gun, 2, crossing);
    }

    /// <summary>The horns of some skins swing with the fan that they fire; on the best an arc jumps from hull to hull.</summary>
    public override void Dress(ShipParts parts)
    {
        if (parts.Number is 4 or 5 or 6)
            parts.Look.Add(new Hinges { horns = Array.ConvertAll(parts.AddGuns("horn", new(44, 116), 56, HullOrder - 1), static horn => horn.Transform) });
        if (parts.Number == BestSkin)
            parts.Body.Add(new SceneObject("Arc", at: new(0, 1.28f)) { new Arc() });
    }

    /// <summary>Opens and shuts the horns in step with the shots.</summary>
    sealed class Hinges : Component
    {
        const float Open = 12, Way = 20;

        public Transform[] horns;

        protected override void OnFrame()
        {
            // The angle swings between -8 and 32 degrees, once in about 2.1 seconds (2π / 3), and
            // the second horn mirrors the first.
            var angle = Open + Way * MathF.Sin((float)Time.Now * FanPace);
            (horns[0].LocalRotation, horns[1].LocalRotation) = (angle, -angle);
        }
    }

    sealed class Arc : Component
    {
        const float Half = 0.44f, Height = 0.1f, Period = 0.9f, Lit = 0.55f;

        readonly LineRenderer line = new("engine/lightning", 0.3f)
        {
            InWorld = false, Jitter = 0.13f, Color = SkinLights[5], Look = Light, Order = HullOrder + 2,
        };

        protected override void OnWake() => Host.Add(new SceneObject("[Light]") { line });

        protected override void OnFrame()
        {
            // The remainder is taken before the cast, so rounding to float touches a number below
            // 0.9 and not the whole clock. The arc is lit for 0.495 of every 0.9 seconds.
            var phase = (float)(Time.Now % Period) / Period;
            line.On = phase < Lit;
            line.Set(new(-Half, 0), new(Half, Height * phase));
        }
    }

    static Barrel[][] Make()
    {
        const float Usual = 1.452f, Strong = 1.815f, Strongest = 2.178f;
        // The side sets only the place. The angle is not mirrored with it, so the rows give left
        // shots an angle of 0 or more and right shots 0 or less.
        static Barrel C(float angle, float weight = Usual) => new(0, 1, angle, weight);
        static Barrel A(int side, float angle, float weight = Usual) => new(side * 0.25f, 1, angle, weight);
        static Barrel N(int side, float angle, float weight = Usual) => new(side * 0.075f, 1, angle, weight);
        static Barrel B(int side, float angle, float weight = Usual) => new(side * 0.65f, 0.9f, angle, weight);
        static Barrel D(int side, float angle, float weight = Usual) => new(side * 0.85f, 0.6f, angle, weight);
        const int L = -1, R = 1;

        // Named after its row in the returned table, counted from 0, not after its shots: nine is
        // row 9 and has ten of them, thirteen is row 13 and has fourteen.
        Barrel[] nine =
            [B(L, 15), B(L, 10), A(L, 10), A(L, 5), N(R, -2.5f), N(L, 2.5f), A(R, -5), A(R, -10), B(R, -10), B(R, -15)];
        Barrel[] ten = [.. nine, N(L, 0)], eleven = [.. nine, N(R, 0), N(L, 0)];
        Barrel[] thirteen = [D(L, 15), .. eleven, D(R, -15)];

        // The limit parts the places 0, 0.075 and 0.25 from 0.65 and 0.85.
        static bool IsInner(Barrel shot) => MathF.Abs(shot.X) < 0.3f;
        static bool IsCentre(Barrel shot) => IsInner(shot) && shot.Angle == 0;
        // Row 14 makes the two straight inner shots strongest and the pair at 5 degrees strong;
        // row 15 makes all eight inner shots strong alike. The with expressions copy the barrels,
        // so row 13 stays as it was.
        return
        [
            [C(0, 1.283f)],
            [A(L, 0, 1.252f), A(R, 0, 1.252f)],
            [A(L, 0), C(0), A(R, 0)],
            [A(L, 7.5f), N(R, -2.5f), N(L, 2.5f), A(R, -7.5f)],
            [A(L, 5), A(L, 10), C(0), A(R, -10), A(R, -5)],
            [A(L, 6.5f), A(L, 10), N(R, -2.5f), N(L, 2.5f), A(R, -10), A(R, -6.5f)],
            [A(L, 6.5f), A(L, 10), B(L, 10), C(0), A(R, -10), A(R, -6.5f), B(R, -10)],
            [A(L, 6.5f), A(L, 10), B(L, 10), N(R, -2.5f), N(L, 2.5f), A(R, -10), A(R, -6.5f), B(R, -10)],
            [B(L, 15), B(L, 10), A(L, 10), A(L, 5), C(0), A(R, -5), A(R, -10), B(R, -10), B(R, -15)],
            nine,
            ten,
            eleven,
            [D(L, 15), .. ten, D(R, -15)],
            thirteen,
            [.. thirteen.Select(shot => IsCentre(shot) ? shot with { Big = true, Weight = Strongest }
                : IsInner(shot) && MathF.Abs(shot.Angle) == 5 ? shot with { Big = true, Weight = Strong } : shot)],
            [.. thirteen.Select(shot => IsInner(shot) ? shot with { Big = true, Weight = Strong } : shot)],
            [
                D(L, 15), D(L, 20), B(L, 15), B(L, 10), A(L, 10, 2.52f), A(L, 5, 2.52f), N(R, -2.5f, 2.64f), N(L, 0, 2.64f), N(L, 2.5f, 2.64f),
                A(R, -5, 2.64f), A(R, -10, 2.64f), B(R, -10, 2.64f), B(R, -15), D(R, -15), D(R, -20),
            ],
        ];
    }

    [GalleryPage("Weapons/Ship 2")]
    static SceneObject Range() => WeaponPages.Range(2);
}
