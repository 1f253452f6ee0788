/*
 * Gives developers entries that hand out or take away expert items, experience and ranks through
 * Inventory. Ships are counted from 1 up to and including MAX_SHIP.
 */
using static Torvane.ExpertItemRarity;

namespace Torvane;

/// <summary>What developers may do with expert items and the experience of ships. Nobody is told of it.</summary>
static class TestExpertItem
{
    const int Enough = 40_000;

    /// <summary>
    /// The typed number is read at the press and held within range, then lowered by one for the
    /// list: 0 and 1 both give the first item.
    /// </summary>
    [Tests("Expert items")]
    static (string, Action)[] Tests() =>
    [
        ("Item N, mythical",
            static () =>
                Add(WKExpertItemManager.readyExpertItemInfos[Math.Clamp(WKDebugHotkey.Number, 1, WKExpertItemManager.readyExpertItemInfos.Count) - 1])),
        ("All, with EXP and ranks", UnlockAllExpertItems),
        ("None", RenewItem),
        ($"{Enough} EXP for ship N", static () => Inventory.SetExpExpert(Math.Clamp(WKDebugHotkey.Number, 1, SyncDataUtil.MAX_SHIP), Enough)),
        ("No EXP and ranks", ResetExp),
    ];

    public static void UnlockAllExpertItems()
    {
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            Inventory.SetExpExpert(ship, Enough);
            Inventory.SetUnlockRank(ship, SyncDataUtil.MAX_EXPERT_RANK);
        }
        WKExpertItemManager.readyExpertItemInfos.ForEach(Add);
    }

    /// <summary>
    /// Empties the list and saves at once; experience and ranks stay, as ResetExp sees to those.
    /// </summary>
    public static void RenewItem()
    {
        Inventory.listItem.Clear();
        Inventory.SaveData();
    }

    static void ResetExp()
    {
        for (var ship = 1; ship <= SyncDataUtil.MAX_SHIP; ship++)
        {
            Inventory.SetExpExpert(ship, 0);
            Inventory.SetUnlockRank(ship, 0);
        }
    }

    /// <summary>
    /// Whatever the item, it is handed over as mythical.
    /// </summary>
    static void Add(ExpertItemInfo item) => Inventory.AddItem(new() { id = (int)item.itemId, type = (int)Mythical }, ItemSource.NONE, hack: true);
}
