namespace Torvane;

/// <summary>Fans of snaking bullets, aimed at a target.</summary>
public class QorSinWaveBulletNwayLockOnShot : QorSinWaveBulletNwayShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
    public bool _Aiming;                          // later lines follow the target
}
