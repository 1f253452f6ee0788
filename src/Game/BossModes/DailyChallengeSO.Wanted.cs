namespace Torvane;

public partial class DailyChallengeSO
{
    public int bonusDropRate = 50;                   // percent of the drops that may be ships
    public Dictionary<int, List<int>> shipConfig = []; // by challenge, the ships that may drop

    public DailyChallengeTypeConfig typeConfig = new();
}
