/*
 * Draws random rewards and turns the results into TypeRewardAll values, or back into the numbers
 * under which the player's items are stored. Evolve stones and wave rewards are picked by
 * subtracting shares from a roll until it falls below 0; boosters and trial ships go through
 * Utilities.WheelRandom, and expert, S, A and B items through MatrixPieces.Draw. A draw gives
 * nothing to the player by itself: the caller passes a stone or twin power on to its Claim method.
 * Many tables are matched by position, so their order and length matter.
 */
using static Torvane.TypeRewardAll;

namespace Torvane;

// Rewards that chance picks, and which evolve stone a killed enemy drops.
public partial class ItemManager
{
    /// <summary>
    /// Turns the best ship into a row: 3 gives row 0 and 10 gives row 7. Each row adds up to 90,
    /// which leaves ten percent for GetTypeStoneDrop to hand out.
    /// </summary>
    const int FirstShipInStoneTable = 3;

    /// <summary>How likely each ship's stone drops, in percent; a row for each best ship from the third to the tenth.</summary>
    static readonly int[][] percentStone =
    [
        [19, 19, 19, 13, 10, 6, 4, 0, 0, 0],
        [17, 17, 17, 13, 10, 7, 5, 3, 1, 0],
        [16, 16, 15, 12, 10, 8, 6, 4, 2, 1],
        [14, 14, 13, 12, 11, 9, 7, 5, 3, 2],
        [13, 13, 12, 11, 11, 10, 8, 6, 4, 2],
        [13, 12, 12, 11, 10, 9, 8, 7, 5, 3],
        [12, 11, 11, 11, 10, 9, 8, 8, 6, 4],
        [12, 11, 11, 11, 10, 9, 8, 7, 6, 5],
    ];

    /// <summary>
    /// Adds up to 100, the range of the roll in GetTypeStoneRandom; keep that sum when changing a
    /// share.
    /// </summary>
    static readonly int[] stoneShares = [15, 14, 13, 12, 11, 9, 8, 7, 6, 5];

    /// <summary>
    /// Same order and length as BOOSTER_RANDOM_RATES, since the index drawn from the rates is
    /// looked up here.
    /// </summary>
    static readonly TypeRewardAll[] boosters =
        [ITEM_BOMB, ITEM_LIFE, ITEM_POWER, ITEM_SHIELD, ITEM_SLOW, ITEM_SUPER];

    /// <summary>
    /// Position plus 1 is the number that GetTwinPower and SetTwinPower take, so the order must
    /// stay. The first ten rely on consecutive enum values; the other five are named one by one.
    /// </summary>
    static readonly TypeRewardAll[] twinPowers =
    [
        .. Enumerable.Range((int)TWIN_POWER_1, 10).Select(kind => (TypeRewardAll)kind),
        TWIN_POWER_11, TWIN_POWER_12, TWIN_POWER_13, TWIN_POWER_14, TWIN_POWER_15,
    ];

    /// <summary>
    /// An item without an entry here makes GetTypeRewardExpert return the enum's zero value instead
    /// of failing.
    /// </summary>
    static readonly Dictionary<ExpertItemId, TypeRewardAll> expertRewards = new()
    {
        [ExpertItemId.Amplifier] = EXPERT_AMPLIFIER,
        [ExpertItemId.HeatSeeker] = EXPERT_HEAT_SEEKER,
        [ExpertItemId.DroneRadar] = EXPERT_DRONE_RADAR,
        [ExpertItemId.TrapDefender] = EXPERT_TRAP_DEFENDER,
        [ExpertItemId.ShieldBreaker] = EXPERT_SHIELD_BREAKER,
        [ExpertItemId.Deflector] = EXPERT_DEFLECTOR,
        [ExpertItemId.CriticalSensor] = EXPERT_CRITICAL_SENSOR,
        [ExpertItemId.FocusedBeam] = EXPERT_FOCUSED_BEAM,
        [ExpertItemId.Headhunter] = EXPERT_HEAD_HUNTER,
        [ExpertItemId.DeathRay] = EXPERT_DEATH_RAY,
        [ExpertItemId.PhoenixRise] = EXPERT_PHOENIX_RISE,
        [ExpertItemId.PowerSaver] = EXPERT_POWER_SAVER,
        [ExpertItemId.Scavenger] = EXPERT_SCAVENGER,
        [ExpertItemId.CarrierUplink] = EXPERT_CARRIER_UPLINK,
        [ExpertItemId.PowerConverter] = EXPERT_POWER_CONVERTER,
        [ExpertItemId.DefenceMatrix] = EXPERT_POINT_DEFENCE,
        [ExpertItemId.SubzeroEmitter] = EXPERT_SUBZERO_EMITTER,
        [ExpertItemId.MissileBarrage] = EXPERT_MISSILE_BARRAGE,
        [ExpertItemId.Charger] = EXPERT_CHARGER,
        [ExpertItemId.Chronoshpere] = EXPERT_CHRONO_SPHERE,
        [ExpertItemId.TorvaneCore] = EXPERT_TORVANE_CORE,
        [ExpertItemId.Bomberman] = EXPERT_BOMBERMAN,
        [ExpertItemId.PredatorCore] = EXPERT_PREDATOR_CORE,
        [ExpertItemId.ChampionSquad] = EXPERT_CHAMPION_SQUAD,
    };

