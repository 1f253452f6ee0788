using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>A part of space: the light of its clouds, the worlds that one sees there, and whether rocks drift through it. Each chapter lies in one.</summary>
sealed record Region(Color light, Color otherLight, int seed, params Region.Sight[] sights)
{
    /// <summary>A world far away.</summary>
    /// <param name="depth">How fast it passes: 1 is as fast as the nearest stars.</param>
    public sealed record Sight(Globe world, float diameter, float x, float y, float depth = 0.02f)
    {
        public Vector2 at => new(x, y);
    }

    const int SkiesEach = 5;

    /// <summary>Nothing back there may outshine what can kill.</summary>
    public static readonly Color Dusk = new(0.5f, 0.54f, 0.68f);

    static readonly Globe
        frost = new() { Ground = Colors("#2A4A7A #5A8AC0 #A8D0F0 #E8F6FF #FFFFFF"), Clouds = 0.12f, Air = Color.Hex("#A8E0FF"), Seed = 31, Detail = 2.6f },
        ember = new() { Ground = Colors("#0C0608 #1C0C0E #3A1614 #52221A"), Embers = Color.Hex("#FF7A1A"), Air = Color.Hex("#FF5A2A"), Seed = 17, Detail = 1.8f },
        violet = new() { Ground = Colors("#2A1A5A #5A3A9A #8A5AC8 #C89AF0 #6A4AB0 #3A2470"), Bands = 7, Air = Color.Hex("#C08AFF"), Ring = Color.Hex("#B8A0E8"), Seed = 41, Lean = -20 },
        toxic = new() { Ground = Colors("#2A2E0A #5A6A12 #9AB82A #D8E86A #7A8A1A"), Bands = 4, Clouds = 0.2f, Air = Color.Hex("#C8FF5A"), Seed = 27 },
        moon = new() { Ground = Colors("#2E3242 #565C72 #8A90A6 #C0C6D8"), Air = Color.Hex("#8FA8D8"), Seed = 3, Detail = 3.2f };

    /// <summary>Where the heroes fight. Chapters without a sky of their own borrow these.</summary>
    static readonly Region
        cold = new(Color.Hex("#2A6AA0"), Color.Hex("#4A4AA8"), 64, new Sight(frost, 260, 2.6f, 1.6f)) { rocks = 16, rockTint = Color.Hex("#5A7AA8") },
        burning = new(Color.Hex("#9A2A1A"), Color.Hex("#8C4A12"), 72, new Sight(ember, 460, 2.9f, 4.9f)),
        deep = new(Color.Hex("#5A2AA0"), Color.Hex("#2A3A9A"), 85, new Sight(violet, 210, 1.6f, 3.4f), new Sight(moon, 70, -2.7f, -1.5f, 0.035f)),
        sour = new(Color.Hex("#5A7A14"), Color.Hex("#14605A"), 91, new Sight(toxic, 300, -2.8f, 4.3f)) { rocks = 10, rockTint = Color.Hex("#4A5638") };

    static readonly Region[] borrowed = [cold, burning, deep, sour];

    static readonly Dictionary<int, Region> chapters = [];

    /// <summary>Of a belt that drifts by.</summary>
    public int rocks;
    public Color rockTint;

    /// <summary>The skies that a battle may have: the same worlds, from another side each time.</summary>
    public static List<Region> Of(GameManager battle)
    {
        var region = battle switch
        {
            { isTerra: true } => OfLevel(1),
            { isBiotox: true } => sour,
            { isHydron: true } => cold,
            { isVoid: true } => deep,
            { isHellion: true } or { isHellMode: true } => burning,
            _ => OfLevel(GameManager.levelScene),
        };
        return [.. Enumerable.Range(0, SkiesEach).Select(region.SeenFrom)];
    }

    /// <summary>That of its chapter. Skies that are yet to be written are those of the first chapters, and borrowed ones, in turn.</summary>
    public static Region OfLevel(int level)
    {
        const int Written = 4;
        var chapter = (Math.Max(1, level) - 1) / LevelManager.BossEvery;
        if (chapters.TryGetValue(chapter, out var region))
            return region;
        var turn = chapter % (Written + borrowed.Length);
        return chapters[chapter] = Chapter.OfLevel(chapter * LevelManager.BossEvery + 1)?.Find("sky") is { } sky ? Read(sky)
            : turn >= Written ? borrowed[turn - Written]
            : OfLevel(turn * LevelManager.BossEvery + 1);
    }

    static Region Read(JsonObject sky)
    {
        var said = new WaveRecord(sky);
        return new(said.Color("light"), said.Color("otherLight"), said.Whole("seed"), [.. sky["worlds"].AsArray().Select(ReadSight)])
        {
            rocks = said.Whole("rocks", 0),
            rockTint = said.Color("rockTint", default(Color)),
        };
    }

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
        return new(globe, said.Number("size"), world["at"][0].ToFloat(), world["at"][1].ToFloat(), said.Number("depth", 0.02f));
    }

    Region SeenFrom(int side) => this with
    {
        seed = seed + side * 100,
        sights = [.. sights.Select(sight => sight with { x = side % 2 == 0 ? sight.x : -sight.x, y = sight.y - side * 0.35f })],
    };

    static Color[] Colors(string hexes) => [.. hexes.Split(' ').Select(Color.Hex)];
}
