namespace Torvane;

/// <summary>A ring whose gap faces the target.</summary>
public class QorHoleCircleLockOnShot : QorHoleCircleShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
}
