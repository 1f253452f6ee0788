/*
 * Turns calls from the game into named entries in the EventLog, with their details as pairs of key
 * and value. LogEvent, the video and reward calls and the two drone calls write such entries,
 * while the two spending totals go to Stored instead. The other methods have empty bodies, so
 * calling them records nothing. No state is held here, and no call depends on an earlier one.
 */
namespace Torvane;

/// <summary>Tells the <see cref="EventLog"/> what happens.</summary>
[StandIn]
public static partial class AnalysticManager
{
    /// <summary>
    /// Without a text the entry still has its "text" key, with null as the value.
    /// </summary>
    public static void LogEvent(string name, string text = null) => EventLog.Add(name, ("text", text));

    /// <summary>For the attribution service.</summary>
    public static void LogAttribution(string name, string key, int value) { }

    /// <summary>
    /// Showing, clicking and watching go in under separate names with the same "place" key, so the
    /// steps can be compared place by place.
    /// </summary>
    public static void VideoPopupShow(PlacementName place) => EventLog.Add("VideoPopupShow", ("place", place));
    public static void VideoPopupClick(PlacementName place) => EventLog.Add("VideoPopupClick", ("place", place));
    public static void VideoWatched(PlacementName place) => EventLog.Add("VideoWatched", ("place", place));
    public static void AdRewardFinish() => EventLog.Add("AdRewardFinish");
    public static void SetGameStateProperties(int state) { }
    public static void SetLevelProperties() { }
    public static void SendUserValues(int level) { }
    public static void Collect_Stone(int typeStone, string where) { }
    public static void CollectGold(CollectGold source, int amount, PVPType type) { }
    public static void SpendGold(SpendGold source, int amount) { }
    public static void SpendCrystal(SpendCrystal source, int amount) { }
    public static void CollectEnergy(int amount, CollectEnergy source) { }
    public static void CollectNormalChest(CollectChest source) { }
    public static void CollectEpicChest(CollectChest source) { }
    public static void CollectMythicalChest(CollectChest source) { }
    public static void CollectMilitaryChest(CollectChest source) { }
    public static void SetDayTotalPlayPropertie(int days) { }
    /// <summary>
    /// The amount is handed on as it comes; nothing is summed here.
    /// </summary>
    public static void SetTotalGoldSpend(int amount) => Stored.AddCode(GAMESTATE.TOTAL_GOLD_SPEND, amount);
    public static void SetTotalCrystalSpend(int amount) => Stored.AddCode(GAMESTATE.TOTAL_CRYSTAL_SPEND, amount);
    public static void VideoFrozenShow(int level) { }
    public static void VideoFrozenClick(int level) { }
    public static void VideoFrozenWatched(int level) { }
    public static void WelcomeBack(int days) { }
    public static void Achievement(string type, int time) { }
    public static void SessionStart() { }
    public static void UpdateShipPower(int ship, int power) { }
    public static void ShipBuyNoCash(int ship) { }
    public static void ShipBuy(int ship) { }
    /// <summary>
    /// The player's level is logged as "level". UpdateMiniShip uses the same three keys, so only
    /// the entry's name tells a purchase from an upgrade.
    /// </summary>
    public static void BuyMiniShip(int drone, ResourceType currency, int playerLevel) => EventLog.Add("BuyMiniShip", ("drone", drone), ("currency", currency), ("level", playerLevel));
    public static void UpdateMiniShip(int drone, ResourceType currency, int playerLevel) => EventLog.Add("UpdateMiniShip", ("drone", drone), ("currency", currency), ("level", playerLevel));
    public static void BuySkin(int ship, int skin) { }
    public static void Evolve_Success(int ship) { }
    public static void OwnedMatrixItem(string typeItem, string itemName) { }
}
