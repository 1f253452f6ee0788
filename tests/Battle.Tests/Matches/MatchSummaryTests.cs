/*
 * Checks how a match is told afterwards: the event list of both sides, the words for each event,
 * the log texts sent between players, and the history of past matches. The event tests build their
 * input with One and need no running game. The tests of the log and of the history service each
 * make their own TestGame, because they depend on frames passing between a request and what it
 * shows.
 */
using static Torvane.PvpSumEventType;

namespace Torvane;

public sealed class MatchSummaryTests
{
    /// <summary>
    /// Values stay boxed with the type they are given, so a test can pass int, long or string just
    /// as an event may carry them.
    /// </summary>
    static PvpMatchSummaryEvent One(PvpSumEventType type, int milliseconds, params object[] values) => new() { e = (int)type, t = milliseconds, v = values };

    /// <summary>
    /// Rounds up to the second that is running: 1000 ms still belongs to second 1, and 1001 ms
    /// opens second 2.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(1000, 1)]
    [InlineData(1001, 2)]
    [InlineData(61_200, 62)]
    public void Seconds_are_counted_upward(int milliseconds, int second) => Assert.Equal(second, One(NONE, milliseconds).Second);

    [Fact]
    public void What_happened_at_the_same_time_stands_side_by_side()
    {
        // 4100 to 4700 ms all fall into second 5. The one event of the other side pairs with the
        // first of ours, and the rest of that second stands alone, in the order given.
        var lines = UIPvpMatchSummary.SideBySide([One(Drop, 4500, 1), One(Drop, 4600, 2), One(Die, 4700, "x"), One(Win, 9000)], [One(Drop, 4100, 3)]).ToArray();
        Assert.Equal(["5 Drop Drop", "5 Drop ", "5 Die ", "9 Win "], lines.Select(static line => $"{line.Second} {line.Own?.Type} {line.Other?.Type}"));
    }

    [Fact]
    public void Events_are_told_in_words()
    {
        // The lists hold 0 to 14 and 20 to 34, so a printed number betrays the place it was read
        // from. Drop 14 is ship 12 and shows ss[11] = 11; pick-up 104 is drone 5 and shows ds[4] =
        // 24.
        PvpMatchSummaryEquipment all = new() { ss = [.. Enumerable.Range(0, 15)], ds = [.. Enumerable.Range(20, 15)] };
        (PvpMatchSummaryEvent What, string Text)[] cases =
        [
            (One(Wave_Start, 0, 3, 140, "7-2"), "W3 Start 140 HP, 7-2"), (One(Wave_End, 0, 3, 900L, 700L), "W3 End 900 DPS (700)"),
            (One(Drop, 0, 14), "Drop Ship 12-11"), (One(Pick_Up, 0, 104), "Pick Up Drone 5-24"), (One(Pick_Up, 0, 11), "Pick Up Super"),
            (One(Use_Booster, 0, 2, 3), "Use Booster LiberShld"), (One(Attacked, 0, 3, 1, "24"), "Attacked by Wing 24 BLK"),
            (One(Reflect, 0, 1, 0, "4|3|2"), "Reflect Ship 4-3"),
            (One(Opp_Disconnect, 0), "Opp Disconnect"), (One(Attacked, 0, 99, 0), "Attacked by 99"), (One(Attacked, 0, 3, 1, ""), "Attacked by Wing BLK"),
        ];
        Assert.All(cases, one => Assert.Equal(one.Text, PvpSummaryText.Line(one.What, all)));
        // Without equipment the name stands alone, with no number after it.
        Assert.Equal("Drone 5", PvpSummaryText.DropIdToName(104, null));
    }

