using System.Globalization;
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>The figures of a skill, for each of its levels, and its card. Every skill has its own, so that no run finds what the last one left.</summary>
public class RaduvizoZSkillSO
{
    /// <summary>By the name of the skill's class, without its ending.</summary>
    static readonly Dictionary<string, TuningRow> rows = TuningTable.ByKey("RunArms", static row => row[0], static row => row);

    /// <summary>All that fire, weapons first.</summary>
    internal static IEnumerable<string> Arms => rows.Keys;

    /// <summary>Where the lists are read: the skill's level less one.</summary>
    public int Level;

    /// <summary>The pictures of its shots.</summary>
    public Picture[] SkillSprites = [];

    public float[] Damages = [], Speeds = [], EffectTimes = [], EffectHits = [], CoolDowns = [], AOERanges = [], ExistTimes = [], DamagingIntervals = [], WaitTimes = [];
    public CardData CardData;

    /// <summary>What it deals in a second, measured in units of the ship's attack; for cards only.</summary>
    public float[] Powers = [];

    /// <summary>What it can leave on an enemy.</summary>
    public AOEDamage.EFFECT[] Effects = [];

    /// <summary>How much more it deals. What is learned late has no time to grow, and comes with more.</summary>
    public float Ripeness = 1;

    /// <summary>That of a skill which is learned now.</summary>
    public static float RipenessNow => 1 + Ship.Level / 10f;

    static ShipStatsManager Ship => ShipStatsManager.Instance;

    public virtual float Damage => Ripeness * At(Damages) * (1 + (Ship.BonusDamage + HITBonusDamage) / 100) * Ship.TotalATK;
    public virtual float Speed => At(Speeds) * (1 + Ship.BonusSpeed / 100) * (1 + Ship.WeaponSPD / 100);
    public virtual float EffectTime => At(EffectTimes) * (1 + Ship.BonusEffectTime / 100);

    /// <summary>What the chance of an effect has above the certain one makes damage.</summary>
    public virtual float HITBonusDamage => EffectHits.Length == 0 ? 0 : Math.Clamp(EffectHIT - 100, 0, 100) * 0.25f;

    /// <summary>In percent.</summary>
    public virtual float EffectHIT => At(EffectHits) + Ship.TotalHIT;

    public virtual float CoolDown => At(CoolDowns) * (1 - Ship.BonusCoolDown / 100);
    public virtual float AOERange => At(AOERanges) * (1 + Ship.BonusRange / 100) * (1 + Ship.WeaponAOE / 100);
    public virtual float ExistTime => At(ExistTimes);
    public virtual float DamagingInterval => At(DamagingIntervals);
    public virtual float WaitTime => At(WaitTimes);

    public Picture SkillSprite => Level < SkillSprites.Length ? SkillSprites[Level] : null;

    /// <summary>The figures in content/tuning/RunArms.tsv, which all have that fire, and the card.</summary>
    public static RaduvizoZSkillSO Read(string arm, RaduvizoZSkill.TYPE type)
    {
        if (type is RaduvizoZSkill.TYPE.ACTIVE or RaduvizoZSkill.TYPE.WEAPON && !rows.ContainsKey(arm))
            throw new KeyNotFoundException($"content/tuning/RunArms.tsv has no row \"{arm}\".");
        var kind = type switch { RaduvizoZSkill.TYPE.WEAPON => "weapon", RaduvizoZSkill.TYPE.TALENT => "talent", _ => "skill" };
        var figures = new RaduvizoZSkillSO { CardData = new($"run_{kind}_{Words(arm, '_')}", Atlas.Load("skills/" + Words(arm, '-')), type, WeaponOf(arm)) };
        figures.Read(arm);
        return figures;
    }

    /// <summary>What a weapon lends to all skills at its levels 1 and 5: attack, effect hit, speed and area.</summary>
    internal static Curve[] FiguresOf(string weapon) =>
        [.. Enumerable.Range(10, 4).Select(column => Levels(rows[weapon], column)).Select(static line => Curve.Linear(1, line[0], 5, line[^1]))];

    protected void Read(string arm)
    {
        if (!rows.TryGetValue(arm, out var row))
            return;
        (Damages, CoolDowns, Speeds, AOERanges, ExistTimes) = (Levels(row, 1), Levels(row, 2), Levels(row, 3), Levels(row, 4), Levels(row, 5));
        (DamagingIntervals, WaitTimes, EffectHits, EffectTimes) = (Levels(row, 6), Levels(row, 7), Levels(row, 8), Levels(row, 9));
        Powers = Levels(row, 14);
        Effects = row.Read(15, static cell => cell.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(Enum.Parse<AOEDamage.EFFECT>).ToArray());
    }

    protected float At(float[] list) => Level < list.Length ? list[Level] : 0;

    /// <summary>A cell holds five values, or one for all levels.</summary>
    static float[] Levels(TuningRow row, int column)
    {
        if (row[column] == "")
            return [];
        var values = row.Read(column, static cell => Array.ConvertAll(cell.Split(' '), static value => float.Parse(value, CultureInfo.InvariantCulture)));
        return values.Length > 1 ? values : [.. Enumerable.Repeat(values[0], RaduvizoZSkill.MAX_LEVEL)];
    }

    static WEAPON_NAME WeaponOf(string arm) => Enum.TryParse<WEAPON_NAME>(Words(arm, '_'), ignoreCase: true, out var weapon) ? weapon : WEAPON_NAME.NONE;

    static string Words(string name, char between) =>
        string.Concat(name.Select((letter, i) => i > 0 && char.IsUpper(letter) ? $"{between}{char.ToLowerInvariant(letter)}" : $"{char.ToLowerInvariant(letter)}"));
}
