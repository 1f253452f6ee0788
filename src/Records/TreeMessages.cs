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

/// <summary>Puts a node in place of the one that was seen. It fails with <see cref="Changed"/> where somebody else was faster.</summary>
public class ChangeTreeRequest() : BaseLogRequest<TreeResponse>("tree.change")
{
    public const int Changed = 409;

    public string path, seen, value;
}

/// <summary>A row of the duellists' boards on the hosted database.</summary>
public class PvPRankUser
{
    public string id = "", nickname = "", userId = "", badge = ""; // the badge by its name
    public int stars, pvpPoint, rank;
}
