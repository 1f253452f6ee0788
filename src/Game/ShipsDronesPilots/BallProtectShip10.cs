namespace Torvane;

/// <summary>A ball that guards ship 10.</summary>
[StandIn]
public partial class BallProtectShip10 : Component
{
    public bool isEvolve;
    public float dmg;
}
