namespace Torvane;

/// <summary>Tunes the numbers of a boss from afar.</summary>
[StandIn]
public partial class WKBossDifficultyController : Component
{
    public void Serialize() { }
}
