/*
 * Deletes cached pictures, in subfolders too, once they were last written more than seven days
 * ago.
 */
using Torvane.TZScript.Utils;

namespace Torvane.TZScript;

/// <summary>Throws away, when it begins, what the picture cache has kept too long.</summary>
public sealed class CacheManager : Component
{
    static readonly TimeSpan maxCacheAge = TimeSpan.FromDays(7);

    public static void AutoDeleteOldCache()
    {
        var folder = Files.Full(TextureUtils.Folder);
        // GetFiles throws on a missing folder, so a cache not yet created ends here.
        if (!Directory.Exists(folder))
            return;
        var oldest = TimeFromToGoogle.UtcNow - maxCacheAge;
        foreach (var file in Directory.GetFiles(folder, "*", SearchOption.AllDirectories))
        {
            // Age counts from the last write; loading a picture does not renew it.
            if (File.GetLastWriteTimeUtc(file) >= oldest)
                continue;
            File.Delete(file);
            Log.Info("Deleted old cached file: " + Path.GetFileName(file));
        }
    }

    protected override void OnBegin() => AutoDeleteOldCache();
}
