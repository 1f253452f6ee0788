namespace Torvane;

public static partial class WKMonoAccount
{
    /// <summary>The number that players see in place of the long id; "0" without one.</summary>
    [StandIn]
    public static string numId => "0";
}
