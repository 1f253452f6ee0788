namespace Torvane;

/// <summary>Downloads other pictures for the ships' skins.</summary>
[StandIn]
public partial class WKDownloadManager : Component
{
    public static void LoadShipSprites(int ship, int skin, int variant, int version, Dictionary<string, List<SpriteRenderer>> pairs, Action<bool> callback) =>
        callback?.Invoke(false);
}
