/*
 * Turns changes in the player's wealth into named events with key and value pairs, handed to
 * EventLog.Add. Most methods are one call with a fixed event name, while some build the name from
 * a ship or a chest type. The running totals of gold and crystals spent are kept apart in Stored,
 * so logging a spend doesn't raise them; a caller must also call the matching SetTotal method.
 * SpendCrystal and DailyTaskDone do more, as they also feed FBManager or Milestone.
 */
namespace Torvane;

// What comes in, goes out, is opened and claimed.
public static partial class AnalysticManager
{
    // Currencies
    public static void CollectGold(CollectGold source, int amount, PVPType type) =>
        EventLog.Add("Earn_Gold", ("Chanel", source), ("Value", amount), ("type", type));
    public static void SpendGold(SpendGold source, int amount) => EventLog.Add("Spend_Gold", ("Chanel", source), ("Value", amount));
    /// <summary>
    /// The source goes under the key Where, while gold and crystal spending use Chanel, so a query
    /// across currencies has to read both keys.
    /// </summary>
    public static void CollectEnergy(int amount, CollectEnergy source) => EventLog.Add("Earn_Energy", ("Where", source), ("Value", amount));
    /// <summary>
    /// The amount is sent as count and not as Value, unlike gold and energy.
    /// </summary>
    public static void CollectTicket(int count, CollectTicket where) => EventLog.Add("CollectTicket", ("count", count), ("Where", where));
    public static void Collect_Stone(int typeStone, string where) => EventLog.Add("CollectStone", ("Stone", typeStone), ("where", where));
    /// <summary>Adds to the gold spent in all.</summary>
    public static void SetTotalGoldSpend(int amount) => Stored.AddCode(GAMESTATE.TOTAL_GOLD_SPEND, amount);
    /// <summary>Adds to the crystals spent in all.</summary>
    public static void SetTotalCrystalSpend(int amount) => Stored.AddCode(GAMESTATE.TOTAL_CRYSTAL_SPEND, amount);

    /// <param name="amount">Below 0, as the wallet changes.</param>
    public static void SpendCrystal(SpendCrystal source, int amount)
    {
        // The two windows overlap: on days 8 and 9 a player with vip below 1 passes through both,
        // on day 7 only through the first, and from day 10 only through the second.
        const int FirstDays = 9, WithoutPurchase = 8;
        // Logged for every spend, before any check of days. The amount goes out with its sign, so
        // a spend of 50 gives a Value of -50.
        EventLog.Add("Spend_Crystal", ("Chanel", source), ("Value", amount));
        var days = ItemManager.GetDayTotalPlay();
        // The counter grows only inside this window. A player who leaves it with 14 spends stays
        // at 14 and never sends the event for 15.
        if (days <= FirstDays)
        {
            // Counts spends, not crystals: a spend of 5 and one of 500 each add one. The new count
            // is stored before the check below, so it is kept even when no event follows.
            var count = Prefs.GetInt(CrystalSpends) + 1;
            Prefs.SetInt(CrystalSpends, count);
            // Every count from 2 to 10 has its own event, then only each fifth one up to 40. The
            // third spend sends Spend_Crystal_3, while 1, 11 and 41 send nothing.
            if (count is >= 2 and <= 10 or 15 or 20 or 25 or 30 or 35 or 40)
                FBManager.AppsFlyerTrackEvent("Spend_Crystal_" + count);
        }
        // Does not depend on the counter above; each later spend that meets the condition calls
        // Milestone again.
        if (days >= WithoutPurchase && ItemManager.vip < 1)
            Milestone("NotInapp7Day", 1, "Spend_Crystal_NotInapp7");
    }

    // Chests
    public static void ChestOpen(TypeChest chest, int level) => EventLog.Add($"Chest_{chest.ToString().Replace("Chest", "")}_Open", ("level", level));
    /// <summary>
    /// Has a fixed name and no level, so it doesn't go through ChestOpen, which builds its name
    /// from the chest type.
    /// </summary>
    public static void ChestZarozedOpen() => EventLog.Add("Chest_Zarozed_Open");
    public static void OpenMilitaryChest(int level, int value) => EventLog.Add("chest_military_open", ("level", level), ("value", value));
    public static void CollectNormalChest(CollectChest source) => EventLog.Add("Chest_Normal_Collect", ("Where", source));
    public static void CollectEpicChest(CollectChest source) => EventLog.Add("Chest_Epic_Collect", ("Where", source));
    public static void CollectMythicalChest(CollectChest source) => EventLog.Add("Chest_Mythical_Collect", ("Where", source));
    public static void CollectMilitaryChest(CollectChest source) => EventLog.Add("Chest_Military_Collect", ("Where", source));

