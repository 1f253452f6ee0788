namespace Torvane;

// Rooms of survival. Who is in one, when each falls and how fast he flies is drawn with the room; a look at it only reads this table at that moment.
static partial class LocalWorld
{
    const int SquadSize = 4, CountToStart = 10, TrapPause = 40, TrapChance = 40, StrikesOut = 5;

    /// <summary>Weapons grow slowly here: a wave takes longer than in a duel.</summary>
    const double WaveSeconds = 19, BossSeconds = 60;

    const double LastFall = 420, Storm = 330, Hurry = 0.95;

    /// <summary>How many of 30 are left after so many seconds.</summary>
    static readonly Curve left30 = new()
    {
        { 0, 30 }, { 14, 27 }, { 42, 22 }, { 84, 16 }, { 126, 12 }, { 168, 9 }, { 210, 7 }, { 252, 5 }, { 294, 4 }, { 336, 3 }, { 378, 2 }, { 420, 1 },
    };

    /// <summary>
    /// The wave that everybody must have reached, and by when. A pilot of some skill wins every third match. Traps, which come
    /// ever faster until the last minute, put out most of the others; the last gate asks for the second boss.
    /// </summary>
    static readonly (int Wave, int Second)[] gates = [(3, 80), (7, 300), (10, 360), (13, 410)];

    /// <summary>The player's room, and what he has done in it.</summary>
    sealed class Survival
    {
        public int number, traps, wave = 1;
        public PvPSurvivalType type;
        public DateTime begin;
        public string id, name, level, killerId, killer;
        public int avatar;
        public string country;
        public double reached;     // when he came to his wave
        public double fell = -1, nextTrap;
        public DeadReason reason;
        public bool isFlying;
        public Dictionary<int, double> struck = [];     // whom the player's traps have put out, and when
        public List<string> mates = [];

        public string Id => $"survival {number}";

        public int Size => type == PvPSurvivalType.Survival30 ? 30 : 100;
    }

    /// <summary>Somebody else in the room.</summary>
    /// <param name="Falls">Seconds after the start.</param>
    /// <param name="Killer">The seat of the one whose trap it was, or -1.</param>
    sealed record SurvivalSeat(Person Person, double Comes, double Falls, double Pace, int Squad, int Killer);

    static (string Room, SurvivalSeat[] Seats) survivalTable;

    [Answers(ZelRequestType.PVP_SURVIVAL_TRAFFIC)]
    static PvPSurvivalTrafficResponse SurvivalTraffic(PvPSurvivalTrafficRequest request) => new() { rangeId = 1 + Math.Clamp(request.point / 500, 0, 4) };

    [Answers(ZelRequestType.READ_PVP_SURVIVAL_INFO)]
    static ReadPvPSurvivalInfoResponse SurvivalInfo(ReadPvPSurvivalInfoRequest request) => new() { enable = true, ontime = true };

    [Answers(ClanRequestType.JOIN_PVP_SURVIVAL)]
    static JoinPvPSurvivalResponse JoinSurvival(JoinPvPSurvivalRequest request)
    {
        var mine = OpenSurvival(ReadSetting(new()).pvpS.ontime ? PvPSurvivalType.Survival100 : PvPSurvivalType.Survival30,
            request.id, request.name, request.dataLevel);
        return Enter(new JoinPvPSurvivalResponse { room = Fill(new PvPSurvivalRoom { users = Rows<PvPSurvivalUser>(mine) }, mine) }, mine);
    }

    [Answers(ClanRequestType.PUSH_DATA_PVP_SURVIVAL)]
    static PushDataPvPSurvivalResponse LookAtSurvival(PushDataPvPSurvivalRequest request)
    {
        var mine = Keep<Survival>();
        if (request.roomId != mine.Id)
            return new() { status = 404 };
        Report(mine, request.data);
        return new() { trap = NextTrap(mine), room = Fill(new PvPSurvivalRoom { users = Rows<PvPSurvivalUser>(mine) }, mine) };
    }

    [Answers(ClanRequestType.TRAP_PVP_SURVIVAL)]
    static TrapPvPSurvivalResponse SetSurvivalTrap(TrapPvPSurvivalRequest request) => Strike<TrapPvPSurvivalResponse>(request.trap, request.roomId);

    [Answers(ClanRequestType.LEAVE_PVP_SURVIVAL)]
    static LeavePvPSurvivalResponse LeaveSurvival(LeavePvPSurvivalRequest request) => new();

    static Survival OpenSurvival(PvPSurvivalType type, string id, string name, string level)
    {
        var mine = Keep<Survival>();
        (mine.number, mine.type, mine.id, mine.name, mine.level) = (mine.number + 1, type, id, name, level);
        (mine.wave, mine.reached, mine.fell, mine.reason, mine.killerId, mine.killer, mine.traps, mine.isFlying) = (1, 0, -1, 0, null, null, 0, false);
        mine.nextTrap = TrapChance + Rand.Range(0, TrapPause);
        mine.struck.Clear();
        mine.avatar = Game.Player.Avatar;
        // The last one to come fills the room.
        mine.begin = Now.AddSeconds(Seats(mine).Max(static seat => seat.Comes) + CountToStart);
        return mine;
    }

