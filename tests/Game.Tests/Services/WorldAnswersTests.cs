/*
 * Plays whole courses of requests against LocalWorld and compares the answers, joined into one
 * line, with an expected line. Ask sends a request through the game's own request path after
 * Remember has made the world save and forget, so an answer can rest on nothing but saved state.
 * Tell instead calls the method marked for a profile message directly. Time stands still unless a
 * test sets now or calls Pass, which also writes the stroke. The parts of an interpolated string
 * are evaluated from left to right, so their order is the order of the calls, and moving one
 * changes the course.
 */
using System.Reflection;
using Torvane.Clan;
using static Torvane.UpdateProfileMessageId;

namespace Torvane;

/// <summary>
/// What the world grants, and how often: asked again, asked for too much or for what is not there, on the next day and in the next
/// round, each time by a game that has begun anew. Each line tells a course of questions by its answers; a stroke is the time that passes.
/// </summary>
public sealed class WorldAnswersTests : IDisposable
{
    /// <summary>
    /// Nobody is an id that the world does not know; requests naming it should be refused or change
    /// nothing.
    /// </summary>
    const string Me = "me", Nobody = "nobody";

    readonly TestGame game = new();
    /// <summary>
    /// Several tests count weekdays and weeks from this Monday noon, so another start would shift
    /// their expected lines.
    /// </summary>
    DateTime now = new(2027, 3, 1, 12, 0, 0, DateTimeKind.Utc); // a Monday

    public WorldAnswersTests()
    {
        // The clock functions read the field now each time they are called. Changing it therefore
        // moves the date and the elapsed seconds together, and began fixes the zero point of the
        // latter.
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.user_id = Me;
        SyncDataUtil.SetNameUser("Me");
        // A high level keeps features open that depend on it; the vote test lowers it to find the
        // threshold.
        DecodeData.Set(GAMESTATE.LEVEL, 60);
    }

    public void Dispose() => game.Dispose();

    T Ask<T>(IRequest<T> request) where T : Reply, new()
    {
        // Saving comes before the question, so whatever the previous call changed must survive
        // being written and read back.
        Remember();
        T heard = null;
        RequestBehaviour.PostRequest(request, reply => heard = reply);
        // The reply arrives through the callback while the game steps. Without these steps heard
        // would still be null, and callers that read a field of it would throw.
        game.Step(2);
        return heard;
    }

    /// <summary>The world knows what it has written down, as after a restart.</summary>
    static void Remember()
    {
        LocalWorld.Save();
        // Forget is private and found by its name as text. Renaming it compiles, but GetMethod
        // then returns null and each Ask in these tests fails.
        typeof(LocalWorld).GetMethod("Forget", BindingFlags.NonPublic | BindingFlags.Static).Invoke(null, null);
    }

    int Status<T>(IRequest<T> request) where T : Reply, new() => Ask(request).status;

    ClanStt OfClan<T>(IRequest<T> request) where T : Reply, new() => (ClanStt)Ask(request).status;

    /// <summary>
    /// Takes days, so callers write shorter spans as fractions: 10 / 86400.0 is ten seconds and 10
    /// / 1440.0 ten minutes. The returned stroke lets time pass in the middle of a line.
    /// </summary>
    string Pass(double days)
    {
        now = now.AddDays(days);
        return "/";
    }

    /// <summary>A message of the profile, which the player waits for.</summary>
    static T Tell<T>(UpdateProfileMessageId what, params (string, object)[] values) =>
        (T)Marked.Methods<AnswersAttribute>().Single(found => Equals(found.Mark.Code, what)).Method
            .Invoke(null, [new UpdateProfileMessage { m = what, v = values.ToDictionary(static one => one.Item1, static one => one.Item2) }]);

    /// <summary>
    /// Leaves out the code letter and the star letters, so that the tests see the prizes. A letter
    /// reads as its id followed by pairs of item and amount, for instance "race 785 (CRYSTAL,
    /// 8)+(MYTHICAL_CHEST, 1)".
    /// </summary>
    List<string> Letters => [.. Ask(new FetchGlobalInboxRequest { userId = Me }).records.Where(static letter => letter.ibId != "code" && !letter.ibId.StartsWith("star", StringComparison.Ordinal))
        .Select(static letter => $"{letter.ibId} {string.Join('+', letter.itemsType.Zip(letter.itemsAmount))}")];

    [Fact]
    public void A_clan_takes_so_much_a_day()
    {
        // Gives back the points that were credited, which may be fewer or more than those offered.
        string Give(ClanPointSupply from, int points) => $"{Ask(new ContributeClanPointRequest { userId = Me, supply = (int)from, point = points }).point}";
        string Vip(int level) => Ask(new VipDailyBenefitRequest { userId = Me, vip = level }) is var reply ? $"{(ClanStt)reply.status} {reply.point}" : "";
        string Own() => Ask(new ReadFullClanInfoRequest { userId = Me }).members.Find(static one => one.userId == Me) is var mine ? $"{mine.point} as {mine.subType}" : "";
        ClanStt Fight(string id, bool win) => OfClan(new StoreClanPvPHistoryRequest { userId = Me, record = new() { opponentId = id, win = win } });

        // Each source takes 200 points a day: after 150, a second 150 brings 50 and then a single
        // point brings 0. Event has its own 200, a negative amount brings nothing, and the next
        // day the allowance is whole again.
        Assert.Equal("150 50 0 0 200 / 200",
            $"{Give(ClanPointSupply.PvP, 150)} {Give(ClanPointSupply.PvP, 150)} {Give(ClanPointSupply.PvP, 1)} {Give(ClanPointSupply.Event, -5)} " +
            $"{Give(ClanPointSupply.Event, 200)} {Pass(1)} {Give(ClanPointSupply.PvP, 201)}");
        // Numbers outside the enumeration, one below and one above it, are refused rather than
        // counted under some source.
        Assert.Equal("INVALID_PARAM INVALID_PARAM",
            $"{OfClan(new ContributeClanPointRequest { userId = Me, supply = -1, point = 5 })} " +
            $"{OfClan(new ContributeClanPointRequest { userId = Me, supply = 99, point = 5 })}");
        // Level 10 gets nothing, level 11 gets 100 once a day, level 13 gets 150 and level 20 gets
        // 200.
        Assert.Equal("REACHED_LIMIT 0 OK 100 REACHED_LIMIT 0 / OK 150 / OK 200",
            $"{Vip(10)} {Vip(11)} {Vip(11)} {Pass(1)} {Vip(13)} {Pass(1)} {Vip(20)}");
        // The 1050 are 600 contributed points and 450 from the benefit above. While the
        // subscription runs, 100 points count as 150, which makes 1200; after 7.1 days 100 are 100
        // again, although the member is still shown with type 2.
        Assert.Equal("1050 as 0 0 150 1200 as 2 / 100 1300 as 2",
            $"{Own()} {Status(new RegisterClanSubRequest { userId = Me, subType = 2, days = 7 })} {Give(ClanPointSupply.PvP, 100)} {Own()} {Pass(7.1)} " +
            $"{Give(ClanPointSupply.PvP, 100)} {Own()}");
        var mates = Ask(new ReadFullClanInfoRequest { userId = Me }).members;
        // Fights against the same mate add up: two wins and a defeat read 2:1, and the other
        // mate's one defeat 0:1. An unknown opponent is refused and leaves no trace in the list.
        Assert.Equal("OK OK OK OK INVALID_PARAM 2:1 0:1",
            $"{Fight(mates[0].userId, true)} {Fight(mates[0].userId, true)} {Fight(mates[0].userId, false)} {Fight(mates[1].userId, false)} " +
            $"{Fight(Nobody, true)} " +
            $"{string.Join(' ', Ask(new ReadFullClanInfoRequest { userId = Me }).members.Where(static one => one.won + one.lost > 0).Select(static one => $"{one.won}:{one.lost}"))}");
        // After 28 days the points start at 0 and a letter pays for the season that ended. Another
        // 28 days without points add no second letter.
        Assert.Equal("/ 0 as 2 clan 29 (CRYSTAL, 10)+(EPIC_CHEST, 2) / 1",
            $"{Pass(28)} {Own()} {string.Join(' ', Letters)} {Pass(28)} {Letters.Count}");
        // An id that is a plausible number, a negative one and one that is no number at all get
        // the same answer; parsing must not throw.
        Assert.Equal("CLAN_NOT_EXIST CLAN_NOT_EXIST CLAN_NOT_EXIST",
            $"{OfClan(new ReadFullClanInfoRequest { userId = Me, clanId = "12" })} {OfClan(new JoinClanRequest { userId = Me, clanId = "-1" })} " +
            $"{OfClan(new JoinClanRequest { userId = Me, clanId = "x" })}");
    }

