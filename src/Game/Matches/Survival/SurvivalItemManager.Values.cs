namespace Torvane;

// Which ship, how much gold. The masters only get what they own.
public sealed partial class SurvivalItemManager
{
    const int Kinds = 10, FirstCrystalWave = 11, CrystalsOfDay = 10, MostGold = 1000;

    /// <summary>Percents for ships 1 to 10, from a wave on; each win of the day puts all of them off by two waves.</summary>
    static readonly (int Wave, int[] Shares)[] shipShares =
    [
        (int.MinValue, [15, 15, 15, 15, 15, 15, 4, 3, 2, 1]), (1, [0, 0, 0, 24, 24, 23, 23, 3, 2, 1]),
        (2, [13, 13, 13, 13, 13, 13, 13, 4, 3, 2]), (4, [0, 0, 0, 0, 25, 24, 23, 23, 3, 2]),
        (5, [12, 12, 12, 12, 12, 12, 10, 10, 5, 3]), (9, [0, 0, 0, 0, 0, 25, 24, 24, 24, 3]),
        (10, [11, 11, 11, 11, 11, 11, 10, 10, 10, 4]), (15, [0, 0, 0, 0, 0, 0, 25, 25, 25, 25]),
        (16, [10, 10, 10, 10, 10, 10, 10, 10, 10, 10]),
    ];

    /// <summary>The waves from which skins of each ship become likelier.</summary>
    static readonly int[] skinsFrom = [0, 1, 1, 2, 3, 4, 5, 6, 9, 15];

    /// <summary>How many kinds of drones there are, by wave.</summary>
    static readonly int[] drones = [3, 3, 3, 4, 5, 6, 7, 8, 8, 9, 9, 9, 10];

    static int ShipInUse => PlayerController.Instance is { } gun ? gun.typeBull + 1 : 1;

    public static int GetRandomGold(int wave) => Math.Min((wave + 1) / 5 * 100 + 100, MostGold);

    SurvivalItemInfo Fill(SurvivalItemInfo item, int wave)
    {
        item.value = item.type switch
        {
            SurvivalItem.Super => GetSuperWing(),
            SurvivalItem.Ship => GetRandomShipOrSkin(wave),
            SurvivalItem.OnlyShip => GetRandomShip(wave),
            SurvivalItem.Drone or SurvivalItem.DroneSkin1 => Rand.Range(1, drones[Math.Min(wave, drones.Length - 1)] + 1),
            SurvivalItem.Trap => Rand.Range(1, Kinds + 1),
            SurvivalItem.GoldRightGroup => GetRandomGold(wave),
            SurvivalItem.Crystal => wave >= FirstCrystalWave && ItemManager.GetCrystalDropSurvival() < CrystalsOfDay ? 1 : 0,
            SurvivalItem.Evolve => GetEvolve(),
            SurvivalItem.Card => GetRandomCard(),
            SurvivalItem.Stone => ItemManager.GetTypeStoneRandom() - TypeRewardAll.EVOLVE_STONE_1 + 1,
            _ => 1,
        };
        if (item.type == SurvivalItem.Ship && item.value > Kinds)
            item.type = SurvivalItem.Skin;
        var hasDrone = !IsMaster || DecodeData.Get("MiniShipDC" + item.value) != 0;
        // What there is none of is gold, and mostly a little.
        if (item.type == SurvivalItem.Evolve && item.value == 0
            || IsMaster && item.type == SurvivalItem.DroneSkin1 && ItemManager.GetDroneSkin(item.value, 1) == 0 && !hasDrone)
            (item.type, item.value) = (SurvivalItem.GoldRightGroup, GetRandomGold(wave));
        else if (IsMaster && item.type == SurvivalItem.DroneSkin1 && ItemManager.GetDroneSkin(item.value, 1) == 0)
            item.type = SurvivalItem.Drone;
        else if (item.value == 0 || item.type == SurvivalItem.GoldLeftGroup || item.type == SurvivalItem.Drone && !hasDrone)
            (item.type, item.value) = (SurvivalItem.GoldLeftGroup, GetRandomGold(wave) / 10);
        return item;
    }

    static int GetSuperWing()
    {
        int[] wings = [.. Enumerable.Range(1, Kinds).Where(static wing => !IsMaster || DecodeData.Get("SuperWing" + wing) == 1)];
        return wings.Length == 0 ? 0 : wings[Rand.Range(0, wings.Length)];
    }

    /// <summary>The masters climb to what their ship has reached, one level at a time.</summary>
    static int GetEvolve()
    {
        if (!IsMaster)
            return Rand.Range(1, 4);
        var next = ItemManager.evolveLevel[ShipInUse - 1] + 1;
        return next <= Math.Min(3, DecodeData.Get("EShip" + ShipInUse)) ? next : 0;
    }

    internal static int[] GetRandomShipConfig(int wave) =>
        shipShares.Last(share => share.Wave == int.MinValue || wave - 2 * WKEncryptedData.GetInt("wonSurvival") >= share.Wave).Shares;

    /// <summary>0 where there is none for a master.</summary>
    int GetRandomShip(int wave)
    {
        if (IsMaster)
        {
            nextShipMaster = Math.Min(nextShipMaster + 1, Kinds + 1);
            if (nextShipMaster <= Kinds && ItemManager.OwnsShip(nextShipMaster))
                return nextShipMaster;
            var last = Rand.Range(8, Kinds + 1);
            return ItemManager.OwnsShip(last) && last != ShipInUse ? last : 0;
        }
        var shares = GetRandomShipConfig(wave);
        var roll = Rand.Range(0, shares.Sum());
        return 1 + Array.FindIndex(shares, share => (roll -= share) < 0);
    }

    /// <summary>A ship's number, or with a skin's behind it.</summary>
    int GetRandomShipOrSkin(int wave)
    {
        var ship = !IsMaster ? GetRandomShip(wave) : ShipInUse < Kinds ? ShipInUse + Rand.Range(0, 2) : Rand.Range(8, Kinds + 1);
        // The harder it is for the player, the later the best ships have skins.
        var harder = GetDifficultSurvival() / ship switch { 7 => 3, 8 => 2, 9 or 10 => 1, _ => int.MaxValue };
        var x = Math.Clamp(wave - skinsFrom[ship - 1] - harder, 0, 20);
        float[] shares = IsMaster ? [30 - 1.5f * x, 30 + x / 2f, 20 + x / 2f, 20 + x / 2f] : [60 - 3 * x, 20 + x / 2f, 10 + x, 10 + 1.5f * x];
        var roll = Rand.Value * shares.Sum();
        var skin = Math.Max(0, Array.FindIndex(shares, share => (roll -= share) < 0));
        if (skin == 3)
            skin += Rand.Range(0, 2);
        if (skin == 0)
            return IsMaster ? GetRandomShip(wave) : ship;
        while (IsMaster && skin > 0 && (DecodeData.Get($"SkinDC{ship}{skin}") == 0 || ItemManager.GetSpaceshipSkinIndex(ship) == skin))
            skin--;
        return skin == 0 ? 0 : ship * 10 + skin;
    }
}
