/*
 * Fits the enemies and rocks of a run to the chapter row of the current wave. Adjust sets health
 * and fire on each record and sends those of small waves on to Scatter, which weakens them and
 * gives them a path from RaduvizoZEnemySpawner. Welcome then works on the enemy itself, and Harden
 * gives rocks health from the same row.
 */
namespace Torvane;

/// <summary>A chapter knows how strong its waves are. Small ones come between them, and fly the paths of their own spawner.</summary>
partial class RaduvizoZMode
{
    const float Size = 0.9f;

    /// <summary>
    /// The spawner must have chosen its pathIndex before this runs. If that is out of range, the
    /// enemy is still weakened and kept from firing, but its flight keeps its own paths and times.
    /// </summary>
    static void Scatter(EnemyObject record, EnemyFlyObject flight, int index)
    {
        const int Twist = 5;
        record.hp /= 5;
        flight.loopPath = record.isFire = false;
        var spawner = RaduvizoZEnemySpawner.instance;
        // The order is the meaning of pathIndex, and Twist has to stay the place of the twist
        // list. Moving an entry would also mismatch the delays below.
        List<Vector2[]>[] shapes = [spawner.flock, spawner.rain, spawner.diagonal, spawner.slam, spawner.cross, spawner.twist, spawner.star, spawner.twistRain];
        if (spawner.pathIndex < 0 || spawner.pathIndex >= shapes.Length)
            return;
        flight.paths = shapes[spawner.pathIndex][index];
        // The flock starts at random within 0.2, the rain one by one (index 3 waits 0.6), diagonal
        // and slam together after 1, and the rest by the spawner's own table.
        flight.delayTimeStart = spawner.pathIndex switch { 0 => Rand.Range(0, 0.2f), 1 => index * 0.2f, 2 or 3 => 1, _ => spawner.delaySpawnTime[index] };
        flight.durationMove = spawner.GetPathSpeed(spawner.pathIndex);
        flight.isCuver = spawner.pathIndex == Twist;
    }

    /// <summary>In the second half of a chapter whoever falls is followed by another one, near its end by two, and they fire more often.</summary>
    public override void Prepare(LevelManager waves, SpawnEnemy spawner) => spawner.encores = Math.Max(0, 4 * waves.waveIndex / Path.LevelData.Count - 1);

    /// <summary>The box with the cards does not wait for the last ones.</summary>
    public override int Few => 4;

    public override bool MayEnd(SpawnEnemy wave) => wave.Transform.Count == 0;

    public override void Adjust(SpawnEnemy wave, EnemyObject record, EnemyFlyObject flight, int index)
    {
        var at = LevelManager.GetWaveIndex();
        // Past the last row the record stays as it was loaded.
        if (at >= Path.LevelData.Count)
            return;
        var row = Path.LevelData[at];
        // HPPercent is a fraction on top: 200 with 0.5 gives 300. Scatter later takes a fifth of
        // this, here 60, so it has to run afterwards.
        record.hp = (int)(row.WaveHP * (Path.HPPercent + 1));
        if (wave.isMiniWave)
            Scatter(record, flight, index);
        else
        {
            record.timeLoop -= record.timeLoop * row.TimeLoopPercent / 100;
            // Only ever adds shooters; one that fires already keeps firing whatever the roll says.
            record.isFire |= Utilities.PercentRandom(row.IsFirePercent / 100f);
            record.delayStartFire = Math.Min(record.delayStartFire, Rand.Range(0.3f, 2));
            // From the middle of the chapter on, with 10 rows from index 5, the loop is also
            // capped at a random 2.5 to 4. A shorter one stays.
            if (at >= Path.LevelData.Count / 2)
                record.timeLoop = Math.Min(record.timeLoop, Rand.Range(2.5f, 4));
        }
    }

    public override void Welcome(Enemy enemy)
    {
        // Multiplies the present scale, so a second call on the same enemy would shrink it again.
        enemy.Transform.LocalScale *= Size;
        if (enemy.enemyOld)
            enemy.SetHp(enemy.hp / 10);
    }

    public override void Paint(Enemy enemy) => Mode.RandomizeEnemySkin(enemy, enemy.typeEnemy);

    public override float EnemySize => Size;

    /// <summary>
    /// Each read spins the wheel again, so two reads may name different bullets.
    /// </summary>
    public override string Bullet => Utilities.WheelRandom(Path.SpecialBulletRate) switch
    {
        2 => "UniXEBullSpread",
        1 => "UniXEBullChase",
        _ => "UniXEBullNormal",
    };

    public override bool May(EnemyTrick trick) => trick != EnemyTrick.Breed;

    public override void Harden(Stone rock, int wave)
    {
        // The same sum as in Adjust, so rocks keep pace with the enemies of the wave: 200 with 0.5
        // gives 300.
        var health = Path.LevelData[LevelManager.GetWaveIndex()].WaveHP;
        rock.hp = health + health * Path.HPPercent;
    }

    public override CrystalDrop? CrystalOf(GameManager battle) => null;
}
