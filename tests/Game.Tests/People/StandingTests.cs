/*
 * Opens each leaderboard with the player at chosen places and records the rows that show him. An
 * entry in boards tells how to read the others' scores, how to give the player a score and how to
 * open the page; the main test works through them all and hands the collected lines to Kept. Begin
 * must come first in each test, since it makes the game, the clock and the player. The field now
 * is the time that the game sees, and changing it moves the game's clock.
 */
using Torvane.Tests;

namespace Torvane;

/// <summary>
/// What each board shows of the player when he is its first, its second, the last whom it has room for, the next one, and the last of all, who then becomes the
/// first. The lines in Standings have his bright rows with the place where they stand in the list; the one below the list stands outside it. See <see cref="Kept"/>.
/// </summary>
public sealed class StandingTests : IDisposable
{
    const string Me = "me";
    /// <summary>
    /// Asked for as the size when the others are read, so that those beyond a board's own Size are
    /// known too.
    /// </summary>
    const int All = 1000;

    /// <param name="Others">What the others have.</param>
    /// <param name="Stand">Gives the player as much.</param>
    sealed record Board(DateTime Day, int Size, Func<StandingTests, IEnumerable<long>> Others, Action<StandingTests, long> Stand, Action<StandingTests> Open);

    /// <summary>
    /// The event boards are opened on days of their own. Noon leaves hours before the date changes
    /// while a test runs.
    /// </summary>
    static readonly DateTime monday = new(2027, 3, 1, 12, 0, 0, DateTimeKind.Utc), tide = new(2027, 3, 20, 12, 0, 0, DateTimeKind.Utc),
        boss = new(2027, 4, 9, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Some entries give the score by writing the player's saved data, others by sending it to the
    /// server. The arena packs two numbers into one, win * 10 + lose, and unpacks them again: 57 is
    /// 5 wins and 7 losses.
    /// </summary>
    static readonly Dictionary<string, Board> boards = new()
    {
        ["all tours"] = new(monday, 100, static test => test.Ask(new ReadTopAllTournamentRequest { size = All }).records.Select(static row => (long)row.score),
            static (test, score) => test.WinTour((int)score), static _ => TourLeaderboard.Show()),
        ["duels"] = new(monday, 100, static test => test.Ask(new QueryPvPLeaderboardRequest { global = true, size = All }).records.Select(static row => (long)row.pvpPoint),
            static (_, points) => DecodeData.Set(GAMESTATE.PVP_POINT, (int)points), static _ => UIPVPRanking.Show()),
        ["duels of today"] = new(monday, 100, static test => test.Ask(new QueryPvPLeaderboardRequest { badge = UIPVPRanking.OwnerRank.badge, size = All }).records.Select(static row => (long)row.pvpD),
            static (_, points) => ItemManager.SetTodayPvPPoint((int)points), static test =>
            {
                UIPVPRanking.Show();
                // The page needs time to build before its second tab can be pressed.
                test.game.Run(1);
                test.game.Press(UIPVPRanking.Instance.boards.buttons[1]);
            }),
        ["world"] = new(monday, 100, static test => test.Ask(new QueryLeaderboardRequest { global = true, size = All }).records.Select(static row => (long)row.c),
            static (_, level) => DecodeData.Set(GAMESTATE.LEVEL, (int)level), static test => test.game.Load("NewLeaderBoard")),
        ["country"] = new(monday, 20, static test => test.Ask(new QueryLeaderboardRequest { idCountry = "vn", size = All }).records.Select(static row => (long)row.c),
            static (_, level) => DecodeData.Set(GAMESTATE.LEVEL, (int)level), static test =>
            {
                test.game.Load("NewLeaderBoard");
                test.game.Run(1);
                test.game.Press(Scenes.Find<ManagerLeaderBoard>().tabs.buttons[1]);
            }),
        ["arena"] = new(monday, 40, static test => test.Ask(new ReadTopPvPArenaRequest { size = All }).records.Select(static row => row.win * 10L + row.lose),
            static (test, worth) => test.Ask(new PushPvPArenaRequest
            {
                record = new() { id = Me, nickname = "Me", win = (int)worth / 10, lose = (int)worth % 10, timestamp = (long)(test.now - DateTime.UnixEpoch).TotalMilliseconds },
            }), static _ => ArenaLeaderBoard.Show()),
        ["tide"] = new(tide, 50, static test => test.Ask(new GetTopEventRequest { id = Me, size = All }).records.Select(static row => (long)row.a),
            static (test, score) => test.Ask(new PushEventRequest { eventId = EventCalendar.Tide(test.now).Number, evt = new((int)score, "Me", Me, 1, 1, 0, "vn", 1) }),
            static _ => UITideBoard.Show()),
        ["world boss"] = new(boss, 20, static test => test.Ask(new ReadTopWorldBossRequest { id = Me, size = All }).records.Select(static row => row.totalDamage),
            static (test, damage) => test.Ask(new DamageWorldBossRequest
            {
                size = 1, user = new() { id = Me, name = "Me", bossId = test.Ask(new ReadWorldBossConfigRequest()).boss.id, damage = damage },
            }), static test => ReadTopBossWorld.RequestTopBossWorld(Me, test.Ask(new ReadWorldBossConfigRequest()).boss.id, static _ => UiLeadeboardEndLess.Show())),
    };

    /// <summary>
    /// Null until Begin has run, and replaced by each further Begin.
    /// </summary>
    TestGame game;
    DateTime now;

    public void Dispose() => game?.Dispose();

    [Fact]
    public void Each_board_shows_the_player_where_he_stands()
    {
        List<string> found = [];
        foreach (var (name, board) in boards)
        {
            found.Add(name);
            Begin(board.Day);
            // Sorted from the best down, so others[place - 1] holds the place that the player is
            // to take.
            long[] others = [.. board.Others(this).OrderDescending()];
            // Place 0 means no score at all. Places beyond the last possible one are dropped: for
            // a Size of 20, 30 others give 0, 1, 2, 20, 21 and 31, while 15 others give 0, 1, 2
            // and 16.
            foreach (var place in new[] { 0, 1, 2, board.Size, board.Size + 1, others.Length + 1 }.Where(place => place <= others.Length + 1))
            {
                // A new game for each place, so that no score is left from the one before.
                Begin(board.Day);
                // One point more than the holder takes his place: against 90, 80 and 70, place 2
                // needs 81. Behind everybody he gets one less than the last, but at least 1.
                if (place > 0)
                    board.Stand(this, place > others.Length ? Math.Max(1, others[^1] - 1) : others[place - 1] + 1);
                board.Open(this);
                game.Run(2);
                found.Add($"    {(place == 0 ? "not on it" : place)}: {string.Join(" | ", Own())}");
            }
            // Goes on in the game of the last place, without Begin, so this shows whether a board
            // that was already open once takes in a new score.
            game.CloseAll();
            board.Stand(this, others[0] + 2);
            board.Open(this);
            game.Run(2);
            found.Add($"    then the first: {string.Join(" | ", Own())}");
        }
        Kept.Check("Standings", "All", found);
    }

    /// <summary>The boards know the best, and who comes after them has no number.</summary>
    [Fact]
    public void The_last_of_a_small_country_stands_below_its_list()
    {
        Begin(monday);
        // Counted before his level drops to 1, which puts him behind them all. With 15 others the
        // list has 15 rows and his own line reads "15+ Me".
        var others = boards["country"].Others(this).Count();
        DecodeData.Set(GAMESTATE.LEVEL, 1);
        boards["country"].Open(this);
        game.Run(2);
        var board = Scenes.Find<ManagerLeaderBoard>();
        Assert.Equal((others, $"{others}+ Me"), (board.list.Count, board.own.Host.AllInChildren<PersonRow>().Single().name.Text));
    }

    [Theory, InlineData(0), InlineData(1)]
    public void The_open_board_is_read_anew_at_midnight(int board)
    {
        Begin(monday);
        // The value is dropped; the calendar is fetched for the effect of fetching it.
        _ = Calendar.Instance;
        game.Run(12);
        UIPVPRanking.Show();
        game.Run(1);
        UIPVPRanking.Instance.boards.Selected = board;
        game.Run(1);
        var before = UIPVPRanking.Instance;
        // The clock reads this field, so from noon the game crosses one midnight at once.
        now = now.AddDays(1);
        game.Run(5);
        // Another instance proves that the page was opened anew; it must also have kept its tab
        // and filled its rows.
        Assert.NotSame(before, UIPVPRanking.Instance);
        Assert.Equal((board, true), (UIPVPRanking.Instance.boards.Selected, UIPVPRanking.Instance.rows.Transform.Count > 1));
    }

    /// <summary>
    /// Ends the previous game before the next one starts, then sets the clock, the server and a
    /// player of level 60 in Vietnam. Elapsed is 0 at first and 86,400 when now has moved by a day.
    /// </summary>
    void Begin(DateTime day)
    {
        game?.Dispose();
        game = new();
        now = day;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - day).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
        GAMESTATE.Us = new();
        WKEncryptedData.SetString("primeAccountId_202304030", GAMESTATE.user_id = Me);
        SyncDataUtil.SetNameUser("Me");
        FlagManager.SaveCountryCode("vn");
        DecodeData.Set(GAMESTATE.LEVEL, 60);
        game.Load("Test/Empty");
    }

