/*
 * Spends what a simulated player owns on one ship. Spend fuses lower kinds first, then goes
 * through a list of purchases again and again, until a whole round buys nothing; only then does it
 * fill the expert slots and the pilots' seats. Each attempt looks up its own price and level in
 * the stored state, changes that state and answers whether it did anything. Raise, BuySkin and
 * Evolve add what they take to the one count of stones that Spend answers.
 */
namespace Torvane.Tests;

/// <summary>Puts all that a player has into one ship and whatever flies with it, the strongest things first.</summary>
static class Shopper
{
    /// <summary>
    /// Skin is the one skin that BuySkin looks at; Seats bounds the pilots' numbers that are tried,
    /// not the index of a seat.
    /// </summary>
    const int Skin = 1, Seats = 3, Drones = 10;

    /// <summary>Answers how many stones of the ship it took.</summary>
    public static int Spend(int ship)
    {
        for (var kind = 1; kind < ship; kind++)
            while (Fusion.Fuse(kind, []) > 0)
                continue;
        var stones = 0;
        // The order is the priority: a success cuts the chain short and starts it again from the
        // first entry. An attempt that answers true must have changed something, or this never
        // ends.
        while (Raise(GAMESTATE.LIMIT_POWER2, SyncDataUtil.LIMIT_POWER, ShipPrice.OfLimit)
            || Raise(GAMESTATE.POWER_UP_SHIP2, SyncDataUtil.PROMOTION_POWER, ShipPrice.OfPower)
            || BuySkin() || Evolve() || ExpertRank.Rise(ship) || Talents.Learn() != null || Charge() || Pay(BestDrone()))
            continue;
        Fit(ship);
        SeatPilots();
        return stones;

        // A missing price counts as one that can't be paid. With most 5, level 4 is paid at the
        // price of level 4 and stored as 5; the next call refuses.
        bool Raise(string key, int most, Func<int, int, ShipPrice> priceOf)
        {
            var level = DecodeData.Get(key + ship);
            if (level >= most || priceOf(ship, level) is not { IsAffordable: true } price)
                return false;
            price.Pay(ShipPrice.Ware.ShipUpgrade, "");
            DecodeData.Set(key + ship, level + 1);
            stones += price.Stones;
            return true;
        }

        bool BuySkin()
        {
            if (UIUpgradeShip.CheckNotiUpgradeSkin(ship, Skin))
            {
                // The price hangs on the present power, so it is read before that is changed.
                var price = SkinPrice.OfPower(ship, Skin, ItemManager.GetPowerSkinShip(ship, Skin));
                price.Pay(ShipPrice.Ware.SkinUpgrade, "");
                stones += price.Stones;
                ItemManager.SetPowerSkinShip(ship, Skin, 1);
                return true;
            }
            if (!UIUpgradeShip.CheckNotiUnlockSkin(ship, Skin))
                return false;
            // Value throws on a missing price, so this relies on the check above.
            var unlock = SkinPrice.OfUnlock(ship, Skin).Value;
            unlock.Pay(ShipPrice.Ware.Skin, "");
            stones += unlock.Stones;
            Inventory.SetUnlockShipSkin($"{ship}{Skin}", 1, SkinUnlockType.Crystal, "");
            WKEncryptedData.SetInt("SkinActive" + ship, Skin);
            return true;
        }

        bool Evolve()
        {
            if (!UIUpgradeShip.CanEvolve(ship))
                return false;
            var evolves = ItemManager.GetShipUnlockEvolve(ship);
            // One row of MostEvolves entries for each ship: the first evolution of ship 3 is at 2
            // * MostEvolves.
            var need = ItemManager.stone_require[(ship - 1) * UIUpgradeShip.MostEvolves + evolves];
            ItemManager.SetEvolveStone(ship, -need, "", TransactionSource.EvolveShip);
            ItemManager.SetShipUnlockEvolve(ship, evolves + 1);
            stones += need;
            return true;
        }

        // Any stops at the first rarity that improves, so a call makes one improvement at most.
        bool Charge() => Enum.GetValues<BattleGearRarity>().Any(rarity => BattleGearManager.Improve(ship - 1, BattleGearType.DMG, rarity));
    }

    /// <summary>The highest that he has, or the next one.</summary>
    static (int Drone, DronePrice Price, bool IsNew)? BestDrone()
    {
        // Zero if he has none, which makes drone 1 the next one.
        var best = Enumerable.Range(1, Drones).LastOrDefault(static drone => ItemManager.GetMiniShip(drone) == 1);
        if (best < Drones && UIMiniShip.CanUnlock(best + 1) && DronePrice.OfUnlock(best + 1) is { IsAffordable: true } unlock)
            return (best + 1, unlock, true);
        return best > 0 && UIMiniShip.CanUpgrade(best) && DronePrice.OfPower(best, ItemManager.GetPowerMiniShip(best)) is { IsAffordable: true } price
            ? (best, price, false)
            : null;
    }

    static bool Pay((int Drone, DronePrice Price, bool IsNew)? wish)
    {
        if (wish is not { } drone)
            return false;
        drone.Price.Pay(SpendGold.UpgradeMiniShip, TransactionSource.Drone, "");
        if (drone.IsNew)
            ItemManager.SetMiniShip(drone.Drone);
        else
            ItemManager.SetPowerMiniShip(drone.Drone, 0);
        return true;
    }

    static void Fit(int ship)
    {
        // The list is copied, so that fitting an item may change the inventory. True sorts above
        // false, which puts the amplifier first, then the higher types.
        for (var slot = 1; slot <= 2; slot++)
            if (ExpertRank.IsOpen(ship, slot) && ExpertRank.Fitted(ship, slot) == null)
                foreach (var item in Inventory.listItem.OrderByDescending(static item => (item.id == (int)ExpertItemId.Amplifier, item.type)).ToList())
                    if (ExpertRank.Fit(ship, slot, (ExpertItemId)item.id))
                        break;
    }

    static void SeatPilots()
    {
        if (ItemManager.PlayerLevel < UIPilotForce.FromLevel)
            return;
        var seat = PilotManager.Captain;
        // Seats are filled from the captain's downwards; a pilot who is not unlocked leaves the
        // seat to the next.
        for (var pilot = 1; pilot <= Seats && seat >= 0; pilot++)
            if (PilotManager.GetPilotUnlock(pilot) == 1 && PilotManager.IsOpen(seat))
                PilotManager.Seat(seat--, pilot);
    }
}
