namespace Torvane;

/// <summary>The stages of a daily challenge.</summary>
public partial class LevelManager
{
    public static int dailyChStage, dailyChWave;

    [StandIn]
    public void StopDelayNextFKE() { }
}
