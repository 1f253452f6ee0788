namespace Torvane;

/// <summary>Carries the hits of a skill's object.</summary>
[StandIn]
public class Collide2DModule : Component;
