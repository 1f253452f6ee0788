namespace Torvane;

/// <summary>A chat channel.</summary>
[StandIn]
public partial class ChannelData
{
}
