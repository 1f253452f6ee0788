namespace Torvane.ZELPlugins;

/// <summary>A plug-in's manager in one scene. A second one that wakes removes itself with its object.</summary>
public abstract class Singleton<T> : Component where T : Component, new()
{
    protected static T _instance;

    public static T Instance =>
        _instance != null ? _instance : _instance = Scenes.Find<T>() ?? Singletons.Create<T>(Singletons.Bracketed<T>());

    public static bool hasInstance => _instance != null;

    protected override void OnWake()
    {
        if (Instance != this)
            Host.Destroy();
    }
}
