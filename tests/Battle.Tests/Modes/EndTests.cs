/*
 * Flies whole battles from start to result and checks what each leaves behind. A row names an
 * entry of `battles` and a list of steps; `Prepare` builds the save, `Begin` waits until the ship
 * is in play, and `Go` carries out one step after another, using `Fall` to lose and `Clear` to
 * shoot the way free. Then `Said` and `Shown` read the result that `Result` finds, and `GoOn`
 * presses its button to see where it leads, so the reading has to come first. The static
 * `strongest` links the helpers: `Prepare` sets it to zero, `Clear` raises it, and the first test
 * compares it last of the row's values.
 */
using System.Reflection;
using Torvane.Tests;
using Torvane.ZELPlugins;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>How battles that are flown alone end: by all that can happen in them, and not by a call.</summary>
public class EndTests
{
    /// <summary>
    /// `Prepare` saves this as the player's level, so "level 61" is the level he stands at, and
    /// winning it moves `LEVEL` by 1. The rows spell the number out, in names as in
    /// `PASS_CAMPAIGN61`, so they have to change together with it.
    /// </summary>
    const int Level = 61;

    /// <summary>What hangs on seconds and kills, and what is only remembered of a visit.</summary>
    internal static readonly string[] unnoticed =
    [
        "coutChickenKill", "WEEKLY_QUEST_PROGRESS1", "collectQuestItem", "ItemWeekyQuest", "HALLOWEEN_TASK672", "EVOLVE_STONE", "StoneEarnedToday",
        "CrystalDrop", "EXPERT_EXP", "BATTLE_PASS_EXP", "PIGGY_EXP", "DAILY_CHALLENGE_BEST_TIME", "X_CHAPTER_BEST_TIME", "highestEndlessTime", "SaveLoadout",
        "SavePower", "SaveTypeShip", "heroDailyStone", "TideEnteredAt", "TideWaveTold", "lastLevelUp", "FirstBattleCamera", "TipCount", "StartCountSpamInter",
        "checkAdShowFirstOpen", "S15Auto", "Vibrate", "OwnedPresets", "GoldEarnedTodayNew", "CrystalEarnedTodayNew",
    ];

    /// <summary>What a battle, or the screen behind it, switches on for good.</summary>
    static readonly string[] staying =
    [
        "isBuffDmgPiece", "endGameSuccess", "isPassCampaign", "isHome", "isTutorial", "isCheckUpdate", "HomeController.loaded", "hasToldProfile", "level ",
    ];

    /// <summary>Sent on their way as by their own screens.</summary>
    internal static readonly Dictionary<string, Action> battles = new()
    {
        ["level 61"] = static () => Fly("Loading", Level),
        ["level 12, hard"] = static () => Fly("Loading", 12, CampaignDifficulty.Hard),
        ["level 12, crazy"] = static () => Fly("Loading", 12, CampaignDifficulty.Crazy),
        ["the last level"] = static () => Fly("Loading", SyncDataUtil.MAX_LEVEL),
        ["endless 1"] = static () => Endless(1),
        ["endless 3"] = static () => Endless(3),
        ["boss 20"] = static () => Fly("LoadingBoss", 20),
        ["boss rush"] = static () =>
        {
            // Chosen while the ledger is already open, which is why both rows of the boss rush
            // list `BOSS_RUSH_SHIP+2`, the lost one too.
            NewbieEventManager.SetBossRushShip(2);
            // The rush does not tell the level that is passed here: 61 goes in, and the result
            // says LEVEL 1.
            Fly("LoadingBossRush", Level);
        },
        ["mini-bosses 3"] = static () => MiniBosses(3, won: 2),
        ["mini-bosses 3 again"] = static () => MiniBosses(3, won: 5),
        ["hero 2-4"] = static () => Hero(2, 4),
        ["hero 1-10"] = static () => Hero(1, 10),
        ["inferno 1"] = static () => Fly("LoadingHell", 1),
        ["planet"] = Planet,
        ["planet again"] = static () =>
        {
            // A record that a fall on stage 1-1 cannot beat, so the row that falls expects DEFEAT
            // where "planet" expects RECORD. It is written inside the ledger, and so its own +5
            // stages and +6 waves stand in both rows, whatever the battle adds.
            UiEndGameDailyChalenge.TakeRecord(0, 5, DailyChallengeSO.instance.maxWavePerStage + 1, 1);
            Planet();
        },
        ["hunt"] = static () =>
        {
            UiCustomDailyChallegen.Show(TypeChallenge.Crystal, TypeMonney.Gold, 0);
            // Only put off here: the click comes while `Begin` runs the game and waits for the
            // ship. `Planet` does the same.
            UiCustomDailyChallegen.Instance.After(1, UiCustomDailyChallegen.Instance.ClickPlay);
        },
        ["mission of a ship"] = static () => Missions.Begin(1, isDrone: false, 0),
        ["mission of a ship again"] = static () =>
        {
            // Marks the mission as passed before it is flown. The row that falls still lists
            // `PassLevelSpecial1+1`, which comes from this line and not from the battle.
            ItemManager.SetPassLevelSpecial(1, true);
            Missions.Begin(1, isDrone: false, 0);
        },
        ["mission of a skin"] = static () => Missions.Begin(1, isDrone: false, 1),
        ["mission of a drone"] = static () => Missions.Begin(1, isDrone: true, CampaignDifficulty.Hard),
        ["tide 3"] = static () => Tide(3, next: 3),
        ["tide 3 again"] = static () => Tide(3, next: 9),
        ["run"] = static () => RaduvizoZManager.Instance.Play(0),
        ["trial"] = static () => Fly("Loading", 0),
    };

    /// <summary>Mini-bosses join waves, and enemies of a hunt leave coins.</summary>
    static readonly Dictionary<string, string[]> ofChance = new()
    {
        ["endless 3"] = ["CRYSTAl", "WEEKLY_QUEST_PROGRESS2", "WEEKLY_QUEST_PROGRESS4", "timesKillboss"],
        ["hunt"] = ["GOLD", "WEEKLY_QUEST_PROGRESS3"],
    };

    /// <summary>The health of the greatest boss that was met.</summary>
    static int strongest;

