namespace Torvane;

public sealed class MatchResultTests
{
    [Theory]
    [InlineData(0, 0)]
    [InlineData(50, 0)]
    [InlineData(51, 1)]
    [InlineData(230, 3)]
    [InlineData(30_000, 14)]
    [InlineData(35_000, 14)]
    public void The_edge_of_a_league_still_belongs_to_it(int points, int rank) => Assert.Equal(rank, MultiDialogWinLose.GetUserPVPRank(points));
}
