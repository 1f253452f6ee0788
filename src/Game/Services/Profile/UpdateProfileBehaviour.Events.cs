/*
 * Turns things that happen in the game into messages for the profile service. The public methods
 * put an id and a row of short names with values into QueueMessage and return nothing; an answer
 * reaches methods marked with ProfileResultAttribute. Balance, QueueTrade, ResourcePack, MiniEvent
 * and MiniEventVersion build what several messages have in common. A short name has its meaning
 * only together with the id: "st" is a ship in UnlockShip, a stage in ClaimWinStreak and an array
 * in the subscription reward. Values from GAMESTATE, config and the clock are read at the call, so
 * a caller must report before that state moves on.
 */
using Torvane.Clan;
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

// What the service is told, and the names that it knows the values by. Two equal calls are two messages.
public partial class UpdateProfileBehaviour
{
    // Ships, drones and what they wear

    public static void OnUnlockShip(int ship, ResourceType source, string bindingToken) =>
        QueueMessage(UnlockShip, ("st", ship), ("rt", source), ("bt", bindingToken));

    /// <summary>
    /// The store's product goes out under "sk" in place of the "rt" that OnUnlockShip sends. In the
    /// augment messages "sk" holds a skin number instead, so the two must not be read alike.
    /// </summary>
    public static void OnUnlockShipIap(int ship, string iapSku, string bindingToken) =>
        QueueMessage(UnlockShipIap, ("st", ship), ("sk", iapSku), ("bt", bindingToken));

    /// <summary>
    /// Power goes out as the caller gives it, with no sum or limit here. OnUpgradeDrone uses the
    /// same "sp", but also tells what paid for it.
    /// </summary>
    public static void OnUpgradeShipPower(int ship, int power, string bindingToken) =>
        QueueMessage(UpgradeShipPower, ("st", ship), ("sp", power), ("bt", bindingToken));

    public static void OnUpgradeShipBullet(int ship, int level, string bindingToken) =>
        QueueMessage(UpgradeShipBullet, ("st", ship), ("sb", level), ("bt", bindingToken));

    public static void OnEvolveShip(int ship, int level, string bindingToken) => QueueMessage(EvolveShip, ("st", ship), ("se", level), ("bt", bindingToken));

    /// <summary>
    /// The flag "td" goes out as a bool, whereas OnClaimBattlePass turns its flag into 1 or 0. Keep
    /// each message's own form, as the reader at the other end goes by it.
    /// </summary>
    public static void OnUnlockShipSkin(int ship, int skin, SkinUnlockType unlockType, string bindingToken, bool isTodo) =>
        QueueMessage(UnlockShipSkin, ("st", ship), ("si", skin), ("ut", unlockType), ("bt", bindingToken), ("td", isTodo));

    /// <summary>
    /// The power of a ship's skin has the name "ss", that of a drone's skin "ds", and that of the
    /// ship or drone itself "sp". A line copied from one to another needs its name changed too.
    /// </summary>
    public static void OnUpgradeShipSkin(int ship, int skin, int power, string bindingToken) =>
        QueueMessage(UpgradeShipSkin, ("st", ship), ("si", skin), ("ss", power), ("bt", bindingToken));

    public static void OnPromotionShipSkin(int ship, int skin, string bindingToken) =>
        QueueMessage(PromotionShipSkin, ("st", ship), ("si", skin), ("bt", bindingToken));

    public static void OnUnlockShipCostume(int ship, ShipCostume costume, string bindingToken) =>
        QueueMessage(UnlockShipCostume, ("st", ship), ("ci", costume), ("bt", bindingToken));

    public static void OnUnlockDrone(int drone, ResourceType source, string bindingToken) =>
        QueueMessage(UnlockDrone, ("di", drone), ("rt", source), ("bt", bindingToken));

    public static void OnUpgradeDrone(int drone, ResourceType source, int power, string bindingToken) =>
        QueueMessage(UpgradeDrone, ("di", drone), ("rt", source), ("sp", power), ("bt", bindingToken));

    /// <summary>
    /// The way of unlocking is "du" for a drone's skin and "ut" for a ship's, and there is no "td"
    /// flag here.
    /// </summary>
    public static void OnUnlockDroneSkin(int drone, int skin, DroneUnlockType type, string bindingToken) =>
        QueueMessage(UnlockDroneSkin, ("di", drone), ("si", skin), ("du", type), ("bt", bindingToken));

    public static void OnUpgradeDroneSkin(int drone, int skin, int power, string bindingToken) =>
        QueueMessage(UpgradeDroneSkin, ("di", drone), ("si", skin), ("ds", power), ("bt", bindingToken));

    public static void OnPromotionDroneSkin(int drone, int skin, string bindingToken) =>
        QueueMessage(PromotionDroneSkin, ("di", drone), ("si", skin), ("bt", bindingToken));

