/*
 * Keeps the rules and the state of the nest event: guests, points, chests and the grand prize.
 * Invite starts a nest, Throw turns balls into points and marks the nest finished, and reached
 * chests are then claimed through ClaimChests or GiveReached. When all nests are finished the
 * grand prize opens. Progress lies in dbModel and the chests' contents and thresholds in
 * assetData; ClaimOf joins the two by nest and index.
 */
using Torvane.BrisaEvent.Model;
using static Torvane.TypeRewardAll;

namespace Torvane;

/// <summary>The dragons' nest: balls that hit pillars bring points, and points hatch three dragons.</summary>
public sealed class DragonNestManager : BoardManager<DragonNestDBModel>
{
    public const int TOTAL_NEST = 3;

    /// <summary>
    /// How many hits count singly. The one after them brings BonusHit times as much, and further
    /// ones nothing.
    /// </summary>
    public const int CountedHits = 10;

    const int BonusHit = 10, GuestHelp = 300, GrandPrize = 4;

    public static readonly DragonNestManager Instance = new();

    /// <summary>What the slots multiply by, from the left.</summary>
    public static readonly int[] bonusValue = [4, 6, 10, 20, 10, 6, 4];

    DragonNestManager() : base(BrisaEventType.DragonNest, MiniEvent.DRAGON_NEST, "HEDN", "nest", IapStatus.EventDragonNest, DRAGON_BALL, 5) =>
        counters = new() { [DRAGON_BALL] = new(() => dbModel.normalBall, value => dbModel.normalBall = value) };

    public static DragonNestAssetData assetData => DragonNestAssetData.instance;

    public override BoardAssetData Assets => assetData.Board;

    public override (int Reached, int All) Prizes =>
        (assetData.listRwItem.Count(chest => dbModel.nestProgress[chest.nestIndex].GetTotalPoint() >= chest.point), assetData.listRwItem.Count);

    public override int GiftsReady => assetData.listRwItem.Count(CheckCanClaim) + (CheckCanClaimGrandPrize() && !dbModel.claimedGrandPrize ? 1 : 0);

    public override bool IsThrough => CheckCanClaimGrandPrize();

    public override void ResetData() => dbModel = new() { dayNow = ItemManager.Now.DayOfYear };

    protected override void TopUpMore()
    {
        TopUp(dbModel.nestProgress, TOTAL_NEST, DragonNestProgressModel.Of);
        // Each chest needs a row with its own nest and index: ClaimOf finds it by these two, and
        // without one CheckClaimed would fail on null.
        TopUp(dbModel.listRwClaimItem, assetData.listRwItem.Count, static row => new()
        {
            index = assetData.listRwItem[row].index, nestIndex = assetData.listRwItem[row].nestIndex,
        });
    }

    public static List<DragonNestRwItemDBModel> ChestsOf(int nest) => assetData.listRwItem.FindAll(chest => chest.nestIndex == nest);

    /// <summary>
    /// The dearest chest sets the goal. A nest without chests would make Max throw.
    /// </summary>
    public static int GetFinalPointFromNest(int nest) => ChestsOf(nest).Max(static chest => chest.point);

    public bool CheckClaimed(DragonNestRwItemDBModel chest) => ClaimOf(chest).claimed;

    public bool CheckCanClaim(DragonNestRwItemDBModel chest) => dbModel.nestProgress[chest.nestIndex].GetTotalPoint() >= chest.point && !CheckClaimed(chest);

    public bool CheckMaxPoint(int nest) => dbModel.nestProgress[nest].GetTotalPoint() >= GetFinalPointFromNest(nest);

    /// <summary>
    /// Says only that all nests are finished, and stays true once the prize is taken; whoever gives
    /// it must look at claimedGrandPrize too. For an empty list it would be true.
    /// </summary>
    public bool CheckCanClaimGrandPrize() => dbModel.nestProgress.TrueForAll(static nest => nest.isFinish);

    DragonNestRwClaimDBModel ClaimOf(DragonNestRwItemDBModel chest) => dbModel.listRwClaimItem.Find(row => row.nestIndex == chest.nestIndex && row.index == chest.index);

    /// <summary>A nest begins with a guest; false where it has one.</summary>
    public bool Invite(int nest, int avatar, string name)
    {
        var progress = dbModel.nestProgress[nest];
        if (progress.isStart)
            return false;
        (progress.isStart, progress.guestAvatar, progress.guestName) = (true, avatar, name);
        SaveAndShow();
        return true;
    }

