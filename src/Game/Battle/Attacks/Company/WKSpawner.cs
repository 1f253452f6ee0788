/*
 * Releases ships from a coroutine that StartSpawning sets going, either once or again and again
 * with a gap between them. A round is put off while the rest after a loss lasts, while the cap on
 * living ships is reached, or while an enemy above this in the scene is helpless.
 * ApplyDeathPenalty starts that rest, OnFrame counts it down, and SpawnAll reads it.
 */
namespace Torvane;

/// <summary>Brings ships again and again, and rests after a loss.</summary>
public class WKSpawner : WKSimpleSpawner
{
    const float Patience = 0.5f;

    public bool spawnOnEnable = true;
    public WKBossController owner;         // whom healers among them heal
    public WKTweener[] spawnTweens = [];
    public Particles spawnEffect;
    public bool loop = true;
    public float spawnDelay;               // before the first one
    public float gap = 2;
    public bool isFirstSpawn = true;
    public float healthMult = 1;
    public float deathPenalty = 5;
    /// <summary>
    /// Seconds of rest still to go; at 0 or below there is none.
    /// </summary>
    public float currentDeathPenalty = -1;

    protected override void OnEnabled()
    {
        currentDeathPenalty = -1;
        if (spawnOnEnable)
            StartSpawning();
    }

    protected override void OnFrame()
    {
        if (currentDeathPenalty > 0)
            currentDeathPenalty -= Time.Delta;
    }

    public void StartSpawning()
    {
        spawnedShips = [];
        // Set back here so that spawnDelay comes before the first ship of this start too;
        // SpawnNext clears it.
        isFirstSpawn = true;
        Run(SpawnAll());
    }

    /// <summary>One of its ships has died. While it has nearly all of them that makes it rest.</summary>
    public void ApplyDeathPenalty()
    {
        // With a cap of 4, a count of 3 or 4 starts the rest and a count of 2 does not, so a
        // thinned group refills at the pace of gap. Without a cap (0) there is no rest.
        if (maxShipCount >= 1 && GetAliveShipCount() >= maxShipCount - 1)
            currentDeathPenalty = deathPenalty;
    }

    IEnumerator<Wait> SpawnAll()
    {
        do
        {
            // A cap of 0 means no limit, hence the test before the count. Having no Enemy among
            // the parents does not block.
            if (currentDeathPenalty > 0 || maxShipCount != 0 && GetAliveShipCount() >= maxShipCount || InParents<Enemy>() is { isHelpless: true })
            {
                yield return Patience;
                continue;
            }
            if (isFirstSpawn && spawnDelay > 0)
                yield return spawnDelay;
            SpawnNext();
            if (loop)
                yield return gap;
        } while (loop);
    }

    void SpawnNext()
    {
        isFirstSpawn = false;
        foreach (var tween in spawnTweens)
            tween.PlayForward(true);
        if (spawnEffect != null)
            spawnEffect.Play();
        var ship = Spawn();
        ship.parentSpawner = this;
        if (owner != null && ship is WKHealer healer)
            healer.targetShip = owner;
        ship.SetHealthMult(healthMult);
    }
}
