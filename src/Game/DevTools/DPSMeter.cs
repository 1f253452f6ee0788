namespace Torvane;

/// <summary>Shows how much damage the player does in a second.</summary>
[StandIn]
public partial class DPSMeter : SimpleSingleton<DPSMeter>
{
    public float averageDPS, averageWaveDPS;

    public void EndWave() { }
    public void AddDamage(float damage) { }
}
