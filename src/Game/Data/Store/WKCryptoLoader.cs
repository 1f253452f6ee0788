namespace Torvane;

/// <summary>Opens the player's store when the first scene wakes, and then the next scene.</summary>
public class WKCryptoLoader : Component
{
    public static WKCryptoLoader instance;

    public bool useRemoteSO = true;
    public bool uniXtest, warnSaves;
    public string deviceId = "";
    public int bv;

    static readonly string[] arguments = Environment.GetCommandLineArgs();

    protected override void OnWake()
    {
        instance = this;
        WKEncryptedData.Init();
    }

    /// <summary>What follows the last such argument of the command line, or null.</summary>
    public static string GetStartupParameter(string parameter)
    {
        var at = Array.LastIndexOf(arguments, parameter);
        return at >= 0 && at + 1 < arguments.Length ? arguments[at + 1] : null;
    }

    /// <summary>-1 when it is missing, 0 when it is no number.</summary>
    public static int GetStartupParamInt(string parameter) =>
        GetStartupParameter(parameter) is { } text ? int.TryParse(text, out var value) ? value : 0 : -1;

    /// <summary>Begins as another device, which deletes the progress on this one.</summary>
    public void RandomizeDeviceId() => DialogConfirm.Show(
        "Are you sure you want to generate a new device id? This will delete all local data.", OnYesAction: () =>
        {
            SyncUtils.SetDeviceId(deviceId = Guid.NewGuid().ToString("N"));
            SyncGameManager.CreateNewGame();
        });
}
