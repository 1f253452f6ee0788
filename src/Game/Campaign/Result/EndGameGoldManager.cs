namespace Torvane;

/// <summary>
/// What levels, bosses and endless runs are worth in gold. Coins that drop in a battle are for show: these amounts are what the player gets.
/// </summary>
public class EndGameGoldManager
{
    const int GoldPilot = 10;

    /// <param name="divideRatio">1 for a first win and 10 for a replay, which give round sums; 100 for the worth of a wave.</param>
    public int LevelToGoldReward(int level, int difficultLevel, int divideRatio)
    {
        var full = level switch
        {
            <= 20 => 1000 + 100 * level,
            <= 60 => 3000 + 100 * ((level - 20) / 2),
            <= 100 => 5000 + 100 * ((level - 60) / 3),
            _ => 6300 + 100 * ((level - 100) / 4),
        };
        full = Harder(full, difficultLevel);
        return WithPilots(divideRatio switch
        {
            0 => full,
            1 => full / 100 * 100,
            10 => full / 10 / 10 * 10,
            _ => full / divideRatio,
        });
    }

    /// <summary>What any boss pays. The higher ranks of VIP get it twice.</summary>
    public int LevelBossToGoldReward(int levelBoss, int divideRatio, int difficultLevel)
    {
        const int LastSimpleVip = 3;
        var full = levelBoss switch
        {
            0 => 0,
            <= 10 => 200 + 100 * levelBoss,
            _ => 1200 + 100 * ((levelBoss - 10) / 2),
        };
        full = Harder(full, difficultLevel);
        return WithPilots(divideRatio == 0 ? full : full / divideRatio) * (ItemManager.vip > LastSimpleVip ? 2 : 1);
    }

    /// <summary>The boss's share of a level.</summary>
    public int CampainGoldBossReward(int levelScene, int divideRatio) =>
        WithPilots(IsBossLevel(levelScene) ? LevelBossToGoldReward(levelScene / 4, divideRatio, 0) : 0);

    /// <summary>All that a won level gives. The pilots' share counts on each part and again on the sum.</summary>
    public int TotalCampainGoldReward(int levelScene, int difficultLevelCampaign, int divideRatio)
    {
        var gold = LevelToGoldReward(levelScene, difficultLevelCampaign, divideRatio);
        if (IsBossLevel(levelScene))
            gold += CampainGoldBossReward(levelScene, divideRatio);
        return WithPilots(gold);
    }

    public int EndlessWaveGoldReward(int wave)
    {
        var each = wave <= 1 ? 5 : (LevelToGoldReward(wave - 1, 0, 100) + 10) / 2;
        return (wave - 1) * each / 10 * 10;
    }

    public int EndlessGoldBossReward(List<EndlessWave> passedBosses) =>
        WithPilots(passedBosses.Sum(boss => LevelBossToGoldReward(boss.level / 4, 10, 0)));

    public int TotalEndlessGoldReward(int wave, List<EndlessWave> passedBosses) =>
        WithPilots(EndlessGoldBossReward(passedBosses) + EndlessWaveGoldReward(wave));

    static bool IsBossLevel(int level) => level % 4 == 0;

    static int Harder(int gold, int difficulty) => (int)((1 + 0.25f * difficulty) * gold);

    static int WithPilots(int gold) => gold + (int)(PilotManager.pilotIndex[GoldPilot] * gold * 0.01f);
}
