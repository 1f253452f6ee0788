namespace Torvane;

public partial class AchivermentManager
{
    /// <summary>An achievement can be claimed.</summary>
    [StandIn]
    public static bool CheckNoti() => false;
}
