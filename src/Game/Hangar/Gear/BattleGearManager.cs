using static Torvane.BattleGearConfig;

namespace Torvane;

/// <summary>
/// The gear of the ships, which are counted from 0. Each has a weapon and a cloak of 30 levels. Parts and gold charge a level, and one more part leads to
/// the next: of the next rarity after each fifth one.
/// </summary>
public static class BattleGearManager
{
    const string Target = "BattleGearTargetShip";

    /// <summary>What one press pays.</summary>
    /// <param name="Points">That it charges; 0 for a step to the next level.</param>
    public readonly record struct Step(int Parts, int Points, int Gold);

    /// <summary>The signs ask for hundreds of values each second.</summary>
    static readonly Dictionary<(string, int, BattleGearType, BattleGearRarity?), string> keys = [];

    static BattleGearConfig Config => BattleGearConfig.instance;

    /// <summary>"BAGEITEM__3_1_2": the epic parts for the cloak of ship 3.</summary>
    internal static string Key(string what, int ship, BattleGearType type, BattleGearRarity? rarity = null) =>
        keys.TryGetValue((what, ship, type, rarity), out var key) ? key : keys[(what, ship, type, rarity)] = $"BAGE{what}__{ship}_{(int)type}_{(int?)rarity}";

    public static int GetItems(int ship, BattleGearType type, BattleGearRarity rarity) => WKEncryptedData.GetInt(Key("ITEM", ship, type, rarity));

    public static void AddItems(int ship, BattleGearType type, BattleGearRarity rarity, int amount, string bindingToken, TransactionSource source)
    {
        Stored.AddInt(Key("ITEM", ship, type, rarity), amount);
        if (amount > 0)
            SetNotiNewItem(ship, type, rarity, true);
        UpdateProfileBehaviour.OnBattleGearAddItems(ship, (int)type, (int)rarity, amount, bindingToken, source);
    }

    [Tests("Gear")]
    static (string, Action)[] Tests() =>
    [
        ("10 parts of each kind for ship N", static () =>
        {
            foreach (var type in Enum.GetValues<BattleGearType>())
                foreach (var rarity in Enum.GetValues<BattleGearRarity>())
                    AddItems(Math.Clamp(WKDebugHotkey.Number, 1, SyncDataUtil.MAX_SHIP), type, rarity, 10, "Cheat", TransactionSource.None);
        }),
    ];

    /// <summary>Parts came that the player has not looked at.</summary>
    public static bool GetNotiNewItem(int ship, BattleGearType type, BattleGearRarity rarity) => WKEncryptedData.GetInt(Key("NOTI", ship, type, rarity)) != 0;

    public static void SetNotiNewItem(int ship, BattleGearType type, BattleGearRarity rarity, bool value) =>
        WKEncryptedData.SetInt(Key("NOTI", ship, type, rarity), value ? 1 : 0);

    /// <summary>The level that counts: on a trial flight the highest, in a tournament of clans none.</summary>
    public static int GetLevel(int ship, BattleGearType type)
    {
        var battle = GameManager.Instance.OrNull();
        if (battle != null && ItemManager.shipTryNow >= 1 && ShipConfig.instance is { tryMax: >= 1, tryMaxBG: >= 1 })
            return MAX_LEVEL;
        return BattleMode.Current.Brings(Belonging.Gears) ? WKEncryptedData.GetInt(Key("LEVEL", ship, type)) : 0;
    }

    /// <summary>What is charged of the present level.</summary>
    public static int GetPoints(int ship, BattleGearType type) => WKEncryptedData.GetInt(Key("POINT", ship, type));

    public static BattleGearRarity GetRarityFromLevel(int level) => (BattleGearRarity)((level - 1) / RARITY_SUB_LEVELS);

    /// <summary>1 to 5, or 0 before the first level.</summary>
    public static int GetSubLevelFromLevel(int level) => level < 1 ? 0 : (level - 1) % RARITY_SUB_LEVELS + 1;

    /// <summary>The rarity of the part that leads from a level to the next.</summary>
    public static BattleGearRarity GetUpgradeRarity(int level) => (BattleGearRarity)(level / RARITY_SUB_LEVELS);

    public static int GetLevelPoints(int level) => level is > 0 and < MAX_LEVEL ? Config.levels[level] : 0;

    public static bool IsCharged(int ship, BattleGearType type) => GetPoints(ship, type) >= GetLevelPoints(GetLevel(ship, type));

    /// <summary>What a press with parts of this rarity does now, as far as the player's parts reach. Without any it names what is missing.</summary>
    public static Step Next(int ship, BattleGearType type, BattleGearRarity rarity)
    {
        var level = GetLevel(ship, type);
        if (level >= MAX_LEVEL)
            return default;
        if (IsCharged(ship, type))
            return new(Config.itemCost[level], 0, 0);
        var (room, each) = (GetLevelPoints(level) - GetPoints(ship, type), Config.rarityPoints[(int)rarity]);
        var parts = Math.Clamp((room + each - 1) / each, 1, Math.Max(1, GetItems(ship, type, rarity)));
        var points = Math.Min(room, parts * each);
        return new(parts, points, (int)MathF.Ceiling(points * (float)Config.goldCost[level] / GetLevelPoints(level)));
    }

