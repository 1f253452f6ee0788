namespace Torvane;

/// <summary>Tuning of the ships.</summary>
[StandIn]
public partial class ShipConfig : WKRemoteScriptableObject<ShipConfig>
{
    public float[] s15ADM = [1, 1, 1]; // the damage factor of each auto mode of ship 15
    public int co7gl;    // gift enemies that costume 7 brings in a battle, at most
    public float co7gc;  // the chance of one in each wave
}
