/*
 * Hands the weapon and skills of the RaduvizoZCallSkill post to the signs that Skills built;
 * without a post the block is hidden and its signs keep what they last showed.
 */
namespace Torvane;

/// <summary>The skills that the player has gathered in the roguelite mode.</summary>
public partial class UIPause
{
    public SceneObject raduvizoZSkills;
    public SkillSign weapon;
    public SkillSign[] activeSkill = [], passiveSkill = [];

    void ShowSkills()
    {
        var skills = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>();
        raduvizoZSkills.SetActive(skills != null);
        if (skills == null)
            return;
        weapon.Show(skills.Weapon);
        SkillSign.ShowAll(activeSkill, skills.PlayerActiveSkills);
        SkillSign.ShowAll(passiveSkill, skills.PlayerPassiveSkills);
    }
}
