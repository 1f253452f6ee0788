namespace Torvane;

/// <summary>The small operations that every part of the game reaches for. Its one component runs what needs an object.</summary>
public partial class WKUtils : Component
{
    /// <summary>The scenes through which the game starts: the store is opened, the managers are switched on.</summary>
    public static readonly string[] SceneOrder = ["Start", "First", "LoadStart"];

    static WKUtils _instance;

    /// <summary>Belongs to the scene in which it was first needed.</summary>
    public static WKUtils instance => _instance != null ? _instance : _instance = Singletons.Create<WKUtils>("[WKUtils]");

    /// <summary>"1.0", as the services and the log are told.</summary>
    public static string AppVersion { get; } = typeof(WKUtils).Assembly.GetName().Version.ToString(2);

    /// <summary>Goes on to the scene after this one in that order, and from the last back to the first.</summary>
    public static void LoadNextScene() => Scenes.Load(SceneOrder[(SceneOrder.IndexOf(Scenes.Current) + 1) % SceneOrder.Length]);
}
