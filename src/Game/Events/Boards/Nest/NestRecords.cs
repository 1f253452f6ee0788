namespace Torvane.BrisaEvent.Model;

/// <summary>A chest of a nest.</summary>
public class DragonNestRwItemDBModel
{
    public int index, nestIndex, point;
    public List<RewardItemDBModel> items = [];
}

public class DragonNestRwClaimDBModel
{
    public int index, nestIndex;
    public bool claimed;
}

/// <summary>A nest, from its egg to the dragon. Its guest helps until he has had enough.</summary>
public class DragonNestProgressModel
{
    public bool isStart, isFinish;
    public int myPoint, guestPoint, guestPointLimit, guestAvatar;
    public string guestName = "";

    public int GetTotalPoint() => myPoint + guestPoint;

    public static DragonNestProgressModel Of(int nest) => new()
    {
        guestPointLimit = nest switch { 0 => Rand.Range(2000, 4000), 1 => Rand.Range(4000, 7000), _ => Rand.Range(5000, 10_000) },
    };
}

public class DragonNestDBModel : BoardDBModel
{
    public int normalBall = 5;
    public bool claimedGrandPrize, tutorialDone;
    public List<DragonNestProgressModel> nestProgress = [];
    public List<DragonNestRwClaimDBModel> listRwClaimItem = [];
}
