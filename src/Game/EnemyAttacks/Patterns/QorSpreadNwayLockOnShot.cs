namespace Torvane;

/// <summary>Fans that leave at once, aimed at a target.</summary>
public class QorSpreadNwayLockOnShot : QorSpreadNwayShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
    public bool _Aiming;                          // later lines follow the target
}