    /// <summary>
    /// The id says unlock although the method says obtain. The value goes under "lv", the name that
    /// OnUpgradeWing uses for stars, so the id is what tells the two apart.
    /// </summary>
    public static void OnObtainWing(int wing, int value, ItemSource source, string bindingToken) =>
        QueueMessage(UnlockSuperWing, ("wt", wing), ("lv", value), ("sr", source), ("bt", bindingToken));

    public static void OnUpgradeWing(int wing, int stars, ItemSource source, string bindingToken) =>
        QueueMessage(UpgradeSuperWing, ("wt", wing), ("lv", stars), ("sr", source), ("bt", bindingToken));

    // Items, talents, pilots, gear

    public static void OnObtainExpertItem(ItemExpert item, ItemSource source) =>
        QueueMessage(ObtainExpertItem, ("ei", item.id), ("lv", item.type), ("sr", source));

    /// <summary>
    /// Unlike OnObtainExpertItem just above, this one carries a binding token. Both put their own
    /// source enumeration under "sr".
    /// </summary>
    public static void OnObtainTalent(TalentID talent, int level, TalentSource source, string bindingToken) =>
        QueueMessage(ObtainTalent, ("ti", talent), ("lv", level), ("sr", source), ("bt", bindingToken));

    /// <param name="typeBuy">0 for gold, 1 for crystals, 2 for credit.</param>
    public static void OnBuyCard(int typeBuy, int level, string card, string bindingToken) =>
        QueueMessage(BuyCard, ("ta", typeBuy), ("ti", level), ("id", card), ("bt", bindingToken));

    public static void OnBuyChest(TypeChest type, string bindingToken) => QueueMessage(BuyChest, ("ct", type), ("bt", bindingToken));

    /// <summary>
    /// "sr" holds the way the chest was opened here, not where it came from; OnObtainChest uses the
    /// same name for the origin.
    /// </summary>
    public static void OnOpenChest(TypeChest type, TypeOpenChest way, string bindingToken) =>
        QueueMessage(OpenChest, ("ct", type), ("sr", way), ("bt", bindingToken));

    /// <param name="kind">0 is gold, 1 boosters, and 2 pieces of a skin.</param>
    public static void OnExchangeItem(int kind, int crystals, string bindingToken) =>
        QueueMessage(ExchangeItem, ("ti", kind), ("ca", crystals), ("bt", bindingToken));

    /// <summary>
    /// The kind travels under "id", not under "ti" as in OnExchangeItem.
    /// </summary>
    public static void OnFusionStone(int kind, string bindingToken) => QueueMessage(FusionStone, ("id", kind), ("bt", bindingToken));

    public static void OnTransferStone(string bindingToken) => QueueMessage(TransferStone, ("bt", bindingToken));

    public static void OnObtainPilot(int pilot, int value, PilotSource source, string bindingToken) =>
        QueueMessage(ObtainPilot, ("pi", pilot), ("lv", value), ("sr", source), ("bt", bindingToken));

    /// <summary>
    /// "ssr" holds the TransactionSource in this message and in those below that take one. It is
    /// apart from "sr", which holds a source of the message's own, so a balance change can send
    /// both.
    /// </summary>
    public static void OnAddPreset(int amount, int type, string bindingToken, TransactionSource source) =>
        QueueMessage(AddPreset, ("am", amount), ("ty", type), ("bt", bindingToken), ("ssr", source));

    public static void OnAugmentCraft(int ship, int skin, string bindingToken) => QueueMessage(AugmentCraft, ("st", ship), ("sk", skin), ("bt", bindingToken));

    /// <summary>
    /// "pa" is the number of the part here. In Balance the same name holds the amount before the
    /// change, and in OnClaimBattlePass the paid flag.
    /// </summary>
    public static void OnAugmentAddParts(int ship, int skin, int part, int amount, string bindingToken, TransactionSource source) =>
        QueueMessage(AugmentAddParts, ("st", ship), ("sk", skin), ("pa", part), ("am", amount), ("bt", bindingToken), ("ssr", source));

    /// <summary>
    /// Items alone have a rarity. Points and levels, in the two methods below, go out with ship,
    /// type and amount, and just the id tells those two from each other.
    /// </summary>
    public static void OnBattleGearAddItems(int ship, int type, int rarity, int amount, string bindingToken, TransactionSource source) =>
        QueueMessage(BattleGearAddItems, ("st", ship), ("ty", type), ("ra", rarity), ("am", amount), ("bt", bindingToken), ("ssr", source));

    public static void OnBattleGearAddPoints(int ship, int type, int amount, string bindingToken, TransactionSource source) =>
        QueueMessage(BattleGearAddPoints, ("st", ship), ("ty", type), ("am", amount), ("bt", bindingToken), ("ssr", source));

