using System.Text.Json;

namespace Torvane;

// What the game tells the profile service: a message for each change of the player's progress, in batches.

/// <summary>The kinds of messages. The service knows them by their names; those from 1000 on have no number of the makers'.</summary>
public enum UpdateProfileMessageId
{
    PlayCampaign = 2, PlayShipLevel = 3, PlayShipSkinLevel = 4, PlayDroneLevel = 5,
    PlayHeroLevel = 6, PlayMiniBossLevel = 7, PlayPvp = 32, PlayBoss = 33, KillBossWorld = 47,
    UnlockShip = 8, UnlockShipIap = 9, UpgradeShipPower = 10, UpgradeShipBullet = 11, EvolveShip = 12, UnlockShipSkin = 13, UpgradeShipSkin = 14,
    UnlockDrone = 16, UpgradeDrone = 17, UnlockDroneSkin = 18, UpgradeDroneSkin = 19,
    PromotionShipSkin = 173, PromotionDroneSkin = 174, UnlockShipCostume = 194,
    ObtainExpertItem = 23, ObtainTalent = 25, ObtainPilot = 26, UnlockSuperWing = 184, UpgradeSuperWing = 185, AddPreset = 209,
    AugmentAddParts = 190, AugmentCraft = 191, BattleGearAddItems = 181, BattleGearAddPoints = 182, BattleGearAddLevels = 183,
    RavuUnlockTalent = 163, RavuClaimReward = 164, RavuAddXCoin = 165, RavuAddXSapphire = 166, RavuAddXEnergy = 167, RavuChangeSeason = 168, RavuWatchAdv = 169,
    BuyCard = 136, OpenChest = 34, BuyChest = 123, ExchangeItem = 142, FusionStone = 147, TransferStone = 148,
    ObtainPiece = 27, SpendPiece = 28, ObtainCrystal = 29, SpendCrystal = 30, ObtainChest = 86, AddDroneTicket = 87, AddEvolveStone = 88, AddMatrixTicket = 176,
    AddResource = 144, AddEventCoin = 80, AddSlotEventProgress = 81, ClearSlotEventProgress = 82, ZarozedAddItem = 156,
    ClaimAchievement = 31, ClaimVip = 36, NotEnoughResource = 71, ClaimMaxVideo = 95, ClaimSubscription = 97,
    ClaimDeepLink = 114, WatchVideoInShop = 77, WatchVideoInShop3 = 121, ClaimVideoBonus = 125,
    ClaimGrateful = 112, ClaimOneSubscription = 124, RentSpaceShip = 140, PurchaseMonthlySubscription = 193,
    ReceiveMonthlySubscriptionDailyReward = 195, MonthlySubscriptionExpire = 197, BuyTorvaneShop = 99,
    ClaimBattlePass = 79, ClaimAniversaryPurchaseQuest = 91, ClaimSpendCrystalQuest = 92,
    ClaimConsumeEnergyQuest = 93, ClaimClearedCampaignQuest = 94, UnlockBattlePass = 117,
    ClaimDailyTask = 122, ClaimOnlineQuest = 68, ClaimTorvaneMission = 160, RunMatrix = 141, BuyMatrixEndGame = 143,
    BuyEventTrader = 200, Gacha = 180, ClaimProgressMiniEvent = 202, ExchangeTicketMiniEvent = 203, ClaimQuestMiniEvent = 204, ClaimGrandPrizeMiniEvent = 207,
    ScoreMiniEvent = 211, ClaimEvent = 43, ClaimMiniEvent = 75, ClaimMiniEventPvp = 76, ClaimMiniEventBoss = 134,
    BuyHunterShop = 145, ClaimMiniEventNormal = 146, ClaimBigEventPass = 177, ClaimEventDailyQuest = 178,
    SetUtcDif = 118, Error = 119, EndingGameConfirmation = 171, PlayingGameConfirmation = 172, Disconnect = 201, PvpMatchSummary = 206,

    // The player waits for what the service says to these.
    OpenChestSS = 35, ClaimEventMatrixStage = 133, ExchangeMysticMatrix = 135, ZarozedCraftShip = 153, ZarozedCraftKey = 154, ZarozedMergePart = 155,
    ExchangeChronoShop = 192, TransferChronoFragment = 196, RollMysticMatrix = 208,

    SyncProfile = 1000, ClaimLuckyBonus, ClaimDailyChallenge, KilledByBoss, SpinEndGame, CollectRewardProgress, ClaimFrozenGift, ClaimComeback, BuyLiveOps,
    ClaimGiftCode, FulfillIap, WatchVideoInShop2, VideoRecord, ClaimDailyGift,
    Spin, ClaimWeekyQuest, SpinEndless, PlayEndless, PlayBossRush, ResetSeasonBossRush, ExchangeBossRush, KillBoss, ClaimSpecialMode, ClaimDroneSpecial,
    MinusClanAid, AddItemClanAid, BetPvp, ClaimWinStreak,
    ClaimAwardFromMail, ClaimEasterHoliday, ExchangeLetter,
    ClaimTopPvpSurvival, SurvivalTop10Days, ClaimBonusPvpSurvival, RavuBuyXSapphire,

    ClaimPvp = 50, ClaimPvpSeason = 64, ClaimTodayPvp = 104, ClaimPvpArena = 108, PlayTournament = 137, ClaimTournament = 138,
}

public class UpdateProfileMessage
{
    public UpdateProfileMessageId m;

    /// <summary>It was made in an earlier run of the game.</summary>
    public bool ic;

    /// <summary>
    /// When it was made by the machine's clock and by the trusted one, in milliseconds since 1970, and where the trusted one has its time from.
    /// </summary>
    public long t, tu;
    public int tt;

    /// <summary>Its number. The service passes over what it has had already.</summary>
    public int i;

    /// <summary>The run of the game, the player's level, how often it was sent, and the game's version.</summary>
    public int s, c, sc, av;

    /// <summary>What happened, by short names.</summary>
    public Dictionary<string, object> v;

    /// <summary>A number among the values, 0 where there is none.</summary>
    public int Number(string name) => v?.GetValueOrDefault(name) switch
    {
        int number => number,
        JsonElement { ValueKind: JsonValueKind.Number } read when read.TryGetInt32(out var number) => number,
        _ => 0,
    };

    /// <summary>A text among the values, or null.</summary>
    public string Text(string name) => v?.GetValueOrDefault(name)?.ToString();
}

public class UpdateProfileRequest() : BaseLogRequest<UpdateProfileResponse>("cl")
{
    public string u;
    public string pw;      // the word by which the service knows the device; belongs into no log
    public string s, di;   // the system, and the device
    public string m;       // the messages, enciphered
    public int cv;
    public long st, ut;    // now, by the machine's clock and by the trusted one
    public int ud, cs;     // seconds from UTC; messages that wait
}

public class UpdateProfileResponse : BaseLogResponse
{
    // What a status asks of the game. OK takes the batch.
    public const int FORGET_SNAPSHOT = 100, PAUSE = 101, SEND_SNAPSHOT = 102, LOST_MESSAGES = 105, SEND_STORE = 201, GO_ON = 303, TOO_OLD = 401;

    /// <summary>The service's copy of the profile, as JSON, or nothing.</summary>
    public string j;

    /// <summary>Which messages of the batch were refused.</summary>
    public int[] r;

    /// <summary>What came of a message, as JSON, by its place in the batch.</summary>
    public Dictionary<string, string> cd;
}