    /// <summary>
    /// Asked for anew at each use, so no helper holds on to the screen of an earlier battle.
    /// </summary>
    static UIGameplay Screen => UIGameplay.instance;

    /// <summary>
    /// The result now on screen, or null while there is none; the waiting loops take it for the
    /// sign that a battle has ended. A `ShortResult` goes before a `UIEndgameController`, and
    /// hidden ones do not count. It is searched for at each call, so it can be null again once
    /// `GoOn` has left the screen.
    /// </summary>
    internal static Component Result => Scenes.FindAll<ShortResult>().FirstOrDefault(static result => result.Host.Active) as Component
        ?? Scenes.FindAll<UIEndgameController>().FirstOrDefault(static result => result.Host.Active);

    /// <summary>
    /// Read straight from the save, so two readings with a stretch of battle between them tell what
    /// was really paid, whatever the result claims.
    /// </summary>
    static (int Gold, int Crystals) Purse => (DecodeData.Get(GAMESTATE.GOLD), DecodeData.Get(GAMESTATE.CRYSTAl));

    /// <summary>
    /// What the result says, and where its golden button leads; without one it is where the player finds himself. Below that stands all that the battle has
    /// moved in the save, from its fare to its quests and records, and the health of its greatest boss.
    /// </summary>
    public static TheoryData<string, string, string, string, string, int> Ends => new()
    {
        { "level 61", "fell", "DEFEAT | LEVEL 61 | MEDIUM | Wave 1 of 10", "LEVEL 61",
            "DAILY_QUEST_PROGRESS1+1 NewbieEvent_LastDayProgressCampaign+1 TotalTurn0+1 loseCounter+1 timesPassWaveCampaign+1", 0 },
        { "level 61", "revived, won", "VICTORY | LEVEL 61 | MEDIUM", "ChoseLevel",
            "DAILY_QUEST_PROGRESS1+1 DTCampaign+1000 GOLD+5000 LEVEL+1 NewbieEvent_LastDayProgressCampaign+2 PASS_CAMPAIGN61+1 " +
                "WEEKLY_QUEST_PROGRESS3+5000 timesPassWaveCampaign+10 timesVictoryCampaign+1", 0 },
        { "level 61", "left", "", "Home",
            "timesPassWaveCampaign+1", 0 },
        { "level 12, hard", "won", "VICTORY | LEVEL 12 | HARD", "ChoseLevel",
            "BossWinLoss.MaskedRegent.wins+1 CRYSTAl+1 DAILY_QUEST_PROGRESS1+1 DTCampaign+1000 DropStoneBoss12+1 GOLD+3200 GOLDEN_LIFE+4 " +
                "NewbieEvent_LastDayProgressCampaign+1 PASS_CAMPAIGN12+2 STONE_COLLECT_GAMEPLAY3+1 WEEKLY_QUEST_PROGRESS2+1 " +
                "WEEKLY_QUEST_PROGRESS3+3200 WEEKLY_QUEST_PROGRESS4+1 WinBoss121+1 timesKillboss+1 timesPassWaveCampaign+10 " +
                "timesVictoryCampaign+1", 3586 },
        { "level 12, crazy", "cleared 2, fell", "DEFEAT | LEVEL 12 | CRAZY | Wave 3 of 10", "LEVEL 12",
            "DAILY_QUEST_PROGRESS1+1 DTCampaign+66 GOLD+66 NewbieEvent_LastDayProgressCampaign+1 WEEKLY_QUEST_PROGRESS3+66 timesPassWaveCampaign+3", 0 },
        { "the last level", "won", "VICTORY | LEVEL 200 | MEDIUM", "Home",
            "BossWinLoss.Unmaker.wins+1 CRYSTAl+1 DAILY_QUEST_PROGRESS1+1 DTCampaign+1000 DropStoneBoss200+1 EXPERT_ITEM.0.id+20 GOLD+12000 " +
                "GOLDEN_LIFE+4 LEVEL_BOSS+140 LevelBoss+140 MATRIX_VALUE_ITEM420+2 NewbieEvent_LastDayProgressCampaign+1 PASS_CAMPAIGN200+1 " +
                "STONE_COLLECT_GAMEPLAY9+1 WEEKLY_QUEST_PROGRESS2+1 WEEKLY_QUEST_PROGRESS3+12000 WEEKLY_QUEST_PROGRESS4+1 WinBoss2000+1 " +
                "timesKillboss+1 timesPassWaveCampaign+10 timesVictoryCampaign+1", 23328 },
        { "endless 1", "cleared 2, fell", "DEFEAT | STAGE 1 | Waves beaten: 2/10", "ENDLESS",
            "BATTLE_PASS_PROGRESS1+3 DTEndless+20 EndlessWaveIndex+2 FIRST_PLAY_ENDLESS+1 GOLD+20 NewbieEvent_LastDayProgressEndless+1 " +
                "WEEKLY_QUEST_PROGRESS3+20 highestEndlessWave+2 timesPlayEndless+1", 0 },
        { "endless 1", "left", "", "Home",
            "FIRST_PLAY_ENDLESS+1", 0 },
        { "endless 3", "revived, won", "VICTORY | STAGE 3", "ChoseLevel",
            "BATTLE_PASS_PROGRESS1+20 CountSaveMe+1 DTEndless+460 FIRST_PLAY_ENDLESS+1 GOLD+5460 NewbieEvent_LastDayProgressEndless+1 SaveLife+1 " +
                "WEEKLY_QUEST_PROGRESS3+5460 mileStoneWave+3 timesPlayEndless+1", 2060 },
        { "boss 20", "fell", "DEFEAT | Glass Widow | LEVEL 20 · EASY | 99% health left", "LoadingBoss",
            "BossWinLoss.GlassWidow.losses+1 DAILY_QUEST_PROGRESS4+1 FIRST_PLAY_BOSS+1 NewbieEvent_LastDayProgressBoss+1", 0 },
        { "boss 20", "fell with the boss", "DEFEAT | Glass Widow | LEVEL 20 · EASY", "LoadingBoss",
            "BossWinLoss.GlassWidow.losses+1 DAILY_QUEST_PROGRESS4+1 FIRST_PLAY_BOSS+1 NewbieEvent_LastDayProgressBoss+1", 3628 },
        { "boss 20", "revived, won", "VICTORY | Glass Widow | LEVEL 20 · EASY", "ChoseLevel",
            "BATTLE_PASS_PROGRESS2+1 BattleBossKilled4+1 BossWinLoss.GlassWidow.wins+1 CRYSTAl+1 DAILY_QUEST_PROGRESS4+1 DTBoss+700 " +
                "FIRST_PLAY_BOSS+1 FirstDropCrystalBoss+1 GOLD+700 NewbieEvent_LastDayProgressBoss+1 StarBoss20+1 WEEKLY_QUEST_PROGRESS2+1 " +
                "WEEKLY_QUEST_PROGRESS3+700 WEEKLY_QUEST_PROGRESS4+1 timesKillboss+1", 3628 },
        { "boss 20", "left", "", "Home",
            "FIRST_PLAY_BOSS+1", 0 },
        { "boss rush", "won", "VICTORY | Lantern Moth | LEVEL 1", "BossRushHome",
            "BATTLE_PASS_PROGRESS2+1 BOSS_RUSH_HIGHEST_LV_BEAT+1 BOSS_RUSH_SHIP+2 BattleBossKilled0+1 BossWinLoss.LanternMoth.wins+1 " +
                "CRYSTAl+1 DAILY_QUEST_PROGRESS9+1 WEEKLY_QUEST_PROGRESS2+1 WEEKLY_QUEST_PROGRESS4+1 timesKillboss+1", 2811 },
        { "boss rush", "late", "DEFEAT | Lantern Moth | LEVEL 1 · 100% health left · Time is up.", "BossRushHome",
            "BOSS_RUSH_SHIP+2 BossWinLoss.LanternMoth.losses+1 DAILY_QUEST_PROGRESS9+1", 0 },
        { "mini-bosses 3", "won", "VICTORY | STAGE 3/20 | Mini-bosses beaten: 3/3", "ChoseLevel",
            "CRYSTAl+3 DAILY_QUEST_PROGRESS4+1 GOLD+4000 MINI_BOSS_STAGE+3 NewbieEvent_LastDayProgressBoss+1 WEEKLY_QUEST_PROGRESS2+3 " +
                "WEEKLY_QUEST_PROGRESS3+4000 WEEKLY_QUEST_PROGRESS4+3 timesKillboss+3", 2409 },
        { "mini-bosses 3", "cleared 2, fell", "DEFEAT | STAGE 3/20 | Mini-bosses beaten: 2/3", "LoadingMiniBoss",
            "CRYSTAl+2 DAILY_QUEST_PROGRESS4+1 GOLD+200 MINI_BOSS_STAGE+2 NewbieEvent_LastDayProgressBoss+1 WEEKLY_QUEST_PROGRESS2+2 " +
                "WEEKLY_QUEST_PROGRESS3+200 WEEKLY_QUEST_PROGRESS4+2 timesKillboss+2", 2409 },
        { "mini-bosses 3 again", "won", "VICTORY | STAGE 3/20 | Mini-bosses beaten: 3/3", "ChoseLevel",
            "CRYSTAl+3 DAILY_QUEST_PROGRESS4+1 GOLD+300 MINI_BOSS_STAGE+5 NewbieEvent_LastDayProgressBoss+1 WEEKLY_QUEST_PROGRESS2+3 " +
                "WEEKLY_QUEST_PROGRESS3+300 WEEKLY_QUEST_PROGRESS4+3 timesKillboss+3", 2409 },
        { "hero 2-4", "revived, won", "VICTORY | BIOTOX | LEVEL 4", "ChoseLevel",
            "CRYSTAl+2 Energy_Time-4 GOLD-2100 LEVEL_HERO+15 NewbieEvent_LastDayProgressConsume_Energy+4 TOTAL_GOLD_SPEND+4000 " +
                "WEEKLY_QUEST_PROGRESS2+1 WEEKLY_QUEST_PROGRESS3+1900 WEEKLY_QUEST_PROGRESS4+2 passLevelHero+14 timesKillboss+1", 7122 },
        { "hero 2-4", "fell", "DEFEAT | BIOTOX | LEVEL 4 · Wave 1 of 9", "BIOTOX 4/10",
            "LEVEL_HERO+14", 0 },
        { "hero 1-10", "won", "VICTORY | TERRA | NEW · TERRA INFERNO", "ChoseLevel",
            "BossWinLoss.GlassWidow.wins+1 CRYSTAl+2 GOLD+2000 LEVEL_HERO+11 WEEKLY_QUEST_PROGRESS2+1 WEEKLY_QUEST_PROGRESS3+2000 " +
                "WEEKLY_QUEST_PROGRESS4+2 passLevelHero+10 timesKillboss+1", 7711 },
        { "inferno 1", "cleared 2, fell", "DEFEAT | TERRA INFERNO | Wave 3 of 4", "TERRA INFERNO",
            "", 0 },
        { "inferno 1", "won", "VICTORY | TERRA INFERNO", "ChoseLevel",
            "CRYSTAl+5 GOLD+5000 WEEKLY_QUEST_PROGRESS2+1 WEEKLY_QUEST_PROGRESS3+5000 WEEKLY_QUEST_PROGRESS4+5 timesKillboss+1", 4760 },
        { "planet", "fell", "RECORD | Mercury | STAGE 1-1", "DailyChallenge",
            "DAILY_CHALLENGE_BEST_STAGE0+1 DAILY_CHALLENGE_BEST_WAVE0+1 DAILY_CHALLENGE_STAR+1 DAILY_CHALLENGE_TURN0+1 " +
                "DAILY_QUEST_PROGRESS9+1 Energy_Time-5 GOLD+500 NewbieEvent_LastDayProgressConsume_Energy+5 UserCountVideoShow+1 " +
                "WEEKLY_QUEST_PROGRESS3+500 coutBoosterUse+1", 0 },
        { "planet", "left", "RECORD | Mercury | STAGE 1-1", "DailyChallenge",
            "DAILY_CHALLENGE_BEST_STAGE0+1 DAILY_CHALLENGE_BEST_WAVE0+1 DAILY_CHALLENGE_STAR+1 DAILY_CHALLENGE_TURN0+1 " +
                "DAILY_QUEST_PROGRESS9+1 Energy_Time-5 GOLD+500 NewbieEvent_LastDayProgressConsume_Energy+5 UserCountVideoShow+1 " +
                "WEEKLY_QUEST_PROGRESS3+500 coutBoosterUse+1", 0 },
        { "planet again", "fell", "DEFEAT | Mercury | STAGE 1-1", "DailyChallenge",
            "DAILY_CHALLENGE_BEST_STAGE0+5 DAILY_CHALLENGE_BEST_WAVE0+6 DAILY_CHALLENGE_STAR+1 DAILY_CHALLENGE_TURN0+1 " +
                "DAILY_QUEST_PROGRESS9+1 Energy_Time-5 GOLD+500 NewbieEvent_LastDayProgressConsume_Energy+5 UserCountVideoShow+1 " +
                "WEEKLY_QUEST_PROGRESS3+500 coutBoosterUse+1", 0 },
        { "planet again", "won", "VICTORY | Mercury | STAGE MAX", "DailyChallenge",
            "BossWinLoss.Thornback.wins+1 CRYSTAl+8 DAILY_CHALLENGE_BEST_STAGE0+5 DAILY_CHALLENGE_BEST_WAVE0+6 DAILY_CHALLENGE_STAR+1 " +
                "DAILY_CHALLENGE_TURN0+1 DAILY_QUEST_PROGRESS9+1 Energy_Time-5 GOLD+2000 MILITARY_CHEST+2 " +
                "NewbieEvent_LastDayProgressConsume_Energy+5 PassDifficultDailyChallengeCrystal+1 UserCountVideoShow+1 WEEKLY_QUEST_PROGRESS2+5 " +
                "WEEKLY_QUEST_PROGRESS3+2000 WEEKLY_QUEST_PROGRESS4+8 coutBoosterUse+1 timesKillboss+5", 1134 },
        { "hunt", "cleared 2, left", "RECORD | Crystals | STAGE 1-3", "DailyChallenge",
            "DAILY_CHALLENGE_BEST_STAGE5+1 DAILY_CHALLENGE_BEST_WAVE5+3 DAILY_CHALLENGE_STAR+1 DAILY_QUEST_PROGRESS9+1 Energy_Time-5 " +
                "NewbieEvent_LastDayProgressConsume_Energy+5 TurnDailyChallengeCrystal-1 coutBoosterUse+1", 0 },
        { "hunt", "won", "RECORD | Crystals | STAGE MAX", "DailyChallenge",
            "BossWinLoss.LanternMoth.wins+1 CRYSTAl+8 DAILY_CHALLENGE_BEST_STAGE5+5 DAILY_CHALLENGE_BEST_WAVE5+6 DAILY_CHALLENGE_STAR+1 " +
                "DAILY_QUEST_PROGRESS9+1 Energy_Time-5 MILITARY_CHEST+2 NewbieEvent_LastDayProgressConsume_Energy+5 " +
                "PassDifficultDailyChallengeCrystal+1 TurnDailyChallengeCrystal-1 WEEKLY_QUEST_PROGRESS2+5 " +
                "WEEKLY_QUEST_PROGRESS4+8 coutBoosterUse+1 timesKillboss+5", 1134 },
        { "mission of a ship", "won", "VICTORY | MISSION S1 | Aurora", "MISSION S2",
            "CRYSTAl+2 DropStoneBoss5+1 Energy_Time-5 GOLD+2000 NewbieEvent_LastDayProgressConsume_Energy+5 PassLevelSpecial1+1 " +
                "STONE_COLLECT_GAMEPLAY1+1 WEEKLY_QUEST_PROGRESS2+2 WEEKLY_QUEST_PROGRESS3+2000 WEEKLY_QUEST_PROGRESS4+2 timesKillboss+2 " +
                "timesPassWaveCampaign+8", 1365 },
        { "mission of a ship", "cleared 2, fell", "DEFEAT | MISSION S1 | Aurora · Wave 3 of 8", "MISSION S1",
            "Energy_Time-5 NewbieEvent_LastDayProgressConsume_Energy+5 timesPassWaveCampaign+3", 0 },
        { "mission of a ship again", "fell", "DEFEAT | MISSION S1 | Aurora · Wave 1 of 8", "MISSION S1",
            "Energy_Time-5 NewbieEvent_LastDayProgressConsume_Energy+5 PassLevelSpecial1+1 timesPassWaveCampaign+1", 0 },
        { "mission of a skin", "won", "VICTORY | MISSION SS1 | Aurora", "MISSION S2",
            "CRYSTAl+2 DropStoneBoss5+1 Energy_Time-5 GOLD+3000 NewbieEvent_LastDayProgressConsume_Energy+5 PassSkinSpecial1+1 " +
                "STONE_COLLECT_GAMEPLAY1+1 WEEKLY_QUEST_PROGRESS2+2 WEEKLY_QUEST_PROGRESS3+3000 WEEKLY_QUEST_PROGRESS4+2 timesKillboss+2 " +
                "timesPassWaveCampaign+8", 1365 },
        { "mission of a drone", "won", "VICTORY | MISSION D1 | HARD", "MISSION S1",
            "CRYSTAl+2 DropStoneBoss8+1 Energy_Time-5 GOLD+1100 NewbieEvent_LastDayProgressConsume_Energy+5 STONE_COLLECT_GAMEPLAY2+1 " +
                "WEEKLY_QUEST_PROGRESS2+2 WEEKLY_QUEST_PROGRESS3+1100 WEEKLY_QUEST_PROGRESS4+2 timesKillboss+2 timesPassWaveCampaign+8", 1248 },
        { "mission of a drone", "fell", "DEFEAT | MISSION D1 | HARD · Wave 1 of 8", "MISSION D1",
            "Energy_Time-5 NewbieEvent_LastDayProgressConsume_Energy+5 timesPassWaveCampaign+1", 0 },
        { "tide 3", "won", "VICTORY | Drowned lamps | LEVEL 3", "Event",
            "BossWinLoss.PaleLantern.wins+1 CRYSTAl+2 DAILY_QUEST_PROGRESS9+1 Energy_Time-5 FIRST_PLAY_EVENT+1 HALLOWEEN_TASK671+1 " +
                "HALLOWEEN_TASK673+2 Level67+4 NewbieEvent_LastDayProgressConsume_Energy+5 WEEKLY_QUEST_PROGRESS2+2 WEEKLY_QUEST_PROGRESS4+2 " +
                "coin67+200 coin67Won+200 timeJoinEvent+1 timesKillboss+2", 5052 },
        { "tide 3", "cleared 2, fell", "DEFEAT | Drowned lamps | LEVEL 3 · Wave 3 of 8", "LoadingEvent",
            "DAILY_QUEST_PROGRESS9+1 DTCampaign+26 Energy_Time-5 FIRST_PLAY_EVENT+1 GOLD+26 HALLOWEEN_TASK671+1 Level67+3 " +
                "NewbieEvent_LastDayProgressConsume_Energy+5 WEEKLY_QUEST_PROGRESS3+26 timeJoinEvent+1", 0 },
        { "tide 3", "closed, fell", "DEFEAT | Drowned lamps | LEVEL 3 · Wave 1 of 8", "Event",
            "DAILY_QUEST_PROGRESS9+1 Energy_Time-5 FIRST_PLAY_EVENT+1 HALLOWEEN_TASK671+1 Level67+3 " +
                "NewbieEvent_LastDayProgressConsume_Energy+5 timeJoinEvent+1", 0 },
        { "tide 3", "closed, won", "VICTORY | Drowned lamps | LEVEL 3", "Event",
            "BossWinLoss.PaleLantern.wins+1 CRYSTAl+2 DAILY_QUEST_PROGRESS9+1 Energy_Time-5 FIRST_PLAY_EVENT+1 HALLOWEEN_TASK671+1 " +
                "HALLOWEEN_TASK673+2 Level67+4 NewbieEvent_LastDayProgressConsume_Energy+5 WEEKLY_QUEST_PROGRESS2+2 WEEKLY_QUEST_PROGRESS4+2 " +
                "coin67+200 coin67Won+200 timeJoinEvent+1 timesKillboss+2", 5052 },
        { "tide 3", "left", "", "Event",
            "Energy_Time-5 FIRST_PLAY_EVENT+1 Level67+3 NewbieEvent_LastDayProgressConsume_Energy+5", 0 },
        { "tide 3 again", "won", "VICTORY | Drowned lamps | LEVEL 3", "Event",
            "BossWinLoss.PaleLantern.wins+1 CRYSTAl+2 DAILY_QUEST_PROGRESS9+1 Energy_Time-5 FIRST_PLAY_EVENT+1 HALLOWEEN_TASK671+1 " +
                "HALLOWEEN_TASK673+2 Level67+9 NewbieEvent_LastDayProgressConsume_Energy+5 WEEKLY_QUEST_PROGRESS2+2 WEEKLY_QUEST_PROGRESS4+2 " +
                "timeJoinEvent+1 timesKillboss+2", 5052 },
        { "run", "won", "VICTORY | Chapter 1. Clover | Next planet: Thistle", "LoadingRaduvizoZ",
            "DAILY_QUEST_PROGRESS9+1 WEEKLY_QUEST_PROGRESS2+5 X_CHAPTER_HIGHEST_WAVE0+32 X_COIN+70 X_ENERGY-1 X_STATE_CHAPTER_REWARDS00+1 " +
                "X_STATE_CHAPTER_REWARDS01+1 X_STATE_CHAPTER_REWARDS02+1 X_STATE_CHAPTER_REWARDS03+1 timesKillboss+5", 126000 },
        { "run", "left", "DEFEAT | Chapter 1. Clover", "RaduvizoZHome",
            "DAILY_QUEST_PROGRESS9+1 X_COIN+14 X_ENERGY-1", 0 },
        { "trial", "won", "", "Upgrade",
            "GOLD+100 WEEKLY_QUEST_PROGRESS3+100 timesPassWaveCampaign+5", 0 },
        { "trial", "left", "", "Upgrade",
            "timesPassWaveCampaign+1", 0 },
    };

