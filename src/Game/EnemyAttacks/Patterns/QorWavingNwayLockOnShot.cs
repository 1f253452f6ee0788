namespace Torvane;

/// <summary>Fans that swing around their target.</summary>
public class QorWavingNwayLockOnShot : QorWavingNwayShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
    public bool _Aiming;                          // later lines follow the target
}
