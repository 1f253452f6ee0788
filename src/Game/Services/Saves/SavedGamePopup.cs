namespace Torvane;

/// <summary>Lets the player choose between this device's game and the one in the cloud.</summary>
[StandIn]
public partial class SavedGamePopup : SingletonPopup<SavedGamePopup>
{
    /// <summary>The callback hears whether the other game was chosen.</summary>
    public static void Show(SyncData data, Action<bool> callback) => callback(false);
}
