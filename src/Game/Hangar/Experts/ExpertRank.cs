namespace Torvane;

/// <summary>
/// What a ship has learned: each expert rank adds damage and energy, and
/// the first and the third open a slot for an expert item. All costs and
/// limits stand here, for the page, its signs and the payment alike.
/// </summary>
public static class ExpertRank
{
    const int EnergyBase = 10, EnergyUp = 5, DamageEach = 2;

    static readonly int[] stoneRequire = [10, 20, 30, 40, 50, 60], goldRequire = [20_000, 40_000, 60_000, 80_000, 100_000, 120_000],
        itemEnergy = [8, 12, 16, 20];

    /// <summary>The rank with which a slot opens.</summary>
    public static int OfSlot(int slot) => slot == 1 ? 1 : 3;

    public static bool IsOpen(int ship, int slot) => Inventory.GetUnlockRank(ship) >= OfSlot(slot);

    public static int Damage(int rank) => rank * DamageEach;

    /// <summary>How a ship rises, and what that is good for.</summary>
    public static string About => Text("txt_about_ranks", DamageEach, EnergyUp, OfSlot(1), OfSlot(2));

    public static int Energy(int rank) => EnergyBase + EnergyUp * rank;

    public static int EnergyOf(ItemExpert item) => itemEnergy[item.type];

    public static int EnergyUsed(int ship, ItemExpert except = null) =>
        Inventory.listItem.Where(item => item.shipUsing == ship && item != except).Sum(EnergyOf);

    /// <summary>The ship has learned enough for the next rank.</summary>
    public static bool IsReady(int ship) =>
        Inventory.GetUnlockRank(ship) is < SyncDataUtil.MAX_EXPERT_RANK and var rank && Inventory.GetExpExpert(ship) >= Inventory.expPoint[rank + 1];

    public static (int Stones, int Gold) Cost(int ship)
    {
        var rank = Inventory.GetUnlockRank(ship);
        return (stoneRequire[rank], goldRequire[rank]);
    }

    public static bool HasStones(int ship) => ItemManager.GetEvolveStone(ShipPrice.StoneOf(ship)) >= Cost(ship).Stones;

    public static bool CanRise(int ship) => ItemManager.OwnsShip(ship) && IsReady(ship) && HasStones(ship) && GoldInapp.CheckGold(Cost(ship).Gold);

    public static bool Rise(int ship)
    {
        if (!CanRise(ship))
            return false;
        var (stones, gold) = Cost(ship);
        ItemManager.SetEvolveStone(ShipPrice.StoneOf(ship), -stones, WKUtils.NewId_FromRandomLong(), TransactionSource.UpShip);
        GoldInapp.UpdateGold(-gold, SpendGold.RankUp);
        Inventory.SetUnlockRank(ship, 1);
        AnalysticManager.ExpertRankShip(ship, Inventory.GetUnlockRank(ship));
        WKEncryptedData.Save();
        return true;
    }

    /// <summary>The item is on no ship, and what else is fitted leaves it energy.</summary>
    public static bool CanFit(int ship, int slot, ExpertItemId id) =>
        Inventory.GetItemExpertById(id) is { shipUsing: 0 } item && IsOpen(ship, slot)
            && EnergyOf(item) <= Energy(Inventory.GetUnlockRank(ship)) - EnergyUsed(ship, Fitted(ship, slot));

    /// <summary>It can rise, or an item that lies about fits into an empty slot.</summary>
    public static bool CanImprove(int ship) => CanRise(ship)
        || ItemManager.OwnsShip(ship)
        && Enumerable.Range(1, 2)
        .Any(slot => IsOpen(ship, slot) && Fitted(ship, slot) == null && Inventory.listItem.Exists(item => CanFit(ship, slot, (ExpertItemId)item.id)));

    /// <summary>Puts an item in the place of the one that is there.</summary>
    public static bool Fit(int ship, int slot, ExpertItemId id)
    {
        if (!CanFit(ship, slot, id))
            return false;
        if (Fitted(ship, slot) is { } before)
            TakeOff((ExpertItemId)before.id);
        Place(id, ship, slot);
        return true;
    }

    /// <summary>Puts an item back where it was. Where it has grown since and needs more energy than the ship has, the player is told.</summary>
    public static void FitAgain(int ship, int slot, ExpertItemId id)
    {
        if (Inventory.GetItemExpertById(id) is { shipUsing: 0 } && !Fit(ship, slot, id) && WKExpertItemManager.expertItemInfoDic.TryGetValue(id, out var info))
            ToastManager.Show(Text("msg_item_outgrown", Text(info.itemNameLoc), ShipName(ship)));
    }

    public static void TakeOff(ExpertItemId id) => Place(id, 0, 0);

    public static ItemExpert Fitted(int ship, int slot) => Inventory.listItem.Find(item => item.shipUsing == ship && item.slotUsing == slot);

    static void Place(ExpertItemId id, int ship, int slot)
    {
        var place = Inventory.listItem.FindIndex(item => item.id == (int)id);
        var item = Inventory.listItem[place];
        (item.shipUsing, item.slotUsing) = (ship, slot);
        Inventory.EditItem(place, item, saveData: true);
    }
}
