namespace Torvane.TZScript.Gameplay.Companion;

/// <summary>A creature that swims beside the ship for a while.</summary>
[StandIn]
public partial class BaseCompanion : Component;
