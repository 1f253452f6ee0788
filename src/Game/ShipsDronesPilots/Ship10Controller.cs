namespace Torvane;

/// <summary>The balls that guard ship 10.</summary>
[StandIn]
public partial class Ship10Controller : Component
{
    public int countBall;

    public bool isRelife, isAllowAttack = true;

    public void CheckBallState() { }
    public void ActivateSkill() { }
    public void DisableSkill() { }
    public void StopSkill() { }
    public void ReStartSkill() { }

    /// <summary>Its second life.</summary>
    public void ChangeLife() => isRelife = true;
}
