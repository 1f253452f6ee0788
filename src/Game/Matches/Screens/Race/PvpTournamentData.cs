namespace Torvane;

/// <summary>The day's race as the player's game knows it. It is also kept in the store.</summary>
public class PvpTournamentData
{
    /// <summary>The race that he has joined, 0 for none.</summary>
    public int season;

    public int tourType;

    /// <summary>The wins in a row, or the points so far. What the service has confirmed of it, for wins the best row, is <see cref="point"/>.</summary>
    public int currentPoint, point;

    /// <summary>It is over.</summary>
    public bool claimable;

    /// <summary>In milliseconds since 1970.</summary>
    public long tillBeginMs, tillEndMs;

    public int rank;
    public List<PvPTourScore> records = [], oldRecords = [];

    public PvpTourType Type => (PvpTourType)tourType;

    public TimeSpan Left => ItemManager.ConvertTimestampToUTCtime(tillEndMs) - TimeFromToGoogle.UtcNow;

    public TimeSpan UntilBegin => ItemManager.ConvertTimestampToUTCtime(tillBeginMs) - TimeFromToGoogle.UtcNow;

    public bool IsRunning => Left > TimeSpan.Zero && UntilBegin <= TimeSpan.Zero;

    /// <summary>By how many places somebody has moved since the last look: above 0 when he has fallen.</summary>
    public int GetStateChange(int index, PvPTourScore score) => oldRecords.FindIndex(row => row.n == score.n) is >= 0 and var old ? index - old : 0;

    /// <summary>From now on changes are shown against these places.</summary>
    public void ResetState() => oldRecords = records;
}
