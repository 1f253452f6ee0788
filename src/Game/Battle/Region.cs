namespace Torvane;

/// <summary>A part of space: the light of its clouds, and what drifts by far away. Each group of levels lies in one.</summary>
sealed record Region(Color light, Color otherLight, int seed, params Region.Sight[] sights)
{
    /// <summary>Something far away.</summary>
    /// <param name="depth">How fast it passes: 1 is as fast as the nearest stars.</param>
    public sealed record Sight(Func<SceneObject> make, Vector2 at, float depth = 0.02f);

    public int rocks;               // of a belt that drifts by
    public Color rockTint = Color.Hex("#3A4470");
    public float brightness = 0.9f;

    const int LevelsEach = LevelManager.BossEvery;

    // Nothing back there may outshine what can kill.
    static readonly Color dusk = new(0.5f, 0.54f, 0.68f);

    static readonly Globe
        harbor = new() { Ground = Colors("#0A2A6A #0E4A96 #1C7AB8 #C8B27A #3E8A4A #6A7A4A #F2F6FF"), Clouds = 0.2f, Air = Color.Hex("#5FB8FF"), Seed = 12, Detail = 1.5f },
        amber = new() { Ground = Colors("#6A3A22 #C88A4A #F2D8A0 #B86A3A #E8B878 #8A4A2A"), Bands = 5, Air = Color.Hex("#FFCF8A"), Ring = Color.Hex("#E8CFA8"), Seed = 5, Lean = 24 },
        rust = new() { Ground = Colors("#2A1210 #5A2418 #8C3E22 #B8623A #D89A6A"), Air = Color.Hex("#FF9A6A"), Seed = 8, Detail = 2.2f },
        jade = new() { Ground = Colors("#06342A #0E5A44 #2A9A6A #8AD89A #E8FFD8"), Clouds = 0.45f, Air = Color.Hex("#7AFFC0"), Seed = 23 },
        frost = new() { Ground = Colors("#2A4A7A #5A8AC0 #A8D0F0 #E8F6FF #FFFFFF"), Clouds = 0.12f, Air = Color.Hex("#A8E0FF"), Seed = 31, Detail = 2.6f },
        ember = new() { Ground = Colors("#0C0608 #1C0C0E #3A1614 #52221A"), Embers = Color.Hex("#FF7A1A"), Air = Color.Hex("#FF5A2A"), Seed = 17, Detail = 1.8f },
        violet = new() { Ground = Colors("#2A1A5A #5A3A9A #8A5AC8 #C89AF0 #6A4AB0 #3A2470"), Bands = 7, Air = Color.Hex("#C08AFF"), Ring = Color.Hex("#B8A0E8"), Seed = 41, Lean = -20 },
        toxic = new() { Ground = Colors("#2A2E0A #5A6A12 #9AB82A #D8E86A #7A8A1A"), Bands = 4, Clouds = 0.2f, Air = Color.Hex("#C8FF5A"), Seed = 27 },
        moon = new() { Ground = Colors("#2E3242 #565C72 #8A90A6 #C0C6D8"), Air = Color.Hex("#8FA8D8"), Seed = 3, Detail = 3.2f };

    /// <summary>In the order of the campaign, which passes through them again and again.</summary>
    static readonly Region[] campaign =
    [
        new(Color.Hex("#4A2A8C"), Color.Hex("#1B5E8C"), 7, World(harbor, 330, 2.5f, 4.1f)),
        new(Color.Hex("#8C4A2A"), Color.Hex("#5A3A7A"), 21, World(rust, 150, -2.5f, 4.6f)) { rocks = 22, rockTint = Color.Hex("#6A4A48") },
        new(Color.Hex("#6A2A7A"), Color.Hex("#8C5A2A"), 33, World(amber, 230, -1.7f, 2.9f)),
        new(Color.Hex("#147A5A"), Color.Hex("#1B4E8C"), 58, World(jade, 420, -3.3f, -3.7f), World(moon, 90, 2.1f, 4.4f, 0.035f)),
        new(Color.Hex("#2A6AA0"), Color.Hex("#4A4AA8"), 64, World(frost, 260, 2.6f, 1.6f)) { rocks = 16, rockTint = Color.Hex("#5A7AA8") },
        new(Color.Hex("#9A2A1A"), Color.Hex("#8C4A12"), 72, World(ember, 460, 2.9f, 4.9f)),
        new(Color.Hex("#5A2AA0"), Color.Hex("#2A3A9A"), 85, World(violet, 210, 1.6f, 3.4f), World(moon, 70, -2.7f, -1.5f, 0.035f)),
        new(Color.Hex("#5A7A14"), Color.Hex("#14605A"), 91, World(toxic, 300, -2.8f, 4.3f)) { rocks = 10, rockTint = Color.Hex("#4A5638") },
    ];

    public static Region Of(GameManager battle) => battle switch
    {
        { isTerra: true } => campaign[0],
        { isBiotox: true } => campaign[7],
        { isHydron: true } => campaign[4],
        { isVoid: true } => campaign[6],
        { isHellion: true } or { isHellMode: true } => campaign[5],
        _ => campaign[(Math.Max(1, GameManager.levelScene) - 1) / LevelsEach % campaign.Length],
    };

    static Sight World(Globe globe, float diameter, float x, float y, float depth = 0.02f) =>
        new(() => new("World") { new SpriteRenderer { Picture = globe.Picture(diameter), Color = dusk, SortingLayer = SortingLayers.Of("background") } }, new(x, y), depth);

    static Color[] Colors(string hexes) => [.. hexes.Split(' ').Select(Color.Hex)];
}
