namespace Torvane;

public partial class RaduvizoZManager
{
    /// <summary>What a lethal hit takes in the present wave.</summary>
    [StandIn]
    public float WaveDamageEvaluate() => 1;
}
