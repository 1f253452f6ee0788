namespace Torvane.TZScript;

/// <summary>The rule that a timed multiverse round adds to live matches.</summary>
public enum PvpMultiverseModeType
{
    None, YoloOneLife, FastFurious, NoAttack, EnhanceTechnology, AttackOnTitan, TorvaneFootball, Unlimited, F1ShipRace, ChickenDinner, Equality,
}
