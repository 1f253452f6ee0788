/*
 * Moves the ship and skin records of an old save to their present numbers. CheckSwipShip is the
 * way in: it swaps ships 4 and 5 with their power and limit, then moves single skins of ships 5, 7
 * and 1. Ships are read and written through DecodeData and ItemManager, skins through Inventory,
 * and a flag in the save lets all this happen only once.
 */
namespace Torvane;

/// <summary>Repairs saves from the time when ships 4 and 5 and some skins had other numbers.</summary>
public static class SwipPrefShip
{
    const string Done = "FirstSwipShip";

    /// <summary>For a save that was taken over.</summary>
    /// <param name="isOld">It comes from that time. A newer one has the right numbers, and would be spoilt.</param>
    public static void CheckSwipShip(bool isOld = false)
    {
        if (!isOld || WKEncryptedData.GetInt(Done) != 0)
            return;
        // Set before the moves, so that a later call stops above. A second run would swap the
        // ships back and push the skins of ship 1 on again.
        WKEncryptedData.SetInt(Done, 1);
        SwapShips();
        if (IsOwnedShin(7, 1))
            MoveSkin((7, 1), (7, 2));

        // The skins of ship 1 have moved up by one.
        var (first, second) = (IsOwnedShin(1, 1), IsOwnedShin(1, 2));
        if (!first && !second)
            return;
        // Both flags were read before this, as skin 2 is overwritten with the old skin 1. Owning
        // only 1 ends as only 2, only 2 as only 3, and both as 2 and 3.
        SetOwnedSkin(1, 1, false);
        SetOwnedSkin(1, 2, first);
        if (second)
            SetOwnedSkin(1, 3, true);
    }

    public static bool IsOwnedShip(int shipType) => ItemManager.OwnsShip(shipType);

    public static int PowerShip(int shipType) => DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + shipType);

    public static int LimitPowerShip(int shipType) => DecodeData.Get(GAMESTATE.LIMIT_POWER2 + shipType);

    public static void SetShip(int shipType, bool owned, int power, int limitPower)
    {
        DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(shipType), owned ? 1 : 0);
        DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + shipType, power);
        DecodeData.Set(GAMESTATE.LIMIT_POWER2 + shipType, limitPower);
    }

    public static bool IsOwnedShin(int shipType, int skinIndex) => Inventory.GetUnlockShipSkin(shipType, skinIndex);

    public static void SetOwnedSkin(int shipType, int skinIndex, bool owned) =>
        Inventory.SetUnlockShipSkin($"{shipType}{skinIndex}", owned ? 1 : 0, SkinUnlockType.SwipShip, "TODO" + nameof(SwipPrefShip));

    static void SwapShips()
    {
        // Both are read before either is written, else the second write would only copy the first
        // one back.
        var (four, five) = (Read(4), Read(5));
        if (!four.Owned && !five.Owned)
            return;
        Write(4, five);
        Write(5, four);
        // four holds the state from before the swap: ship 5 has just become unowned, so its skin 1
        // follows the ship to number 4.
        if (!four.Owned && IsOwnedShin(5, 1))
            MoveSkin((5, 1), (4, 2));

        // An unowned ship reads as (false, 0, 0), so writing it also clears the power and limit
        // under the other number.
        static (bool Owned, int Power, int Limit) Read(int ship) => IsOwnedShip(ship) ? (true, PowerShip(ship), LimitPowerShip(ship)) : default;
        static void Write(int ship, (bool Owned, int Power, int Limit) from) => SetShip(ship, from.Owned, from.Power, from.Limit);
    }

    /// <summary>
    /// The source is not checked here, so callers must first make sure that it is owned.
    /// </summary>
    static void MoveSkin((int Ship, int Skin) from, (int Ship, int Skin) to)
    {
        SetOwnedSkin(from.Ship, from.Skin, false);
        SetOwnedSkin(to.Ship, to.Skin, true);
    }
}
