namespace Torvane;

/// <summary>The points of a battle.</summary>
[StandIn]
public partial class Score : Component
{
    public void AddPoint(int points) { }
}
