namespace Torvane;

// Counters of the lucky spin, the spin event and the spin at a level's end.
public partial class ItemManager
{
    const int SpinsOfADay = 10, LastRewardStep = 4;

    /// <summary>The spin event runs. <see cref="CheckSpinEvent"/> finds out each second.</summary>
    public static bool isSpinEvent;

    /// <summary>The seconds left of it.</summary>
    public static int timeSpinEvent;

    /// <summary>Which one it is, from 1.</summary>
    public static int spinEventSeason;

    /// <summary>The crystals that offers and wheels after battles bring in a day.</summary>
    public static int max_crystal_bonus_video =>
        WKEncryptedData.GetInt("Crystal_Subcription") == 1 ? 5 : PlayerLevel switch { <= 25 => 0, <= 50 => 1, _ => 2 };

    public static int GetSpinVideo() => WKEncryptedData.GetInt(GAMESTATE.VIDEO_SPIN);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetSpinVideo(int value) => Stored.AddOrClearInt(GAMESTATE.VIDEO_SPIN, value);

    public static int GetSpinRemainToday() => WKEncryptedData.GetInt(GAMESTATE.SPIN_REMAIN_TODAY, SpinsOfADay);

    /// <summary>Takes one turn off; 0 gives the day's turns back.</summary>
    public static void SetSpinRemainToday(int value) =>
        WKEncryptedData.SetInt(GAMESTATE.SPIN_REMAIN_TODAY, value == 0 ? SpinsOfADay : GetSpinRemainToday() - 1);

    public static int GetNumSpinEvent() => WKEncryptedData.GetInt(GAMESTATE.NUM_SPIN_EVENT + spinEventSeason);
    /// <summary>Adds to it; 0 clears it.</summary>
    public static void SetNumSpinEvent(int value) => Stored.AddOrClearInt(GAMESTATE.NUM_SPIN_EVENT + spinEventSeason, value);

    public static int GetClaimSpinQuest(int quest) => WKEncryptedData.GetInt($"{GAMESTATE.CLAIM_SPIN_QUEST}{spinEventSeason}{quest}");
    public static void SetClaimSpinQuest(int quest, int value) => WKEncryptedData.SetInt($"{GAMESTATE.CLAIM_SPIN_QUEST}{spinEventSeason}{quest}", value);

    public static int GetFirstSpinDetail() => WKEncryptedData.GetInt(GAMESTATE.FIRST_SHOW_SPIN_EVENT + spinEventSeason);
    public static void SetFirstSpinDetail(int value) => WKEncryptedData.SetInt(GAMESTATE.FIRST_SHOW_SPIN_EVENT + spinEventSeason, value);

    public static int GetCountSpinEndgameShow() => WKEncryptedData.GetInt("CountSpinEndgameShow");
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetCountSpinEndgameShow(int value) => Stored.CountInt("CountSpinEndgameShow", value);

    public static int GetCountSpinEndgameSuccess() => WKEncryptedData.GetInt("CountSpinEndgameSuccess");
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetCountSpinEndgameSuccess(int value) => Stored.CountInt("CountSpinEndgameSuccess", value);

    public static int GetCountDontWatchFree() => WKEncryptedData.GetInt("DontWatchFree");
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetCountDontWatchFree(int value) => Stored.CountInt("DontWatchFree", value);

    public static int GetProgress() => WKEncryptedData.GetInt("ProgressSpinEnd");
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetProgress(int value) => Stored.CountInt("ProgressSpinEnd", value);

    /// <summary>Moves the reward of the progress bar on by a step, once for each player.</summary>
    public static void ResetReward() => Stored.Once("FirstSetRewardSpinEnd", () =>
    {
        var step = WKEncryptedData.GetInt("CurrentRewarsSpinEnd");
        if (step is >= 0 and < LastRewardStep)
            WKEncryptedData.SetInt("CurrentRewarsSpinEnd", step + 1);
    });
}
