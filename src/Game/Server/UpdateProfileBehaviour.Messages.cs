/*
 * Takes static notices about currencies, chests, tickets, talents, wings, ships, drones and
 * campaign results. The bodies are empty, so a call returns at once with no state changed and no
 * other method called. Nothing is shared between the methods, so they need no order among
 * themselves. Callers still evaluate the arguments they pass.
 */
namespace Torvane;

// One method for each change that the profile service is told of. While the queue is off, none does anything.
public partial class UpdateProfileBehaviour
{
    /// <summary>Makes the current account's messages the ones that are queued.</summary>
    [StandIn]
    public static void UpdateCurrentProfile() { }

    /// <summary>
    /// The amount, the total and the earlier balance are all plain ints, so the compiler accepts
    /// them in the wrong order; named arguments at the call guard against that.
    /// </summary>
    [StandIn]
    public static void OnObtainCrystal(int amount, CollectCrystal source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) { }

    [StandIn]
    public static void OnSpendCrystal(int amount, SpendCrystal source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) { }

    /// <summary>
    /// The signature matches the crystal one except for the type of the source, so a crystal source
    /// passed here fails to compile.
    /// </summary>
    [StandIn]
    public static void OnObtainPiece(int amount, PieceSource source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) { }

    [StandIn]
    public static void OnSpendPiece(int amount, PieceSource source, int total, string actionId, string bindingToken, int before, TransactionSource sourceTrans) { }

    [StandIn]
    public static void OnObtainChest(TypeChest type, int amount, CollectChest from, int total, string bindingToken, TransactionSource source) { }

    [StandIn]
    public static void OnAddDroneTicket(int value, string bindingToken, TransactionSource source) { }

    [StandIn]
    public static void OnAddMatrixTicket(int value, string bindingToken, TransactionSource source) { }

    [StandIn]
    public static void OnAddEvolveStone(int ship, int amount, string bindingToken, TransactionSource source) { }

    /// <summary>
    /// Here the transaction source comes before the binding token, the reverse of the ticket and
    /// stone methods.
    /// </summary>
    [StandIn]
    public static void OnAddEventCoin(int value, string key, EventCoinSource source, TransactionSource sourceTrans, string bindingToken) { }

    [StandIn]
    public static void OnZarozedAddItem(int amount, int total, TransactionSource source, string bindingToken, TypeRewardAll kind) { }

    /// <summary>
    /// One method serves both gains and spends of a kind, with the change and the earlier balance
    /// as neighbouring ints.
    /// </summary>
    [StandIn]
    public static void OnObtainSpendResource(TypeRewardAll kind, int change, int before, string bindingToken, TransactionSource source) { }

    [StandIn]
    public static void OnObtainTalent(TalentID talent, int level, TalentSource source, string bindingToken) { }

    [StandIn]
    public static void OnObtainWing(int wing, int value, ItemSource source, string bindingToken) { }

    [StandIn]
    public static void OnUpgradeWing(int wing, int stars, ItemSource source, string bindingToken) { }

    [StandIn]
    public static void OnUnlockShip(int ship, ResourceType source, string bindingToken) { }

    [StandIn]
    public static void OnUnlockShipCostume(int ship, ShipCostume costume, string bindingToken) { }

    [StandIn]
    public static void OnUnlockDroneSkin(int drone, int skin, DroneUnlockType type, string bindingToken) { }

    [StandIn]
    public static void OnUpgradeDroneSkin(int drone, int skin, int power, string bindingToken) { }

    [StandIn]
    public static void OnAugmentCraft(int ship, int skin, string bindingToken) { }

    [StandIn]
    public static void OnCampaignLevelEnds(int level, int value, UpdateProfileMessageId message, string bindingToken) { }
}