    /// <summary>And what the end has brought in gold and crystals stands there.</summary>
    [Theory, MemberData(nameof(Ends))]
    public void A_result_tells_what_has_happened_pays_it_once_and_leads_on(string battle, string end, string told, string next, string moved, int boss)
    {
        using var game = new TestGame(7);
        // Stands before the ledger, so the level, gold and turns it hands out are not taken for
        // something the battle has moved.
        Prepare(game);
        (int Gold, int Crystals) before = default;
        // Taken after `Prepare` and before the battle, so that only what the battle itself
        // switches on can differ later. It holds the static flags that are true, by type and name,
        // and the value fields of the sortie as "name value".
        var flags = Switched();
        // The ledger is open from the start of the battle until its result stands, so fares, what
        // the entries of `battles` write themselves, and rewards are counted, while the way onward
        // in `GoOn` is not. Keys that hang on time or chance are left out: `unnoticed` for each
        // battle, and `ofChance` only for the battles it names, others adding an empty list.
        var changes = Ledger.Of(() =>
        {
            Begin(game, battles[battle]);
            Kept.Check("Rules", battle, Rules.Of(GameManager.Instance.Mode));
            // Read once the battle runs, so that what was paid for entering does not lessen the
            // gain the result has to show.
            before = Purse;
            // Steps are done from left to right: "cleared 2, fell" first beats two waves and then
            // loses the ship. Names of battles hold commas too, but only the end is split.
            foreach (var step in end.Split(", "))
            {
                Go(game, step);
                // What a revival costs is no part of the reward, so the purse is read again after
                // it. In "hero 2-4" the ledger has 2100 gold less, which is 1900 earned and 4000
                // spent; compared with the purse from before the revival, the result would seem to
                // show too much.
                if (step == "revived")
                    before = Purse;
            }
            // Some battles end without a result, as a campaign level that is left or the trial;
            // there the departure to another scene is what ends the waiting.
            game.RunUntil(static () => Result != null || WaitScene.IsLeaving, 8);
            // Still inside the ledger, so that what is written just after the result appears is
            // counted too.
            game.Step(2);
        }, [.. unnoticed, .. ofChance.GetValueOrDefault(battle, [])]);
        // The purse is read as the ledger closes, and only then does the game run on, which gives
        // the result time to fill in its amounts before they are read.
        var (gold, crystals) = Purse;
        game.Run(3);
        // Without a result there is nothing to read, and `Shown` would stumble over the null.
        if (Result != null)
            Assert.Equal((gold - before.Gold, crystals - before.Crystals), (Shown(GOLD), Shown(CRYSTAL)));
        var said = Said();
        // Presses the button and leaves the result, so nothing can be read from it after this.
        var on = GoOn(game);
        Assert.Equal((told, next), (said, on));
        Assert.Equal(moved, changes);
        // Only `Clear` measures bosses. "boss 20" that simply fell therefore expects 0, though its
        // boss was there, and "fell with the boss" expects 3628.
        Assert.Equal(boss, strongest);
        // `Except` keeps what is new: a flag that has come on, or a field of the sortie whose
        // value is another than before. A flag that went off is not reported. `staying` is matched
        // by any part of the text, so "level " with its blank lets the sortie's level differ,
        // whatever number follows it.
        if (PopupManager.Instance.Top == null) // which would prepare the next battle
            Assert.Empty(Switched().Except(flags).Where(static left => !staying.Any(left.Contains)));
    }

