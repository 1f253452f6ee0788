using Torvane.TZScript;

namespace Torvane;

/// <summary>What the ship does here reaches the others, and some rounds have rules of their own.</summary>
partial class MatchMode
{
    public override bool HasRivals => true;

    public override bool SendsAttacks => true;

    public override bool HasRound(PvpMultiverseModeType type) => PvpMultiverseManager.instanceExists && PvpMultiverseManager.Instance.IsRunning(type);

    public override bool MayChangeShip => !ItemManager.isPvPRandom && !HasRound(PvpMultiverseModeType.Equality);

    public override bool KeepsDrones => HasRound(PvpMultiverseModeType.Unlimited);
}
