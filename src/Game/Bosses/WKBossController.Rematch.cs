namespace Torvane;

/// <summary>What the game remembers of each boss, and how it helps who has lost to one.</summary>
public partial class WKBossController
{
    public int[] shipDropOnRematch = [];   // the ship and its skin

    [StandIn]
    public static void AddBossWins(string bossId, int amount) { }

    [StandIn]
    public static void AddBossLosses(string bossId, int amount) { }

    [StandIn]
    public static void OnPlayerChangeShip() { }

    [StandIn]
    void HelpOnRematch() { }
}
