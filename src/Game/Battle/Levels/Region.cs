using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>A part of space: the light of its clouds, the worlds that one sees there, and what drifts by behind the battle.</summary>
sealed record Region(Color light, Color otherLight, int seed, params Region.Sight[] sights)
{
    /// <summary>A world far away.</summary>
    /// <param name="depth">How fast it passes: 1 is as fast as the nearest stars.</param>
    public sealed record Sight(Globe world, float diameter, float x, float y, float depth = FarAway)
    {
        public Vector2 at => new(x, y);
    }

    const int ChaptersEach = 5;
    const float FarAway = 0.006f, Largest = 620;

    /// <summary>From where a battle sees the worlds: how large, on which side, how much lower.</summary>
    static readonly (float Size, float Mirror, float Down)[] sides =
    [
        (1, 1, 0), (0.45f, -0.8f, 0.4f), (1.7f, 1.1f, 1.6f), (0.7f, -1, 2.8f), (1.3f, -1.2f, -0.6f),
    ];

    public const int Levels = ChaptersEach * LevelManager.BossEvery;

    /// <summary>Nothing back there may outshine what can kill.</summary>
    public static readonly Color Dusk = new(0.42f, 0.47f, 0.62f);

    static readonly Globe
        violet = new()
        {
            Ground = Colors("#2A1A5A #5A3A9A #8A5AC8 #C89AF0 #6A4AB0 #3A2470"), Bands = 7,
            Air = Color.Hex("#C08AFF"), Ring = Color.Hex("#B8A0E8"), Seed = 41, Lean = -20,
        },
        moss = new() { Ground = Colors("#0E1A0C #2A3A14 #4A5A1E #7A7A34 #A8A05A"), Clouds = 0.14f, Air = Color.Hex("#B8D87A"), Seed = 27, Detail = 1.9f },
        ocean = new() { Ground = Colors("#06223A #0A3A5A #0E5A7A #1A7A92 #6AB8C8"), Clouds = 0.1f, Air = Color.Hex("#7AE0FF"), Seed = 52 },
        frost = new() { Ground = Colors("#2A4A7A #5A8AC0 #A8D0F0 #E8F6FF #FFFFFF"), Clouds = 0.04f, Air = Color.Hex("#A8E0FF"), Seed = 31, Detail = 2.6f },
        ember = new()
        {
            Ground = Colors("#0C0608 #1C0C0E #3A1614 #52221A"), Embers = Color.Hex("#FF7A1A"), Air = Color.Hex("#FF5A2A"), Seed = 17, Detail = 1.8f,
        },
        pale = new() { Ground = Colors("#3A3A2A #6A6A4A #9A9A70 #C8C8A0 #7A6A78 #4A3E52"), Bands = 3, Clouds = 0.06f, Air = Color.Hex("#D8E0A8"), Seed = 66 },
        gale = new()
        {
            Ground = Colors("#22324E #4A6A8A #9AB4C8 #35506E #C8DCE8 #2A3E5E"), Bands = 8, Clouds = 0.08f, Air = Color.Hex("#B8DCFF"), Seed = 71, Lean = 32,
        },
        machine = new()
        {
            Ground = Colors("#10162A #1A2540 #2A3858 #46587C"), Embers = Color.Hex("#FFB45A"),
            Air = Color.Hex("#6A9AFF"), Ring = Color.Hex("#6A7AA0"), Seed = 80, Detail = 3,
        },
        cinder = new()
        {
            Ground = Colors("#120406 #260A0C #40100E #5A1A14"), Embers = Color.Hex("#FF3A1A"), Air = Color.Hex("#FF4A3A"), Seed = 94, Detail = 1.4f,
        },
        unlit = new() { Ground = Colors("#05070E #0A0E18 #10141F #181D2C"), Air = Color.Hex("#7A8AC0"), Seed = 99, Detail = 1.2f };

    /// <summary>Open space, as chapters of the first region have it that say nothing else.</summary>
    static readonly Region home = new(Color.Hex("#3A2AA0"), Color.Hex("#2A5A9A"), 85, new Sight(violet, 210, 1.6f, 4));

