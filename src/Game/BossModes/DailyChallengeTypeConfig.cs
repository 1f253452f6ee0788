namespace Torvane;

/// <summary>One kind of daily challenge.</summary>
[StandIn]
public partial class DailyChallengeTypeConfig
{
    public class Stage
    {
        public bool canShield = true;
    }

    public bool canMerge = true;

    public List<Stage> stages = [];

    public int maxShip = 1;
}
