namespace Torvane;

/// <summary>What the services know of the device.</summary>
public static partial class SyncUtils
{
    const string DeviceFile = "device.txt";

    /// <summary>Begins the keys of all passwords.</summary>
    internal const string PasswordStart = "spw_";

    static string deviceId;

    /// <summary>Ends the program, unless the player wants to save his last progress first.</summary>
    public static void QuitApp(bool restart)
    {
        if (!StoreKeeper.MayLeave())
            return;
        if (SoundManager.instanceExists)
            SoundManager.instance.StopAllSound();
        Window.Close();
    }

    /// <summary>Made at the first start, and kept in a file of its own: wiping the progress does not change it.</summary>
    public static string GetDeviceId()
    {
        if (deviceId != null)
            return deviceId;
        if (!Files.HasFolder)
            return deviceId = "nodevice00";
        try
        {
            deviceId = Files.ReadText(DeviceFile);
            if (deviceId is not { Length: > 0 })
                Files.Write(DeviceFile, deviceId = Guid.NewGuid().ToString("N"));
        }
        catch (Exception failure) when (failure is IOException or UnauthorizedAccessException)
        {
            Log.Error(failure, "keeping the name of this device");
            deviceId ??= Guid.NewGuid().ToString("N"); // for this time
        }
        return deviceId;
    }

    /// <summary>From now on this counts as another device.</summary>
    public static void SetDeviceId(string id) => Files.Write(DeviceFile, deviceId = id);

    /// <summary>The day of the year on which the last daily gift came.</summary>
    public static int GetDayGameNew() => WKEncryptedData.GetInt(GAMESTATE.DAY_GAME_NEW, ItemManager.Now.DayOfYear - 1);

    /// <summary>What the profile service knows this device by; empty before it has met it. It belongs into no log and no upload.</summary>
    public static string GetPassword() => WKEncryptedData.GetString(PasswordKey);

    public static void SetPassword(string password)
    {
        password = string.Concat(password.Where(sign => !char.IsWhiteSpace(sign)));
        if (password == GetPassword())
            return;
        WKEncryptedData.SetString(PasswordKey, password);
        UpdateProfileBehaviour.OnSetPW();
    }

    static string PasswordKey => PasswordStart + SyncGameManager.GetCurrentOrDeviceId();
}
