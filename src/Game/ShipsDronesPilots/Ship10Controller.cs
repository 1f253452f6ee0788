/*
 * Keeps the state of ship 10's guard balls: their count and objects, the animators, and the flags
 * for attack and second life. ChangeLife only raises isRelife, so a second call changes nothing
 * more.
 */
namespace Torvane;

/// <summary>The balls that guard ship 10.</summary>
[StandIn]
public partial class Ship10Controller : Component
{
    public int countBall;

    // From the skin.
    public SceneObject skillShip10;
    public Animator animShip10, animSkill10;
    public List<SceneObject> ballShip10 = [];

    public bool isRelife, isAllowAttack = true;

    public void CheckBallState() { }
    public void UpdateBallImages() { }
    public void ActivateSkill() { }
    public void DisableSkill() { }
    public void StopSkill() { }
    public void ReStartSkill() { }

    /// <summary>Its second life.</summary>
    public void ChangeLife() => isRelife = true;
}