    /// <summary>
    /// The reply comes in a callback while the game steps. If none has come after those steps the
    /// result is null, and callers that read from it fail there.
    /// </summary>
    T Ask<T>(IRequest<T> request) where T : Reply, new()
    {
        T heard = null;
        RequestBehaviour.PostRequest(request, reply => heard = reply);
        game.Step(2);
        return heard;
    }

    /// <summary>
    /// Follows a tour in its own order: join a minute after the start, send a result, and add to
    /// the board of all tours after the reward time. It leaves now behind that tour, so a second
    /// call in the same game takes a later one; First throws if none is left.
    /// </summary>
    void WinTour(int score)
    {
        var config = Ask(new ReadTournamentConfigRequest { uf = new() { cp = 500_000 } });
        var tour = Tour.Of(config.config).First(tour => tour.Start > now);
        now = tour.Start.AddMinutes(1);
        Ask(new PlayTournamentRequest { date = tour.Date, start = tour.StartTime, league = config.league });
        Ask(new UpdateTopTournamentRequest { date = tour.Date, start = tour.StartTime, league = config.league, size = 1, score = new() { id = Me, nickname = "Me", wave = 9, maTime = "01:00" } });
        now = tour.Reward.AddMinutes(2);
        Ask(new UpdateTopAllTournamentRequest { score = new() { countryCode = "vn", exchange = score } });
    }

    /// <summary>
    /// Takes the wide active tiles and keeps the chosen ones. The place is counted among tiles with
    /// the same parent, as in "3 of 20: "; a tile without such siblings stands outside the list and
    /// gets no number.
    /// </summary>
    static IEnumerable<string> Own()
    {
        var rows = Scenes.FindAll<Tile>().FindAll(static row => row.Host.Active && row.Rect.Width > 500);
        foreach (var row in rows.Where(static row => row.Chosen))
        {
            var list = rows.FindAll(other => other.Host.Transform.Parent == row.Host.Transform.Parent);
            yield return $"{(list.Count > 1 ? $"{list.IndexOf(row) + 1} of {list.Count}: " : "")}{PageText.Of(row)}";
        }
    }
}
