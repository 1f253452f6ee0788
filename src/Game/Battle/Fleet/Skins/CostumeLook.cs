using static Torvane.ShipCostume;

namespace Torvane;

/// <summary>
/// What a costume looks like, on every ship that has it: the palette "costumeNUMBER" of the ship's own pictures, one or two trinkets, and for some a part that
/// stands elsewhere. Like all that is the player's it has no warm colours: those belong to pickups and enemies.
/// </summary>
/// <param name="Ships">By their numbers.</param>
/// <param name="About">The text that tells what it does.</param>
sealed record CostumeLook(ShipCostume Costume, int[] Ships, string About, params Trinket[] Trinkets)
{
    /// <summary>In the order of their numbers.</summary>
    public static readonly CostumeLook[] All =
    [
        new(HALLOWEEN, [1, 4, 9], "txt_costume_halloween", new Trinket("lantern", Spot.Wings) { Swing = 8, Shine = 0.9f }),
        new(WORLDCUP, [2, 7, 10, 12], "txt_costume_cosmetic", new Trinket("ball", Spot.Spine) { Spin = -70, Size = 0.9f }),
        new(CHRISTMAS, [1, 3, 11], "txt_costume_cosmetic", new Trinket("bell", Spot.Wings) { Swing = 14 },
            new Trinket("snow", Spot.Spine) { Off = new(0, -14), Size = 0.72f }),
        new(DRAGONFIRE, [14], "desc_ship_costume_dragonfire", new Trinket("flame", Spot.Wings) { Pulse = 0.16f, Shine = 1 }) { WingsLieOver = true },
        new(CELESTIAL, [13], "desc_celestial_costume", new Trinket("halo", Spot.Tip) { Pulse = 0.05f, Shine = 0.5f }, new Trinket("engine/star", Spot.Wings)
        {
            Size = 0.9f, Pulse = 0.4f, IsLight = true,
        }),
        new(VOIDSHADOW, [6, 12], "desc_ship6_costume_halloween", new Trinket("engine/star", Spot.Wings) { Size = 1.7f, Pulse = 0.5f, IsLight = true },
            new Trinket("engine/star", Spot.Spine) { Size = 1.9f, Pulse = 0.4f, IsLight = true }) { Gap = 12 },
        new(CHRISTMAS24, [10, 15], "txt_costume_ship10_christmas24", new Trinket("ribbon", Spot.Spine) { Pulse = 0.05f }),
        new(LUNARNY25, [8, 11], "txt_costume_ship8_lunar25", new Trinket("paper", Spot.Wings) { Off = new(0, 34), Swing = 9, Shine = 0.6f }),
        new(VALENTINE25, [4], "txt_costume_ship4_valentine25", new Trinket("heart", Spot.Wings) { Pulse = 0.14f },
            new Trinket("bow", Spot.Tip) { WhenEvolved = true }),
        new(STPATRICK25, [5], "txt_costume_ship5_stpatrick", new Trinket("clover", Spot.Wings) { Spin = 26, Shine = 0.4f }),
        new(VIP15, [15], "txt_costume_vip15", new Trinket("crown", Spot.Spine) { Shine = 0.3f }),
        new(EASTER25, [10], "desc_costume_ship10_easter25", new Trinket("egg", Spot.Wings) { Swing = 10 })
        {
            WithWing = (SuperWings.Eggbit, "desc_easter25_setbonus"),
        },
        new(ZEL25, [3], "desc_costume_ship3_zel25", new Trinket("top", Spot.Spine) { Spin = 300, Size = 0.8f })
        {
            HasOwnPictures = true, WithWing = (SuperWings.EmberstarHawk, "desc_zel25_setbonus_wc"),
        },
        new(SUMMER25, [2], "desc_costume_ship2_summer25", new Trinket("bubble", Spot.Tip) { Off = new(0, -14), Size = 0.9f, Pulse = 0.1f, Bob = 9 })
        {
            HasOwnPictures = true, WithWing = (SuperWings.Tidal, "desc_summer25_setbonus_wc"),
        },
    ];

    /// <summary>How far the wings stand away from the hull.</summary>
    public float Gap { get; init; }

    /// <summary>The wings are drawn over the hull, like scales.</summary>
    public bool WingsLieOver { get; init; }

    /// <summary>Hull and wings are other pictures, in a folder of the costume's name beside the ship's own. Such a costume is a whole skin.</summary>
    public bool HasOwnPictures { get; init; }

    /// <summary>The super wing that belongs to it, and the text that tells what both do together.</summary>
    public (int Wing, string Bonus) WithWing { get; init; }

    /// <summary>What it does together with that wing.</summary>
    /// <param name="other">The name of the one of them that is not on view.</param>
    public string Bonus(string other) => WithWing.Bonus == null ? "" : "\n" + Text(WithWing.Bonus, other);

    public string Palette => "costume" + (int)Costume;

    /// <summary>Null where the ship has no such costume.</summary>
    public static CostumeLook Of(int ship, int costume) => Array.Find(All, look => (int)look.Costume == costume && look.Ships.Contains(ship));

    public static IEnumerable<CostumeLook> OfShip(int ship) => All.Where(look => look.Ships.Contains(ship));

    /// <summary>Where the costume finds one of the ship's pictures.</summary>
    public string PathOf(ShipModel model, string picture) =>
        HasOwnPictures && picture is "hull" or "wing"
            ? $"ships/{model.Number}/{Costume.ToString().ToLowerInvariant()}/{picture}"
            : $"ships/{model.Number}/{picture}";
}

/// <summary>A place that every ship has.</summary>
enum Spot { Wings, Spine, Tip }

/// <summary>A thing that a costume hangs on a ship.</summary>
/// <param name="Picture">In ships/costumes, or a whole path.</param>
sealed record Trinket(string Picture, Spot Spot)
{
    /// <summary>From its spot, on the right side.</summary>
    public Vector2 Off { get; init; }

    public float Size { get; init; } = 1;

    /// <summary>Degrees to each side, and degrees a second.</summary>
    public float Swing { get; init; }
    public float Spin { get; init; }

    /// <summary>How much it grows and shrinks, and how far it floats.</summary>
    public float Pulse { get; init; }
    public float Bob { get; init; }

    /// <summary>The light round it flickers.</summary>
    public float Shine { get; init; }

    public bool IsLight { get; init; }
    public bool WhenEvolved { get; init; }

    public string Path => Picture.Contains('/') ? Picture : "ships/costumes/" + Picture;

    /// <summary>In units of the ship's pictures; on the wings there are two.</summary>
    public IEnumerable<Vector2> Places(ShipModel model) => ShipModel.Twins([Off + Spot switch
    {
        Spot.Wings => model.Hook,
        Spot.Tip => model.Tip,
        _ => model.Spine,
    }]);
}
