/*
 * Takes the player through matches against one scripted guest and checks the notes his screens
 * get, what he owns and the state of the match. Meet brings both into a room, and Start goes on
 * from there until the battle runs. A test then changes the guest's record, publishes it and lets
 * time pass with Run. Reading the notes empties them, so each check speaks only of what came since
 * the last reading, and a reading left out would change the next one.
 */
using static Torvane.Localization.GameText;

namespace Torvane;

/// <summary>The player's side of a match against a guest whose sends are written here.</summary>
public sealed class MatchCourseTests : IDisposable
{
    readonly TestGame game = new();
    readonly ScriptedGuest guest;

    public MatchCourseTests()
    {
        MatchSide.Enter(RoomHub.Rooms.Connect, "ann", 6000);
        guest = new("bob");
    }

    /// <summary>
    /// Leaves out the running counts, so that an exact comparison is not upset by every second of a
    /// countdown; tests that want "death 45" ask with the counts.
    /// </summary>
    static string Heard => MatchSide.Heard(withCounts: false);

    public void Dispose() => game.Dispose();

    void Run(double seconds)
    {
        // Sixty frames make a second, so 0.5 is 30 frames. The game goes first in each frame and
        // the guest answers after it.
        for (var frame = 0; frame < seconds * 60; frame++)
        {
            game.Step();
            guest.Step();
        }
    }

    /// <summary>Both are in the room; the count begins.</summary>
    string Meet()
    {
        // Read before the stake is paid and handed back, so that a caller can tell later whether
        // he has got it back.
        var before = MatchSide.Owned();
        MatchSide.Do("play 2 1000");
        Run(1);
        guest.JoinRandom(69, 2);
        Run(0.5);
        Assert.Equal("LoadingWaitingRoom, AllPlayerJoinedRoomDone", Heard);
        Assert.NotNull(guest.LevelData);
        return before;
    }

    void Start()
    {
        Meet();
        // The count in the room has to run out before the guest loads; only when both have loaded
        // does the game start. The check below also empties the notes for the test.
        Run(5);
        guest.Load();
        Run(0.2);
        Assert.Contains("StartGame", Heard);
    }

    /// <summary>
    /// One second after the meeting the stake is gone. Eighteen seconds after it only the loading
    /// has been told; within four more the waiting is given up and the stake is back, and leaving
    /// then changes nothing more.
    /// </summary>
    [Fact]
    public void Who_never_loads_costs_nothing()
    {
        var before = Meet();
        Run(1);
        Assert.NotEqual(before, MatchSide.Owned());
        Run(17);
        Assert.Equal("StartLoadingGameScene", Heard);
        Run(4);
        Assert.Equal("WaitOptLoadingTimeOut", Heard);
        Assert.Equal(before, MatchSide.Owned());
        MatchSide.Do("leave");
        Run(1);
        Assert.Equal("home", Heard);
        Assert.Equal(before, MatchSide.Owned());
    }

    /// <summary>
    /// The guest falls at wave 5 while the player stays at wave 4. The count starts from 45, stands
    /// at 0 after 44.5 seconds more, and the match is lost shortly after.
    /// </summary>
    [Fact]
    public void A_fallen_leader_is_overtaken_in_time_or_not()
    {
        Start();
        MatchSide.Do("wave 4 20");
        guest.At(62, () =>
        {
            guest.Record.wave = 5;
            guest.Fall();
            guest.Publish(PvPSyncDataCode.StartCountDown);
        });
        Run(63);
        Assert.Contains("death 45", MatchSide.Heard(withCounts: true));
        Run(44.5);
        Assert.Contains("death 0", MatchSide.Heard(withCounts: true));
        Run(3.5);
        Assert.Equal("LoseGame", Heard);
    }

    [Fact]
    public void Whoever_overtakes_a_fallen_leader_has_won()
    {
        Start();
        MatchSide.Do("wave 4 20");
        guest.Record.wave = 5;
        guest.Fall();
        guest.Publish(PvPSyncDataCode.StartCountDown);
        // Well within the 45 seconds; no result may come while the player is still at wave 4
        // against 5.
        Run(18);
        Assert.Equal("", Heard);
        MatchSide.Do("wave 6 0");
        guest.Say(PvPSyncDataCode.StopCountDown); // his own side has seen it, too
        guest.Publish(PvPSyncDataCode.Death);
        Run(0.5);
        Assert.Equal("WinGame", Heard);
        Assert.Equal("6000", MatchSide.Owned().Split(' ')[0]);
    }

    /// <summary>
    /// The player is at wave 8 in both cases and the guest's time is the same, so the wave alone
    /// decides: 10 beats him, 7 does not.
    /// </summary>
    [Theory]
    [InlineData(10, "LoseGame")]
    [InlineData(7, "WinGame")]
    public void At_the_end_of_the_clock_the_higher_one_has_won(int wave, string result)
    {
        Start();
        MatchSide.Do("wave 8 12");
        guest.Record.matchTime = 200;
        guest.Record.wave = wave;
        guest.Publish();
        // Still short of second 300, so nothing may be decided yet; the 4.5 seconds after it pass
        // the end.
        Run(297);
        Assert.Equal("", Heard);
        Run(4.5);
        Assert.Equal(result, Heard);
    }

