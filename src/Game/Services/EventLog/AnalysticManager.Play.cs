/*
 * Turns what happens in battles, the campaign, the special modes and matches against others into
 * named events for EventLog.Add. Callers report a start, a win or a loss once it happens; the
 * methods don't check that a win follows a start. Where a level, mode or difficulty is built into
 * the event name, each value makes an event of its own. Beyond logging, FirstTimeLevelWin and
 * LogEvent_LevelUp store progress, and UseSpaceshipLoseCampaign also calls Milestone.
 */
namespace Torvane;

// What is played.
public static partial class AnalysticManager
{
    /// <summary>
    /// Indexed by the mode number, so the order matters: 0 is Medium, 1 is Hard and 2 is Crazy. The
    /// words become part of event names, so changing one starts a new event.
    /// </summary>
    static readonly string[] difficulties = ["Medium", "Hard", "Crazy"];

    // The campaign
    public static void CampaignPlay(int level, int startShip) => EventLog.Add("Campaign_Play", ("level", level), ("startShip", startShip));
    /// <summary>
    /// Carries no ship; UseSpaceshipWinCampaign logs that as a separate event, so a caller that
    /// wants both must call both.
    /// </summary>
    public static void CampaignWin(int level) => EventLog.Add("Campaign_Win", ("level", level));
    /// <summary>
    /// Builds the name from the enum member, so renaming a member renames its event. It is distinct
    /// from the plain Campaign_Lose that CampaignLose sends.
    /// </summary>
    public static void LoseCamPaign(LevelCaimpaign mode, int level, int wave) => EventLog.Add($"Campaign_{mode}_Lose", ("level", level), ("wave", wave));
    public static void PlayCampaignType(int level, int type, int startShip) =>
        EventLog.Add("PlayCampaignType", ("level", level), ("Type", type), ("startShip", startShip));
    public static void UseSpaceshipWinCampaign(int level, int ship) => EventLog.Add("SpaceshipWinCampaign", ("level", level), ("Ship", ship));

    public static void CampaignLose(int level, int wave)
    {
        // The first event counts losses by level under one name. The second has the level in its
        // name and the wave as its value: losing level 12 at wave 4 logs Campaign_Lose with level
        // 12 and Level_Lose12 with wave 4.
        EventLog.Add("Campaign_Lose", ("level", level));
        EventLog.Add("Level_Lose" + level, ("wave", wave));
    }

    public static void UseSpaceshipLoseCampaign(int level, int ship)
    {
        // Logged on every loss, before the milestone, whose number 3 is also the digit that ends
        // its event name.
        EventLog.Add("SpaceshipLoseCampaign", ("level", level), ("Ship", ship));
        Milestone("AFShipLose", 3, "new_ship_lose_campaign3");
    }

    /// <param name="turn">How many tries it took; the player's skill is judged by it.</param>
    public static void FirstTimeLevelWin(int level, int mode, int turn, int lastShip)
    {
        // Stored before the check of the mode, so the number of tries is kept even for a mode that
        // has no event.
        ItemManager.SetFirstWinLevel(level, turn);
        // Guards the array: mode 1 logs LevelFirstWin_Hard, while mode 3 or above logs nothing. A
        // negative mode would pass the check and throw at the index, so callers must pass 0 or
        // more. The two spend values are lifetime totals read at this moment, so spending must be
        // added to them before this call to be included.
        if (mode < difficulties.Length)
            EventLog.Add("LevelFirstWin_" + difficulties[mode], ("level", level), ("Turn", turn), ("GoldSpend", DecodeData.Get(GAMESTATE.TOTAL_GOLD_SPEND)),
                ("CrystalSpend", DecodeData.Get(GAMESTATE.TOTAL_CRYSTAL_SPEND)), ("LastShip", lastShip));
    }

    /// <summary>Not for levels below one that was told already.</summary>
    public static void LogEvent_LevelUp(int level)
    {
        // This text is the storage key; changing it would lose sight of the level saved by players
        // so far.
        const string Last = "lastLevelUp";
        // Only lower levels are dropped. With 12 stored, 11 returns here, 12 is logged again, and
        // 13 is logged and becomes the new mark.
        if (level < WKEncryptedData.GetInt(Last))
            return;
        // Only reached with a level at or above the stored one, so the mark never goes down here.
        WKEncryptedData.SetInt(Last, level);
        EventLog.Add("level_up", ("level", level));
    }

    public static void LogEvent_TutorialBegin() => EventLog.Add("tutorial_begin");
    public static void LogEvent_TutorialComplete() => EventLog.Add("tutorial_complete");
    public static void LogEvent_SellectContent(ContentType type, string itemId) => EventLog.Add("select_content", ("type", type), ("itemId", itemId));
    public static void ShowSaveMe() => EventLog.Add("ShowSaveMe");
    public static void ClickSaveMe() => EventLog.Add("ClickSaveMe");
    /// <summary>
    /// Revives after a boss and after a wave have separate show and click events; the wave pair
    /// also carries the wave number.
    /// </summary>
    public static void Click_Revive_Boss(int level, string typeClick) => EventLog.Add("ClickReviveByBoss", ("level", level), ("typeClick", typeClick));
    public static void Show_Revive_By_Boss(int level, int type) => EventLog.Add("ShowReviveByBoss", ("level", level), ("type", type));
    public static void Show_Revive_By_Wave(int level, int wave) => EventLog.Add("ShowReviveByWave", ("level", level), ("Wave", wave));
    public static void Click_Revive_Wave(int level, string typeClick, int wave) =>
        EventLog.Add("ClickReviveByWave", ("level", level), ("typeClick", typeClick), ("Wave", wave));
    public static void PlayBooster(string booster_name, ModePlay mode, int level) =>
        EventLog.Add("PlayBooster", ("booster_name", booster_name), ("Mode", mode), ("level", level));
    public static void UseExpertItem(ExpertItemId itemId, float duration) => EventLog.Add("ExpertItemUsage", ("itemId", itemId), ("duration", duration));

