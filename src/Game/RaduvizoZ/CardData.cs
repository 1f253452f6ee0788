namespace Torvane;

/// <summary>The card of a skill.</summary>
[StandIn]
public partial record struct CardData(string Name, Picture Icon);
