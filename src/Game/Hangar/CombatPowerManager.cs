/*
 * Adds up a player's power from ships, talents, drones, wing, evolution, expert items, pilot and
 * technology. CalculateTotalCP makes the list of ship figures once and draws three terms from it:
 * the first ship, the best one, and a tenth of them all. The narrower sums leave some terms out,
 * and all three cut the result down to hundreds. No result is kept, so each call reads the
 * player's state again. Ships and drones count from 0 here but from 1 in ItemManager, hence the
 * many + 1.
 */
namespace Torvane;

/// <summary>
/// Sums up how strong a player is: 0 for nothing, millions for everything. All games must come to the same figure for the same outfit, so it is reckoned in
/// single floats, and in the order written.
/// </summary>
public sealed partial class CombatPowerManager
{
    public const int DEFAULL_CP = 10000;    // of a ship that the player does not have
    const int MAX_CARD = SyncDataUtil.MAX_TALENT, DRONE_POWER = 15, MAX_EXPERT_ITEM = 24, DroneSkins = 6;
    const int techLevelCP = 2000, pilotCP = 100000;

    /// <summary>
    /// The ship and drone tables are indexed from 0 and need an entry for each number in use. The
    /// wing table starts with wing 2; its computed part rises by 5000 from 30000 and reaches the
    /// cap of 120000 at wing 23.
    /// </summary>
    static readonly int[]
        unlockedShipCPs = [10000, 15000, 15000, 20000, 30000, 40000, 50000, 70000, 100000, 130000, 150000, 150000, 150000, 150000, 150000],
        unlockedMiniCPs = [2000, 4000, 6000, 8000, 10000, 12000, 14000, 16000, 18000, 20000, 30000, 30000, 30000, 30000, 30000],
        CPMatrixPiece = [200, 200, 200, 200, 133, 133, 100, 80, 80, 57, 57, 57, 57, 57, 57],
        wingCP = [10000, 15000, 20000, .. Enumerable.Range(0, 28).Select(static wing => Math.Min(30000 + 5000 * wing, 120000))];

    // Percent of the ship's worth that a skin adds, by ship.
    static readonly float[]
        skins1 = [60, 50, 50, 50, 40, 30, 25, 20, 15, 15, 15, 15, 15, 15, 15],
        skins2 = [100, 100, 100, 100, 70, 60, 50, 40, 30, 25, 25, 25, 25, 25, 25],
        skins3 = [200, .. skins2[1..]];

    // By level.
    static readonly float[]
        cardLevelCP = [0, 1700, 3400, 5000, 6700, 8400, 10000, 11700, 13400, 15000, 16700, 18400, 20000],
        damageCardLevelCP = [0, 3300, 6600, 10000, 13300, 16600, 20000, 23300, 26600, 30000, 33300, 36600, 40000],
        powerCardLevelCP = [0, 40000, 60000, 80000, 100000],
        expertCP = [0, 3000, 5000, 7000, 10000],
        evolveCP = [0, 0.15f, 0.35f, 0.5f];

    public static int MAX_SHIP => SyncDataUtil.MAX_SHIP;

    public int CalculateTotalCP()
    {
        if (WKEncryptedData.HasKey("CheatCP"))
            return WKEncryptedData.GetInt("CheatCP");
        var ships = CalculateAllShipCP();
        return Rounded(ships[0] + GetMaxShipCP(ships) + SumAverageAllCP(ships)
            + TotalAllTalentCP() + SumAverageAllMiniCP(CalculateAllMiniShipCP()) + GetWingCP()
            + GetEvolveCP() + GetExpertCP() + TotalPilotCP() + GetTechCP());
    }

    /// <summary>The first ship alone, with what helps every ship.</summary>
    public int CalculateStartCP() =>
        Rounded(CalculateAllShipCP()[0] + TotalAllTalentCP() + SumAverageAllMiniCP(CalculateAllMiniShipCP()) + GetWingCP() + GetEvolveCP());

    /// <param name="ship">From 0.</param>
    public int CalculateShipCP(int ship) =>
        Rounded(CalculateAllShipCP()[ship] + TotalAllTalentCP() + SumAverageAllMiniCP(CalculateAllMiniShipCP()) + GetWingCP());

