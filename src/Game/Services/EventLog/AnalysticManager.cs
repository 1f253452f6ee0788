/*
 * Turns what happens in the game into EventLog entries and keeps the running totals that some of
 * them need. Many methods only name an event and its values, but VideoWatched and Milestone also
 * raise a counter in Prefs, which goes on counting while EventLog is off. SendUserValues later
 * reads the video total that VideoWatched stored. SessionStart sends the defaults of
 * AnalyticStandard before it calls SetProperties.
 */
namespace Torvane;

/// <summary>
/// Tells the <see cref="EventLog"/> what happens. Names of events and values are those by which they have always been counted, odd spellings included.
/// </summary>
public static partial class AnalysticManager
{
    const string Videos = "NewTotalVideo", CrystalSpends = "CountSpendCrystal";

    /// <summary>
    /// Only these exact levels are reported, and the level becomes part of the event name: 15 gives
    /// user_iap_values15 and user_ads_values15, 25 gives nothing.
    /// </summary>
    static readonly int[] levelPushUserValue = [10, 15, 20, 30, 40, 50, 60, 70, 80, 90, 100, 110, 120, 130, 140, 150];

    public static void LogEvent(string name, string text = null)
    {
        if (text == null)
            EventLog.Add(name);
        else
            EventLog.Add(name, ("text", text));
    }

    /// <summary>A milestone by which campaigns are measured.</summary>
    public static void LogAttribution(string name, string key, int value) => EventLog.Add(name, (key, value));

    public static void SessionStart()
    {
        Milestone("AFSessionStart", 3, "new_session_start3");
        ZELAnalyticManager.SessionStart();
        ZELAnalyticStandard.AnalyticStandard.SetDefaultUserProperties();
        SetProperties();
    }

    // Videos
    public static void VideoPopupShow(PlacementName place)
    {
        ItemManager.SetCountVideoShow();
        EventLog.Add("Video_Popup_Show", ("Where", place));
    }

    public static void VideoPopupClick(PlacementName place) => EventLog.Add("Video_Popup_Click", ("Where", place));
    public static void VideoFrozenShow(int level) => EventLog.Add("Video_Frozen_Show", ("level", level));
    public static void VideoFrozenClick(int level) => EventLog.Add("Video_Frozen_Click", ("level", level));
    public static void VideoFrozenWatched(int level) => EventLog.Add("Video_Frozen_Watched", ("level", level));

    public static void VideoWatched(PlacementName place)
    {
        if (ItemManager.GetDayTotalPlay() <= 1)
            Stored.AddCode(GAMESTATE.VIDEO_WATCHED_FIRSTDAY, 1);
        EventLog.Add("Video_Done", ("VideoPosDone", place));
        var count = Prefs.GetInt(Videos) + 1;
        Prefs.SetInt(Videos, count);
        // Tracked at each total from 7 to 20, then at every fifth up to 50, since "and" binds
        // tighter than "or". A total of 21 sends only the plain count below.
        if (count is >= 7 and <= 20 or 25 or 30 or 35 or 40 or 45 or 50)
            FBManager.AppsFlyerTrackEvent("new_video_done_" + count);
        LogAttribution("new_video_done_count", "af_video_done", count);
    }

    /// <summary>What a player was worth until he won certain levels.</summary>
    public static void SendUserValues(int level)
    {
        if (!levelPushUserValue.Contains(level))
            return;
        LogAttribution("user_iap_values" + level, "af_quantity", DecodeData.Get(GAMESTATE.USER_VALUE_IAP));
        LogAttribution("user_ads_values" + level, "af_quantity", Prefs.GetInt(Videos));
    }

    /// <summary>Told once, when so many have come together.</summary>
    static void Milestone(string counter, int at, string name)
    {
        // With at = 3 the first two calls store 1 and 2, and the third sends the event and stores
        // 4. Later calls get 5, which is past 3, and leave without writing, so the event goes out
        // once.
        var count = Prefs.GetInt(counter) + 1;
        if (count > at)
            return;
        if (count == at)
            FBManager.AppsFlyerTrackEvent(name);
        Prefs.SetInt(counter, count == at ? at + 1 : count);
    }
}
