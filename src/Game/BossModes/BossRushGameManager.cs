namespace Torvane;

/// <summary>The clock and the drones of a boss rush.</summary>
[StandIn]
public partial class BossRushGameManager : Singleton<BossRushGameManager>
{
    public float totalTime = 180;
    public bool allowCount = true;

    public void ActiveDrone() { }
}
