/*
 * Marks the second life of ship 10 by raising isRelife, beside the entry points for its skill.
 */
namespace Torvane;

public partial class Ship10Controller
{
    [StandIn]
    public void ActivateSkill() { }

    [StandIn]
    public void DisableSkill() { }

    [StandIn]
    public void StopSkill() { }

    [StandIn]
    public void ReStartSkill() { }

    /// <summary>Its second life.</summary>
    [StandIn]
    public void ChangeLife() => isRelife = true;
}
