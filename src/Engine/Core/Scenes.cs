namespace Torvane.Engine;

/// <summary>Marks the method that puts a scene together.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SceneAttribute(string name) : Attribute
{
    public string Name => name;
}

/// <summary>A scene on its way in: how far it is, and whether it may open.</summary>
public sealed class SceneLoad
{
    internal const float Ready = 0.9f;

    public string Name { get; internal init; }

    /// <summary>0 to 0.9 while it is prepared, 1 when it is open.</summary>
    public float Progress { get; internal set; }

    /// <summary>Holds the finished scene back until this is false.</summary>
    public bool Hold { get; set; }

    public bool Done => Progress >= 1;
}

/// <summary>The loaded scene, and finding things in it.</summary>
public static class Scenes
{
    static readonly Dictionary<string, Func<IEnumerable<SceneObject>>> builders = [];
    static readonly List<SceneLoad> loads = [];
    static long openedAt = -1;

    /// <summary>Called after the components of a new scene have woken and before they begin.</summary>
    public static event Action<string> Loaded;

    public static string Current { get; private set; } = "";

    /// <summary>True while the old scene is being taken down.</summary>
    public static bool Unloading { get; private set; }

    /// <summary>True until the components of a new scene begin: it is not fit to be seen yet.</summary>
    internal static bool IsNew => openedAt == Time.Frame;

    /// <summary>Counts changes of the tree's shape, for those who draw in its order.</summary>
    internal static int TreeVersion { get; private set; }

    internal static List<Transform> Roots { get; } = [];

    public static IReadOnlyCollection<string> Names => builders.Keys;

    public static bool Exists(string name) => builders.ContainsKey(name);

    /// <summary>Replaces the scene at the end of this frame.</summary>
    public static void Load(string name) => loads.Add(new() { Name = name, Progress = SceneLoad.Ready });

    /// <summary>Prepares a scene while the old one runs on.</summary>
    public static SceneLoad LoadAsync(string name)
    {
        var load = new SceneLoad { Name = name };
        loads.Add(load);
        return load;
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
        for (var i = 0; i < loads.Count; i++)
        {
            var load = loads[i];
            if (load.Progress < SceneLoad.Ready)
            {
                load.Progress = Math.Min(SceneLoad.Ready, load.Progress + 0.1f);
                continue;
            }
            if (load.Hold)
                continue;
            loads.Clear();
            Open(load);
            return;
        }
    }

    internal static void Reset()
    {
        Unloading = true;
        for (var i = Roots.Count - 1; i >= 0; i--)
            Roots[i].Host.DestroyNow();
        Unloading = false;
        loads.Clear();
        Loaded = null;
        Current = "";
        openedAt = -1;
    }

    static void Open(SceneLoad load)
    {
        if (!builders.TryGetValue(load.Name, out var build))
        {
            Log.Error($"There is no scene \"{load.Name}\".");
            load.Progress = 1;
            return;
        }
        Unloading = true;
        for (var i = Roots.Count - 1; i >= 0; i--)
            if (i < Roots.Count && !Roots[i].Host.IsKept)
                Roots[i].Host.DestroyNow();
        Unloading = false;

        Current = load.Name;
        openedAt = Time.Frame;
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
        Loaded?.Invoke(load.Name);
    }
}
