using System.Text.Json.Nodes;

namespace Torvane;

/// <summary>Reads how enemies dive in each campaign level, once for all battles.</summary>
public sealed class LoadLevelDesign : TSingleton<LoadLevelDesign>
{
    /// <summary>Told when the file has been read, also in part.</summary>
    public Action LoadDoneEvent;

    /// <summary>Read when it is first asked for: a battle may come before the loader's first frame.</summary>
    public List<LevelDesign> listLevel => field ??= ReadAll();

    public void LoadDataLevelDesign()
    {
        Log.Info($"listLevel.Count:{listLevel.Count}");
        LoadDoneEvent?.Invoke();
    }

    protected override void OnWake()
    {
        _instance = this;
        Host.Keep();
    }

    protected override void OnBegin() => LoadDataLevelDesign();

    /// <summary>What was read before a fault is kept. The rest of a level is left to its battle: it takes longer to spell out.</summary>
    static List<LevelDesign> ReadAll()
    {
        List<LevelDesign> all = [];
        try
        {
            foreach (var chapter in Chapter.All)
                foreach (var level in chapter.WrittenLevels)
                    if (Read(level, LevelFile.Parse(chapter.PathOf(level), Content.Text(chapter.PathOf(level)))) is { listWave.Count: > 0 } design)
                        all.Add(design);
        }
        catch (Exception exception)
        {
            Log.Error(exception, "Reading how the enemies of the levels dive");
        }
        return all;
    }

    static LevelDesign Read(int level, JsonObject file)
    {
        var dive = new WaveRecord(file["dive"]);
        return new()
        {
            level = level,
            timeFly = dive.Number("seconds", 6),
            speedFlyBullet = dive.Number("bullets", 3.8f),
            delayFlyBullet = dive.Number("pause", 2.4f),
            listWave =
            [
                .. file["waves"].AsArray().Index().Where(static wave => wave.Item["divers"] != null)
                    .Select(static wave => ReadWave(wave.Index + 1, new(wave.Item["divers"]))),
            ],
        };
    }

    static WaveLevel ReadWave(int number, WaveRecord divers) => new()
    {
        wave = number,
        maxEnemyFly = divers.Whole("most"),
        maxFlyAttack = divers.Whole("chance"),
        goGroup = divers.Flag("together", false) ? 1 : 0,
        typeFlyPath = divers.Whole("path", -1),
    };
}