    /// <summary>The rewards of a daily challenge's wave with their shares of 99; the eighth never comes.</summary>
    static readonly (int Kind, int Share)[] waveRewards =
        [(1, 1), (2, 2), (3, 3), (4, 4), (5, 5), (6, 5), (7, 13), (9, 8), (10, 9), (11, 10), (12, 10), (13, 10), (14, 19)];

    /// <summary>
    /// The nine ship rates stand for NUM_SPACE2 and the eight values after it. Only the references
    /// are readonly; the rates themselves can be changed at run time.
    /// </summary>
    public static readonly List<float> BOOSTER_RANDOM_RATES = [10, 10, 10, 10, 10, 10], TRY_SHIP_RANDOM_RATES = [10, 10, 10, 10, 10, 10, 10, 10, 10];

    public static int GetStoneLimitDropToday(int ship) => DecodeData.Get(GAMESTATE.STONE_DROP_TODAY + ship);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetStoneLimitDropToday(int ship, int value) => Stored.CountCode(GAMESTATE.STONE_DROP_TODAY + ship, value);

    public static int GetStoneSurvival() => WKEncryptedData.GetInt(GAMESTATE.STONE_SURVIVAL_TODAY);
    /// <summary>Counts one more, whatever the value; 0 begins anew.</summary>
    public static void SetStoneSurvival(int value) => Stored.CountInt(GAMESTATE.STONE_SURVIVAL_TODAY, value);

    /// <summary>
    /// The ship whose stone drops, from 1 to 10. The ship that the player flies (counted from 0) has ten percent more, unless he has had enough of
    /// its stones today: then all ships share them.
    /// </summary>
    public static int GetTypeStoneDrop(int typeShip)
    {
        const int Bonus = 10, MostInBattles = 49;
        // The counters are kept by ship number from 1, hence the + 1. Either 50 stones from
        // battles or a single count of the daily limit is enough.
        var isCapped = WKEncryptedData.GetInt(GAMESTATE.STONE_COLLECT_GAMEPLAY + (typeShip + 1)) > MostInBattles || GetStoneLimitDropToday(typeShip + 1) >= 1;
        // Needs a best ship from 3 to 10; any other number is outside the table and throws.
        var row = percentStone[GetSpaceshipMax() - FirstShipInStoneTable];
        var roll = Rand.Range(0, 100);
        for (var ship = 0; ship < row.Length; ship++)
        {
            // Fills the 90 up to 100, with 10 for the flown ship or 1 for each of the ten. With
            // best ship 3 and the first ship flown, that ship has 29, so a roll of 30 leaves 1 and
            // the second ship's 19 ends it: 2. When capped, the first ship has 20, and even ships
            // with a share of 0 get 1.
            roll -= row[ship] + (isCapped ? 1 : ship == typeShip ? Bonus : 0);
            if (roll < 0)
                return ship + 1;
        }
        // Reached when the shares add up to less than the roll needs, as with a typeShip outside 0
        // to 9 and no cap: rolls from 90 on then give ship 10.
        return row.Length;
    }

    /// <summary>
    /// Relies on ten consecutive enum values. A roll of 29 uses up 15 and 14, reaches 0 and so
    /// moves on to index 2, EVOLVE_STONE_3.
    /// </summary>
    public static TypeRewardAll GetTypeStoneRandom() => EVOLVE_STONE_1 + PickByShare(stoneShares, Rand.Range(0, 100));

