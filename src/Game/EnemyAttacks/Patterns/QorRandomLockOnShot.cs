namespace Torvane;

/// <summary>A spray aimed at a target.</summary>
public class QorRandomLockOnShot : QorRandomShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
    public bool _Aiming;                          // later lines follow the target
}