    public static void OnBattleGearAddLevels(int ship, int type, int amount, string bindingToken, TransactionSource source) =>
        QueueMessage(BattleGearAddLevels, ("st", ship), ("ty", type), ("am", amount), ("bt", bindingToken), ("ssr", source));

    /// <summary>What ships learn and which items they carry comes with the next snapshot.</summary>
    public static void OnGainShipExp(int ship, int value) { }

    /// <summary>
    /// The body is empty, so a change of item or slot puts nothing in the queue and the arguments
    /// are dropped.
    /// </summary>
    public static void OnEquipExpertItem(int item, int ship, int slot) { }

    // Balances: the change, its reason, and how much there was and is

    public static void OnObtainCrystal(int amount, CollectCrystal source, int total,
        string actionId, string bindingToken, int before, TransactionSource sourceTrans) =>
        Balance(ObtainCrystal, amount, source, total, actionId, bindingToken, before, sourceTrans);

    /// <summary>
    /// The id needs its enumeration's name in front, because SpendCrystal alone is also the type of
    /// the source parameter. The amount goes out with the sign it came with; the id, not a minus
    /// added here, marks it as spent.
    /// </summary>
    public static void OnSpendCrystal(int amount, SpendCrystal source, int total,
        string actionId, string bindingToken, int before, TransactionSource sourceTrans) =>
        Balance(UpdateProfileMessageId.SpendCrystal, amount, source, total, actionId, bindingToken, before, sourceTrans);

    public static void OnObtainPiece(int amount, PieceSource source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) =>
        Balance(ObtainPiece, amount, source, total, actionId, bindingToken, before, sourceTrans);

    /// <summary>
    /// Gains and losses of pieces share PieceSource, while crystals have one enumeration for each
    /// direction. So the id must be right here: a source by itself does not tell which way the
    /// pieces went.
    /// </summary>
    public static void OnSpendPiece(int amount, PieceSource source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) =>
        Balance(SpendPiece, amount, source, total, actionId, bindingToken, before, sourceTrans);

    /// <summary>
    /// Takes the source as a plain Enum so that CollectCrystal, SpendCrystal and PieceSource all
    /// fit. With 200 before, a gain of 50 and a total of 250, the message holds "pa" 200, "am" 50
    /// and "ta" 250. Nothing here checks that the three agree; the caller must take them from the
    /// same change.
    /// </summary>
    static void Balance(UpdateProfileMessageId message, int amount, Enum source, int total,
        string actionId, string bindingToken, int before, TransactionSource sourceTrans)
    {
        // A change of 0 leaves no message, while a negative one goes through. The test is here
        // alone: methods that call QueueMessage themselves, such as OnObtainChest and
        // OnObtainSpendResource, queue a 0 as well.
        if (amount != 0)
            QueueMessage(message, ("am", amount), ("sr", source), ("ta", total), ("ai", actionId), ("bt", bindingToken), ("pa", before), ("ssr", sourceTrans));
    }

    /// <summary>
    /// Tells the total but neither the amount before nor an action id, and so does not go through
    /// Balance.
    /// </summary>
    public static void OnObtainChest(TypeChest type, int amount, CollectChest from, int total, string bindingToken, TransactionSource source) =>
        QueueMessage(ObtainChest, ("ct", type), ("am", amount), ("sr", from), ("ta", total), ("bt", bindingToken), ("ssr", source));

    public static void OnAddEvolveStone(int ship, int amount, string bindingToken, TransactionSource source) =>
        QueueMessage(AddEvolveStone, ("st", ship), ("am", amount), ("bt", bindingToken), ("ssr", source));

    public static void OnAddDroneTicket(int value, string bindingToken, TransactionSource source) =>
        QueueMessage(AddDroneTicket, ("am", value), ("bt", bindingToken), ("ssr", source));

    public static void OnAddMatrixTicket(int value, string bindingToken, TransactionSource source) =>
        QueueMessage(AddMatrixTicket, ("am", value), ("bt", bindingToken), ("ssr", source));

    /// <summary>
    /// Coins name their event with the caller's key, not with GAMESTATE, and their own source goes
    /// under "es" where other gains use "sr".
    /// </summary>
    public static void OnAddEventCoin(int value, string key, EventCoinSource source, TransactionSource sourceTrans, string bindingToken) =>
        QueueMessage(AddEventCoin, ("am", value), ("en", key), ("es", source), ("ssr", sourceTrans), ("bt", bindingToken));

    public static void OnAddSlotEventProgress(int value, int version, int slotId, TransactionSource source, string bindingToken) =>
        QueueMessage(AddSlotEventProgress, ("am", value), ("v", version), ("si", slotId), ("ssr", source), ("bt", bindingToken));

    /// <summary>
    /// Carries neither an amount nor a binding token: the version and the slot say what is emptied.
    /// Both must be the same values that OnAddSlotEventProgress was given for that slot.
    /// </summary>
    public static void OnClearSlotEventProgress(int version, int slotId, TransactionSource source) =>
        QueueMessage(ClearSlotEventProgress, ("v", version), ("si", slotId), ("ssr", source));