    [Fact]
    public void A_text_reaches_everybody_in_the_room()
    {
        using var game = new TestGame();
        MatchSide.Enter(RoomHub.Rooms.Connect, "ann", 6000);
        ScriptedGuest guest = new("bob");
        MatchSide.Do("play 2 0");
        Run(1);
        // Only the access counts, its value is dropped. It comes before the guest joins, so that
        // the synchronizer is there when texts begin to travel.
        _ = PvpLogSynchronizer.Instance;
        guest.JoinRandom(69, 2);
        Run(1);
        PvpLogSynchronizer.BroadcastActionLog("one");
        Run(5.5); // nobody says that he has it: it comes again
        Assert.Equal(["one", "one"], guest.Texts.TakeLast(2));
        // Confirms version 1, which ends the repeating of "one".
        guest.Link.Raise(PvpLogSynchronizer.AcknowledgeLog, new Dictionary<string, object> { ["to"] = 1, ["version"] = 1 });
        guest.Link.Raise(PvpLogSynchronizer.ReceiveLog, new Dictionary<string, object> { ["to"] = 1, ["version"] = 4, ["text"] = "his" });
        // Version 3 arrives after version 4 and must not replace the newer text. The junk that
        // follows is no dictionary and must be passed over without an exception.
        guest.Link.Raise(PvpLogSynchronizer.ReceiveLog, new Dictionary<string, object> { ["to"] = 1, ["version"] = 3, ["text"] = "old" });
        guest.Link.Raise(PvpLogSynchronizer.ReceiveLog, "junk");
        var count = guest.Texts.Count;
        // Longer than the 5.5 seconds in which the unconfirmed text came again, so a repeat would
        // show in the count.
        Run(12);
        Assert.Equal(count, guest.Texts.Count);
        Assert.Equal("his", Assert.Single(PvpLogSynchronizer.Instance.playerLogs.Values));

        // Steps both sides in turn at 60 frames a second, because the guest has a connection of
        // its own that game.Step does not move.
        void Run(double seconds)
        {
            for (var frame = 0; frame < seconds * 60; frame++)
            {
                game.Step();
                guest.Step();
            }
        }
    }

    /// <summary>
    /// The results begin with the player himself, then follow opIds. In a match of four for oneself
    /// his own win outranks winIds; if he lost, the named winner counts, or the first opponent if
    /// none is named. In teams the first of opIds is his mate, and winIds change nothing.
    /// </summary>
    [Theory]
    [InlineData(PVPType.PvP1vs1, true, "", "win lose")]
    [InlineData(PVPType.PvP1vs3, true, "b", "win lose lose lose")]
    [InlineData(PVPType.PvP1vs3, false, "b", "lose lose win lose")]
    [InlineData(PVPType.PvP1vs3, false, "", "lose win lose lose")]
    [InlineData(PVPType.PvP2vs2, true, "", "win win lose lose")]
    [InlineData(PVPType.PvP2vs2, false, "", "lose lose win win")]
    [InlineData(PVPType.PvP2vs2, false, "b c", "lose lose win win")]
    public void A_past_match_knows_who_has_won(PVPType type, bool hasWon, string winners, string results)
    {
        // Removing empty entries turns "" into no winners at all, not into one winner with an
        // empty id.
        PvPUserHistory match = new()
        {
            pvpType = type, win = hasWon, opIds = ["a", "b", "c"], winIds = [.. winners.Split(' ', StringSplitOptions.RemoveEmptyEntries)],
        };
        Assert.Equal(results, string.Join(' ', UiDetailPvPHistory.Results(match).Select(static one => one.IsWinner ? "win" : "lose")));
    }

    [Fact]
    public void The_service_keeps_matches_and_their_summaries()
    {
        using var game = new TestGame();
        // Requests are answered by the local world, so the record posted below can be read back
        // through the same service.
        Web.Server = LocalWorld.Answer;
        DecodeData.Set(GAMESTATE.LEVEL, 20);
        RequestBehaviour.PostRequest(new StorePvPUserHistoryRequest
        {
            record = new() { id = "me", mId = "7", opNames = ["Bob"], opIds = ["b"], opAvaOff = [2], win = true, pvpType = PVPType.PvP1vs1 },
        },
            static _ => { });
        game.Step(5);
        UiUserPvPHistory.Show(new User { k = "me", n = "Me" });
        game.Run(1);
        Assert.Equal("Bob", Assert.Single(UiUserPvPHistory.Instance.rows.Host.AllInChildren<PersonRow>()).name.Text);
        UiUserPvPHistory.Instance.Hide();
        game.Settle();
        // Nothing was posted for this person here; the local world has to supply a history of its
        // own.
        UiUserPvPHistory.Show(new User { k = People.All[3].Id, n = "Other" });
        game.Run(1);
        Assert.True(UiUserPvPHistory.Instance.rows.Host.AllInChildren<PersonRow>().Count > 5);
    }
}