    /// <summary>What so many hits and a slot are worth. The eleventh hit counts ten times, and is the last that does.</summary>
    public static int Score(int hits, int slot, int multiplier) =>
        (Math.Min(hits, CountedHits) + (hits > CountedHits ? BonusHit : 0)) * multiplier * bonusValue[slot];

    /// <summary>What the next hit is worth, after so many.</summary>
    public static int Worth(int hits, int multiplier) => hits < CountedHits ? multiplier : hits == CountedHits ? multiplier * BonusHit : 0;

    /// <summary>The whole flight, whose points count at once. A ball that falls back costs nothing.</summary>
    public int Throw(int nest, NestBall ball, int multiplier)
    {
        // Finish stands first because Hits and Slot are read below and hold only once the flight
        // is over. On any of these grounds nothing is booked.
        if (ball.Finish().Slot < 0 || dbModel.normalBall < multiplier || CheckMaxPoint(nest))
            return 0;
        var (progress, score, token) = (dbModel.nestProgress[nest], Score(ball.Hits, ball.Slot, multiplier), WKUtils.NewId_FromRandomLong());
        progress.myPoint += score;
        // The guest gains by chance with each throw that lands, up to a limit of its own.
        progress.guestPoint = Math.Min(progress.guestPointLimit, progress.guestPoint + Rand.Range(0, GuestHelp));
        // Comes after both sums, since the total decides.
        progress.isFinish = CheckMaxPoint(nest);
        // The same token goes with the balls spent and with both score reports, which ties them to
        // one throw.
        Change(DRAGON_BALL, -multiplier, Source("Play"), token);
        UpdateProfileBehaviour.OnScoreMiniEvent(type, new[] { nest, progress.myPoint, progress.guestPoint, 0 }, token);
        UpdateProfileBehaviour.OnScoreMiniEvent(type, new[] { nest, progress.myPoint, progress.guestPoint, 1 }, token);
        CountPlay();
        return score;
    }

    /// <summary>For developers: without points all begins anew.</summary>
    public void SetMyScore(int nest, int score)
    {
        var progress = dbModel.nestProgress[nest];
        progress.myPoint = score;
        if (score == 0)
        {
            progress.guestPoint = 0;
            // Rows of this nest become unclaimed, while those of other nests keep what they had.
            dbModel.listRwClaimItem.ForEach(row => row.claimed &= row.nestIndex != nest);
        }
        progress.isFinish = CheckMaxPoint(nest);
        SaveAndShow();
    }

    /// <summary>All chests of a nest that are reached.</summary>
    public void ClaimChests(int nest) => Claim(present => GiveChests(present, ChestsOf(nest)));

    public void OpenGrandPrize()
    {
        if (dbModel.claimedGrandPrize)
            return;
        if (CheckCanClaimGrandPrize())
            Claim(GiveGrandPrize);
        else
            ToastManager.Show(Text("msg_hatch_all"));
    }

    protected override void GiveReached(Present present)
    {
        GiveChests(present, assetData.listRwItem);
        if (CheckCanClaimGrandPrize() && !dbModel.claimedGrandPrize)
            GiveGrandPrize(present);
    }

    void GiveChests(Present present, IEnumerable<DragonNestRwItemDBModel> chests)
    {
        // Where tests each chest only when its turn comes, and claimed is set before anything is
        // given, so a chest listed twice would still be given once.
        foreach (var chest in chests.Where(CheckCanClaim))
        {
            ClaimOf(chest).claimed = true;
            UpdateProfileBehaviour.OnClaimProgressMiniEvent(type, chest.nestIndex, present.Token, chest.index);
            foreach (var item in chest.items)
                BrisaEventManager.Give(present, item.index, item.value);
        }
    }

    void GiveGrandPrize(Present present)
    {
        // Makes no check of its own: OpenGrandPrize and GiveReached ask first whether it is due
        // and not yet taken.
        dbModel.claimedGrandPrize = true;
        UpdateProfileBehaviour.OnClaimGrandPrizeMiniEvent(type, GrandPrize, present.Token);
        foreach (var item in assetData.listGrandPrize)
            BrisaEventManager.Give(present, item.index, item.value);
    }
}