    public static void OnZarozedAddItem(int amount, int total, TransactionSource source, string bindingToken, TypeRewardAll kind) =>
        QueueMessage(ZarozedAddItem, ("am", amount), ("ta", total), ("ssr", source), ("bt", bindingToken), ("tg", kind));

    /// <summary>
    /// One id serves both directions, so the sign of the change matters. With 100 before and a
    /// change of -30, "pa" is 100 and "am" is -30; the 70 that remain are not sent but follow from
    /// the two.
    /// </summary>
    public static void OnObtainSpendResource(TypeRewardAll kind, int change, int before, string bindingToken, TransactionSource source) =>
        QueueMessage(AddResource, ("tg", kind), ("am", change), ("pa", before), ("bt", bindingToken), ("ssr", source));

    // Claims

    public static void OnClaimAchievement(string achievement, int stars, string bindingToken) =>
        QueueMessage(ClaimAchievement, ("ac", achievement), ("lv", stars), ("bt", bindingToken), ("clt", 1));

    /// <summary>
    /// "dd" is the day of the year when the method is called, from 1 to 366: the 1st of February
    /// gives 32. The number is fixed before the message is queued, so a message that waits
    /// overnight still names the day of the claim. It starts again at 1 with each year, and no year
    /// goes with it.
    /// </summary>
    public static void OnClaimDailyGift(int day, string bindingToken) =>
        QueueMessage(ClaimDailyGift, ("dy", day), ("bt", bindingToken), ("dd", ItemManager.Now.DayOfYear));

    public static void OnClaimDailyTask(int task, string bindingToken) => QueueMessage(ClaimDailyTask, ("qi", task), ("bt", bindingToken));

    /// <summary>
    /// The free and the paid prize of one level are two claims that differ in "pa": level 12 gives
    /// "lv" 12 with 0 for the free one and 1 for the paid one.
    /// </summary>
    public static void OnClaimBattlePass(int season, int level, bool isPaid, string bindingToken) =>
        QueueMessage(ClaimBattlePass, ("sn", season), ("lv", level), ("pa", isPaid ? 1 : 0), ("bt", bindingToken));

    public static void OnUnlockBattlePass(int season, string bindingToken) => QueueMessage(UnlockBattlePass, ("sn", season), ("bt", bindingToken));

    /// <param name="track">Which of the newcomer manager's tracks.</param>
    public static void OnClaimTrack(UpdateProfileMessageId track, int quest, string bindingToken) => QueueMessage(track, ("qi", quest), ("bt", bindingToken));

    /// <param name="prize">Of those for damage, from 1.</param>
    public static void OnClaimAwardBossWorld(int boss, int prize, string bindingToken) =>
        QueueMessage(KillBossWorld, ("bo", boss), ("ai", prize), ("bt", bindingToken));

    public static void OnClaimVip(int vipLevel, string bindingToken) => QueueMessage(ClaimVip, ("vl", vipLevel), ("bt", bindingToken));

    /// <summary>
    /// The transaction's id takes the place of the binding token under "bt", so what the caller
    /// passes last must be the one from the store purchase.
    /// </summary>
    public static void OnFulfillIap(string iapSku, int vipPoints, int newVipLevel, string transId) =>
        QueueMessage(FulfillIap, ("sk", iapSku), ("vp", vipPoints), ("vl", newVipLevel), ("bt", transId));

    /// <param name="items">What the videos have brought.</param>
    public static void OnWatchVideoInShop(int packId, IReadOnlyCollection<PackItem> items, string bindingToken) =>
        QueueMessage(WatchVideoInShop, ("pi", packId), ("it", items.Select(static item => (int)item.Kind).ToArray()),
            ("bt", bindingToken), ("rp", ResourcePack(items)));

    /// <summary>
    /// Maps the number of a kind to its amount: 100 of kind 3 and 2 of kind 5 give { 3: 100, 5: 2
    /// }. The kinds must differ, as ToDictionary throws on a key that comes twice; a caller with
    /// two entries of one kind has to add them up first. An empty collection gives an empty map.
    /// </summary>
    static Dictionary<int, int> ResourcePack(IEnumerable<PackItem> items) => items.ToDictionary(static item => (int)item.Kind, static item => item.Amount);

    /// <summary>
    /// Says no more than that it happened: what the video brought is not in it, unlike in
    /// OnWatchVideoInShop.
    /// </summary>
    public static void OnWatchVideoInShop2(string bindingToken) => QueueMessage(WatchVideoInShop2, ("bt", bindingToken));

    public static void OnWatchVideoInShop3(string bindingToken) => QueueMessage(WatchVideoInShop3, ("bt", bindingToken));

