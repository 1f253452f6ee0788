namespace Torvane;

/// <summary>Which pickup drops, and how often. Whoever drops one asks here.</summary>
public partial class BonusController
{
    /// <summary>More power, or a ship where the weapon has all of it; -1 is neither.</summary>
    public static int GetRandomType(int typeBullet, int levelBullet)
    {
        var share = BattleMode.Current.Ships.Power;
        if (share == 100)
            return BULLET_ITEM_INDEX;
        var isFull = share == 0 || levelBullet >= PlayerController.CapOf(typeBullet + 1);
        return !isFull && Rand.Range(0, 100) < share ? BULLET_ITEM_INDEX : GetRandomShip(GetUnlockedShips(BattleMode.Current.SendsAttacks), typeBullet);
    }

    /// <summary>The kind of a ship that may drop now, or -1.</summary>
    /// <param name="listBonus">1 for each of the ships 1 to 10 that counts.</param>
    public static int GetRandomShip(List<int> listBonus, int typeBullet)
    {
        const int FirstWithMerged = 5;
        BattleMode.Current.ChooseShips(listBonus, typeBullet);
        if (!ItemManager.IsPVPRandomShip() && typeBullet >= FirstWithMerged && Battle is { ShipMergeOwned: { Count: > 0 } merged }
            && Rand.Range(0f, 100f) < GetDropRateMergeShip())
        {
            var ship = merged[Rand.Range(0, merged.Count)];
            if (ship - 1 != typeBullet)
                return ship + 2;
        }
        var drawn = new RandomBonusManager(listBonus).GetRandomShip(typeBullet + 1);
        // The second and the third ship are first met in a level of their own.
        return drawn is Empty || drawn is 2 or 3 && DecodeData.Get(GAMESTATE.LEVEL) < drawn ? Empty : drawn - 1;
    }

    /// <summary>In percent; it grows with the ship that is flown.</summary>
    public static float GetDropRateMergeShip()
    {
        var flown = PlayerController.Instance != null ? PlayerController.Instance.typeBull : 0;
        var rate = 0;
        for (var ship = 5; ship <= flown && ship < SyncDataUtil.dropMergeShip.Length; ship++)
            rate += SyncDataUtil.dropMergeShip[ship];
        return rate * (1 + 0.01f * TechManager.GetTechStat(TechID.CALL_OF_CAPTAIN));
    }

    /// <summary>A 1 for each of the ships 1 to 10 that the player can fly. The first three are everybody's.</summary>
    /// <param name="isForMatch">A ship that is only rented stays out of matches.</param>
    public static List<int> GetUnlockedShips(bool isForMatch)
    {
        const int Ships = 10, Free = 3;
        var unlocked = new List<int>(Ships);
        for (var ship = 1; ship <= Ships; ship++)
            unlocked.Add(ItemManager.isPvpFullSkill || ship <= Free ? 1 : Math.Min(1, DecodeData.Get(UpgradeWP.GetSpaceShipPrefsNew(ship))));
        if (!ItemManager.isPvpFullSkill && isForMatch && Rentmanager._is_count_time && Rentmanager.rentedShip is >= 1 and <= Ships and var rented)
            unlocked[rented - 1] = 0;
        return unlocked;
    }

    public static List<int> GetUnlockedShipIndexes()
    {
        var unlocked = GetUnlockedShips(BattleMode.Current.SendsAttacks);
        return [.. Enumerable.Range(0, unlocked.Count).Where(ship => unlocked[ship] > 0)];
    }

    /// <summary>Whether one of this kind may drop again. Asking takes the turn.</summary>
    public static bool IsDropBonusTimePass(int type, bool isStone)
    {
        var clocks = GameContext.Instance;
        ref var last = ref clocks.lastSpawBonusTime;
        if (IsShip(type))
            last = ref clocks.lastSpawShipTime;
        else if (type == SUPER_ITEM_INDEX)
            last = ref clocks.lastSpawSuperTime;
        var now = (float)Time.Real;
        if (now - last < BattleMode.Current.PauseAfter(type, isStone))
            return false;
        last = now;
        return true;
    }
}