    /// <summary>While bosses are hunted, a fifth more or less for each, and energy is counted.</summary>
    [Theory]
    [InlineData("level 12, hard", "won", 18, 0), InlineData("endless 3", "revived, won", 94, 0), InlineData("boss 20", "revived, won", 18, 0)]
    [InlineData("boss rush", "won", 10, 0), InlineData("mini-bosses 3", "won", 30, 0), InlineData("hero 1-10", "won", 0, 0), InlineData("inferno 1", "won", 0, 0)]
    [InlineData("planet again", "won", 0, 5), InlineData("hunt", "won", 0, 5), InlineData("mission of a ship", "won", 0, 5), InlineData("tide 3", "won", 0, 5)]
    [InlineData("boss 20", "fell", 0, 0), InlineData("mini-bosses 3", "cleared 2, fell", 6, 0)]
    public void Events_have_their_part_in_a_battle(string battle, string end, int medals, int energy)
    {
        using var game = new TestGame(7);
        Prepare(game);
        // Both events run at once for each row, and are set after the save is built and before the
        // battle starts, so the battle begins with them on.
        GAMESTATE.miniEventInfor = [new() { enable = true, type = MiniEvent.BOSS_HUNTER }, new() { enable = true, type = MiniEvent.CONSUME_ENERGY }];
        Begin(game, battles[battle]);
        foreach (var step in end.Split(", "))
            Go(game, step);
        game.RunUntil(static () => Result != null, 8);
        game.Run(4);
        // The bounds are a fifth to either side: 18 medals allow 15 to 21, and 6 allow 5 to 7.
        // Where 0 is expected both bounds are 0, and a single medal fails.
        Assert.InRange(ItemManager.GetBossMedal(), 0.8 * medals, 1.2 * medals);
        // Here there is no leeway: whatever number chance has given, the result must show just
        // what was saved. The energy is read under a key that ends in the event's name, and must
        // equal the fare, 5 for "hunt" and nothing for "boss 20".
        Assert.Equal((ItemManager.GetBossMedal(), energy), (Shown(BOSS_MEDAL), DecodeData.Get(GAMESTATE.CONSUME_ENERGY_TOTAL_ENERGY + GAMESTATE.nameMiniEvent)));
    }

