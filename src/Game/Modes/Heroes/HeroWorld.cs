using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// A world of the hero mode: ten levels for a squad of three ships, each of which
/// ends with a mini-boss and the last one with a boss. Its levels are waves of campaign
/// chapters, flown by its own kind of enemies. The worlds are won one after the other.
/// </summary>
/// <param name="Gold">What each first victory pays, before the level adds to it.</param>
/// <param name="Chapters">One for each two levels; the last one's boss waits at the end.</param>
/// <param name="Leaders">The mini-bosses of its levels, and last that of its inferno.</param>
/// <param name="Ease">Evens out the health of its enemies, which grows faster than ships do.</param>
sealed record HeroWorld(GamePlayMode Mode, string Name, int Gold, int[] Chapters, int[] Leaders, float Ease, Globe Globe)
{
    public const int Levels = 10;

    const string StonesTaken = "heroDailyStone";

    /// <summary>By their number, from 1 on.</summary>
    static readonly HeroWorld[] all =
    [
        new(GamePlayMode.Terra, "txt_terra", 1000, [2, 3, 6, 8, 5], [1, 2, 3, 4, 5, 6, 7, 8, 9, 10], 0.8f, new()
        {
            Ground = Colors("#0E3A6A #1E6AA0 #3A8A4A #7AB05A #E8E0C0"), Clouds = 0.22f, Air = Color.Hex("#8AD0FF"), Seed = 8,
        }),
        new(GamePlayMode.Biotox, "txt_biotox", 1500, [26, 27, 28, 29, 30], [4, 11, 13, 14, 15, 16, 17, 18, 19, 20], 0.85f, new()
        {
            Ground = Colors("#2A1A3A #4A2A5A #6A8A1E #A8D02A #E8FF7A"), Clouds = 0.16f, Air = Color.Hex("#C8FF5A"), Seed = 61,
        }),
        new(GamePlayMode.Hydron, "txt_hydron", 2000, [11, 12, 13, 14, 15], [3, 19, 8, 9, 1, 15, 10, 16, 13, 14], 0.4f, new()
        {
            Ground = Colors("#04183A #0A3A7A #1A6AB0 #5AB0E0 #D0F4FF"), Bands = 6, Clouds = 0.2f, Air = Color.Hex("#6AD0FF"), Seed = 35, Lean = 24,
        }),
        new(GamePlayMode.Void, "txt_void", 2500, [46, 47, 48, 49, 50], [20, 9, 5, 18, 2, 13, 17, 11, 7, 6], 0.32f, new()
        {
            Ground = Colors("#06060E #140E26 #2A1A4A #4A2A7A"), Embers = Color.Hex("#B06AFF"),
            Air = Color.Hex("#9A5AFF"), Ring = Color.Hex("#6A4AB0"), Seed = 77,
        }),
        new(GamePlayMode.Hellion, "txt_hellion", 3000, [41, 42, 43, 44, 45], [8, 16, 10, 14, 6, 19, 3, 20, 15, 17], 0.27f, new()
        {
            Ground = Colors("#160404 #3A0E08 #6A1E0E #A83A14"), Embers = Color.Hex("#FFB03A"), Air = Color.Hex("#FF6A2A"), Seed = 13, Detail = 1.3f,
        }),
    ];

    public static int Count => all.Length;

    /// <summary>Levels won in all worlds.</summary>
    public static int Won => Math.Clamp(DecodeData.Get(GAMESTATE.LEVEL_HERO, 1) - 1, 0, Count * Levels);

    /// <summary>The number of the world that the player is in.</summary>
    public static int Number => Math.Clamp(ItemManager.planetHero, 1, Count);

    /// <summary>The one with the next level to win.</summary>
    public static int Reached => Math.Min(Won / Levels + 1, Count);

    public static HeroWorld Of(int number) => all[number - 1];

    /// <summary>The next level to win there. Outside 1 to 10 it is in another world.</summary>
    public static int NextIn(int world) => Won + 1 - Levels * (world - 1);

    /// <summary>The campaign's level with a boss of the same strength, and the drops.</summary>
    public static int StageOf(int world, int level) => UIChooseLevel.HeroFrom + 28 * (world - 1) + 3 * level;