    [Fact]
    public void Clan_mates_help_once()
    {
        // Writes the status, then the state of the player's own wish if there is one, then the
        // points earned. The wait is the difference of two times in milliseconds, so 60000 turns
        // it into minutes.
        string Told(ClanAidResponse reply) => $"{(ClanStt)reply.status}{(reply.mine == null ? "" : reply.mine.approved ? ":came" : $":{(reply.mine.aidedTime - reply.mine.time_) / 60000}min")}+{reply.point}";
        string Wish(ClanAidType kind) => Told(Ask(new AskClanAidRequest { userId = Me, aidType = kind }));
        ClanAidResponse Look() => Ask(new FetchClanAidRequest { userId = Me });
        string Help(int id) => Told(Ask(new AcceptClanAidRequest { userId = Me, aidId = id }));
        string Take(int id) => Told(Ask(new ClaimClanAidRequest { userId = Me, aidId = id }));
        var asked = Look().records;
        // Each mate helped brings 100 points and shortens the player's own wait: 300 minutes
        // become 150 after one and 100 after two, which is 300 divided by 2 and by 3. Claiming
        // early changes nothing, and helping the same mate again or an unknown id earns no points.
        Assert.Equal("2: INVALID_PARAM+0 OK:300min+0 AID_TYPE_HAD_SENT_BEFORE+0 OK:300min+0 OK:150min+100 AID_HAD_BEEN_APPROVED+0 AID_HAD_BEEN_APPROVED+0 " +
            "OK:100min+100 0",
            $"{asked.Count}: {Wish(ClanAidType.LETTER_1)} {Wish(ClanAidType._1_CRYSTAL)} {Wish(ClanAidType._1_CRYSTAL)} {Take(1)} " +
            $"{Help(asked[0].aidId)} {Help(asked[0].aidId)} {Help(5)} {Help(asked[1].aidId)} {Look().records.Count}");
        now = now.AddHours(12.1); // who was helped yesterday does not ask again after midnight
        // Ids from before midnight must not come back, or the same mates could be helped for
        // points again. The clock is then set back, so the wish below is still seen on its first
        // day.
        Assert.Empty(Look().records.IntersectBy(asked.Select(static aid => aid.aidId), static aid => aid.aidId));
        now = now.AddHours(-12.1);
        // 0.2 days are 288 minutes, more than the shortened 100 but less than the 300 at the
        // start. The letter about the aid therefore also proves that the shortened wait was saved.
        Assert.Equal("/ aid 1 clan",
            $"{Pass(0.2)} {string.Join(' ', Ask(new FetchReceivedInboxRequest { userId = Me }).records.Select(static letter => letter.ibId))}");
        // A wish that has come must be claimed before the next one. Claiming the wrong id leaves
        // it in place, the right id clears it, and claiming once more is harmless.
        Assert.Equal("OK:came+0 NEED_CLAIM_OLD_AID+0 OK:came+0 OK+0 OK+0 OK:20min+0",
            $"{Told(Look())} {Wish(ClanAidType._2000_GOLD)} {Take(7)} {Take(1)} {Take(1)} {Wish(ClanAidType._2000_GOLD)}");
    }

    [Fact]
    public void A_boss_loses_what_is_shot_away_and_no_more()
    {
        ReadClanBossResponse Read() => Ask(new ReadClanBossRequest { userId = Me });
        // Reads as the player's points this week, the most that one hit may count, the free
        // flights left and the bosses felled so far.
        string Clan(ReadClanBossResponse reply) => $"{reply.members.Find(static one => one.userId == Me)?.point ?? 0} of {reply.boss.maxDamage} free {reply.freeTurn} fallen {reply.fallen}";
        string Fly() => $"{Ask(new JoinClanBossRequest { userId = Me, bossId = Read().boss.id }).freeTurn}";
        // Takes the id of the current boss from a fresh read; off makes it miss, to try a hit on a
        // boss that is not there.
        string Hit(long damage, int off = 0) => Clan(Ask(new DamageClanBossRequest { userId = Me, bossId = Read().boss.id + off, damage = damage }));
        // Flights go 2, 1, 0 and stay at 0. A hit on the wrong id or with negative damage leaves
        // the 1000 points alone, and the largest possible one is cut to 12480, making 13480. The
        // next day has two flights again, of which one is used.
        Assert.Equal("2 1 0 0 1000 of 12480 free 0 fallen 0, 1000 of 12480 free 0 fallen 0, 1000 of 12480 free 0 fallen 0, 13480 of 12480 free 0 fallen 0 / 1",
            $"{Read().freeTurn} {Fly()} {Fly()} {Fly()} {Hit(1000)}, {Hit(1000, 1)}, {Hit(-1000)}, {Hit(long.MaxValue)} {Pass(1)} {Fly()}");
        // The second hit adds 12438 instead of 12480, because the boss had no more left: 38398
        // less 25960. It falls, further hits add nothing, and after a week the points are gone
        // while the count of fallen bosses stays at 112.
        Assert.Equal("/ 25960 of 12480 free 2 fallen 0, 38398 of 12480 free 2 fallen 112, 38398 of 12480 free 2 fallen 112, 0 / 0 of 12480 free 2 fallen 112",
            $"{Pass(1.3)} {Hit(long.MaxValue)}, {Hit(long.MaxValue)}, {Hit(long.MaxValue)}, {Read().boss.currHp} {Pass(7)} {Clan(Read())}");
        // Kept so that its id can still be used after the week has changed, when a fresh read
        // would name the next boss.
        var paid = Read().boss;
        string Late(long damage) => Clan(Ask(new DamageClanBossRequest { userId = Me, bossId = paid.id, damage = damage }));
        // A hit that names last week's boss is still taken: it fells that boss, and the count goes
        // from 112 to 113. The points of the new week stay at 0, and a repeated late hit does not
        // count the fall again.
        Assert.Equal("12480 of 12480 free 2 fallen 112, 24960 of 12480 free 2 fallen 112 / 0 of 12480 free 2 fallen 113, 0 of 12480 free 2 fallen 113",
            $"{Hit(paid.maxDamage)}, {Hit(paid.maxDamage)} {Pass(7)} {Late(paid.maxDamage)}, {Late(paid.maxDamage)}");

        WorldBossConfig Boss() => Ask(new ReadWorldBossConfigRequest()).boss;
        // Compares the boss before and after the hit. The parts are the health lost, whether it is
        // dead, how many fighters were added and the player's total damage.
        string Strike(long damage, int off = 0)
        {
            var before = Boss();
            var reply = Ask(new DamageWorldBossRequest { size = 3, user = new() { id = Me, name = "Me", bossId = before.id + off, damage = damage } });
            return $"{before.currHp - reply.boss.currHp} {(reply.boss.dead ? "dead" : "alive")} {reply.boss.userCount - before.userCount} {reply.records.Find(static row => row.id == Me)?.totalDamage}";
        }
        now = new(2027, 4, 5, 12, 0, 0, DateTimeKind.Utc);
        // The player is counted as a fighter once. With 3000 health left a hit of 5000 takes 3000,
        // yet the player's total grows by the full 5000, from 6500 to 11500; hitting the dead boss
        // adds nothing. A week later a new boss starts the totals afresh.
        Assert.Equal("1000 alive 1 1000, 0 alive 0 1000, 0 alive 0 1000, 500 alive 0 1500 / 8000 5000 alive 0 6500, 3000 dead 0 11500, 0 dead 0 11500 / 1 alive " +
            "1 1",
            $"{Strike(1000)}, {Strike(1000, 1)}, {Strike(-5)}, {Strike(500)} {Pass(5)} {Boss().currHp} {Strike(5000)}, {Strike(5000)}, {Strike(5000)} " +
            $"{Pass(7)} {Strike(1)}");
    }

