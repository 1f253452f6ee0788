/*
 * Writes a rich but uneven save for the round tests to play on. Furnish goes through ships,
 * drones, wings, pilots, items and tech in turn and takes many amounts from the running number by
 * a remainder, so neighbours differ and the next run writes the same save again. FurnishGolden and
 * FillPurses do their share for it, and FillPurses also serves alone as what is bought in the
 * shop. What the tests record rests on these numbers, so a change here shows there.
 */
namespace Torvane.Tests;

public sealed partial class RoundTests
{
    const int Level = 150, Much = 5_000_000;

    /// <summary>
    /// Full keys, which FillPurses fills and the shop test empties first.
    /// </summary>
    static readonly string[] money = [GAMESTATE.GOLD, GAMESTATE.CRYSTAl, GAMESTATE.PIECE, GAMESTATE.TICKET, GAMESTATE.OVERLOAD_BALL];

    /// <summary>Each ship, drone and pilot is at another point of its way, and some are not his.</summary>
    static void Furnish()
    {
        // The entry at ship - 1 belongs to that ship, so ship 4 has power 24 and limit 7. The
        // loops end with powers and drones; limits must not be shorter than powers, or its index
        // runs out of range.
        int[] powers = [0, 9, 14, 24, 29, 30, 39, 19, 30, 38, 4, 7, 40], limits = [0, 3, 5, 7, 9, 10, 4, 8, 6, 9, 1, 2, 3], drones = [0, 4, 9, 10, 11, 14, 10, 15, 1, 3];
        Videos.UseUp(); // else one is offered to whoever lacks gold
        FillPurses();
        for (var ship = 1; ship <= powers.Length; ship++)
        {
            if (ship is not (6 or 9)) // for gold, and for crystals
                DecodeData.Set(UpgradeWP.GetSpaceShipPrefsNew(ship), 1);
            ItemManager.AddNumSpaceShip(ship, ship % 3);
            DecodeData.Set(GAMESTATE.POWER_UP_SHIP2 + ship, powers[ship - 1]);
            DecodeData.Set(GAMESTATE.LIMIT_POWER2 + ship, limits[ship - 1]);
            DecodeData.Set(GAMESTATE.EVOLVE_STONE + ship, 700 + ship);
            ItemManager.SetShipUnlockEvolve(ship, ship % 4);
            // Ship 9 has power 30 like ship 6, but gets the 1 whatever PROMOTION_POWER is.
            NewbieEventManager.SetPromotionShip(ship, 0, powers[ship - 1] > SyncDataUtil.PROMOTION_POWER || ship == 9 ? 1 : 0);
            // Odd ships get skins 2, 4 and 6, even ones 1, 3, 5 and 7, so no ship is given two
            // neighbouring skins.
            for (var skin = ship % 2 + 1; skin <= 7; skin += 2)
            {
                Inventory.SetUnlockShipSkin($"{ship}{skin}", 1, SkinUnlockType.Gold, "");
                DecodeData.Set($"{GAMESTATE.POWER_SKIN_SHIP}{ship}{skin}", (ship + 3 * skin) % 14);
            }
            // Ships 1, 4, 7, 10 and 13 wear the lowest skin the loop above gave them: 2 for an odd
            // ship, 1 for an even one.
            if (ship % 3 == 1)
                ItemManager.SetSkinActive(ship, ship % 2 + 1);
            DecodeData.Set(GAMESTATE.EXPERT_RANK_SHIP + ship, ship % 5);
            Inventory.SetExpExpert(ship, 4000 * ship);
            foreach (var gear in Enum.GetValues<BattleGearType>())
            {
                // Gear keys count ships from zero. The remainder keeps the level between 0 and
                // MAX_LEVEL, both included.
                WKEncryptedData.SetInt($"BAGELEVEL__{ship - 1}_{(int)gear}_", (5 * ship + (int)gear) % (BattleGearConfig.MAX_LEVEL + 1));
                foreach (var rarity in Enum.GetValues<BattleGearRarity>())
                    BattleGearManager.AddItems(ship - 1, gear, rarity, 30 * ship, "", TransactionSource.None);
            }
        }
        for (var drone = 1; drone <= drones.Length; drone++)
        {
            ItemManager.SetMiniShip(drone);
            DecodeData.Set(GAMESTATE.POWER_MINI_SHIP + drone, drones[drone - 1]);
            // Drone 7 has the same 10 as drone 4, yet gets the 1 without regard to the threshold.
            NewbieEventManager.SetPromotionDrone(drone, 0, drones[drone - 1] > SyncDataUtil.PROMOTION_SKIN_POWER || drone == 7 ? 1 : 0);
            for (var skin = 1; skin <= 5; skin += 2)
                ItemManager.SetDroneSkin(drone, skin, 1, DroneUnlockType.NONE, "");
        }
        for (var wing = 3; wing < 30; wing += 10)
            ItemManager.SetSuperWing(wing, 1, ItemSource.Compensation, "");
        // Pilots 1, 4, 7, 10 and so on. The Pilots page seats 4, 7 and 10, so another step must
        // still unlock those.
        for (var pilot = 1; pilot <= SyncDataUtil.MAX_PILOT; pilot += 3)
        {
            PilotManager.SetPilotUnlock(pilot, 1, PilotSource.NONE, "");
            PilotManager.SetPilotEXP(pilot, 40 * pilot, "");
        }
        PilotManager.SetPilotUsing(4);
        PilotManager.SetItemRecharge(3);
        ItemManager.SetTalentLevel(TalentID.DAMAGE, Talents.TopOf(TalentID.DAMAGE), TalentSource.NONE, "");
        for (var item = 1; item <= 20; item += 3)
            Inventory.AddItem(new() { id = item, name = "", type = item % 4 }, ItemSource.Compensation);
        WKEncryptedData.SetInt(GAMESTATE.TECH_POINTS, Level);
        WKEncryptedData.SetInt(GAMESTATE.TECH_UNLOCK + 0, 1);
        DecodeData.Set(GAMESTATE.Energy_Time, Level);
        foreach (var node in TechManager.CHILD_NODES) // each lacks one step
        {
            WKEncryptedData.SetInt(GAMESTATE.TECH_ACTIVE + node.ID, 1);
            WKEncryptedData.SetInt($"{GAMESTATE.TECH_UPGRADE_AVAILABLE}{(int)node.TechId}{node.OrderId}", 1);
        }
        for (var item = 0; item < 20; item++)
            for (var rank = 0; rank < 2; rank++)
                DecodeData.Set($"{GAMESTATE.MATRIX_VALUE_ITEM}{rank}{item}", 3 + item);
        FurnishGolden();
        for (var costume = 1; costume <= 5; costume += 2)
            ItemManager.SetShipCostume(1, costume, 1);
        // Last, so that it runs on the finished hangar.
        ItemManager.UpdateCP();
    }

    /// <summary>One lacks nothing, one has parts to merge, one is golden already.</summary>
    static void FurnishGolden()
    {
        const TypeZarozedShip Golden = TypeZarozedShip.GOLDEN;
        ZarozedManager.SetZarozedChest(Golden, 3, TransactionSource.None, "");
        ZarozedManager.SetZarozedKey(2, TransactionSource.None, "");
        ZarozedManager.SetZarozedKeyPiece(35, TransactionSource.None, "");
        for (var part = 0; part < ZarozedManager.totalPart[0]; part++)
            ZarozedManager.SetZarozedPart(0, part, 1, TransactionSource.None, "", Golden);
        // Ships count from zero here. These three of part 2 on ship 1 are what MergeParts lays in
        // later.
        ZarozedManager.SetZarozedPart(1, 2, 3, TransactionSource.None, "", Golden);
        ZarozedManager.SetZarozedShipLv(3, 1, Golden);
        for (var part = 0; part < 4; part++)
            for (var time = 0; time < 2; time++)
                UIAugment.AddPart(14, 4, part, 3, "", TransactionSource.None);
    }

    static void FillPurses()
    {
        foreach (var purse in money)
            DecodeData.Set(purse, Much);
    }
}
