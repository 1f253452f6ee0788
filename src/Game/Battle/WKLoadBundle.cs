namespace Torvane;

/// <summary>Levels and bosses that are fetched when they are wanted.</summary>
[StandIn]
public partial class WKLoadBundle : Component
{
    public static WKLoadBundle instance;

    /// <summary>The callback hears nothing where the object cannot be had.</summary>
    public void GetBundledObject(string bundleId, string objectName, Action<Template> callback, bool isLocal) => callback(null);
}
