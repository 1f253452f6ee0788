/*
 * Gives shared event names a typed front: callers pass enum members, and EventLog writes them out
 * by member name, so renaming a member changes what is recorded. The event methods hold no state
 * and go straight to EventLog, except the level and tutorial events, which AnalysticManager sends.
 * User properties go through AnalysticManager too, by SetPropertieUser. The dependence is mutual,
 * as AnalysticManager.SessionStart calls SetDefaultUserProperties here.
 */
namespace Torvane.ZELAnalyticStandard;

public enum GameMode { campain_easy, campain_hard, campain_crazy, endless, tournament, pvp_2, pvp_4, pvp_team, boss_easy, boss_hard, boss_crazy }

public enum EndGameState { win, lose }

public enum ModeProgress { World, Chapter, Level }

public enum ItemType { Gun, Skin, Booster }

public enum VideoLocation { spin, shop, revive }

public enum EarnSource { campain_easy, campain_hard, campain_crazy, endless, tournament, watch_video_shop, double_currency, spin }

public enum SpendSource { campain, use_booster, revive, endless, pvp }

public enum VirtualCurrency { gold, crystal, coin, diamond, platinum }

/// <summary>
/// Each member's name is itself the property key, as SetUserProperties passes it on by ToString.
/// </summary>
public enum UserProperties
{
    campain_easy_level, campain_hard_level, campain_crazy_level, endless_level, tournament_match, last_session_date, gold, crystal, vip, pvp_point,
}

/// <summary>
/// The events that all games of the makers have in common, under the same names in each. This game's own are those of <see cref="AnalysticManager"/>.
/// </summary>
public static class AnalyticStandard
{
    static readonly DateTime firstDay = new(2018, 6, 1);

    /// <summary>What is told of a player of whom nothing else is known yet.</summary>
    public static void SetDefaultUserProperties()
    {
        // Sent at every SessionStart, not only the first, and ahead of SetProperties, so values
        // set there come after these.
        SetUserProperties(UserProperties.crystal, 1);
        SetUserProperties(UserProperties.endless_level, 1);
        SetUserProperties(UserProperties.campain_easy_level, 10);
        SetUserProperties(UserProperties.last_session_date, GetLastSessionDate());
    }

    public static void SetUserProperties(UserProperties property, object value) => AnalysticManager.SetPropertieUser(property.ToString(), value);

    /// <summary>
    /// Not a date but the time passed since firstDay: two and a half days after it the result is a
    /// TimeSpan of 2.12:00:00. Moving firstDay would shift every value against those already
    /// recorded.
    /// </summary>
    public static TimeSpan GetLastSessionDate() => TimeFromToGoogle.Now - firstDay;

    /// <summary>
    /// Winrate(GameMode.endless, 5, EndGameState.win) writes "Event win_rate game_mode=endless
    /// level=5 end_state=win".
    /// </summary>
    public static void Winrate(GameMode mode, int level, EndGameState end) =>
        EventLog.Add("win_rate", ("game_mode", mode), ("level", level), ("end_state", end));
    public static void GameProgress(GameMode mode, ModeProgress kind, object progress) =>
        EventLog.Add("game_mode_progress", ("game_mode", mode), ("mode_progress", kind), ("progress", progress));
    public static void UnlockItem(ItemType item, object value) => EventLog.Add("unlock_item", ("item_type", item), ("item_value", value));
    public static void RewardVideoImpresion(VideoLocation place) => EventLog.Add("reward_video", ("video_location", place), ("status", "imp"));
    /// <summary>
    /// Shares the event reward_video with impressions; the status tells them apart, avail here and
    /// imp there.
    /// </summary>
    public static void RewardVideoAvailable(VideoLocation place) => EventLog.Add("reward_video", ("video_place", place), ("status", "avail"));
    public static void EarnCurrency(EarnSource source, VirtualCurrency currency) =>
        EventLog.Add("user_earn", ("earn_source", source), ("virtual_currency", currency));
    public static void SpendCurrency(SpendSource source, VirtualCurrency currency) =>
        EventLog.Add("user_spend", ("spend_source", source), ("game_currency", currency));
    /// <summary>
    /// A different event from that of the enum overload: this one carries an amount and a free
    /// currency name, while user_earn says only where the currency came from and which it was.
    /// </summary>
    public static void EarnCurrency(string currency, int value) => EventLog.Add("earn_virtual_currency", ("value", value), ("virtual_currency_name", currency));
    public static void SpendCurrency(string item, string currency, int value) =>
        EventLog.Add("spend_virtual_currency", ("item_name", item), ("value", value), ("virtual_currency_name", currency));
    public static void LevelUp(int level) => AnalysticManager.LogEvent_LevelUp(level);
    public static void TutorialBegin() => AnalysticManager.LogEvent_TutorialBegin();
    public static void TutorialComplete() => AnalysticManager.LogEvent_TutorialComplete();
    public static void UnlockAchievement(string achievement) => EventLog.Add("unlock_achievement", ("achievement_id", achievement));
    public static void SellectMode(string mode, string id) => EventLog.Add("select_content", ("content_type", mode), ("item_id", id));
    public static void JoinGroup(string group) => EventLog.Add("join_group", ("group_id", group));
    public static void Share(string content, string item) => EventLog.Add("share", ("content_type", content), ("item_id", item));
    public static void PresentOffer(string category, string id, string name) =>
        EventLog.Add("view_cart", ("item_category", category), ("item_id", id), ("item_name", name));
}
