namespace Torvane;

/// <summary>
/// Brings the parts of a hell wave, which hang on it, one after another: each tells it when it is through, and the next one is there before the last of them
/// has fallen. With the last one it ends itself.
/// </summary>
public sealed class LoadWaveHellMode : Component
{
    const float ReadingTime = 0.1f, EndCheck = 0.5f, CloseBehind = 1, Patience = 5;

    /// <summary>So many are left when the next part comes: more from wave to wave, as the weapon grows.</summary>
    static int Few => 7 + 2 * LevelManager.GetWaveIndex();

    static float Seconds => LevelManager.Instance.WaveSeconds;

    /// <summary>Comes before the next part.</summary>
    public SceneObject bonusWave;

    readonly Queue<SceneObject> parts = [];
    SpawnEnemy last;
    bool isEnding;
    float since;

    protected override void OnBegin()
    {
        SpawnEnemy.count = 0;
        foreach (var part in Transform)
            if (part.Host != bonusWave)
                parts.Enqueue(part.Host);
        // Their spawners wake, read their enemies and hide.
        After(ReadingTime, StartWave);
    }

    public void StartWave()
    {
        if (bonusWave != null)
        {
            var bonus = bonusWave;
            bonusWave = null;
            ActiveWave(bonus);
            // The first part follows the hens closely.
            After(CloseBehind, StartWave);
        }
        else if (SpawnEnemy.GetEnemyCount() > 0)
            return; // of the next part, which was early
        else if (parts.TryDequeue(out var next))
            ActiveWave(next);
        else if (!isEnding)
        {
            isEnding = true;
            Every(EndCheck, EndCheck, EndWithLast);
        }
    }

    protected override void OnFrame()
    {
        // A few that hold out long get company as well.
        var isLate = last != null && last.HasAll && Seconds > since + Patience && SpawnEnemy.GetEnemyCount() <= Few;
        if (last != null && (isLate || last.HasOnly(Few)) && parts.TryDequeue(out var next))
        {
            last.isLeft = true;
            ActiveWave(next);
        }
    }

    /// <summary>Without a spawner its enemies stand there already, and appear one by one.</summary>
    public void ActiveWave(SceneObject wave)
    {
        since = Seconds;
        wave.SetActive(true);
        if (wave.Get<BaseSpawner>() is { } spawner)
        {
            last = spawner as SpawnEnemy;
            if (last != null)
                BattleMode.Current.Prepare(LevelManager.Instance, last);
            spawner.StartSpawn();
            return;
        }
        foreach (var enemy in wave.Transform)
        {
            enemy.Host.SetActive(true);
            enemy.Host.Get<HeroModeEnemyFly>()?.StartInit();
        }
    }

    void EndWithLast()
    {
        if (Transform.Count == 0)
            Host.Destroy();
    }
}
