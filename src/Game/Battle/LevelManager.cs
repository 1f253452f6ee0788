namespace Torvane;

/// <summary>
/// Runs the waves of a battle one after the other. It comes with the level; a battle without one has no waves of this kind.
/// A wave is over when its object is gone: its spawner or its boss destroys that.
/// </summary>
public partial class LevelManager : SingletonGame<LevelManager>
{
    /// <summary>Raised when a wave is about to start, two seconds before its enemies come.</summary>
    public static event Action OnSpawnNextWave;

    /// <summary>Raised when a wave of the roguelite mode starts.</summary>
    public static event Action _SpawnMiniWave;

    // What the level sets.
    public int level;
    public int waveLength;
    public List<string> levelEvent = [];
    public bool endless;

    /// <summary>The number of the wave that is shown, from 1. Some modes leave it at its last value.</summary>
    public int coutWave;
    public int waveNum;

    public readonly List<SceneObject> levelWaveObjs = [];
    public readonly List<BaseSpawner> spawnEnemys = []; // beside the waves; none for a boss or for placed enemies
    public readonly List<string> waveIds = [];
    public bool isBossWave;

    SceneObject _assignedWaveObj;
    int _waveIndex;

    /// <summary>The present wave, from 0.</summary>
    public int waveIndex
    {
        get => _waveIndex;
        set => _waveIndex = value;
    }

    /// <summary>The wave that is shown or running.</summary>
    public SceneObject assignedWaveObj
    {
        get => _assignedWaveObj;
        set => _assignedWaveObj = value;
    }

    /// <summary>The present wave from 0; also 0 where no level runs.</summary>
    public static int GetWaveIndex() => instanceExists ? _instance.waveIndex : 0;

    public int GetCurrentWave() => waveIndex;

    public int GetWave() => coutWave;

    public int GetNumOfWave() => waveNum;

    protected override void OnWake() => _instance = this;

    void RaiseSpawnNextWave() => OnSpawnNextWave?.Invoke();

    void RaiseSpawnMiniWave() => _SpawnMiniWave?.Invoke();
}
