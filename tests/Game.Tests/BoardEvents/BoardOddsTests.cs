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
        Assert.InRange((float)Weeks * draws / lines, 13.5, 16.5);
        Assert.InRange(longest, 15, 21);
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
            for (var roll = 0; roll < dice; roll++)
            {
                var (dice1, dice2) = ring.AvoidSpecial(Rand.Range(1, 7), Rand.Range(1, 7), assets);
                foreach (var gift in ring.Roll(dice1, dice2, assets).Gifts)
                    if (gift.index == TypeRewardAll.EVENT_LUCKYDRAW_STAR)
                        sum += gift.value;
                    else if (gift.isSpecial)
                        great++;
            }
        }
        Assert.InRange((double)sum / Weeks, points * 0.9, points * 1.1);
        Assert.InRange((double)great / Weeks, 0.001, 1);
    }
}