    [Fact]
    public void A_false_record_changes_nothing()
    {
        Start();
        guest.Record.wave = 3;
        guest.Publish();
        Run(0.1);
        // A fixed seed gives the same junk in each run, so a failure can be repeated.
        var chance = new Random(7);
        object[] junk = [null, "x", -5, int.MaxValue, float.NaN, new[] { 1 }, new string[3], true, new Dictionary<string, object>()];
        for (var i = 0; i < 200; i++)
        {
            var record = PvPPlayerData.CreateData(guest.Record);
            // The mark of a false record: were one of them taken over, the guest would stand at
            // wave 40 and not at the 3 sent before.
            record[PvPConst.WAVE_KEY] = 40;
            string[] bad =
            [
                PvPConst.OWNER_SHIP_KEY, PvPConst.LIFE_KEY, PvPConst.CP_KEY, PvPConst.KEY_CUSTOM_EVENTS, PvPConst.KEY_CUSTOM_EVENTS_PARAMS, PvPConst.ID_KEY,
            ];
            // One field is spoilt per round, in turn: at i = 5 the id becomes the player's own
            // "ann", at i = 2 the field gets -1, and the others get junk, where a whole number is
            // replaced by -5.5.
            record[bad[i % bad.Length]] = i % bad.Length == 5
                ? "ann"
                : i % bad.Length == 2 ? -1
                : junk[chance.Next(1, 7)] is var value && value is int ? -5.5
                : value;
            // The same record goes out under changing codes, from 0 to 19 with 3 in place of 13
            // and 15, and below also as the guest's stored properties.
            guest.Say((PvPSyncDataCode)(i % 20 is 13 or 15 ? 3 : i % 20), record);
            guest.Link.SetMine(new() { [PvPConst.KEY_EVENT_CODE] = (byte)3, [PvPConst.KEY_PLAYER_DATA] = record });
            guest.Link.Raise(1, "[{\"L\":999}]");
        }
        Run(3);
        Assert.Equal("", Heard);
        Assert.Equal(("bob", 3), PvPGameFlowHandler.Instance.PVPController.mCachedPlayerDatas[1] is var bob ? (bob.id, bob.wave) : default);
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("won", false)]
    [InlineData("leave", false)]
    public void Only_a_match_that_was_cut_off_is_told_so(string end, bool isTold)
    {
        Start();
        // "won" is brought about by the guest's fall; the other ends go to the player's side as
        // they stand.
        if (end == "won")
            guest.Fall();
        else
            MatchSide.Do(end);
        Run(0.5);
        game.Restart(isKilled: true);
        game.Load("Home");
        game.Run(0.7);
        // Whether there is a dialog at all is asked first, so its text is read only if one is
        // open.
        Assert.Equal(isTold, DialogConfirm.hasInstance && DialogConfirm.Instance.textContent.Text == Text("msg_match_cut_off"));
    }

    [Fact]
    public void A_rematch_begins_clean_in_the_same_room()
    {
        Start();
        var room = guest.Link.Room;
        // Leaves a trace in the first match, so that the zeros checked at the end prove that the
        // counts of seen events start anew.
        guest.Record.AddCustomEvent(PvPPlayerData.CustomEventId.OnVWActivate, "");
        guest.Fall();
        Run(0.5);
        Assert.Equal("WinGame", Heard);
        // With the shield unlocked and the buying automatic, asking for a rematch must arm it by
        // itself.
        ItemManager.SetShieldUnlocked_LA(true);
        ItemManager.SetShieldAugmented_LA(true);
        UIPvpBoosterSelector.autoBuyPvpBoosters = true;
        MatchSide.Do("replay");
        Assert.True(PvPBooster.Shield.IsArmed);
        Run(1);
        guest.Publish(PvPSyncDataCode.RequestReplay);
        guest.Load(false);
        Run(0.5);
        Assert.Equal("LoadingWaitingRoom, AllPlayerJoinedRoomDone", Heard);
        guest.Begin();
        Run(5);
        guest.Load();
        Run(0.2);
        Assert.Equal((room, true, false, false),
            (guest.Link.Room, PvPGameFlowHandler.Instance.PVPController is var match && match.isGameStarted, match.isMatchEnded, match.isDeath));
        Assert.Contains("StartGame", Heard);
        Assert.All(match.mCachedPlayerDatas[1].customEvents, static seen => Assert.Equal(0, seen));
        Run(3);
        Assert.Equal("", Heard);
    }

    /// <summary>
    /// The password names the guest. Whether he goes at once or a second after the player has
    /// asked, the waiting ends instead of going on for someone else.
    /// </summary>
    [Theory]
    [InlineData(0), InlineData(1)]
    public void Two_who_have_arranged_a_duel_wait_for_nobody_else(int secondsUntilHeGoes)
    {
        Start();
        PvPGameFlowHandler.Instance.Config.password = "bob";
        guest.Fall();
        Run(0.5);
        MatchSide.Do("replay");
        Run(secondsUntilHeGoes);
        guest.Leave();
        Run(0.5);
        Assert.Contains("WaitOptReplayTimeOut", Heard);
    }

    /// <summary>
    /// The guest is ahead at wave 2, so the player's fall loses at once. Fifteen seconds later the
    /// room is gone, and asking then brings only the timeout.
    /// </summary>
    [Fact]
    public void Nobody_asks_for_a_rematch_and_the_room_is_left()
    {
        Start();
        guest.Record.wave = 2;
        guest.Publish();
        Run(0.1);
        MatchSide.Do("fall");
        Run(0.5);
        Assert.Equal("LoseGame", Heard);
        Run(15);
        Assert.Null(PvPPhotonEventHandler.Instance.Link.Room);
        MatchSide.Do("replay");
        Assert.Equal("ReplayTimeOut", Heard);
    }
}
