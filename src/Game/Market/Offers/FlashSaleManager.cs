using static Torvane.GAMESTATE;

namespace Torvane;

/// <summary>
/// Short sales of what the player has just missed: half an hour at most, then a pause of some days, which only a purchase ends. One that may not open by itself
/// waits among the offers, and its time has not begun.
/// </summary>
public static class FlashSaleManager
{
    /// <summary>The skin of each ship that may be on sale.</summary>
    public const int indexSkin = 3;

    public const int PiecePack = 4, SkinPack = 15;
    const int CrystalPack = 2, LargeGold = 120_000, LargeCrystal = 30, MatrixSkins = 37;
    const double ShortSale = 1200, LongSale = 1800, cooldownPack = 1800;
    const string WaitingKey = "FlashSaleWaits";

    /// <summary>The skin that is for sale at the moment, by its number among those of the matrix.</summary>
    public static int currentSkinFlash;

    /// <summary>Where a sale of a kind keeps its end, its pause and which one it is; and how long the pause is.</summary>
    readonly record struct Keys(string End, string Pause, string State, int Days, bool IsOwned = false)
    {
        public bool IsRunning => !IsOwned && WKEncryptedData.GetInt(State) != 0 && ItemManager.PauseLeft(End, LongSale) > TimeSpan.Zero;
        public bool IsAllowed => IsRunning || ItemManager.PauseLeft(Pause, Days * TimeSpan.SecondsPerDay) == TimeSpan.Zero;
        public int Shown => IsRunning ? WKEncryptedData.GetInt(State) : 0;
    }

    static Keys Of(int pack) => pack switch
    {
        < CrystalPack => new(FLASH_SALE_GOLD_TIME, FLASH_SALE_GOLD_COOLDOWN, "FlashGoldShow", 1),
        < PiecePack => new(FLASH_SALE_CRYSTAL_TIME, FLASH_SALE_CRYSTAL_COOLDOWN, "FlashCrystalShow", 2),
        PiecePack => new(FLASH_SALE_PIECE_TIME, FLASH_SALE_PIECE_COOLDOWN, "FlashPieceShow", 4),
        < SkinPack => new(FLASH_SALE_PIECE_TIME + (pack - PiecePack), FLASH_SALE_PIECE_COOLDOWN + (pack - PiecePack), "FlashStoneShow" + (pack - PiecePack), 5),
        _ => new(FLASH_SALE_SKIN_TIME + currentSkinFlash, FLASH_SALE_SKIN_COOLDOWN + currentSkinFlash, "FlashSkinShow", 6,
            currentSkinFlash != 0 && PackTable.IsOwned(UIFlashSale.Items(SkinPack)[0])), // he may have won it meanwhile
    };

    public static void ShowGoldFlashSale(int gold, bool isNow) =>
        Offer(GetFlashGoldShow() is not 0 and var shown ? shown - 1 : gold <= LargeGold ? 0 : 1, isNow);
    public static void ShowCrystalFlashSale(int crystals, bool isNow) =>
        Offer(CrystalPack + (GetFlashCrystalShow() is not 0 and var shown ? shown - 1 : crystals <= LargeCrystal ? 0 : 1), isNow);
    public static void ShowPieceFlashSale(bool isNow) => Offer(PiecePack, isNow);

    /// <param name="kind">From 1. Later ships use the stones of earlier ones.</param>
    public static void ShowStoneFlashSale(int kind, bool isNow) => Offer(PiecePack + (kind > 10 ? stoneMergeShip[kind - 11] : kind), isNow);

    public static void ShowSkinFlashSale(bool isNow) => Offer(SkinPack, isNow);

    // Which sale of a kind runs; 0 is none. Kinds of stones count from 1, and so do the skins.
    public static int GetFlashGoldShow() => Of(0).Shown;
    public static int GetFlashCrystalShow() => Of(CrystalPack).Shown;
    public static int GetFlashStoneShow(int kind) => Of(PiecePack + kind).Shown;
    public static int GetFlashPieceShow() => Of(PiecePack).Shown;

    public static int GetFlashSkinShow()
    {
        var (skin, now) = (WKEncryptedData.GetInt("FlashSkinShow"), currentSkinFlash);
        currentSkinFlash = skin;
        var shown = skin == 0 ? 0 : Of(SkinPack).Shown;
        currentSkinFlash = now;
        return shown;
    }

    public static bool AllowShowStone(int kind) => Of(PiecePack + kind).IsAllowed;
    public static bool AllowShowPiece() => Of(PiecePack).IsAllowed;
    public static bool AllowShowSkin() => Of(SkinPack).IsAllowed;

