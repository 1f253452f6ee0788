namespace Torvane;

/// <summary>An egg: ready in its slot, dropped, and after a while what hatches from it.</summary>
public class WKEgg : Component
{
    const float EmptyTime = 2, LarvaPlace = 2;

    public string spawnId = "";            // under which what hatches is counted
    public Animator anim;                  // "Ready" and "Drop"
    public Template unitPrefab;
    public int[] spawnCount = [1, 1];      // how many hatch, both included
    public float[] spawnTime = [3, 4];     // seconds from the drop
    public SceneObject visualContainer;
    public Particles psSpawn;
    public float speed = 2;                // downwards
    public bool isDropping;

    /// <summary>It has hatched. Whoever listens sees to its end, which else comes by itself.</summary>
    public Action onHatched;

    protected override void OnEnabled()
    {
        isDropping = false;
        if (visualContainer != null)
            visualContainer.SetActive(true);
        if (anim != null)
            anim.Play("Ready", 0);
    }

    protected override void OnFrame()
    {
        if (isDropping)
            Transform.Position -= new Vector2(0, speed * Time.Delta);
    }

    public void Drop()
    {
        isDropping = true;
        Run(DelaySpawnUnits());
        if (anim != null)
            anim.Play("Drop", 0);
    }

    public void SpawnUnits()
    {
        for (var left = spawnCount.GetRandomBetween(); left > 0; left--)
            SpawnUnit();
        if (visualContainer != null)
            visualContainer.SetActive(false);
        isDropping = false;
        if (psSpawn != null)
            psSpawn.Play();
        if (onHatched != null)
            onHatched();
        else
            PoolUtils.Despawn(Transform, EmptyTime);
    }

    public void SpawnUnit()
    {
        var unit = WKEggSpawnManager.SpawnAt(unitPrefab, default);
        var spawn = unit.Host.GetOrAddComponent<WKEggSpawn>();
        if (string.IsNullOrEmpty(spawn.id))
        {
            spawn.id = spawnId;
            WKEggSpawnManager.AddSpawn(spawn);
        }
        unit.Host.SetActive(true);
        if (unit.Host.InChildren<WKBossController>(inactive: true) is { } larva)
        {
            larva.Transform.Position = Transform.Position;
            unit.Position = WKUtils.GetRandomPointOnCircle(default, LarvaPlace * MathF.Sqrt(Rand.Value));
            larva.SetLarva();
        }
        else
            unit.Position = Transform.Position;
    }

    IEnumerator<Wait> DelaySpawnUnits()
    {
        yield return spawnTime.GetRandomWithin();
        SpawnUnits();
    }
}
