namespace Torvane;

/// <summary>Which timed rounds of live matches run, and until when.</summary>
[StandIn]
public class PvpMultiverseSetting;