    /// <summary>When the sale of a pack ends.</summary>
    public static DateTime GetTimePack(int pack) => ItemManager.ReadTimestamp(Of(pack).End, ItemManager.Now);

    public static TimeSpan TimeLeft(int pack) => Of(pack) is { IsRunning: true } keys ? ItemManager.PauseLeft(keys.End, LongSale) : TimeSpan.Zero;

    /// <summary>The skin of a ship of which the player has more than a third, and lacks more than a few pieces; 0 for none.</summary>
    public static int GetSkinFlashSale(int ship)
    {
        const int Few = 3;
        for (var sale = 1; sale <= MatrixSkins; sale++)
        {
            var kind = ItemManager.GetMatrixSkin(sale);
            if (RewardName.Of(kind) is not { Family: RewardFamily.ShipSkin, Item: indexSkin } skin
                || skin.Owner != ship || Inventory.GetUnlockShipSkin(ship, indexSkin))
                continue;
            var (rank, item) = Inventory.FindMatrixItem(kind);
            var (owned, needed) = (MatrixPieces.Owned((MatrixRank)rank, item), MatrixPieces.Needed((MatrixRank)rank, item));
            return needed - owned > Few && owned > needed / 3 ? sale : 0;
        }
        return 0;
    }

    /// <summary>What was bought may be offered again at the next occasion.</summary>
    [Grants(IapStatus.FlashSale)]
    static void Grant(Purchase purchase)
    {
        var pack = purchase.Pack - 1;
        if (pack == SkinPack)
        {
            currentSkinFlash = purchase.Extra;
            ItemManager.ClaimMatrixReward(currentSkinFlash, UIFlashSale.SkinPieces, purchase.Token);
        }
        else
            purchase.GivePack();
        var keys = Of(pack);
        WKEncryptedData.SetInt(keys.State, 0);
        ItemManager.WriteTimestamp(keys.Pause, ItemManager.Now);
    }

    [Each(Turn.Day, 44)]
    static void ForgetWaiting() => WKEncryptedData.SetInt(WaitingKey, 0);

    [Card(Shelf.Offers, 12)]
    static PlaceCard Card()
    {
        var pack = Enumerable.Range(0, SkinPack).FirstOrDefault(static pack => Of(pack) is { IsRunning: true } keys && Pack(pack, keys.Shown) == pack, -1);
        var isRunning = pack >= 0;
        if (!isRunning)
            pack = WKEncryptedData.GetInt(WaitingKey) - 1;
        return pack < 0 ? null : new("title_flash_sale", () => Offer(pack, true))
        {
            Icon = "offers/flash-sale", Palette = "card-orange",
            Picture = () => OfferPicture.Of(UIFlashSale.Items(pack), 140), Left = isRunning ? () => TimeLeft(pack) : null,
            Ribbon = $"-{Product.Saving(UIFlashSale.ProductOf(pack))}%", Sign = () => isRunning ? 0 : -1, // one that runs was opened
        };
    }

    /// <summary>Gold and crystals have a small sale and a large one.</summary>
    static int Pack(int pack, int shown) => pack < PiecePack ? pack / 2 * 2 + shown - 1 : pack;

    static void Offer(int pack, bool isNow)
    {
        var keys = Of(pack);
        if (ItemManager.PlayerLevel < LEVEL_PVP_UNLOCK || !keys.IsAllowed || !isNow && ItemManager.PauseLeft(FLASH_SALE_COOLDOWN, cooldownPack) > TimeSpan.Zero)
            return;
        if (!isNow && (!InAppManager.IsInReach(UIFlashSale.ProductOf(pack)) || !ItemManager.CheckShowPopupInapp()))
        {
            if (!keys.IsRunning && pack != SkinPack)
                WKEncryptedData.SetInt(WaitingKey, pack + 1);
            return;
        }
        if (!keys.IsRunning)
            Begin(pack, keys);
        UIFlashSale.Show(pack);
        if (UIUpgradeShip.instance != null)
            UIUpgradeShip.instance.CheckShowFlashSale();
    }

    static void Begin(int pack, Keys keys)
    {
        var now = ItemManager.Now;
        ItemManager.WriteTimestamp(keys.Pause, now.AddDays(keys.Days));
        ItemManager.WriteTimestamp(keys.End, now.AddSeconds(pack < PiecePack ? ShortSale : LongSale));
        ItemManager.WriteTimestamp(FLASH_SALE_COOLDOWN, now.AddSeconds(cooldownPack));
        WKEncryptedData.SetInt(keys.State, pack switch { < PiecePack => pack % 2 + 1, SkinPack => currentSkinFlash, _ => 1 });
        WKEncryptedData.SetInt(WaitingKey, 0);
    }
}
