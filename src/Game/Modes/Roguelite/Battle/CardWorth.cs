using static Torvane.AOEDamage;

namespace Torvane;

/// <summary>What a card is worth to the ship as it is now, so that a player can weigh one against another.</summary>
static class CardWorth
{
    public const int MostPartners = 4;

    /// <summary>What two statuses make together, by the text that says so.</summary>
    static readonly (EFFECT One, EFFECT Other, string Text)[] pairs =
    [
        (EFFECT.BURN, EFFECT.ZAP, "run_pair_burn_zap"), (EFFECT.BURN, EFFECT.FREEZE, "run_pair_burn_freeze"),
        (EFFECT.BURN, EFFECT.POISON, "run_pair_burn_poison"),
        (EFFECT.BURN, EFFECT.WOUND, "run_pair_burn_wound"), (EFFECT.FREEZE, EFFECT.ZAP, "run_pair_freeze_zap"),
    ];

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    /// <summary>How much more the ship would deal, in percent of all that it deals now; 0 where the card is for something else.</summary>
    public static int GainOf(RaduvizoZSkill skill, RaduvizoZCallSkill.Post ship)
    {
        var all = Fighting(ship).Sum(static one => PowerOf(one, one.SkillLevel));
        var more = skill switch
        {
            PassiveSkill { MoreDamage: > 0 } passive => passive.MoreDamage / (100 + Ship.BonusDamage),
            ShipCoreSkill => ShipCoreSkill.PerLevel / (100 - Ship.BonusCoolDown - ShipCoreSkill.PerLevel),
            _ => (PowerOf(skill, skill.SkillLevel + 1) - PowerOf(skill, skill.SkillLevel)) / Math.Max(1, all),
        };
        return (int)MathF.Round(100 * more);
    }

    /// <summary>Which of the ship's skills it strengthens, or works together with, and what comes of that where it is more than a sum.</summary>
    public static (IReadOnlyList<RaduvizoZSkill> Partners, string Pair) PartnersOf(RaduvizoZSkill skill, RaduvizoZCallSkill.Post ship)
    {
        Func<RaduvizoZSkill, bool> gains = skill switch
        {
            RangeRecipeSkill => static one => one.Data.AOERanges.Length > 0,
            EffectCoreSkill => static one => one.Data.EffectTimes.Length > 0,
            AmmoSpeedSkill => static one => one is TwinPiercerSkill or SoulReaperSkill or SpaceDaggerSkill or SummonBoomerangSkill,
            _ => null,
        };
        if (gains != null)
            return (Of(gains), null);
        foreach (var (one, other, text) in pairs)
            if (Of(partner => Meet(one, other, partner) || Meet(other, one, partner)) is { Count: > 0 } partners)
                return (partners, text);
        return ([], null);

        bool Meet(EFFECT own, EFFECT others, RaduvizoZSkill partner) => partner != skill
            && skill.Data.Effects.Contains(own) && partner.Data.Effects.Contains(others);

        List<RaduvizoZSkill> Of(Func<RaduvizoZSkill, bool> fits) => [.. Fighting(ship).Where(fits).Take(MostPartners)];
    }

    static IEnumerable<RaduvizoZSkill> Fighting(RaduvizoZCallSkill.Post ship) =>
        ship.PlayerActiveSkills.Prepend(ship.Weapon).Where(static skill => skill != null);

    static float PowerOf(RaduvizoZSkill skill, int level) =>
        level > 0 ? skill.Data.Powers.ElementAtOrDefault(level - 1) * (skill.SkillLevel > 0 ? skill.Data.Ripeness : RaduvizoZSkillSO.RipenessNow) : 0;
}
