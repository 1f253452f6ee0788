namespace Torvane;

/// <summary>What the three monthly packs bring, each field by pack.</summary>
public sealed class MonthlySubscriptionConfig : WKRemoteScriptableObject<MonthlySubscriptionConfig>
{
    public float[] BENEFIT_INC_GOLD = [0.1f, 0.2f, 0.3f], BENEFIT_INC_EXP = [0.1f, 0.2f, 0.3f], BENEFIT_INC_PVP_POINT = [0, 0.05f, 0.1f];
    public int[] BENEFIT_INC_MAX_ENERGY = [20, 40, 60], BENEFIT_INC_SURVIVAL_PLAY_TURN = [1, 1, 2];
    public bool[] BENEFIT_ADS_FREE = [false, false, true], BENEFIT_AUTO_PILOT_ENERGY_RECHARGE = [false, true, true];

    /// <summary>As the table of packs writes them.</summary>
    public string[] DAILY_REWARD = ["GOLD 1000, CRYSTAL 1", "GOLD 3000, CRYSTAL 2, TICKET_MINISHIP 1", "GOLD 5000, CRYSTAL 4, TICKET_MINISHIP 1"];
    public string[] REWARD = ["CRYSTAL 20", "CRYSTAL 40", "CRYSTAL 80, NORMAL_CHEST 15"];
}
