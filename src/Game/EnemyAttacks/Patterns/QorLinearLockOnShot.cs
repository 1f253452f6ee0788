namespace Torvane;

/// <summary>A stream aimed at a target.</summary>
public class QorLinearLockOnShot : QorLinearShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
    public bool _Aiming;                          // later lines follow the target
    public bool rotateOnAim;                      // the gun turns with it
    public QorUtil.AXIS defaultAxis;
}
