/*
 * Keeps three counters in static memory, each zero at the start.
 */
namespace Torvane;

public partial class AchivermentManager
{
    public static int coutBoosterUse, coutChickenKill, timesKillboss;
}
