/*
 * Builds the ship's scene objects and sorts all skills into the host's lists before the host
 * starts working with them. Mount loads the arms that have content, makes the passives in code and
 * passes each one to Take, which decides what is on board and what may be offered. The order of
 * these calls fixes each skill's place in the lists, and OnAddSkill reports those places.
 */
namespace Torvane;

public partial class RaduvizoZCallSkill
{
    /// <summary>The ship with all skills on board, asleep below the player's. They lie beside it in the scene, so that their shots fly by themselves.</summary>
    internal static SceneObject Mount(Transform player)
    {
        var host = new RaduvizoZCallSkill();
        var arms = new SceneObject("Arms") { Content.Load("Battle/Walls").Build() };
        foreach (var name in RaduvizoZSkillSO.Arms.Where(static name => Content.Exists("Run/" + name)))
        {
            var arm = Content.Load("Run/" + name).Build();
            arms.Add(arm);
            host.Take(arm.Get<RaduvizoZSkill>());
        }
        var passives = new SceneObject("Passives") { NanoMineSkill.Build(out var mines) };
        host.Take(mines);
        foreach (var skill in new RaduvizoZSkill[]
        {
            new AmmoSpeedSkill(), new ShipCoreSkill(), new RegenModuleSkill(), new PowerfulRecipeSkill(),
            new EnergyRecipeSkill(), new RangeRecipeSkill(), new GoldCollectorSkill(),
            new EffectCoreSkill(), new SpectrePlateSkill(), new ThrillOfTheHuntSkill(), new BattleFurySkill(), new PerfectionistTalentSkill(),
        })
        {
            passives.Add(skill);
            host.Take(skill);
        }
        arms.Add(passives);
        arms.Place();
        var hull = ShipTransformController.Build(out host.ShipTransformController);
        // Inactive, so that the host's setup waits until the ship is switched on; by then the
        // lists and the hull's controller are filled.
        var ship = new SceneObject("RaduvizoZShip", scale: 100, active: false) { host, hull };
        ship.Place(player);
        return ship;
    }

    /// <summary>What a talent has to open first is not offered before.</summary>
    void Take(RaduvizoZSkill skill)
    {
        switch (skill.SkillType)
        {
            case RaduvizoZSkill.TYPE.WEAPON:
                weaponSkills.Add(skill);
                break;
            case RaduvizoZSkill.TYPE.ACTIVE:
                activeSkills.Add(skill);
                // A talent's skill is still on board, so AddTalentActiveSkill can find it later
                // and put it among the offers.
                if (!RaduvizoZTalentSO.activeSkills.Contains(skill.Arm))
                    currentActiveSkills.Add(skill);
                break;
            // Passives and the talent skill share passiveSkills, but only passives can be offered;
            // the talent is handed out by AddTalentSkills.
            default:
                passiveSkills.Add(skill);
                if (skill.SkillType == RaduvizoZSkill.TYPE.PASSIVE)
                    currentPassiveSkills.Add(skill);
                break;
        }
    }
}
