/*
 * Answers 0 for every tech's stat and ignores added points.
 */
namespace Torvane;

/// <summary>The tech tree.</summary>
[StandIn]
public static partial class TechManager
{
    public static float GetTechStat(TechID tech) => 0;
    public static void AddTechPoint(int value) { }
}
