namespace Torvane;

// Days and sessions played, the clock of the weekly quest, the days of the spin event, and what follows from the VIP level.
public partial class ItemManager
{
    const int SecondsOfADay = 86400, SpinEventDays = 3, LastLevelWithoutQuests = 3;

    static readonly Terms questWeeks = new("Collection");

    /// <summary>Followed by the number of a day of play. Nobody asks for those of long ago.</summary>
    static readonly string[] keysOfDays = [GAMESTATE.SESSION_ON_DAY, GAMESTATE.SET_TIME_DAILY_SALE, GAMESTATE.CLAIM_FREE_SPIN_TODAY, DaySaleItem];

    /// <summary>The player's VIP level. <see cref="SetVip"/> keeps it.</summary>
    public static int vip;

    /// <summary>When the week of the weekly quest ends.</summary>
    public static DateTime timeRemainQuest;

    /// <summary>What is left of that week.</summary>
    public static TimeSpan countDownWeekyQuest;

    /// <summary>The quests of a week.</summary>
    public static int MAX_QUEST_WEEKLY = 12;

    /// <summary>The seconds of a week.</summary>
    public const int timeResetWeek = 604800;

    /// <summary>Seconds between a weekly quest and the next.</summary>
    public static int[] timeCDQuest =
    [
        0, 600, 1200, 1800, 3000, 4200, 5400, 6600, 7800, 9000, 10200, 11400, 12600, 13800, 15000, 16200, 17400, 18600, 19800, 21000,
    ];

    /// <summary>The days of the year on which a spin event begins.</summary>
    static readonly int[] spinEventStarts =
        [58, 71, 85, 99, 113, 127, 141, 155, 169, 183, 197, 211, 225, 239, 253, 267, 281, 295, 309, 323, 337, 351];

    /// <summary>The player's time by the trusted clock.</summary>
    internal static DateTime Now => TimeFromToGoogle.Now;

    public static int GetDayTotalPlay() => WKEncryptedData.GetInt("DayTotalPlay");

    /// <summary>Counts a new day of play. Other steps ask for its number.</summary>
    [Each(Turn.Date, 1)]
    public static void SetDayTotalPlay()
    {
        const int DaysKept = 30;
        var days = Stored.Sum(GetDayTotalPlay(), 1);
        WKEncryptedData.SetInt("DayTotalPlay", days);
        foreach (var key in keysOfDays)
            WKEncryptedData.DeleteKey($"{key}{days - DaysKept}");
        AnalysticManager.SetDayTotalPlayPropertie(days);
        SetLastDayPlay();
        if (days > 2)
            SetDaySaleNew(1);
    }

    public static int GetLastDayPlay() => WKEncryptedData.GetInt("LastDayPlay", Now.DayOfYear);
    public static void SetLastDayPlay() => WKEncryptedData.SetInt("LastDayPlay", Now.DayOfYear);

    public static int GetSessionOnDay() => WKEncryptedData.GetInt(GAMESTATE.SESSION_ON_DAY + GetDayTotalPlay());
    /// <summary>Counts one more.</summary>
    [Each(Turn.Date, 2)]
    public static void SetSessionOnDay() => Stored.AddInt(GAMESTATE.SESSION_ON_DAY + GetDayTotalPlay(), 1);

    public static int GetSessionPlay() => DecodeData.Get(GAMESTATE.SESSION_PLAY);
    /// <summary>Counts one more.</summary>
    public static void SetSessionPlay() => Stored.AddCode(GAMESTATE.SESSION_PLAY, 1);

    public static int GetCurrentWeekyQuest() => WKEncryptedData.GetInt("CurrentWeekyQuestNew", 1);
    /// <summary>Goes on by one, as far as there are any, or back to the first.</summary>
    public static void SetCurrentWeekyQuest(bool isReset) =>
        WKEncryptedData.SetInt("CurrentWeekyQuestNew", isReset ? 1 : Math.Min(GetCurrentWeekyQuest() + 1, MAX_QUEST_WEEKLY));

