namespace Torvane;

/// <summary>Brings the parts of a hell wave, which hang on it, one after another: each tells it when it is through. With the last one it ends itself.</summary>
public sealed class LoadWaveHellMode : Component
{
    const float ReadingTime = 0.1f, EndCheck = 0.5f;

    /// <summary>Comes before the next part.</summary>
    public SceneObject bonusWave;

    readonly Queue<SceneObject> parts = [];

    protected override void OnBegin()
    {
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
        }
        else if (parts.TryDequeue(out var next))
            ActiveWave(next);
        else
            Every(EndCheck, EndCheck, EndWithLast);
    }

    /// <summary>Without a spawner its enemies stand there already, and appear one by one.</summary>
    public void ActiveWave(SceneObject wave)
    {
        wave.SetActive(true);
        if (wave.Get<BaseSpawner>() is { } spawner)
        {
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
