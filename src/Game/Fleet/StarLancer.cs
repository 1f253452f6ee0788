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

    /// <summary>Four more lances wait round the evolved ship.</summary>
    public override void Mount(PlayerController gun) => EvolveForm.Add(gun, 7, EvolveForm.Orbit("bullets/ship7", 4, 96, new(20, 62), -3));

    [GalleryPage("Weapons/Ship 7")]
    static SceneObject Range() => WeaponPages.Range(7);
}
