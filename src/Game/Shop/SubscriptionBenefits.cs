namespace Torvane;

/// <summary>What the subscriptions that a player has bought give together.</summary>
[StandIn]
public readonly record struct SubscriptionBenefits(int MaxEnergyBonus, bool AdFree, bool AutoRechargePilotEnergy)
{
    /// <summary>Factors on what battles bring.</summary>
    public float GoldBonus { get; init; } = 1;
    public float ExpBonus { get; init; } = 1;
    public float PvpPointBonus { get; init; } = 1;
}
