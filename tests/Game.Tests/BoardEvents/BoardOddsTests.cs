/*
 * Plays the lottery board for ten thousand simulated weeks at three paces of play, and checks how
 * often a line is completed, how long the longest wait is and how many gifts the draws reach.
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
            for (var (draw, since) = (0, 1); draw < draws; draw++, since++)
            {
                if (!lottery.resetMap)
                    lottery.Draw(assets);
                if (!lottery.resetMap)
                    continue;
                lines++;
                longest = Math.Max(longest, since);
                // The loop adds one before the next pass, so the draw after a line counts as 1
                // again.
                since = 0;
                lottery.Deal(assets);
            }
        }
        // The cast keeps the fraction, which dividing whole numbers would drop.
        Assert.InRange((float)Weeks * draws / lines, 13.5, 16.5);
        Assert.InRange(longest, 15, 21);
        Assert.Equal(gifts, Math.Min(assets.listRwItem.Count, draws / assets.pointRwTarget));
    }
}
