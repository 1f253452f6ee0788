using static Torvane.SubscriptionState;

namespace Torvane;

/// <summary>Where the store keeps how a subscription stands.</summary>
/// <param name="Active">1 while it runs.</param>
/// <param name="Renewed">Set while a store renews it.</param>
/// <param name="Column">The column of awards that it was bought in.</param>
sealed record SubscriptionKeys(SubscriptionState State, string Active, string Renewed, string Column, string DaysUsed, string Days)
{
    public static readonly SubscriptionKeys[] All =
    [
        new(GoldenSubscription, "Golden_Subscription", "NewGoldSub", "TypeGoldSub", "TotalDayInGoldSubscription", "TotalDayGoldSubscription"),
        new(CrystalSubcription, "Crystal_Subcription", "NewCrystalSub", "TypeCrystalSub", "TotalDayInCrystalSubscription", "TotalDayCrystalSubscription"),
        new(LegendarySubscription, "Legendary_Subscription", "NewLegendarySub", "TypeLegendarySub",
            "TotalDayInLegendarySubscription", "TotalDayLegendarySubscription"),
        new(BattleSubscription, GAMESTATE.SUB_BATTLE, GAMESTATE.SUB_BATTLE_NEW, "TypeBattleSub", GAMESTATE.TOTAL_DAY_SUB_BATTLE, "TotalDayBattleSubscription"),
    ];

    public static SubscriptionKeys Of(SubscriptionState kind) => All[(int)kind - 1];

    public bool IsActive => WKEncryptedData.GetInt(Active) == 1;

    /// <summary>Until when it runs, and when it last gave something.</summary>
    public string End => $"{State}";
    public string LastAward => "TimeGet" + State;

    /// <summary>The days on which it has given something.</summary>
    public string PaidDays => "Days" + State;

    /// <summary>Whole ones. Days on which the player stays away pass, too.</summary>
    public int DaysLeft => Math.Max(0, (int)(ItemManager.ReadTimestamp(End, ItemManager.Now) - ItemManager.Now).TotalDays);
}
