namespace Torvane;

/// <summary>Fans that overtake one another, aimed at a target.</summary>
public class QorOverTakeNwayLockOnShot : QorOverTakeNwayShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
}