    /// <param name="items">What came with the last of its videos.</param>
    public static void OnVideoRecord(int kind, int watched, IReadOnlyCollection<PackItem> items, string bindingToken) =>
        QueueMessage(VideoRecord, ("ti", kind), ("vl", watched), ("bt", bindingToken), ("rp", ResourcePack(items)));

    public static void OnClaimDailyChallenge(TypeChallenge type, int difficulty, int total, string bindingToken) =>
        QueueMessage(ClaimDailyChallenge, ("ct", type), ("dm", difficulty), ("rw", total), ("bt", bindingToken));

    public static void OnClaimLuckyBonus(int kind, string bindingToken) => QueueMessage(ClaimLuckyBonus, ("ti", kind), ("bt", bindingToken));

    public static void OnClaimDeepLink(string code, string bindingToken) => QueueMessage(ClaimDeepLink, ("cd", code), ("bt", bindingToken));

    /// <summary>
    /// Has the same fields as OnClaimDeepLink, so a code's origin is known by the id alone.
    /// </summary>
    public static void OnClaimGiftCode(string code, string bindingToken) => QueueMessage(ClaimGiftCode, ("cd", code), ("bt", bindingToken));

    /// <summary>
    /// The letter's id is text, where "id" in many other messages is a number.
    /// </summary>
    public static void OnClaimAwardFromMail(string letter, string bindingToken) => QueueMessage(ClaimAwardFromMail, ("id", letter), ("bt", bindingToken));

    public static void OnClaimMaxVideo(int gift, string bindingToken) => QueueMessage(ClaimMaxVideo, ("qi", gift), ("bt", bindingToken));

    public static void OnClaimBonusVideo(string bindingToken) => QueueMessage(ClaimVideoBonus, ("bt", bindingToken));

    public static void OnClaimDailySubscription(int typeSub, string bindingToken) => QueueMessage(ClaimSubscription, ("ti", typeSub), ("bt", bindingToken));

    public static void OnClaimOneTimeSubscription(string iapSku, string bindingToken) =>
        QueueMessage(ClaimOneSubscription, ("sk", iapSku), ("bt", bindingToken));

    /// <summary>
    /// The times are text that the caller has already formatted; they are neither read nor compared
    /// here. "da" is the start in this message and the current time in OnMonthlySubscriptionExpire,
    /// while "ds" is the expiry in both.
    /// </summary>
    public static void OnBuyMonthlySubscription(string startTime, string expiredTime, string name, int type, string bindingToken) =>
        QueueMessage(PurchaseMonthlySubscription, ("da", startTime), ("ds", expiredTime), ("n", name), ("t", type), ("bt", bindingToken));

    public static void OnMonthlySubscriptionExpire(string currentTime, string expiredTime, int type) =>
        QueueMessage(MonthlySubscriptionExpire, ("da", currentTime), ("ds", expiredTime), ("t", type));

    public static void OnReceiveMonthlySubscriptionDailyReward(int[] packStates, string bindingToken) =>
        QueueMessage(ReceiveMonthlySubscriptionDailyReward, ("st", packStates), ("bt", bindingToken));

    /// <summary>
    /// "rt" is a time here, whereas for unlocked ships and drones it is the resource that paid.
    /// </summary>
    public static void OnRentSpaceShip(int time, string bindingToken) => QueueMessage(RentSpaceShip, ("rt", time), ("bt", bindingToken));

    public static void OnClaimGrateful(int index, string bindingToken) => QueueMessage(ClaimGrateful, ("id", index), ("bt", bindingToken));

    public static void OnBuyTorvaneShop(int packId, string bindingToken) => QueueMessage(BuyTorvaneShop, ("ti", packId), ("bt", bindingToken));

    public static void OnClaimFrozenGift(string bindingToken) => QueueMessage(ClaimFrozenGift, ("bt", bindingToken));

    public static void OnClaimComeback(int tier, string bindingToken) => QueueMessage(ClaimComeback, ("ti", tier), ("bt", bindingToken));

    public static void OnBuyLiveOps(string reference, int id, string bindingToken) =>
        QueueMessage(BuyLiveOps, ("sk", reference), ("id", id), ("bt", bindingToken));

    public static void OnNotEnoughResource(int typeAds, string bindingToken) => QueueMessage(NotEnoughResource, ("ti", typeAds), ("bt", bindingToken));

    public static void OnSpinEndGame(int typeSpin, int sector, string bindingToken) =>
        QueueMessage(SpinEndGame, ("st", typeSpin), ("ri", sector), ("bt", bindingToken));

    /// <summary>
    /// Has no "st" for the type of spin, which OnSpinEndGame sends beside the same "ri".
    /// </summary>
    public static void OnSpinEndless(int sector, string bindingToken) => QueueMessage(SpinEndless, ("ri", sector), ("bt", bindingToken));

