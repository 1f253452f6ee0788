/*
 * Checks two pure decisions of MultiDialogWinLose: the league that belongs to a number of points,
 * and the sentence that explains how a match ended.
 */
namespace Torvane;

public sealed class MatchResultTests
{
    /// <summary>
    /// The upper limit is inclusive: 50 points are still rank 0 and 51 are rank 1. Points beyond
    /// the last limit stay at rank 14.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(50, 0)]
    [InlineData(51, 1)]
    [InlineData(230, 3)]
    [InlineData(30_000, 14)]
    [InlineData(35_000, 14)]
    public void The_edge_of_a_league_still_belongs_to_it(int points, int rank) => Assert.Equal(rank, MultiDialogWinLose.GetUserPVPRank(points));

    /// <summary>
    /// The time alone does not decide: at 299 seconds it is up, while a lead of 6 ends the match at
    /// 211.
    /// </summary>
    [Theory]
    [InlineData("Your ship has fallen.", false, true, 1, 0, 0, 0, 150)]
    [InlineData("You did not overtake in time.", false, false, 1, 1, 0, 2, 194)] // he fell first, but further on
    [InlineData("Rival 0 has fallen.", true, false, 1, 1, 0, 3, 89)]
    [InlineData("All others have fallen.", true, false, 3, 3, 0, 1, 200)]
    [InlineData("Your opponent has left.", true, false, 1, 0, 1, 3, 60)]
    [InlineData("Time is up.", true, false, 3, 2, 0, 1, 299)]
    [InlineData("Time is up.", false, false, 1, 0, 0, 1, 299)]
    [InlineData("A lead of 6 waves ends the match.", true, false, 1, 0, 0, 6, 211)]
    public void The_result_says_what_has_ended_the_match(string cause, bool isWin, bool isOut, int rivals, int fallen, int left, int lead, int seconds)
    {
        using TestGame game = new();
        // The first ones are the fallen: with 3 rivals and 2 fallen, Rival 2 still flies, so the
        // cause is not that all have fallen.
        PvPPlayerData[] others = [.. Enumerable.Range(0, rivals).Select(i => new PvPPlayerData { name = $"Rival {i}", isDefeat = i < fallen })];
        Assert.Equal(cause, MultiDialogWinLose.Cause(isWin, isOut, isTeam: false, others, left, lead, seconds));
    }
}
