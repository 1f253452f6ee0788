/*
 * Shows the gathered active and passive skills in the pause menu, by handing the lists from the
 * mode's current post to Fill; outside the mode the panel is hidden and nothing is read.
 */
namespace Torvane;

/// <summary>The skills that the player has gathered in the roguelite mode.</summary>
public partial class UIPause
{
    public SceneObject raduvizoZSkills;
    public Image weapon;
    public Image[] activeSkill = [], passiveSkill = [];

    void ShowSkills()
    {
        if (raduvizoZSkills == null)
            return;
        raduvizoZSkills.SetActive(GameManager.Instance.isRaduvizoZ);
        if (!GameManager.Instance.isRaduvizoZ)
            return;
        var skills = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>(0);
        Fill(activeSkill, skills?.PlayerActiveSkills ?? []);
        Fill(passiveSkill, skills?.PlayerPassiveSkills ?? []);
    }

    static void Fill(Image[] slots, IReadOnlyList<RaduvizoZSkill> skills)
    {
        // Runs over the slots, so spare ones are hidden: with 6 slots and 4 skills the last 2 go,
        // while a seventh skill would not be shown.
        for (var i = 0; i < slots.Length; i++)
        {
            slots[i].Host.SetActive(i < skills.Count);
            if (i < skills.Count)
                slots[i].Picture = skills[i].CardData.Icon;
        }
    }
}
