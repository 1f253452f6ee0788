/*
 * Keeps loose static fields through which screens, battles and the start of the game hand values
 * to each other. Nothing here checks a write or tells anybody of it, so a flag stays as it was
 * left until some code sets it back. A few are filled by the manager's start: OnBegin reads
 * tournamentLeague and totalDameBossWorld from the store, then calls UpdateData, which reads vip.
 * Before that they hold their defaults. The tables further down are arrays in ordinary fields, so
 * a write to an element changes them for every reader until the game ends.
 */
namespace Torvane;

// What one screen leaves for another, and for the next battle. It outlives scenes and is not stored; the stored copies stand with their topic.
public partial class ItemManager
{
    /// <summary>
    /// The numbers follow the order, NONE being 0 and so the value of a field that nobody has set.
    /// A new name belongs at the end, or the later ones change their numbers.
    /// </summary>
    public enum TypeAds { NONE, ADMOB, IRONSOURCE }

    public const int TOTAL_MINISHIPS = 10;

    // The next battle
    public static bool powerUp, superPower, life, buffPower, buffSuper, isDrag, isBottom, checkDrop, isPause, isHomeKey, isInvi, isCanDropReward;
    public static int typeActiveBomb, typeActiveInvi, typeActiveSupport;
    public static int numPower, numSuper, numLife, numBoom, numShield, numSlowMotion;
    /// <summary>
    /// The shield has four entries and the bomb three, so index 3 gives 3 for the shield and throws
    /// for the bomb.
    /// </summary>
    public static int[] numBombCost = [1, 2, 3], numShieldCost = [1, 2, 3, 3];
    /// <summary>
    /// The 60 belongs to timeSlowFuel alone; maxTimeFuel is 0 until it is set.
    /// </summary>
    public static float maxTimeFuel, timeSlowFuel = 60;
    public static int lvBoss, lvBossSee, startShip, vip, combatPower, shipRecommend;
    public static GamePlayMode PlayMode;
    public static int DificultMode, levelDiff, enemyDeathCount, spawBonusIndex, totalReward, totalRewardGold;
    /// <summary>
    /// Both begin as empty lists, so adding works at once. What was added stays over scene changes
    /// until somebody clears or replaces the list.
    /// </summary>
    public static List<int> totalRewardStone = [], listLuckWave = [];
    /// <summary>
    /// OnBegin reads totalDameBossWorld back from the store. The other total starts at 0 with each
    /// run of the game.
    /// </summary>
    public static float totalDameInTurn, totalDameBossWorld, sizeYCamera = 6.4f;
    public static int costEnergyCampaign = 5, costEnergyEndless = 10, costEnergyPVP = 10;

    // What is lent for one play; 0 or -1 is nothing
    public static (int Ship, int Costume) costumeTryNow;
    /// <summary>
    /// Only supportTryNow begins at -1, since an initializer counts for its own name alone; the
    /// rest begin at 0. A reset to the starting state has to keep that difference.
    /// </summary>
    public static int skinTryNow, shipTryNow, miniShipTryNow, wingTryNow, shieldTryNow, bombTryNow, supportTryNow = -1;
    public static bool isTryNowEvent;

    // PvP and tournaments
    public static int viewLeague = -1, tournamentLeague, maxPlayer, wlPercent, stagePvPCP, saveTodayRank, pvpWinConsecutive, countGetPVPPoint;
    /// <summary>
    /// The -1 sets a ship not yet chosen apart from index 0. The other fields of this line begin at
    /// 0.
    /// </summary>
    public static int _pvpRandomShip = -1, lastSpentPvpEnergy, amaxPlayer, bet;
    public static long timePVPSeason;
    public static PvPMode pvpMode;
    public static BetType betType;
    public static CPRange activeTourCP = CPRange.Range_1;
    public static bool pvpTeam;
    /// <summary>
    /// Independent flags, each false at first. Setting one clears no other, so code that moves from
    /// one kind of match to the next must reset those it no longer means.
    /// </summary>
    public static bool
        isTournamentInited, backWhileJoiningArena, isJoiningArena, createOrJoinRoomWithCode, createOrJoinRoom, isFromViewingTour,
        isRedTeam, isPvP22Invite, isPeerLoading, statusFirstGame, isReplayPvP, isPvPRandom, isPvpFullSkill, superPVP, isPVPSurvival,
        isGetPVPPoint, isGetSeasonHistory, isPVPSeasonClaimable, isNotiPVPRanking;
    public static ChannelData pwmChannelInfo;
    public static PWMData pwmData;
    public static bool pwmPublicChannel, isChatScene;

