namespace Torvane;

/// <summary>Bullets that follow their target.</summary>
public class QorHomingShot : QorBaseShot
{
    public float _HomingAngleSpeed = 20;          // degrees a second
    public float _BetweenDelay = 0.1f;
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
    public bool useLocalAngle;
    public float angleOffset;
}
