namespace Torvane;

// The shop that sells what no event gives any more.

/// <summary>Asks for the things of today.</summary>
public class GetChronoItemsRequest() : BaseLogRequest<GetChronoItemsResponse>("chrono.get")
{
    public string u;
}

/// <summary>Asks for other things.</summary>
public class ResetChronoItemsRequest() : BaseLogRequest<GetChronoItemsResponse>("chrono.reset")
{
    public string u;
}

public class GetChronoItemsResponse : BaseLogResponse
{
    /// <summary>Kinds of rewards, in the order in which they are shown.</summary>
    public List<int> data;

    /// <summary>How often they were changed today.</summary>
    public int c;

    /// <summary>What was bought at which place.</summary>
    public List<Dictionary<string, int>> b;
}
