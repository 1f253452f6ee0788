namespace Torvane;

/// <summary>An invitation to play that stands in a chat.</summary>
[StandIn]
public partial class PWMData
{
}
