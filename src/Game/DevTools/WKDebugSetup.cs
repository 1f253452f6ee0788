namespace Torvane;

/// <summary>The developers' switches for the whole run.</summary>
public static class WKDebugSetup
{
    /// <summary>Log what comes again and again too.</summary>
    public static bool logRepeats;

    /// <summary>Home leads on to the daily challenge, which costs nothing.</summary>
    public static bool instantChallenge;

    [Tests("Setup")]
    static (string, Action)[] Tests() =>
    [
        (WKDebugHotkey.Is("Log repeats", logRepeats), static () => logRepeats = !logRepeats),
        (WKDebugHotkey.Is("Developers' log", WKDebug.logging), static () => WKDebug.logging = !WKDebug.logging),
        (WKDebugHotkey.Is("Log on the screen", WKDebug.showLogWindow), ItemManager.ToggelDebug),
        ("Write the log's settings", WKDebug.WriteConfig),
        (WKDebugHotkey.Is("Events in the log", EventLog.IsOn), static () => EventLog.IsOn = !EventLog.IsOn),
        (WKDebugHotkey.Is("Challenge at once", instantChallenge), static () => instantChallenge = !instantChallenge),
        (WKDebugHotkey.Is("Frames a second", FpsCounter.hasInstance), static () => UIDialogGiftCode.CheckSecret("milquab")),
        ("Combat power is N", SetPower),
        ("Region and version of matches", static () => Leave(UIPhotonRegionSelector.Show)),
        ("The first boards", static () => Leave(static () => WaitScene.LoadScene("LeaderBoard"))),
        ("Messages to the profile service", static () => ToastManager.Show($"{UpdateProfileBehaviour.currentProfile.m.Count} wait")),
    ];

    /// <summary>The panel makes room for what comes.</summary>
    static void Leave(Action open)
    {
        WKDebugHotkey.instance.Turn();
        open();
    }

    /// <summary>0 is the true one again.</summary>
    static void SetPower()
    {
        if (WKDebugHotkey.Number > 0)
            WKEncryptedData.SetInt("CheatCP", WKDebugHotkey.Number);
        else
            WKEncryptedData.DeleteKey("CheatCP");
        ItemManager.UpdateCP();
    }
}
