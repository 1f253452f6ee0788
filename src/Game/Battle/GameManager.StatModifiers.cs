/*
 * Holds one modifier for each chance or bonus, created together with the manager. The fields are
 * readonly, so other code can keep a reference to a modifier while its contents change.
 */
namespace Torvane;

/// <summary>The chances and bonuses of the player's side in this battle. Each is named with the expert item that feeds it.</summary>
public partial class GameManager
{
    /// <summary>
    /// CriticalSensor feeds three of these: the critical rate, the critical multiplier and the
    /// rupture chance.
    /// </summary>
    public readonly PlayerStatModifier
        mod_Damage = new(ExpertItemId.Amplifier),
        mod_DamageMultWave = new(ExpertItemId.Charger),
        mod_DamageBeam = new(ExpertItemId.FocusedBeam),
        mod_DamageHoming = new(ExpertItemId.HeatSeeker),
        mod_ShieldBreakChance = new(ExpertItemId.ShieldBreaker),
        mod_Headshot = new(ExpertItemId.Headhunter),
        mod_Evasion = new(ExpertItemId.Deflector),
        mod_ReviveChance = new(ExpertItemId.Chronoshpere),
        mod_CritRate = new(ExpertItemId.CriticalSensor),
        mod_CritMult = new(ExpertItemId.CriticalSensor),
        mod_ThermalResist = new(ExpertItemId.ThermalIsulator),
        mod_RuptureChance = new(ExpertItemId.CriticalSensor),
        mod_TrapAvoidChance = new(ExpertItemId.TrapDefender),
        mod_NoPowerLossChance = new(ExpertItemId.PowerSaver),
        mod_AddPowerChance = new(ExpertItemId.Scavenger);

    [StandIn]
    public void InitPlayerStatModifiers() { }

    /// <summary>
    /// The returned key joins source and effect only, so two calls that differ just in value or
    /// modifier get the same key.
    /// </summary>
    [StandIn]
    public string AddPlayerStatModifier(PlayerStatModifierSource prefix, ExpertItem_EffectId effect, float value, PlayerStatModifier modifier, bool replace) =>
        $"{prefix}_{effect}";

    [StandIn]
    public void ApplyItemStatMods() { }
}
