namespace Torvane;

/// <summary>The player's items, counters and settings, and what the next battle is played with.</summary>
[StandIn]
public partial class ItemManager : Singleton<ItemManager>
{
    // The battle's boosters and run state.
    public static bool powerUp, superPower, life, buffPower, buffSuper, isDrag, isBottom, checkDrop, isPause, isHomeKey, isInvi;
    public static bool _activeBoom, _activeInvi, _activeSupport;
    public static int typeActiveBomb, typeActiveInvi, typeActiveSupport;
    public static int numPower, numSuper, numLife, numBoom, numShield, numSlowMotion;
    public static int[] numBombCost = [1, 2, 3], numShieldCost = [1, 2, 3, 3];
    public static float maxTimeFuel, timeSlowFuel = 60, rate_Slow_Motion = 0.1f;
    public static int lvBoss, lvBossSee, startShip, vip, combatPower, shipRecommend;
    public static int levelDiff, enemyDeathCount, spawBonusIndex, totalReward, totalRewardGold;
    public static readonly List<int> totalRewardStone = [], listLuckWave = [];
    public static bool isCanDropReward;
    public static float totalDameInTurn, totalDameBossWorld;
    public static float sizeYCamera = 6.4f;

    // What is lent for one battle.
    public static int skinTryNow, shipTryNow, miniShipTryNow, wingTryNow, shieldTryNow, bombTryNow, supportTryNow = -1;
    public static bool isTryNowEvent;
    public static int retryBooster, retryShip, retrySkin, retryDrone;

    // Skins and drones in use.
    public static int indexSkinSpaceship1, indexSkinSpaceship2, indexSkinSpaceship3, indexSkinSpaceship4, indexSkinSpaceship5, indexSkinSpaceship6,
        indexSkinSpaceship7, indexSkinSpaceship8, indexSkinSpaceship9, indexSkinSpaceship10, indexSkinSpaceship11, indexSkinSpaceship12,
        indexSkinSpaceship13, indexSkinSpaceship14, indexSkinSpaceship15, indexSkinSpaceship16, indexSkinSpaceship17, indexSkinSpaceship18,
        indexSkinSpaceship19, indexSkinSpaceship20, indexSuperWing;
    public static int[] indexSkinDrone = new int[15];
    public static int[] upgradeSkin1 = new int[20], upgradeSkin2 = new int[20], upgradeSkin3 = new int[20], upgradeSkin4 = new int[20],
        upgradeSkin5 = new int[20], upgradeSkin6 = new int[20], upgradeSkin7 = new int[20];
    public static int[] evolveLevel = new int[20];

    // Missions, challenges and matches.
    public static bool isSpecialMode, isSpecialSkin, isSpecialDrone, statusFirstGame, isPassCampaign, isQuestAvaiable;
    public static int levelSpecial, levelDroneSpecial, planetHero = 1, countAvaiableMini, turnSkipEndless, waveIndex, stageMiniSelect;
    public static TypeChallenge typeChallenge;
    public static bool isPvpFullSkill, isPVPSurvival;
    public static int _pvpRandomShip = -1;

    public static bool activeBoom
    {
        get => _activeBoom;
        set => _activeBoom = value;
    }

    public static bool activeInvi
    {
        get => _activeInvi;
        set => _activeInvi = value;
    }

    public static bool activeSupport
    {
        get => _activeSupport;
        set => _activeSupport = value;
    }

    public static (int Ship, int Costume) costumeTryNow;

    public static int typeChallengeNew => -1;

    public static bool isTryNow => shipTryNow != 0 || skinTryNow != 0 || miniShipTryNow != 0;

    public static bool GetSpaceshipUnlock(int index) => index < 3;

    public static bool GetEventBoosterUsing(string key) => false;

    public static void AddEventBooster(string key, int amount) { }

    public static int GetTalentLevel(TalentID talent) => 0;

    public static bool CheckMiniEvent(MiniEvent miniEvent) => false;

    public static int GetSuperWingStar(int wing) => 0;

    public static int GetAllCurrentStar() => 0;

    public static int GetMiniShip(int drone) => 0;

    public static int GetShipCostumeUsing(int ship) => 0;

    public static int GetPassDroneSpecial(int level) => 0;

    public static int ChoseRewardWaveDaiyChalenge() => 1;

    public static int GetUserSkillLevel(int level) => 3;
}
