/*
 * Reports offers shown, clicks and finished purchases. IAP is the full path: it logs the sale,
 * calls NewInappSucess for the product events, reports the revenue, adds the first purchase events
 * if needed, and last raises the stored total. Calling NewInappSucess alone skips the revenue and
 * the total.
 */
namespace Torvane;

// Offers and purchases. These are made with the game's own credit.
public static partial class AnalysticManager
{
    /// <summary>
    /// Matched exactly, including case. No id is in both price sets, so a purchase sends at most
    /// one price event.
    /// </summary>
    static readonly HashSet<string> sku5usd =
    [
        "crystal3", "startpack3sub", "piggybank1", "spaceship4", "crystal199", "spaceship5",
        "bosspack5", "goldpack499sale", "spaceship5sale", "subgold", "piggybank2", "bosspack25",
    ];

    static readonly HashSet<string> sku10usd =
        ["subcrystal", "piggybank3", "flashstone", "ticket10", "ball12000bestsale", "Battlepass999", "subbattle", "crystal4", "mythicalx3", "1000clangold",
            "spaceship7"];

    /// <summary>Products with an event of their own; some are sold under two ids.</summary>
    static readonly Dictionary<string, string> skuEvents = new()
    {
        ["subbattle"] = "subbattle", ["subbattle3new"] = "subbattle", ["crystal3"] = "crystal3",
        ["crystal33"] = "crystal3", ["skipads"] = "removeads", ["skipads3"] = "removeads",
        ["piggybank3"] = "piggybank3", ["piggybank33"] = "piggybank3", ["crystal9bestsale"] = "crystal9bestsale", ["crystal9bestsale3"] = "crystal9bestsale",
        ["subgold"] = "subgold", ["subgold3"] = "subgold", ["subcrystal"] = "subcrystal", ["subcrystal3"] = "subcrystal", ["startpack3sub"] = "startpack3sub",
        ["startpack3sub3"] = "startpack3sub", ["spaceship8"] = "spaceship8",
        ["spaceship83"] = "spaceship8", ["spaceship7"] = "spaceship7", ["spaceship73"] = "spaceship7",
        ["spaceship5"] = "spaceship5", ["spaceship53"] = "spaceship5", ["battlepass999"] = "battlepass999", ["battlepass9993"] = "battlepass999",
        ["weeklymission"] = "weeklymission", ["weeklymission3"] = "weeklymission",
    };

    public static void PopupShow(string sku) => EventLog.Add("PopupShow", ("sku", sku));
    public static void ClickBuyAfterShowPopup(string sku) => EventLog.Add("ClickBuyAfterShowPopup", ("sku", sku));

    /// <param name="price">In hundredths.</param>
    /// <param name="isFirst">The player had never bought anything before.</param>
    public static void IAP(string sku, int price, bool isFirst)
    {
        // A price of 499 reports 4.99, since dividing by 100f keeps the fraction, while the stored
        // total gains 4 by whole division.
        EventLog.Add("InappGame", ("sku", sku));
        NewInappSucess(sku);
        ZELAnalyticManager.LTVReport("IAP", price / 100f);
        if (isFirst)
            NewFirstInapp(sku);
        Stored.AddCode(GAMESTATE.USER_VALUE_IAP, price / 100);
    }

    public static void NewInappSucess(string sku)
    {
        // Sent for any product, even one found in no table below.
        EventLog.Add("IAP_Done_Level", ("sku", sku), ("level", ItemManager.PlayerLevel), ("day", ItemManager.GetDayTotalPlay()));
        // The checks are independent: subcrystal sends NEW_IAP_subcrystal and the 9.99 event,
        // crystal4 only the latter.
        if (skuEvents.TryGetValue(sku, out var name))
            FBManager.AppsFlyerTrackEvent("NEW_IAP_" + name);
        if (sku5usd.Contains(sku))
            FBManager.AppsFlyerTrackEvent("FB_mobile_purchase_under5$");
        if (sku10usd.Contains(sku))
            FBManager.AppsFlyerTrackEvent("FB_mobile_purchase_9.99");
    }

    static void NewFirstInapp(string sku)
    {
        // Level, product and day go out as three separate events, so they can't be joined within
        // one event.
        EventLog.Add("IAP_First_Level", ("level", ItemManager.PlayerLevel));
        EventLog.Add("IAP_First_Sku", ("sku", sku));
        EventLog.Add("IAP_First_Day", ("day", ItemManager.GetDayTotalPlay()));
    }
}
