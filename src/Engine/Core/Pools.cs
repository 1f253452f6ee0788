namespace Torvane.Engine;

/// <summary>
/// Objects of one template that are used again and again. Their components keep old field values: what belongs to one life is reset in OnEnabled.
/// </summary>
public sealed class Pool(Template template)
{
    readonly Stack<SceneObject> idle = new();

    public int Idle => idle.Count;

    /// <summary>Makes objects ahead of their use.</summary>
    public void Preload(int count)
    {
        while (idle.Count < count)
            idle.Push(Create());
    }

    /// <summary>Places an object, then activates it.</summary>
    public SceneObject Spawn(Vector2 at, float turn = 0, Transform parent = null)
    {
        var spawned = Take();
        var transform = spawned.Transform;
        if (parent is not null || transform.Parent is not null)
            transform.SetParent(parent, keepWorld: false);
        transform.Position = at;
        transform.Rotation = turn;
        spawned.life++;
        spawned.SetActive(true);
        return spawned;
    }

    /// <summary>Lets go of those that ended with their scene.</summary>
    internal void DropDestroyed()
    {
        var alive = idle.Where(static waiting => !waiting.IsDestroyed).Reverse().ToArray();
        idle.Clear();
        foreach (var waiting in alive)
            idle.Push(waiting);
    }

    internal void TakeBack(SceneObject spawned)
    {
        spawned.SetActive(false);
        idle.Push(spawned);
    }

    SceneObject Take()
    {
        while (idle.TryPop(out var found))
            if (!found.IsDestroyed && !found.ActiveSelf)
                return found;
        return Create();
    }

    /// <summary>Each new object is shown and hidden once, so that its first spawn is like any other. It is far away then: a blast hits nobody.</summary>
    SceneObject Create()
    {
        var made = template.Build();
        made.pool = this;
        made.Transform.Position = new(1000);
        made.Place();
        made.SetActive(false);
        Calm(made);
        return made;
    }

    /// <summary>Ends the tweens and delayed calls that it has begun by being shown: its first life begins them again.</summary>
    static void Calm(SceneObject made)
    {
        Tweens.Stop(made.Transform);
        foreach (var component in made.components)
        {
            Tweens.Stop(component);
            component.CancelAll();
        }
        foreach (var child in made.Transform)
            Calm(child.Host);
    }
}

/// <summary>The pools, each named by the path of its template.</summary>
public static class Pools
{
    static readonly Dictionary<string, Pool> pools = new(StringComparer.Ordinal);
    static readonly List<(SceneObject Object, int Life, double Due)> leaving = [];

    public static Pool Find(string path) => pools.GetValueOrDefault(path);

    /// <summary>The pool of a template, made at its first use.</summary>
    public static Pool Of(Template template)
    {
        if (!pools.TryGetValue(template.Path, out var pool))
            pools.Add(template.Path, pool = new(template));
        return pool;
    }

    /// <summary>Hides a pooled object for its next use. False, and nothing changes, where it is hidden already or comes from no pool.</summary>
    public static bool Despawn(SceneObject spawned)
    {
        if (spawned == null || !spawned.ActiveSelf || spawned.pool == null)
            return false;
        spawned.pool.TakeBack(spawned);
        return true;
    }

    /// <summary>The same after some scaled seconds, unless the object has begun another life by then.</summary>
    public static void Despawn(SceneObject spawned, float delay) => leaving.Add((spawned, spawned.life, Time.Now + delay));

    internal static void Step()
    {
        for (var i = leaving.Count - 1; i >= 0; i--)
        {
            var (spawned, life, due) = leaving[i];
            if (Time.Now < due)
                continue;
            leaving.RemoveAt(i);
            if (spawned.life == life)
                Despawn(spawned);
        }
    }

    internal static void DropDestroyed()
    {
        foreach (var pool in pools.Values)
            pool.DropDestroyed();
    }

    internal static void Reset()
    {
        pools.Clear();
        leaving.Clear();
    }
}
