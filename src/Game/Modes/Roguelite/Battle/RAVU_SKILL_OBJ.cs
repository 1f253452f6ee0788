/*
 * Numbers the object pools: PopNPush casts a member to int and uses it as an index into objList,
 * so a kind inserted in the middle shifts all that follow.
 */
namespace Torvane;

/// <summary>The kinds of objects that <see cref="PopNPush"/> hands out.</summary>
public enum RAVU_SKILL_OBJ
{
    DoublePenetrate, BouncyGun, EnergyBall, TrackingMissile, MassGenocide, FireSpirit, SpaceDagger, LaserCorp, FeedbackField,
    TurretConstruction, IceBallProtection, SummonBoomerang, ElectricBallProtection, SummonSuicideSquad, SpreadThunder, SuperLaser,
    SilentShockwave, MachineGun, EnergyBola, ElectricStorm, NoviceGun, TechMissile, TaserGun, BlastCannon, FrozenGun, ToxicCannon,
    BloodCannon, LightGun, SlashGun, CriticalSword, WizardFire, WizardElectric, WizardIce,
}
