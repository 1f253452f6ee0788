using System.Security.Cryptography;
using System.Text;

namespace Torvane;

/// <summary>The message cipher with a password of the caller's: AES-128-CBC. Deriving a key is slow, so each password's cipher is kept.</summary>
public static class WKDynCryptoMessage
{
    const int KeyLength = 16, Iterations = 1024;

    static readonly Dictionary<string, Aes> ciphers = [];

    public static void Init(string p) => Cipher(p);

    public static byte[] CreateKey(string p) =>
        Rfc2898DeriveBytes.Pbkdf2(p, CipherSettings.Instance.MessageSalt, Iterations, HashAlgorithmName.SHA1, KeyLength);

    public static byte[] Encrypt(string plainText, string p) => Cipher(p).EncryptCbc(Encoding.UTF8.GetBytes(plainText), CipherSettings.Instance.MessageIV);

    /// <summary>Throws where the bytes or the password are wrong.</summary>
    public static string Decrypt(byte[] cipherText, string p) => Encoding.UTF8.GetString(Cipher(p).DecryptCbc(cipherText, CipherSettings.Instance.MessageIV));

    static Aes Cipher(string p)
    {
        if (ciphers.TryGetValue(p, out var cipher))
            return cipher;
        cipher = Aes.Create();
        cipher.Key = CreateKey(p);
        return ciphers[p] = cipher;
    }
}
