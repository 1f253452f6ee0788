namespace Torvane;

/// <summary>Fans aimed at a target.</summary>
public class QorNwayLockOnShot : QorNwayShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
    public bool _Aiming;                          // later lines follow the target
    public bool syncWeaponAim;                    // the gun turns with them
}
