namespace Torvane;

public partial class WKLoadBundle
{
    /// <summary>True where a level has to be fetched first; the callback hears whether that went well.</summary>
    [StandIn]
    public static bool DownloadByLevel(int levelIndex, Action<bool> callback) => false;

    [StandIn]
    public static bool DownloadAll(Action<bool> callback) => false;
}
