using static Torvane.RaduvizoZ.CONSTANTS;

namespace Torvane;

public partial class UIRaduvizoZGameplay
{
    /// <summary>What the rest of the mode asks of the screen.</summary>
    public class Post() : Torvane.Post(0)
    {
        public Action<BOOSTER, bool> UpdateBooster;

        /// <summary>Shows a passive skill's sign with a number; a negative one is not written.</summary>
        public Action<PASSIVE_SKILL, int> UpdatePassiveSkill;

        public Action<TALENT_SKILL, bool> UpdateTalentSkill;
        public Action<List<UISkillItem.Data>> LevelUpSkills;
        public Action<int, DAMAGE_TYPE> DamageReceiving;

        /// <summary>0: a box breaks; 1: the berserker's rescue; 2: evaded; 3: the perfectionist's reward.</summary>
        public Action<int> PlayCharacterVFX;

        public Action<UIRaduvizoZGameplayAnim.ANIM> PlayAnim;
        public Action<bool> SetCardChoosing;
    }
}
