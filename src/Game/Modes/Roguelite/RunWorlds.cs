namespace Torvane;

/// <summary>What the roguelite mode looks like: a planet and a sky for each chapter, and enemies that nobody knows from the campaign by their colour.</summary>
static class RunWorlds
{
    public static readonly Globe[] Planets =
    [
        new() { Ground = Colors("#0C2A16 #1E5A2A #4A9A3E #B8E07A"), Clouds = 0.2f, Air = Color.Hex("#8AF0A0"), Seed = 12 },
        new() { Ground = Colors("#2A1048 #5A2A8A #A85AC8 #E8B0F0"), Air = Color.Hex("#D08AFF"), Seed = 23, Detail = 2.6f },
        new()
        {
            Ground = Colors("#062A3A #0A5A6A #1AA0A0 #A8F0D8 #0A4A5E"), Bands = 6,
            Air = Color.Hex("#7AF0E0"), Ring = Color.Hex("#7AD8D0"), Seed = 34, Lean = -22,
        },
        new() { Ground = Colors("#3A1A0A #7A3A12 #C87A2A #F0C87A"), Air = Color.Hex("#FFB86A"), Seed = 45 },
        new() { Ground = Colors("#0A1E4A #12508A #1AA0B0 #6AE0A0 #F0D86A"), Bands = 4, Air = Color.Hex("#6AD0FF"), Seed = 56, Lean = 18 },
        new() { Ground = Colors("#1A0610 #4A0E22 #8A1E3A #C85A5A"), Clouds = 0.08f, Air = Color.Hex("#FF6A7A"), Seed = 67, Detail = 1.7f },
        new() { Ground = Colors("#22324E #4A6A8A #9AB4C8 #35506E #C8DCE8"), Bands = 9, Clouds = 0.1f, Air = Color.Hex("#B8DCFF"), Seed = 78, Lean = 32 },
        new()
        {
            Ground = Colors("#0C0A14 #241A3A #4A2A5A #B86AC8"), Embers = Color.Hex("#FF8AE0"),
            Air = Color.Hex("#E08AFF"), Ring = Color.Hex("#B89AE8"), Seed = 89, Lean = -14,
        },
    ];

    /// <summary>From crimson to violet, then brass and gunmetal. All have the same warm rim, which nothing of the ship's has.</summary>
    public static readonly HullPaint[] Hulls =
    [
        .. Enumerable.Range(0, 13).Select(static i => new Look { Hue = i / 13f, Tint = new(1, 0.94f, 0.98f) })
            .Append(new() { Grey = 0.9f, Tint = Color.Hex("#FFC878") })
            .Append(new() { Grey = 0.95f, Tint = Color.Hex("#8C9CE0") })
            .Select(static look => Region.Painted(look, "#FF3A5A")),
    ];

    static readonly Region[] skies = [.. Planets.Select(static (planet, chapter) =>
        new Region(Color.Lerp(planet.Air, Color.Hex("#10204A"), 0.62f), Color.Lerp(planet.Ground[1], Color.Hex("#2A2A5A"), 0.3f),
            300 + 7 * chapter, new Region.Sight(planet, 220, chapter % 2 == 0 ? 1.9f : -1.9f, 4.2f)))];

    public static Region SkyOf(int chapter) => skies[chapter];

    static Color[] Colors(string hexes) => [.. hexes.Split(' ').Select(Color.Hex)];
}
