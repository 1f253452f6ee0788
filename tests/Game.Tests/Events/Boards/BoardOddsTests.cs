/*
 * Simulates the boards' models directly, without their pages, and holds the averages of many
 * random weeks against set bounds. The lottery, dice and search tests play whole weeks with a
 * given supply of draws, dice or energy, while the ball tests throw NestBalls through Throws, and
 * the chest test lets its weeks draw scores from such a pool. The tolerances, often a tenth, leave
 * room for chance.
 */
using Torvane.BrisaEvent.Model;

namespace Torvane;

/// <summary>What ten thousand weeks of each board bring to who plays seldom, often and every day.</summary>
public sealed class BoardOddsTests : IDisposable
{
    const int Weeks = 10_000;

    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(73, 6)]
    [InlineData(125, 10)]
    [InlineData(178, 12)]
    public void The_lottery_pays_a_line_in_fifteen_draws(int draws, int gifts)
    {
        var (assets, lines, longest) = (new LuckLotteryAssetData(), 0, 0);
        for (var week = 0; week < Weeks; week++)
        {
            var lottery = new LuckLotteryDBModel();
            lottery.Deal(assets);
            // The second counter holds the draws up to and including the one that completes a
            // line; it is set to 0 there, and the loop raises it to 1 for the next draw.
            for (var (draw, since) = (0, 1); draw < draws; draw++, since++)
            {
                if (!lottery.resetMap)
                    lottery.Draw(assets);
                if (!lottery.resetMap)
                    continue;
                lines++;
                longest = Math.Max(longest, since);
                since = 0;
                lottery.Deal(assets);
            }
        }
        // Fifteen draws to a line, give or take a tenth; draws left over at a week's end count as
        // well.
        Assert.InRange((float)Weeks * draws / lines, 13.5, 16.5);
        Assert.InRange(longest, 15, 21);
        // A gift comes for each full 12 draws: 73 / 12 gives 6 and 125 / 12 gives 10, while 178 /
        // 12 would be 14 and stops at the 12 gifts there are.
        Assert.Equal(gifts, Math.Min(assets.listRwItem.Count, draws / assets.pointRwTarget));
    }

    [Theory]
    [InlineData(41, 240)]
    [InlineData(59, 360)]
    [InlineData(90, 550)]
    public void The_dice_bring_points(int dice, int points)
    {
        var (assets, sum, great) = (new LuckyDrawAssetData(), 0L, 0);
        for (var week = 0; week < Weeks; week++)
        {
            var ring = new LuckyDrawDBModel { listMapItem = assets.Deal(), currentPoint = assets.squareTotalPointMinValue };
            // The ring's own dice are the loop's counter, so dice won below lengthen the week.
            for (ring.diceNormal = dice; ring.diceNormal > 0; ring.diceNormal--)
            {
                var (dice1, dice2) = ring.AvoidSpecial(Rand.Range(1, 7), Rand.Range(1, 7), assets);
                foreach (var gift in ring.Roll(dice1, dice2, assets).Gifts)
                    if (gift.index == TypeRewardAll.EVENT_LUCKYDRAW_STAR)
                        sum += gift.value;
                    else if (gift.index == TypeRewardAll.EVENT_LUCKYDRAW_DICENORMAL)
                        ring.diceNormal += gift.value;
                    else if (gift.isSpecial)
                        great++;
            }
        }
        Assert.InRange((double)sum / Weeks, points * 0.9, points * 1.1);
        Assert.InRange((double)great / Weeks, 0.001, 1);
    }

    [Theory]
    [InlineData(73, 10)]
    [InlineData(125, 15)]
    [InlineData(178, 18)]
    public void Who_searches_where_most_is_hidden_finds_more_remotes(int energy, int gifts)
    {
        var assets = new MysticalDiamondAssetData();
        Assert.InRange(Enumerable.Range(0, Weeks).Average(_ => Gifts(true)), gifts * 0.9, gifts * 1.1);
        // Who opens cells at random must come out worse: with 73 energy 6 to 9 gifts, against 9 to
        // 11 for the clever one.
        Assert.InRange(Enumerable.Range(0, Weeks / 10).Average(_ => Gifts(false)), gifts * 0.6, gifts * 0.9);

        int Gifts(bool isClever)
        {
            var remotes = Search(energy, isClever, assets);
            return assets.listRwItem.Count(gift => gift.point <= remotes);
        }
    }

    /// <summary>A thousand throws at each pull, as good as chance lets them be.</summary>
    [Fact]
    public void The_ball_always_ends_and_its_best_pull_can_be_learnt()
    {
        Assert.DoesNotContain(Throws(0.93f), static ball => ball.IsOut);
        // Pulls from 1.05 up to LongestPull, sampled at steps of 0.09, must land in a slot and end
        // in time.
        for (var pull = 1.05f; pull < NestBall.LongestPull; pull += 0.09f)
            Assert.All(Throws(pull), static ball => Assert.True(ball.Slot >= 0 && ball.Seconds < 16.1f));
        Assert.InRange(Score(1.32f) / Score(1.1f), 1.33, 3);
        Assert.InRange(Score(1.32f), 80, 105);

        static double Score(float pull) => Throws(pull).Average(static ball => DragonNestManager.Score(ball.Hits, ball.Slot, 1));
    }

    /// <summary>Who plays seldom pulls anyhow; the others find the best pull every second time.</summary>
    [Theory]
    [InlineData(61, false, 8)]
    [InlineData(106, true, 13)]
    [InlineData(152, true, 15)]
    public void The_balls_of_a_week_open_the_chests(int balls, bool isPractised, int chests)
    {
        // Twelve pulls of a thousand throws make a pool of 12,000 scores. The practised player
        // takes 1.32 at the even ones; the other pulls lie between 1.08 and 1.465.
        var scores = Enumerable.Range(0, 12).SelectMany(pull => Throws(isPractised && pull % 2 == 0 ? 1.32f : 1.08f + pull * 0.035f))
            .Select(static ball => DragonNestManager.Score(ball.Hits, ball.Slot, 1)).ToArray();
        var opened = 0;
        for (var week = 0; week < Weeks; week++)
        {
            var (left, all) = (balls, DragonNestAssetData.instance.listRwItem);
            for (var nest = 0; nest < DragonNestManager.TOTAL_NEST; nest++)
            {
                var progress = DragonNestProgressModel.Of(nest);
                // Balls that one nest does not need pass on to the next, as their count lives
                // outside the nest loop.
                for (; left > 0 && progress.GetTotalPoint() < DragonNestManager.GetFinalPointFromNest(nest); left--)
                {
                    progress.myPoint += scores[Rand.Range(0, scores.Length)];
                    progress.guestPoint = Math.Min(progress.guestPointLimit, progress.guestPoint + Rand.Range(0, 300));
                }
                opened += all.Count(chest => chest.nestIndex == nest && chest.point <= progress.GetTotalPoint());
            }
        }
        Assert.InRange((double)opened / Weeks, chests * 0.9, chests * 1.1);
    }

    /// <summary>
    /// Each throw wavers by up to one per cent around the pull, so a score is judged over a spread
    /// and not at one exact point.
    /// </summary>
    static List<NestBall> Throws(float pull) => [.. Enumerable.Range(0, 1000).Select(_ => new NestBall(pull * Rand.Range(0.99f, 1.01f)).Finish())];

    static int Search(int energy, bool isClever, MysticalDiamondAssetData assets)
    {
        var (map, remotes) = (new MysticalDiamondDBModel(), 0);
        map.Deal(MysticalDiamondAssetData.Middle, assets);
        for (; energy > 0; energy--)
        {
            var open = map.listMapItem.FindAll(static cell => cell.status == MapItemStatus.Unlock);
            if (open.Count == 0)
            {
                // Dealing anew uses up a turn, since continue still runs the loop's decrement.
                map.Deal(MysticalDiamondAssetData.Middle, assets);
                continue;
            }
            // Both kinds of player first take an open cell with item 0, the remote; they differ in
            // what they open when none is in sight.
            var cell = open.Find(cell => cell.itemIndex == 0) ?? (isClever ? open.MaxBy(Worth) : open[Rand.Range(0, open.Count)]);
            var find = map.Claim(cell.index, assets);
            remotes += find.Kind == TypeRewardAll.EVENT_MYSTICALDIAMOND_REMOTE ? 1 : 0;
            energy += find.Gifts.Where(static gift => gift.index == TypeRewardAll.EVENT_MYSTICALDIAMOND_ENERGY).Sum(static gift => gift.value);
        }
        return remotes;

        // Counts the locked cells within the item's reach, so the clever player opens the one that
        // can uncover most. What is neither row nor column is rated by the cells around it.
        int Worth(MysticalDiamondMapItemDBModel cell) => (map.Of(cell.index, assets).index switch
        {
            TypeRewardAll.EVENT_MYSTICALDIAMOND_ROW => MysticalDiamondAssetData.Row[cell.index],
            TypeRewardAll.EVENT_MYSTICALDIAMOND_COL => MysticalDiamondAssetData.Column[cell.index],
            _ => MysticalDiamondAssetData.Around[cell.index],
        }).Count(other => map.listMapItem[other].status == MapItemStatus.Lock);
    }
}
