using Torvane.TZScript;

namespace Torvane;

/// <summary>What the ship does here reaches the others, and some rounds have rules of their own.</summary>
partial class MatchMode
{
    public override bool May(ShipTrick trick) => trick switch
    {
        ShipTrick.Change => !ItemManager.IsPVPRandomShip() && !HasRound(PvpMultiverseModeType.Equality),
        ShipTrick.Pulse => false,
        _ => true,
    };

    public override bool HasRivals => true;

    public override bool SendsAttacks => true;

    public override bool HasRound(PvpMultiverseModeType type) => PvpMultiverseManager.IsRunning(type);

    /// <summary>Nothing that was chosen beforehand, for the battle is the same for all.</summary>
    public override bool Brings(Belonging thing) =>
        thing is not (Belonging.StartShip or Belonging.ExtraLife or Belonging.Power or Belonging.SuperPower) && base.Brings(thing);

    public override bool KeepsDrones => HasRound(PvpMultiverseModeType.Unlimited);
}
