/*
 * Moves the player through time zones and checks that the world counts by his midnight and not by
 * that of UTC. The clock reads the field now through a closure, so a test moves time by assigning
 * it, and LiveIn sets the zone and connects the world. Ask and Win then speak to that world as the
 * player "me".
 */
using Torvane.Clan;

namespace Torvane.Tests;

/// <summary>Wherever the player lives, the world's days, weeks and seasons are his own.</summary>
public sealed class PlayersDayTests : IDisposable
{
    /// <summary>
    /// The first of January 2027 is a Friday, so day 1 is a Saturday and day 3 a Monday throughout.
    /// </summary>
    static readonly DateTime friday = new(2027, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    readonly TestGame game = new();
    DateTime now = friday;

    public void Dispose() => game.Dispose();

    void LiveIn(int zone)
    {
        (MachineClock.UtcNow, MachineClock.Elapsed) = (() => now, () => (now - friday).TotalSeconds);
        MachineClock.Offset = () => TimeSpan.FromHours(zone);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = "me";
        TimeFromToGoogle.utcDif = int.MaxValue; // that of the machine
    }

    /// <summary>
    /// Null if six steps bring no reply.
    /// </summary>
    T Ask<T>(IRequest<T> request) where T : Reply, new()
    {
        T answer = null;
        RequestBehaviour.PostRequest(request, reply => answer = reply);
        game.Step(6);
        return answer;
    }

    void Win(Person rival) => Ask(new StorePvPUserHistoryRequest
    {
        record = new() { id = "me", name = "Me", win = true, opIds = [rival.Id], opNames = [rival.Name], opAvaOff = [rival.Avatar] },
    });

    [Theory, InlineData(-8), InlineData(0), InlineData(7), InlineData(13)]
    public void All_that_comes_round_turns_at_his_midnight(int zone)
    {
        LiveIn(zone);
        foreach (var day in new[] { 0, 1, 3 }) // the new year, and a weekend
            foreach (var isBefore in new[] { true, false })
            {
                // His midnight in UTC, two seconds to either side. In zone 7 Saturday begins at
                // 17:00 UTC on Friday, hence the zone is subtracted.
                now = friday.AddDays(day).AddHours(-zone).AddSeconds(isBefore ? -2 : 2);
                var tour = Ask(new ReadTopClanTourRequest { userId = "me", size = 1 });
                // The clan tour runs from the start of Saturday to the end of Sunday: on just
                // after the midnight of day 1 and just before that of day 3. The award is missing
                // only before the new year, and in the daily ranking somebody stands ahead of the
                // player before midnight but not just after it.
                Assert.Equal((day == 1 && !isBefore || day == 3 && isBefore, day > 0 || !isBefore, isBefore),
                    (tour.onTime, Ask(new TreeRequest { path = "Award/AllUser" }).value != null, Ask(new ReadPvPDailyRankingRequest { id = "me", pvpD = 100 }).rankD > 1));
                // Each end is given in milliseconds since 1970 UTC; shifted into his zone it must
                // fall on 00:00 exactly.
                Assert.All([
                    tour.tillEndMs, Ask(new ReadPvPUserScoreRequest { id = "me" }).tillEndSeasonMs, Ask(new ReadWorldBossConfigRequest()).boss.endTime,
                    Ask(new ReadClanBossRequest { userId = "me" }).boss.endTime, Ask(new ReadTopClanRequest { userId = "me" }).endTime,
                    Ask(new JoinBossRushRequest { id = "me", lv = 1 }).tE,
                ], end => Assert.Equal(TimeSpan.Zero, DateTime.UnixEpoch.AddMilliseconds(end).AddHours(zone).TimeOfDay));
            }
        // The loop has left the clock two seconds into his Monday.
        Assert.True(Ask(new ReadSettingRequest()).pvpS.ontime); // Monday: survival of a hundred
    }

    [Theory, InlineData(13, -8), InlineData(-8, 13)]
    public void A_weekend_s_prize_comes_once_to_who_flies_round_the_world(int from, int to)
    {
        // Day, zone and the prizes received so far. Duels on Saturday, day 1, bring one prize by
        // Monday, day 3, and the same Monday in the other zone adds none; the second weekend makes
        // it two.
        foreach (var (zone, day, prizes) in new[] { (from, 1, 0), (from, 3, 1), (to, 3, 1), (from, 4, 1), (to, 8, 1), (from, 10, 2), (to, 11, 2) })
        {
            game.Restart();
            // One o'clock at night where he is. Flying from -8 to 13 on day 3 takes UTC back by 21
            // hours, from 09:00 on Monday to 12:00 on Sunday, and the prize must still not come
            // again.
            now = friday.AddDays(day).AddHours(1 - zone);
            LiveIn(zone);
            if (day is 1 or 8)
                for (var duel = 0; duel < 9; duel++)
                    Win(People.All[duel]);
            Assert.Equal(prizes, Ask(new FetchGlobalInboxRequest { userId = "me" }).records.Count(static letter => letter.ibId.StartsWith("clan tour", StringComparison.Ordinal)));
        }
    }

    /// <summary>Who has met whom, how it ended, and how old seasons ended, tomorrow as today.</summary>
    [Fact]
    public void Nobody_has_another_past_the_next_day()
    {
        LiveIn(0);
        var rival = People.All[7];
        Win(rival);
        var before = Past();
        // The duel is seen from the rival's side: the opponent is Me and the rival did not win.
        Assert.Contains(before, static match => match.Contains("Me False", StringComparison.Ordinal));
        now = now.AddHours(26);
        // By the next day newer matches may stand on top; only those known before are compared,
        // and their first twelve must be unchanged and in order.
        Assert.Equal(before.Take(12), Past().Where(before.Contains).Take(12));
        var last = Ask(new ReadPvPUserHistoryRequest { id = rival.Id, limit = 1 }).records[0];
        Assert.Equal(rival.ProfileLevel(now), last.userLv);
        // The opponent's own history has to tell the same match at the same moment with the
        // opposite result.
        Assert.Contains(Ask(new ReadPvPUserHistoryRequest { id = last.opIds[0], limit = 50 }).records,
            match => (match.timestamp, match.win, match.opIds[0]) == (last.timestamp, !last.win, rival.Id));

        List<string> Past() => [.. Ask(new ReadPvPUserHistoryRequest { id = rival.Id, limit = 50 }).records.Select(static match => $"{match.timestamp} {match.opNames[0]} {match.win} {match.change}")];
    }

    /// <summary>All begin a season with four fifths of their points, as the player does, and its history says how it ended.</summary>
    [Fact]
    public void A_new_season_of_duels_moves_nobody_past_another()
    {
        LiveIn(0);
        var end = LocalWorld.DuelSeasonAt(now).End;
        // The clock moves into the new season before anything is asked, as the world answers for
        // the time it finds.
        now = end.AddSeconds(1);
        foreach (var person in People.All.Take(20))
        {
            var last = person.PvPPoints(end.AddSeconds(-1));
            // 1000 points become 800; the tolerance leaves room for rounding.
            Assert.Equal(last * 0.8, person.PvPPoints(now), 1.5);
            Assert.Equal(last, Ask(new ReadPvPSeasonHistoryRequest { id = person.Id }).point[0]);
        }
    }
}