    [Fact]
    public void A_season_of_the_boss_rush_counts_each_fight_once()
    {
        string Join(int level) => Ask(new JoinBossRushRequest { id = Me, n = "Me", lv = level }) is var reply ? $"L{reply.lv} {reply.p} in {reply.lg}{(reply.cl ? $" won {reply.aw.ss}: {reply.aw.r} with {reply.aw.p}" : "")}" : "";
        int Season() => Ask(new JoinBossRushRequest { id = Me, n = "Me" }).ss;
        // The name identifies the fight, so sending it twice shows whether it is counted twice.
        // With off at -1 the fight belongs to the season before.
        string Fight(int level, int percent, string name, int off = 0) => Ask(new DamageBossRushRequest { id = Me, ss = Season() + off, lv = level, pc = percent, fight = name }) is var reply ? $"{reply.status}:{reply.p}" : "";
        string Claim(int off) => Ask(new ClaimBossRushRequest { id = Me, ss = Season() + off }) is var reply ? $"{reply.ok} {reply.r}" : "";
        // Joining with a lower level does not take back level 106. A fight of the past season
        // gives no points, but finishing it at 100 percent still raises the level to 107, while 99
        // percent does not. A claimed level of 9999 becomes 325.
        Assert.Equal("L106 0 in 1 0:0 L106 0 in 1 0:0 L107 0 in 1 L325 0 in 1",
            $"{Join(3)} {Fight(106, 99, "x", off: -1)} {Join(1)} {Fight(106, 100, "y", off: -1)} {Join(1)} {Join(9999)}");
        var level = Ask(new JoinBossRushRequest { id = Me }).lv;
        // Half a fight gives 5 points and the same fight again none. A full one adds 11, which
        // makes 16. Percentages outside 0 to 100, level 0 and a level above the player's own get
        // 400, and a fight of the last season is accepted without points.
        Assert.Equal("0:5 0:5 0:16 400:0 400:0 400:0 400:0 0:16 L325 16 in 1",
            $"{Fight(1, 50, "a")} {Fight(1, 50, "a")} {Fight(1, 100, "b")} {Fight(1, 101, "c")} {Fight(1, -1, "d")} {Fight(0, 100, "e")} " +
            $"{Fight(level + 1, 100, "f")} {Fight(1, 100, "g", off: -1)} {Join(1)}");
        // Nothing can be claimed before a season has ended. Then place 10 with 16 points stands
        // under season 113, and claiming twice gives the same answer, so a lost reply does no
        // harm. The running season is refused, and after an idle week 113 can still be claimed.
        Assert.Equal("False 0 / L325 0 in 1 won 113: 10 with 16 True 10 True 10 False 10 / L325 0 in 1 won 113: 10 with 16 True 10",
            $"{Claim(-1)} {Pass(7)} {Join(1)} {Claim(-1)} {Claim(-1)} {Claim(0)} {Pass(7)} {Join(1)} {Claim(-2)}");
        // The move is -1, 0 or 1, and adding 1 makes it an index into the three signs. In league 1
        // five of ten rise and none fall, in leagues 2 to 4 four rise and three fall, and in
        // league 5 three fall and none rise.
        Assert.Equal("+++++===== ++++===--- ++++===--- ++++===--- =======---",
            string.Join(' ', Enumerable.Range(1, 5).Select(static league => string.Concat(Enumerable.Range(1, 10).Select(place => "-=+"[LocalWorld.MoveInLeague(league, place) + 1])))));
    }

    [Fact]
    public void The_day_s_race_has_its_hours_and_prizes()
    {
        string Join() => Ask(new JoinPvPTourRequest { id = Me, n = "Me", lv = 3 }) is var reply ? $"{reply.status}:{reply.p}" : "";
        ReadInfoPvPTourResponse Info() => Ask(new ReadInfoPvPTourRequest { id = Me });
        // Season and kind come from a fresh read; kind and off shift them to aim at a race that is
        // not the player's.
        string Score(int points, int kind = 0, int off = 0) => Ask(new ScorePvPTourRequest { id = Me, ss = Info().ss + off, t = Info().t + kind, p = points }) is var reply ? $"{reply.status}:{reply.p}" : "";
        string Board() => Ask(new ReadTopPvPTourRequest { id = Me, ss = Info().ss }) is var reply ? $"{reply.status} {reply.arr?.Count} {reply.r}" : "";
        // Without joining, scoring gets 403 and the board 404 with no list. Joining again keeps
        // the 5 points, and losing 9 of them stops at 0 rather than going negative. Another kind
        // or season is refused and leaves the 7 as they were.
        Assert.Equal("403:0 404  0 0:0 0:5 0:5 0:0 0:7 403:7 403:7 0 30 1",
            $"{Score(5)} {Board()} {Join()} {Score(5)} {Join()} {Score(-9)} {Score(7)} {Score(1, kind: 1)} {Score(1, off: 1)} {Board()}");
        // The steps lie close around the hours: at 21:58 scoring still works, at 22:01 it gets
        // 403, at 05:55 joining is still refused and at 06:01 a new race starts at 0. The prize
        // for the old one has come by letter without a claim.
        Assert.Equal("/ 0:8 0:8 / 403:8 403:0 / 0 403:0 / 0:0 race 785 (CRYSTAL, 8)+(MYTHICAL_CHEST, 1) 0:900",
            $"{Pass(10 / 24.0 - 0.001)} {Score(1)} {Join()} {Pass(0.002)} {Score(1)} {Join()} {Pass(7.9 / 24)} {Info().ss} {Join()} {Pass(0.1 / 24)} " +
            $"{Join()} {string.Join(' ', Letters)} {Score(900)}");
        // Three days on there are letters for the two races that were joined and none for the days
        // between. With no points the player stands last, 30th of 30.
        Assert.Equal("/ race 785 (CRYSTAL, 8)+(MYTHICAL_CHEST, 1) race 786 (CRYSTAL, 8)+(MYTHICAL_CHEST, 1) 0 0:0 0 30 30",
            $"{Pass(3)} {string.Join(' ', Letters)} {Info().t} {Join()} {Board()}");
    }