    /// <summary>Parts of this rarity are of use at the gear's present level.</summary>
    public static bool Fits(int ship, BattleGearType type, BattleGearRarity rarity)
    {
        var level = GetLevel(ship, type);
        return level < MAX_LEVEL && (IsCharged(ship, type) ? rarity == GetUpgradeRarity(level) : rarity <= GetRarityFromLevel(level));
    }

    public static bool CanPay(int ship, BattleGearType type, BattleGearRarity rarity) =>
        Fits(ship, type, rarity) && Next(ship, type, rarity) is var step && GetItems(ship, type, rarity) >= step.Parts && GoldInapp.CheckGold(step.Gold);

    /// <summary>Some parts can improve it now.</summary>
    public static bool CanImprove(int ship, BattleGearType type)
    {
        for (var rarity = BattleGearRarity.Common; rarity <= BattleGearRarity.Immortal; rarity++)
            if (CanPay(ship, type, rarity))
                return true;
        return false;
    }

    /// <summary>Charges the level, or takes the step to the next one where that is done; false where the player cannot pay.</summary>
    public static bool Improve(int ship, BattleGearType type, BattleGearRarity rarity)
    {
        if (!CanPay(ship, type, rarity))
            return false;
        var (step, token) = (Next(ship, type, rarity), WKUtils.NewId_FromRandomLong());
        var isStep = step.Points == 0;
        var source = isStep ? TransactionSource.BattleGear_Upgrade : TransactionSource.BattleGear_Charge;
        AddItems(ship, type, rarity, -step.Parts, token, source);
        if (step.Gold > 0)
            GoldInapp.UpdateGold(-step.Gold, SpendGold.BattleGear);
        var points = isStep ? -GetPoints(ship, type) : step.Points;
        Stored.AddInt(Key("POINT", ship, type), points);
        UpdateProfileBehaviour.OnBattleGearAddPoints(ship, (int)type, points, token, source);
        if (isStep)
        {
            WKEncryptedData.SetInt(Key("LEVEL", ship, type), GetLevel(ship, type) + 1);
            NewQuestManager.SetDailyQuestProgress(NewDailyQuestID.UPGRADE, 1);
            UpdateProfileBehaviour.OnBattleGearAddLevels(ship, (int)type, 1, token, source);
        }
        WKEncryptedData.Save();
        return true;
    }

    /// <param name="sub">The cloak's seconds.</param>
    public static float GetStrength(BattleGearType type, int level, bool sub = false)
    {
        var gear = Config.gears[type];
        return level < 1 ? 0 : (sub ? gear.levelStrength2 : gear.levelStrength).ElementAtOrDefault(level - 1);
    }

    public static float GetCurrentStrength(int ship, BattleGearType type, bool sub = false) => GetStrength(type, GetLevel(ship, type), sub);

    /// <summary>What a pickup of power gives the barrier. In its older versions that is counted from the first level, in tenths.</summary>
    public static float GetBarrierRegenRate(int level)
    {
        const int Cloaks = 5;
        if (level < 1 || UpdateProfileBehaviour.config.barrVer == Cloaks)
            return GetStrength(BattleGearType.BAR, level);
        return MathF.Round(GetStrength(BattleGearType.BAR, level, true) * 10 / GetStrength(BattleGearType.BAR, 1, true)) / 10;
    }

    public static bool HasModByLevel(int level, BattleGearType type, int mod) =>
        (type == BattleGearType.DMG || !UpdateProfileBehaviour.config.disBarr2) && level >= Config.gears[type].modReqLv[mod];

    /// <summary>A bit for each gear that needs no more parts.</summary>
    public static long GetOwnedBits()
    {
        var bits = 0L;
        for (var gear = 0; gear < SyncDataUtil.MAX_SHIP * TYPES; gear++)
            if (GetLevel(gear / TYPES, (BattleGearType)(gear % TYPES)) >= MAX_LEVEL)
                bits |= 1L << gear;
        return bits;
    }

    /// <summary>Neither gear of the ship takes any more parts.</summary>
    public static bool IsComplete(int ship) => Array.TrueForAll(Enum.GetValues<BattleGearType>(), type => GetLevel(ship, type) >= MAX_LEVEL);

    /// <summary>For whose ship the chests should hold parts, from 1; 0 is for none, also once that ship needs no more.</summary>
    public static int GetTargetShip() =>
        Math.Clamp(WKEncryptedData.GetInt(Target, 0), 0, SyncDataUtil.MAX_SHIP) is > 0 and var ship && !IsComplete(ship - 1) ? ship : 0;

    public static void SetTargetShip(int ship) => WKEncryptedData.SetInt(Target, Math.Clamp(ship, 0, SyncDataUtil.MAX_SHIP));

    /// <summary>The part that the target ship needs next, as ship, type and rarity in one number; -1 without a target.</summary>
    public static int GetTargetItemId()
    {
        var ship = GetTargetShip() - 1;
        if (ship < 0)
            return -1;
        var open = Enum.GetValues<BattleGearType>().Where(type => GetLevel(ship, type) < MAX_LEVEL).ToArray();
        var type = open[Rand.Range(0, open.Length)];
        return ItemId(ship, type, GetUpgradeRarity(GetLevel(ship, type)));
    }

    public static int ItemId(int ship, BattleGearType type, BattleGearRarity rarity) => ship * 10000 + (int)type * 100 + (int)rarity;
}
