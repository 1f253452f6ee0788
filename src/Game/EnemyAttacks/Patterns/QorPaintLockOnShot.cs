namespace Torvane;

/// <summary>A picture drawn towards a target.</summary>
public class QorPaintLockOnShot : QorPaintShot
{
    public bool _SetTargetFromTag = true;
    public string _TargetTagName = "Player";
}