    /// <param name="fare">How the turn of a wheel was paid for.</param>
    public static void OnSpin(string fare, string bindingToken) => QueueMessage(Spin, ("ti", fare), ("bt", bindingToken));

    /// <summary>
    /// A run of several turns is one message: ten paid turns give "ti" 1 and "ct" 10. Calling it
    /// once per turn with the whole count would report too many.
    /// </summary>
    public static void OnRunMatrix(bool isPaid, int turns, string bindingToken) =>
        QueueMessage(RunMatrix, ("ti", isPaid ? 1 : 0), ("ct", turns), ("bt", bindingToken));

    /// <summary>
    /// The cast sends the offer's number whatever its name is, so members of TypeBuyMatrix may be
    /// renamed but not renumbered.
    /// </summary>
    public static void OnBuyMatrix(TypeBuyMatrix offer, string bindingToken) => QueueMessage(BuyMatrixEndGame, ("ti", (int)offer), ("bt", bindingToken));

    /// <summary>
    /// "da" holds the name of a screen here, not a date as in the subscription and battle messages.
    /// </summary>
    public static void OnClaimWeekyQuest(string screen, int quest, string bindingToken) =>
        QueueMessage(ClaimWeekyQuest, ("da", screen), ("qi", quest), ("bt", bindingToken));

    public static void OnClaimOnlineQuest(bool isOfPass, int quest, string bindingToken) =>
        QueueMessage(ClaimOnlineQuest, ("qi", quest), ("bt", bindingToken), ("ti", isOfPass ? 1 : 0));

    public static void OnMinusClanAid(ClanAidType type, string bindingToken) => QueueMessage(MinusClanAid, ("ty", type), ("bt", bindingToken));

    public static void OnAddItemClanAid(ClanAidType type, string bindingToken) => QueueMessage(AddItemClanAid, ("ty", type), ("bt", bindingToken));

    public static void OnClaimTorvaneMission(int gift, string bindingToken) => QueueMessage(ClaimTorvaneMission, ("id", gift), ("bt", bindingToken));

    /// <summary>The wheel is 1 after a level and 2 in an endless run.</summary>
    public static void OnCollectRewardProgress(int wheel, int prize, string bindingToken) =>
        QueueMessage(CollectRewardProgress, ("ti", prize), ("bt", bindingToken));

    // Battles

    public static void OnPlayBoss(int type, string detail, string bindingToken) => QueueMessage(PlayBoss, ("ti", type), ("ai", detail), ("bt", bindingToken));

    /// <summary>
    /// "w" is the stage reached here; in OnPlayPvp it is the outcome of the match.
    /// </summary>
    public static void OnPlayEndless(int stage, string bindingToken) => QueueMessage(PlayEndless, ("w", stage), ("bt", bindingToken));

    /// <param name="lost">How much of the boss was shot away, 0 to 1.</param>
    public static void OnPlayBossRush(int league, WinType win, int level, float lost, float seconds, string bindingToken) =>
        QueueMessage(PlayBossRush, ("lg", league), ("wt", (int)win), ("lv", level), ("hp", lost), ("du", seconds), ("bt", bindingToken));

    public static void OnResetSeasonBossRush(int season, int league, int rank, string bindingToken) =>
        QueueMessage(ResetSeasonBossRush, ("rs", season), ("lg", league), ("rk", rank), ("bt", bindingToken));

    /// <param name="part">The golden part that was bought, or 0.</param>
    public static void OnExchangeBossRush(int item, TypeRewardAll part, string bindingToken) =>
        QueueMessage(ExchangeBossRush, ("id", item), ("v", (int)part), ("bt", bindingToken));

    /// <summary>
    /// The id says kill, but it belongs to the claim of the reward: a boss that is beaten and not
    /// yet claimed does not go out through this method.
    /// </summary>
    public static void OnClaimBossReward(int boss, string bindingToken) => QueueMessage(KillBoss, ("id", boss), ("bt", bindingToken));

    /// <param name="type">0 with a skin of the ship, 1 with the ship itself.</param>
    public static void OnClaimSpecialMode(int type, int level, string bindingToken) =>
        QueueMessage(ClaimSpecialMode, ("ti", type), ("lv", level), ("bt", bindingToken));

    public static void OnClaimDroneSpecial(int level, int mode, string bindingToken) =>
        QueueMessage(ClaimDroneSpecial, ("lv", level), ("dm", mode), ("bt", bindingToken));

    /// <summary>
    /// The mode goes out as its member's name, so renaming a member of GamePlayMode changes what
    /// the service receives, while renumbering does not. OnEndingConfirmation sends the same fields
    /// under its own id, and nothing here ties a start to its end but the values that the caller
    /// passes.
    /// </summary>
    public static void OnPlayingConfirmation(GamePlayMode mode, string date, object[] data, string bindingToken) =>
        QueueMessage(PlayingGameConfirmation, ("gm", mode.ToString()), ("da", date), ("dt", data), ("bt", bindingToken));