    // Screens and offers
    public static bool
        isLocalPaidSet, isLoginFBInvite, isBackSelectLV, isBackSelectLVHero, isInUpgrade, isShowDailyGift, isPlayingMiniEvent,
        isSaleInappShow, isSubcriptionShow, isStarterPackShow, isDialogInappShow, isPVPInappShow, isSubEventShow, isBackBoss,
        isBackMiniBoss, isPassCampaign, isHome, isVipShow, isBestSaleShow, isBestSaleShowed, isShowedSub, isGoShipSale,
        isClickTabBestSale, enableShowRandomShip, isUsingFusion, isTutorial, isShowFirstInapp, isShowRetryBooster, isNewChest,
        isFrozenChest, isShowSurvival, isBestSaleOffline, isOpenChestIAP, isEasterEggEvent, isSpecialMode, isSpecialSkin, isSpecialDrone,
        fromChat, isQuestAvaiable, isRecommendShowFirst = true, isShowUIDronePopup, isShowUIShipPopup, isShowBonusEvolveSpin,
        isGoHeroMode, isShowUIEventDrone, isActivePilot, isActiveCoPilot1, isActiveCoPilot2, pausAudioListener, allowClickShop = true,
        isShowBoosterPopup, isShowChooseShip, isRewardDailyGift, isShowRate, isShowX2InappPVP, isShowSaleSession, isShowSubscription,
        isShowDailyQuest, isSpiningEndgame, isSpiningEndless, isWatchedSpin, isShowProfile, isBigEventMatrix, isOneTimeOffer,
        isNotiMainStage, isBlackFriday, isAllowQuest, isCurrentEvent, isIphoneX, isSamsung, isIpad, clickSaleNoti, clickVideoRecordNoti,
        isBestSaleTicket, isMiniEventVersionSet, hasEarlyAccess;

    /// <summary>
    /// Each starts at 0 except planetHero, which starts at 1.
    /// </summary>
    public static int
        levelShowRecommend, levelBossQuest, typeInappShow, idPackSub, packBestSaling, levelSpecial, levelDroneSpecial, droneSpecialMode,
        countAvaiableMini, costPilotEnergyUse, cardRecommend, checkWatchVideoBonus, countLoseCampaign, countSaveSession, retryBooster,
        retryShip, retrySkin, retryDrone, countGoHome, countShowAnnouncement, countShowRelog, countShowClanEvent, shipNotiRequire,
        droneNotiRequire, clickUpgradeHome, clickUpgradeGame, dropRateQuest, planetHero = 1, totalMailUser, totalMailGlobal,
        secDoubleGold, turnSkipEndless, typeShowEnoughAds;

    public static bool addGold, isShowNotEnough, boosterX2, boosterZero, isShowPilotForce, isShowPilotInfo, isShowPilotSquad, isFirstShowInapp;
    public static int waveIndex, testLevel, levelBullet, stageMiniSelect, winCount;
    public static string sceneAfterBack = "", unlockedMode = "";
    /// <summary>
    /// Five counters, index 0 to 4, each 0 at first; any other index throws.
    /// </summary>
    public static int[] clickNotiPopup = new int[5];
    public static SalePackType showedPack;
    public static UserSkill userSkill;
    public static TypeChallenge typeChallenge;
    /// <summary>
    /// Until set, these are the first day of year 1, not null, so the time passed since then comes
    /// out as some two thousand years. The TimeSpan fields below start at zero.
    /// </summary>
    public static DateTime dateStartFreeToday, timeShowPopupInapp, timeGoldOffline;
    public static TimeSpan timeStartFreeToday, timeRemainPopupInapp, timeSpanGoldOffline;

