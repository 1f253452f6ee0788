/*
 * Holds the settings of a ring shot: delay, choice of angle, homing and target tag.
 */
namespace Torvane;

/// <summary>A ring.</summary>
public class QorCircleShot : QorBaseShot
{
    public float _BetweenDelay;
    public bool useRandomAngle, useLocalAngle;
    public float homingAngleSpeed, homingAngleSpeedOverTime;
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
}