    static T Enter<T>(T entry, Survival mine) where T : SurvivalEntry
    {
        (entry.maxUser, entry.minUser, entry.time, entry.estBeginTime) = (mine.Size, 2, Stamp(Now), Stamp(mine.begin));
        return entry;
    }

    static SurvivalSeat[] Seats(Survival mine)
    {
        if (survivalTable.Room != mine.Id)
            survivalTable = (mine.Id, DrawSurvival(mine));
        return survivalTable.Seats;
    }

    /// <summary>The better somebody is, the later he falls, as a rule. The player's mates are among the last third.</summary>
    static SurvivalSeat[] DrawSurvival(Survival mine)
    {
        const double Filling = 10;
        var (matter, others) = (mine.Id, mine.Size - 1);
        var people = People.All.OrderBy(person => mine.mates.Contains(person.Id) ? -1 : person.Luck(matter)).Take(others).ToArray();
        var isSquads = mine.type == PvPSurvivalType.SurvivalSquad;
        var mates = isSquads ? people[..(SquadSize - 1)] : [];
        var order = people.OrderBy(person => mates.Contains(person)
            ? 0.95f + 0.5f * person.Luck(matter + " fall")
            : person.Luck(matter + " fall") + 0.5f * person.Talent).ToList();
        return [.. people.Select((person, seat) =>
        {
            var place = order.IndexOf(person);
            var isStruck = place < others - 1 && person.Luck(matter + " struck") < 0.4f;
            var killer = isStruck ? Array.IndexOf(people, order[place + 1 + (int)(person.Luck(matter + " by") * (others - place - 1))]) : -1;
            if (isSquads && (killer + 1) / SquadSize == (seat + 1) / SquadSize)
                killer = -1; // nobody harms his own squad
            var comes = Math.Max(0, person.Luck(matter + " comes") * 1.3 - 0.3) * Filling;
            return new SurvivalSeat(person, seat < mates.Length ? 0 : comes,
                FallOf(place + 1, others), 0.75 + 0.5 * (1 - person.Talent), (seat + 1) / SquadSize + 1, killer);
        })];
    }

    /// <summary>When so many of all others have fallen.</summary>
    static double FallOf(int fallen, int others)
    {
        var left = 1 + (others - fallen) * 29f / others;
        var (from, to) = (0d, LastFall);
        while (to - from > 0.01)
            if ((from + to) / 2 is var middle && left30.At((float)middle) > left)
                from = middle;
            else
                to = middle;
        return to;
    }

    /// <summary>What the player says of himself. He falls once. All wait until his battle, which has waves, has loaded.</summary>
    static void Report(Survival mine, PvPSurvivalUser data)
    {
        if (data == null || mine.fell >= 0)
            return;
        if (!mine.isFlying && data.wave > 0)
        {
            mine.isFlying = true;
            mine.begin = new[] { mine.begin, Now }.Max();
        }
        if (data.wave > mine.wave)
            (mine.wave, mine.reached) = (data.wave, Seconds(mine));
        if (data.dead)
            (mine.fell, mine.reason, mine.killerId, mine.killer) = (Math.Max(0, Seconds(mine)), data.dRes, data.kId, data.kN);
    }

    static double Seconds(Survival mine) => (Now - mine.begin).TotalSeconds;

    /// <summary>A player who has fallen need not look on for minutes: without him his mates do not last long.</summary>
    static double FallOf(Survival mine, int seat)
    {
        const double Alone = 20, Longer = 50;
        var (person, _, falls, _, squad, _) = Seats(mine)[seat];
        if (mine.type == PvPSurvivalType.SurvivalSquad && squad == 1 && mine.fell >= 0 && falls > mine.fell)
            falls = Math.Min(falls, mine.fell + Alone + Longer * person.Luck(mine.Id + " alone"));
        return Math.Min(falls, mine.struck.GetValueOrDefault(seat, double.MaxValue));
    }

