namespace Torvane;

/// <summary>Which waves a level has, and making them ready before the first one starts.</summary>
public partial class LevelManager
{
    /// <summary>The last wave of every so many levels is a boss.</summary>
    public const int BossEvery = 4;

    internal const string Bosses = "DataBossCampaign/LevelBoss";

    /// <summary>Mini-bosses stand behind all others.</summary>
    internal const int FirstMiniBoss = 600;

    const float PreloadTime = 2;

    internal IEnumerator<Wait> PreloadLevel(float delay, Action onLoaded)
    {
        WKDebug.Log(DevId.Quessa, "PreloadLevel");
        preloadCompleted = false;
        if (delay > 0)
            yield return delay;
        Mode.LoadWaves(this);
        yield return PreloadTime;
        preloadCompleted = true;
        onLoaded?.Invoke();
    }

    /// <summary>Makes a wave of what ships with the game, else of what the bundles have.</summary>
    internal void HandleLoadLevel(string path, bool isBoss)
    {
        if (LevelContent.Find(path) is { } template)
        {
            waveIds.Add(template.Name);
            AddWave(template, isBoss);
            return;
        }
        WKDebug.Log(DevId.Quessa, "TRY LOAD IN BUNDLE: " + path);
        LevelContent.FindInBundle(path, LevelContent.LevelOf(path), found =>
        {
            if (found != null)
            {
                AddWave(found, isBoss);
                return;
            }
            Log.Error($"The wave \"{path}\" is missing.");
            if (Mode.KeepsPlaces)
                AddMissingWave();
        });
    }

    /// <summary>Keeps the place of a wave that play will pass over.</summary>
    void AddMissingWave()
    {
        levelWaveObjs.Add(null);
        spawnEnemys.Add(null);
    }

    internal void LoadHeroWave(string path)
    {
        var template = LevelContent.Find(path);
        if (template == null)
        {
            Log.Error("Data Level Terra Mode Null" + path);
            return;
        }
        waveIds.Add(template.Name);
        AddWave(template, false);
    }

    /// <summary>A spawner stays awake to read its enemies, and hides by itself; bosses and placed enemies sleep until their wave starts.</summary>
    void AddWave(Template template, bool isBoss)
    {
        var wave = template.Build();
        var spawner = wave.Get<BaseSpawner>();
        levelWaveObjs.Add(wave);
        spawnEnemys.Add(spawner);
        if (spawner != null)
            spawner.On = true;
        else
            PutToSleep(wave, isBoss);
        wave.Place();
    }

    static void PutToSleep(SceneObject wave, bool isBoss)
    {
        WKDebug.Log(DevId.Quessa, "spawnEnemys == null");
        if (isBoss)
        {
            if (wave.InChildren<WKBossController>(inactive: true) is { } boss && boss.Transform.Parent != null)
                boss.Transform.Parent.Host.SetActive(false);
        }
        else
            foreach (var child in wave.Transform)
                child.Host.SetActive(false);
        wave.SetActive(false);
    }
}
