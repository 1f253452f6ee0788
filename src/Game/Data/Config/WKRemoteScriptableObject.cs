namespace Torvane;

/// <summary>A record of tuning values, one for each class: it starts as the one that ships with the game and is replaced by a downloaded one.</summary>
public abstract class WKRemoteScriptableObject<T> where T : WKRemoteScriptableObject<T>, new()
{
    static T shared;

    public static T instance
    {
        get => shared ??= new();
        set => shared = value;
    }

    [StandIn]
    public static void LoadRemoteConfig(string fileName = null, Action onLoaded = null, bool encrypt = true, bool compress = false, bool hasIOS = false) { }
}