    /// <param name="skins">For each of its seven skins, whether the player has it.</param>
    public float CalculateShipCP(int ship, ReadOnlySpan<int> skins)
    {
        var number = ship + 1;
        var basic = unlockedShipCPs[ship];
        // Percentages for skins, upgrades and unlock rank are taken of this worth, while twin
        // power and gear below go by the basic figure alone.
        var worth = GetWorth(ship, skins);
        var bestSkin = 0f;
        for (var skin = 1; skin <= skins.Length; skin++)
        {
            if (skins[skin - 1] == 0)
                continue;
            var share = (skin switch { 1 => skins1, 2 => skins2, _ => skins3 })[ship];
            // Skins do not add up; the best one counts. The first ship with skin 1 and no pieces
            // is worth 20000, and a share of 60 gives 6000, plus 600 for each point of skin power.
            bestSkin = Math.Max(bestSkin, worth * 0.5f * share / 100 + ItemManager.GetPowerSkinShip(number, skin) * 0.05f * (share * worth / 100));
        }
        // For a worth of 20000, each power step adds 1000 and each limit step 1400.
        var power = GetMaxUpgradePower(ship) * worth * 0.05f + GetMaxUpgradeLimit(ship) * worth * 0.07f + worth + bestSkin;
        power += Inventory.GetUnlockRank(number) * 0.02f * worth;
        if (ItemManager.GetTwinPower(number) == 1)
            power += (int)(basic * 0.1f);
        // Each gear's part is cut to a whole number before it is added; casting the sum instead
        // could change the figure.
        foreach (var gear in Enum.GetValues<BattleGearType>())
            power += (int)(basic * 0.05f * BattleGearManager.GetLevel(ship, gear));
        return power;
    }

    public List<float> CalculateAllShipCP()
    {
        var ships = new List<float>(MAX_SHIP);
        // One buffer serves all ships, and each pass overwrites every place. GetWorth reads the
        // seventh, so it must be at least that long.
        Span<int> skins = stackalloc int[SyncDataUtil.MAX_SKIN_SHIP_NEW];
        for (var ship = 0; ship < MAX_SHIP; ship++)
        {
            for (var skin = 1; skin <= skins.Length; skin++)
                skins[skin - 1] = DecodeData.Get($"{GAMESTATE.SKIN}{ship + 1}{skin}");
            // A ship not owned still counts 10000, and so adds 1000 to the tenth of the sum; a
            // drone not owned counts 0.
            ships.Add(ItemManager.OwnsShip(ship + 1) ? CalculateShipCP(ship, skins) : DEFAULL_CP);
        }
        return ships;
    }

    public List<float> CalculateAllMiniShipCP() =>
        [.. Enumerable.Range(0, SyncDataUtil.MAX_DRONE).Select(drone => ItemManager.GetMiniShip(drone + 1) == 1 ? CalculateMiniShipCP(drone) : 0)];

    /// <param name="drone">From 0.</param>
    public float CalculateMiniShipCP(int drone)
    {
        // The first drone, at 2000, gains 600 from a skin without power and 200 for each upgrade:
        // 3600 after five.
        var (basic, bestSkin) = (unlockedMiniCPs[drone], 0f);
        for (var skin = 1; skin <= DroneSkins; skin++)
            if (ItemManager.GetDroneSkin(drone + 1, skin) != 0)
                bestSkin = Math.Max(bestSkin, basic * 0.3f + basic * ItemManager.GetDroneSkinPower(drone + 1, skin) * 0.07f);
        return bestSkin + basic + basic * GetMaxUpgradeMini(drone) * 0.1f;
    }

    public List<float> CalculateAllTalentCP() => [.. Enumerable.Range(0, MAX_CARD).Select(static talent => OfTalent((TalentID)talent))];

    public float TotalAllTalentCP() => Sum(CalculateAllTalentCP());

    /// <summary>
    /// Max throws on an empty list, so at least one ship must be in it.
    /// </summary>
    public float GetMaxShipCP(List<float> ships) => Math.Max(0, ships.Max());

    /// <summary>
    /// The divisor is fixed at ten, however many ships there are.
    /// </summary>
    public float SumAverageAllCP(List<float> ships) => Sum(ships) / 10;

