namespace Torvane;

/// <summary>A record that only ships with the game, one for each class.</summary>
public abstract class WKLocalScriptableObject<T> where T : WKLocalScriptableObject<T>, new()
{
    static T shared;

    public static T instance
    {
        get => shared ??= new();
        set => shared = value;
    }
}
