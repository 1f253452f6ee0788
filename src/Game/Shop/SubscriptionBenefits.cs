namespace Torvane;

/// <summary>What the subscriptions that a player has bought give together.</summary>
[StandIn]
public readonly record struct SubscriptionBenefits(int MaxEnergyBonus, bool AdFree, bool AutoRechargePilotEnergy);
