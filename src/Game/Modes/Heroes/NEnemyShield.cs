namespace Torvane;

/// <summary>Enemy kit of the hero modes: carries a shield.</summary>
[StandIn]
public partial class NEnemyShield : Component;
