namespace Torvane;

/// <summary>The base of every battle manager: while it is enabled it hears what happens in a live match.</summary>
[StandIn]
public abstract class PvPGameBehaviour : Component;
