/*
 * Gives the game one static place to report progress: currencies, items, ships, battles, claims
 * and purchases. Callers pass the facts as arguments and need no component instance. The On
 * methods have empty bodies, so they return at once, read neither the switch nor the config, and
 * hand nothing on. The only state held here is the ENABLED switch, which starts out false, and one
 * config object made with the class.
 */
namespace Torvane;

/// <summary>The queue of small messages that tell the profile service of every change of progress.</summary>
[StandIn]
public partial class UpdateProfileBehaviour : Component
{
    /// <summary>
    /// As a public const, the value is copied into any assembly that uses it, so those must be
    /// rebuilt after it changes.
    /// </summary>
    public const int CLIENT_VERSION = 202504280;

    /// <summary>Messages are queued only while this is true.</summary>
    public static bool ENABLED;

    /// <summary>
    /// Made once when the class is initialised; without a setter, it can't be replaced later.
    /// </summary>
    public static ProfileCacheConfig config { get; } = new();

    /// <summary>
    /// Reads the same property, so there is no second config to keep in step.
    /// </summary>
    public static ProfileCacheConfig GetConfig() => config;

    /// <summary>Nobody wants to know.</summary>
    public static void OnLevelTry(int level, int difficulty, UpdateProfileMessageId message) { }

    /// <summary>
    /// The detail and the token are both strings, so a swap between them compiles without a
    /// warning.
    /// </summary>
    public static void OnPlayBoss(int type, string detail, string bindingToken) { }
    public static void OnClaimLuckyBonus(int kind, string bindingToken) { }
    /// <summary>
    /// The difficulty and the total are neighbouring ints after the challenge type; keep their
    /// order when adding a call.
    /// </summary>
    public static void OnClaimDailyChallenge(TypeChallenge type, int difficulty, int total, string bindingToken) { }

    /// <summary>
    /// Level, difficulty and wave are three ints in a row, followed by four strings, so named
    /// arguments are the surest way to call this.
    /// </summary>
    public static void OnKilledByBoss(GamePlayMode mode, string boss, int level, int difficulty, int wave, string lastShot, string currentShot,
        string killSource, string weaponPath) { }

    public static void OnClaimDeepLink(string code, string bindingToken) { }

    /// <summary>Makes the current account's messages the ones that are queued.</summary>
    public static void UpdateCurrentProfile() { }

    /// <summary>
    /// Obtaining and spending are separate methods with separate source enums, so a caller chooses
    /// the direction by the method and not by the sign of the amount.
    /// </summary>
    public static void OnObtainCrystal(int amount, CollectCrystal source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) { }
    public static void OnSpendCrystal(int amount, SpendCrystal source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) { }
    public static void OnObtainPiece(int amount, PieceSource source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) { }
    public static void OnSpendPiece(int amount, PieceSource source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) { }
    public static void OnObtainChest(TypeChest type, int amount, CollectChest from, int total, string bindingToken, TransactionSource source) { }
    public static void OnAddDroneTicket(int value, string bindingToken, TransactionSource source) { }
    public static void OnAddMatrixTicket(int value, string bindingToken, TransactionSource source) { }
    public static void OnAddEvolveStone(int ship, int amount, string bindingToken, TransactionSource source) { }
    /// <summary>
    /// The transaction source stands before the token here, while most neighbours put the token
    /// first; the differing types make the compiler catch a mix-up.
    /// </summary>
    public static void OnAddEventCoin(int value, string key, EventCoinSource source, TransactionSource sourceTrans, string bindingToken) { }
    public static void OnZarozedAddItem(int amount, int total, TransactionSource source, string bindingToken, TypeRewardAll kind) { }
    /// <summary>
    /// Covers both directions with a single change value and the balance before it, for kinds named
    /// by the reward enum.
    /// </summary>
    public static void OnObtainSpendResource(TypeRewardAll kind, int change, int before, string bindingToken, TransactionSource source) { }
    public static void OnObtainTalent(TalentID talent, int level, TalentSource source, string bindingToken) { }
    public static void OnObtainWing(int wing, int value, ItemSource source, string bindingToken) { }
    public static void OnUpgradeWing(int wing, int stars, ItemSource source, string bindingToken) { }
    public static void OnUnlockShip(int ship, ResourceType source, string bindingToken) { }
    public static void OnUnlockShipCostume(int ship, ShipCostume costume, string bindingToken) { }
    public static void OnUnlockDroneSkin(int drone, int skin, DroneUnlockType type, string bindingToken) { }
    public static void OnUpgradeDroneSkin(int drone, int skin, int power, string bindingToken) { }
    public static void OnAugmentCraft(int ship, int skin, string bindingToken) { }
    /// <summary>
    /// Takes the message number as an argument, so several kinds of level can share this one
    /// method.
    /// </summary>
    public static void OnCampaignLevelEnds(int level, int value, UpdateProfileMessageId message, string bindingToken) { }
    public static void OnClaimMaxVideo(int gift, string bindingToken) { }
    public static void OnClaimVideoBonus(string bindingToken) { }
    public static void OnSpinEndGame(int typeSpin, int sector, string bindingToken) { }

    /// <summary>The wheel is 1 after a level and 2 in an endless run.</summary>
    public static void OnCollectRewardProgress(int wheel, int prize, string bindingToken) { }

    public static void OnClaimFrozenGift(string bindingToken) { }
    public static void OnClaimComeback(int tier, string bindingToken) { }
    public static void OnBuyLiveOps(string reference, int id, string bindingToken) { }
    /// <summary>
    /// This method and the next two take no binding token, unlike the methods around them.
    /// </summary>
    public static void OnObtainExpertItem(ItemExpert item, ItemSource source) { }
    public static void OnEquipExpertItem(int item, int ship, int slot) { }
    public static void OnGainShipExp(int ship, int value) { }
    /// <summary>
    /// The flag at the end has no default, so each caller must decide it.
    /// </summary>
    public static void OnUnlockShipSkin(int ship, int skin, SkinUnlockType unlockType, string bindingToken, bool isTodo) { }
    public static void OnClaimAchievement(string achievement, int stars, string bindingToken) { }
    public static void OnNotEnoughResource(int typeAds, string bindingToken) { }
    public static void OnClaimDailySubscription(int typeSub, string bindingToken) { }
    /// <summary>
    /// The ship comes first and the new value second in the upgrade methods; both are ints, so a
    /// swap compiles.
    /// </summary>
    public static void OnUpgradeShipPower(int ship, int power, string bindingToken) { }
    public static void OnUpgradeShipBullet(int ship, int level, string bindingToken) { }
    public static void OnEvolveShip(int ship, int level, string bindingToken) { }
    public static void OnPromotionShipSkin(int ship, int skin, string bindingToken) { }
}
