namespace Torvane;

/// <summary>
/// Makes an enemy that no record speaks of what its kind is: one that hatched, was called or split off. It is as strong as the others of the
/// present wave, and that waits for it.
/// </summary>
public sealed class Newborn : Component
{
    const int LastWave = 9;
    const float Lowest = 0, Highest = 5.2f;

    /// <summary>As the levels call it.</summary>
    public string kind = "";

    /// <summary>How far it jumps aside first, and how long that takes.</summary>
    public float leap = 0.9f, leapTime = 0.5f;

    /// <summary>It has grown out of one that the wave waits for already.</summary>
    public bool isGrown;

    protected override void OnEnabled()
    {
        Get<Enemy>().isNotInWave = !isGrown;
        Run(Begin());
    }

    /// <summary>Whoever brings it places it after it has woken.</summary>
    IEnumerator<Wait> Begin()
    {
        yield return Wait.Frame;
        if (!isGrown)
            SpawnEnemy.count++;
        Get<Enemy>().isNotInWave = false;
        var curve = DifficultyCurve.Here;
        var wave = LevelManager.instanceExists ? Math.Min(LevelManager.GetWaveIndex(), LastWave) : LastWave;
        var record = new WaveRecord(WaveRows.One(kind, curve.Strength * (1 + curve.Growth * wave)));
        var (about, flight) = (SpawnEnemy.ReadEnemy(record), SpawnEnemy.ReadFlight(record));
        var at = Transform.Position;
        flight.paths = [at, at + WKUtils.PointOnArc(leap, Rand.Range(0f, 360))];
        // Whoever was born above the view or beside the ship comes to where he can be hit.
        flight.paths[1] = new(Math.Clamp(flight.paths[1].X, -3.1f, 3.1f), Math.Clamp(flight.paths[1].Y, Lowest, Highest));
        flight.durationMove = leapTime;
        var enemy = Get<Enemy>();
        SpawnEnemy.Inform(enemy, about, about.hp, 0, 0);
        enemy.StartNew(0, 0);
        enemy.isTeleAttack = false; // whoever was only just called does not vanish, to return beside the ship
        enemy.eFly.StartFly(flight, 0, false);
    }
}
