namespace Torvane;

/// <summary>A manager of one scene: the scene's own, or one made when somebody first asks.</summary>
public abstract class Singleton<T> : Component where T : Component, new()
{
    protected static T _instance;

    public static T Instance
    {
        get
        {
            InitInstance();
            return _instance;
        }
    }

    /// <summary>Neither searches nor makes one. Ask this first where the manager is only wanted if it is there.</summary>
    public static bool instanceExists => _instance != null;

    public static void InitInstance()
    {
        if (_instance != null)
            return;
        _instance = Scenes.Find<T>();
        if (_instance != null)
            return;
        Singletons.LogCreation<T>("Singleton");
        _instance = Singletons.Create<T>(Singletons.OnDemand<T>());
    }
}
