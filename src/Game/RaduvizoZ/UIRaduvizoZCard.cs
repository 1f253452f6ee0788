namespace Torvane;

/// <summary>One of the cards to choose from.</summary>
[StandIn]
public partial class UIRaduvizoZCard : Component
{
    public RaduvizoZSkill Skill;
}
