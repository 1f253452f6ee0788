/*
 * Answers that no social account is linked, whatever type is asked.
 */
namespace Torvane;

public static partial class WKMonoAccount
{
    [StandIn]
    public static AccountType socialAccountType => AccountType.None;

    [StandIn]
    public static bool GetAccountLinked(AccountType type) => false;
}
