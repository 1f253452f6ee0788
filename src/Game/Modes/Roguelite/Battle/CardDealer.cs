namespace Torvane;

/// <summary>
/// Draws three different cards. What the ship has already comes more often; passive
/// ones come more often the longer the run lasts. A fifth active skill closes their
/// list, and the first card is an active one or the weapon until the last act.
/// </summary>
static class CardDealer
{
    const int Cards = 3, MostActive = 5, LevelAddRatePoint = 20, AnyFirstSince = 25;

    public static List<RaduvizoZSkill> Deal(int wave, RaduvizoZCallSkill.Post skills)
    {
        var active = NotMax(skills.PlayerActiveSkills.Count < MostActive ? skills.ActiveSkills : skills.PlayerActiveSkills);
        if (skills.Weapon is { SkillLevel: < RaduvizoZSkill.MAX_LEVEL })
            active.Add(skills.Weapon);
        var passive = NotMax(skills.PassiveSkills);
        List<RaduvizoZSkill> cards = [];
        while (cards.Count < Cards && active.Count + passive.Count > 0)
        {
            float a = active.Sum(Rate), p = passive.Sum(Rate);
            var isActive = passive.Count == 0 || active.Count > 0 && (cards.Count == 0 && wave < AnyFirstSince || Utilities.PercentRandom(a / (a + p)));
            var pool = isActive ? active : passive;
            var card = pool[Utilities.WheelRandom([.. pool.Select(Rate)])];
            pool.Remove(card);
            cards.Add(card);
        }
        return cards;

        // Passive ones weigh nothing at first, but come where nothing else is left.
        float Rate(RaduvizoZSkill skill) => Math.Max(1e-3f, GetSkillRandomRate(skill, wave));
    }

    public static int GetSkillRandomRate(RaduvizoZSkill skill, int wave) => skill.SkillType switch
    {
        RaduvizoZSkill.TYPE.ACTIVE or RaduvizoZSkill.TYPE.WEAPON => 10 + skill.SkillLevel * LevelAddRatePoint,
        RaduvizoZSkill.TYPE.PASSIVE => (wave < 4 ? 0 : 4 * Math.Min(5, 1 + (wave - 1) / 8)) + 7 * (skill.SkillLevel * LevelAddRatePoint / 10),
        _ => 0,
    };

    static List<RaduvizoZSkill> NotMax(IEnumerable<RaduvizoZSkill> skills) => [.. skills.Where(static skill => skill.SkillLevel < RaduvizoZSkill.MAX_LEVEL)];
}
