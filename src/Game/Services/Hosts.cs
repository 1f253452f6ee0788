using System.Text.Json;

namespace Torvane;

/// <summary>
/// Where the game's services are. The settings file "tuning/hosts.json" says it
/// under "world": "local" for the world inside this program, "none" for none at
/// all, or the address of a server, or several with blanks between them.
/// </summary>
public static class Hosts
{
    const string None = "none";

    static string[] addresses;
    static int current;

    /// <summary>A server or folder with newer tuning, or empty.</summary>
    public static string Resources => Read("resources", "");

    /// <summary>Sets up what answers the game, once in a run.</summary>
    public static void Open()
    {
        SyncGameManager.ForgetIfAsked();
        var world = Read("world", Service.Local);
        Web.Cut = world == None;
        if (world != Service.Local)
            return;
        Web.Server = LocalWorld.Answer;
        WebSocket.Server = FriendLine.Take;
        PvPPhotonEventHandler.Service = RoomHub.Rooms.Connect;
        RoomHub.HasBots = true;
    }

    /// <summary>Teaches the world inside to read and write, so that no request halts a screen for it. It takes a second.</summary>
    public static void WarmUp()
    {
        if (Web.Server == LocalWorld.Answer)
            LocalWorld.WarmUp();
    }

    /// <summary>The address to ask. After a failed try it is the next one, which is then kept.</summary>
    internal static string Address(int failures)
    {
        addresses ??= Read("world", Service.Local).Split(' ', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries);
        if (failures > 0)
            current++;
        return addresses.Length == 0 ? None : addresses[current % addresses.Length].TrimEnd('/');
    }

    static string Read(string name, string otherwise)
    {
        using var settings = JsonDocument.Parse(Content.Text("tuning/hosts.json") ?? "{}");
        return settings.RootElement.TryGetProperty(name, out var value) ? value.GetString() : otherwise;
    }
}
