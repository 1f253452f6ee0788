/*
 * Spawns pooled worms near the upper edge, in endless batches when autoSpawn is set, and lists
 * them in worms. Spawn ties each worm to this spawner and gives it its health and the enemy it
 * will heal; the worm takes itself off the list when it is disabled. Disabling the spawner kills
 * the listed worms that are still active, if killOnDisable is set.
 */
namespace Torvane;

/// <summary>Lets worms in at the upper edge, a few at a time. They die with it.</summary>
public sealed class WKSpawnWorms : Component
{
    const float Width = 0.8f;
    const int Tilt = 10;

    public Transform wormContainer;
    public bool killOnDisable = true;
    public bool autoSpawn = true;
    public float[] batchGap = [10, 15], wormGap = [1, 2];
    public int[] spawnCount = [3, 4];
    public Enemy healTarget;
    public Template wormPrefab;
    public Enemy wormPrefabEnemy;          // has the health of each
    public List<WKWorm> worms = [];
    public float x;

    public void Spawn()
    {
        x = Rand.Range(-GameManager.screenHalfWidth, GameManager.screenHalfWidth) * Width;
        var worm = PoolUtils.Spawn(wormPrefab, new(x, GameManager.screenHalfHeight)).Host.Get<WKWorm>();
        wormPrefabEnemy ??= wormPrefab.Sample.Get<WKWorm>().enemy;
        if (wormContainer != null)
            worm.Transform.SetParent(wormContainer);
        SoundManager.instance.PlaySoundFx("Infect", 0.6f, 0.5f);
        // The pool gives it back as another's.
        worm.spawner?.worms.Remove(worm);
        worm.spawner = this;
        worms.Add(worm);
        worm.enemy.maxHp = worm.enemy.hp = wormPrefabEnemy.hp;
        // Whole degrees from 0 to 9, as the upper bound is left out: positive on the left half,
        // negative or zero on the right.
        worm.nav.obj.LocalRotation = x < 0 ? Rand.Range(0, Tilt) : -Rand.Range(0, Tilt);
        worm.healTarget = healTarget;
    }

    protected override void OnEnabled()
    {
        if (autoSpawn)
            Run(SpawnBatches());
    }

    protected override void OnDisabled()
    {
        if (!killOnDisable)
            return;
        // Goes through a copy, since a worm that is disabled by its death removes itself from
        // worms, and changing a list inside its own foreach throws.
        foreach (var worm in worms.ToArray())
            if (worm.enemy.Host.Active)
                worm.enemy.Kill();
    }

    IEnumerator<Wait> SpawnBatches()
    {
        while (true)
        {
            yield return batchGap.GetRandomWithin();
            while (healTarget is { isHelpless: true })
                yield return Wait.Frame;
            for (var left = spawnCount.GetRandomBetween(); left > 0; left--)
            {
                Spawn();
                yield return wormGap.GetRandomWithin();
            }
        }
    }
}
