namespace Torvane;

public partial class FBManager
{
    public static bool IsLoggedIn => false;

    public void OnLoginClick(Action<bool> callback) => callback?.Invoke(false);

    /// <summary>Asks the network for a picture; the callback hears an error, or gets it.</summary>
    public static void API(string query, Action<string, Picture> callback) => callback("not signed in", null);
}
