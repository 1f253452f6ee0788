using System.Diagnostics;

namespace Torvane.Engine;

/// <summary>Opens addresses in the player's browser.</summary>
public static class Links
{
    /// <summary>Takes http and https only, since any text may come from a server. True when a browser was asked.</summary>
    public static bool Open(string address)
    {
        if (!IsWeb(address))
        {
            Log.Warn($"Not a web address, so not opened: \"{address}\"");
            return false;
        }
        return Start(new Uri(address).AbsoluteUri);
    }

    /// <summary>Begins a letter in the player's mail program.</summary>
    public static bool Mail(string to, string subject) => Start($"mailto:{Uri.EscapeDataString(to)}?subject={Uri.EscapeDataString(subject)}");

    internal static bool IsWeb(string address) =>
        Uri.TryCreate(address, UriKind.Absolute, out var link) && (link.Scheme == Uri.UriSchemeHttp || link.Scheme == Uri.UriSchemeHttps);

    static bool Start(string address)
    {
        if (!Window.IsOpen)
            return false;
        var start = OperatingSystem.IsLinux() ? new ProcessStartInfo("xdg-open")
            : OperatingSystem.IsMacOS() ? new ProcessStartInfo("open")
            : new ProcessStartInfo(address) { UseShellExecute = true };
        if (!start.UseShellExecute)
            start.ArgumentList.Add(address);
        try
        {
            using var browser = Process.Start(start);
            return true;
        }
        catch (System.ComponentModel.Win32Exception failure)
        {
            Log.Warn($"No program could be opened for {address}: {failure.Message}");
            return false;
        }
    }
}
