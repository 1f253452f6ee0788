namespace Torvane;

/// <summary>A manager of live matches that lives on from scene to scene.</summary>
public abstract class PvPSington<T> : Component where T : Component, new()
{
    protected static T _instance;

    public static T Instance =>
        _instance != null ? _instance : _instance = Scenes.Find<T>() ?? Singletons.Create<T>(Singletons.Bracketed<T>(), keep: true);
}
