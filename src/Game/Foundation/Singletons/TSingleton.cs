/*
 * Instance returns the cached component, else finds one, else logs and makes one with keep set,
 * caching the result.
 */
namespace Torvane;

/// <summary>A manager that lives on from scene to scene.</summary>
public abstract class TSingleton<T> : Component where T : Component, new()
{
    protected static T _instance;

    public static T Instance
    {
        get
        {
            if (_instance != null)
                return _instance;
            _instance = Scenes.Find<T>();
            if (_instance != null)
                return _instance;
            Singletons.LogCreation<T>("TSingleton");
            return _instance = Singletons.Create<T>(Singletons.Bracketed<T>(), keep: true);
        }
    }

    /// <summary>
    /// Looks only at the cache, so a component that exists but is not yet cached gives false.
    /// </summary>
    public static bool hasInstance => _instance != null;
}
