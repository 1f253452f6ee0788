namespace Torvane;

/// <summary>A shot of the player's side.</summary>
[StandIn]
public partial class BulletController : Component;
