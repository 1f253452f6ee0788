using System.Text.Json;

namespace Torvane;

/// <summary>
/// Where newer tuning comes from: the address in the settings file "tuning/hosts.json", which may be a server, a folder of this machine, or
/// empty for none.
/// </summary>
static class ResourceHost
{
    const float Timeout = 10;

    static string address;

    public static string Address
    {
        get => address ??= ReadAddress();
        set => address = value;
    }

    /// <summary>Calls back with a file's text, or with null where it cannot be had.</summary>
    public static void Get(string file, Action<string> whenDone)
    {
        if (Address == "")
            whenDone(null);
        else if (Address.StartsWith("http", StringComparison.Ordinal))
            Web.Get(Address + file, reply => whenDone(reply.Ok ? reply.Text : null), Timeout);
        else
            _ = Task.Run(() => ReadFile(Path.Combine(Address, file), whenDone));
    }

    static void ReadFile(string path, Action<string> whenDone)
    {
        string text = null;
        try
        {
            text = File.Exists(path) ? File.ReadAllText(path) : null;
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure, $"reading {path}");
        }
        MainThread.Post(() => whenDone(text));
    }

    static string ReadAddress()
    {
        using var settings = JsonDocument.Parse(Content.Text("tuning/hosts.json") ?? "{}");
        return settings.RootElement.TryGetProperty("resources", out var resources) ? resources.GetString() : "";
    }
}
