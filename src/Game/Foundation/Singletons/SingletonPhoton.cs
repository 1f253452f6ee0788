/*
 * Shares one component per type argument: the cached one, else one found, else one made without
 * keep.
 */
namespace Torvane;

/// <summary>A scene's part in live matches.</summary>
public abstract class SingletonPhoton<T> : Component where T : Component, new()
{
    protected static T _instance;

    public static T Instance =>
        _instance != null ? _instance : _instance = Scenes.Find<T>() ?? Singletons.Create<T>(Singletons.OnDemand<T>());
}
