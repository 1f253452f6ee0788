namespace Torvane;

/// <summary>The battle of a survival room.</summary>
[StandIn]
public partial class SurvivalGameManager : GameManager
{
    public void OnNextWaveEvent(int waveIndex) { }
}
