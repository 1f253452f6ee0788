namespace Torvane;

/// <summary>The one of its class in a scene: the scene's own, or one made when somebody first asks. A second one removes itself.</summary>
public abstract class QorSingletonMonoBehavior<T> : Component where T : Component, new()
{
    static T _Instance;

    public static T Instance => _Instance != null ? _Instance : _Instance = Scenes.Find<T>() ?? Singletons.Create<T>(typeof(T).Name);

    public Transform _Transform => Transform;

    protected override void OnWake()
    {
        if (Instance != this)
            Host.Destroy();
    }
}
