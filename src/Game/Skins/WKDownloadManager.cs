namespace Torvane;

/// <summary>Other pictures for the ships' skins. There is no host to have them from, so each skin keeps its own.</summary>
public static class WKDownloadManager
{
    public static void LoadShipSprites(int ship, int skin, int variant, int version, Dictionary<string, List<SpriteRenderer>> pairs, Action<bool> callback) =>
        callback?.Invoke(false);
}
