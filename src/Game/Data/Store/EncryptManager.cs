/*
 * Mixes each character with a repeating key by XOR and wraps the result in Base64. XOR with the
 * same key undoes itself, so xorMessage serves both directions.
 */
using System.Text;

namespace Torvane;

/// <summary>Scrambles a text so that it cannot be read at a glance.</summary>
public static class EncryptManager
{
    public static string encode(string text) => Convert.ToBase64String(Encoding.UTF8.GetBytes(xorMessage(text).Trim()));

    public static string decode(string text) => xorMessage(Encoding.UTF8.GetString(Convert.FromBase64String(text))).Trim();

    public static string xorMessage(string message)
    {
        if (message == null)
            return null;
        var key = CipherSettings.Instance.ScramblerKey;
        return string.Create(message.Length, (message, key), static (mixed, from) =>
        {
            // The key starts over when it runs out: with 3 key characters, index 4 uses key
            // character 1. It must not be empty.
            for (var i = 0; i < mixed.Length; i++)
                mixed[i] = (char)(from.message[i] ^ from.key[i % from.key.Length]);
        });
    }
}
