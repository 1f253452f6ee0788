namespace Torvane;

// What became of the player's golden ships.

public class ZarozedGetHistoryRequest() : BaseLogRequest<ZarozedGetHistoryResponse>("hh")
{
    public string u;
    public UpdateProfileMessageId m;
}

public class ZarozedGetHistoryResponse : BaseLogResponse
{
    public List<ZarozedHistoryEntry> d;
}

public class ZarozedHistoryEntry
{
    /// <summary>In milliseconds since 1970.</summary>
    public long t;

    /// <summary>What was won and, below 0, what was spent, by the number of its kind.</summary>
    public Dictionary<string, int> r;
}
