namespace Torvane;

/// <summary>The escort of ship 11: one of ice, one of fire.</summary>
[StandIn]
public class DroneShip11 : WKEvolve3Drone;