    public float SumAverageAllMiniCP(List<float> drones) => Sum(drones);

    /// <summary>Only the best wing counts.</summary>
    public float GetWingCP()
    {
        // Going down from the highest number, the first wing owned decides.
        for (var wing = SyncDataUtil.MAX_WING; wing >= 2; wing--)
            if (ItemManager.GetSuperWing(wing) == 1)
                return wingCP[wing - 2];
        return 0;
    }

    /// <summary>
    /// An evolution level outside the table adds 0 instead of throwing. Level 3 of the first ship
    /// adds 5000.
    /// </summary>
    public int GetEvolveCP() =>
        Enumerable.Range(0, MAX_SHIP).Sum(static ship => (int)(unlockedShipCPs[ship] * evolveCP.ElementAtOrDefault(ItemManager.GetShipUnlockEvolve(ship + 1))));

    /// <summary>
    /// The + 1 moves -1 to the entry for nothing: -1 counts 0, 0 counts 3000, and 3 or more count
    /// 10000.
    /// </summary>
    public float GetExpertCP() =>
        Sum(WKExpertItemManager.readyExpertItemInfos.Take(MAX_EXPERT_ITEM).Select(static item => expertCP[Math.Clamp(Inventory.GetTypeItemOwned(item.itemId)
            + 1,
            0, expertCP.Length - 1)]));

    /// <summary>Only the best pilot counts.</summary>
    public float TotalPilotCP() => PilotManager.GetHighestPilotLevel() is > 0 and var level ? (int)(pilotCP * 0.1f) + (int)(pilotCP * 0.045f * level) : 0;

    public float GetTechCP() => techLevelCP * TechManager.GetStepsDone();

    /// <summary>
    /// Steps beyond the limit count as the limit, here and in the two methods below.
    /// </summary>
    public int GetMaxUpgradePower(int ship) => Math.Min(DecodeData.Get(GAMESTATE.POWER_UP_SHIP2 + (ship + 1)), SyncDataUtil.POWER);

    public int GetMaxUpgradeLimit(int ship) => Math.Min(DecodeData.Get(GAMESTATE.LIMIT_POWER2 + (ship + 1)), SyncDataUtil.LIMIT_POWER);

    public int GetMaxUpgradeMini(int drone) => Math.Min(ItemManager.GetPowerMiniShip(drone + 1), DRONE_POWER);

    /// <summary>What a ship is worth with the best of its skins. Without a late one, matrix pieces count too.</summary>
    static int GetWorth(int ship, ReadOnlySpan<int> skins)
    {
        // The highest of skins 2 to 6 decides and leaves the pieces out; only without them are
        // skin 1, then skin 7, and the pieces looked at. The first ship with skin 1 and 50 pieces
        // comes to 10000 + 10000 + 200 * 50 = 30000.
        var basic = unlockedShipCPs[ship];
        for (var skin = 6; skin >= 2; skin--)
            if (skins[skin - 1] != 0)
                return basic + skin switch { 6 => 40000, 5 => 35000, 4 => 30000, _ => 20000 };
        return basic + (skins[0] != 0 ? 10000 : skins[6] != 0 ? 40000 : 0) + CPMatrixPiece[ship] * Inventory.GetTotalSkinPiece(ship + 1);
    }

    static float OfTalent(TalentID talent)
    {
        var byLevel = talent switch { TalentID.DAMAGE => damageCardLevelCP, TalentID.POWER_UP => powerCardLevelCP, _ => cardLevelCP };
        // Levels past the end of a table count as its last entry: POWER_UP stops at level 4 with
        // 100000, the others at level 12.
        return byLevel[Math.Clamp(ItemManager.GetTalentLevel(talent), 0, byLevel.Length - 1)];
    }

    /// <summary>One after another; the sum of the library may add several at once.</summary>
    static float Sum(IEnumerable<float> values) => values.Aggregate(0f, static (sum, value) => sum + value);

    /// <summary>
    /// Cuts toward zero and does not round to the nearest: 123456 becomes 123400.
    /// </summary>
    static int Rounded(float power) => (int)(power / 100) * 100;
}
