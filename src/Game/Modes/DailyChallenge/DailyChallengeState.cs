namespace Torvane;

// The daily challenge that is flown, by the names under which much of the game knows it. ChallengeRun says what each means.
public partial class ItemManager
{
    /// <summary>What the three planets of a day give.</summary>
    public static readonly TypeChallenge[] newChallengeTypes = [TypeChallenge.Crystal, TypeChallenge.Ticket, TypeChallenge.Piece];

    public static TypeChallenge typeChallenge { get => Challenge.kind; set => Challenge.kind = value; }
    public static int DificultMode { get => Challenge.difficulty; set => Challenge.difficulty = value; }
    public static List<int> listLuckWave { get => Challenge.luckyWaves; set => Challenge.luckyWaves = value; }
    public static bool isCanDropReward { get => Challenge.owesReward; set => Challenge.owesReward = value; }
    public static int totalReward { get => Challenge.rewards; set => Challenge.rewards = value; }
    public static int totalRewardGold { get => Challenge.gold; set => Challenge.gold = value; }
    public static string upb_dailyChallengeBT { get => Challenge.token; set => Challenge.token = value; }

    internal static ChallengeRun Challenge => Sortie.Now.challenge;
}
