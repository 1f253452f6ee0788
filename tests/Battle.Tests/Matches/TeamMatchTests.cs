/*
 * Plays matches of two against two, with Ann as the real game and three scripted guests, to find
 * out when a team has won or lost. Start brings all four into a running match; then guests and
 * player reach waves or fall, Run lets the messages travel, and Heard tells what the game has
 * announced. Start has already read StartGame, so the tests expect only what comes after it.
 */
namespace Torvane;

public sealed class TeamMatchTests : IDisposable
{
    readonly TestGame game = new();

    // With Ann's 6000 the strongest and the weakest are a team: Ann and Dan.
    readonly ScriptedGuest[] guests = [new("bob", 5000), new("cid", 4000), new("dan", 3000)];

    public TeamMatchTests() => MatchSide.Enter(RoomHub.Rooms.Connect, "ann", 6000);

    static string Heard => MatchSide.Heard(withCounts: false);

    ScriptedGuest Mate => guests[2];

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The guests do nothing by themselves, so they are stepped once after each frame of the game.
    /// </summary>
    void Run(double seconds)
    {
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Step();
            foreach (var guest in guests)
                guest.Step();
        }
    }

    void Start()
    {
        MatchSide.Do("play 4 1000 teams");
        Run(1);
        foreach (var guest in guests)
        {
            guest.JoinRandom(69, 4);
            Run(0.2);
        }
        Run(6);
        foreach (var guest in guests)
            guest.Load();
        Run(0.5);
        Assert.Contains("StartGame", Heard);
        var players = PvPGameFlowHandler.Instance.PVPController.mCachedPlayerDatas;
        Assert.Equal(["ann 2", "dan 2"], players.Take(2).Select(static player => $"{player.id} {player.teamId}"));
    }

    /// <summary>
    /// The others learn of the new wave only through Publish, and only once Run has gone on.
    /// </summary>
    void Reach(ScriptedGuest guest, int wave)
    {
        guest.Record.wave = wave;
        guest.Publish();
    }

    [Fact]
    public void The_list_of_past_matches_names_the_whole_team_that_has_won()
    {
        Start();
        var match = PvPGameFlowHandler.Instance.PVPController;
        Assert.Equal("ann dan", string.Join(' ', PvPGameManager.Winners(match, match.LocalPlayer, win: true)));
        Assert.Equal("bob cid", string.Join(' ', PvPGameManager.Winners(match, match.LocalPlayer, win: false).Order()));
    }

    [Fact]
    public void A_team_that_is_out_and_behind_has_lost_even_if_nobody_says_so()
    {
        Start();
        Reach(guests[0], 5);
        Reach(guests[1], 5);
        Mate.Fall();
        Run(1);
        MatchSide.Do("fall");
        Run(4.2);
        Assert.Equal("LoseGame", Heard);
    }

    [Fact]
    public void The_waves_of_both_decide()
    {
        Start();
        Reach(Mate, 3);
        Reach(guests[0], 4);
        MatchSide.Do("wave 4 0");
        Run(0.5);
        guests[0].Fall();
        Run(0.5);
        // Bob is out, but Cid still flies and could catch up, so nothing is decided yet.
        Assert.Equal("", Heard);
        guests[1].Fall();
        Run(0.5);
        Assert.Equal("WinGame", Heard);
    }

    [Fact]
    public void Whoever_overtakes_a_team_that_has_fallen_has_won()
    {
        Start();
        foreach (var rival in guests.Take(2))
        {
            Reach(rival, 4);
            rival.Fall();
        }
        Run(0.5);
        Assert.Equal("", Heard);
        Reach(Mate, 3);
        // Ann's 6 and Dan's 3 make 9 against the 8 of the fallen rivals, who can no longer answer.
        MatchSide.Do("wave 6 0");
        Run(0.5);
        Assert.Equal("WinGame", Heard);
    }

    [Fact]
    public void The_second_to_fall_of_a_leading_team_leaves_the_others_a_chance()
    {
        Start();
        MatchSide.Do("wave 5 0");
        Run(0.5);
        Mate.Fall();
        Run(0.5);
        MatchSide.Do("fall");
        Run(10);
        // Both are out but in front, so even 10 s later there is no result; only Bob's wave 7
        // turns the lead.
        Assert.Equal("", Heard);
        Reach(guests[0], 7);
        Run(5.2); // the others' claim is lost on its way
        Assert.Equal("LoseGame", Heard);
    }
}
