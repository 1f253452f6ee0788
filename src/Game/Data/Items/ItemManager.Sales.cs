namespace Torvane;

// The sale pack of the day, and how often offers were shown.
public partial class ItemManager
{
    /// <summary>The pack that is on offer, as last drawn or recommended.</summary>
    public static SalePackType showedPack;

    /// <summary>The packs that lead from the third ship to the ninth.</summary>
    static readonly SalePackType[] shipLadder =
        [SalePackType.FlowShip, SalePackType.LaserShip, SalePackType.ArrangeShip, SalePackType.ThroughShip, SalePackType.PirateKing, SalePackType.Terminator];

    static readonly SalePackType[] neverShown =
        [SalePackType.GunPack, SalePackType.X2InappGold, SalePackType.X2InappCrystal, SalePackType.GoldPack1, SalePackType.GoldPack2, SalePackType.FlowShip];

    public static int GetDaySaleNew() => WKEncryptedData.GetInt(GAMESTATE.COUNT_DAY_SALE_NEW);

    /// <summary>1 goes on by a day, anything else is the day.</summary>
    public static void SetDaySaleNew(int value) => WKEncryptedData.SetInt(GAMESTATE.COUNT_DAY_SALE_NEW, value == 1 ? GetDaySaleNew() + 1 : value);

    const string DaySaleItem = "CurrentSaleItem";

    public static int GetDaySaleItem(int day) => WKEncryptedData.GetInt(DaySaleItem + day);
    public static void SetDaySaleItem(int day, int value) => WKEncryptedData.SetInt(DaySaleItem + day, value);

    public static int GetPackShipShowed(int pack) => WKEncryptedData.GetInt("PackShipShowed" + pack);
    public static void SetPackShipShowed(int pack) => WKEncryptedData.SetInt("PackShipShowed" + pack, 1);

    public static int GetCountSaleShow(int packSale) => WKEncryptedData.GetInt("CountSaleShow" + packSale);
    /// <summary>Counts one more, or begins anew.</summary>
    public static void SetCountSaleShow(int packSale, bool isReset) => Stored.CountInt("CountSaleShow" + packSale, isReset ? 0 : 1);

    public static int GetCountNotSaleShow(int pack) => WKEncryptedData.GetInt("CountNotSaleShow" + pack);
    /// <summary>Counts one more, or begins anew.</summary>
    public static void SetCountNotSaleShow(int pack, bool isReset) => Stored.CountInt("CountNotSaleShow" + pack, isReset ? 0 : 1);

    public static int GetCountShowSub(int type) => WKEncryptedData.GetInt("CountShowSub" + type);
    public static void SetCountShowSub(int type, int value) => WKEncryptedData.SetInt("CountShowSub" + type, value);

    public static int GetStarterPackOnDay() => 2;

    public static bool CheckSetPaidUser(bool showAtChooseLevel) => false;

    /// <summary>Chooses the pack of today and remembers it.</summary>
    public static SalePackType GetSalePackRandom()
    {
        var day = GetDaySaleNew();
        showedPack = day switch
        {
            <= 1 => OwnsShip(5) ? SalePackType.ArrangeShip : OwnsShip(6) ? SalePackType.ThroughShip : SalePackType.LaserShip,
            2 => SalePackType.OfferPack,
            3 => SalePackType.PackStone4,
            4 => OwnsShip(8) ? SalePackType.Terminator : OwnsShip(9) ? SalePackType.DroneTicket : SalePackType.PirateKing,
            5 => SalePackType.PackStone7,
            6 => SalePackType.LegendaryPack,
            7 => SalePackType.PackStone1,
            8 => SalePackType.KingPack,
            9 => SalePackType.PackStone9,
            _ => RecommendPack(),
        };
        if (showedPack is >= SalePackType.GoldCardPack and <= SalePackType.CardGoldSuper)
            showedPack = SalePackType.OfferPack;
        Log.Info("showedPack:" + showedPack);
        SetDaySaleItem(day, (int)showedPack);
        return showedPack;
    }

    /// <summary>Whether <see cref="showedPack"/> may be shown today: none of the last three days' packs comes again.</summary>
    public static bool CheckSaleShow()
    {
        var day = GetDayTotalPlay();
        if (day > 2)
            for (var back = 1; back <= 3; back++)
                if (GetDaySaleItem(day - back) == (int)showedPack)
                    return false;
        return !neverShown.Contains(showedPack);
    }

    /// <summary>The next ship pack that was not offered yet, from the player's best ship on.</summary>
    public static SalePackType GetPackShipSale()
    {
        Log.Info("Current:" + showedPack);
        for (var step = GetSpaceshipMax() - 3; step < shipLadder.Length; step++)
        {
            var ship = step + 4;
            if (GetPackShipShowed(ship) != 0)
                continue;
            SetPackShipShowed(ship);
            showedPack = shipLadder[step];
            break;
        }
        Log.Info("New:" + showedPack);
        return showedPack;
    }

    /// <summary>The purchase group of the player, from 1 to 4.</summary>
    public static int GetGroupUserInapp()
    {
        int vipLevel = DecodeData.Get(GAMESTATE.VIP), level = PlayerLevel;
        if (vipLevel == 0 && level < 51)
            return 1;
        if (vipLevel == 0 && level < 91 || vipLevel < 3)
            return 2;
        return vipLevel > 5 || level > 120 ? 4 : 3;
    }

    static SalePackType RecommendPack()
    {
        const int MostTries = 50;
        for (var tries = 0; !CheckSaleShow(); tries++)
        {
            // A recommender that knows nothing new must not hold the game up.
            if (tries == MostTries)
                return showedPack = SalePackType.OfferPack;
            showedPack = SalePackRecommender.GetRecommendSalePack();
        }
        return shipLadder.Contains(showedPack) && GetSpaceshipMax() <= 8 ? GetPackShipSale() : showedPack;
    }
}
