namespace Torvane;

/// <summary>What the monthly packs of a player give together.</summary>
public readonly record struct SubscriptionBenefits(int MaxEnergyBonus, bool AdFree, bool AutoRechargePilotEnergy)
{
    /// <summary>Factors on what battles bring.</summary>
    public float GoldBonus { get; init; } = 1;
    public float ExpBonus { get; init; } = 1;
    public float PvpPointBonus { get; init; } = 1;

    /// <summary>Free survival matches beside the usual ones.</summary>
    public int SurvivalTurnBonus { get; init; }
}
