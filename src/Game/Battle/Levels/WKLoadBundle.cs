namespace Torvane;

/// <summary>Levels and bosses in bundles of their own. All of them ship with the game: nothing has to be fetched, and no scene holds a loader.</summary>
public class WKLoadBundle : Component
{
    static readonly int[] bundleStartLevel = [81, 121], bundleStartBoss = [20, 30];

    public static WKLoadBundle instance;

    /// <summary>The callback hears nothing where the object cannot be had.</summary>
    public void GetBundledObject(string bundleId, string objectName, Action<Template> callback, bool isLocal) => callback(null);

    /// <summary>Whether a level has to be fetched first. Where not, the caller goes on by himself: a call back would begin the level twice.</summary>
    public static bool DownloadByLevel(int levelIndex, Action<bool> callback) =>
        GetBundleIndexByLevel(levelIndex) is >= 0 and var bundle && ShowPopUpQuestion(callback, "pack" + bundle);

    public static bool DownloadByBoss(int bossIndex, Action<bool> callback) =>
        GetBundleIndexByBoss(bossIndex) is >= 0 and var bundle && ShowPopUpQuestion(callback, "pack" + bundle);

    public static bool DownloadAll(Action<bool> callback) => ShowPopUpQuestion(callback, null);

    public static bool ShowPopUpQuestion(Action<bool> callback, string bundleId) => false;

    /// <summary>-1 for what has always shipped with the game.</summary>
    public static int GetBundleIndexByLevel(int levelIndex) => Array.FindLastIndex(bundleStartLevel, first => first <= levelIndex);

    public static int GetBundleIndexByBoss(int bossIndex) => Array.FindLastIndex(bundleStartBoss, first => first <= bossIndex);
}
