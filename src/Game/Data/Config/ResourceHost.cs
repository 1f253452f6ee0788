/*
 * Fetches text from the place that Address names: a web host if it starts with http, nowhere if it
 * is empty, a folder otherwise.
 */
namespace Torvane;

/// <summary>Where newer tuning comes from: <see cref="Hosts.Resources"/>.</summary>
static class ResourceHost
{
    const float Timeout = 10;

    static string address;

    public static string Address
    {
        // Read from Hosts once and then kept; setting null makes the next get read it again.
        get => address ??= Hosts.Resources;
        set => address = value;
    }

    /// <summary>
    /// Every string starts with the empty one, so an empty Address is ruled out first.
    /// </summary>
    public static bool Has(string url) => Address != "" && url.StartsWith(Address, StringComparison.Ordinal);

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
        // ReadFile runs on a pool thread, so the callback is handed to the main thread.
        MainThread.Post(() => whenDone(text));
    }
}
