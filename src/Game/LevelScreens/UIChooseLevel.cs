namespace Torvane;

/// <summary>The screen on which the player chooses what to play: the campaign map, and a tab for each other mode.</summary>
public partial class UIChooseLevel : Component
{
    /// <summary>The tabs.</summary>
    public enum Type { None, Campaign, Endless, Boss, Hero }

    /// <summary>The live screen, or null outside its scene.</summary>
    public static UIChooseLevel instance;

    /// <summary>The levels in their order: level 1 first.</summary>
    public List<LevelItem> listLevel = [];

    /// <summary>The player's way through the campaign: the level to win next.</summary>
    public int passlevel;

    [StandIn]
    public void ActiveStateMode(string mode) { }

    [StandIn]
    public void InitType(int type) { }

    [StandIn]
    public void SetInfoPilot() { }

    protected override void OnWake() => instance = this;
}
