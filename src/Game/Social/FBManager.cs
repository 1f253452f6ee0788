namespace Torvane;

/// <summary>The way to the social network.</summary>
[StandIn]
public partial class FBManager : SingletonGame<FBManager>;
