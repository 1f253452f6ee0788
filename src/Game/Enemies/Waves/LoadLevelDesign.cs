/*
 * Collects the dive settings of the written levels into one list, which the singleton holds.
 * OnBegin fills it and raises LoadDoneEvent; a caller that asks for listLevel earlier sets off the
 * same reading, but without the event. Read makes the entry of a level, and ReadWave that of a
 * wave with divers.
 */
namespace Torvane;

/// <summary>Reads how enemies dive in each campaign level, once for all battles.</summary>
public sealed class LoadLevelDesign : TSingleton<LoadLevelDesign>
{
    /// <summary>Told when the file has been read, also in part.</summary>
    public Action LoadDoneEvent;

    List<LevelDesign> _listLevel;

    /// <summary>A battle may come before the loader's first frame.</summary>
    public List<LevelDesign> listLevel
    {
        get
        {
            if (_listLevel == null)
                ReadAll();
            return _listLevel;
        }
    }

    /// <summary>
    /// Reads anew even if listLevel is filled already, and puts a new list in its place.
    /// </summary>
    public void LoadDataLevelDesign()
    {
        ReadAll();
        Log.Info($"listLevel.Count:{listLevel.Count}");
        LoadDoneEvent?.Invoke();
    }

    protected override void OnWake()
    {
        _instance = this;
        Host.Keep();
    }

    protected override void OnBegin() => LoadDataLevelDesign();

    /// <summary>What was read before a fault is kept.</summary>
    void ReadAll()
    {
        // Set before anything can fail: after a fault the getter finds a list, perhaps an empty
        // one, and does not read again.
        _listLevel = [];
        try
        {
            // Levels without a file or without diving waves are left out, so a place in the list
            // is not the level's number.
            foreach (var level in Chapter.All.SelectMany(static chapter => chapter.WrittenLevels))
                if (LevelFile.Find("Level" + level) is { } file && Read(level, file) is { listWave.Count: > 0 } design)
                    _listLevel.Add(design);
        }
        catch (Exception exception)
        {
            Log.Error(exception, "Reading how the enemies of the levels dive");
        }
    }

    /// <summary>
    /// Waves count from 1 and keep their numbers: with divers in the first and third, listWave has
    /// two entries, 1 and 3.
    /// </summary>
    static LevelDesign Read(int level, LevelFile file)
    {
        var dive = new WaveRecord(file.Data["dive"]);
        return new()
        {
            level = level,
            timeFly = dive.Number("seconds", 6),
            speedFlyBullet = dive.Number("bullets", 3.8f),
            delayFlyBullet = dive.Number("pause", 2.4f),
            listWave = [.. Enumerable.Range(1, file.Waves.Count).Where(number => file.Waves[number - 1].ContainsKey("divers")).Select(number => file.Read(number, wave => ReadWave(number, new(wave["divers"]))))],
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