    public static void ClaimStoneByType(TypeRewardAll typeStone, int value, string bindingToken, TransactionSource sourceTrans)
    {
        // Other reward types are ignored silently; within the range, the difference plus 1 is the
        // stone's number from 1 to 10.
        if (typeStone is >= EVOLVE_STONE_1 and <= EVOLVE_STONE_10)
            SetEvolveStone(typeStone - EVOLVE_STONE_1 + 1, value, bindingToken, sourceTrans);
    }

    public static TypeRewardAll GetTypeBoosterRandom() => boosters.ElementAtOrDefault(Utilities.WheelRandom(BOOSTER_RANDOM_RATES));

    /// <summary>
    /// A wheel result outside 0 to 8 becomes NONE.
    /// </summary>
    public static TypeRewardAll GetTryShipRandom() =>
        Utilities.WheelRandom(TRY_SHIP_RANDOM_RATES) is >= 0 and < 9 and var ship ? NUM_SPACE2 + ship : NONE;

    /// <summary>A twin power that the player lacks, or none.</summary>
    public static TypeRewardAll GetTypeTwinRandom()
    {
        var missing = twinPowers.Where((_, index) => GetTwinPower(index + 1) == 0).ToList();
        // With nothing missing there is no element to pick, so the empty list must be caught
        // before the draw.
        return missing.Count == 0 ? NONE : missing[Rand.Range(0, missing.Count)];
    }

    public static void ClaimTwinPowerByType(TypeRewardAll type)
    {
        // IndexOf gives -1 for NONE and other foreign types, so these change nothing.
        if (Array.IndexOf(twinPowers, type) is >= 0 and var ship)
            SetTwinPower(ship + 1, 1);
    }

    public static bool isMaxExpertItem() =>
        MatrixPieces.ItemsOf(MatrixRank.EXPERT_ITEM).All(static item => MatrixPieces.IsOwned(MatrixRank.EXPERT_ITEM, item));

    /// <summary>Tells the reward popup how many pieces the item lacks.</summary>
    public static int GetRandomExpertItemId()
    {
        var item = MatrixPieces.Draw(MatrixRank.EXPERT_ITEM);
        // A static field, overwritten by each draw: show the popup for this item before drawing
        // another.
        UIRewardAll.needMorePeace = MatrixPieces.Needed(MatrixRank.EXPERT_ITEM, item) - MatrixPieces.Owned(MatrixRank.EXPERT_ITEM, item);
        return item;
    }

    public static TypeRewardAll GetTypeRewardExpert(int itemExpertId) => expertRewards.GetValueOrDefault((ExpertItemId)itemExpertId);

    public static int GetRandomItemS() => MatrixPieces.Draw(MatrixRank.RANK_S);
    /// <summary>
    /// "and" binds tighter than "or", so 0 to 3 and 8 are accepted and the rest give NONE.
    /// </summary>
    public static TypeRewardAll GetTypeRewardItemS(int index) => index is >= 0 and < 4 or 8 ? Inventory.typeRewardItemS[index] : NONE;

    public static int GetRandomItemA() => MatrixPieces.Draw(MatrixRank.RANK_A);
    public static TypeRewardAll GetTypeRewardItemA(int index) => index is >= 0 and < 10 ? Inventory.typeRewardItemA[index] : NONE;

    public static int GetRandomItemB() => MatrixPieces.Draw(MatrixRank.RANK_B);
    public static TypeRewardAll GetTypeRewardItemB(int index) => index is >= 0 and < 11 or >= 15 and < 18 ? Inventory.typeRewardItemB[index] : NONE;

    /// <summary>
    /// The index is not the kind: a roll of 33 uses up the first seven shares and lands on index 7,
    /// which holds kind 9.
    /// </summary>
    public static int ChoseRewardWaveDaiyChalenge() => waveRewards[PickByShare([.. waveRewards.Select(reward => reward.Share)], Rand.Range(0, 99))].Kind;

    /// <param name="roll">Below the sum of all shares.</param>
    internal static int PickByShare(int[] shares, int roll)
    {
        var index = 0;
        // A share of 0 can never be picked, because it leaves the roll at 0 or above. A roll as
        // large as the sum would run past the end of the array and throw.
        while ((roll -= shares[index]) >= 0)
            index++;
        return index;
    }
}