    // Ships and what belongs to them
    public static void ShipBuy(int ship) => EventLog.Add("Ship_Buy", ("Ship", ship));
    public static void ShipBuyNoCash(int ship) => EventLog.Add("Ship_BuyNoCash", ("Ship", ship));
    /// <summary>
    /// The ship's number is part of the event name, so each ship has its own event: ship 3 logs
    /// Ship_Upgrade_Power3.
    /// </summary>
    public static void UpdateShipPower(int ship, int power) => EventLog.Add("Ship_Upgrade_Power" + ship, ("Ship", power));
    /// <summary>
    /// Named per ship in the same way, with the skin as the value: skin 2 of ship 3 logs
    /// Ship_Skin_Buy3 with type 2.
    /// </summary>
    public static void BuySkin(int ship, int skin) => EventLog.Add("Ship_Skin_Buy" + ship, ("type", skin));
    public static void Evolve_Success(int ship) => EventLog.Add("EvolveSuccess", ("Ship", ship));
    public static void Evolve_Fusion(int stone) => EventLog.Add("EvolveFusion", ("Stone", stone));
    public static void ExpertRankShip(int ship, int expertRank) => EventLog.Add("ExpertRankShip", ("Ship", ship), ("expertRank", expertRank));
    public static void BuyMiniShip(int drone, ResourceType currency, int level) =>
        EventLog.Add("BuyMiniShip", ("type", drone), ("Currency", currency), ("level", level));
    /// <summary>
    /// Times is always 1, so each call stands for one upgrade; several upgrades at once need
    /// several calls.
    /// </summary>
    public static void UpdateMiniShip(int drone, ResourceType currency, int level) =>
        EventLog.Add("UpgradeMiniShip", ("type", drone), ("Times", 1), ("Currency", currency), ("level", level));

    // Wheels and the matrix
    public static void OwnedMatrixItem(string typeItem, string itemName) => EventLog.Add("OwnedMatrixItem", ("typeItem", typeItem), ("itemName", itemName));
    public static void OpenMatrix(string typeOpen) => EventLog.Add("OpenMatrix", ("type", typeOpen));
    public static void PopupMatrixEndgameBuy(int posShow, TypeBuyMatrix typePack) =>
        EventLog.Add("PopupMatrixEndgameBuy", ("posShow", posShow), ("typePack", typePack));
    public static void Spin(int slot) => EventLog.Add("Spin", ("Type", slot));

    // Quests, gifts and passes
    public static void DailyGift(int day) => EventLog.Add("DailyGift", ("day", day));
    public static void DoneQuest(int type) => EventLog.Add("Quest", ("quest", type));
    /// <summary>
    /// Shares its event with ClaimBattlePass. The fixed text DONE_QUEST tells the two apart, and
    /// numQuest then holds the number of the gift.
    /// </summary>
    public static void ClaimBigGift(int gift) => EventLog.Add("ClaimBattlePass", ("typeQuest", "DONE_QUEST"), ("numQuest", gift));
    public static void ClaimBattlePass(TypeBattleQuest typeQuest, int numQuest) =>
        EventLog.Add("ClaimBattlePass", ("typeQuest", typeQuest), ("numQuest", numQuest));
    public static void ClaimNewbieCarnival(int level, int day) => EventLog.Add("NewbieCarnival", ("level", level), ("day", day));
    public static void GratefulClaimSuccess(int stage, int numGift) => EventLog.Add("GratefulClaimSuccess", ("Stage", stage), ("NumGift", numGift));
    public static void WelcomeBack(int days) => EventLog.Add("WelcomeBack", ("day", days));
    public static void Achievement(string type, int time) => EventLog.Add("Achievement", ("type", type), ("duration", time));

    public static void DailyTaskDone(int task)
    {
        // Logged for every task, whichever it is, whereas the milestone below isn't told the
        // task's number.
        EventLog.Add("DailyTaskDone", ("Taskid", task));
        Milestone("AFDailyTaskDone", 2, "new_dailytask2");
    }
}
