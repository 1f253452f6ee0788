namespace Torvane;

/// <summary>
/// The builds that bosses come in. Each brings the rows of its parts with pictures that suit it; a boss adds a head of its own, changes what it
/// likes ("with"), and chooses a palette. The first phase is fought at the limbs, the second at the heart. Neighbours never share a build.
/// </summary>
static class BodyPlans
{
    /// <summary>Legs on both sides, from the upper pair to the lower one; each walks in its own time.</summary>
    public static IEnumerable<BossPart> Spinner(string leg, Vector2 hip, float[] turns, string palette = null) =>
        turns.Select((turn, i) => new BossPart($"Leg{i + 1}", leg, hip.X - 0.05f * i, hip.Y - 0.1f * i, 1 + i)
        {
            Twice = true, Turn = turn, Palette = palette, Sway = (4, 2 + 0.35f * i),
        });

    /// <summary>Thorns, feathers or petals round a middle, drawn upright; those at the back stand up straightest.</summary>
    public static IEnumerable<BossPart> Rays(string ray, Vector2 root, float[] turns, string palette = null, float size = 1) =>
        turns.Select((turn, i) => new BossPart($"Ray{i + 1}", ray, root.X + 0.14f * i, root.Y - 0.1f * i, 0)
        {
            Twice = true, Turn = turn, Palette = palette, Size = size, Sway = (3, 1.8f + 0.3f * i),
        });

    /// <summary>Two pairs of wings, and a light behind shutters.</summary>
    public static BossPart[] Wings(string head, string palette = null, string wing = "moth-wing") =>
    [
        new("Hind", "moth-hindwing", 0.12f, -0.1f, 0) { Twice = true, Palette = palette, Sway = (6, 0.9f) },
        new("Wing", wing, 0.2f, 0.3f, 3)
        {
            Twice = true, Palette = palette, Area = new(1.2f, 0.68f, 1.9f, 1.15f, 24), Phase = 0, Share = 0.22f, Muzzle = new(1.22f, 0.72f), Sway = (2, 1.7f),
        },
        new("Trunk", "moth-body", 0, -0.3f, 4) { Palette = palette },
        new("Heart", "moth-light", 0, -1, 6) { Area = new(0, 0, 0.5f), Phase = 1, Share = 0.56f, Muzzle = new(0, 0), Beat = (0.06f, 1.2f) },
        new("Shutter", "moth-shutter", 0, -1, 8) { Twice = true, Palette = palette, BurstsAt = 1 },
        new("Head", head, 0, 0.42f, 10) { Palette = palette, Muzzle = new(0, -0.1f), Sway = (3, 2.3f) },
    ];

    /// <summary>A shell on many legs, with claws; the furnace lies under its plates.</summary>
    public static BossPart[] Shell(string head, string palette = null, string claw = "crab-claw") =>
    [
        .. Spinner("crab-leg", new(1.05f, 0.35f), [8, 34, 58], palette),
        new("Claw", claw, 1.7f, -0.05f, 7)
        {
            Twice = true, Palette = palette, Area = new(-0.06f, -0.6f, 0.95f, 1.5f), Phase = 0, Share = 0.2f, Muzzle = new(-0.04f, -0.32f), Sway = (4, 2.1f),
        },
        new("Hull", "crab-hull", 0, 0, 4) { Palette = palette },
        new("Heart", "crab-heart", 0, 0.27f, 6) { Area = new(0, 0, 0.62f), Phase = 1, Share = 0.6f, Muzzle = new(0, 0), Beat = (0.1f, 0.8f) },
        new("Plate", "crab-plate", 0, 0.2f, 10) { Twice = true, Palette = palette, BurstsAt = 1 },
        new("Head", head, 0, -0.45f, 12) { Palette = palette, Muzzle = new(0, -0.2f), Sway = (3, 2.6f) },
    ];

    /// <summary>A mask with a crown, served by two hands.</summary>
    public static BossPart[] Mask(string mask, string palette = null, string hand = "regent-hand") =>
    [
        new("Robe", "regent-robe", 0, -0.1f, 0) { Twice = true, Palette = palette, Sway = (4, 3.2f) },
        .. Enumerable.Range(-2, 5)
        .Select(i => new BossPart($"Crown{i + 3}", "regent-blade", 0.75f * MathF.Sin(i * 0.45f), 0.55f + 0.75f * MathF.Cos(i * 0.45f), 3)
        {
            Turn = -i * 26, Palette = palette,
        }),
        new("Hand", hand, 2.25f, -0.35f, 15)
        {
            Twice = true, Palette = palette, Area = new(0, -0.35f, 1, 1.2f), Phase = 0, Share = 0.2f, Muzzle = new(0, -0.28f), Sway = (5, 2.4f),
        },
        new("Head", mask, 0, 0.2f, 10) { Palette = palette, Area = new(0, 0.1f, 0.8f), Phase = 1, Share = 0.6f, Muzzle = new(0, 0.1f), Sway = (2, 3) },
    ];