    /// <summary>Everybody who is there, the best first: who lives by his wave, of equals the first one there; the others by how long they have lived.</summary>
    static List<T> Rows<T>(Survival mine) where T : PvPSurvivalUser, new()
    {
        var (seats, now) = (Seats(mine), Seconds(mine));
        var rows = new List<(T User, double At)>(mine.Size)
        {
            (Told(new T
            {
                id = mine.id, name = mine.name, wave = mine.wave, avaOff = mine.avatar,
                dead = mine.fell >= 0, dRes = mine.reason, kId = mine.killerId, kN = mine.killer,
            },
                mine.avatar, mine.country, 1, true),
                mine.fell >= 0 ? mine.fell : mine.reached),
        };
        var opened = seats.Max(static seat => seat.Comes) + CountToStart;
        for (var i = 0; i < seats.Length; i++)
        {
            var seat = seats[i];
            if (seat.Comes > now + opened)
                continue;
            var fell = FallOf(mine, i);
            var isDead = fell <= now;
            var (wave, reached) = WaveAt(Math.Min(now, fell), seat.Pace);
            var (killerId, killer) = !isDead ? (null, null) : mine.struck.ContainsKey(i) ? (mine.id, mine.name)
                : seat.Killer >= 0 ? (seats[seat.Killer].Person.Id, seats[seat.Killer].Person.Name) : (null, (string)null);
            rows.Add((Told(new T
            {
                id = seat.Person.Id, name = seat.Person.Name, avaOff = seat.Person.Avatar, wave = wave, dead = isDead,
                dRes = !isDead ? DeadReason.NONE : killer != null ? DeadReason.KILLED_BY_OTHERS : DeadReason.WASTED, kId = killerId, kN = killer,
            }, seat.Person.Avatar, seat.Person.Country, seat.Squad, (i + 1) % SquadSize == 0), isDead ? fell : reached));
        }
        return [.. rows.OrderBy(static row => row.User.dead).ThenByDescending(static row => row.User.dead ? row.At : row.User.wave)
            .ThenBy(static row => row.At).Select(static row => row.User)];
    }

    static T Told<T>(T user, int avatar, string country, int squad, bool leads)
    {
        if (user is PvPSurvivalSquadUser mate)
            (mate.ava, mate.cc, mate.tId, mate.tLd) = (avatar, country, squad, leads);
        return user;
    }

    /// <summary>His wave, and since when he is there. Whoever still lives has passed all gates.</summary>
    static (int Wave, double Reached) WaveAt(double seconds, double pace)
    {
        var (wave, reached) = (1, 0d);
        while (reached + (wave % Game.WavesToBoss == 0 ? BossSeconds : WaveSeconds) * pace is var next && next < seconds)
            (wave, reached) = (wave + 1, next);
        var gate = gates.LastOrDefault(gate => gate.Second <= seconds);
        return gate.Wave > wave || gate.Wave == wave && gate.Second < reached ? gate : (wave, reached);
    }

    static T Fill<T>(T room, Survival mine) where T : SurvivalRoom
    {
        var now = Seconds(mine);
        var living = room.Players.Where(static user => !user.dead).ToArray();
        var sides = living.Select(static user => user is PvPSurvivalSquadUser mate ? $"{mate.tId}" : user.id).Distinct().Count();
        (room.roomId, room.dataLevel, room.alive) = (mine.Id, mine.level, living.Length);
        room.roomStatus = mine.isFlying && now > 0 && sides <= 1 ? RoomStatus.FINISHED : now < -CountToStart ? RoomStatus.WAITING : RoomStatus.PLAYING;
        room.beginTime = room.roomStatus == RoomStatus.WAITING ? 0 : Stamp(mine.begin);
        var gate = now < 0 ? (Wave: 1, Second: 0) : gates.FirstOrDefault(gate => gate.Second > now);
        (room.restrictWave, room.restrictTime) = (gate.Wave, gate.Wave == 0 ? 0 : Stamp(mine.begin.AddSeconds(gate.Second)));
        return room;
    }

    /// <summary>Now and then somebody who still flies sends the player a trap; the fewer there are, the more of them are for him.</summary>
    static PvPSurvivalTrap NextTrap(Survival mine)
    {
        var now = Seconds(mine);
        if (mine.fell >= 0 || now < mine.nextTrap)
            return null;
        mine.nextTrap = now + (TrapPause + Rand.Range(0, TrapChance)) * (1 - Hurry * Math.Min(1, now / Storm));
        return PickLiving(mine) is >= 0 and var sender
            ? new() { id = Seats(mine)[sender].Person.Id, name = Seats(mine)[sender].Person.Name, trapId = Rand.Range(1, (int)TrapType.TrapBlackHole + 1) } : null;
    }

    /// <summary>The player's trap meets anybody who lives. One in five falls by it.</summary>
    static T Strike<T>(PvPSurvivalTrap trap, string room) where T : TrapPvPSurvivalResponse, new()
    {
        var mine = Keep<Survival>();
        if (room != mine.Id || trap == null || mine.fell >= 0 || PickLiving(mine) is not (>= 0 and var victim))
            return new() { victimName = "" };
        var person = Seats(mine)[victim].Person;
        var place = Rows<PvPSurvivalUser>(mine).FindIndex(user => user.id == person.Id) + 1;
        if (++mine.traps % StrikesOut == 0)
            mine.struck[victim] = Math.Max(0, Seconds(mine)) + 2;
        return new() { victimId = person.Id, victimName = person.Name, victimTop = place, trapId = trap.trapId };
    }

    /// <summary>A seat of another squad than the player's; -1 when nobody is left.</summary>
    static int PickLiving(Survival mine)
    {
        var now = Seconds(mine);
        var living = Enumerable.Range(0, mine.Size - 1)
            .Where(seat => FallOf(mine, seat) > now && (mine.type != PvPSurvivalType.SurvivalSquad || Seats(mine)[seat].Squad != 1)).ToArray();
        return living.Length == 0 ? -1 : living[Rand.Range(0, living.Length)];
    }
}
