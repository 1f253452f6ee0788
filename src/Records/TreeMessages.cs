namespace Torvane;

/// <summary>Reads a node of the hosted database, by its path.</summary>
public class TreeRequest() : BaseLogRequest<TreeResponse>("tree")
{
    public string path;
}

public class TreeResponse : BaseLogResponse
{
    /// <summary>JSON, or null where there is nothing.</summary>
    public string value;
}
