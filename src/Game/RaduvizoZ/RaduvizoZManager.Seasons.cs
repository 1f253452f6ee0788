/*
 * Gives callers a season check whose body is empty.
 */
namespace Torvane;

public partial class RaduvizoZManager
{
    [StandIn]
    public static void CheckingCurrentSeason() { }
}
