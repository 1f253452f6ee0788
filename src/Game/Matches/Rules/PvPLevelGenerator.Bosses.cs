namespace Torvane;

// Every sixth wave is a boss: one of the campaign, or, for whoever has played enough matches, one that only matches know.
public partial class PvPLevelGenerator
{
    const int FirstSpecial = 601, LastSpecial = 620, MostReplaced = 50, StrongPower = 1_200_000, StrongestPower = 1_500_000;

    static readonly int[] maxBossModeConfigs = [1, 1, 2, 2, 2];

    static readonly float[] pvpBossHPStart = [1400, 1800, 2600, 3700, 5000, 6500, 8000], pvpBossHPOffset = [700, 1000, 1500, 2100, 2800, 3600, 4500],
        pvpBossSpeeds = [0.8f, 0.92f, 0.98f, 1.04f, 1.1f, 1.2f];

    /// <summary>The special bosses of waves 6, 12, 18 and 24, and after how many matches each of them comes.</summary>
    static readonly (int Id, int Matches)[][] specials =
    [
        [(1, 4), (2, 9), (3, 15), (4, 30), (5, 47), (6, 77), (7, 113), (8, 171)],
        [(9, 22), (10, 38), (11, 56), (12, 88), (13, 126), (14, 187)],
        [(15, 66), (16, 100), (17, 140), (18, 204)],
        [(19, 155), (20, 222)],
    ];

    static PvPLevelData Boss(int range, int wave, bool survival)
    {
        var at = wave / TARGET_BOSS_WAVE_DELTA - 1;
        var known = at < specials.Length ? specials[at].Count(static boss => GetMatchCount() >= boss.Matches) : 0;
        var (low, high) = GetBossByRange(range, at + 1);
        if (known > 0 && Math.Min(MostReplaced, 100 * known / (known + high - low)) > Rand.Range(0, 100))
            return new()
            {
                L = FirstSpecial - 1 + specials[at][Rand.Range(0, known)].Id, W = 1, O = CAMPAIN_BOSS_WAVE_DELTA * (at + 1), B = true,
                H = CalculateBossHP(range, at, survival), S = pvpBossSpeeds[at],
            };
        if (survival)
            (low, high) = GetSurvivalBoss(at + 1);
        return new()
        {
            L = CAMPAIN_BOSS_WAVE_DELTA * Rand.Range(low, high), W = Rand.Range(1, maxBossModeConfigs[range - 1] + 1),
            B = true, H = CalculateBossHP(range, at, survival),
        };
    }

    /// <summary>From which to below which of the campaign's bosses the one at this place is drawn.</summary>
    static (int Low, int High) GetBossByRange(int range, int place) => Band((range + 2) * place - (range + 1), (range + 2) * place + 2);

    static (int Low, int High) GetSurvivalBoss(int place) => place switch
    {
        1 => (1, 5),
        2 => (5, 10),
        3 => (10, 16),
        4 => (16, 23),
        5 => (23, 31),
        _ => Band(8 * place - 17, 8 * place - 8),
    };

    static (int, int) Band(int low, int high) => high > CURRENT_MAX_MULTI_BOSS ? (33, CURRENT_MAX_MULTI_BOSS + 1) : (low, high);

    /// <summary>Some of the campaign's waves have a small boss of their own: he has a part of what the next real one has.</summary>
    public float HealthOfGuest(int index)
    {
        const float Share = 0.4f;
        return Share * (pvpLevelData.Skip(index).FirstOrDefault(static wave => wave.H > 0)?.H ?? pvpBossHPStart[^1]);
    }

    static float CalculateBossHP(int range, int at, bool survival)
    {
        var tier = survival ? 0
            : ItemManager.isPvpFullSkill ? range - 1
            : ItemManager.combatPower switch { >= StrongestPower => 6, >= StrongPower => 5, _ => range - 1 };
        return pvpBossHPStart[tier] + pvpBossHPOffset[tier] * at;
    }
}