    /// <summary>A ring of petals round a bulb that is bare only when they are gone.</summary>
    public static BossPart[] Bloom(string bulb = "plan-bulb", string palette = null, string petal = "plan-petal") =>
    [
        .. new[] { 20f, 60, 100, 140 }.Select((turn, i) => new BossPart($"Leaf{i + 1}", petal, 0.1f, 0, i)
        {
            Twice = true, Turn = -turn, Size = 1.15f, Palette = palette, Sway = (3, 2.4f + 0.3f * i),
        }),
        new("Petal", petal, 0.2f, -0.1f, 7)
        {
            Twice = true, Turn = -118, Palette = palette, Area = new(0, 0.75f, 0.5f), Phase = 0, Share = 0.2f, Muzzle = new(0, 1.1f), Sway = (6, 1.9f),
        },
        new("Heart", bulb, 0, 0, 9) { Palette = palette, Area = new(0, 0, 0.6f), Phase = 1, Share = 0.6f, Muzzle = new(0, 0), Beat = (0.05f, 1.4f) },
    ];

    /// <summary>A head at the end of a winding neck. Its links fall first, from both ends.</summary>
    public static BossPart[] Serpent(string head, string palette = null, string link = "plan-link", int links = 6) =>
    [
        .. Enumerable.Range(0, links).Select(i => new BossPart($"Link{i + 1}", link, 0.55f * MathF.Sin(i * 0.95f), 1.6f - i * 0.36f, 1 + i)
        {
            Palette = palette, Size = 0.8f + 0.06f * i, Turn = 14 * MathF.Cos(i * 0.95f), Sway = (7, 1.6f + 0.2f * i),
            Area = new(0, 0, 0.36f), Phase = 0, Share = 0.45f / links, Muzzle = new(0, 0),
        }),
        new("Head", head, 0, 1.45f - links * 0.38f, 14)
        {
            Palette = palette, Area = new(0, 0, 0.55f), Phase = 1, Share = 0.55f, Muzzle = new(0, -0.4f), Sway = (6, 2.2f),
        },
    ];

    /// <summary>A hub in a rim of four quarters that turns.</summary>
    public static BossPart[] Wheel(string hub = "plan-hub", string palette = null, string rim = "plan-rim") =>
    [
        new("Rim", null, 0, 0, 0) { Spins = 24 },
        .. Enumerable.Range(0, 4).Select(i => new BossPart($"Quarter{i + 1}", rim, 0, 0, 3)
        {
            On = "Rim", Turn = i * 90, Palette = palette, Area = new(0, 1.15f, 0.5f), Phase = 0, Share = 0.11f, Muzzle = new(0, 1.12f),
        }),
        new("Heart", hub, 0, 0, 7) { Palette = palette, Area = new(0, 0, 0.6f), Phase = 1, Share = 0.56f, Muzzle = new(0, 0), Beat = (0.04f, 1) },
    ];

    /// <summary>A ship of war: a deck with two pairs of turrets, and a bridge.</summary>
    public static BossPart[] Fortress(string bridge, string palette = null, string turret = "plan-turret") =>
    [
        new("Deck", "plan-deck", 0, 0.3f, 2) { Palette = palette },
        new("Outer", turret, 1.55f, 0.2f, 5)
        {
            Twice = true, Palette = palette, Area = new(0, -0.1f, 0.45f), Phase = 0, Share = 0.12f, Muzzle = new(0, -0.7f), Sway = (9, 2.6f),
        },
        new("Inner", turret, 0.8f, 0.3f, 6)
        {
            Twice = true, Palette = palette, Area = new(0, -0.1f, 0.45f), Phase = 0, Share = 0.12f, Muzzle = new(0, -0.7f), Sway = (7, 2.1f),
        },
        new("Head", bridge, 0, 0.1f, 8) { Palette = palette, Area = new(0, 0, 0.6f), Phase = 1, Share = 0.52f, Muzzle = new(0, -0.4f) },
    ];

    /// <summary>Two jaws round a throat that burns.</summary>
    public static BossPart[] Jaw(string brow, string palette = null, string jaw = "plan-jaw") =>
    [
        new("Heart", "plan-throat", 0, -0.15f, 3) { Area = new(0, 0, 0.5f), Phase = 1, Share = 0.6f, Muzzle = new(0, 0), Beat = (0.08f, 0.9f), Size = 1.15f },
        new("Jaw", jaw, 0.12f, 0.2f, 6)
        {
            Twice = true, Palette = palette, Area = new(0.55f, -0.2f, 0.62f), Phase = 0, Share = 0.2f, Muzzle = new(0.3f, -1), Sway = (5, 1.8f),
        },
        new("Head", brow, 0, 0.75f, 10) { Palette = palette, Muzzle = new(0, 0), Sway = (2, 2.7f) },
    ];

    /// <summary>A core that its plates circle.</summary>
    public static BossPart[] Core(string core = "plan-bulb", string palette = null, string plate = "plan-plate", int plates = 5) =>
    [
        new("Ring", null, 0, 0, 0) { Spins = -32 },
        new("Heart", core, 0, 0, 4) { Palette = palette, Area = new(0, 0, 0.6f), Phase = 1, Share = 0.6f, Muzzle = new(0, 0), Beat = (0.06f, 1.3f) },
        .. Enumerable.Range(0, plates)
        .Select(i => new BossPart($"Plate{i + 1}", plate, 1.4f * MathF.Sin(i * MathF.Tau / plates), 1.4f * MathF.Cos(i * MathF.Tau / plates), 7)
        {
            On = "Ring", Turn = -i * 360f / plates, Palette = palette, Area = new(0, 0, 0.42f), Phase = 0, Share = 0.4f / plates, Muzzle = new(0, 0),
        }),
    ];
}
