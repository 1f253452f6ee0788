using System.Globalization;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Torvane.Engine;

/// <summary>
/// The plain preference store: whole numbers, fractions and texts by key. A key holds one value of one kind;
/// asked for as another kind it gives the fallback. It lives in memory alone until <see cref="Open"/> names its file.
/// </summary>
public static class Prefs
{
    static readonly Dictionary<string, object> values = [];
    static string file;
    static bool changed;
    static Task writing = Task.CompletedTask;
    static KeyValuePair<string, object>[] toWrite;

    public static bool Has(string key) => values.ContainsKey(key);

    public static int GetInt(string key, int fallback = 0) => values.GetValueOrDefault(key) is int value ? value : fallback;
    public static float GetFloat(string key, float fallback = 0) => values.GetValueOrDefault(key) is float value ? value : fallback;
    public static string GetString(string key, string fallback = "") => values.GetValueOrDefault(key) is string value ? value : fallback;

    public static void SetInt(string key, int value) => Set(key, value);
    public static void SetFloat(string key, float value) => Set(key, value);
    public static void SetString(string key, string value) => Set(key, value ?? "");

    public static void Delete(string key) => changed |= values.Remove(key);

    public static void DeleteAll()
    {
        changed |= values.Count > 0;
        values.Clear();
    }

    /// <summary>Writes what has changed, on another thread, so that no frame waits for the disk.</summary>
    public static void Save()
    {
        if (!changed || file == null || !Files.HasFolder)
            return;
        changed = false;
        Interlocked.Exchange(ref toWrite, [.. values]);
        writing = writing.ContinueWith(_ => WriteLatest(), TaskScheduler.Default);
    }

    /// <summary>Saves, and returns once it is on the disk.</summary>
    public static void Flush()
    {
        Save();
        writing.Wait();
    }

    /// <summary>Reads the store from a file of the data folder and keeps it there from now on.</summary>
    public static void Open(string name)
    {
        Flush();
        file = name;
        changed = false;
        values.Clear();
        if (!TryRead(name))
            changed = TryRead(Files.Previous(name));
    }

    internal static void Reset()
    {
        writing.Wait();
        file = null;
        changed = false;
        values.Clear();
    }

    static void Set(string key, object value)
    {
        values[key] = value;
        changed = true;
    }

    static void WriteLatest()
    {
        // Several saves in a row leave one thing to write.
        if (Interlocked.Exchange(ref toWrite, null) is not { } latest)
            return;
        try
        {
            Files.Write(file, Serialize(latest), keepPrevious: true);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            changed = true;
            Log.Error(failure, $"saving the preferences to {file}");
        }
    }

    /// <summary>False where the file is damaged; it is then kept beside. One that is not there is an empty store.</summary>
    static bool TryRead(string name)
    {
        byte[] bytes = null;
        try
        {
            bytes = Files.Read(name);
            if (bytes == null)
                return true;
            using var json = JsonDocument.Parse(bytes);
            foreach (var pair in json.RootElement.GetProperty("whole").EnumerateObject())
                values[pair.Name] = pair.Value.GetInt32();
            foreach (var pair in json.RootElement.GetProperty("fraction").EnumerateObject())
                values[pair.Name] = float.Parse(pair.Value.GetString() ?? "", CultureInfo.InvariantCulture);
            foreach (var pair in json.RootElement.GetProperty("text").EnumerateObject())
                values[pair.Name] = pair.Value.GetString() ?? "";
            return true;
        }
        catch (Exception failure)
        {
            values.Clear();
            Log.Error(failure, $"reading the preferences from {name}");
            if (bytes != null)
                KeepDamaged(name, bytes);
            return false;
        }
    }

    static void KeepDamaged(string name, byte[] bytes)
    {
        try
        {
            Files.Write(name + ".damaged", bytes);
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure, $"keeping the damaged {name}");
        }
    }

    static byte[] Serialize(KeyValuePair<string, object>[] pairs)
    {
        using var stream = new MemoryStream();
        using (var json = new Utf8JsonWriter(stream, new JsonWriterOptions { Indented = true, Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping }))
        {
            json.WriteStartObject();
            json.WriteStartObject("whole");
            foreach (var (key, value) in pairs)
                if (value is int whole)
                    json.WriteNumber(key, whole);
            json.WriteEndObject();
            json.WriteStartObject("fraction");
            foreach (var (key, value) in pairs)
                if (value is float fraction)
                    json.WriteString(key, fraction.ToString("R", CultureInfo.InvariantCulture)); // as text, for NaN and infinities
            json.WriteEndObject();
            json.WriteStartObject("text");
            foreach (var (key, value) in pairs)
                if (value is string text)
                    json.WriteString(key, text);
            json.WriteEndObject();
            json.WriteEndObject();
        }
        return stream.ToArray();
    }
}
