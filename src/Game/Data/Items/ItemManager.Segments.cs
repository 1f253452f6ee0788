/*
 * Turns stored counts into labels that sort players by earnings, by interest in videos and by
 * skill, and decides when an interstitial is due. Setters add up the day's gold, crystals and
 * stones, and EarnedToday places each sum between thresholds from the remote configuration.
 * Offered videos are numbered by a running count, so an offer has to be counted before it can be
 * marked as watched. Skill compares the tries that recent first wins took with per-level tables,
 * which must be filled beforehand. The interstitial timer lives in one stored timestamp, which the
 * start, check and reset methods share.
 */
using System.Globalization;

namespace Torvane;

// What kind of player this is: how much he earned today, how gladly he watches videos, how well he plays. And the pace of advertisements.
public partial class ItemManager
{
    const int TurnsLookedAt = 10, LevelsLookedAt = 5;

    /// <summary>
    /// Ordered from least to most earned, because EarnedToday picks the label by position.
    /// </summary>
    static readonly string[] caring = ["Dont Care 2", "Dont Care 1", "Normal", "Care 1", "Care 2"];

    /// <summary>
    /// Upper bounds of the first four bands, in rising order. They also stand in for unreadable
    /// thresholds of crystals and stones, not just gold.
    /// </summary>
    public static readonly int[] userGoldEarnedToday = [5000, 10000, 30000, 50000];

    /// <summary>How well the player flies, as last reckoned.</summary>
    public static UserSkill userSkill = UserSkill.NORMAL;

    /// <summary>For each level the tries to a first win as most players need them, and the bounds around that.</summary>
    public static float[] first_win_level = new float[SyncDataUtil.MAX_LEVEL], first_win_level_min = new float[SyncDataUtil.MAX_LEVEL],
        first_win_level_min2 = new float[SyncDataUtil.MAX_LEVEL], first_win_level_max = new float[SyncDataUtil.MAX_LEVEL],
        first_win_level_max2 = new float[SyncDataUtil.MAX_LEVEL];

    public static int GetGoldEarnedToday() => DecodeData.Get("GoldEarnedTodayNew");

    /// <summary>0 clears the day.</summary>
    public static void SetGoldEarnedToday(int value) => Stored.AddOrClearCode("GoldEarnedTodayNew", value);

    public static int GetCrystalEarnedToday() => DecodeData.Get("CrystalEarnedTodayNew");

    /// <summary>-1 clears the day.</summary>
    public static void SetCrystalEarnedToday(int value) =>
        DecodeData.Set("CrystalEarnedTodayNew", value == -1 ? 0 : Stored.Sum(GetCrystalEarnedToday(), value));

    public static int GetStoneEarnedToday() => DecodeData.Get("StoneEarnedToday");

    /// <summary>0 clears the day.</summary>
    public static void SetStoneEarnedToday(int value) => Stored.AddOrClearCode("StoneEarnedToday", value);

    public static int GetDailyVideoWatched() => DecodeData.Get(GAMESTATE.DAILY_VIDEO_WATCHED);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetDailyVideoWatched(int value) => Stored.CountCode(GAMESTATE.DAILY_VIDEO_WATCHED, value);

    public static int GetDailyVideoClaimed(int value) => DecodeData.Get(GAMESTATE.DAILY_VIDEO_CLAIMED + value);
    /// <summary>
    /// Any value but 0 is stored as 1, so this is a mark and not a count.
    /// </summary>
    public static void SetDailyVideoClaimed(int index, int value) => DecodeData.Set(GAMESTATE.DAILY_VIDEO_CLAIMED + index, value == 0 ? 0 : 1);

    /// <summary>
    /// The count is also the number of the next offer, since turns are counted from 0.
    /// </summary>
    public static int GetCountVideoShow() => DecodeData.Get("UserCountVideoShow");
    /// <summary>Counts one more.</summary>
    public static void SetCountVideoShow() => Stored.AddCode("UserCountVideoShow", 1);

