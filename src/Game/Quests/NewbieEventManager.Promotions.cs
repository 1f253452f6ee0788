namespace Torvane;

// Ships and drones that reach their highest level go on once they are promoted.
public partial class NewbieEventManager
{
    public const int Upgrade_Ship = 5;

    [StandIn]
    public static PromotionSO promotionSO => new();

    /// <param name="skin">0 is the ship itself.</param>
    [StandIn]
    public static int GetPromotionShip(int ship, int skin) => DecodeData.Get($"{GAMESTATE.PROMOTION_SHIP}{ship}{skin}");

    [StandIn]
    public static void SetPromotionShip(int ship, int skin, int value) => DecodeData.Set($"{GAMESTATE.PROMOTION_SHIP}{ship}{skin}", value);

    [StandIn]
    public static int GetOverloadBall() => DecodeData.Get(GAMESTATE.OVERLOAD_BALL);
}
