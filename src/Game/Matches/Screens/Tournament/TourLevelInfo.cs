namespace Torvane;

/// <summary>A wave of a tournament.</summary>
public class TourLevelInfo
{
    public string levelName;
    public float enemyHP, bossHP; // one of the two is 0
}