    public static int GetCountVideoWatched(int turn) => DecodeData.Get("UserCountVideoWatched" + turn);
    public static void SetCountVideoWatched(int turn, int value) => DecodeData.Set("UserCountVideoWatched" + turn, value);

    /// <summary>The player has taken up the latest offer of a video.</summary>
    public static void SetLastVideoWatched() => SetCountVideoWatched(Math.Max(0, GetCountVideoShow() - 1), 1);

    public static int GetTurnDontWatchVideo() => WKEncryptedData.GetInt("TurnDontWatchVideo");
    /// <summary>
    /// 0 clears the count; otherwise the value is added and the sum held at 10, so 8 and then 5
    /// gives 10.
    /// </summary>
    public static void SetTurnDontWatchVideo(int value) =>
        WKEncryptedData.SetInt("TurnDontWatchVideo", value == 0 ? 0 : Math.Min(GetTurnDontWatchVideo() + value, 10));

    public static int GetCountVideoReward() => WKEncryptedData.GetInt("CountViewRewardedVideo");

    /// <summary>
    /// A video rewarded while the early days last, the final one included, also sets the flag that
    /// CheckUserFirst3Days reads first. With 3 early days, day 3 still counts and day 4 does not.
    /// </summary>
    public static void SetCountVideoReward()
    {
        Stored.AddInt("CountViewRewardedVideo", 1);
        if (EarlyDays >= GetDayTotalPlay())
            WKEncryptedData.SetBool(EarlyDaysKey, true);
    }

    public static int GetCountClickVideoReward() => WKEncryptedData.GetInt("CountClickRewardedVideo");
    /// <summary>Counts one more.</summary>
    public static void SetCountClickVideoReward() => Stored.AddInt("CountClickRewardedVideo", 1);

    public static int GetOpenVideoReward() => WKEncryptedData.GetInt("CountOpenRewardedVideo");
    /// <summary>Counts one more.</summary>
    public static void SetOpenVideoReward() => Stored.AddInt("CountOpenRewardedVideo", 1);

    /// <summary>How many tries the first win of a level took; -1 before it.</summary>
    public static int GetFirstWinLevel(int level) => DecodeData.Get("FirstWinLevel" + level, -1);
    public static void SetFirstWinLevel(int level, int turn) => DecodeData.Set("FirstWinLevel" + level, turn);

    /// <summary>
    /// Besides giving the label, this refreshes gold_earned_today with the configured text; the
    /// crystal and stone versions do the same with their own fields.
    /// </summary>
    public static string GetUserGoldEarnedToday()
    {
        var today = GetGoldEarnedToday();
        Log.Info("GetGoldEarnedToday:" + today);
        return EarnedToday(today, gold_earned_today = FBRemoteConfigManager.GetStringValue(RemoteConfigKey.gold_earned_today));
    }

    public static string GetUserCrystalEarnedToday() =>
        EarnedToday(GetCrystalEarnedToday(), crystal_earned_today = FBRemoteConfigManager.GetStringValue(RemoteConfigKey.crystal_earned_today));

    public static string GetUserStoneEarnedToday() =>
        EarnedToday(GetStoneEarnedToday(), stone_earned_today = FBRemoteConfigManager.GetStringValue(RemoteConfigKey.stone_earned_today));

    /// <summary>By the share of the last ten offered videos that were watched.</summary>
    public static string GetStateUserCareVideo()
    {
        var shown = GetCountVideoShow();
        if (shown < TurnsLookedAt)
            return "Normal";
        // Looks at the latest ten turns: after 12 offers these are turns 2 to 11. Seven watched
        // give 70 percent, so the share moves in steps of ten.
        var watched = Enumerable.Range(shown - TurnsLookedAt, TurnsLookedAt).Count(turn => GetCountVideoWatched(turn) == 1);
        var percent = watched * 100 / TurnsLookedAt;
        return percent < care_video_min ? "Dont Care 1"
            : percent <= care_video_min2 ? "Dont Care 2"
            : percent >= care_video_max2 ? "Care 2"
            : percent >= care_video_max ? "Care 1" : "Normal";
    }

