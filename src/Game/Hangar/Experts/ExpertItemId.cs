/*
 * Numbers the kinds of expert item: the number is saved as an owned item's id and keys its pieces,
 * while the lower-cased name forms its text key and picture path.
 */
namespace Torvane;

/// <summary>The expert items.</summary>
public enum ExpertItemId
{
    /// <summary>
    /// NONE has to stay 0, the id given for an empty slot; a name inserted further on would shift
    /// saved ids.
    /// </summary>
    NONE, Amplifier, HeatSeeker, DroneRadar, GoldBag, TrapDefender, RageEnergy, StealPowerBoss, ChangeModule, StarForce, MeteoriteBlocker,
    UltrasonicGun, SuperOrb, SoulCollect, FrostCannon, FlameCannon, ThunderPiece, TitaniumShield, UltimateDoubleDrone, ReliefBox, BossSlayer,
    ShieldBreaker, Deflector, CriticalSensor, FocusedBeam, CriticalFreezer, CriticalHeater, CriticalDisruptor, Headhunter, DeathRay,
    OrbitalShield, SupremeRapidE, PowerUp, PhoenixRise, GiantSlayer, EmergencyBattery, PowerSaver, ThermalIsulator, Scavenger, CarrierUplink,
    PowerConverter, DamageControl, DefenceMatrix, SubzeroEmitter, MissileBarrage, Charger, Chronoshpere, TorvaneCore, Bomberman, PredatorCore,
    ChampionSquad, CyberpunkCore,
}
