using System.Text.Json.Nodes;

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

    public static JsonNode loadData(string fileName) => Content.Text($"levels/{fileName}.json") is { } text ? JsonNode.Parse(text) : null;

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
        _listLevel = [];
        try
        {
            foreach (var level in loadData("LevelDesign").AsArray())
                _listLevel.Add(Read(level));
        }
        catch (Exception exception)
        {
            Log.Error(exception, "Reading how the enemies of the levels dive");
        }
    }

    static LevelDesign Read(JsonNode level) => new()
    {
        level = level["level"].ToInt(),
        timeFly = level["timeFly"].ToFloat(),
        speedFlyBullet = level["speedFlyBullet"].ToFloat(),
        delayFlyBullet = level["delayFlyBullet"].ToFloat(),
        listWave = [.. level["listWave"].AsArray().Select(ReadWave)],
    };

    static WaveLevel ReadWave(JsonNode wave) => new()
    {
        wave = wave["wave"].ToInt(),
        maxEnemyFly = wave["maxEnemyFly"].ToInt(),
        maxFlyAttack = wave["maxFlyAttack"].ToInt(),
        goGroup = wave["goGroup"].ToInt(),
        typeFlyPath = wave["typeFlyPath"].ToInt(),
    };
}
