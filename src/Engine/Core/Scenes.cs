namespace Torvane.Engine;

/// <summary>Marks the method that puts a scene together. Without a name it marks one that names several, each with what puts it together.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name = null) : MarkAttribute
{
    public string Name => name;
}

/// <summary>A scene on its way in: how far it is, and whether it may open.</summary>
public sealed class SceneLoad
{
    internal const float Ready = 0.9f;

    internal SceneLoad successor;

    public string Name { get; internal init; }

    /// <summary>0 to 0.9 while it waits for its turn, 1 when it is open.</summary>
    public float Progress { get; internal set; }

    /// <summary>Holds the scene back until this is false.</summary>
    public bool Hold { get; set; }

    /// <summary>It is open, or the one that was asked for after it.</summary>
    public bool Done => successor?.Done ?? Progress >= 1;
}

/// <summary>The loaded scene, and finding things in it.</summary>
public static class Scenes
{
    static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> builders = [];
    static SceneLoad next;

    public static string Current { get; private set; } = "";

    /// <summary>True while the old scene is being taken down.</summary>
    public static bool Unloading { get; private set; }

    /// <summary>The frame in which the scene has opened.</summary>
    internal static long OpenedAt { get; private set; } = -1;

    /// <summary>True until the components of a new scene begin: it is not fit to be seen yet.</summary>
    internal static bool IsNew => OpenedAt == Time.Frame;

    /// <summary>Counts changes of the tree's shape, for those who draw in its order.</summary>
    internal static int TreeVersion { get; private set; }

    internal static List<Transform> Roots { get; } = [];

    public static IReadOnlyCollection<string> Names => builders.Keys;

    public static bool Exists(string name) => builders.ContainsKey(name);

    /// <summary>Replaces the scene at the end of this frame. Of two wishes, of either kind, the later one counts.</summary>
    public static void Load(string name) => LoadAsync(name).Progress = SceneLoad.Ready;

    /// <summary>Replaces the scene in some frames, or when it is no longer held back.</summary>
    public static SceneLoad LoadAsync(string name)
    {
        var load = new SceneLoad { Name = name };
        if (next != null)
            next.successor = load;
        return next = load;
    }

    public static T Find<T>() where T : class => Lookups.First<T>();

    /// <summary>All active ones, in the order of their activation.</summary>
    public static void FindAll<T>(List<T> into) where T : class => Lookups.All(into);

    public static List<T> FindAll<T>() where T : class
    {
        var found = new List<T>();
        Lookups.All(found);
        return found;
    }

    /// <summary>All in the order of the tree, those that are hidden included.</summary>
    public static List<T> FindAll<T>(bool inactive) where T : class
    {
        var found = new List<T>();
        foreach (var root in Roots)
            root.Host.InChildren(found, inactive);
        return found;
    }

    public static SceneObject FindTag(string tag) => Lookups.ByTag(tag);

    /// <summary>The active object at a path from a root, like "Screen/Buttons/Play".</summary>
    public static SceneObject FindPath(string path)
    {
        var split = path.IndexOf('/');
        var root = split < 0 ? path : path[..split];
        foreach (var candidate in Roots)
        {
            if (candidate.Host.Name != root)
                continue;
            var found = split < 0 ? candidate : candidate.Find(path[(split + 1)..]);
            if (found is not null && found.Host.Active)
                return found.Host;
        }
        return null;
    }

    internal static void Register(string name, Func<IEnumerable<SceneObject>> build)
    {
        if (!builders.TryAdd(name, build))
            Log.Error($"Two scenes are called \"{name}\".");
    }

    internal static void TreeChanged() => TreeVersion++;

    internal static void Step()
    {
        if (next == null)
            return;
        if (next.Progress < SceneLoad.Ready)
            next.Progress = Math.Min(SceneLoad.Ready, next.Progress + 0.1f);
        else if (!next.Hold)
        {
            var load = next;
            next = null; // the new scene may ask for another
            Open(load);
        }
    }

    internal static void Reset()
    {
        Clear(keep: false);
        next = null;
        Current = "";
        OpenedAt = -1;
    }

    static void Open(SceneLoad load)
    {
        if (!builders.TryGetValue(load.Name, out var build))
        {
            Log.Error($"There is no scene \"{load.Name}\".");
            load.Progress = 1;
            return;
        }
        Clear(keep: true);
        Current = load.Name;
        OpenedAt = Time.Frame;
        Time.SceneLoaded();
        var scene = new List<SceneObject>();
        try
        {
            scene.AddRange(build());
        }
        catch (Exception exception)
        {
            Log.Error(exception, $"Building the scene \"{load.Name}\"");
        }
        Activation.Show(scene);
        load.Progress = 1;
    }

    /// <summary>Ends all that stands in the scene but for one root, and for what survives scenes.</summary>
    public static void ClearAround(SceneObject root) => Clear(keep: true, root);

    /// <summary>Ends what stands in the scene, then what somebody has left there at his end.</summary>
    static void Clear(bool keep, SceneObject root = null)
    {
        Unloading = true;
        for (var round = 0; round < 2; round++)
            for (var i = Roots.Count - 1; i >= 0; i--)
                if (i < Roots.Count && !(keep && Roots[i].Host.IsKept) && !ReferenceEquals(Roots[i].Host, root))
                    Roots[i].Host.DestroyNow();
        Unloading = false;
        Pools.DropDestroyed();
    }
}
