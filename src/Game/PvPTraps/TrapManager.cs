namespace Torvane;

/// <summary>The traps of a battle.</summary>
[StandIn]
public partial class TrapManager : Component;
