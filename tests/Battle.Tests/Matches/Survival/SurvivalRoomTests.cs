/*
 * Tests the survival mode against LocalWorld, which answers the game's web requests: rooms,
 * squads, traps, gates, points, prizes and prices. Time moves only when a test assigns the field
 * now, which the MachineClock delegates read; stepping the game leaves it alone. The room tests go
 * in through Enter or Come, which pass the waiting time and set the clock to the room's beginning,
 * then report the player's state through Look and check the room that comes back. The lobby tests
 * move clock and game together, frame by frame.
 */
using static Torvane.Localization.GameText;

namespace Torvane;

public sealed class SurvivalRoomTests : IDisposable
{
    /// <summary>
    /// xUnit builds the class anew for each test, so no test inherits another's game or its value
    /// of now.
    /// </summary>
    readonly TestGame game = new();

    // A Monday, when rooms have a hundred places.
    DateTime now = new(2026, 12, 28, 12, 0, 0, DateTimeKind.Utc);

    public SurvivalRoomTests()
    {
        // A copy of the start, because now changes later: Elapsed begins at 0 and grows by
        // whatever a test adds. The lambdas read the field itself, so an assignment to now takes
        // effect at once.
        var began = now;
        (MachineClock.UtcNow, MachineClock.Elapsed, MachineClock.Offset) = (() => now, () => (now - began).TotalSeconds, static () => TimeSpan.Zero);
        Web.Server = LocalWorld.Answer;
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// Posts a request and steps the game four frames so that the reply can arrive, then requires
    /// it to be OK. If none has come by then, answer is still null and the check throws. The clock
    /// stands still meanwhile, so time that the server should see pass must be added to now
    /// beforehand.
    /// </summary>
    T Ask<T>(IRequest<T> request) where T : Reply, new()
    {
        T answer = null;
        RequestBehaviour.PostRequest(request, reply => answer = reply);
        game.Step(4);
        Assert.Equal(Reply.OK, answer.status);
        return answer;
    }

    /// <summary>
    /// Moves the clock first and reports the player's wave and death after that, so the room
    /// returned belongs to the new time. With 0 seconds the effect of the report alone can be seen.
    /// </summary>
    PvPSurvivalRoom Look(string room, double seconds, int wave = 1, bool dead = false)
    {
        now = now.AddSeconds(seconds);
        return Ask(new PushDataPvPSurvivalRequest { roomId = room, data = new() { id = "me", name = "Me", wave = wave, dead = dead, dRes = dead ? DeadReason.WASTED : DeadReason.NONE } }).room;
    }

    /// <summary>
    /// Joins a room of a hundred and reports the given wave once a second until the room no longer
    /// waits. A wave of 0 stands for a player whose battle is still loading.
    /// </summary>
    PvPSurvivalRoom Enter(int wave = 1)
    {
        PvPLevelGenerator.Instance.CreateSurvivalLevelData();
        var room = Ask(new JoinPvPSurvivalRequest { id = "me", name = "Me", dataLevel = PvPLevelGenerator.Instance.ToJsonString() }).room;
        Assert.Equal(RoomStatus.WAITING, room.roomStatus);
        while (room.roomStatus == RoomStatus.WAITING)
            room = Look(room.roomId, 1, wave);
        Assert.Equal(100, room.users.Count);
        // The loop goes in whole seconds and need not end exactly at the beginning. From here on,
        // the seconds that a test adds count from beginTime.
        now = ItemManager.ConvertTimestampToUTCtime(room.beginTime);
        return room;
    }

    [Fact]
    public void A_room_of_a_hundred_goes_on_until_one_is_left()
    {
        var room = Enter();
        var fallen = new List<string>();
        var alive = new Dictionary<int, int>();
        // Looks at 5, 10 and so on to 415, then at 421 and 426: the longer step puts a look just
        // after 420 s, when the room must be finished, and the last one shows that it stays so.
        for (var second = 5; second <= 426; second += second == 415 ? 6 : 5)
        {
            room = Look(room.roomId, second == 421 ? 6 : 5, wave: 40);
            var gone = room.users.Where(static user => user.dead).ToArray();
            Assert.Equal(100 - gone.Length, room.alive);
            // Whoever has fallen once must still be dead at every later look.
            Assert.All(fallen, id => Assert.Contains(gone, user => user.id == id));
            // Checks the newly dead only. Fallen still holds the state of the previous look, so a
            // killer must have been alive then, though he may have died since.
            Assert.All(gone.Where(user => !fallen.Contains(user.id) && user.kId != null),
                killer => Assert.Contains(room.users, user => user.id == killer.kId && !fallen.Contains(user.id)));
            fallen.AddRange(gone.Select(static user => user.id).Except(fallen));
            alive[second] = room.alive;
            Assert.Equal(second > 420 ? RoomStatus.FINISHED : RoomStatus.PLAYING, room.roomStatus);
        }
        // How the room should empty, give or take one: after 20 s 85 to 87 are left, after 210 s
        // 20 to 22.
        foreach (var (second, expected) in new[] { (20, 86), (40, 74), (85, 52), (210, 21), (380, 4), (421, 1) })
            Assert.InRange(alive[second], expected - 1, expected + 1);
        Assert.Equal(("me", false), (room.users[0].id, room.users[0].dead));
    }

    /// <summary>Rooms of each day, twice: whom the player meets with his traps, who meets him, what is asked of all, and what is left of it in the next room.</summary>
    [Theory, InlineData(0, 100, 1), InlineData(1, 30, 1), InlineData(5, 100, 4)]
    public void Each_room_has_its_traps_and_gates_and_the_next_one_begins_anew(int day, int size, int side)
    {
        // The player strikes every 4 s, and only the victim of each fifth strike may count as his
        // kill. No trap may reach him before 40 s.
        const int StrikesOut = 5, Every = 4, First = 40;
        game.Run(1); // the time has come
        now = now.AddDays(day);
        for (var match = 0; match < 2; match++)
        {
            var room = Come(side > 1);
            // Checked in the second match too: nobody may come in dead or already beyond wave 1
            // from the room before.
            Assert.Equal((size, size, 0), (room.alive, room.Players.Count, room.Players.Count(static user => user.dead || user.wave > 1)));
            // In a squad room these are the four of team 1. A room for single players yields no
            // squad users, so the player himself is the only one on his side.
            var own = room.Players.OfType<PvPSurvivalSquadUser>().Where(static user => user.tId == 1).Select(static user => user.id).DefaultIfEmpty("me").ToArray();
            Assert.Equal(side, own.Length);
            List<int> sent = [], gates = [];
            List<string> struck = [];
            for (var second = Every; second < 400; second += Every)
            {
                now = now.AddSeconds(Every);
                var (at, trap) = Look(side > 1, room.roomId, wave: 40);
                var living = at.Players.Where(static user => !user.dead).ToDictionary(static user => user.id);
                if (trap != null)
                {
                    sent.Add(second);
                    Assert.True(living.ContainsKey(trap.id) && !own.Contains(trap.id) && Enum.IsDefined((TrapType)trap.trapId), $"{second} s: {trap.id}");
                }
                // Notes a gate only when it changes. An empty list counts as 0, so the time before
                // the first gate leaves no entry.
                if (gates.LastOrDefault() != at.restrictWave)
                    gates.Add(at.restrictWave);
                if (at.restrictWave > 0)
                    Assert.InRange((ItemManager.ConvertTimestampToUTCtime(at.restrictTime) - now).TotalSeconds, 0, 221);
                // Whoever lives must have passed the gate before the current one. With gates 3 and
                // 7 the index is 0, so all need wave 3; with a single gate it is -1, which gives 0
                // and asks nothing.
                Assert.All(living.Values, user => Assert.True(user.wave >= gates.ElementAtOrDefault(gates.Count - 2), $"{second} s: {user.id}"));
                // Comes before the strike, since a room that is over has no victim to offer.
                if (at.roomStatus != RoomStatus.PLAYING)
                    break;
                var victim = Strike(side > 1, room.roomId);
                Assert.True(living.TryGetValue(victim.victimId, out var hit) && !own.Contains(hit.id), $"{second} s: {victim.victimId}");
                // The reply must describe the victim as the room showed him just before: his name,
                // the trap that was sent, and his place counted from 1.
                Assert.Equal((hit.name, TrapType.TrapWallArena, at.Players.ToList().IndexOf(hit) + 1), (victim.victimName, (TrapType)victim.trapId, victim.victimTop));
                // At 20 s this is 20 / 4 = 5, the first strike that can kill; the next is at 40 s.
                if (second / Every % StrikesOut == 0)
                    struck.Add(hit.id);
                // The room was read before this round's strike, so a kill shows at the next look
                // at the earliest.
                foreach (var one in at.Players.Where(static user => user.dead && user.kId == "me"))
                    Assert.Contains(one.id, struck);
            }
            // Not every fifth strike must kill, but more than half must: of 7 such victims at
            // least 4.
            Assert.True(Look(side > 1, room.roomId, 40).Room.Players.Count(static user => user.kId == "me") > struck.Count / 2);
            Assert.Equal([3, 7], gates.Take(2));
            // Traps must come more often in the second half, with 200 s itself counted in neither.
            // A room of thirty is spared this comparison.
            Assert.True(sent[0] >= First && (size == 30 || sent.Count(static second => second > 200) > sent.Count(static second => second < 200)), string.Join(' ', sent));
        }
    }

    /// <summary>
    /// Does for single players and squads what Enter does for the large room, but reports wave 0
    /// while waiting and wave 1 only at beginTime. The room must hand back the very level data that
    /// was sent, since all play the same waves.
    /// </summary>
    SurvivalRoom Come(bool isSquad)
    {
        PvPLevelGenerator.Instance.CreateSurvivalLevelData();
        var waves = PvPLevelGenerator.Instance.ToJsonString();
        SurvivalRoom room = isSquad ? Ask(new QuickJoinPvPSurvivalSquadRequest { id = "me", name = "Me", dataLevel = waves }).room
            : Ask(new JoinPvPSurvivalRequest { id = "me", name = "Me", dataLevel = waves }).room;
        Assert.Equal((RoomStatus.WAITING, waves), (room.roomStatus, room.dataLevel));
        while (room.roomStatus == RoomStatus.WAITING)
        {
            now = now.AddSeconds(1);
            room = Look(isSquad, room.roomId, 0).Room;
        }
        now = ItemManager.ConvertTimestampToUTCtime(room.beginTime);
        return Look(isSquad, room.roomId, 1).Room;
    }

    (SurvivalRoom Room, PvPSurvivalTrap Trap) Look(bool isSquad, string room, int wave)
    {
        if (isSquad)
        {
            var squads = Ask(new PushDataPvPSurvivalSquadRequest { roomId = room, data = new() { id = "me", name = "Me", wave = wave } });
            return (squads.room, squads.trap);
        }
        var reply = Ask(new PushDataPvPSurvivalRequest { roomId = room, data = new() { id = "me", name = "Me", wave = wave } });
        return (reply.room, reply.trap);
    }

    TrapPvPSurvivalResponse Strike(bool isSquad, string room)
    {
        PvPSurvivalTrap trap = new() { id = "me", name = "Me", trapId = (int)TrapType.TrapWallArena };
        return isSquad ? Ask(new TrapPvPSurvivalSquadRequest { roomId = room, trap = trap }) : Ask(new TrapPvPSurvivalRequest { roomId = room, trap = trap });
    }

    [Fact]
    public void All_wait_for_a_battle_that_loads_slowly()
    {
        var room = Enter(wave: 0);
        // Up to now only wave 0 has been reported, so nobody has fallen even after 60 s. This look
        // reports wave 1 and sets the room going: 40 s later about 74 are left, as many as 40 s
        // after an ordinary beginning.
        Assert.Equal(100, Look(room.roomId, 60).alive);
        Assert.InRange(Look(room.roomId, 40).alive, 73, 75);
    }

    [Fact]
    public void Of_equals_who_was_there_first_stands_first()
    {
        var room = Enter();
        room = Look(room.roomId, 100);
        var wave = room.users[5].wave;
        // Those who already have the wave of the sixth. The player gets the same wave while no
        // time passes, so he must come directly behind them.
        var before = room.users.TakeWhile(user => user.wave >= wave).Select(static user => user.id).ToArray();
        room = Look(room.roomId, 0, wave);
        Assert.Equal([.. before, "me"], room.users.Take(before.Length + 1).Select(static user => user.id));
        room = Look(room.roomId, 15, wave);
        var place = room.users.FindIndex(static user => user.id == "me");
        Assert.All(room.users.Take(place), user => Assert.Contains(user.id, before));
        Assert.Equal(wave, room.users[place + 1].wave); // he came later
    }

    [Fact]
    public void Nobody_passes_another_who_has_not_reached_a_new_wave()
    {
        var room = Enter();
        for (var second = 0; second < 400; second += 5)
        {
            var before = room.users;
            room = Look(room.roomId, 5);
            // Those alive whose wave is the same as 5 s ago. Their order among themselves must not
            // have changed; whoever reached a new wave is left out and may overtake.
            string[] same = [.. room.users.Where(user => !user.dead && before.Find(one => one.id == user.id).wave == user.wave).Select(static user => user.id)];
            Assert.Equal(before.Select(static user => user.id).Where(same.Contains), same);
        }
    }

    [Fact]
    public void Who_falls_keeps_the_place_behind_all_who_still_fly()
    {
        var room = Enter();
        room = Look(room.roomId, 200, wave: 9, dead: true);
        var place = room.users.FindIndex(static user => user.id == "me") + 1;
        // With 20 still flying he is the 21st. Those who fall later do so in front of him, so his
        // place no longer changes.
        Assert.Equal(room.alive + 1, place);
        // A later report of wave 30 by a living player must not raise him again: place and wave
        // stay as they were at his death.
        room = Look(room.roomId, 100, wave: 30);
        Assert.Equal((place, 9), (room.users.FindIndex(static user => user.id == "me") + 1, room.users.Find(static user => user.id == "me").wave));
    }

    [Fact]
    public void A_friends_squad_is_entered_by_its_number_while_it_gathers()
    {
        var friend = People.All[7];
        _ = LocalWorld.Now;
        game.Run(1); // the time has come
        now = now.AddDays(5); // squads have the Saturdays
        var number = LocalWorld.OpenSquadOf(friend);
        Assert.Equal(0, LocalWorld.OpenSquadOf(friend)); // once a day
        now = now.AddMinutes(10);
        Ask(new JoinSquadRequest { id = "me", name = "Me", squadId = number });
        now = now.AddSeconds(10);
        var squad = Ask(new PushDataPvPSurvivalSquadRequest { data = new() { id = "me" } }).squad;
        Assert.Equal((friend.Id, true), (squad[1].id, squad[1].tLd));
        JoinSquadResponse late = null;
        now = now.AddMinutes(10);
        // Posted without Ask, because Ask would fail on the refusal that is expected here.
        RequestBehaviour.PostRequest(new JoinSquadRequest { id = "me", name = "Me", squadId = number + 1 }, reply => late = reply);
        game.Step(4);
        Assert.NotEqual(Reply.OK, late.status);
    }

    [Fact]
    public void All_who_have_gathered_go_into_the_room_together()
    {
        Ask(new CreateSquadRequest { id = "me", name = "Me" });
        now = now.AddMinutes(1);
        var gathered = Ask(new PushDataPvPSurvivalSquadRequest { data = new() { id = "me" } }).squad;
        PvPLevelGenerator.Instance.CreateSurvivalLevelData();
        var entered = Ask(new SquadJoinPvPSurvivalSquadRequest { id = "me", dataLevel = PvPLevelGenerator.Instance.ToJsonString() }).squad;
        Assert.Equal(4, gathered.Count);
        // Compares who they are, not in what order: the four who gathered must be the four who
        // enter.
        Assert.Equal(gathered.Select(static mate => mate.id).Order(), entered.Select(static mate => mate.id).Order());
    }

    /// <summary>Of one, of two or more, and of a friend.</summary>
    [Fact]
    public void Who_leads_a_squad_starts_it_once_he_is_not_alone()
    {
        Wait(1);
        now = now.AddDays(5); // a Saturday
        var number = LocalWorld.OpenSquadOf(People.All[7]);
        SurvivalHomeManager.SendCreateSquad();
        Wait(2);
        Assert.Equal(("1/4", true, false), Lobby());
        // Alone the leader sees the button, but it only opens a message. It starts the match once
        // a second member has come.
        LoobySurvivalSquad.instance.btnStart.Click();
        Assert.Equal(Text("msg_squad_too_small"), DialogConfirm.Instance.textContent.Text);
        game.PressBack();
        Wait(6);
        Assert.Equal(("2/4", true, false), Lobby());
        LoobySurvivalSquad.instance.btnStart.Click();
        Wait(3);
        Assert.Equal("SurvivalSquadRoom", Scenes.Current);
        // In a friend's squad he is a mere member: the start button is hidden and the text that
        // tells him to wait is shown.
        SurvivalHomeManager.SendJoinSquad(number);
        Wait(8);
        Assert.Equal(("2/4", false, true), Lobby());

        // Moves clock and game by the same 1/60 s. Stepping the game alone would leave the
        // server's time standing, and nobody would join.
        void Wait(double seconds)
        {
            for (var frame = 0; frame < seconds * 60; frame++)
            {
                now = now.AddSeconds(1 / 60d);
                game.Step();
            }
        }

        // The pattern always matches and only gives the instance a name within the expression, so
        // the lobby must be open when this is called.
        static (string Members, bool MayStart, bool Waits) Lobby() => LoobySurvivalSquad.instance is var lobby
            ? (lobby.txtCountMemberInSquad.Text, lobby.btnStart.Host.Active, lobby.txtWait.Host.Active) : default;
    }

    [Fact]
    public void A_full_squad_starts_by_itself_once_and_looks_on_when_that_fails()
    {
        var asked = new List<ClanRequestType>();
        Web.Server = request =>
        {
            // Reads the body as a LeaveSquadRequest merely to get at its type. A body that cannot
            // be read so is not noted.
            if (request.Body is { } body && Wire.Read(typeof(LeaveSquadRequest), body, out _) is LeaveSquadRequest { type: var type })
                asked.Add(type);
            // Fails the start of the match, and whatever follows it until a request of another
            // type has been noted.
            return asked.LastOrDefault() == ClanRequestType.SQUAD_JOIN_SURVIVAL_SQUAD ? new(500, "") : LocalWorld.Answer(request);
        };
        SurvivalHomeManager.SendCreateSquad();
        for (var frame = 0; frame < 45 * 60; frame++)
        {
            now = now.AddSeconds(1 / 60d);
            game.Step();
        }
        Assert.Equal(4, GameContext.Instance.survivalSquadData.squad.Count);
        // Exactly one such entry among any others: the failed start is not tried again, and the
        // last request shows that the lobby goes on asking for news.
        Assert.Single(asked, ClanRequestType.SQUAD_JOIN_SURVIVAL_SQUAD);
        Assert.Equal(ClanRequestType.PUSH_DATA_SURVIVAL_SQUAD, asked[^1]);
    }

    [Theory]
    [InlineData(PvPSurvivalType.Survival100, 1, 100), InlineData(PvPSurvivalType.Survival100, 2, 50), InlineData(PvPSurvivalType.Survival100, 20, 20), InlineData(PvPSurvivalType.Survival100, 90, 2)]
    [InlineData(PvPSurvivalType.Survival30, 3, 50), InlineData(PvPSurvivalType.Survival30, 10, 20), InlineData(PvPSurvivalType.Survival30, 30, 2)]
    public void A_place_is_worth_points(PvPSurvivalType type, int rank, int points)
    {
        // CalRankPoint is given the rank alone, so the size of the room has to be set here first.
        // The third of thirty earns 50, like the second of a hundred.
        GAMESTATE.survivalSetting.type = type;
        Assert.Equal(points, SurvivalPVPPointCalculator.CalRankPoint(rank));
    }

    [Fact]
    public void Two_first_places_in_one_day_win_the_masters_their_prize_on_any_day()
    {
        _ = Calendar.Instance;
        GAMESTATE.survivalSetting = new() { type = PvPSurvivalType.Survival100, isMasterLeague = true };
        for (var day = 0; day < 2; day++, now = now.AddDays(1))
        {
            game.Run(1);
            ItemManager.SetTop1Master(1);
            UISurvivalPlayCost.Instance.ClickRewarTop1Master();
            // The first win of a day earns nothing yet, the second does. On the second day this
            // also shows that the count has begun anew.
            Assert.Equal(0, ItemManager.GetClaimTop1Master());
            ItemManager.SetTop1Master(1);
            UISurvivalPlayCost.Instance.ClickRewarTop1Master();
            Assert.Equal(1, ItemManager.GetClaimTop1Master());
        }
    }

    [Fact]
    public void The_days_first_matches_are_free_and_each_further_one_is_dearer()
    {
        _ = new SurvivalJoinCost();
        game.Run(1); // the time has come
        var prices = new List<(int, int)>();
        for (var match = 0; match < 7; match++)
        {
            var cost = new SurvivalJoinCost();
            prices.Add((cost.GetBetAmount(), cost.GetSecondChoiseBet()));
            SurvivalJoinCost.IncreaseMatchCount();
        }
        Assert.Equal([(0, 0), (0, 0), (0, 0), (1, 0), (2, 4000), (3, 8000), (4, 0)], prices);
        DecodeData.Set("VipDC", 5);
        // Read after the VIP value is set and before the day changes, to be compared with what the
        // new day really gives.
        var promised = SurvivalJoinCost.FreeTomorrow;
        // It is 23:30 in UTC, still the old day. Only the 3600 s of difference bring the new one,
        // so the free matches must follow the shifted time.
        now = now.Date.AddDays(1).AddMinutes(-30);
        TimeFromToGoogle.utcDif = 3600; // summer time: it is half past midnight
        game.Step(2);
        var next = new SurvivalJoinCost();
        Assert.Equal((0, promised), (next.GetBetAmount(), next.Free));
    }
}
