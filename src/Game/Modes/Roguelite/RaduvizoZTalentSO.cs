/*
 * Turns one cell of the talent table into a talent that can describe itself and take effect. Read
 * parses the cell into an effect and a number, and everything else follows from those two and the
 * side: texts, icon, skill or weapon data. Menus get texts through Name, Does, Offers and Gave,
 * which draw on Key and Gain. Apply puts the effect into the ship's statistics or the mode's
 * weapon store. What StatNum means depends on Effect: an amount, a skill index or a weapon number.
 */
using System.Globalization;
using static Torvane.RaduvizoZ.CONSTANTS;
using static Torvane.RaduvizoZ.CONSTANTS.TALENT_EFFECT;

namespace Torvane;

/// <summary>One talent: what it does, by the name of its effect in content/tuning/RunTalents.tsv, and how much of it.</summary>
public class RaduvizoZTalentSO
{
    /// <summary>
    /// StatNum of ADD_ACTIVE_SKILL is an index into this list, so 3 means ElectricStorm. Another
    /// order would change what the table's rows grant.
    /// </summary>
    internal static readonly string[] activeSkills = ["BouncyGun", "FeedbackField", "SpaceDagger", "ElectricStorm", "SuperLaser"];

    public int Row, Side, StatNum;
    public TALENT_EFFECT Effect;

    /// <summary>The first of a side branch.</summary>
    public bool isBottom;

    /// <summary>Gives more than a figure.</summary>
    public bool isSpecial => Effect is ADD_TALENT_SKILL or ADD_ACTIVE_SKILL or UNLOCK_WEAPON;

    /// <summary>What it unlocks; nothing else is one.</summary>
    public WEAPON_NAME NewWeapon => Effect == UNLOCK_WEAPON ? (WEAPON_NAME)(StatNum + 1) : WEAPON_NAME.NONE;

    public string Name => Text(Key);

    public string Does => Text(Key + "_does", Gain);

    /// <summary>Before it is learned: of a new skill or weapon its name, and what it does.</summary>
    public string Offers => Comment == null ? Does : Text(() => $"{Gain}\n<size=21>{Comment}</size>");

    /// <summary>What it has given, once it is learned.</summary>
    public string Gave => Comment == null ? Does : Text(() => $"{Does}\n<size=20>{Comment}</size>");

    string Comment => Effect switch { ADD_ACTIVE_SKILL => Skill.LocalizeDescription, UNLOCK_WEAPON => Weapon.LocalizeDescription, _ => null };

    public Picture Icon => Effect switch
    {
        ADD_ATK => Sign("swords"),
        ADD_HIT => Sign("target"),
        ADD_EVADE => Sign("wing"),
        ADD_HP => Sign("heart"),
        ADD_TALENT_SKILL => Sign(StatNum switch { 0 => "card", 1 => "refresh", 2 => "star", 3 => "shot", _ => "skull" }),
        ADD_ACTIVE_SKILL => Skill.Icon,
        _ => Weapon.Icon,
    };

    string Key => Effect switch
    {
        ADD_ATK => "run_talent_attack",
        ADD_HIT => "run_talent_hit",
        ADD_EVADE => "run_talent_evade",
        ADD_HP => "run_talent_life",
        ADD_TALENT_SKILL => $"run_talent_{(TALENT_SKILL)StatNum}".ToLowerInvariant(),
        ADD_ACTIVE_SKILL => "run_talent_skill",
        UNLOCK_WEAPON => "run_talent_weapon",
        _ => "run_talent_level",
    };

    /// <summary>
    /// The order of the arms matters: a talent on the right side that is neither a skill nor an
    /// unlock names its weapon, and only what is left shows the bare number.
    /// </summary>
    object Gain => Effect switch { ADD_ACTIVE_SKILL => Skill.Name, UNLOCK_WEAPON => Weapon.Name, _ when isWeapon => Weapon.Name, _ => StatNum };

    bool isWeapon => Side == RaduvizoZTalent.Right;

    CardData Skill => RaduvizoZSkillSO.Read(activeSkills[StatNum], RaduvizoZSkill.TYPE.ACTIVE).CardData;

    /// <summary>Weapons are counted from 0 where they are unlocked, else from 1.</summary>
    CardData Weapon => RaduvizoZManager.Instance.WeaponDatas[isWeapon ? StatNum - 1 : StatNum].CardData;

    static Picture Sign(string icon) => Atlas.Load(Torvane.Icon.PathOf(icon));

    internal static RaduvizoZTalentSO Read(int row, int side, string cell)
    {
        // An empty cell is a place without a talent, so callers must expect null.
        if (cell == "")
            return null;
        var words = cell.Split(' ');
        // "ADD_ATK 5" gives Effect ADD_ATK and StatNum 5; an unknown effect name or a missing
        // number throws. Rows 0, 4, 8 and so on begin a side branch, but never in the middle
        // column.
        return new()
        {
            Row = row, Side = side, Effect = Enum.Parse<TALENT_EFFECT>(words[0]), StatNum = int.Parse(words[1], CultureInfo.InvariantCulture),
            isBottom = side != RaduvizoZTalent.Mid && row % 4 == 0,
        };
    }

    /// <summary>
    /// Adds to what is there, so a second call counts the talent twice.
    /// ShipStatsManager.ResetTalents clears the ship's share beforehand, but not the weapon unlocks
    /// and levels that go to the mode.
    /// </summary>
    internal void Apply(ShipStatsManager ship, RaduvizoZManager mode)
    {
        switch (Effect)
        {
            case ADD_ATK: ship.TalentATKBonus += StatNum; break;
            case ADD_HIT: ship.TalentHITBonus += StatNum; break;
            case ADD_EVADE: ship.TalentEVADEBonus += StatNum; break;
            case ADD_HP: ship.TalentHPBonus += StatNum; break;
            case ADD_TALENT_SKILL: ship.AddTalentSkill((TALENT_SKILL)StatNum); break;
            case ADD_ACTIVE_SKILL: ship.TalentActiveSkill.Add(StatNum); break;
            case UNLOCK_WEAPON: mode.SetWeaponUnlock(StatNum, true); break;
            // Any effect not named above raises the level of weapon StatNum by one, whatever the
            // level was.
            default: mode.SetWeaponLevel(StatNum, mode.GetWeaponLevel(StatNum) + 1); break;
        }
    }
}