    /// <summary>
    /// Gives the label for the player's current level and keeps the result in userSkill, which
    /// stays as it was below level 5. Tables still holding their initial zeros would make four
    /// first wins of one try or more come out as NOVICE_2.
    /// </summary>
    public static string GetUserSkillLevel()
    {
        var level = PlayerLevel;
        if (level < LevelsLookedAt)
            return "New_Normal";
        var tries = RecentFirstWins(level);
        // The outer bounds are tested first, because tries beyond them normally pass the inner
        // ones too. Three levels are enough for an expert, but a novice needs four.
        userSkill = tries.Count(t => first_win_level_min[t.Level] > t.Tries) > 2 ? UserSkill.EXPERT_2
            : tries.Count(t => first_win_level_min2[t.Level] > t.Tries) > 2 ? UserSkill.EXPERT_1
            : tries.Count(t => first_win_level_max2[t.Level] < t.Tries) > 3 ? UserSkill.NOVICE_2
            : tries.Count(t => first_win_level_max[t.Level] < t.Tries) > 3 ? UserSkill.NOVICE_1 : UserSkill.NORMAL;
        return userSkill switch
        {
            UserSkill.EXPERT_2 => "New_Expert 2",
            UserSkill.EXPERT_1 => "New_Expert 1",
            UserSkill.NOVICE_1 => "New_Novice 1",
            UserSkill.NOVICE_2 => "New_Novice 2",
            _ => "New_Normal",
        };
    }

    /// <summary>The skill that the five levels before this one show.</summary>
    public static UserSkill GetUserSkillLevel(int levelCheck)
    {
        if (levelCheck < LevelsLookedAt)
            return UserSkill.NORMAL;
        // Unlike the version without a level, this leaves userSkill alone and wants four levels
        // within one band. Two first wins below the lowest bound and two in the next band give
        // NORMAL here, but EXPERT_1 there.
        var tries = RecentFirstWins(levelCheck);
        if (tries.Count(t => t.Tries < first_win_level_min[t.Level]) > 3)
            return UserSkill.EXPERT_2;
        if (tries.Count(t => t.Tries >= first_win_level_min[t.Level] && t.Tries < first_win_level_min2[t.Level]) > 3)
            return UserSkill.EXPERT_1;
        if (tries.Count(t => t.Tries > first_win_level_max2[t.Level]) > 3)
            return UserSkill.NOVICE_2;
        return tries.Count(t => t.Tries > first_win_level_max[t.Level] && t.Tries <= first_win_level_max2[t.Level]) > 3 ? UserSkill.NOVICE_1 : UserSkill.NORMAL;
    }

    /// <summary>In his first days a player sees interstitials only once he has paid or watched a video.</summary>
    public static bool CheckUserFirst3Days()
    {
        var askedKey = $"CheckFirst{EarlyDays}DaysTime";
        if (WKEncryptedData.GetBool(EarlyDaysKey))
            return true;
        // Payment and the video count are examined on the first call only. After that the stored
        // flag alone decides, and SetCountVideoReward can still set it.
        if (WKEncryptedData.GetInt(askedKey) != 0)
            return false;
        WKEncryptedData.SetInt(askedKey, 1);
        if (vip <= 0 && GetCountVideoReward() <= 0)
            return false;
        WKEncryptedData.SetBool(EarlyDaysKey, true);
        return true;
    }

    /// <summary>Goes on with the wait for the next interstitial where the last run left it.</summary>
    public static void StartTimeSpamInter()
    {
        var firstLevel = FBRemoteConfigManager.GetIntValue(RemoteConfigKey.start_spam_level_inter);
        WKDebug.Log(DevId.Pavo, "Level start spam inter" + firstLevel);
        if (PlayerLevel <= firstLevel)
            return;
        // Backdates the start by the seconds already waited: with 40 stored, the timer reads 40 at
        // once. The stored seconds are then cleared so that they are not credited twice.
        WriteTimestamp("TimeSpamInter", Now.AddSeconds(-WKEncryptedData.GetInt("LastTimeSpam")));
        WKEncryptedData.SetInt("LastTimeSpam", 0);
    }

