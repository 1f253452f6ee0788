using System.Text.Json;

namespace Torvane;

/// <summary>
/// The keys of all ciphers, from the settings file "tuning/ciphers.json". They keep curious eyes out, no more: whoever has the game has them.
/// The store key must never change, or stored games cannot be read; the message values are shared with the game's services.
/// </summary>
sealed class CipherSettings
{
    const string File = "tuning/ciphers.json";

    static CipherSettings instance;

    public static CipherSettings Instance => instance ??= Load();

    public byte[] StoreKey { get; private init; }
    public byte[] StoreIV { get; private init; }
    public string MessagePassword { get; private init; }
    public byte[] MessageSalt { get; private init; }
    public byte[] MessageIV { get; private init; }
    public string ScramblerKey { get; private init; }

    static CipherSettings Load()
    {
        // Without its keys the game must not start: it would take a good store for a damaged one.
        var text = Content.Text(File) ?? throw new FileNotFoundException($"The settings of the ciphers are missing: {Path.Combine(Content.Folder, File)}");
        using var json = JsonDocument.Parse(text);
        var settings = json.RootElement;
        return new()
        {
            StoreKey = settings.GetProperty("storeKey").GetBytesFromBase64(),
            StoreIV = settings.GetProperty("storeIV").GetBytesFromBase64(),
            MessagePassword = settings.GetProperty("messagePassword").GetString(),
            MessageSalt = settings.GetProperty("messageSalt").GetBytesFromBase64(),
            MessageIV = settings.GetProperty("messageIV").GetBytesFromBase64(),
            ScramblerKey = settings.GetProperty("scramblerKey").GetString(),
        };
    }
}
