namespace Torvane;

public static partial class SyncDataUtil
{
    /// <summary>The power from which a ship goes on only when it was promoted.</summary>
    [StandIn]
    public const int PROMOTION_POWER = 30;

    /// <summary>The card pieces that ship 10 costs.</summary>
    [StandIn]
    public const int PIECE_UNLOCK_GUN10 = 50;
}
