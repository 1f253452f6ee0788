namespace Torvane;

/// <summary>Brings its templates into the shared pool when told to, once.</summary>
public sealed class WKPoolModifier : Component
{
    public List<PoolEntry> objsToPool = [];

    bool inited;

    public void InitPool()
    {
        if (inited)
            return;
        inited = true;
        foreach (var entry in objsToPool)
            if (entry.Template != null)
                PoolUtils.AddToPool(entry);
    }
}