    public static void OnEndingConfirmation(GamePlayMode mode, string date, object[] data, string bindingToken) =>
        QueueMessage(EndingGameConfirmation, ("gm", mode.ToString()), ("da", date), ("dt", data), ("bt", bindingToken));

    public static void OnBetPvp(PVPType type, BetType betType, string bindingToken) =>
        QueueMessage(BetPvp, ("pt", type), ("ti", betType), ("bt", bindingToken));

    /// <summary>
    /// The outcome is a number, not a bool, and goes out unchanged. The match's id is also in
    /// OnPvpMatchSummary, which has no binding token, so it is what the two have in common.
    /// </summary>
    public static void OnPlayPvp(string matchId, PVPType type, int win, string bindingToken) =>
        QueueMessage(PlayPvp, ("mi", matchId), ("pt", type), ("w", win), ("bt", bindingToken));

    public static void OnClaimWinStreak(int stage, string bindingToken) => QueueMessage(ClaimWinStreak, ("st", stage), ("bt", bindingToken));

    public static void OnPvpMatchSummary(string matchId, PVPType type, string data) =>
        QueueMessage(UpdateProfileMessageId.PvpMatchSummary, ("mi", matchId), ("pt", type), ("da", data));

    public static void OnDisconnect(int region, int source)
    {
        // The switch is read at each call, so a newly loaded config counts from the next
        // disconnect on. While it is off the event is dropped, not kept for later.
        if (config.logDisc)
            QueueMessage(Disconnect, ("re", region), ("sr", source));
    }

    /// <summary>
    /// Has no binding token, as nothing is gained or spent. The shots, the source and the weapon's
    /// path are text made by the caller and go out as they are.
    /// </summary>
    public static void OnKilledByBoss(GamePlayMode mode, string boss, int level, int difficulty, int wave, string lastShot, string currentShot,
        string killSource, string weaponPath) =>
        QueueMessage(KilledByBoss, ("gm", mode.ToString()), ("bo", boss), ("lv", level), ("ld", difficulty), ("wa", wave), ("ls", lastShot),
            ("cs", currentShot), ("ks", killSource), ("wp", weaponPath));

    /// <summary>How far the player's clock is from UTC, until the service has confirmed it once.</summary>
    public static void OnSetUtcDif(float utcDif)
    {
        // The stored flag is the one thing that holds the message back. Until it is set, each call
        // queues another message, also while an earlier one still waits.
        if (!WKEncryptedData.GetBool(SentUtcDif))
            QueueMessage(SetUtcDif, ("d", utcDif));
    }

    public static void OnErrorMessage(string errorMessage) => QueueMessage(Error, ("em", errorMessage));

    // Events

    public static void OnEventTraderBuy(int id, int item, int quantity, string bindingToken) =>
        QueueMessage(BuyEventTrader, ("id", id), ("wi", item), ("qi", quantity), ("bt", bindingToken));

    /// <summary>
    /// Items and quantities are two arrays under "wi" and "qi", joined by position: [4, 9] with [1,
    /// 3] means one of item 4 and three of item 9. Their lengths are not compared here, so the
    /// caller must fill them together. OnEventTraderBuy uses the same two names for single numbers.
    /// </summary>
    public static void OnGachaBigEvent(string id, int gachaCount, int[] items, int[] quantities, string bindingToken) =>
        QueueMessage(UpdateProfileMessageId.Gacha, ("id", id), ("c", gachaCount), ("wi", items), ("qi", quantities), ("bt", bindingToken));

    /// <param name="typeEvent">The member of its enumeration: its name goes out.</param>
    public static void OnExchangeTicketMiniEvent(Enum typeEvent, int index, int type, string bindingToken) =>
        QueueMessage(ExchangeTicketMiniEvent, MiniEvent(typeEvent), MiniEventVersion, ("id", index), ("ty", type), ("bt", bindingToken));

    /// <summary>
    /// Sends two indexes, "id" and "it", both as given. They are both int with the token between
    /// them in the parameter list, so swapping them would still compile.
    /// </summary>
    public static void OnClaimProgressMiniEvent(Enum typeEvent, int index, string bindingToken, int tempIndex) =>
        QueueMessage(ClaimProgressMiniEvent, MiniEvent(typeEvent), MiniEventVersion, ("id", index), ("bt", bindingToken), ("it", tempIndex));

    /// <summary>
    /// The score is a plain object, so mini events may report it in different shapes; the name
    /// under "en" tells which one it belongs to.
    /// </summary>
    public static void OnScoreMiniEvent(Enum typeEvent, object data, string bindingToken) =>
        QueueMessage(ScoreMiniEvent, MiniEvent(typeEvent), MiniEventVersion, ("da", data), ("bt", bindingToken));

