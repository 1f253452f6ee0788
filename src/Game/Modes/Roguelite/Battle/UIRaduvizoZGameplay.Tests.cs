/*
 * Gives developers a list of shortcuts that act straight on the running battle, each a label with
 * an action that looks up its singletons only when it is chosen.
 */
namespace Torvane;

/// <summary>What developers may do in a run.</summary>
public partial class UIRaduvizoZGameplay
{
    static Sheet Tests() => TestList.Of(
        ("A card", static () => Ship.Level = 1),
        ("All skills", static () => Raise(1)),
        ("All skills at 5", static () => Raise(RaduvizoZSkill.MAX_LEVEL)),
        ("The weapon at 5", static () => RaduvizoZCallSkill.instance.Weapon.SkillLevel = RaduvizoZSkill.MAX_LEVEL),
        ("10 life", static () => Ship.Heal(10)),
        ("A lucky enemy", static () => RaduvizoZEnemySpawner.instance.SpawnLucky(Rand.Range(0, 3))),
        ("End this wave", static () => GameManager.Instance.ForceKillActiveEnemies()),
        ("Win", static () => GameManager.Instance.Win()));

    static void Raise(int level)
    {
        var skills = RaduvizoZEvent.ReadPost<RaduvizoZCallSkill.Post>();
        // The copy keeps the walk valid if AddSkill changes either list. The inner loop ends only
        // because AddSkill raises SkillLevel; a skill at the level or above is left as it is.
        foreach (var skill in skills.ActiveSkills.Concat(skills.PassiveSkills).ToArray())
            while (skill.SkillLevel < level)
                skills.AddSkill(skill);
    }
}
