namespace Torvane;

/// <summary>The subscriptions; the spelling is stored.</summary>
public enum SubscriptionState { Nothing, GoldenSubscription, CrystalSubcription, LegendarySubscription, BattleSubscription }
