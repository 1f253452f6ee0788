namespace Torvane;

/// <summary>The cipher of what the game and its services send each other outside the regular records.</summary>
public static class WKCryptoMessage
{
    public static void Init() => WKDynCryptoMessage.Init(CipherSettings.Instance.MessagePassword);

    public static byte[] CreateKey() => WKDynCryptoMessage.CreateKey(CipherSettings.Instance.MessagePassword);

    public static byte[] Encrypt(string plainText) => WKDynCryptoMessage.Encrypt(plainText, CipherSettings.Instance.MessagePassword);

    public static string Decrypt(byte[] cipherText) => WKDynCryptoMessage.Decrypt(cipherText, CipherSettings.Instance.MessagePassword);
}