    /// <summary>Each of the other regions has one look and one world, and something that drifts by.</summary>
    static readonly Region[] abroad =
    [
        new(Color.Hex("#2E7A3A"), Color.Hex("#7A6A1E"), 110, new Sight(moss, 150, 2.1f, 4.6f))
        {
            ground = Color.Hex("#0C1E14"), scenery = EnvType.Swamp, hulls = Painted(new() { Grey = 0.1f, Hue = 0.03f, Tint = Color.Hex("#FFD0B8") }, "#FF7A4A"),
            band = new("Play Swamp", -2, 0.94f, Band.Flute.Louder(2), Band.Tom),
        },
        new(Color.Hex("#0E7A84"), Color.Hex("#2A3A9A"), 120, new Sight(ocean, 150, -2.2f, 4.5f))
        {
            ground = Color.Hex("#04222E"), scenery = EnvType.Undersea, hulls = Painted(new() { Hue = -0.09f, Tint = Color.Hex("#D8C0FF") }, "#A04AFF"),
            band = new("Play Undersea", -4, 0.9f, Band.Bell.Louder(2), Band.Brush),
        },
        new(Color.Hex("#4A8AC0"), Color.Hex("#6A5AB8"), 130, new Sight(frost, 140, 2.3f, 4.3f))
        {
            ground = Color.Hex("#1A3050"), scenery = EnvType.Glacier,
            hulls = Painted(new() { Hue = 0.02f, Flash = 0.12f, FlashColor = Color.Hex("#E4E0FF") }, "#FFB04A"),
            band = new("Play Glacier", 2, 0.96f, Band.Keys.Louder(10), Band.Brush),
        },
        new(Color.Hex("#9A3A16"), Color.Hex("#4A2430"), 140, new Sight(ember, 160, -2, 4.7f))
        {
            ground = Color.Hex("#200E0E"), scenery = EnvType.Volcanic,
            hulls = new(new() { Grey = 0.6f, Flash = 0.2f, FlashColor = Color.Hex("#3A3440"), Glow = 1.2f, GlowColor = Color.Hex("#FF5A1A"), GlowWidth = 5 }),
            band = new("Play Volcanic", -3, 1.04f, Band.Brass.Louder(1), Band.Tom),
        },
        new(Color.Hex("#6A7A22"), Color.Hex("#5A3A5A"), 150, new Sight(pale, 150, 1.9f, 4.4f))
        {
            ground = Color.Hex("#1C1E12"), scenery = EnvType.Blight, hulls = Painted(new() { Grey = 0.2f, Hue = 0.2f, Tint = Color.Hex("#F0FFC8") }, "#9AD83A"),
            band = new("Play Blight", -5, 0.92f, Band.Choir.Louder(6), Band.Brush),
        },
        new(Color.Hex("#3A55A0"), Color.Hex("#6A8A9A"), 160, new Sight(gale, 170, -2.4f, 4.4f))
        {
            ground = Color.Hex("#141C38"), scenery = EnvType.Storm, hulls = Painted(new() { Hue = 0.08f, Tint = Color.Hex("#FFD8A8") }, "#FF8A3A"),
            band = new("Play Storm", 3, 1.06f, Band.Stab.Louder(9)),
        },
        new(Color.Hex("#2A4A8A"), Color.Hex("#9A6A24"), 170, new Sight(machine, 130, 2, 4.5f))
        {
            ground = Color.Hex("#141624"), scenery = EnvType.Nexus,
            hulls = Painted(new() { Grey = 0.7f, Tint = Color.Hex("#FFB080"), Flash = 0.14f, FlashColor = Color.Hex("#FFC08A") }, "#FF9A5A"),
            band = new("Play Nexus", 0, 1.08f, Band.Arp.Louder(9)),
        },
        new(Color.Hex("#9A1A20"), Color.Hex("#4A1430"), 180, new Sight(cinder, 160, -2.1f, 4.6f))
        {
            ground = Color.Hex("#24060E"), scenery = EnvType.Inferno, hulls = Painted(new() { Hue = 0.05f, Tint = Color.Hex("#FF6A5A") }, "#FF6A2A"),
            band = new("Play Inferno", -6, 1, Band.Strings.Louder(10), Band.Tom),
        },
        new(Color.Hex("#06080E"), Color.Hex("#2A2E3A"), 190, new Sight(unlit, 170, 1.8f, 4.5f))
        {
            isRuined = true,
            hulls = new(new() { Grey = 0.5f, Flash = 0.45f, FlashColor = Color.Hex("#1C1430"), Glow = 1.1f, GlowColor = Color.Hex("#D86AFF"), GlowWidth = 5 }),
            band = new("Play Unlit", 0, 1.1f, Band.Choir.Louder(5.5f), themeFirst: true),
        },
    ];

    static readonly Dictionary<int, Region> chapters = [];

    /// <summary>The dark behind all light.</summary>
    public Color? ground;

    /// <summary>What drifts by.</summary>
    public EnvType scenery;

    /// <summary>Here drifts by what is left of all the others.</summary>
    public bool isRuined;

    /// <summary>How the enemies that come everywhere are painted there.</summary>
    public HullPaint hulls = Painted(new(), "#FF3A7A");

    /// <summary>Who plays there. At home the music sounds as it is written.</summary>
    public RegionBand band;

    /// <summary>The skies that a battle may have: the same worlds, nearer or farther, and in another light each time.</summary>
    public static List<Region> Of(GameManager battle) => [.. Enumerable.Range(0, sides.Length).Select(Around(battle).SeenFrom)];