    /// <summary>The level of the campaign whose boss waits in the last level.</summary>
    public int BossLevel => Chapters[^1] * LevelManager.BossEvery;

    /// <summary>The waves of a level as "18-4", a level of the campaign and a wave there.</summary>
    public List<string> WavesOf(int level)
    {
        var first = (Chapters[(level - 1) / 2] - 1) * LevelManager.BossEvery + 2 - level % 2;
        // The first waves of a chapter's last levels are no beginning.
        var odd = level == Levels ? 1 : 0;
        return [.. Pick(first, odd), .. Pick(first + 1, 1 - odd)];
    }

    /// <summary>Half of a level's waves, without those that have rocks or a boss.</summary>
    static IEnumerable<string> Pick(int level, int odd)
    {
        const int Half = 4;
        var waves = LevelFile.Find("Level" + level).Waves;
        return Enumerable.Range(1, waves.Count).Where(wave => !waves[wave - 1].ContainsKey("rocks") && !waves[wave - 1].ContainsKey("boss"))
            .Where((_, place) => place % 2 == odd).Take(Half).Select(wave => $"{level}-{wave}");
    }

    /// <summary>The level of a path like "DataLevelTerra/Terra3"; null where it is none.</summary>
    public static List<string> Find(string path) =>
        Array.Find(all, world => path.StartsWith($"DataLevel{world.Mode}/{world.Mode}", StringComparison.Ordinal)) is { } world
        && LevelContent.LevelOf(path) is >= 1 and <= Levels and var level ? world.WavesOf(level) : null;

    /// <summary>What a victory pays now. Of stones each world has two kinds, which its last level may give once a day.</summary>
    public static IEnumerable<PackItem> PrizesOf(int world, int level)
    {
        var (gold, isFirst) = (Of(world).Gold + 100 * level, level == NextIn(world));
        yield return new(GOLD, isFirst ? gold : gold / 10);
        if (isFirst && GAMESTATE.heroCrystalLevels.Contains(level))
            yield return new(CRYSTAL, 1);
        for (var kind = 0; kind < 2; kind++)
            if (level == Levels
                ? !IsTaken(StoneOf(world, kind))
                : isFirst && (kind == 0 ? GAMESTATE.heroStone1Levels : GAMESTATE.heroStone2Levels).Contains(level))
                yield return new(EVOLVE_STONE_1 + StoneOf(world, kind), 1);
    }

    /// <summary>Pays a victory, and goes on to the next level. Answers what there was.</summary>
    public static List<PackItem> Win(int world, int level)
    {
        var present = new Present(TransactionSource.WinHeroMode, DetailSource.SpecialMode);
        List<PackItem> won = [.. PrizesOf(world, level).Where(prize => level != Levels || prize.Kind is GOLD or CRYSTAL || Rand.Range(0f, 1f) < GAMESTATE.heroStoneRate)];
        present.Give(won);
        if (level == Levels)
            foreach (var stone in won.Where(static prize => prize.Kind is not (GOLD or CRYSTAL)))
                Take(stone.Kind - EVOLVE_STONE_1);
        if (level != NextIn(world))
            return won;
        DecodeData.Set(GAMESTATE.LEVEL_HERO, Won + 2);
        AchivermentManager.passLevelHero = Won;
        AchivermentManager.Instance.UpdateData();
        UpdateProfileBehaviour.OnCampaignLevelEnds(Won, 1, UpdateProfileMessageId.PlayHeroLevel, present.Token);
        if (level == Levels)
            ItemManager.planetHero = Reached;
        return won;
    }

    static int StoneOf(int world, int kind) => 2 * (world - 1) + kind;

    static bool IsTaken(int stone) => WKEncryptedData.GetString(StonesTaken).ElementAtOrDefault(stone) == '1';

    static void Take(int stone)
    {
        var taken = WKEncryptedData.GetString(StonesTaken).PadRight(2 * Count, '0').ToCharArray();
        taken[stone] = '1';
        WKEncryptedData.SetString(StonesTaken, new(taken));
    }

    static Color[] Colors(string colors) => [.. colors.Split(' ').Select(Color.Hex)];
}
