namespace Torvane;

/// <summary>The look of a fire ball of ship 9.</summary>
[StandIn]
public partial class FireBallParticle : Component;
