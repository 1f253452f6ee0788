namespace Torvane.Engine;

/// <summary>A shape that meets others.</summary>
[StandIn]
public abstract class Collider : Component;
