namespace Torvane;

/// <summary>The chances and bonuses of the player's side in this battle. Each is named with the expert item that feeds it.</summary>
public partial class GameManager
{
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

    public void InitPlayerStatModifiers()
    {
        foreach (var modifier in (ReadOnlySpan<PlayerStatModifier>)
        [
            mod_Damage, mod_DamageMultWave, mod_DamageBeam, mod_DamageHoming, mod_ShieldBreakChance, mod_Headshot, mod_Evasion, mod_ReviveChance,
            mod_CritRate, mod_CritMult, mod_ThermalResist, mod_RuptureChance, mod_TrapAvoidChance, mod_NoPowerLossChance, mod_AddPowerChance,
        ])
            InitPlayerStatModifier(modifier);
    }

    /// <summary>Interval and cooldown are those of its item, at the rarity that the player owns.</summary>
    public void InitPlayerStatModifier(PlayerStatModifier mod)
    {
        var rarity = (ExpertItemRarity)Math.Max(0, Inventory.GetTypeItemOwned(mod.defaultExpertItemId));
        var item = new ExpertItem(mod.defaultExpertItemId, rarity);
        mod.checkInterval = item.checkInterval;
        mod.cooldown = item.cooldown;
    }

    /// <summary>Answers the name of the share, by which it can be taken off again.</summary>
    /// <param name="item">Two items with the same effect have a share each.</param>
    public string AddPlayerStatModifier(PlayerStatModifierSource prefix, ExpertItem_EffectId effect,
        float value, PlayerStatModifier modifier, bool replace, ExpertItemId item = ExpertItemId.NONE)
    {
        var share = ShareId(prefix, effect, item);
        modifier.AddMod(share, value, replace);
        return share;
    }

    /// <summary>What tech and the dragonfire bomb give for the whole battle.</summary>
    public void ApplyItemStatMods()
    {
        var evasion = 0.01f * TechManager.GetTechStat(TechID.REFLECTION);
        var rupture = 0.002f * TechManager.GetTechStat(TechID.CRITICAL_RATE);
        if (ItemManager.activeBoom && ItemManager.typeActiveBomb == (int)BombType.Dragonfire)
            rupture += GameplayConfig.Get(GameplayConfigId.DFBcrit);
        if (evasion != 0)
            AddPlayerStatModifier(PlayerStatModifierSource.TL, ExpertItem_EffectId.AddEvasionPerc, evasion, mod_Evasion, true);
        if (rupture != 0)
            AddPlayerStatModifier(PlayerStatModifierSource.TL, ExpertItem_EffectId.AddRuptureChance, rupture, mod_RuptureChance, true);
    }

    static string ShareId(PlayerStatModifierSource prefix, ExpertItem_EffectId effect, ExpertItemId item) =>
        item == ExpertItemId.NONE ? $"{prefix}_{effect}" : $"{prefix}_{effect}_{item}";
}