    public static void OnClaimQuestMiniEvent(Enum typeEvent, int index, string bindingToken) =>
        QueueMessage(ClaimQuestMiniEvent, MiniEvent(typeEvent), MiniEventVersion, ("id", index), ("bt", bindingToken));

    public static void OnClaimGrandPrizeMiniEvent(Enum typeEvent, int index, string bindingToken) =>
        QueueMessage(ClaimGrandPrizeMiniEvent, MiniEvent(typeEvent), MiniEventVersion, ("id", index), ("bt", bindingToken));

    /// <summary>
    /// The id reads claim while the method reads exchange. The trades here share their fields, so a
    /// wrong id would book the entry with another shop and look the same otherwise.
    /// </summary>
    public static void OnExchangeMiniEvent(int entry, string bindingToken) => QueueTrade(ClaimMiniEventNormal, entry, bindingToken);

    public static void OnExchangeEventBoss(int entry, string bindingToken) => QueueTrade(ClaimMiniEventBoss, entry, bindingToken);

    public static void OnBuyHunterShop(int pack, string bindingToken) => QueueTrade(BuyHunterShop, pack, bindingToken);

    public static void OnExchangeEventPvp(int entry, string bindingToken) => QueueTrade(ClaimMiniEventPvp, entry, bindingToken);

    /// <summary>
    /// The bare ClaimMiniEvent belongs to the stone event; it is not a general id for the other
    /// trades, which have their own.
    /// </summary>
    public static void OnExchangeEventStone(int pack, string bindingToken) => QueueTrade(ClaimMiniEvent, pack, bindingToken);

    public static void OnClaimEasterHoliday(int stage, string bindingToken) => QueueMessage(ClaimEasterHoliday, ("id", stage), ("bt", bindingToken));

    /// <summary>
    /// The event is the one that GAMESTATE holds at this moment, not one that the caller names. A
    /// claim for an event that has ended must be reported before eventInfo is replaced.
    /// </summary>
    public static void OnClaimEvent(int rank, string bindingToken) =>
        QueueMessage(ClaimEvent, ("en", GAMESTATE.eventInfo.id), ("rk", rank), ("bt", bindingToken));

    public static void OnExchangeLetter(int pack, int limit, string bindingToken) =>
        QueueMessage(ExchangeLetter, ("id", pack), ("li", limit), ("bt", bindingToken));

    /// <summary>
    /// The ids here and in the next method speak of a big event and of a daily quest, not of
    /// Halloween, and no event name is sent. The premium flag stays a bool, unlike the 1 or 0 of
    /// OnClaimBattlePass.
    /// </summary>
    public static void OnHalloweenPassRewardClaim(int index, bool premium, string bindingToken) =>
        QueueMessage(ClaimBigEventPass, ("id", index), ("pr", premium), ("bt", bindingToken));

    public static void OnHalloweenTaskRewardClaim(int index, string bindingToken) => QueueMessage(ClaimEventDailyQuest, ("id", index), ("bt", bindingToken));

    /// <summary>
    /// The event's name is fixed in the code instead of being read from GAMESTATE, so stages of a
    /// later event would go out under this same name unless it is changed here.
    /// </summary>
    public static void OnClaimEventMatrixStage(int stage, string bindingToken) =>
        QueueMessage(ClaimEventMatrixStage, ("en", "BEM3"), ("id", stage), ("bt", bindingToken));

    /// <summary>
    /// "en" holds GAMESTATE.version here, not the nameMiniEvent that QueueTrade sends, so this
    /// exchange cannot simply be moved over to that helper. The quantity travels with it, as one
    /// call may cover several.
    /// </summary>
    public static void OnExchangeEvent(int entry, int quantity, string bindingToken) =>
        QueueMessage(ExchangeMysticMatrix, ("en", GAMESTATE.version), ("id", entry), ("qt", quantity), ("bt", bindingToken));

    /// <summary>
    /// Adds the current mini event's name to the entry and the token. No version goes along, unlike
    /// in the messages built with MiniEventVersion, so a trade is known by the name alone.
    /// </summary>
    static void QueueTrade(UpdateProfileMessageId message, int entry, string bindingToken) =>
        QueueMessage(message, ("en", GAMESTATE.nameMiniEvent), ("id", entry), ("bt", bindingToken));

    /// <summary>
    /// A property and not a stored field, so that the version is read afresh for each message; a
    /// static field would keep the value from when the class was first used.
    /// </summary>
    static (string, object) MiniEventVersion => ("c", GAMESTATE.versionMiniEvent);

    /// <summary>
    /// Takes a plain Enum because mini events may have enumerations of their own. The member's name
    /// alone goes out, without its type: equal names in two enumerations would look the same, and
    /// renaming a member changes the message. A value with no member gives its number as text.
    /// </summary>
    static (string, object) MiniEvent(Enum type) => ("en", type.ToString());
}
