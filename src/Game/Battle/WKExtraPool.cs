namespace Torvane;

/// <summary>Brings further templates into the shared pool, a few in each frame, once in a battle.</summary>
public sealed class WKExtraPool : Component
{
    /// <summary>The ids that this battle has filled already; the battle manager empties it at the battle's end.</summary>
    public static readonly List<string> loadedExtraPools = [];

    static readonly Dictionary<string, SceneObject> createdExtraPools = [];

    public string extraPoolId = "";
    public float delay;
    public List<PoolEntry> objsToPool = [];

    bool inited;

    /// <summary>Puts the extra pool of an id into the battle, unless it is there.</summary>
    public static void CreatePool(string id)
    {
        if (createdExtraPools.GetValueOrDefault(id) != null)
            return;
        var path = "ExtraPool/" + id;
        if (!Content.Exists(path))
        {
            Log.Error("Error: Failed to load extra pool " + id);
            return;
        }
        var pool = Content.Load(path).Build();
        pool.Name = id;
        createdExtraPools[id] = pool;
        pool.Place();
    }

    public void InitPool()
    {
        // Without a battle there is nothing to fill, and the id stays free for the next one.
        var battle = GameManager.Instance;
        if (inited || battle == null)
            return;
        inited = true;
        if (!string.IsNullOrEmpty(extraPoolId) && !loadedExtraPools.AddDistinct(extraPoolId))
            return;
        battle.QueueProgPool(objsToPool.Count, left =>
        {
            if (objsToPool[left].Template != null)
                PoolUtils.AddToPool(objsToPool[left]);
        });
    }

    protected override void OnWake()
    {
        if (delay > 0)
            After(delay, InitPool);
        else
            InitPool();
    }
}