    /// <summary>The ship by the time it was flown, and the pilots before the player can leave the result that shows it.</summary>
    [Theory, InlineData("level 61", 2), InlineData("endless 1", 2), InlineData("mission of a ship", 0), InlineData("run", 0)]
    public void Who_falls_has_learned(string battle, int ofPilot)
    {
        // Unlocked and put in use before `Prepare` loads the first scene. The expected experience
        // is the full amount and not a difference, so nothing before the fall may give this pilot
        // any.
        const int Pilot = 3;
        using var game = new TestGame(7);
        PilotManager.SetPilotUnlock(Pilot, 1, PilotSource.NONE, "");
        PilotManager.SetPilotUsing(Pilot);
        Prepare(game);
        // The time flown is overwritten just after this, as `Begin` itself lets some time pass.
        // All four rows then expect the same 6 for the ship, and only the pilot's share differs
        // with the kind of battle.
        Begin(game, battles[battle]);
        (ItemManager.isActivePilot, GameManager.Instance.playTime) = (true, 65);
        Go(game, "fell");
        Assert.True(game.RunUntil(static () => Result != null, 8));
        // Three steps and no more: experience that came later than this would fail the test.
        game.Step(3);
        Assert.Equal((6, ofPilot), (Inventory.GetUserProfileEXP(), PilotManager.GetPilotEXP(Pilot)));
    }

