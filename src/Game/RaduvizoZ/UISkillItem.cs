namespace Torvane;

/// <summary>A line that tells of a skill's new level.</summary>
[StandIn]
public partial class UISkillItem : Component
{
    public class Data(RaduvizoZSkill.TYPE type, Picture icon, int currentLevel, int nextLevel)
    {
        public RaduvizoZSkill.TYPE Type = type;
        public Picture Icon = icon;
        public int CurrentLevel = currentLevel, NextLevel = nextLevel;
    }
}
