namespace Torvane;

/// <summary>Plays its sound when told.</summary>
[StandIn]
public partial class SoundEffect : Component;
