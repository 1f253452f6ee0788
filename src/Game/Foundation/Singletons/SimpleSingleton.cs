namespace Torvane;

/// <summary>A component that a scene has or has not: it is never made on demand, and the last one to wake counts.</summary>
public abstract class SimpleSingleton<T> : Component where T : Component
{
    protected static T _instance;

    public static T Instance => _instance != null ? _instance : _instance = Scenes.Find<T>();

    public static bool instanceExists => _instance != null;

    protected override void OnWake() => _instance = Get<T>();
}
