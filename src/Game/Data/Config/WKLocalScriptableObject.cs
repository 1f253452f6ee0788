namespace Torvane;

/// <summary>A record that only ships with the game, one for each class.</summary>
public abstract class WKLocalScriptableObject<T> where T : WKLocalScriptableObject<T>, new()
{
    public static T instance
    {
        get => SharedRecord<T>.Get(static () => new());
        set => SharedRecord<T>.Set(value);
    }
}
