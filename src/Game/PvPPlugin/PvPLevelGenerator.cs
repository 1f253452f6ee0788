/*
 * Counts the calls of GetNextWave, not the indices: asking twice for one wave brings the end
 * nearer by two.
 */
namespace Torvane;

/// <summary>The waves that all players of a match fly.</summary>
[StandIn]
public partial class PvPLevelGenerator : TSingleton<PvPLevelGenerator>
{
    /// <summary>
    /// W runs 1, 2, 3 and over again: index 4 gets 2.
    /// </summary>
    public PvPLevelData[] pvpLevelData = [.. Enumerable.Range(0, 48).Select(static wave => new PvPLevelData { L = 1, W = wave % 3 + 1 })];

    int playingWaveIndex;

    public PvPLevelData GetNextWave(int index)
    {
        playingWaveIndex++;
        return pvpLevelData[index];
    }

    public bool IsLevelEnded() => playingWaveIndex >= pvpLevelData.Length;
}
