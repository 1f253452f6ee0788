using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>Needles, daggers and boomerangs fly faster.</summary>
public sealed class AmmoSpeedSkill() : PassiveSkill(PASSIVE_SKILL.AMMO_SPEED)
{
    protected override void Lend(int level) => Ship.BonusSpeed = 10 * level;
}

/// <summary>All skills come back sooner.</summary>
public sealed class ShipCoreSkill() : PassiveSkill(PASSIVE_SKILL.SHIP_CORE)
{
    internal const float PerLevel = 3;

    protected override void Lend(int level)
    {
        Ship.BonusCoolDown = PerLevel * level;
        skills?.UpdateSkillCD();
    }
}

/// <summary>All that bursts reaches further.</summary>
public sealed class RangeRecipeSkill() : PassiveSkill(PASSIVE_SKILL.RANGE_RECIPE)
{
    protected override void Lend(int level)
    {
        Ship.BonusRange = 10 * level;
        skills?.UpdateSkillProp();
    }
}

/// <summary>Fire, ice and the like last longer.</summary>
public sealed class EffectCoreSkill() : PassiveSkill(PASSIVE_SKILL.EFFECT_CORE)
{
    protected override void Lend(int level)
    {
        Ship.BonusEffectTime = 8 * level;
        skills?.UpdateSkillProp();
    }
}

/// <summary>The run pays more.</summary>
public sealed class GoldCollectorSkill() : PassiveSkill(PASSIVE_SKILL.GOLD_COLLECTOR)
{
    /// <summary>The pay is reckoned when all skills have stopped.</summary>
    public override void Stop() { }

    protected override void Lend(int level) => Ship.BonusGold = 8 * level;
}

/// <summary>Everything hits harder.</summary>
public sealed class PowerfulRecipeSkill() : PassiveSkill(PASSIVE_SKILL.POWERFUL_RECIPE)
{
    const float PerLevel = 8;

    float bonusDamage;

    internal override float MoreDamage => PerLevel;

    protected override void Lend(int level)
    {
        Ship.BonusDamage += -bonusDamage + (bonusDamage = PerLevel * level);
        skills?.UpdateSkillProp();
    }
}

/// <summary>More life, and some of it at once.</summary>
public sealed class EnergyRecipeSkill() : PassiveSkill(PASSIVE_SKILL.ENERGY_RECIPE)
{
    static readonly int[] most = [0, 1, 2, 4, 6, 9], heals = [0, 1, 1, 2, 2, 3];

    protected override void Lend(int level)
    {
        Ship.BonusMaxHp = most[level];
        if (level > 0)
            Ship.Hp += heals[level];
    }
}
