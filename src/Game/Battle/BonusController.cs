namespace Torvane;

/// <summary>A pickup: more power, the super power, or another ship.</summary>
[StandIn]
public partial class BonusController : Component;
