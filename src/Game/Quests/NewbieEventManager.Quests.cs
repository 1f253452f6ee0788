/*
 * Takes quest progress for the seven days without recording it; only SetOverloadBall changes
 * anything, by handing its value to Stored under OVERLOAD_BALL.
 */
namespace Torvane;

// The quests of the seven days.
public partial class NewbieEventManager
{
    public const int ConsumeEnergy = 1, Campaign = 2;

    public static void CompleteConsumeEnergyQuest(int amount) { }
    public static void CompleteQuest(int type, int amount) { }
    public static void RenewBRShop() { }
    public static void SetOverloadBall(int value, string bindingToken, TransactionSource source) => Stored.AddOrClearCode(GAMESTATE.OVERLOAD_BALL, value);
}
