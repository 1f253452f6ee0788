namespace Torvane;

/// <summary>Four players, each for himself.</summary>
[StandIn]
class FourMode : MatchMode
{
    public FourMode() : this("4PlayerGame", "Loading4PlayerGame") { }

    protected FourMode(string scene, string loading) : base(scene, loading) { }
}
