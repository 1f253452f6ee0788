namespace Torvane;

/// <summary>A level on the campaign map: open or locked, with the stars won there.</summary>
public partial class LevelItem : Component
{
    public int level;

    /// <summary>Open to the player.</summary>
    public bool active = true;

    [StandIn]
    public void ClickLevel() { }
}
