namespace Torvane;

/// <summary>Records a battle and plays it again.</summary>
[StandIn]
public partial class ReplayManager : Component
{
    public static ReplayManager instance;

    public ReplayState replayState;

    /// <summary>The seed of the recorded battle.</summary>
    public int LoadDataFromFile() => 0;
}
