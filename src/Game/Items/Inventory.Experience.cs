namespace Torvane;

// What ships have learned, and the player with them.
public static partial class Inventory
{
    /// <summary>All of a ship's experience: what it earned, and what its levels and skins are worth.</summary>
    [StandIn]
    public static int GetExpExpert(int ship) => 0;

    /// <summary>Adds to what a ship has earned; 0 clears it.</summary>
    public static void SetExpExpert(int ship, int value) => Stored.AddOrClearCode(GAMESTATE.EXPERT_EXP_SHIP + ship, value);

    /// <summary>The experience within the present rank.</summary>
    [StandIn]
    public static int GetExpNEW(int ship) => 0;

    /// <summary>The expert rank of a ship, 0 to 6.</summary>
    public static int GetUnlockRank(int ship) => DecodeData.Get(GAMESTATE.EXPERT_RANK_SHIP + ship);

    [StandIn]
    public static void SetUnlockRank(int ship, int value) { }

    [StandIn]
    public static int GetUserProfileEXP() => 0;

    [StandIn]
    public static int GetUserProfileLevel() => 1;
}
