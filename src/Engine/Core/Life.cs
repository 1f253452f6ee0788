namespace Torvane.Engine;

/// <summary>
/// A destroyed object equals null. "?.", "??", "is null", interfaces and generics do not see it;
/// there <see cref="Alive"/> and <see cref="OrNull"/> tell.
/// </summary>
public static class Life
{
    public static bool Alive(this object thing) => thing switch
    {
        null => false,
        Component component => !component.IsDestroyed,
        SceneObject @object => !@object.IsDestroyed,
        Transform transform => !transform.Host.IsDestroyed,
        _ => true,
    };

    /// <summary>The thing itself, or null when it is destroyed.</summary>
    public static T OrNull<T>(this T thing) where T : class => thing.Alive() ? thing : null;

    internal static bool Same(object a, bool aGone, object b, bool bGone) => aGone || bGone ? aGone == bGone : ReferenceEquals(a, b);
}
