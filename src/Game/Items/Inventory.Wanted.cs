namespace Torvane;

public static partial class Inventory
{
    /// <summary>What a ship gains from the skin pieces that were collected, as a fraction.</summary>
    [StandIn]
    public static float GetDamagePerPiece(int ship) => 0;

    /// <summary>The expert rank of a ship, 0 to 6.</summary>
    [StandIn]
    public static int GetUnlockRank(int ship) => DecodeData.Get(GAMESTATE.EXPERT_RANK_SHIP + ship);
}
