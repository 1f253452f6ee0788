using static Torvane.ItemManager;

namespace Torvane;

/// <summary>One of the three boosters that may be taken into a match. It stays armed until a match begins with it.</summary>
/// <param name="Flag">Under which it is stored as armed and paid.</param>
/// <param name="Kind">Its number among the bombs, shields or supports.</param>
/// <param name="Item">The thing itself, as the player wins it.</param>
sealed record PvPBooster(string Flag, int Kind, TypeRewardAll Item, Func<bool> IsUnlocked,
    Func<bool> IsAugmented, Func<PvpConfig, int> PriceIn, Action<bool, int> Prepare)
{
    public static readonly PvPBooster Shield = new("PVPLASR", 3, TypeRewardAll.ITEM_SHIELD_LA_AUG, GetShieldUnlocked_LA, GetShieldAugmented_LA,
        static config => config.laShieldPvpCost, static (isOn, kind) => (activeInvi, typeActiveInvi) = (isOn, kind));

    public static readonly PvPBooster Bomb = new("PVPDFSR", 2, TypeRewardAll.ITEM_BOMB_DRAGONFIRE_AUG, GetBombUnlocked_Dragonfire, GetBombAugmented_Dragonfire,
        static config => config.dfBombPvpCost,
        static (isOn, kind) => (activeBoom, typeActiveBomb) = (isOn, kind));

    /// <summary>It needs no augment.</summary>
    public static readonly PvPBooster Support = new("PVPCBSR", 0, TypeRewardAll.ITEM_SUPP_CELESTIAL_BLESSING_AUG, GetSupportUnlocked_CelestialBlessing,
        GetSupportUnlocked_CelestialBlessing, static config => config.cbSuppPvpCost,
        static (isOn, kind) => (activeSupport, typeActiveSupport) = (isOn, kind));

    public static readonly PvPBooster[] All = [Shield, Bomb, Support];

    public const int VipWithFreeBoosters = 13;

    public bool IsArmed => WKEncryptedData.GetBool(Flag);

    public bool CanArm => IsUnlocked() && IsAugmented();

    public int Price => vip >= VipWithFreeBoosters && IsUnlocked() ? 0 : PriceIn(PvpConfig.instance);

    /// <summary>What costs nothing is always there.</summary>
    public bool IsReady => IsArmed || Price < 1 && CanArm;

    /// <summary>Its number as the others see it, or -1.</summary>
    public int Carried => IsArmed ? Kind : -1;

    /// <summary>The next battle has those that are ready, and no others.</summary>
    public static void TakeAlong()
    {
        foreach (var booster in All)
            booster.Prepare(booster.IsReady, booster.Kind);
    }

    /// <summary>Has been paid, or is free.</summary>
    public void Arm()
    {
        Prepare(true, Kind);
        WKEncryptedData.SetBool(Flag, true);
    }

    /// <summary>Gold or crystals, as the tuning says, but not those of the coming stake. False, and told, where there are not enough.</summary>
    public static bool TryPay(int price)
    {
        if (price < 1)
            return true;
        var isGold = PvpConfig.instance.boosterUseGold;
        var stake = PvPGameFlowHandler.Instance.Config is { } match && match.betType == BetType.Gold == isGold ? match.bet : 0;
        if (isGold
            ? GoldInapp.CheckGold(price + stake) && GoldInapp.TryPayGold(price, SpendGold.ItemInGame)
            : GoldInapp.CheckCrystal(price + stake) && GoldInapp.TryPayCrystal(price, SpendCrystal.ItemInGame, null, TransactionSource.None))
            return true;
        ToastManager.Show(Text(isGold ? "msg_not_enough_gold" : "msg_not_enough_crystal"));
        return false;
    }
}
