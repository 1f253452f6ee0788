using System.Security.Cryptography;
using System.Text;

namespace Torvane;

/// <summary>The cipher of the player's store: AES-256-CBC, as Base64 text.</summary>
public static class WKCryptography
{
    static Aes cipher;

    static Aes Cipher
    {
        get
        {
            if (cipher != null)
                return cipher;
            cipher = Aes.Create();
            cipher.Key = CipherSettings.Instance.StoreKey;
            return cipher;
        }
    }

    public static void Init() => _ = Cipher;

    public static string Encrypt(string plainText) =>
        Convert.ToBase64String(EncryptStringToBytes_Aes(plainText, CipherSettings.Instance.StoreKey, CipherSettings.Instance.StoreIV));

    /// <summary>The text, or null where it cannot be read; the stored game is then set aside if <paramref name="resetOnError"/> asks for it.</summary>
    public static string Decrypt(string cipherText, bool resetOnError = true)
    {
        var bytes = new byte[cipherText?.Length ?? 0];
        var plain = new byte[bytes.Length];
        if (Convert.TryFromBase64String(cipherText ?? "", bytes, out var length) && TryDecrypt(bytes.AsSpan(0, length), plain, out length))
            return Encoding.UTF8.GetString(plain, 0, length);
        if (resetOnError)
            WKEncryptedData.ResetToEncrypt();
        return null;
    }

    public static byte[] EncryptStringToBytes_Aes(string plainText, byte[] Key, byte[] IV)
    {
        ArgumentException.ThrowIfNullOrEmpty(plainText);
        Check(Key, IV);
        using var aes = Aes.Create();
        aes.Key = Key;
        return aes.EncryptCbc(Encoding.UTF8.GetBytes(plainText), IV);
    }

    public static string DecryptStringFromBytes_Aes(byte[] cipherText, byte[] Key, byte[] IV)
    {
        if (cipherText is not { Length: > 0 })
            throw new ArgumentNullException(nameof(cipherText));
        Check(Key, IV);
        using var aes = Aes.Create();
        aes.Key = Key;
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
        try
        {
            return Cipher.TryDecryptCbc(enciphered, CipherSettings.Instance.StoreIV, into, out length);
        }
        catch (CryptographicException)
        {
            return false;
        }
    }

    static void Check(byte[] Key, byte[] IV)
    {
        if (Key is not { Length: > 0 })
            throw new ArgumentNullException(nameof(Key));
        if (IV is not { Length: > 0 })
            throw new ArgumentNullException(nameof(IV));
    }
}
