namespace Torvane;

/// <summary>The way to the social network.</summary>
[StandIn]
public partial class FBManager : SingletonGame<FBManager>
{
    public static bool IsLoggedIn => false;

    public static void AppsFlyerTrackEvent(string name) => EventLog.Add(name, ("af_quantity", 1));
    public static void PutEventFB(string name, int value, Dictionary<string, object> parameters) { }
    public void OnLoginClick(Action<bool> callback) => callback?.Invoke(false);

    /// <summary>Asks the network for a picture; the callback hears an error, or gets it.</summary>
    public static void API(string query, Action<string, Picture> callback) => callback("not signed in", null);
}
