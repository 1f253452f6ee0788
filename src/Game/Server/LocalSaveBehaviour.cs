namespace Torvane;

/// <summary>Sends the saved game to the makers, for those who look into a player's trouble.</summary>
public static partial class LocalSaveBehaviour
{
    /// <summary>Answers whether it has arrived.</summary>
    public static void Request(string data, Action<bool> whenDone) => 
        RequestBehaviour.PostRequest(new DebugSaveGameRequest { data = new() { id = SyncGameManager.GetCurrentOrDeviceId(), data = data } },
            reply => whenDone?.Invoke(reply.status == Reply.OK));
}
