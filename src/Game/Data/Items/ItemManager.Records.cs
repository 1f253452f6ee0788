namespace Torvane;

// What battles left behind: bosses and their medals, wins and losses, passed special levels, and the combat power.
public partial class ItemManager
{
    /// <summary>The last boss whom the player has beaten, by his level.</summary>
    public static int lvBoss;

    /// <summary>The last boss whom the player has met, by his level.</summary>
    public static int lvBossSee;

    /// <summary>The strength of all that the player owns. <see cref="UpdateCP"/> keeps it.</summary>
    public static int combatPower;

    /// <summary>Won duels in percent, as last asked for.</summary>
    public static int wlPercent;

    /// <summary>The medals that a boss gives on average.</summary>
    public static int[] bossMedal = [.. Enumerable.Range(0, SyncDataUtil.MAX_LEVEL / LevelManager.BossEvery).Select(boss => 10 + 2 * boss)];

    /// <summary>The place of <see cref="typeChallenge"/> among the challenges on offer, or -1.</summary>
    public static int typeChallengeNew => Array.IndexOf(newChallengeTypes, typeChallenge);

    /// <summary>The campaign level that the player is to win next.</summary>
    public static int PlayerLevel => DecodeData.Get(GAMESTATE.LEVEL, 1);

    public static int GetBossMedal() => WKEncryptedData.GetInt(GAMESTATE.BOSS_MEDAL + GAMESTATE.nameMiniEvent);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetBossMedal(int value) => Stored.AddOrClearInt(GAMESTATE.BOSS_MEDAL + GAMESTATE.nameMiniEvent, value);

    public static int GetRewardPVPRank(int levelRank) => WKEncryptedData.GetInt("RewardPVPRank" + levelRank);
    public static void SetRewardPVPRank(int levelRank) => WKEncryptedData.SetInt("RewardPVPRank" + levelRank, 1);

    public static int GetPVPMatchX2() => DecodeData.Get(GAMESTATE.PVP_MATCH_X2);
    /// <summary>Adds to it.</summary>
    public static void SetPVPMatchX2(int value) => Stored.AddCode(GAMESTATE.PVP_MATCH_X2, value);

    public static int GetMaxPVPMatchX2() => DecodeData.Get(GAMESTATE.MAX_PVP_MATCH_X2);
    public static void SetMaxPVPMatchX2(int value) => DecodeData.Set(GAMESTATE.MAX_PVP_MATCH_X2, value);

    public static void GetDailyChallengeHighestScore(TypeChallenge type, out int stage, out int wave)
    {
        stage = WKEncryptedData.GetInt("DailyChStage_" + type);
        wave = WKEncryptedData.GetInt("DailyChWave_" + type);
    }

    public static void SetDailyChallengeHighestScore(TypeChallenge type, int stage, int wave)
    {
        WKEncryptedData.SetInt("DailyChStage_" + type, stage);
        WKEncryptedData.SetInt("DailyChWave_" + type, wave);
    }

    public static int GetPassLevelSpecial(int level) => WKEncryptedData.GetInt(Stored.KeyOf("PassLevelSpecial", level));

    public static void SetPassLevelSpecial(int level, bool upb)
    {
        WKEncryptedData.SetInt("PassLevelSpecial" + level, 1);
        if (upb)
            UpdateProfileBehaviour.OnCampaignLevelEnds(level, 1, UpdateProfileMessageId.PlayShipLevel, null);
    }

    public static int GetPassSkinSpecial(int level) => WKEncryptedData.GetInt(Stored.KeyOf("PassSkinSpecial", level));

    public static void SetPassSkinSpecial(int level, bool upb)
    {
        WKEncryptedData.SetInt("PassSkinSpecial" + level, 1);
        if (upb)
            UpdateProfileBehaviour.OnCampaignLevelEnds(level, 1, UpdateProfileMessageId.PlayShipSkinLevel, null);
    }

    public static int GetPassDroneSpecial(int level) => DecodeData.Get(Stored.KeyOf(GAMESTATE.PASS_DRONE_MISSION, level));

    public static void SetPassDroneSpecial(int level, int value, bool upb)
    {
        DecodeData.Set(GAMESTATE.PASS_DRONE_MISSION + level, value);
        if (upb)
            UpdateProfileBehaviour.OnCampaignLevelEnds(level, value, UpdateProfileMessageId.PlayDroneLevel, null);
    }

