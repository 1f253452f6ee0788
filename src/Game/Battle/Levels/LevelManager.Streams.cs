namespace Torvane;

/// <summary>Battles whose waves are made up as they go.</summary>
public partial class LevelManager
{
    public int lastLoadedIndex;            // waves loaded so far
    public int startEndlessWaveCount;      // waves shown in this battle

    public void StartEndless() => StartStream(fromLastSave: false);

    /// <summary>Goes on with a saved run.</summary>
    public void StartLastEndless() => StartStream(fromLastSave: true);

    void StartStream(bool fromLastSave) => (Mode as StreamMode)?.Begin(this, fromLastSave);

    internal void LoadBatch<T>(int size, IReadOnlyList<T> waves, Func<T, (string Path, bool IsBoss)> find)
    {
        var end = Math.Min(lastLoadedIndex + size, waves.Count);
        for (; lastLoadedIndex < end; lastLoadedIndex++)
        {
            var (path, isBoss) = find(waves[lastLoadedIndex]);
            HandleLoadLevel(path, isBoss);
        }
    }
}
