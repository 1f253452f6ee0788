using System.Security.Cryptography;
using System.Text;

namespace Torvane;

/// <summary>The account that the progress belongs to: one on this machine, signed in nowhere.</summary>
public static partial class WKMonoAccount
{
    const string Key = "primeAccountId_202304030";
    const uint LeastNumber = 10_000_000;

    /// <summary>Without one, the current account or the device takes its place for good.</summary>
    public static string primeAccountId
    {
        get
        {
            if (WKEncryptedData.GetString(Key) is { Length: > 0 } id)
                return id;
            id = SyncGameManager.GetCurrentOrDeviceId();
            WKEncryptedData.SetString(Key, id);
            return id;
        }
    }

    public static AccountType socialAccountType => AccountType.None;

    /// <summary>The number that players see in place of the long id; "0" without one.</summary>
    public static string numId =>
        primeAccountId is { Length: > 0 } id ? $"{LeastNumber + BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes(id))) % (9 * LeastNumber)}" : "0";

    public static bool GetAccountLinked(AccountType type) => false;
}
