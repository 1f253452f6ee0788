namespace Torvane;

/// <summary>Brings the parts of a hell wave one after another.</summary>
[StandIn]
public partial class LoadWaveHellMode : Component
{
    public void StartWave() { }
}
