namespace Torvane;

/// <summary>The ship that the player has rented.</summary>
[StandIn]
public partial class Rentmanager : Component;
