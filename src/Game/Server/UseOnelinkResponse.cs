namespace Torvane;

/// <summary>The present that a link into the game brought.</summary>
[StandIn]
public record UseOnelinkResponse(int gold, int crystal, int stone, string code);
