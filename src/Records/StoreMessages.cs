namespace Torvane;

// The store, which sells for credit and never for money.

/// <summary>The families of packs.</summary>
public enum IapStatus
{
    Sale, StartPack, Card, UnLock, BuyItem, Event, Subscription, BestSale, PVPSale,
    BattlePass, Chest, Clan, BossPack, PiggyBank, FlashSale, PilotEnergy, NewShip,
    MonthlySale, TorvaneShop, PvPEvent, ClearedCampaign, ConsumeEnergy, TorvanePass,
    SkipAds, EasterEgg, RaduvizoZ, PVPPassPremium, EventLuckyDraw, EventLuckLottery,
    EventMysticalDiamond, EventCombo, MonthlySubcription, EventDragonNest, BuyPreset,
}

/// <summary>One purchase.</summary>
public class Order
{
    /// <summary>Its own. An order that comes twice is paid once, and granted once.</summary>
    public string id;

    public string product;
    public IapStatus family;
    public int pack;

    /// <summary>It was offered as a sale, or doubled.</summary>
    public bool isSale;

    /// <summary>What the family needs besides.</summary>
    public int extra;
}

/// <summary>Pays for an order.</summary>
public class BuyRequest() : BaseLogRequest<StoreResponse>("store.buy")
{
    public Order order;
}

/// <summary>Asks how the player stands.</summary>
public class StoreRequest() : BaseLogRequest<StoreResponse>("store")
{
    /// <summary>The orders that are granted for good, so that the store may forget them.</summary>
    public string[] granted;

    /// <summary>What the player had when the store was last heard; null for a new one. A store that has lost him goes on from there.</summary>
    public int? credit;
}

public class StoreResponse : BaseLogResponse
{
    /// <summary>There is too little credit.</summary>
    public const int TooDear = 402;

    /// <summary>In hundredths.</summary>
    public int credit;

    /// <summary>The player was here before, and the store knows nothing of him.</summary>
    public bool isLost;

    /// <summary>What was paid for, and perhaps not granted yet.</summary>
    public List<Order> paid;

    /// <summary>What the store renews by itself for this player.</summary>
    public List<RenewedProduct> renewed;

    /// <summary>
    /// What is cheaper today, from 1: crystals, chests, tickets, doubled crystals, stones, event coins, and 15 for pieces; 0 is no sale. And whose month's pack
    /// is for sale, or 0.
    /// </summary>
    public int sale, saleMonth;

    /// <summary>When it ends, in milliseconds since 1970.</summary>
    public long saleEnd;
}

/// <summary>A product that a store renews by itself.</summary>
public class RenewedProduct
{
    public string product;

    /// <summary>When the present term begins and ends, in UTC.</summary>
    public DateTime begin, end;

    /// <summary>Null where the store cannot say.</summary>
    public bool? isExpired;
}
