/*
 * Gets a record's text through ResourceHost, undoes its packing, parses it and hands the record to
 * a callback. A readable download is also stored as plain JSON under a key made from the class
 * name; when the download fails, that stored text is parsed instead. WKRemoteScriptableObject
 * starts downloads here and puts the result in place as the shared record. Export goes the other
 * way, from a record to packed text on the clipboard.
 */
using System.Text.Json;

namespace Torvane;

/// <summary>Downloads tuning records and keeps the last good one of each, for the day on which the host cannot be reached.</summary>
public static class WKRemoteSOManager
{
    /// <summary>Completes with the downloaded record, else with the kept one, else with null.</summary>
    public static void Download<T>(string filePath, Action<T> onComplete = null, bool encrypted = true, bool compressed = false)
        where T : WKRemoteScriptableObject<T>, new()
    {
        var name = typeof(T).Name;
        ResourceHost.Get(filePath, text =>
        {
            if (!string.IsNullOrEmpty(text) && TryRead<T>(text, encrypted, compressed, out var json, out var loaded))
            {
                WKDebug.Log(DevId.Sibrel, "Downloaded " + name);
                // json is already unpacked here, so LoadFromCache needs neither flag. Saving comes
                // only after a successful parse, so an unreadable download does not replace the
                // last good one.
                SaveToCache<T>(json);
                onComplete?.Invoke(loaded);
                return;
            }
            if (ResourceHost.Address != "")
                Log.Warn($"Download {name} error");
            onComplete?.Invoke(LoadFromCache<T>());
        });
    }

    public static T LoadFromCache<T>() where T : WKRemoteScriptableObject<T>, new()
    {
        var key = CacheKey<T>();
        if (!WKEncryptedData.HasKey(key))
            return null;
        try
        {
            return Read<T>(WKEncryptedData.GetString(key));
        }
        catch (JsonException failure)
        {
            Log.Error(failure, $"Error loading {typeof(T).Name} from cache");
            return null;
        }
    }

    public static void SaveToCache<T>(string json) => WKEncryptedData.SetString(CacheKey<T>(), json);

    internal static void Export<T>(T record, bool isEncrypted, bool isCompressed)
    {
        var text = ConfigJson.Write(record);
        Log.Info($"Exporting {typeof(T).Name}:\n{text}");
        // Encryption comes before compression because TryRead undoes compression first; with both
        // flags the text passes through Base64 twice.
        if (isEncrypted)
            text = Convert.ToBase64String(WKCryptoMessage.Encrypt(text));
        if (isCompressed)
            text = Convert.ToBase64String(JsonCompressor.CompressJson(text));
        Clipboard.Text = text;
    }

    /// <summary>What arrives but cannot be read counts as not arrived.</summary>
    static bool TryRead<T>(string text, bool encrypted, bool compressed, out string json, out T record) where T : WKRemoteScriptableObject<T>, new()
    {
        json = text;
        record = null;
        try
        {
            if (compressed)
                json = JsonCompressor.DecompressJson(Convert.FromBase64String(json));
            if (encrypted)
                json = WKCryptoMessage.Decrypt(Convert.FromBase64String(json));
            record = Read<T>(json);
        }
        catch (Exception failure)
        {
            // An exception from any step, Complete included, leaves record null, so Download turns
            // to the cache.
            Log.Error(failure, $"reading the downloaded {typeof(T).Name}");
        }
        return record != null;
    }

    static T Read<T>(string json) where T : WKRemoteScriptableObject<T>, new()
    {
        var record = ConfigJson.Read<T>(json);
        record?.Complete();
        return record;
    }

    /// <summary>
    /// Renaming a class leaves its stored record behind under the old key.
    /// </summary>
    static string CacheKey<T>() => "Config_" + typeof(T).Name;
}