    public static CountDownClock clock;

    /// <summary>The binding token of the running daily challenge, for its messages.</summary>
    public static string upb_dailyChallengeBT;

    // Events and the weekly quest
    public static bool isSpinEvent;
    /// <summary>
    /// The season is part of the storage keys in GetNumSpinEvent, GetClaimSpinQuest and
    /// GetFirstSpinDetail, so it must be set before those are called. Left at 0, they read and
    /// write under keys of a season 0.
    /// </summary>
    public static int timeSpinEvent, spinEventSeason;
    public static TimeSpan countDownWeekyQuest;
    public static DateTime timeRemainQuest;
    /// <summary>
    /// 604800 is 7 × 86400, a week in seconds.
    /// </summary>
    public static int MAX_QUEST_WEEKLY = 12, timeResetWeek = 604800;
    /// <summary>
    /// 259200 is 3 × 86400, three days in seconds, here as a double.
    /// </summary>
    public static double timeReset3Day = 259200;

    /// <summary>Seconds between a weekly quest and the next.</summary>
    public static int[] timeCooldownQuest =
    [
        0, 600, 1200, 1800, 3000, 4200, 5400, 6600, 7800, 9000, 10200, 11400, 12600, 13800, 15000, 16200, 17400, 18600, 19800,
        21000,
    ];

    /// <summary>
    /// A copy of its own, so a change to one table leaves the other as it is. It has to stand below
    /// timeCooldownQuest: static fields are initialized from top to bottom, and above it the source
    /// would still be null and the spread would throw.
    /// </summary>
    public static int[] timeCDQuest = [.. timeCooldownQuest];

    // Developers' values
    public static int testLevelIndex, testReplay, forceWinTest, droneCheat, droneSkinCheat, dronePowerCheat, expUpCheat;
    public static string pvpTestPlayerID, pvpTestPlayerName;

    // Fixed tables
    public static int[] typeStoneBoss =
    [
        1, 2, 3, 4, 1, 2, 3, 4, 5, 1, 2, 3, 4, 5, 6, 1, 2, 3, 4, 5, 6, 7, 5, 6, 7, 8, 9, 6, 7, 8, 9, 10, 7, 8, 9, 10, 8, 9, 10,
        10, 10, 10, 10, 10, 10, 8, 9, 10, 8, 9, 10,
    ];

    /// <summary>For each ship, the stones of its three evolutions.</summary>
    public static int[] stone_require =
    [
        80, 120, 200, 40, 60, 100, 40, 60, 100, 60, 90, 150, 60, 90, 150, 80, 120, 200, 100, 150, 250, 120, 180, 300, 160, 240,
        400, 200, 300, 500, 200, 300, 500, 200, 300, 500, 200, 300, 500, 200, 300, 500, 250, 350, 600, 200, 300, 500, 200, 300,
        500, 200, 300, 500, 200, 300, 500, 200, 300, 500,
    ];

    /// <summary>
    /// Readers that pick by index depend on the order: 0 is Crystal, 1 Ticket, 2 Piece.
    /// </summary>
    public static TypeChallenge[] newChallengeTypes = [TypeChallenge.Crystal, TypeChallenge.Ticket, TypeChallenge.Piece];

    /// <summary>
    /// Names to compare with those of scenes, where case and spelling count: "EndLess" and
    /// "LevelDailyChalenge" stay as they are unless the scene is renamed as well.
    /// </summary>
    public static string[] gameSceneNames =
    [
        "Level", "EndLess", "MultiPlayerGame", "GameTournament", "BossWorldPlay", "4PlayerGame", "LevelEvent", "BossCampaign",
        "MiniBossMode", "ClanBossPlay", "4PlayerTeamGame", "MultiClanTour", "SurvivalGame", "LevelHell", "LevelDailyChalenge",
        "Terra", "Biotox", "Hydron", "Void", "Hellion", "SurvivalSquadGame", "BossRush", "RaduvizoZ", "Guardian", "Video",
    ];
}