    // Other modes
    public static void PlayMode(ModePlay mode, int level) => EventLog.Add("PlayMode", ("Mode", mode), ("level", level));
    /// <summary>
    /// Logs the wave itself, while EndLessReWard logs the target wave of a reward under another
    /// name.
    /// </summary>
    public static void EndLess(int wave) => EventLog.Add("Endless", ("wave", wave));
    public static void EndLessReWard(int waveTarget) => EventLog.Add("Endless_Reward", ("wave", waveTarget));
    public static void EndPlayTournament(int wave) => EventLog.Add("EndPlayTournament", ("wave", wave));
    public static void TournamentClaim(int top) => EventLog.Add("Tournament_Claim", ("Top", top));
    /// <summary>
    /// The boss mode is in the event name and only the level is a value, so a new enum member
    /// brings a new event without a change here.
    /// </summary>
    public static void BossMode(TypeBossMode type, int level) => EventLog.Add($"BossMode{type}", ("level", level));
    /// <summary>
    /// Wins and losses are split by difficulty in the name: difficulty 2 logs Win_BossMode_2 or
    /// Lose_BossMode_2.
    /// </summary>
    public static void WinBossMode(int level, int difficult) => EventLog.Add("Win_BossMode_" + difficult, ("level", level));
    public static void LoseBossMode(int level, int difficult) => EventLog.Add("Lose_BossMode_" + difficult, ("level", level));
    public static void WinSpecial(int type, int level) => EventLog.Add("WinMission", ("type", type), ("level", level));
    public static void LoseSpecial(int type, int level) => EventLog.Add("LoseMission", ("type", type), ("level", level));
    public static void PlayEvent(int level) => EventLog.Add("PlayEvent", ("level", level));
    public static void CollectAwardEvent(int task) => EventLog.Add("AwardEvent", ("type", task));
    public static void PlayDailyChallenge(TypeChallenge type) => EventLog.Add("PlayDailyChallenge", ("type", type));
    public static void DailyChallengeWin(int type, int stage) => EventLog.Add("DailyChallenge_Win", ("type", type), ("stage", stage));
    public static void DailyChallengeLose(int type, int stage, int wave) =>
        EventLog.Add("DailyChallenge_Lose", ("type", type), ("stage", stage), ("wave", wave));
    public static void DropDailyChallengeReward(string type) => EventLog.Add("DropDailyChallengeReward", ("type", type));
    public static void BossRushPlay(int level) => EventLog.Add("BossRush_Play", ("level", level));
    public static void BossRushWin(int level) => EventLog.Add("BossRush_Win", ("level", level));
    /// <summary>
    /// A separate event from BossRush_Win; this method doesn't log the plain win or check that it
    /// is the first, so both are up to the caller.
    /// </summary>
    public static void BossRushFirstWin(int level) => EventLog.Add("BossRush_FirstWin", ("level", level));
    public static void BossRushClear(int level) => EventLog.Add("BossRush_Clear", ("level", level));
    public static void BossRushLose(int level) => EventLog.Add("BossRush_Lose", ("level", level));
    public static void RaduvizoZPlay(int chapter) => EventLog.Add("RaduvizoZ_Play", ("XChapter", chapter));
    public static void RaduvizoZWin(int chapter) => EventLog.Add("RaduvizoZ_Win", ("XChapter", chapter));
    public static void RaduvizoZLose(int chapter) => EventLog.Add("RaduvizoZ_Lose", ("XChapter", chapter));
    /// <summary>
    /// Has the chapter in its name and the wave as its value, so chapter 5 logs
    /// RaduvizoZ_ChapterLose5. It doesn't log the general RaduvizoZ_Lose.
    /// </summary>
    public static void RaduvizoZLoseWave(int chapter, int waveLose) => EventLog.Add("RaduvizoZ_ChapterLose" + chapter, ("wave", waveLose));

    // Against others
    public static void WinPVP(TypePvP type, int reward) => EventLog.Add($"{type}_Win", ("Reward", reward));
    /// <summary>
    /// Begins the name with the match type, so each type has its own pair of win and loss events.
    /// </summary>
    public static void LosePVP(TypePvP type, int reward) => EventLog.Add($"{type}_Lose", ("Reward", reward));
    public static void WinSurvivalCount(int wonCount) => EventLog.Add("WonSurvivalCount", ("count", wonCount));
    public static void PVPReplay(int bet, BetType typeReward, int maxPlayer, int inGame) =>
        EventLog.Add("PVPReplay", ("Bet", bet), ("TypeReward", typeReward), ("MaxPlayer", maxPlayer), ("InGame", inGame));
    /// <summary>
    /// The text passed in is the whole event name, so it must be a fixed mode name; text that
    /// varies would create a new event each time.
    /// </summary>
    public static void PVPRoomMatchEvent(string pvpMode, int startFindRoomFilter, int numberFind) =>
        EventLog.Add(pvpMode, ("StartFilter", startFindRoomFilter), ("FindQuality", numberFind));
    /// <summary>
    /// The cause is sent as a value under where, so all failures share one event.
    /// </summary>
    public static void TrackingEventPvPConnectionFaid(string cause) => EventLog.Add("OnConnectionFail", ("where", cause));
}
