/*
 * Tests the board of 50 places that is kept on a web server as a tree. One test places a player on
 * boards of different sizes without the network; the other refuses a write once and checks that
 * the row still arrives.
 */
namespace Torvane;

public sealed class HostedBoardTests : IDisposable
{
    readonly TestGame game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Rows hold 10, 11, 12 and so on. With 50 rows the last has 10, so 5 points stay out and 10
    /// points take its place. With 70 rows the best 50 hold 30 to 79, so 25 fails and 35 gets in.
    /// </summary>
    [Theory]
    [InlineData(49, 0, 50, true), InlineData(50, 5, 50, false), InlineData(50, 10, 50, true), InlineData(70, 25, 50, false), InlineData(70, 35, 50, true)]
    public void A_full_board_takes_whoever_has_as_much_as_its_last(int rows, int points, int left, bool isOn)
    {
        var board = Enumerable.Range(0, rows).ToDictionary(static row => $"{row}", static row => new PvPRankUser { id = $"{row}", pvpPoint = 10 + row });
        var placed = FiBPvPLeaderBoard.Place(board, new() { id = "me", pvpPoint = points });
        // A null result means nothing has changed, and is counted here as a board of 50.
        Assert.Equal((isOn, left), (placed?.ContainsKey("me") == true, placed?.Count ?? 50));
    }

    [Fact]
    public void Who_writes_at_the_same_moment_is_asked_again()
    {
        var hasChanged = false;
        Web.Server = request =>
        {
            var isChange = request.Body is { } body && System.Text.Encoding.UTF8.GetString(body).Contains("tree.change", StringComparison.Ordinal);
            if (!isChange || hasChanged)
                return LocalWorld.Answer(request);
            // Just the first change is refused, so the row can arrive through a repeated request
            // alone.
            hasChanged = true;
            return new(200, Wire.WriteJson(new TreeResponse { status = ChangeTreeRequest.Changed }));
        };
        PvPRankUser me = new() { nickname = "Me", pvpPoint = 90_000, badge = "Diamond" }, found = null;
        FiBPvPLeaderBoard.AddOrUpdatePvPLeaderBoard(me, globalTable: true);
        game.Step(12);
        FiBPvPLeaderBoard.ReadOwnerInfo(me, globalTable: true, row => found = row);
        game.Step(4);
        Assert.Equal((true, "Me"), (hasChanged, found?.nickname));
        (int Count, string First) board = default;
        // No step follows, so the callback has to run within the call, from rows that were read
        // before.
        FiBPvPLeaderBoard.ReadPvPLeaderboard(me, globalTable: true, reloadFromServer: false, (rows, _) => board = (rows.Length, rows[0].id));
        Assert.Equal((50, FiBPvPLeaderBoard.GetOrRandomUserId()), board);
    }
}
