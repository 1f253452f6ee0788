namespace Torvane;

/// <summary>Loads the waves of the hell mode.</summary>
[StandIn]
public partial class LoadWaveHellMode : Component
{
    public void StartWave() { }
}
