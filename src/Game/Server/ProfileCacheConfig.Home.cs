namespace Torvane;

public partial class ProfileCacheConfig
{
    /// <summary>The player's PvP points are asked for only until they are known.</summary>
    public bool limReaPP = true;

    /// <summary>The service says which daily gift comes.</summary>
    public bool sOWDGift;
}
