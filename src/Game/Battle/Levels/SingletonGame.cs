namespace Torvane;

/// <summary>A manager of the battle scene.</summary>
public abstract class SingletonGame<T> : Component where T : Component, new()
{
    protected static T _instance;

    /// <summary>The level manager may be missing once its battle is over: then this can be nothing.</summary>
    public static T Instance
    {
        get
        {
            if (_instance != null)
                return _instance;
            if (typeof(T).Name == "LevelManager")
            {
                Log.Error("WARNING: INSTANTIATING LEVELMANAGER " + new string('<', 79));
                if (!UpdateProfileBehaviour.config.canInsLM)
                    return null;
            }
            return _instance = Scenes.Find<T>() ?? Singletons.Create<T>(Singletons.OnDemand<T>());
        }
    }

    public static bool instanceExists => _instance != null;
}
