namespace Torvane;

/// <summary>
/// What a battle spawns often comes from the shared pool and goes back to it. A template below "Pools/" can be spawned by
/// its name alone.
/// </summary>
public static class PoolUtils
{
    const string Folder = "Pools/";

    /// <summary>Spares battles a new text for every shot.</summary>
    static readonly Dictionary<string, string> paths = [];

    public static bool Exists(string name) => Pools.Find(name) != null || Content.Exists(Folder + name);

    /// <summary>Placed, then activated.</summary>
    public static Transform Spawn(Template template, Vector2 position, float rotation = 0) =>
        Pools.Of(template).Spawn(position, rotation).Transform;

    /// <summary>Nothing, and a logged error, where there is no such template.</summary>
    public static Transform Spawn(string name, Vector2 position, float rotation = 0)
    {
        if (!paths.TryGetValue(name, out var path))
            paths.Add(name, path = Folder + name);
        var template = Content.Load(path);
        return template == null ? null : Spawn(template, position, rotation);
    }

    public static T Spawn<T>(Template template, Vector2 position, float rotation = 0) where T : class =>
        Spawn(template, position, rotation).Host.Get<T>();

    public static T Spawn<T>(string name, Vector2 position, float rotation = 0) where T : class =>
        Spawn(name, position, rotation)?.Host.Get<T>();

    /// <summary>False, and nothing changes, for an object that is hidden already.</summary>
    /// <param name="resetParent">Takes it off the object on which it was hung.</param>
    public static bool Despawn(Transform transform, bool resetParent)
    {
        if (!transform.Host.ActiveSelf)
            return false;
        if (resetParent)
            transform.SetParent(null);
        return Pools.Despawn(transform.Host);
    }

    /// <summary>The same after some seconds, unless it has begun another life by then.</summary>
    public static void Despawn(Transform transform, float time)
    {
        if (transform.Host.ActiveSelf)
            Pools.Despawn(transform.Host, time);
    }

    /// <summary>Makes the objects of an entry ahead of their use.</summary>
    public static void AddToPool(PoolEntry entry) => Pools.Of(entry.Template).Preload(entry.Preload);
}
