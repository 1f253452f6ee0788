namespace Torvane;

/// <summary>What the makers' own service would hear. It goes to the <see cref="EventLog"/>, as no report leaves this machine.</summary>
public static class ZELAnalyticManager
{
    /// <summary>Once for each player.</summary>
    public static void FirstOpenReport()
    {
        const string IsOpen = "zelfisrtOpen";
        if (WKEncryptedData.GetInt(IsOpen, 1) != 1)
            return;
        WKEncryptedData.SetInt(IsOpen, 0);
        Report("FIRST_OPEN");
    }

    public static void SessionStart()
    {
        Report("SESSION_START");
        Report("USER_RETENTION");
    }

    /// <summary>What the player's stay is worth to the makers.</summary>
    /// <param name="kind">AD_INTER, AD_REWARD or IAP.</param>
    public static void LTVReport(string kind, float amount) => Report("USER_ACTIVITY", ("actType", kind), ("amount", amount));

    static void Report(string name, params ReadOnlySpan<(string, object)> more) => EventLog.Add(name, [("country", FlagManager.GetMyContryCode()), .. more]);
}
