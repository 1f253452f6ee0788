namespace Torvane;

// What the daily challenge is played for, and what it has given so far. Choosing a planet begins anew.
public partial class ItemManager
{
    /// <summary>What the chosen planet gives.</summary>
    public static TypeChallenge typeChallenge;

    /// <summary>What the three planets of a day give.</summary>
    public static readonly TypeChallenge[] newChallengeTypes = [TypeChallenge.Crystal, TypeChallenge.Ticket, TypeChallenge.Piece];

    /// <summary>How hard it is, from 0; planets of the day know one difficulty. Each step wants as much energy again, and gives the prize once more.</summary>
    public static int DificultMode;

    /// <summary>The waves in which an enemy drops a reward.</summary>
    public static List<int> listLuckWave = [];

    /// <summary>An enemy of this wave still has to drop it.</summary>
    public static bool isCanDropReward;

    /// <summary>The rewards and the gold that were collected.</summary>
    public static int totalReward, totalRewardGold;

    /// <summary>The token under which the last reward was granted.</summary>
    public static string upb_dailyChallengeBT;
}
