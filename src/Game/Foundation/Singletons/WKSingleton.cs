namespace Torvane;

/// <summary>A component that comes with its own template, "WK/" and its name; one that a scene holds already is not looked for.</summary>
public abstract class WKSingleton<T> : Component where T : Component
{
    protected static T _instance;

    public static T Instance
    {
        get
        {
            if (_instance != null)
                return _instance;
            Singletons.LogCreation<T>("WKSingleton");
            var made = Content.Load("WK/" + typeof(T).Name)?.Make();
            if (made == null)
                return null;
            made.Name = Singletons.Bracketed<T>();
            return _instance = made.Get<T>();
        }
    }

    public static bool hasInstance => _instance != null;
}
