namespace Torvane;

/// <summary>Notices when an account was signed out by itself.</summary>
[StandIn]
public static partial class AccountLoginMonitor
{
    public static void CheckFourLogoutState() { }
}