    public static int GetCurrentWeek() => WKEncryptedData.GetInt("CurrentWeek");
    /// <summary>Goes on by one, as far as there are any, or back to the first.</summary>
    public static void SetCurrentWeek(bool reset) => WKEncryptedData.SetInt("CurrentWeek", reset ? 1 : Math.Min(GetCurrentWeek() + 1, 10));

    public static int GetItemWeekyQuest() => WKEncryptedData.GetInt("ItemWeekyQuest");
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetItemWeekyQuest(int value) => Stored.AddOrClearInt("ItemWeekyQuest", value);

    public static int GetItemWeekyQuestEvent() => WKEncryptedData.GetInt(GAMESTATE.ITEM_WEEKLY_EVENT + GAMESTATE.nameMiniEvent);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetItemWeekyQuestEvent(int value) => Stored.AddOrClearInt(GAMESTATE.ITEM_WEEKLY_EVENT + GAMESTATE.nameMiniEvent, value);

    public static int GetWaittingQuest() => WKEncryptedData.GetInt("WaitingQuest");
    public static void SetWaitingQuest(int value) => WKEncryptedData.SetInt("WaitingQuest", value);

    public static int GetTimeReceiveCrystal() => WKEncryptedData.GetInt("TimeReceiveCrystal");
    public static void SetTimeReceiveCrystal(int value) => WKEncryptedData.SetInt("TimeReceiveCrystal", value);

    public static void WriteTimestamp(string key, DateTime time) => TimeFromToGoogle.WriteTimeStamp(key, time);

    public static DateTime ReadTimestamp(string key, DateTime defaultValue) => TimeFromToGoogle.ReadTimeStamp(key, defaultValue);

    /// <summary>What is left of a pause that ends at a stored time. One that seems longer than it can be began while the clock was ahead: it is over.</summary>
    public static TimeSpan PauseLeft(string key, double longestSeconds)
    {
        var now = Now;
        var left = ReadTimestamp(key, now) - now;
        return left > TimeSpan.Zero && left.TotalSeconds <= longestSeconds ? left : TimeSpan.Zero;
    }

    /// <summary>
    /// How long ago a stored moment was. One that is still to come was written while the clock was ahead: it is now, and counts from here on.
    /// </summary>
    public static TimeSpan TimeSince(string key)
    {
        var now = Now;
        var past = now - ReadTimestamp(key, now);
        if (past < TimeSpan.Zero)
            WriteTimestamp(key, now);
        return past > TimeSpan.Zero ? past : TimeSpan.Zero;
    }

    /// <summary>From milliseconds since 1970. A time that no calendar has is the nearest one that leaves room to reckon with.</summary>
    public static DateTime ConvertTimestampToUTCtime(long timestamp)
    {
        const long Last = 221_845_392_000_000; // the year 9000
        return DateTime.UnixEpoch.AddMilliseconds(Math.Clamp(timestamp, 0, Last));
    }

    public static long ConvertUTCtimeToTimestamp(DateTime UTCtime) => (long)(UTCtime - DateTime.UnixEpoch).TotalMilliseconds;

    /// <summary>Reads how long the quest week still lasts, and begins a new one when it is over and no full collection waits for its claim.</summary>
    public static void UpdateTimeWeekyQuest()
    {
        ReadTimeWeekyQuest();
        if (countDownWeekyQuest.TotalSeconds is > 0 and <= timeResetWeek || WeekyQuestManager.IsReady)
            return;
        questWeeks.Renew(GAMESTATE.TIME_WEEKLYQUEST, TimeSpan.FromSeconds(timeResetWeek), Now, BeginQuestWeek);
        ReadTimeWeekyQuest();
    }

    public static void ResetNowWeekyQuest() =>
        questWeeks.Begin(Terms.BeginOf(GAMESTATE.TIME_WEEKLYQUEST, TimeSpan.FromSeconds(timeResetWeek)), DateOnly.FromDateTime(Now), BeginQuestWeek);

    static void ReadTimeWeekyQuest()
    {
        timeRemainQuest = ReadTimestamp(GAMESTATE.TIME_WEEKLYQUEST, Now);
        countDownWeekyQuest = timeRemainQuest - Now;
    }

