/*
 * Fills a list with 500 levels whose names repeat Level1-1, Level1-2 and Level1-3, and offers its
 * instance through a static field once OnWake has run.
 */
namespace Torvane;

/// <summary>The waves of a tournament.</summary>
[StandIn]
public partial class TournamentLevelGenerator : Component
{
    public static TournamentLevelGenerator Instance;

    public List<TourLevelInfo> levels = [];

    protected override void OnWake() => Instance = this;

    public void Init(int cpRange) { }

    public void GenerateLevel()
    {
        // Counts from what is there, so a second call adds nothing.
        while (levels.Count < 500)
            levels.Add(new() { levelName = $"Level1-{levels.Count % 3 + 1}" });
    }
}
