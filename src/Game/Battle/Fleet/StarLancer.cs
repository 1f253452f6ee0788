using System.Numerics;

namespace Torvane;

/// <summary>Ship 7, a needle on an X of blades: a storm of needles with two homing lances.</summary>
sealed class StarLancer : ShipModel
{
    /// <summary>The shots from the nose by number and weight, big ones first, and the weight of those from its sides.</summary>
    public static readonly (int Big, float BigWeight, int Count, float Weight, float Side)[] Volleys =
    [
        (0, 0, 1, 2.248f, 1.405f), (0, 0, 2, 1.687f, 2.202f), (0, 0, 3, 1.5f, 3), (0, 0, 4, 1.5f, 4), (0, 0, 4, 2.25f, 5), (0, 0, 5, 2.2f, 6),
        (0, 0, 5, 2.5f, 6), (0, 0, 6, 2.3f, 6), (0, 0, 6, 2.7f, 6), (0, 0, 7, 2.6f, 6), (0, 0, 7, 2.6f, 6), (0, 0, 7, 2.8f, 7), (0, 0, 7, 3, 8),
        (0, 0, 8, 3, 8), (2, 4, 6, 3, 8), (4, 4, 4, 3, 8), (4, 4, 5, 3, 8),
    ];

    public StarLancer() : base(7)
    {
        Wing = new(20, -20);
        Engines = [new(0, -128)];
        Muzzles = [new(0, 174), new(37, 118)];
        Strength = 1.11f;
        BestSkin = 6;
        Sound = "Shot Needle";
    }

    public override void AddBullets(WKBulletConfig config) => config.ship7_bullMain_sprites = OfSkins("ship7");

    /// <summary>More lances wait round the evolved ship.</summary>
    public override void Mount(PlayerController gun)
    {
        var lances = new SceneObject("Lances", at: new(0, 118));
        gun.Host.Add(lances);
        gun.evolve7_bullOri = lances.Transform;
        EvolveForm.Add(gun, 7, EvolveForm.Orbit("bullets/ship7", [2, 4, 6], 96, new(20, 62), -3));
    }

    /// <summary>Forked lances on some skins: what they hit splits. The X of the best whirls with each volley of them.</summary>
    public override void Dress(ShipParts parts)
    {
        if (parts.Number is 4 or 5 or 6)
            parts.AddGuns("fork", new(37, 106), 62, HullOrder + 1);
        if (parts.Number == BestSkin)
            parts.Look.Add(new Whirl { skin = parts.Skin, blades = [parts.Left.Transform, parts.Right.Transform] });
    }

    /// <summary>Turns the blades an eighth round the hull, and back.</summary>
    sealed class Whirl : FiringPart
    {
        const float Turn = 45, There = 0.22f, Back = 0.5f, Rest = 0.7f;

        public Transform[] blades;

        Vector2[] roots;
        double next;

        protected override void OnWake() => roots = Array.ConvertAll(blades, static blade => blade.LocalPosition);

        protected override void Fire()
        {
            if (Time.Now < next)
                return;
            next = Time.Now + There + Back + Rest;
            Tweens.Drive(this, 0, Turn, There, Place).With(Ease.OutCubic).Then(() => Tweens.Drive(this, Turn, 0, Back, Place).With(Ease.OutBack));
        }

        void Place(float angle)
        {
            for (var i = 0; i < blades.Length; i++)
            {
                blades[i].LocalPosition = Vector2.Transform(roots[i], Matrix3x2.CreateRotation(angle * MathF.PI / 180));
                blades[i].LocalRotation = angle;
            }
        }
    }

    [GalleryPage("Weapons/Ship 7")]
    static SceneObject Range() => WeaponPages.Range(7);
}
