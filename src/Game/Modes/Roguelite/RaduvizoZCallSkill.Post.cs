namespace Torvane;

public partial class RaduvizoZCallSkill
{
    /// <summary>The ship's skills, and what the others may ask of them.</summary>
    public class Post(RaduvizoZCallSkill host) : Torvane.Post(0)
    {
        public IReadOnlyList<RaduvizoZSkill> PlayerSkills => host.playerSkills;
        public IReadOnlyList<RaduvizoZSkill> PlayerActiveSkills => host.playerActiveSkills;
        public IReadOnlyList<RaduvizoZSkill> PlayerPassiveSkills => host.playerPassiveSkills;

        /// <summary>What may be offered in this run.</summary>
        public IReadOnlyList<RaduvizoZSkill> ActiveSkills => host.currentActiveSkills;

        public IReadOnlyList<RaduvizoZSkill> PassiveSkills => host.currentPassiveSkills;
        public IReadOnlyList<RaduvizoZSkill> WeaponSkills => host.weaponSkills;
        public RaduvizoZSkill Weapon => host.weapon;

        /// <summary>The cards of all that may be offered.</summary>
        public IReadOnlyList<CardData> AllCurrentCardData => host.allCurrentCardData;

        /// <summary>A bonus of the ship has changed that skills have worked into their objects.</summary>
        public Action UpdateSkillProp => host.UpdatePlayerSkillProperty;

        /// <summary>The ship's cooldown bonus has changed.</summary>
        public Action UpdateSkillCD => host.UpdatePlayerSkillCooldown;

        /// <summary>Takes a card.</summary>
        public Action<RaduvizoZSkill> AddSkill => host.AddSkill;

        public Action PlayIntroAnim => host.PlayIntroAnim;

        /// <summary>Lets the weapon fall silent, or fire again once no other skill keeps it silent.</summary>
        public Action<RaduvizoZSkill, bool> ActivateMainWeapon => host.ActivateWeapon;
    }
}