    [Fact]
    public void A_tour_is_paid_by_who_flies_it_and_pays_once()
    {
        // The strength of 500,000 puts the player in league 2, the first number of the expected
        // line below. That league goes into the later requests.
        var config = Ask(new ReadTournamentConfigRequest { uf = new() { cp = 500_000 } });
        var tours = Tour.Of(config.config);
        Tour At(int index) => tours[index];
        string Enter(Tour tour) => $"{Status(new PlayTournamentRequest { date = tour.Date, start = tour.StartTime, league = config.league })}";
        // Reports the player's row on the board after the attempt, so a worse result shows the
        // earlier best. A refusal shows as its status.
        string Run(Tour tour, int wave, string time) => Ask(new UpdateTopTournamentRequest { date = tour.Date, start = tour.StartTime, league = config.league, size = 100, score = new() { id = Me, nickname = "Me", wave = wave, maTime = time } }) is var reply
            ? reply.status == 0 ? reply.detail.records.Find(static row => row.id == Me) is { } row ? $"{row.wave} {row.maTime}" : "none" : $"{reply.status}" : "";
        string Claim(int score) => $"{Status(new UpdateTopAllTournamentRequest { score = new() { countryCode = "vn", exchange = score } })}";
        string All() => Ask(new ReadTopAllTournamentRequest { userId = Me, size = 400 }).records.Find(static row => row.id == Me) is { } row ? $"{row.score}" : "none";
        now = At(2).Start.AddMinutes(1);
        // Flying takes an entry, and entry is open for the running tour, neither the one before
        // nor the one after. A higher wave wins, and at the same wave the longer time: 20 in 05:01
        // replaces 20 in 05:00, while 04:00 and wave 19 do not. Entering again keeps the row.
        Assert.Equal("2 403 403 403 0 20 05:00 20 05:00 20 05:00 20 05:01 0 20 05:01 403 none",
            $"{config.league} {Run(At(2), 5, "01:00")} {Enter(At(1))} {Enter(At(3))} {Enter(At(2))} {Run(At(2), 20, "05:00")} {Run(At(2), 19, "06:00")} " +
            $"{Run(At(2), 20, "04:00")} {Run(At(2), 20, "05:01")} {Enter(At(2))} {Run(At(2), 1, "00:10")} {Claim(50)} {All()}");
        // Half a minute into the reward time new entries are closed, but a result is still taken,
        // so a flight under way at the end is not lost. A minute later results are closed too, and
        // the prize can be claimed once.
        now = At(2).Reward.AddMinutes(0.5);
        Assert.Equal("403 99 20:00 / 403 0 403 50",
            $"{Enter(At(2))} {Run(At(2), 99, "20:00")} {Pass(1 / 1440.0)} {Run(At(2), 100, "20:00")} {Claim(50)} {Claim(50)} {All()}");
        now = At(3).Start.AddMinutes(1);
        // The second tour is left unclaimed, so its prize comes by letter and its 100 points join
        // the claimed 50. The single letter shows that the claimed tour was not paid twice.
        Assert.Equal("403 0 99 20:00 / tour 2027/03/01 12:00:00 (CRYSTAL, 5)+(MYTHICAL_CHEST, 1) 150 1",
            $"{Claim(50)} {Enter(At(3))} {Run(At(3), 99, "20:00")} {Pass(0.5)} {string.Join(' ', Letters)} {All()} {Letters.Count}");
        // The chosen places sit on both edges of each band: 4 and 6, 7 and 10, 11 and 25, 26 and
        // 100 must be paid alike in pairs. The list starts at index 0, hence place - 1.
        Assert.Equal("5CRYSTAL+1MYTHICAL_EPIC+100SCORE 3CRYSTAL+1EPIC_CHEST+90SCORE 2CRYSTAL+1EPIC_CHEST+80SCORE 1CRYSTAL+1NORMAL_CHEST+60SCORE " +
            "1CRYSTAL+1NORMAL_CHEST+60SCORE 1NORMAL_CHEST+50SCORE 1NORMAL_CHEST+50SCORE 30SCORE 30SCORE 10SCORE 10SCORE",
            string.Join(' ', new[] { 1, 2, 3, 4, 6, 7, 10, 11, 25, 26, 100 }.Select(place => string.Join('+', config.rankRewards[place - 1].rewards.Select(static one => $"{one.amount}{one.rewardType}")))));
    }

    [Fact]
    public void Seasons_of_duels_and_the_arena_s_weeks_end()
    {
        ReadPvPUserScoreResponse Season() => Ask(new ReadPvPUserScoreRequest { id = Me });
        // The change brings its own sign, so a line reads as a sum: "10-2=8", or "00=0" when
        // nothing changes.
        string Claim(int points) => Ask(new ClaimPVPSeasonRequest { id = Me, pvpPoint = points }) is var reply ? $"{reply.oldPoint}{reply.change}={reply.newPoint}" : "";
        string Past() => string.Join('+', Ask(new ReadPvPSeasonHistoryRequest { id = Me }).point);
        // A claim leaves four fifths, rounded down: 1001 becomes 800 and loses 201. Repeating it
        // answers the same and writes the season into the history once. After 56 idle days there
        // is one more entry, the newest stands first, and negative points count as 0.
        Assert.Equal("False 10-2=8  / True 1001-201=800 False 1001-201=800 1001 / True 00=0 0+1001",
            $"{Season().claimable} {Claim(10)} {Past()} {Pass(28)} {Season().claimable} {Claim(1001)} {Season().claimable} {Claim(1001)} {Past()} " +
            $"{Pass(56)} {Season().claimable} {Claim(-5)} {Past()}");

        string Push(int win, int lose) => $"{Status(new PushPvPArenaRequest { record = new() { id = Me, win = win, lose = lose, timestamp = (long)(now - DateTime.UnixEpoch).TotalMilliseconds } })}";
        string Arena() => Ask(new ReadTopPvPArenaRequest { userId = Me, size = 400 }).records.Find(static row => row.id == Me) is { } row ? $"{row.win}:{row.lose}" : "none";
        // Fewer wins do not replace a result, as 4:3 shows, while equal wins with another defeat
        // do: 5:1 becomes 5:2. After a week the player is off the board until the next result.
        Assert.Equal("none 0 5:1 0 5:1 0 5:2 / none 0 1:0",
            $"{Arena()} {Push(5, 1)} {Arena()} {Push(4, 3)} {Arena()} {Push(5, 2)} {Arena()} {Pass(7)} {Arena()} {Push(1, 0)} {Arena()}");

        string Day(int points) => $"{Ask(new ReadPvPDailyRankingRequest { id = Me, pvpD = points }).rankD}";
        string Board(bool isGlobal, PvPBadge badge) => Ask(new QueryPvPLeaderboardRequest { userId = Me, global = isGlobal, badge = badge, size = 400 }) is var reply ? $"{reply.rank} {reply.mine?.pvpPoint} {reply.records.All(row => isGlobal || row.id == Me || row.badge == badge)}" : "";
        // Before the player has sent a score the board gives the rank "--" and no row of their
        // own. The last part of each answer checks that a board for one badge has no other badges
        // on it, apart from the player's own row.
        Assert.Equal("0 1 --  True 0 1 100000 True 1 100000 True",
            $"{Day(0)} {Day(100_000)} {Board(true, 0)} " +
            $"{Status(new UpdatePvPLeaderboardRequest { score = new() { id = Me, pvpPoint = 100_000, pvpD = 100_000, badge = PvPBadge.Gold } })} " +
            $"{Board(true, 0)} {Board(false, PvPBadge.Gold)}");
    }

