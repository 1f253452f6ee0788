namespace Torvane;

// What the boss mode, the small bosses and the boss rush leave for their battles and screens.
public partial class ItemManager
{
    /// <summary>The boss whom a quest wants to see, from 1; the mode's screen shows him and clears this.</summary>
    public static int levelBossQuest;

    /// <summary>The stage of small bosses, or the boss of the rush, that is played.</summary>
    public static int stageMiniSelect;
}

public partial class GAMESTATE
{
    /// <summary>The season of the boss rush and the player's place in it, as the service last told.</summary>
    public static RaidLeagueData raidLeague = new();
}
