/*
 * Turns a cell of the talent table into a talent and lends its effect to the ship or the mode.
 * Read splits the cell into a name and a number, and Apply switches on the name. The number is an
 * amount for the statistics, but picks the skill or weapon elsewhere.
 */
using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

/// <summary>One talent: what it does, by the name of its effect in content/tuning/RunTalents.tsv, and how much of it.</summary>
public class RaduvizoZTalentSO
{
    internal static readonly string[] activeSkills = ["BouncyGun", "FeedbackField", "SpaceDagger", "ElectricStorm", "SuperLaser"];

    public int Row, Side, StatNum;
    public string Effect;

    /// <summary>The first of a side branch.</summary>
    public bool isBottom;

    /// <summary>Gives more than a figure.</summary>
    public bool isSpecial => Effect is "ADD_TALENT_SKILL" or "ADD_ACTIVE_SKILL" or "UNLOCK_WEAPON";

    /// <summary>
    /// A cell is two words with one space between, such as "ADD_HP 20"; null or another count of
    /// words gives null, while a second word that is no whole number throws.
    /// </summary>
    internal static RaduvizoZTalentSO Read(int row, int side, string cell) => cell?.Split(' ') is [var effect, var number]
        ? new() { Row = row, Side = side, Effect = effect, StatNum = int.Parse(number, System.Globalization.CultureInfo.InvariantCulture), isBottom = side != RaduvizoZTalent.Mid && row % 4 == 0 }
        : null;

    internal void Apply(ShipStatsManager ship, RaduvizoZManager mode)
    {
        switch (Effect)
        {
            case "ADD_ATK": ship.TalentATKBonus += StatNum; break;
            case "ADD_HIT": ship.TalentHITBonus += StatNum; break;
            case "ADD_EVADE": ship.TalentEVADEBonus += StatNum; break;
            case "ADD_HP": ship.TalentHPBonus += StatNum; break;
            case "ADD_TALENT_SKILL": ship.AddTalentSkill((TALENT_SKILL)StatNum); break;
            case "ADD_ACTIVE_SKILL": ship.TalentActiveSkill.Add(StatNum); break;
            case "UNLOCK_WEAPON": mode.SetWeaponUnlock(StatNum, true); break;
            // Any name not listed above, even a misspelt one, raises weapon StatNum by one level.
            default: mode.SetWeaponLevel(StatNum, mode.GetWeaponLevel(StatNum) + 1); break;
        }
    }
}
