/*
 * ScorePvpTour takes a value and a type and changes nothing.
 */
namespace Torvane;

/// <summary>PvP tournaments.</summary>
[StandIn]
public static partial class PvpTournamentManager
{
    public static void ScorePvpTour(int value, int type) { }
}
