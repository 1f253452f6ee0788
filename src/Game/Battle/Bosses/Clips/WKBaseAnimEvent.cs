namespace Torvane;

/// <summary>
/// Hears the calls of an animator's clips and does what they say to things that they name by a path like "Wing/Gun", or by a path and a
/// word like "Wing|Open". A call that names nothing does nothing.
/// </summary>
public class WKBaseAnimEvent : Component
{
    public Transform root;                 // where paths begin; the object itself, where none is given

    readonly Dictionary<(Transform, string), SceneObject> objectCache = [];

    protected override void OnWake()
    {
        if (root == null)
            root = Transform;
    }

    public virtual void Activate() => Host.SetActive(true);

    public virtual void Deactivate() => Host.SetActive(false);

    /// <summary>"path|method": calls a method of the object in the next frame's round of calls.</summary>
    public virtual void OnInvoke(string pathAndMethod)
    {
        if (Split(pathAndMethod, out var path, out var method) && GetObject(path) is { } thing)
            After(0, () => thing.Tell(method));
    }

    public void OnEnableObject(string path) => GetObject(path)?.SetActive(true);

    public void OnDisableObject(string path) => GetObject(path)?.SetActive(false);

    /// <summary>The object at a path, hidden or not; nothing where there is none.</summary>
    public SceneObject GetObject(string path, Transform from = null)
    {
        var start = from ?? root;
        if (objectCache.TryGetValue((start, path), out var known))
            return known;
        var found = start.Find(path)?.Host;
        if (found != null)
            objectCache.Add((start, path), found);
        return found;
    }

    protected static bool Split(string argument, out string first, out string second)
    {
        var bar = argument.IndexOf('|');
        (first, second) = bar < 0 ? (argument, "") : (argument[..bar], argument[(bar + 1)..]);
        return bar >= 0;
    }
}
