namespace Torvane;

/// <summary>What one run of the program knows across its scenes.</summary>
public partial class GameContext : TSingleton<GameContext>
{
    public const string PACKAGE_NAME = "torvane";

    // The battle
    public bool videoFreePlay, isPause;
    public float pauseTime;
    public bool firstWave = true;

    /// <summary>Seconds since the start at which each kind of pickup came last.</summary>
    public float lastSpawShipTime, lastSpawBonusTime, lastSpawSuperTime;

    // The tutorial: at which enemies of its first two waves a bonus drops, and when the ship changes
    public bool isTutorial, enableDropShipTutorial, sendEventTutorial;
    public int tutorialWaveIndex, nextBonusIndex, tutorialChangeShipIndex = 40;
    public int[] tutorialWave1BonusIndexConfig = [4, 9, 14, 20, 35];
    public int[] tutorialWave2BonusIndexConfig = [8, 11, 16, 23, 30, 39];

    public int maxLevelCampain = SyncDataUtil.MAX_LEVEL;
    public bool isPopupRestartInstall;

    // PvP rankings
    public bool globalPVPBoard;
    public List<PvPUserScore> GlobalPVPTopUsers, PVPTopUserByBadge;
    public string MyGlobalPVPRank, MyBagdePVPRank;
    public int myGlobalZonePVP, myZonePVP;
    public PvPUserScore myGlobalPVPUserScore, myPVPUserScore, lastPvPUserScore;

    // Uploads of the progress, and the fewest seconds between two
    public float lastSendSyncData;
    public bool usingZelServerForSaveGame = true;
    public int syncGameProgessDuration;

    // Survival
    public bool isRestrickBackSurvival;
    public string suvivalId, suvivalName;
    public JoinPvPSurvivalResponse survivalGameConfig;
    public JoinPvPSurvivalSquadResponse survivalSquadGameConfig = new();
    public CreateSquadResponse survivalSquadData = new();

    /// <summary>The small picture of the player that is sent with his scores.</summary>
    public UserFootprint UserFootprint;

    public int testIndex;

    protected override void OnWake()
    {
        suvivalId = StringUtils.RandomString(10);
        suvivalName = StringUtils.RandomString(5);
        UserFootprint = UserFootprint.CreateNewInstance();
    }

    protected override void OnBegin()
    {
        ZELRemoteConfig.Init();
        ZELRemoteConfig.Ask();
    }
}
