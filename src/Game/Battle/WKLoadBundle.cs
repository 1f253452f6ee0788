namespace Torvane;

/// <summary>Levels and bosses that are fetched when they are wanted.</summary>
[StandIn]
public partial class WKLoadBundle : Component
{
    public static WKLoadBundle instance;

    /// <summary>The callback hears nothing where the object cannot be had.</summary>
    public void GetBundledObject(string bundleId, string objectName, Action<Template> callback, bool isLocal) => callback(null);

    /// <summary>True where a level has to be fetched first; the callback hears whether that went well.</summary>
    public static bool DownloadByLevel(int levelIndex, Action<bool> callback) => false;

    public static bool DownloadAll(Action<bool> callback) => false;
}
