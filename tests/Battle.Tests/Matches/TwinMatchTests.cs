/*
 * Plays matches between ann, who lives in the statics of this copy of the game, and bob, who lives
 * in a Twin and reaches the rooms through a cable that can be cut. The constructor enters both,
 * Start brings them into one match, and orders then go to one side or the other while Run steps
 * the two frame by frame. At the end the tests compare what each side heard and what gold it owns.
 */
namespace Torvane;

/// <summary>Two copies of the game in one process play each other.</summary>
public sealed class TwinMatchTests : IDisposable
{
    readonly TestGame game = new();
    readonly Twin twin = new();
    readonly Cable cable = new();

    public TwinMatchTests()
    {
        MatchSide.Enter(RoomHub.Rooms.Connect, "ann", 6000);
        twin.Enter(cable.Reach, "bob", 5000);
    }

    static string Ann => MatchSide.Heard(withCounts: false);

    string Bob => twin.Heard(false);

    string Gold => $"{MatchSide.Owned().Split(' ')[0]} {twin.Owned().Split(' ')[0]}";

    public void Dispose()
    {
        twin.Dispose();
        game.Dispose();
    }

    void Run(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Step();
            twin.Step();
        }
    }

    void Start()
    {
        MatchSide.Do("play 2 1000");
        Run(1);
        twin.Do("play 2 1000");
        Run(7);
        // Read once into locals: the later checks expect only what was heard since, so a second
        // read would not give these events again.
        var (ann, bob) = (Ann, Bob);
        Assert.Equal(ann, bob); // the same events, the same number, the same waves
        Assert.Matches("LoadingWaitingRoom, AllPlayerJoinedRoomDone, StartLoadingGameScene, StartGame, key [1-9][0-9]{2,7} waves True", ann);
    }

    /// <summary>
    /// Bob falls at wave 4 behind ann's 6, and it is over within a second. If he falls at 6 while
    /// ann is at 4, she plays on: 48 seconds later she has lost, but reaching wave 7 wins it for
    /// her, and falling at 4 loses it.
    /// </summary>
    [Theory]
    [InlineData("ann wave 6 0|bob wave 4 0|bob fall", 1, "WinGame", "LoseGame")]
    [InlineData("ann wave 4 0|bob wave 6 0|bob fall", 48, "LoseGame", "WinGame")]
    [InlineData("ann wave 4 0|bob wave 6 0|bob fall|ann wave 7 0", 2, "WinGame", "LoseGame")]
    [InlineData("ann wave 4 0|bob wave 6 0|bob fall|ann fall", 2, "LoseGame", "WinGame")]
    [InlineData("ann wave 9 0|bob wave 8 0", 303, "WinGame", "LoseGame")]
    [InlineData("ann wave 9 0|bob wave 2 0", 34, "WinGame", "LoseGame")]
    [InlineData("ann wave 2 0|bob wave 9 0|bob leave", 1, "WinGame, OptDisconnected", "home")]
    public void Each_way_to_end_gives_each_side_one_result(string orders, double seconds, string ann, string bob)
    {
        Start();
        foreach (var order in orders.Split('|'))
        {
            if (order.StartsWith("ann ", StringComparison.Ordinal))
                MatchSide.Do(order[4..]);
            else
                twin.Do(order[4..]);
            Run(1.1);
        }
        Run(seconds);
        Assert.Equal((ann, bob), (Ann, Bob));
        // The stakes have changed hands, once.
        Assert.Equal(ann.StartsWith("Win", StringComparison.Ordinal) ? "6000 4000" : "4000 6000", Gold);
        // Five more seconds, in which a second payout would show.
        Run(5);
        Assert.Equal(ann.StartsWith("Win", StringComparison.Ordinal) ? "6000 4000" : "4000 6000", Gold);
    }

    [Theory]
    [InlineData(20, "WinGame", "LoseGame")]
    [InlineData(40, "WinGame, OptDisconnected, the last one left", "Disconnected, LoseGame")]
    public void A_lost_link_costs_the_match_only_when_it_stays_lost(double seconds, string ann, string bob)
    {
        Start();
        twin.Do("wave 4 0");
        cable.Cut(true);
        Run(seconds);
        cable.Cut(false);
        Run(3);
        // Twenty seconds without a link end nothing: neither side hears an event, bob's wave 5
        // still reaches ann, and ann at 6 wins when he falls at 5. After forty seconds the result
        // is already there, so these steps are left out.
        if (seconds < 30)
        {
            Assert.Equal(("", ""), (Ann, Bob));
            twin.Do("wave 5 0");
            Run(1);
            Assert.Equal(5, PvPGameFlowHandler.Instance.PVPController.mCachedPlayerDatas[1].wave);
            MatchSide.Do("wave 6 0");
            Run(1);
            twin.Do("fall");
            Run(1);
        }
        Assert.Equal((ann, bob), (Ann, Bob));
    }
}
