namespace Torvane;

public static partial class SyncUtils
{
    /// <summary>The day of the year on which the last daily gift came.</summary>
    public static int GetDayGameNew() => WKEncryptedData.GetInt(GAMESTATE.DAY_GAME_NEW, ItemManager.Now.DayOfYear - 1);

    /// <summary>What the profile service knows this device by; empty before it has met it.</summary>
    public static string GetPassword() => "";
}