    /// <summary>All that is switched on, and what the next battle would begin with.</summary>
    static List<string> Switched() =>
    [
        .. from type in typeof(GameManager).Assembly.GetTypes()
           where !type.ContainsGenericParameters && type != typeof(WKEncryptedData) && type != typeof(WayBack)
           from field in type.GetFields(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
           where field.FieldType == typeof(bool) && !field.IsLiteral && (bool)field.GetValue(null)
           select $"{type.Name}.{field.Name}",
        .. from field in typeof(Sortie).GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)
           where field.FieldType.IsValueType
           select $"{field.Name} {field.GetValue(Sortie.Now)}",
    ];

    /// <summary>
    /// Gives each battle the same player, clock and first screen. It needs a running `TestGame` and
    /// has to be done before `Begin`. Unless `hasVideos` is set, the videos are used up beforehand.
    /// </summary>
    internal static void Prepare(TestGame game, bool hasVideos = false)
    {
        // Static, and so it outlives a test; without this a row that expects 0 could find the boss
        // of the row before.
        strongest = 0;
        GAMESTATE.raidLeague = new(); // others write into the first one
        // With no offset, local time and UTC are the same here, on whatever machine the tests run.
        MachineClock.Offset = static () => TimeSpan.Zero;
        // Time starts at a fixed noon and goes on with the game's own, so what is counted by day
        // or week does not depend on when the tests are run, and midnight is twelve hours away.
        MachineClock.UtcNow = static () => new DateTime(2027, 1, 13, 12, 0, 0, DateTimeKind.Utc).AddSeconds(Time.Real);
        DecodeData.Set(GAMESTATE.LEVEL, Level);
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(4), 1);
        WKEncryptedData.SetInt("DayTotalPlay", 5);
        ItemManager.UpdateData();
        ItemManager.SetPVPEnergy(100);
        // Comes before the ledger opens, so it does not show in the rows. Some battles spend gold
        // on the way: "hero 2-4" parts with 4000.
        GoldInapp.ShowGoldUp(10_000);
        if (!hasVideos)
            Videos.UseUp();
        RaduvizoZManager.CheckingCurrentSeason();
        // Called for its effect, as the answer is dropped. Done before the ledger opens, so the
        // rows of the hunt show only the turn that was used, as -1.
        _ = DailyChallengeManager.Turns(TypeChallenge.Crystal); // there are two
        game.Load("ChoseLevel");
        game.Step(2);
    }

    /// <summary>
    /// The action only asks for a battle and returns before its scene is there. So the game runs
    /// until a `GameManager` exists and its `countMove` has reached `ShipFlight.InPlay`, and fails
    /// if that takes longer than 30; the pattern also holds while the instance is still null. After
    /// this the steps can rely on a ship that flies.
    /// </summary>
    internal static void Begin(TestGame game, Action battle)
    {
        battle();
        Assert.True(game.RunUntil(static () => GameManager.Instance is { countMove: >= ShipFlight.InPlay }, 30));
        game.Run(1);
        GameManager.Instance.percentDrop = 0; // the first boss has a crystal
    }

    /// <summary>
    /// The sortie is renewed and given its difficulty before the scene is asked for, so the loading
    /// scene finds it complete. Without a third argument the difficulty is 0.
    /// </summary>
    static void Fly(string loading, int level, int difficulty = 0)
    {
        Sortie.Renew(level).difficulty = difficulty;
        WaitScene.LoadScene(loading);
    }

    /// <summary>
    /// The stage is not passed on but saved, under `mileStoneWave`, and that inside the ledger:
    /// "endless 3" that is won lists +3 for it, while the rows of "endless 1" list nothing.
    /// </summary>
    static void Endless(int stage)
    {
        WKEncryptedData.SetInt("mileStoneWave", stage);
        Fly("LoadingEndLess", 60);
    }

    /// <summary>
    /// `won` is how many stages count as beaten already. With 2, winning stage 3 is new: the save
    /// ends at 3 and 4000 gold are paid. With 5, it stays at 5 and only 300 are paid. Since the
    /// number is saved inside the ledger, it is part of what the rows list.
    /// </summary>
    static void MiniBosses(int stage, int won)
    {
        DecodeData.Set(GAMESTATE.MINI_BOSS_STAGE, won);
        ItemManager.stageMiniSelect = stage;
        Fly("LoadingMiniBoss", 60);
    }

    /// <summary>
    /// The save counts levels through all worlds, and the scene gets the level within its world.
    /// World 2, level 4 is saved as 10 × 1 + 4 = 14, which the row that falls lists; a win makes it
    /// 15. The scene's name is put together from the world's mode.
    /// </summary>
    static void Hero(int world, int level)
    {
        DecodeData.Set(GAMESTATE.LEVEL_HERO, HeroWorld.Levels * (world - 1) + level);
        ItemManager.planetHero = world;
        Fly($"Loading{HeroWorld.Of(world).Mode}", level);
    }

    static void Planet()
    {
        UIChallengePlanet.Show(0);
        UIChallengePlanet.Instance.After(1, UIChallengePlanet.Instance.ClickPlay);
    }

    /// <summary>
    /// `next` is the level the player has come to, saved under a key that ends in the event's
    /// version. With 3, winning level 3 moves it to 4 and brings 200 coins; with 9 it stays at 9
    /// and brings none. The rows list the saved number too, as this runs inside the ledger.
    /// </summary>
    static void Tide(int level, int next)
    {
        DecodeData.Set("Level" + GAMESTATE.version, next);
        Manager.Play(level);
    }

    /// <summary>
    /// Turns one word of a row into play. A new word needs its own case here, and each step goes on
    /// from where the one before it left the battle.
    /// </summary>
    static void Go(TestGame game, string step)
    {
        switch (step)
        {
            case "cleared 2":
                // The index counts from 0, so 2 is the third wave, and a fall after it reads "Wave
                // 3 of 10". Waiting for the spawn as well makes sure that the third wave has
                // really begun.
                Clear(game, static () => LevelManager.Instance is { waveIndex: 2, nextWaveSpawed: true });
                break;
            case "won":
                Clear(game, static () => GameManager.IsWon);
                break;
            case "left":
                game.LeaveBattle();
                break;
            case "late":
                // The boss has to be there first, since the result tells how much of its health is
                // left. Then the clock is cut down to 1 and the battle runs out by itself; nothing
                // shoots at the boss, and so the row reads 100%.
                game.RunUntil(static () => BossHealthBar.Percent != null, 10);
                Scenes.Find<BossRushGameManager>().totalTime = 1;
                break;
            case "closed":
                // Ends the event while the battle is still on. The rows differ in the way onward:
                // a fall now leads to `Event`, where it would otherwise lead to `LoadingEvent` for
                // another try.
                TimeEvent.status = 3;
                break;
            case "revived":
                Fall(game);
                // What is offered depends on the battle: a ship for gold where that dialog is
                // open, and otherwise the free revival.
                if (Screen.dialogBackupship.Active)
                    UiBackUpShip.Instance.ClickBackUpGold();
                else
                    Screen.ClickRelifeFree();
                // The revival ends in a pause dialog, and play is taken up again from there before
                // the next step.
                game.Press(DialogPauseAds.Instance.btnResume);
                break;
            case "fell":
                Fall(game);
                break;
            case "fell with the boss":
                // The ship has to be hit before `Clear`, which forbids it to die. The boss then
                // falls while the ship is already lost, and the row expects a defeat all the same,
                // with the loss counted and no win.
                Player.Instance.Die(true, "a test");
                Clear(game, static () => !GameManager.aliveBosses.Exists(static boss => boss.hp > 0));
                Fall(game);
                break;
        }
        // Holds for "fell" and for "fell with the boss": the offer to be saved is turned down with
        // the back key, so that the result can come. "revived" has accepted it by then and does
        // not come in here.
        if (step.StartsWith("fell", StringComparison.Ordinal) && Screen.isShowSaveMe)
            game.PressBack();
    }

    /// <summary>With all its lives, until something is offered for it.</summary>
    static void Fall(TestGame game)
    {
        // An earlier `Clear`, as in "cleared 2, fell", has left the ship unable to die.
        Player.Instance.canDie = true;
        Assert.True(game.RunUntil(static () =>
        {
            // The condition is also the deed: at each check a ship in play loses another life, and
            // in other states the game is left to run on, until an offer or a result appears.
            if (GameManager.state == GameManager.State.Playing)
                Player.Instance.Die(true, "a test");
            return Screen.isShowSaveMe || Result != null;
        }, 20));
    }

    /// <summary>
    /// Plays in the player's place until `isDone` holds, and fails after 900. The work is done
    /// inside the condition that `RunUntil` checks, so each pass first removes what stands in the
    /// way and only then asks whether that was enough. The ship cannot die meanwhile, and stays so
    /// afterwards.
    /// </summary>
    static void Clear(TestGame game, Func<bool> isDone)
    {
        Player.Instance.canDie = false;
        Assert.True(game.RunUntil(() =>
        {
            // The wheel, the cards and the skill box would each hold up the battle if nobody
            // answered them. The first card is taken each time, so the choice does not add chance
            // of its own.
            if (UISpinEndless.hasInstance)
                UISpinEndless.Instance.ClickSkip();
            if (UIRaduvizoZGameplay.instance is { IsShowingCards: true } run)
                run.OnChooseCard(run.Cards[0].Skill);
            Scenes.Find<RaduvizoZSkillBox>()?.TakeDamage(1, null);
            // A crystal of each boss, and else nothing by chance.
            (GameManager.Instance.percentDrop, GameManager.Instance.stateDropStone, ItemManager.isCanDropReward) = (0, 2, false);
            // Copied first, because a hit can take the enemy out of the very list that is walked
            // through; the same goes for the rocks below. Enemies that have not yet come into the
            // screen are left for a later pass.
            foreach (var enemy in GameManager.aliveEnemies.Where(static enemy => enemy.isInsideScreen).ToArray())
            {
                // Noted before the hit, from the full health and not from what remains, cut to a
                // whole number. Enemies that are no bosses count as 0 and leave the greatest as it
                // is.
                strongest = Math.Max(strongest, enemy.boss ? (int)enemy.maxHp : 0);
                // Far above the greatest health in the rows, which is 126000 in "run".
                enemy.TakeDame(1_000_000);
            }
            foreach (var rock in GameManager.aliveStones.ToArray())
                rock.Destroy();
            // Put back after the kills of each pass and before `isDone` is asked, so this sum
            // cannot grow from kill to kill and make the reward depend on what was picked up.
            ItemManager.totalRewardGold = 0;
            return isDone();
        }, 900));
    }

    /// <summary>
    /// Joins what can be read with " | ", in the order of the screen's parts. A `ShortResult` gives
    /// title, head and the line below, then the labels that hang directly under its rewards,
    /// without the empty ones; amounts inside cells lie deeper and are left to `Shown`. A
    /// `UIEndgameController` gives only the labels that exist and are active. No result gives an
    /// empty text, as in the rows that are left.
    /// </summary>
    static string Said() => Result switch
    {
        ShortResult result => string.Join(" | ", new[] { result.frame.title, result.txtHead, result.txtBelow }
            .Concat(result.rewards.Host.AllInChildren<Label>().Where(label => label.Transform.Parent == result.rewards.Transform))
            .Select(static label => label.Text).Where(static text => text != "")),
        UIEndgameController result => string.Join(" | ", new[] { result.frame.Host.Get<PopupFrame>().title, result.txtLevel, result.txtMode, result.txtWave }
            .Where(static label => label is { Host.Active: true }).Select(static label => label.Text)),
        _ => "",
    };

    /// <summary>
    /// Adds up the amounts of one kind as the player sees them, telling the kind by its icon. It
    /// needs a result on screen.
    /// </summary>
    static int Shown(TypeRewardAll kind)
    {
        // In a `ShortResult` only the cells under its rewards count, in the other the cells of the
        // whole screen.
        var cells = (Result is ShortResult { rewards: var prizes } ? prizes.Host : Result.Host).AllInChildren<ItemCell>()
            .Where(cell => cell.icon.Picture == RewardLook.Of(kind).Icon).Select(static cell => cell.amount.Text);
        // Gold may also stand in a label of its own, which counts only while it is shown. Signs
        // and separators are taken off, so "+5,000" becomes 5000 and "x2" becomes 2. Where nothing
        // of the kind is shown the sum is 0, which fits a battle that paid none.
        return cells.Concat(kind == GOLD && Result is UIEndgameController { txtTotalGold: { Host.Active: true } gold } ? [gold.Text] : [])
            .Sum(static text => int.Parse(text.Trim('+', 'x').Replace(",", "")));
    }

    /// <summary>
    /// Tells where the player ends up. A battle without a result is by now on its way or has
    /// arrived, so there is no button to press and only the journey is waited for.
    /// </summary>
    static string GoOn(TestGame game)
    {
        if (Result != null)
        {
            game.Press(Result is ShortResult result ? result.btnOn : ((UIEndgameController)Result).btnOn);
            // A short wait whose outcome is not checked, since the button may open a popup on the
            // spot and leave no scene at all.
            game.RunUntil(static () => WaitScene.IsLeaving, 1);
        }
        for (; WaitScene.IsLeaving; game.Step(2)) // from there the way may lead on at once
            game.RunUntil(static () => !WaitScene.IsLeaving, 10);
        // An open popup goes before the scene beneath it: the row expects "MISSION S2" or "LEVEL
        // 61" from its title, and a name such as `Home` or `ChoseLevel` where none is open.
        return PopupManager.Instance.Top is { } popup ? popup.Host.InChildren<PopupFrame>().title.Text : Scenes.Current;
    }
}
