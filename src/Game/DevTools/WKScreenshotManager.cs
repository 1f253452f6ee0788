namespace Torvane;

/// <summary>The tool that takes pictures for the shop's page. While it is there, the battle is quiet and its remains stay.</summary>
[StandIn]
public partial class WKScreenshotManager : Component
{
    public static WKScreenshotManager instance;
}
