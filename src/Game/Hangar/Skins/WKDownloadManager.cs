using System.Text.Json;

namespace Torvane;

/// <summary>
/// Other looks for the parts of skins, from the makers' host. A bundle is a record that
/// names, for each picture, the palette in which it is drawn. Each is had once a run.
/// </summary>
public static class WKDownloadManager
{
    public const int Variants = 10, SPRITE_LOAD_RETRIES = 3;

    static readonly Dictionary<string, Dictionary<string, Picture>> bundleCache = [];

    /// <summary>Puts a bundle on the parts of a skin. What it does not name stays.</summary>
    public static void LoadShipSprites(int ship, int skin, int variant, int version, Dictionary<string, List<SpriteRenderer>> pairs, Action<bool> callback) =>
        LoadBundle(FileOf(ship, skin, variant, version), bundle =>
        {
            foreach (var (name, picture) in bundle ?? [])
                foreach (var part in pairs.GetValueOrDefault(name) ?? [])
                    part.Picture = picture;
            callback?.Invoke(bundle != null);
        });

    /// <summary>All variants at once, by their number less one; null if one of them cannot be had.</summary>
    public static void LoadShipSpriteBundles(int ship, int skin, int version, Action<Dictionary<string, Picture>[]> callback)
    {
        var (found, left) = (new Dictionary<string, Picture>[Variants], Variants);
        for (var variant = 0; variant < Variants; variant++)
        {
            var place = variant;
            LoadBundle(FileOf(ship, skin, variant + 1, version), bundle =>
            {
                found[place] = bundle;
                if (--left == 0)
                    callback(found.Contains(null) ? null : found);
            });
        }
    }

    public static void ClearCache() => bundleCache.Clear();

    static string FileOf(int ship, int skin, int variant, int version) => $"shipskins/sh{ship}/sk{skin}/va{variant}/ve{version}/bundle";

    static void LoadBundle(string file, Action<Dictionary<string, Picture>> callback, int retries = SPRITE_LOAD_RETRIES)
    {
        if (ResourceHost.Address == "" || bundleCache.ContainsKey(file))
        {
            callback(bundleCache.GetValueOrDefault(file));
            return;
        }
        ResourceHost.Get(file, text =>
        {
            if (Read(text, file) is { } bundle)
                callback(bundleCache[file] = bundle);
            else if (retries > 0)
                LoadBundle(file, callback, retries - 1);
            else
            {
                Log.Warn("There is no " + file);
                callback(null);
            }
        });
    }

    static Dictionary<string, Picture> Read(string text, string file)
    {
        try
        {
            return string.IsNullOrEmpty(text)
                ? null
                : JsonSerializer.Deserialize<Dictionary<string, string>>(text)?.ToDictionary(static part => part.Key,
                static part => Atlas.Find(part.Key, part.Value));
        }
        catch (JsonException failure)
        {
            Log.Warn($"{file} cannot be read: {failure.Message}");
            return null;
        }
    }
}