    /// <summary>By how many fly; those of teams count apart.</summary>
    public static void CountMatch(int maxPlayer, bool pvpTeam, bool isWon)
    {
        var key = MatchKey(maxPlayer, pvpTeam, isWon);
        WKEncryptedData.SetInt(key, WKEncryptedData.GetInt(key) + 1);
    }

    static string MatchKey(int maxPlayer, bool pvpTeam, bool isWon) => $"{(isWon ? "Win" : "Lose")}Multi{maxPlayer}{(pvpTeam && maxPlayer == 4 ? "t" : "")}";

    /// <summary>Works out the share of won matches, in percent.</summary>
    public static void UpdateWLPercent(int maxPlayer, bool pvpTeam) =>
        wlPercent = Percent(WKEncryptedData.GetInt(MatchKey(maxPlayer, pvpTeam, true)), WKEncryptedData.GetInt(MatchKey(maxPlayer, pvpTeam, false)));

    public static int GetWLPercent(int maxPlayer, bool pvpTeam)
    {
        UpdateWLPercent(maxPlayer, pvpTeam);
        return wlPercent;
    }

    public static int GetWL(bool isWin) => WKEncryptedData.GetInt(isWin ? "WinMulti" : "LoseMulti");

    /// <summary>The medals that a boss gives this time; hard (1) and crazy (2) add to them, for the first bosses the most.</summary>
    public static int GetMedalByBoss(int boss, int difficult)
    {
        if (boss < 1 || boss > bossMedal.Length)
        {
            Log.Error($"[GetMedalByBoss] Index out of range! boss: {boss}, bossMedal.Length: {bossMedal.Length}");
            return 0;
        }
        var average = bossMedal[boss - 1];
        var medal = Rand.Range((int)(average * 0.8f), (int)(average * 1.2f));
        var more = difficult switch
        {
            1 => 32 - 2 * boss / 3,
            2 => 65 - 4 * boss / 3,
            _ => 0,
        };
        return medal + medal * more / 100;
    }

    /// <summary>The stars of the campaign and the special levels.</summary>
    public static int GetUserStar() => CampaignStars() + SpecialStars();

    public static void UpdateCP(bool fromStart = false, bool save = true)
    {
        combatPower = new CombatPowerManager().CalculateTotalCP();
        WKEncryptedData.SetInt("CombatPower", combatPower, save: save);
        if (save)
            SyncGameManager.SaveBatchData(true, false, SendSaveReason.UpdateCp);
    }

    public static void UpdateValueBoss()
    {
        var level = PlayerLevel;
        if (level > 4)
            Stored.Once("LevelBossCheck_v2", () =>
            {
                WKEncryptedData.SetInt("LevelBoss", level / 4 * 4);
                DecodeData.Set(GAMESTATE.LEVEL_BOSS, level / 4 * 4);
            });
        lvBoss = WKEncryptedData.GetInt("LevelBoss");
        lvBossSee = DecodeData.Get(GAMESTATE.LEVEL_BOSS);
    }

    /// <summary>The last level counts as the next one until it is won, too.</summary>
    public static bool IsCampaignWon => PlayerLevel >= SyncDataUtil.MAX_LEVEL && DecodeData.Get(GAMESTATE.PASS_CAMPAIGN + SyncDataUtil.MAX_LEVEL, 1) > 0;

    /// <summary>The levels of the campaign that are behind the player.</summary>
    public static int LevelsWon => IsCampaignWon ? SyncDataUtil.MAX_LEVEL : PlayerLevel - 1;

    /// <summary>A level that was passed without a record counts one star, the one that is to be won next has none.</summary>
    internal static int CampaignStars()
    {
        const int Most = 3;
        var next = PlayerLevel;
        return Enumerable.Range(1, next)
            .Sum(level => Math.Min(Most, DecodeData.Get(Stored.KeyOf(GAMESTATE.PASS_CAMPAIGN, level), level == next
                && level < SyncDataUtil.MAX_LEVEL ? 0 : 1)));
    }

    internal static int CampaignStarsOf(int level) => DecodeData.Get(Stored.KeyOf(GAMESTATE.PASS_CAMPAIGN, level), 1);

    static int SpecialStars() => Enumerable.Range(1, 10).Sum(level =>
        Math.Clamp(GetPassLevelSpecial(level), 0, 1) + Math.Clamp(GetPassSkinSpecial(level), 0, 1) + (GetPassDroneSpecial(level) > 2 ? 1 : 0));

    static int Percent(int part, int rest) => part + rest == 0 ? 0 : part * 100 / (part + rest);
}
