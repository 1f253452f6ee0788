namespace Torvane;

/// <summary>Hurts all within an area.</summary>
[StandIn]
public class AOEDamage : Component;
