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
        EventLog.Add("FIRST_OPEN", ("country", FlagManager.GetMyContryCode()));
    }
}
