namespace Torvane;

/// <summary>Shows an expert item that works in this battle.</summary>
[StandIn]
public partial class ExpertItemHUDSlot : Component;
