using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>What the shop's own buttons sell. The number of a pack that stands in no table is an amount of gold.</summary>
static class ShopPacks
{
    public const int DoubleGold = 10, FirstCrystals = 112, GoldOfTheDay = 29;
    const int NoAds = 106, LowestOfCrystals = 107, LastWithFirstOffer = 111, LargeFirstPack = 3, LeastGold = 18;

    /// <summary>Gold that is doubled once, while its switch is on.</summary>
    public static readonly Dictionary<int, string> goldSwitches = new()
    {
        [4000] = "x2Inapp1", [13_000] = "x2Inapp3", [30_000] = "x2Inapp4", [70_000] = "x2Inapp5", [200_000] = "x2Inapp6", [400_000] = "x2Inapp2",
    };

    static readonly int[] countedOffers = [0, 1, 2, 3, 4, 9, 11, 14, 15, 17];

    /// <summary>Stones, on which strength hangs: each pack once a day.</summary>
    static readonly int[] onceADay = [59, 55, 56];

    public static bool IsLimited(int pack) => onceADay.Contains(pack);

    public static bool IsSoldOut(int pack) => IsLimited(pack) && ItemManager.GetShopPackBuyed(CounterOf(pack)) > 0;

    /// <summary>All gold of the shop, each heap once.</summary>
    public static void DoubleAllGold(bool isOn)
    {
        foreach (var name in goldSwitches.Values)
            WKEncryptedData.SetInt(name, isOn ? 1 : 0);
    }

    /// <summary>At least one heap still counts twice.</summary>
    public static bool IsGoldDoubled => goldSwitches.Values.Any(static name => WKEncryptedData.GetInt(name) == 1);

    public static bool IsCrystals(int pack) => pack is >= LowestOfCrystals and <= FirstCrystals;

    /// <summary>As the pack has it, before any doubling.</summary>
    public static int Crystals(int pack) =>
        pack == FirstCrystals && ItemManager.firstCrystalPrice == LargeFirstPack ? 10 : PackTable.Of(IapStatus.BuyItem, pack)[0].Amount;

    /// <summary>What a buyer gets now.</summary>
    /// <param name="isSale">It is doubled for him today.</param>
    public static PackItem[] Shown(int pack, bool isSale = false) =>
        IsCrystals(pack) ? [new(CRYSTAL, Crystals(pack) * (isSale || HasFirstOffer(pack) ? 2 : 1))]
        : goldSwitches.ContainsKey(pack) ? [new(GOLD, pack * (isSale || CountsTwice(pack) ? 2 : 1))]
        : PackTable.Of(IapStatus.BuyItem, pack);

    [Grants(IapStatus.BuyItem)]
    static void Grant(Purchase purchase)
    {
        var pack = purchase.Pack;
        if (IsCrystals(pack))
            purchase.Give(CRYSTAL, Crystals(pack) * (purchase.IsSale || UseFirstOffer(pack) ? 2 : 1)); // also once the day is over on which he paid
        else if (pack >= LeastGold && PackTable.Of(IapStatus.BuyItem, pack).Length == 0)
            purchase.Give(GOLD, pack * (UseSwitch(pack) || purchase.IsSale ? 2 : 1));
        else
            purchase.GivePack();
        if (pack == DoubleGold)
        {
            WKEncryptedData.SetInt("x2Gold", 1);
            ToastManager.Show(Text("msg_double_gold"));
        }
        else if (pack == NoAds)
            WKEncryptedData.SetInt("RemoveAdsNew", 1);
        else if (pack == GoldOfTheDay)
            ItemManager.SetIAPGoldToday(1);
        else if (IsLimited(pack))
            ItemManager.SetShopPackBuyed(CounterOf(pack), 1);
        if (countedOffers.Contains(pack))
            ItemManager.SetCountNotSaleShow(pack, true);
    }

    static int CounterOf(int pack) => Array.IndexOf(onceADay, pack) + 1;

    /// <summary>All packs of crystals but the smallest are doubled for whoever buys them for the first time.</summary>
    static bool HasFirstOffer(int pack) => pack is >= LowestOfCrystals and <= LastWithFirstOffer && ItemManager.GetOneTimeOffer(pack) == 0;

    static bool UseFirstOffer(int pack)
    {
        if (!HasFirstOffer(pack))
            return false;
        ItemManager.SetOneTimeOffer(pack);
        return true;
    }

    public static bool CountsTwice(int pack) => goldSwitches.TryGetValue(pack, out var name) && WKEncryptedData.GetInt(name) == 1;

    static bool UseSwitch(int pack)
    {
        if (!CountsTwice(pack))
            return false;
        WKEncryptedData.SetInt(goldSwitches[pack], 0);
        return true;
    }
}
