using System.Security.Cryptography;
using System.Text;

namespace Torvane;

/// <summary>The cipher of the player's store: AES-256-CBC, as Base64 text.</summary>
public static class WKCryptography
{
    static Aes cipher;

    static Aes Cipher => cipher ??= Make(CipherSettings.Instance.StoreKey);

    public static void Init() => _ = Cipher;

    public static string Encrypt(string plainText) =>
        Convert.ToBase64String(EncryptStringToBytes_Aes(plainText, CipherSettings.Instance.StoreKey, CipherSettings.Instance.StoreIV));

    /// <summary>The text, or null where it cannot be read. That alone never harms the stored game.</summary>
    public static string Decrypt(string cipherText)
    {
        var bytes = new byte[cipherText?.Length ?? 0];
        var plain = new byte[bytes.Length];
        return Convert.TryFromBase64String(cipherText ?? "", bytes, out var length) && TryDecrypt(bytes.AsSpan(0, length), plain, out length)
            ? Encoding.UTF8.GetString(plain, 0, length) : null;
    }

    public static byte[] EncryptStringToBytes_Aes(string plainText, byte[] Key, byte[] IV)
    {
        ArgumentException.ThrowIfNullOrEmpty(plainText);
        Check(Key, IV);
        using var aes = Make(Key);
        return aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), IV);
    }

    public static string DecryptStringFromBytes_Aes(byte[] cipherText, byte[] Key, byte[] IV)
    {
        if (cipherText is not { Length: > 0 })
            throw new ArgumentNullException(nameof(cipherText));
        Check(Key, IV);
        using var aes = Make(Key);
        return Encoding.UTF8.GetString(aes.DecryptCbc(cipherText, IV));
    }

    /// <summary>The room that a text of so many bytes takes once it is enciphered.</summary>
    internal static int EncryptedLength(int plain) => plain / 16 * 16 + 16;

    internal static int Encrypt(ReadOnlySpan<byte> plain, Span<byte> into) => Cipher.EncryptCbc(plain, CipherSettings.Instance.StoreIV, into);

    internal static bool TryDecrypt(ReadOnlySpan<byte> enciphered, Span<byte> into, out int length)
    {
        length = 0;
        if (enciphered.Length == 0 || enciphered.Length % 16 != 0)
            return false;
        var aes = Cipher; // a wrong key in the settings is no damage to the text
        try
        {
            return aes.TryDecryptCbc(enciphered, CipherSettings.Instance.StoreIV, into, out length);
        }
        catch (CryptographicException)
        {
            return false;
        }
    }

    static Aes Make(byte[] key)
    {
        var aes = Aes.Create();
        aes.Key = key;
        return aes;
    }

    static void Check(byte[] Key, byte[] IV)
    {
        if (Key is not { Length: > 0 })
            throw new ArgumentNullException(nameof(Key));
        if (IV is not { Length: > 0 })
            throw new ArgumentNullException(nameof(IV));
    }
}
