/*
 * Keeps one pooled egg ready as a child of the slot. Launch drops it, takes the slot off its
 * group's availSlots and loads again; CorLoad waits loadTime, spawns a random prefab and lists the
 * slot once more.
 */
namespace Torvane;

/// <summary>Holds an egg until it is launched, and then the next one.</summary>
public class WKEggSlot : Component
{
    public Template[] eggPrefabs = [];
    public float loadTime = 0.5f;
    public WKEgg loadedEgg;
    public WKEggSlotGroup group;

    protected override void OnEnabled() => Load();

    public void Load() => Run(CorLoad());

    public void Launch()
    {
        if (loadedEgg == null)
            return;
        // Let go of first, so that the falling egg no longer moves with the slot.
        loadedEgg.Transform.SetParent(null);
        loadedEgg.Drop();
        loadedEgg = null;
        if (group != null)
            group.availSlots.Remove(this);
        Load();
    }

    IEnumerator<Wait> CorLoad()
    {
        if (loadedEgg != null || eggPrefabs.Length == 0)
            yield break;
        yield return loadTime;
        var egg = PoolUtils.Spawn(eggPrefabs[Rand.Range(0, eggPrefabs.Length)], Transform.Position, Transform.Rotation);
        loadedEgg = egg.Host.Get<WKEgg>();
        egg.SetParent(Transform);
        egg.Host.SetActive(true);
        if (group != null)
            group.availSlots.AddDistinct(this);
    }
}
