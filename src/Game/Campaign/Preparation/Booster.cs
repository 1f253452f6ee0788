using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>
/// A booster that the player may take into his next battle. Choosing it is only a wish: its units leave his stock when the battle begins. So nothing is
/// lost and nothing comes back twice, however the choice is left before that.
/// </summary>
public sealed class Booster
{
    public const int None = -1;

    /// <summary>From this VIP level on the special kinds cost no units either.</summary>
    const int VipForSpecials = 14;

    delegate ref int Stock();

    /// <summary>The plain kind comes first. Each further one takes a unit more.</summary>
    public readonly TypeRewardAll[] kinds;

    /// <summary>The player's level at which it opens.</summary>
    public readonly int level;

    /// <summary>The crystals for one unit.</summary>
    readonly int price;

    /// <summary>From this VIP level on the plain kind costs no units.</summary>
    public readonly int vip;

    readonly Stock stock;
    readonly Action<bool> store;

    /// <summary>Where the kind of the last battle is kept, from 1.</summary>
    readonly string record;

    /// <summary>Tells the battle which kind comes along, or <see cref="None"/>.</summary>
    readonly Action<int> equip;

    Booster(int level, int price, int vip, string record, Stock stock, Action<bool> store, Action<int> equip, params TypeRewardAll[] kinds) =>
        (this.level, this.price, this.vip, this.record, this.stock, this.store, this.equip, this.kinds) = (level, price, vip, record, stock, store,
            equip, kinds);

    /// <summary>The kind that was chosen.</summary>
    public int Kind { get; set; } = None;

    public bool IsChosen => Kind != None;

    public bool IsOpen => ItemManager.PlayerLevel >= level;

    /// <summary>What stays in the stock when a battle begins now.</summary>
    public int Left => stock() - (IsChosen ? Units(Kind) : 0);

    /// <summary>In the order of their buttons, with nothing chosen.</summary>
    public static Booster[] All() =>
    [
        new(3, 1, 14, "RecordItemPowerUp", static () => ref ItemManager.numPower,
            ItemManager.UpdateNumPower, static kind => ItemManager.powerUp = kind != None, ITEM_POWER),
        new(4, 1, 9, "RecordItemSuperPower", static () => ref ItemManager.numSuper,
            ItemManager.UpdateNumSuper, static kind => ItemManager.superPower = kind != None, ITEM_SUPER),
        new(5, 1, 10, "RecordItemLife", static () => ref ItemManager.numLife,
            ItemManager.UpdateNumLife, static kind => ItemManager.life = kind != None, ITEM_LIFE),
        new(6, 2, 7, "RecordItemActiveBoom", static () => ref ItemManager.numBoom, ItemManager.UpdateNumBoom,
            static kind =>
                (ItemManager.typeActiveBomb, ItemManager.activeBoom) = (Math.Max(kind, 0), kind != None), ITEM_BOMB, ITEM_BOMB_THUNDER, ITEM_BOMB_DRAGONFIRE),
        new(7, 2, 8, "RecordItemActiveInvi", static () => ref ItemManager.numShield, ItemManager.UpdateNumShield,
            static kind =>
                (ItemManager.typeActiveInvi, ItemManager.activeInvi) = (Math.Max(kind, 0), kind != None),
                ITEM_SHIELD, ITEM_SHIELD_ICE, ITEM_SHIELD_FIRE, ITEM_SHIELD_LA),
        new(8, 4, 14, null, static () => ref ItemManager.numSlowMotion, ItemManager.UpdateNumSlowMotion,
            static kind => ItemManager.maxTimeFuel = kind == None ? 0 : ItemManager.timeSlowFuel, ITEM_SLOW),
    ];

    /// <summary>The kinds of which a player may take as many as he likes from this VIP level on.</summary>
    public static IEnumerable<TypeRewardAll> FreeFrom(int vip) =>
        All().SelectMany(booster => booster.kinds.Where((_, kind) => vip == (kind > 0 ? VipForSpecials : booster.vip)));

    /// <summary>No battle takes it out of the stock any more, so nobody needs to buy it.</summary>
    public static bool IsEndless(TypeRewardAll kind) =>
        Array.Exists(All(), booster => booster.kinds.Contains(kind == ITEM_MISSILE ? ITEM_BOMB : kind) && booster.IsFree(booster.kinds.Length - 1));

    /// <summary>The player may take as many as he likes.</summary>
    public bool IsFree(int kind) => ItemManager.vip >= (kind > 0 ? VipForSpecials : vip);

    /// <summary>What a kind takes out of the stock.</summary>
    public int Units(int kind) => IsFree(kind) ? 0 : (Price(kind) + price - 1) / price;

    /// <summary>In crystals.</summary>
    public int Price(int kind) => kinds[kind] == ITEM_SHIELD_LA ? Math.Max(1, (int)GameplayConfig.Get(GameplayConfigId.LAScost)) : price * (kind + 1);

    public bool IsUnlocked(int kind) => kinds[kind] switch
    {
        ITEM_BOMB_THUNDER => ItemManager.GetBombUnlocked_Thunder(),
        ITEM_BOMB_DRAGONFIRE => ItemManager.GetBombUnlocked_Dragonfire(),
        ITEM_SHIELD_ICE => ItemManager.GetShieldUnlocked_Ice(),
        ITEM_SHIELD_FIRE => ItemManager.GetShieldUnlocked_Fire(),
        ITEM_SHIELD_LA => ItemManager.GetShieldUnlocked_LA(),
        _ => true,
    };

    /// <summary>The first one is a gift, so that who has just reached it can try it at once.</summary>
    public void Introduce()
    {
        if (ItemManager.PlayerLevel == level)
            Stored.Once("FirstBooster" + kinds[0], () => Add(1));
    }

    /// <summary>Chooses a kind, if the stock allows it.</summary>
    public bool TryChoose(int kind)
    {
        if (stock() < Units(kind) || !IsUnlocked(kind))
            return false;
        Kind = kind;
        return true;
    }

    /// <summary>Pays for what a kind takes. It is the player's own from then on, whatever becomes of the battle.</summary>
    public bool TryBuy(int kind)
    {
        if (!GoldInapp.TryPayCrystal(Price(kind), SpendCrystal.ItemInGame, null, TransactionSource.None))
            return false;
        Add(Units(kind));
        return true;
    }

    public void Add(int units)
    {
        stock() += units;
        store(false);
    }

    /// <summary>Chooses what the last battle began with, or at least the plain kind of it.</summary>
    /// <param name="mode">Those that remember their own choice.</param>
    public void Restore(string mode = "")
    {
        var kind = record == null || !IsOpen ? None : Math.Min(WKEncryptedData.GetInt(record + mode), kinds.Length) - 1;
        if (kind != None && !TryChoose(kind))
            TryChoose(0);
    }

    /// <summary>It was taken along, and will be the next time.</summary>
    public bool ComesAgain => record != null && WKEncryptedData.GetInt(record) > 0;

    public void Record(string mode = "")
    {
        if (record != null)
            WKEncryptedData.SetInt(record + mode, Kind + 1);
    }

    /// <summary>The battle begins. Answers how many units that took.</summary>
    public int Take()
    {
        var units = IsChosen ? Units(Kind) : 0;
        if (units > 0)
        {
            stock() -= units;
            store(false);
        }
        equip(Kind);
        return units;
    }

    /// <summary>It did not begin after all.</summary>
    public void Return(int units)
    {
        if (units <= 0)
            return;
        store(true);
        Add(units);
    }
}