    /// <summary>
    /// True also restarts the wait, so ask only when an interstitial can follow.
    /// </summary>
    public static bool CheckSpamInter()
    {
        if (DecodeData.Get(GAMESTATE.VIP) != 0
            || PlayerLevel <= FBRemoteConfigManager.GetIntValue(RemoteConfigKey.start_spam_level_inter))
            return false;
        // The offset is a percentage of the cycle: 150 and a cycle of 60 make a wait of 90
        // seconds.
        var wait = FBRemoteConfigManager.GetIntValue(RemoteConfigKey.offset_time_spam_inter) / 100f
            * FBRemoteConfigManager.GetIntValue(RemoteConfigKey.cycle_check_spam_inter);
        // The draw comes only after the wait is over. A lost draw leaves the timer running, so the
        // next call may draw again at once.
        if (SecondsOfSpamInter() <= wait || Rand.Range(0, 100) >= FBRemoteConfigManager.GetIntValue(RemoteConfigKey.spam_inter_rate))
            return false;
        ResetTimeSpamInter();
        return true;
    }

    public static void ResetTimeSpamInter()
    {
        WriteTimestamp("TimeSpamInter", Now);
        WKEncryptedData.SetInt("LastTimeSpam", 0);
    }

    /// <summary>Deletes the records of single videos, once.</summary>
    public static void ClearCountVideoWatched()
    {
        const string Flag = "Deleted_UserCountVideoWatched";
        // At least 1 is stored even if nothing was deleted, otherwise the deletion would run
        // again. The count of offers has another key prefix and stays.
        if (WKEncryptedData.GetInt(Flag) == 0)
            WKEncryptedData.SetInt(Flag, Math.Max(1, WKEncryptedData.DeleteStringKeysStartingWith("UserCountVideoWatched")));
    }

    static int EarlyDays => FBRemoteConfigManager.GetIntValue(RemoteConfigKey.allow_inter_day);

    /// <summary>
    /// The number of days is part of the key, so a changed configuration starts with a fresh flag.
    /// </summary>
    static string EarlyDaysKey => $"CheckUserFirst{EarlyDays}Days";

    static double SecondsOfSpamInter() => TimeSince("TimeSpamInter").TotalSeconds;

    /// <summary>Above the last threshold is the most caring, above the one before it the next.</summary>
    static string EarnedToday(int today, string thresholds)
    {
        var texts = thresholds.Split(',');
        // Each threshold falls back by itself: "7000,x" gives 7000, 10000, 30000 and 50000. Texts
        // after the fourth are ignored.
        var steps = userGoldEarnedToday.Select((step, i) =>
            i < texts.Length && int.TryParse(texts[i], CultureInfo.InvariantCulture, out var read) ? read : step).ToArray();
        // A bound belongs to the band below it: with the built-in steps, 5000 is "Dont Care 2" and
        // 5001 is "Dont Care 1".
        return today <= steps[0] ? caring[0] : today <= steps[1] ? caring[1] : today <= steps[2] ? caring[2] : today > steps[3] ? caring[4] : caring[3];
    }

    /// <summary>
    /// For level 20 this looks at levels 15 to 19. Levels without a first win or beyond the tables
    /// drop out, so fewer than five may come back while the callers' required counts stay the same.
    /// Callers turn away levels below 5, which would give negative level numbers.
    /// </summary>
    static List<(int Level, int Tries)> RecentFirstWins(int level) =>
    [
        .. from recent in Enumerable.Range(level - LevelsLookedAt, LevelsLookedAt)
        let tries = GetFirstWinLevel(recent)
        where tries != -1 && recent < first_win_level.Length
        select (recent, tries),
    ];
}