    static void BeginQuestWeek()
    {
        const int FirstVipWithoutWait = 12;
        timeRemainQuest = Now.AddSeconds(timeResetWeek);
        WriteTimestamp(GAMESTATE.TIME_WEEKLYQUEST, timeRemainQuest);
        SetCurrentWeekyQuest(isReset: true);
        WriteTimestamp(GAMESTATE.WAIT_WEEKLYQUEST, Now);
        WriteTimestamp(GAMESTATE.COUNTDOWN_WEEKLYQUEST, Now.AddSeconds(vip < FirstVipWithoutWait ? timeCDQuest[GetCurrentWeekyQuest() - 1] : 0));
        SetCurrentWeek(reset: GetCurrentWeek() == 10);
        SetItemWeekyQuest(0);
    }

    /// <summary>The numbers of the spin events that begin in the month of a day.</summary>
    internal static IEnumerable<int> SpinEventsOf(DateTime day) => Enumerable.Range(1, spinEventStarts.Length)
        .Where(season => new DateTime(day.Year, 1, 1).AddDays(spinEventStarts[season - 1] - 1).Month == day.Month);

    /// <summary>Looks whether today belongs to a spin event.</summary>
    public static void CheckSpinEvent()
    {
        var now = Now;
        var season = Array.FindIndex(spinEventStarts, start => now.DayOfYear - start is >= 0 and < SpinEventDays);
        isSpinEvent = season >= 0;
        if (!isSpinEvent)
            return;
        timeSpinEvent = (int)(SpinEventDays * SecondsOfADay - now.TimeOfDay.TotalSeconds - (now.DayOfYear - spinEventStarts[season]) * SecondsOfADay);
        spinEventSeason = season + 1;
    }

    public static void SetVip(int nVip, int lenghtVip)
    {
        var old = WKEncryptedData.GetInt("Vip", nVip);
        if (nVip < old)
            Log.Error($"VIP LEVEL DECREASED from {old} to {nVip}");
        vip = nVip;
        WKEncryptedData.SetInt("Vip", nVip);
        DecodeData.Set(GAMESTATE.VIP, nVip);
        for (var level = 1; level <= Math.Min(vip, lenghtVip); level++)
            WKEncryptedData.SetInt("CollectVip" + level, Math.Max(1, WKEncryptedData.GetInt("CollectVip" + level)));
        GiveVipCards();
        SetMaxEnergy();
        EnergyTimeManager.FillForVip();
    }

    /// <summary>Works the VIP level out anew from the points, once.</summary>
    public static void CheckVipForUpdateOnly() => Stored.Once("vipUpdate1", static () => InAppManager.ReCalcVip());

    /// <summary>The most play energy that grows back by itself.</summary>
    public static void SetMaxEnergy()
    {
        var level = DecodeData.Get(GAMESTATE.VIP);
        SyncDataUtil.MAX_ENERGY_TIME = (level > 5 ? 120 : level > 3 ? 110 : 100)
            + (int)TechManager.GetTechStat(TechID.MAX_ENERGY) + MonthlySubscriptionManager.BenefitData.MaxEnergyBonus;
    }

    /// <summary>The boosters of a past event are gone, unless a clock was ahead and the event goes on.</summary>
    public static void CheckEventBoosterVersion()
    {
        var last = WKEncryptedData.GetInt(GAMESTATE.EVENT_BOOSTER_VERSION);
        if (last == GAMESTATE.version || last > GAMESTATE.version && !TimeEvent.hasInstance) // nobody has asked the calendar yet
            return;
        foreach (var booster in new[] { GAMESTATE.EVENT_BOOSTER_10, GAMESTATE.EVENT_BOOSTER_20 })
            foreach (var key in new[] { booster, booster + "Claiming" })
            {
                WKEncryptedData.SetInt($"{key}@{last}", WKEncryptedData.GetInt(key), removeOnDefault: true);
                WKEncryptedData.SetInt(key, WKEncryptedData.GetInt($"{key}@{GAMESTATE.version}", setDefault: false));
            }
        WKEncryptedData.SetInt(GAMESTATE.EVENT_BOOSTER_VERSION, GAMESTATE.version);
    }
}
