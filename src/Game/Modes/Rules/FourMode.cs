/*
 * Sets up a match for four from a pair of scene names, which subclasses may replace through the
 * protected constructor, and adds an opening bubble to the inherited parts.
 */
namespace Torvane;

/// <summary>Four players, each for himself.</summary>
class FourMode : MatchMode
{
    public FourMode() : this("4PlayerGame", "Loading4PlayerGame") { }

    protected FourMode(string scene, string loading) : base(scene, loading) { }

    protected override int Players => 4;

    public override IEnumerable<SceneObject> Parts() => [.. base.Parts(), OpeningBubble.Make()];

    public override PvPMode Type => PvPMode.PVP4;
}