    [Fact]
    public void What_the_makers_give_is_known()
    {
        string Code(string code) => Ask(new GetGiftcodeAwardRequest { code = code }) is var reply ? $"{reply.status}{reply.data?.Set1}" : "";
        string Link(string code) => Ask(new UseOnelinkRequest { code = code }) is var reply ? $"{reply.s}:{reply.gold}+{reply.crystal}+{reply.stone}" : "";
        // The prize is compared as raw text, so the spelling of its keys, "cryral" included, is
        // part of what clients read. Unknown codes get 404, and unknown links status 1 with
        // nothing in them.
        Assert.Equal("0{\"gold\":5000,\"cryral\":5} 0{\"gold\":5000,\"cryral\":5} 0{\"gold\":5000,\"cryral\":5} 0{\"gold\":5000,\"cryral\":5} " +
            "0{\"gold\":5000,\"cryral\":5} 404 0:1000+5+0 0:3000+3+1 1:0+0+0",
            $"{string.Join(' ', new[] { "qtrwph", "BELFRY", "NINTHWAVE", "BACKWARDS", "STILLHERE", "X" }.Select(Code))} {Link("discount")} " +
            $"{Link("lantern")} {Link("x")}");

        string Path(string path) => Ask(new TreeRequest { path = path }).value;
        // A change names the value last seen, null meaning that nothing was there, so that two
        // writers cannot overwrite each other unnoticed.
        string Change(string path, string seen, string value) => $"{Status(new ChangeTreeRequest { path = path, seen = seen, value = value })}";
        const string Row = """{"k":"me","n":"Me","a":5,"idCountry":"vn"}""", Boards = "NewLeaderboard_code/", Endless = "LeadboardEndless_New1/";
        // Writing the row again as if it were new gives 409; naming the present value succeeds.
        // Another player's row and the Control branch give 403 even when the seen value is right.
        // The 7 at the end shows that the row also reaches the user's score.
        Assert.Equal("0 409 0 403 403 0 True 7",
            $"{Change(Boards + Me, null, Row)} {Change(Boards + Me, null, Row)} " +
            $"{Change(Boards + Me, Path(Boards + Me), Row.Replace("5", "7", StringComparison.Ordinal))} {Change(Boards + "you", null, Row)} " +
            $"{Change("Control", Path("Control"), Row)} {Change(Endless + Me, null, """{"id":"me","score":900000000}""")} " +
            $"{Path("LeadboardEndless_New1").Contains("\"me\"", StringComparison.Ordinal)} {Ask(new GetUserScoreRequest { id = Me }).user.a}");
        var days = new List<string>();
        // The loop moves the clock itself, a day at a time. Its 366 steps meet each calendar day
        // once, the leap day too, so no month and day can appear twice in the list.
        for (var day = 0; day < 366; day++, now = now.AddDays(1))
            if (Ask(new GetMessageRequest()).data != null || Path("Award/AllUser") != null)
                days.Add($"{now:MMdd}");
        Assert.Equal("0412 0720 1004 1224 0101 0102 0103 0104 0105 0106 0107", string.Join(' ', days));
    }

    /// <summary>Two weeks, a sign for each day.</summary>
    [Fact]
    public void Each_kind_of_match_has_its_days()
    {
        // Asks first and then lets a day pass, so the first sign belongs to Monday and the eighth
        // to the next Monday.
        var days = Enumerable.Range(0, 14).Select(day =>
        {
            var open = Ask(new ReadSettingRequest());
            Pass(1);
            return open;
        }).ToArray();
        string Open(Func<ReadSettingResponse, PvPModeSetting> kind) => string.Concat(days.Select(day => kind(day).ontime ? '+' : '-'));
        // Read by weekday, the first kind is open from Friday to Sunday, the second on Monday and
        // Thursday, squads on Saturday and the last on Tuesday and Wednesday. The fourth is open
        // through the first week and closed through the second, so one week would not show it.
        Assert.Equal("----+++----+++ +--+---+--+--- -----+------+- +++++++------- -++-----++----",
            $"{Open(static day => day.pvpR)} {Open(static day => day.pvpS)} {Open(static day => day.squad)} {Open(static day => day.pvpSM)} " +
            $"{string.Concat(days.Select(static day => day.pvpM.ontime ? '+' : '-'))}");
        // Checks the remaining times from noon: 12 hours to the end of Monday, 0 for a kind closed
        // on Tuesday, and 60 hours from Tuesday noon to the start of Friday.
        Assert.Equal("4,5,6,7 8,9,10,2 12 0 60 400000 300000 1500",
            $"{string.Join(',', days[0].pvpM.modes)} {string.Join(',', days[7].pvpM.modes)} {days[0].pvpS.tillEndMs / 3_600_000} " +
            $"{days[1].pvpS.tillEndMs} {days[1].pvpR.tillNextMs / 3_600_000} {days[0].champ.cp} {days[0].champ.vCp} {days[0].champ.pvpP}");
        // Going back by the day of the year lands on the last day of the year before. The ships
        // then appear on the second and ninth of January, both Saturdays, so the count is also
        // seen crossing the new year.
        now = now.AddDays(-now.DayOfYear);
        string Rent() => Ask(new GetRentRequest()).data is { } ship ? $"{ship.index}({ship._price1}+{ship._price2})" : "-";
        Assert.Equal("-/ -/ 6(5+25)/ -/ -/ -/ -/ -/ -/ 7(5+25)/ -/ -/ -/ -/ -/",
            string.Join(' ', Enumerable.Range(0, 15).Select(_ => $"{Rent()}{Pass(1)}")));
    }

    [Fact]
    public void The_tide_s_awards_and_boosters_come_as_often_as_they_may()
    {
        now = new(2027, 3, 20, 12, 0, 0, DateTimeKind.Utc);
        var tide = EventCalendar.Tide(now).Number;
        string Push(int score, int id) => $"{(EventStt)Status(new PushEventRequest { eventId = id, evt = new(score, "Me", Me, 1, 1, 0, "vn", 1) })}";
        string Mine() => Ask(new GetTopEventRequest { id = Me, size = 400 }).records.Find(static row => row.c == Me) is { } row ? $"{row.a}" : "none";
        string Award(int id) => $"{(EventStt)Status(new GetAwardEventRequest { eventId = id })}";
        string Claim(int id) => $"{(EventStt)Status(new ClaimAwardEventRequest { eventId = id })}";
        // Scores are taken for the running tide but not for the next one, and a later score of 5
        // does not lower the best. Asking for the award has to wait until the tide is over.
        Assert.Equal("none TIME_OUT_OF_RANGE OK OK 2000000000 TIME_OUT_OF_RANGE TIME_OUT_OF_RANGE",
            $"{Mine()} {Push(2_000_000_000, tide + 1)} {Push(2_000_000_000, tide)} {Push(5, tide)} {Mine()} {Award(tide)} {Claim(tide)}");
        now = new(2027, 4, 1, 12, 0, 0, DateTimeKind.Utc);
        // After the end, scores are closed and the award can be looked at and then claimed once.
        // Two days later the time for it has passed and the board no longer has the player.
        Assert.Equal("TIME_OUT_OF_RANGE OK TIME_OUT_OF_RANGE OK HAD_REWARDED HAD_REWARDED 2000000000 / TIME_OUT_OF_RANGE none",
            $"{Push(2_100_000_000, tide)} {Award(tide)} {Award(tide + 1)} {Claim(tide)} {Claim(tide)} {Award(tide)} {Mine()} {Pass(2)} {Award(tide)} " +
            $"{Mine()}");
        now = new(2027, 4, 20, 12, 0, 0, DateTimeKind.Utc);
        // The next tide is played but not claimed, and its prize comes by letter. The tide claimed
        // above brings none.
        Assert.Equal("OK / tide 94 (GOLD, 4000)+(CRYSTAL, 4)", $"{Push(2_000_000_000, tide + 1)} {Pass(20)} {string.Join(' ', Letters)}");

        now = new(2027, 3, 20, 12, 0, 0, DateTimeKind.Utc);
        // The clamp affects the reading of the answer, not the request: type 2 shows the value of
        // type 1, and -1 that of type 0.
        string Share(int type, int action, int id) => Ask(new ContributeEventBoosterRequest { u = Me, e = id, type = type, action = action }) is var reply ? $"{reply.status}:{reply.data.sti[Math.Clamp(type, 0, 1)]}" : "";
        string Told() => Ask(new GetEventBoosterRequest { u = Me, e = tide }).data is var data ? $"{string.Join(',', data.shi)} {string.Join(',', data.cli)} {string.Join(',', data.shit)} {string.Join(',', data.clit)}" : "";
        // Sets how often a day the same type and action may be sent, which is why a third one
        // below gets 400.
        UpdateProfileBehaviour.config.cLEBED = 2;
        // Action 0 raises the value of its type by one and action 1 lowers it. The first two lists
        // count for the whole tide and stay overnight, the last two count the day and go back to
        // 0,0. The step from 66 to 70 is one share more than the world added by itself.
        Assert.Equal("0:66 0:67 400:67 0:66 0:66 0:65 0:64 400:64 400:64 400:66 2,1 1,2 2,1 1,2 / 2,1 1,2 0,0 0,0 0:70 3,1 1,2 1,0 0,0",
            $"{Share(0, 0, tide)} {Share(0, 0, tide)} {Share(0, 0, tide)} {Share(1, 0, tide)} {Share(0, 1, tide)} {Share(1, 1, tide)} " +
            $"{Share(1, 1, tide)} {Share(1, 1, tide)} {Share(2, 0, tide)} {Share(-1, 1, tide)} {Told()} {Pass(1)} {Told()} {Share(0, 0, tide)} {Told()}");
    }

    [Fact]
    public void The_chrono_shop_sells_each_thing_once()
    {
        GetChronoItemsResponse Things() => Ask(new GetChronoItemsRequest { u = Me });
        string Buy(string place) => Tell<object>(ExchangeChronoShop, ("id", place), ("t", 5)) == null ? "no" : "yes";
        // Comparing the count with the distinct count shows that no ware is offered twice.
        string Told() => Things() is var shop ? $"{shop.data.Count} {shop.data.Distinct().Count()} {(TypeRewardAll)shop.data[^1]} {shop.c} {shop.b[0].Count}" : "";
        var first = Things().data;
        // Reading again gives the same six wares. Place 1 sells once, whereas a purchase without a
        // place goes through repeatedly and is not noted, so the two noted sales are places 1 and
        // 2.
        Assert.Equal("6 6 CUSTOM_PART_CHRONO_V 0 0 True yes no yes yes yes 6 6 CUSTOM_PART_CHRONO_V 0 2",
            $"{Told()} {Things().data.SequenceEqual(first)} {Buy("1")} {Buy("1")} {Buy("2")} {Buy(null)} {Buy(null)} {Told()}");
        // Three new selections a day are given, then 403. A new selection clears the sales, so
        // place 1 can be bought again, and the next day both the count and the sales start at
        // nothing.
        Assert.Equal("0 0 0 403 403 6 6 CUSTOM_PART_CHRONO_V 3 0 False yes / 6 6 CUSTOM_PART_CHRONO_V 0 0 0",
            $"{string.Join(' ', Enumerable.Range(0, 5).Select(_ => Status(new ResetChronoItemsRequest { u = Me })))} {Told()} " +
            $"{Things().data.SequenceEqual(first)} {Buy("1")} {Pass(1)} {Told()} {Status(new ResetChronoItemsRequest { u = Me })}");
        Assert.Equal("True False",
            $"{Tell<object>(TransferChronoFragment, ("am", 0)) == null} {Tell<object>(TransferChronoFragment, ("am", 1)) == null}");
    }

    [Fact]
    public void A_vote_has_five_marks_and_an_end()
    {
        string Vote(params int[] wanted) => Ask(new ChangeSocialVoteRequest { id = Me, voted = [.. wanted] }) is var reply ? $"{reply.status}:{string.Join(',', reply.voted ?? [])}" : "";
        JoinSocialVoteResponse Read() => Ask(new JoinSocialVoteRequest { id = Me });
        bool IsInNews() => Ask(new FetchNewsReq()).data.arr.Any(static news => news.type == nameof(NewsType.banner_social_vote));
        DecodeData.Set(GAMESTATE.LEVEL, 11);
        // One level below the threshold the vote is closed, refused with -1 and kept out of the
        // news; at level 12 it opens.
        Assert.Equal("False -1: False", $"{Read().ebl} {Vote(1)} {IsInNews()}");
        DecodeData.Set(GAMESTATE.LEVEL, 12);
        var before = Read().items;
        // A sixth mark is refused with -2 and the five stay. Of 7, 7, 0, 21 and 20, the repeated
        // mark and those outside 1 to 20 are dropped. The counts changed for 7 and 20 alone, so a
        // new vote takes back the marks of the one before, and an empty vote clears them.
        Assert.Equal("True 20 0:1,2,3,4,5 -2:1,2,3,4,5 0:7,20 7 20 0: 0:9",
            $"{Read().ebl} {before.Count} {Vote(1, 2, 3, 4, 5)} {Vote(1, 2, 3, 4, 5, 6)} {Vote(7, 7, 0, 21, 20)} " +
            $"{string.Join(' ', Read().items.Where(item => item.c != before[item.id - 1].c).Select(static item => item.id))} {Vote()} {Vote(9)}");
        // At 13.9 days the vote is still open and its items stand by number. At 14.1 days it is
        // closed with -1, gone from the news and sorted by votes, with the player's last marks
        // kept.
        Assert.Equal("/ 0:9,8 1 True / -1:9,8 False True 9,8",
            $"{Pass(13.9)} {Vote(9, 8)} {Read().items[0].id} {IsInNews()} {Pass(0.2)} {Vote(9)} {IsInNews()} " +
            $"{Read().items.Zip(Read().items.Skip(1)).All(static pair => pair.First.c >= pair.Second.c)} {string.Join(',', Read().voted)}");
    }

    [Fact]
    public void Letters_and_friends_come_and_go()
    {
        var friend = People.All[3];
        string Write(string to) => $"{OfClan(new SendInboxRequest { data = new(Me, "Me", to, "Hi", "Text", 1) })}";
        List<Inbox> Box() => Ask(new FetchReceivedInboxRequest { userId = Me }).records;
        string Unread() => Ask(new CountUnreadInboxRequest { userId = Me }) is var count ? $"{count.unreadInbox}/{count.unreadGlobal}" : "";
        // One known name among the receivers is enough, while a letter to none is refused. Both
        // letters sent to the friend are answered within two days, which makes two unread.
        Assert.Equal("0/3 INVALID_PARAM OK OK / 2 2/3",
            $"{Unread()} {Write(Nobody)} {Write(friend.Id)} {Write($"{Nobody},{friend.Id}")} {Pass(2)} " +
            $"{Box().Count(letter => letter.userId == friend.Id)} {Unread()}");
        var first = Box()[0].ibId;
        // Negative limits give an empty page instead of an error, and skip 1 with limit 1 still
        // begins at the first letter.
        Assert.Equal("1 True 0",
            $"{Ask(new FetchReceivedInboxRequest { limit = 1 }).records.Count} " +
            $"{Ask(new FetchReceivedInboxRequest { limit = 1, skip = 1 }).records[0].ibId == first} " +
            $"{Ask(new FetchReceivedInboxRequest { limit = -1, skip = -1 }).records.Count}");
        // Reading lowers the unread count from 2 to 1. Deleting the letter afterwards leaves it at
        // 1, because that letter was already read.
        Assert.Equal("OK INVALID_PARAM 1/3 0 False 1/3",
            $"{OfClan(new ReadInboxRequest { ibId = first })} {OfClan(new ReadInboxRequest { ibId = Nobody })} {Unread()} " +
            $"{Status(new DeleteInboxRequest { ibId = first })} {Box().Exists(letter => letter.ibId == first)} {Unread()}");

        string Friends() => $"{Ask(new QueryLeaderboardFriendRequest { id = Me }).records.Count}";
        string Block(bool isOn) => string.Join(',', Ask(new BlockUserSpamInboxRequest { userId = Me, spamUserId = friend.Id, spam = isOn }).records.Select(id => id == friend.Id ? "he" : id));
        // Following twice counts one friend, and following an unknown id fails. Blocking also ends
        // the friendship, and lifting the block does not restore it; the friend must be followed
        // anew.
        Assert.Equal("0 True True False 1 he he True 0  0 True 1 True 0",
            $"{Friends()} {LocalWorld.Follow(friend.Id, true)} {LocalWorld.Follow(friend.Id, true)} {LocalWorld.Follow(Nobody, true)} {Friends()} " +
            $"{Block(true)} {Block(true)} {LocalWorld.IsBlocked(friend.Id)} {Friends()} {Block(false)} {Friends()} {LocalWorld.Follow(friend.Id, true)} " +
            $"{Friends()} {LocalWorld.Follow(friend.Id, false)} {Friends()}");
        // Others become friends by themselves as time passes: none after 1.5 days, one after 2.5,
        // two after 5.5 and three after 35.5.
        Assert.Equal("/ 0 / 1 / 2 / 3", $"{Pass(1.5)} {Friends()} {Pass(1)} {Friends()} {Pass(3)} {Friends()} {Pass(30)} {Friends()}");
        // A greeting is free again after one day, a challenge after two.
        Assert.Equal("True False True False / True False / True",
            $"{LocalWorld.MayGreet()} {LocalWorld.MayGreet()} {LocalWorld.MayChallenge()} {LocalWorld.MayChallenge()} {Pass(1)} {LocalWorld.MayGreet()} " +
            $"{LocalWorld.MayChallenge()} {Pass(1)} {LocalWorld.MayChallenge()}");
        var videos = LocalWorld.VideosLeft;
        // Counts one video more than are left, to show that the number stops at 0 instead of going
        // below it.
        for (var video = 0; video < videos + 1; video++)
            LocalWorld.CountVideo();
        Assert.Equal("25 0 / 25", $"{videos} {LocalWorld.VideosLeft} {Pass(1)} {LocalWorld.VideosLeft}");
    }

    [Fact]
    public void Draws_are_as_many_as_were_paid_and_the_sure_one_comes()
    {
        // The wanted piece is one number, s * 10000 + t * 100 + r, so 20104 stands for s 2, t 1
        // and r 4. With a single draw the answer also tells whether it was that piece.
        string Gear(int amount, int needed) => Ask(new BattleGear_RollGachaRequest { id = Me, l = 1, a = amount, t = 3, i = needed }) is var reply ? $"{reply.status}:{reply.arr?.Count}{(amount == 1 && reply.arr[0] is var one && one.s * 10000 + one.t * 100 + one.r == needed ? " the one" : "")}" : "";
        // Between 1 and 10 draws are taken at once. Nine draws and one more make ten, and the
        // tenth is the wanted piece; the second round shows that the count starts over after it.
        Assert.Equal("400: 400: 0:9 0:1 the one 0:9 0:1 the one",
            $"{Gear(0, 20104)} {Gear(11, 20104)} {Gear(9, 20104)} {Gear(1, 20104)} {Gear(9, 20104)} {Gear(1, 20104)}");
        const long AllButOne = ~(1L << 5);
        // With each bit but number 5 set in the mask, the nine draws must all be of one kind, 2/1.
        Assert.Equal("2/1",
            string.Join(' ', Ask(new BattleGear_RollGachaRequest { id = Me, l = 1, a = 9, o = AllButOne, t = 3, i = -1 }).arr.Select(static one => $"{one.s}/{one.t}").Distinct()));

        // The "fc" entry is no drawn item, so it is left out of the sum.
        int Chests(int amount, int missing) => Tell<Dictionary<string, int>>(OpenChestSS, ("am", amount), ("ow", 1), ("mi", missing), ("tg", 2)).Where(static one => one.Key != "fc").Sum(static one => one.Value);
        // One opening request gives at most 20 items, even when 99 are asked for.
        Assert.Equal("1 5 20 3",
            $"{Chests(1, 1)} {Chests(5, 1)} {Chests(99, 1)} {Tell<Dictionary<string, int>>(ZarozedCraftKey, ("am", 3)).Values.Single()}");
        var part = $"{(int)ZarozedManager.GetShipPartEnum(1, 0, TypeZarozedShip.GOLDEN)}";
        // Any stops at the opening that brings the part, so the next round counts from there. Four
        // rounds show that the promise holds again each time, however the chance falls.
        Assert.Equal("True",
            $"{Enumerable.Range(0, 4).All(_ => Enumerable.Range(0, LocalWorld.SureGoldenPart).Any(_ => Tell<Dictionary<string, int>>(OpenChestSS, ("am", 1), ("ow", 1), ("mi", 1), ("tg", 2)).ContainsKey(part)))}");
        // An unknown ship is refused and leaves no history, as Single requires exactly one entry.
        // The ship that was built is noted with its eight used parts as a negative amount.
        Assert.Equal("True False -8",
            $"{Tell<object>(ZarozedCraftShip, ("st", -1)) == null} {Tell<object>(ZarozedCraftShip, ("st", 1)) == null} " +
            $"{Ask(new ZarozedGetHistoryRequest { u = Me, m = ZarozedCraftShip }).d.Single().r.Values.Sum()}");

        var rolls = Tell<Dictionary<string, int[]>>(RollMysticMatrix, ("c", 10), ("mi", 3), ("tc", 190))["r"];
        // Asking for 99 rolls gives 10, and rr fixes the slot in which each roll lands.
        Assert.Equal("10 True 10 4,4",
            $"{rolls.Length} {rolls.Count(static slot => slot == 12) >= 3} " +
            $"{Tell<Dictionary<string, int[]>>(RollMysticMatrix, ("c", 99), ("mi", 0), ("tc", 0))["r"].Length} " +
            $"{string.Join(',', Tell<Dictionary<string, int[]>>(RollMysticMatrix, ("c", 2), ("rr", 4))["r"])}");
        RollGachaResponse Summon(int count, int tide = 7) => Ask(new RollGachaRequest { id = Me, ei = tide, c = count });
        var (none, ten, odds) = (Summon(0), Summon(10), LocalWorld.Game.Summons);
        List<int> all = [.. ten.r];
        // Collects draws of one tide in a single course until the promise of the last rarity must
        // have been kept. The first ten belong to it, since the world counts from the first draw.
        while (all.Count < odds.Immortal)
            all.AddRange(Summon(10).r);
        // No draws are given for 0, which still tells the two counters, and at most 10 for 99.
        // Tides 8 and 9 keep their own course, so tide 9 shows 50 untouched. Each stretch of
        // odds.Legendary draws must hold a legendary one or better.
        Assert.Equal("0 20 50 10 10 50 True True",
            $"{none.r.Count} {none.c1} {none.c2} {ten.r.Count} {Summon(99, 8).r.Count} {Summon(0, 9).c2} {all.Contains(odds.Rates.Length - 1)} " +
            $"{all.Chunk(odds.Legendary).All(some => some.Any(id => id >= odds.FirstLegendary))}");
    }

    [Fact]
    public void Credit_comes_with_each_day_and_pays_once()
    {
        string Visit(params string[] granted) => Ask(new StoreRequest { granted = granted }) is var store ? $"{store.credit}({store.paid.Count})" : "";
        string Buy(string id, string product) => Ask(new BuyRequest { order = new() { id = id, product = product } }) is var store ? $"{store.status}:{store.credit}" : "";
        // A new day adds 100, and so does a return after five days. Order "a" costs 199 and is not
        // charged again when repeated. An order without an id or with an unknown product gets 400,
        // too little credit 402. Orders stay in paid until a visit names them as granted.
        Assert.Equal("200(0) 200(0) / 300(0) / 400(0) 0:201 0:201 0:2 400:0 400:0 402:2 2(1) 2(0)",
            $"{Visit()} {Visit()} {Pass(1)} {Visit()} {Pass(5)} {Visit()} {Buy("a", "crystal1")} {Buy("a", "crystal1")} {Buy("b", "crystal1")} " +
            $"{Buy("", "crystal1")} {Buy("c", "nothing")} {Buy("d", "crystal6")} {Visit("a")} {Visit("a", "b")}");
        // Asks for the sale before letting the day pass and keeps just the days that have one: 15
        // in 120 days. The star marks the sale that also carries a month.
        Assert.Equal("4 5 5 6 1* 15 15 1 1 1 2 2 3 3 4",
            string.Join(' ', Enumerable.Range(0, 120).Select(_ => (Sale: Ask(new StoreRequest()), Pass(1)).Sale).Where(static store => store.sale != 0).Select(static store => $"{store.sale}{(store.saleMonth > 0 ? "*" : "")}")));
    }

    [Fact]
    public void Survivors_and_squads_are_known_by_their_rooms()
    {
        var join = Ask(new JoinPvPSurvivalRequest { id = Me, name = "Me", dataLevel = "waves" });
        PushDataPvPSurvivalResponse Look(int wave = 0, bool dead = false, string room = null) =>
            Ask(new PushDataPvPSurvivalRequest { roomId = room ?? join.room.roomId, data = new() { id = Me, wave = wave, dead = dead, dRes = dead ? DeadReason.WASTED : 0 } });
        // A missing room leaves its three values empty, which explains the row of spaces behind
        // 404 in the expected line.
        string Told(PushDataPvPSurvivalResponse look) => $"{look.status} {look.room?.roomStatus} {look.room?.alive} {look.room?.restrictWave} {look.room?.users.Find(static one => one.id == Me) is { dead: true }}";
        // The room waits, then plays with 100, and the number alive shrinks as seconds pass.
        // Reporting wave 10 after death does not bring the player back to life.
        Assert.Equal("100 waves 404    False 0 WAITING 30 1 False / 0 PLAYING 100 3 False / 0 PLAYING 59 3 False / 0 PLAYING 13 7 True 0 PLAYING 13 7 True / 0 " +
            "FINISHED 0 0 True",
            $"{join.maxUser} {join.room.dataLevel} {Told(Look(room: Nobody))} {Told(Look())} {Pass(60 / 86400.0)} {Told(Look(1))} {Pass(70 / 86400.0)} " +
            $"{Told(Look(5))} {Pass(200 / 86400.0)} {Told(Look(9, dead: true))} {Told(Look(10))} {Pass(500 / 86400.0)} {Told(Look())}");
        string Trap(string room) => Ask(new TrapPvPSurvivalRequest { roomId = room, trap = new() { id = Me, trapId = 3 } }) is var reply ? $"{reply.trapId}{(reply.victimName == "" ? "-" : "+")}" : "";
        join = Ask(new JoinPvPSurvivalRequest { id = Me, name = "Me" });
        Pass(60 / 86400.0);
        Look(1);
        var alive = Look().room.alive;
        // A trap in an unknown room or from a dead player does nothing and has no victim. Ten
        // traps each catch someone, and three seconds later two deaths are credited to the player.
        Assert.Equal("0- 3+ 3+ 3+ 3+ 3+ 3+ 3+ 3+ 3+ 3+ / 2 0 0-",
            $"{Trap(Nobody)} {string.Join(' ', Enumerable.Range(0, 10).Select(_ => Trap(join.room.roomId)))} {Pass(3 / 86400.0)} " +
            $"{Look().room.users.Count(static one => one.kId == Me)} {Look(1, dead: true).status} {Trap(join.room.roomId)}");

        now = new(2027, 3, 6, 12, 0, 0, DateTimeKind.Utc); // their day
        var squad = Ask(new CreateSquadRequest { id = Me, name = "Me", cc = "vn" });
        string Members() => Ask(new PushDataPvPSurvivalSquadRequest { roomId = "", data = new() { id = Me } }) is var reply ? $"{reply.status}:{reply.squad?.Count}" : "";
        // Mates join by themselves: two members after 4 seconds, four after 34. An unknown squad
        // number gives 404. Joining by the squad's own number leads to a squad of one, and after
        // leaving there is neither a squad nor a game to join.
        Assert.Equal("1 0:1 / 0:2 / 0:4 404 1 0 404:0 404",
            $"{squad.squad.Count} {Members()} {Pass(4 / 86400.0)} {Members()} {Pass(30 / 86400.0)} {Members()} " +
            $"{Status(new JoinSquadRequest { id = Me, squadId = 1 })} {Ask(new JoinSquadRequest { id = Me, squadId = squad.squadId }).squad.Count} " +
            $"{Status(new LeaveSquadRequest { id = Me })} {Members()} {Status(new SquadJoinPvPSurvivalSquadRequest { id = Me })}");

        now = now.AddDays(7);
        var (first, second) = (People.All[7], People.All[8]);
        var called = 0;
        string Call(Person friend)
        {
            Remember();
            // A number above 0 means that the friend has a squad open. A refusal keeps the
            // previous number, so Come can still try the squad that was opened last.
            var number = LocalWorld.OpenSquadOf(friend);
            called = number > 0 ? number : called;
            return number > 0 ? "yes" : "no";
        }
        string Come(int number)
        {
            if (Ask(new JoinSquadRequest { id = Me, name = "Me", squadId = number }) is not { status: 0 })
                return "nobody";
            // Ten seconds let the mates arrive, so the list has more than the player and the
            // leader.
            Pass(10 / 86400.0);
            return string.Join('+', Ask(new PushDataPvPSurvivalSquadRequest { roomId = "", data = new() { id = Me } }).squad
                .Select(mate => $"{(mate.id == Me ? "me" : mate.id == first.Id ? "first" : mate.id == second.Id ? "second" : "other")}{(mate.tLd ? " leads" : "")}"));
        }
        // One squad is opened a day, and not by the other friend as well; on Sunday there is none.
        // After 14 minutes it can still be joined, after 16 no longer.
        Assert.Equal("yes no no me+first leads+other / me+first leads+other / no / yes / nobody / yes / me+second leads+other",
            $"{Call(first)} {Call(first)} {Call(second)} {Come(called)} {Pass(10 / 1440.0)} {Come(called)} {Pass(1)} {Call(second)} {Pass(6)} {Call(first)} " +
            $"{Pass(16 / 1440.0)} {Come(called)} {Pass(7)} {Call(second)} {Pass(14 / 1440.0)} {Come(called)}");
        var room = Ask(new QuickJoinPvPSurvivalSquadRequest { id = Me, name = "Me" });
        // Quick joining fills the squad to four, and no other team in the room is larger than
        // that.
        Assert.Equal("100 4 4",
            $"{room.maxUser} {room.squad.Count} " +
            $"{room.room.users.Where(static one => one.tId > 0).GroupBy(static one => one.tId).Max(static one => one.Count())}");
    }

    [Fact]
    public void Past_matches_are_kept_for_a_while()
    {
        string Store(int number) => $"{Status(new StorePvPUserHistoryRequest { record = new() { id = Me, mId = $"m{number}", win = number % 2 == 0, opIds = ["a", "b"], opNames = ["A", "B"] } })}";
        // Stores two matches more than the 50 that are kept, so that the oldest must drop out.
        for (var match = 1; match <= 52; match++)
        {
            Store(match);
            Tell<object>(UpdateProfileMessageId.PvpMatchSummary, ("mi", $"m{match}"), ("da", $"d{match}"));
        }
        ReadPvPUserHistoryResponse Read(int skip, int limit) => Ask(new ReadPvPUserHistoryRequest { id = Me, skip = skip, limit = limit });
        string Course(int match) => Ask(new GetPvpHistoryRequest { m = $"m{match}" }) is var reply ? $"{reply.status}{reply.data}" : "";
        // A limit of 0 gives the 50 that are kept, newest first, so the third is m50. The course
        // is kept for the latest 20, from 52 down to 33: the record at index 19 still names its
        // match, while the one after it has an empty name and match 32 gets 404.
        Assert.Equal("50 50 m50 m33 . 0d52 0d33 404",
            $"{Read(0, 0).total} {Read(0, 0).records.Count} {Read(0, 3).records[^1].mId} {Read(19, 2).records[0].mId} {Read(19, 2).records[1].mId}. " +
            $"{Course(52)} {Course(33)} {Course(32)}");

        string News(int skip, int limit) => Ask(new FetchNewsReq { skip = skip, limit = limit }).data.arr is var news ? $"{news.Length} {news.Count(static one => one.type is nameof(NewsType.guide) or nameof(NewsType.giftcode))}" : "";
        // Of ten news items the first two are neither guides nor gift codes and the last two are,
        // so pages from the front and the back can be told apart. Negative values give an empty
        // page.
        Assert.Equal("10 7 2 0 2 2 0 0", $"{News(0, 50)} {News(0, 2)} {News(8, 50)} {News(-1, -1)}");
    }
}
