namespace Torvane;

/// <summary>Flies the ship as it was recorded. At the end of the record it is the player's again.</summary>
public sealed class ReplayPlayer : Component
{
    int frame;

    protected override void OnFrame()
    {
        if (frame < ReplayManager.instance.way.Count)
            Transform.Position = ReplayManager.instance.way[frame++];
    }
}
