/*
 * Takes a prize's details and returns at once, storing and delivering nothing.
 */
namespace Torvane;

static partial class LocalWorld
{
    [StandIn]
    static void SendPrize(string id, string ranking, int place, IEnumerable<PackItem> gifts) { }
}
