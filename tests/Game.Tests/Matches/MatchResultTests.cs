/*
 * Pins down three pure calculations behind the result of a multiplayer match: the league for a
 * number of points, the sentence that explains the end, and the order of four players. All are
 * static methods of MultiDialogWinLose fed with hand-made values; a TestGame is created just for
 * the sentence.
 */
namespace Torvane;

public sealed class MatchResultTests
{
    /// <summary>
    /// An upper edge is inclusive: 50 points are still league 0 and 51 are league 1. Beyond the
    /// last edge the rank stays at 14.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(50, 0)]
    [InlineData(51, 1)]
    [InlineData(230, 3)]
    [InlineData(30_000, 14)]
    [InlineData(35_000, 14)]
    public void The_edge_of_a_league_still_belongs_to_it(int points, int rank) => Assert.Equal(rank, MultiDialogWinLose.GetUserPVPRank(points));

    [Theory]
    [InlineData("Your ship has fallen.", false, true, 1, 0, 0, 0, 150)]
    [InlineData("You did not overtake in time.", false, false, 1, 1, 0, 2, 194)] // he fell first, but further on
    [InlineData("Nobody overtook you in time.", true, true, 1, 0, 0, 0, 86)]
    [InlineData("Rival 0 has fallen.", true, false, 1, 1, 0, 3, 89)]
    [InlineData("All others have fallen.", true, false, 3, 3, 0, 1, 200)]
    [InlineData("Your opponent has left.", true, false, 1, 0, 1, 3, 60)]
    [InlineData("Time is up.", true, false, 3, 2, 0, 1, 299)]
    [InlineData("Time is up.", false, false, 1, 0, 0, 1, 299)]
    [InlineData("Same wave: whoever reached it first wins.", false, false, 1, 0, 0, 0, 301)]
    [InlineData("A lead of 6 waves ends the match.", true, false, 1, 0, 0, 6, 211)]
    [InlineData("A lead of 6 waves ends the match.", false, false, 1, 0, 0, 5, 271)]
    public void The_result_says_what_has_ended_the_match(string cause, bool isWin, bool isOut, int rivals, int fallen, int left, int lead, int seconds)
    {
        using TestGame game = new();
        // The first ones are marked as fallen: with 3 rivals and 2 fallen, Rival 0 and Rival 1 are
        // out and Rival 2 still flies.
        PvPPlayerData[] others = [.. Enumerable.Range(0, rivals).Select(i => new PvPPlayerData { name = $"Rival {i}", isDefeat = i < fallen })];
        Assert.Equal(cause, MultiDialogWinLose.Cause(isWin, isOut, isTeam: false, others, left, lead, seconds));
    }

    [Theory]
    [InlineData(true, "me b c a")] // nobody has overtaken him since he fell
    [InlineData(false, "b c me a")]
    public void Of_four_each_has_his_place(bool isWin, string places)
    {
        // A win puts the player first although he has fallen. After a loss the survivors b and c
        // go before him, but he stays ahead of a, who fell too, at wave 8 against his 9. Having
        // survived also outranks waves: b and c stand at 7.
        var mine = new PvPPlayerData { id = "me", wave = 9, isDefeat = true };
        PvPPlayerData[] others =
        [
            new() { id = "a", wave = 8, isDefeat = true }, new() { id = "b", wave = 7, waveTime = 9 }, new() { id = "c", wave = 7, waveTime = 4 },
        ];
        Assert.Equal(places, string.Join(' ', MultiDialogWinLose.ByPlace(mine, others, isWin).Select(static player => player.id)));
    }
}
