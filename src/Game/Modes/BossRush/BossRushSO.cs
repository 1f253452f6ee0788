using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The boss rush: 65 bosses, each at five strengths, which are its 325 levels; what a turn costs, and what levels and leagues give.</summary>
public sealed class BossRushSO
{
    const int Bosses = 65, Levels = 325, Leagues = 5;

    /// <summary>How many strengths each boss has, one after the other.</summary>
    public const int Strengths = 5;

    public enum BossRushType { BigBoss, MiniBoss }

    /// <param name="index">Its number among those of its kind, from 1.</param>
    public readonly record struct BossInfo(BossRushType typeBoss, int index)
    {
        /// <summary>The file of his slot, as levels name it.</summary>
        public string Path =>
            $"{LevelManager.Bosses}{(typeBoss == BossRushType.BigBoss ? index * LevelManager.BossEvery : LevelManager.FirstMiniBoss + index)}-1";

        public string Name => typeBoss == BossRushType.BigBoss ? Text("txt_boss_name" + index) : NameBossView.listNameNews[index - 1];
    }

    public BossInfo[] listBossRush = [.. InOrder()];

    /// <summary>What the day's turns cost, one after another.</summary>
    public int[] crystalPlayCost = [8, 8, 12, 12, 16, 16, 20, 20, 25, 25, 25];

    /// <summary>By level, from the first on. Each star of a boss makes it last longer, and the next boss begins lower again.</summary>
    public int[]
        bossHP = ByLevel(static level => 1250 * Math.Pow(1.05, (level - 1) / Strengths) * (1.25 + 0.06 * StarOf(level))),
        raidPoint = ByLevel(static level => 10 + level);

    /// <summary>By league, then by level.</summary>
    public int[][] raidCoin = [.. Enumerable.Range(1, Leagues).Select(static league => ByLevel(level => (80 + level) * (85 + 15 * league) / 800))];

    /// <summary>At the end of a season, by league and by rank.</summary>
    public PackItem[][][] leagueReward =
    [
        [Award(100, EPIC_CHEST), Award(60, NORMAL_CHEST, 2), Award(40, NORMAL_CHEST)],
        [Award(150, EPIC_CHEST, 2), Award(100, EPIC_CHEST), Award(60, NORMAL_CHEST, 2)],
        [Award(200, MYTHICAL_CHEST), Award(130, EPIC_CHEST, 2), Award(80, EPIC_CHEST)],
        [Award(280, MYTHICAL_CHEST), Award(180, MYTHICAL_CHEST), Award(110, EPIC_CHEST, 2)],
        [Award(400, MYTHICAL_CHEST, 2), Award(250, ZAROZED_CHEST), Award(150, MYTHICAL_CHEST)],
    ];

    /// <summary>Each five levels belong to a boss.</summary>
    public BossInfo BossOf(int level) => listBossRush[(level - 1) / Strengths];

    /// <summary>Which of its boss's strengths a level is, from 0.</summary>
    public static int StarOf(int level) => (level - 1) % Strengths;

    /// <summary>Of the campaign's difficulties, from 1, the one whose attacks the boss has.</summary>
    public static int DifficultyOf(int level) => StarOf(level) switch { < 2 => 1, < 4 => 2, _ => 3 };

    /// <summary>Where a season begins at the latest for who has come so far in the campaign: what lies before falls too fast.</summary>
    public int FirstOf(int playerLevel)
    {
        const float Worthy = 0.6f, WorthyLater = 0.8f, Later = 60;
        var least = float.Lerp(Worthy, WorthyLater, Math.Min(playerLevel / Later, 1)) * DifficultyCurve.Of(playerLevel).Boss;
        var level = 1;
        while (bossHP[level - 1] < least)
            level += Strengths;
        return level;
    }

    static PackItem[] Award(int coins, TypeRewardAll chest, int chests = 1) => [new(BOSS_RUSH_COIN, coins), new(chest, chests)];

    static int[] ByLevel(Func<int, double> value) => [.. Enumerable.Range(1, Levels).Select(level => (int)value(level))];

    /// <summary>Ten big ones, and three small ones among them.</summary>
    static IEnumerable<BossInfo> InOrder()
    {
        int big = 0, small = 0;
        for (var boss = 1; boss <= Bosses; boss++)
            yield return boss % 13 is 5 or 9 or 0 ? new(BossRushType.MiniBoss, ++small) : new(BossRushType.BigBoss, ++big);
    }
}
