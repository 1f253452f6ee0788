namespace Torvane;

/// <summary>The player's first seven days, and the boss rush.</summary>
[StandIn]
public partial class NewbieEventManager : Component
{
    public const int Complete_Campaign_LV = 101;

    public const int Upgrade_Ship = 5;

    public const int ConsumeEnergy = 1, Campaign = 2;

    public static NewbieEventManager Inst;

    public BossRushSO bossRushSO = new();

    /// <summary>The run's level, boss number and kind of boss, 0 for a campaign boss.</summary>
    public int bossRushLevel = 1, bossRushNum = 1, bossRushType;

    // Ships and drones that reach their highest level go on once they are promoted.
    public static PromotionSO promotionSO { get; } = new();

    public void SetBossRushSeason(int season) { }

    protected override void OnWake() => Inst = this;

    public static void SetTimeEvent7Day(Label into) { }

    /// <summary>A reward waits.</summary>
    public static bool IsNotiNewbieEvent() => false;

    /// <summary>Letters of the big event, after a battle.</summary>
    public static void ShowRandomLetter(bool isWin, bool isCheat, Action onClose) => onClose?.Invoke();

    public static bool GetIsClearedCampaignTabPaid(int tab) => true;

    /// <summary>The tab that a quest leads to; asking takes it away.</summary>
    public static UIChooseLevel.Type GetChooseLevelInitType() => UIChooseLevel.Type.None;

    /// <param name="skin">0 is the ship itself.</param>
    public static int GetPromotionShip(int ship, int skin) => DecodeData.Get($"{GAMESTATE.PROMOTION_SHIP}{ship}{skin}");

    public static void SetPromotionShip(int ship, int skin, int value) => DecodeData.Set($"{GAMESTATE.PROMOTION_SHIP}{ship}{skin}", value);

    public static int GetOverloadBall() => DecodeData.Get(GAMESTATE.OVERLOAD_BALL);
    public static void CompleteConsumeEnergyQuest(int amount) { }
    public static void CompleteQuest(int type, int amount) { }
    public static void RenewBRShop() { }
    public static void SetOverloadBall(int value, string bindingToken, TransactionSource source) => Stored.AddOrClearCode(GAMESTATE.OVERLOAD_BALL, value);
}
