namespace Torvane;

// What is known of the world boss, and what the player has done to him.
public partial class ItemManager
{
    /// <summary>The damage of all turns, for the prizes, which begin anew with each boss.</summary>
    public static float totalDameBossWorld;
}

public partial class GAMESTATE
{
    /// <summary>The boss, as the service last told.</summary>
    public static WorldBossConfig bossWorld = new();

    /// <summary>When he awakes.</summary>
    public static DateTime timeStartBossWorld;

    /// <summary>He is there and lives. The game's start, his screen and the end of a turn find out.</summary>
    public static bool isBossWorld;

    /// <summary>The players who hurt him most. Behind them comes the player himself, if he is further down.</summary>
    public static List<WorldBossUser> usLB = [];

    /// <summary>The player's own place.</summary>
    public static string bossPlace;

    /// <summary>How many players are shown as fighting now.</summary>
    public static int userActive;
}
