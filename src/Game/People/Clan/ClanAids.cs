using Torvane.Clan;
using static Torvane.Clan.ClanAidType;

namespace Torvane;

/// <summary>What the members of a clan may give each other: whether the player can spare it, and how it leaves his stock or comes into it.</summary>
static class ClanAids
{
    /// <param name="Count">What he has; or no limit, where his VIP level gives him as many as he likes.</param>
    /// <param name="Take">Out of his stock, with the token that binds it.</param>
    public sealed record Kind(TypeRewardAll Thing, int Amount, Func<int> Count, Action<string> Take);

    /// <summary>What only the tide needs is there while its levels are open: not on the day before, nor in the days of its awards.</summary>
    public static bool IsTide => ItemManager.isCurrentEvent && TimeEvent.status == 2;

    /// <summary>In the order in which they can be asked for.</summary>
    static readonly Dictionary<ClanAidType, Kind> kinds = new()
    {
        [BOOSTER_B] = new(TypeRewardAll.ITEM_POWER, 1, static () => ItemManager.numPower,
            static _ => Use(ref ItemManager.numPower, ItemManager.UpdateNumPower)),
        [BOOSTER_SUPER] = new(TypeRewardAll.ITEM_SUPER, 1, static () => Free(9, ItemManager.numSuper),
            static _ => Use(ref ItemManager.numSuper, ItemManager.UpdateNumSuper)),
        [BOOSTER_SHIELD] = new(TypeRewardAll.ITEM_SHIELD, 1, static () => Free(8, ItemManager.numShield),
            static _ => Use(ref ItemManager.numShield, ItemManager.UpdateNumShield)),
        [BOOSTER_BOMB] = new(TypeRewardAll.ITEM_BOMB, 1, static () => Free(7, ItemManager.numBoom),
            static _ => Use(ref ItemManager.numBoom, ItemManager.UpdateNumBoom)),
        [BOOSTER_HEART] = new(TypeRewardAll.ITEM_LIFE, 1, static () => Free(7, ItemManager.numLife),
            static _ => Use(ref ItemManager.numLife, ItemManager.UpdateNumLife)),
        [_2000_GOLD] = Gold(2_000),
        [_10000_GOLD] = Gold(10_000),
        [_1_CRYSTAL] = new(TypeRewardAll.CRYSTAL, 1, static () => DecodeData.Get(GAMESTATE.CRYSTAl),
            static token => GoldInapp.TryPayCrystal(1, SpendCrystal.Cho, token, TransactionSource.ClanAid)),
        [_10_Energy] = new(TypeRewardAll.ENERGY, 10, static () => ItemManager.GetPVPEnergy() - 1, static _ => ItemManager.SetPVPEnergy(-10, default)),
        [CHEST_NORMAL] = new(TypeRewardAll.NORMAL_CHEST, 1, ItemManager.GetNormalChest,
            static token => ItemManager.AddNormalChest(-1, CollectChest.Cho, token, TransactionSource.ClanAid)),
        [CHEST_EPIC] = new(TypeRewardAll.EPIC_CHEST, 1, ItemManager.GetEpicChest,
            static token => ItemManager.AddEpicChest(-1, CollectChest.Cho, token, TransactionSource.ClanAid)),
        [GOLDEN_LIFE] = new(TypeRewardAll.GOLDEN_LIFE, 1, ItemManager.GetGoldenLife,
            static token => ItemManager.SetGoldenLife(-1, TransactionSource.ClanAid, token)),
        [SHIP_4] = Pass(4), [SHIP_5] = Pass(5), [SHIP_6] = Pass(6), [SHIP_7] = Pass(7), [SHIP_8] = Pass(8), [SHIP_9] = Pass(9), [SHIP_10] = Pass(10),
        [EVENT_BOOSTER_10] = Booster(TypeRewardAll.EVENT_BOOSTER_10, GAMESTATE.EVENT_BOOSTER_10),
        [EVENT_BOOSTER_20] = Booster(TypeRewardAll.EVENT_BOOSTER_20, GAMESTATE.EVENT_BOOSTER_20),
    };

    /// <summary>What can be asked for now, but for letters.</summary>
    public static IEnumerable<ClanAidType> All => kinds.Keys.Where(static type => type < EVENT_BOOSTER_10 || IsTide);

    /// <summary>Null for what this game does not know.</summary>
    public static Kind Of(ClanAidType type) => LetterOf(type) is { } letter
        ? new(TypeRewardAll.NONE, 1, () => NewbieEventManager.GetLetterNum(letter), _ => NewbieEventManager.SetLetterNum(letter, -1))
        : kinds.GetValueOrDefault(type);

    /// <summary>Its place in the words of the tide, or null.</summary>
    public static int? LetterOf(ClanAidType type) => type is >= LETTER_1 and <= LETTER_12 ? type - LETTER_1 : null;

    public static bool IsOpen(ClanAidType type) => LetterOf(type) != null ? IsTide : All.Contains(type);

    public static bool CheckValidAcceptClanAid(ClanAidType type) => Of(type) is { } kind && kind.Count() >= kind.Amount;

    /// <summary>Takes it from the player, who gives it away.</summary>
    public static void MinusClanAid(ClanAidType type)
    {
        var token = WKUtils.NewId_FromRandomLong();
        UpdateProfileBehaviour.OnMinusClanAid(type, token);
        Of(type).Take(token);
    }

    /// <summary>Gives it to the player, and shows it.</summary>
    public static void AddItemClanAid(ClanAidType type)
    {
        var present = new Present(TransactionSource.ClanAid, type is CHEST_EPIC or CHEST_NORMAL ? DetailSource.Xin : DetailSource.Cho);
        UpdateProfileBehaviour.OnAddItemClanAid(type, present.Token);
        if (LetterOf(type) is { } letter)
            UILetterManager.Give(letter);
        else if (type is EVENT_BOOSTER_10 or EVENT_BOOSTER_20)
        {
            ItemManager.AddEventBooster((type == EVENT_BOOSTER_10 ? GAMESTATE.EVENT_BOOSTER_10 : GAMESTATE.EVENT_BOOSTER_20) + "Claiming", 1); // used up first, and never given on
            present.Note(Of(type).Thing, 1);
        }
        else
            present.Give(Of(type).Thing, Of(type).Amount);
        present.Show();
    }

    static Kind Gold(int amount) =>
        new(TypeRewardAll.GOLD, amount, static () => DecodeData.Get(GAMESTATE.GOLD), _ => GoldInapp.TryPayGold(amount, SpendGold.Cho));

    static Kind Booster(TypeRewardAll thing, string key) => new(thing, 1, () => WKEncryptedData.GetInt(key), _ => ItemManager.AddEventBooster(key, -1));

    /// <summary>To fly a ship for one battle.</summary>
    static Kind Pass(int ship) =>
        new(TypeRewardAll.NUM_SPACE4 + ship - 4, 1, () => UIChooseSpaceship.IsFree(ship) ? int.MaxValue : ItemManager.GetNumSpaceShip(ship),
        _ => ItemManager.SetNumSpaceShip(ship, Math.Max(0, ItemManager.GetNumSpaceShip(ship) - 1)));

    static int Free(int vip, int count) => ItemManager.vip >= vip ? int.MaxValue : count;

    static void Use(ref int stock, Action<bool> store)
    {
        stock = Math.Max(0, stock - 1);
        store(false);
    }
}