    /// <summary>Where a battle is fought.</summary>
    public static Region Around(GameManager battle) => battle?.Mode.Region ?? OfLevel(GameManager.levelScene);

    /// <summary>The last one of the journey.</summary>
    public static Region Last => abroad[^1];

    /// <summary>That of its chapter, or of the chapter's region where it has no sky of its own.</summary>
    public static Region OfLevel(int level)
    {
        var chapter = (Math.Max(1, level) - 1) / LevelManager.BossEvery;
        if (chapters.TryGetValue(chapter, out var known))
            return known;
        var region = chapter / ChaptersEach % (abroad.Length + 1);
        var sky = region == 0 ? home : abroad[region - 1].SeenFromNearer(chapter % ChaptersEach);
        if (Chapter.OfLevel(chapter * LevelManager.BossEvery + 1)?.Find("sky") is { } written)
            sky = Read(written, sky.ground) with
            {
                scenery = sky.scenery,
                isRuined = sky.isRuined,
                hulls = written["hulls"] is JsonObject paint ? ReadHulls(new(paint)) : sky.hulls,
                band = sky.band,
            };
        return chapters[chapter] = sky;
    }

    /// <summary>A level before the last region, for a battle that belongs to no place of the journey.</summary>
    public static int AnyLevel() => Rand.Looks.Range(1, abroad.Length * Levels);

    /// <summary>A level of a region that looks quite different, as neighbours do not. All have their turn.</summary>
    public static int Further(int level) => 1 + (level - 1 + 4 * Levels) % (abroad.Length * Levels);

    /// <summary>As bright as a star of that region, from 0 on, can be.</summary>
    public static Color LightOf(int region)
    {
        var color = (region == 0 ? home : abroad[region - 1]).light;
        var most = MathF.Max(color.R, MathF.Max(color.G, color.B));
        return new(color.R / most, color.G / most, color.B / most);
    }

    public static Region At(EnvType scenery) => Array.Find(abroad, region => region.scenery == scenery);

    static Region Read(JsonObject sky, Color? usual)
    {
        var said = new WaveRecord(sky);
        return new(said.Color("light"), said.Color("otherLight"), said.Whole("seed"), [.. sky["worlds"].AsArray().Select(ReadSight)])
        {
            ground = said.Has("ground") ? said.Color("ground") : usual,
        };
    }

    /// <param name="rim">The light round them, which lifts them off a dark sky.</param>
    internal static HullPaint Painted(Look look, string rim) => HullPaint.Rimmed(look, Color.Hex(rim));

    static HullPaint ReadHulls(WaveRecord said) => Painted(new()
    {
        Grey = said.Number("grey", 0), Hue = said.Number("hue", 0), Tint = said.Color("tint", Color.White),
        Flash = said.Number("veil", 0), FlashColor = said.Color("veilColor", Color.White),
    }, said.Text("rim"));

    static Sight ReadSight(JsonNode world)
    {
        var said = new WaveRecord(world);
        var plain = new Globe();
        var globe = plain with
        {
            Ground = Colors(world["ground"].ToString()),
            Air = said.Color("air", plain.Air),
            Clouds = said.Number("clouds", 0),
            Bands = said.Number("bands", 0),
            Detail = said.Number("detail", plain.Detail),
            Embers = said.Has("embers") ? said.Color("embers") : null,
            Ring = said.Has("ring") ? said.Color("ring") : null,
            Lean = said.Number("lean", plain.Lean),
            Seed = said.Whole("seed", plain.Seed),
        };
        return new(globe, said.Number("size"), world["at"][0].ToFloat(), world["at"][1].ToFloat(), said.Number("depth", FarAway));
    }

    /// <summary>The journey leads to the region's world: its last chapter lies right before it.</summary>
    Region SeenFromNearer(int chapter) => this with
    {
        seed = seed + chapter,
        sights = [.. sights.Select(sight => sight with { diameter = sight.diameter * (1 + chapter * 0.45f), x = sight.x * (1 - chapter * 0.12f) })],
    };

    Region SeenFrom(int side)
    {
        const float Night = 0.3f;
        var (size, mirror, down) = sides[side];
        var isOther = side % 2 != 0;
        return this with
        {
            light = isOther ? otherLight : light,
            otherLight = isOther ? light : otherLight,
            ground = isOther ? Color.Lerp(Color.Black, otherLight, Night) : ground,
            seed = seed + side * 100,
            sights = [.. sights.Select(sight => sight with { diameter = MathF.Min(sight.diameter * size, Largest), x = sight.x * mirror, y = sight.y - down })],
        };
    }

    static Color[] Colors(string hexes) => [.. hexes.Split(' ').Select(Color.Hex)];
}
