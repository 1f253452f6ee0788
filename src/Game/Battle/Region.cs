namespace Torvane;

/// <summary>A part of space: the light of its clouds, the worlds that one sees there, and whether rocks drift through it. Each group of levels lies in one.</summary>
sealed record Region(Color light, Color otherLight, int seed, params Region.Sight[] sights)
{
    /// <summary>A world far away.</summary>
    /// <param name="depth">How fast it passes: 1 is as fast as the nearest stars.</param>
    public sealed record Sight(Globe world, float diameter, float x, float y, float depth = 0.02f)
    {
        public Vector2 at => new(x, y);
    }

    const int LevelsEach = LevelManager.BossEvery, SkiesEach = 5;

    /// <summary>Nothing back there may outshine what can kill.</summary>
    public static readonly Color Dusk = new(0.5f, 0.54f, 0.68f);

    static readonly Globe
        harbor = new() { Ground = Colors("#0A2A6A #0E4A96 #1C7AB8 #C8B27A #3E8A4A #6A7A4A #F2F6FF"), Clouds = 0.2f, Air = Color.Hex("#5FB8FF"), Seed = 12, Detail = 1.5f },
        amber = new() { Ground = Colors("#6A3A22 #C88A4A #F2D8A0 #B86A3A #E8B878 #8A4A2A"), Bands = 5, Air = Color.Hex("#FFCF8A"), Ring = Color.Hex("#E8CFA8"), Seed = 5, Lean = 24 },
        rust = new() { Ground = Colors("#2A1210 #5A2418 #8C3E22 #B8623A #D89A6A"), Air = Color.Hex("#FF9A6A"), Seed = 8, Detail = 2.2f },
        jade = new() { Ground = Colors("#06342A #0E5A44 #2A9A6A #8AD89A #E8FFD8"), Clouds = 0.36f, Air = Color.Hex("#7AFFC0"), Seed = 23 },
        frost = new() { Ground = Colors("#2A4A7A #5A8AC0 #A8D0F0 #E8F6FF #FFFFFF"), Clouds = 0.12f, Air = Color.Hex("#A8E0FF"), Seed = 31, Detail = 2.6f },
        ember = new() { Ground = Colors("#0C0608 #1C0C0E #3A1614 #52221A"), Embers = Color.Hex("#FF7A1A"), Air = Color.Hex("#FF5A2A"), Seed = 17, Detail = 1.8f },
        violet = new() { Ground = Colors("#2A1A5A #5A3A9A #8A5AC8 #C89AF0 #6A4AB0 #3A2470"), Bands = 7, Air = Color.Hex("#C08AFF"), Ring = Color.Hex("#B8A0E8"), Seed = 41, Lean = -20 },
        toxic = new() { Ground = Colors("#2A2E0A #5A6A12 #9AB82A #D8E86A #7A8A1A"), Bands = 4, Clouds = 0.2f, Air = Color.Hex("#C8FF5A"), Seed = 27 },
        moon = new() { Ground = Colors("#2E3242 #565C72 #8A90A6 #C0C6D8"), Air = Color.Hex("#8FA8D8"), Seed = 3, Detail = 3.2f };

    /// <summary>In the order of the campaign, which passes through them again and again.</summary>
    static readonly Region[] campaign =
    [
        new(Color.Hex("#4A2A8C"), Color.Hex("#1B5E8C"), 7, new Sight(harbor, 330, 2.5f, 4.1f)),
        new(Color.Hex("#8C4A2A"), Color.Hex("#5A3A7A"), 21, new Sight(rust, 150, -2.5f, 4.6f)) { rocks = 22, rockTint = Color.Hex("#6A4A48") },
        new(Color.Hex("#6A2A7A"), Color.Hex("#8C5A2A"), 33, new Sight(amber, 230, -1.7f, 2.9f)),
        new(Color.Hex("#147A5A"), Color.Hex("#1B4E8C"), 58, new Sight(jade, 420, -3.3f, -3.7f), new Sight(moon, 90, 2.1f, 4.4f, 0.035f)),
        new(Color.Hex("#2A6AA0"), Color.Hex("#4A4AA8"), 64, new Sight(frost, 260, 2.6f, 1.6f)) { rocks = 16, rockTint = Color.Hex("#5A7AA8") },
        new(Color.Hex("#9A2A1A"), Color.Hex("#8C4A12"), 72, new Sight(ember, 460, 2.9f, 4.9f)),
        new(Color.Hex("#5A2AA0"), Color.Hex("#2A3A9A"), 85, new Sight(violet, 210, 1.6f, 3.4f), new Sight(moon, 70, -2.7f, -1.5f, 0.035f)),
        new(Color.Hex("#5A7A14"), Color.Hex("#14605A"), 91, new Sight(toxic, 300, -2.8f, 4.3f)) { rocks = 10, rockTint = Color.Hex("#4A5638") },
    ];

    /// <summary>Of a belt that drifts by.</summary>
    public int rocks;
    public Color rockTint;

    /// <summary>The skies that a battle may have: the same worlds, from another side each time.</summary>
    public static List<Region> Of(GameManager battle)
    {
        var region = battle switch
        {
            { isTerra: true } => campaign[0],
            { isBiotox: true } => campaign[7],
            { isHydron: true } => campaign[4],
            { isVoid: true } => campaign[6],
            { isHellion: true } or { isHellMode: true } => campaign[5],
            _ => OfLevel(GameManager.levelScene),
        };
        return [.. Enumerable.Range(0, SkiesEach).Select(region.SeenFrom)];
    }

    public static Region OfLevel(int level) => campaign[(Math.Max(1, level) - 1) / LevelsEach % campaign.Length];

    Region SeenFrom(int side) => this with
    {
        seed = seed + side * 100,
        sights = [.. sights.Select(sight => sight with { x = side % 2 == 0 ? sight.x : -sight.x, y = sight.y - side * 0.35f })],
    };

    static Color[] Colors(string hexes) => [.. hexes.Split(' ').Select(Color.Hex)];
}
