namespace Torvane;

/// <summary>Plans the notices that call the player back.</summary>
[StandIn]
public partial class Notification : Component;
