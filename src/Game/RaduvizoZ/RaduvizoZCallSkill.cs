namespace Torvane;

/// <summary>Owns the skills of a run.</summary>
[StandIn]
public partial class RaduvizoZCallSkill : Component
{
    /// <summary>What the other parts of the mode may know.</summary>
    public class Post
    {
        public IReadOnlyList<RaduvizoZSkill> PlayerActiveSkills = [], PlayerPassiveSkills = [];
        public Action PlayIntroAnim;
    }
}
