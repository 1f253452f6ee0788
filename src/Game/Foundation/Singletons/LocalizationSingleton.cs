namespace Torvane.Localization;

/// <summary>A manager that lives on from scene to scene; the last one to wake counts.</summary>
public abstract class Singleton<T> : Component where T : Component, new()
{
    protected static T _instance;

    public static T Instance =>
        _instance != null ? _instance : _instance = Scenes.Find<T>() ?? Singletons.Create<T>(Singletons.Bracketed<T>(), keep: true);

    protected override void OnWake() => _instance = Get<T>();
}
