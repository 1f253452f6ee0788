/*
 * Gathers a squad around the player and takes it into a survival room. CreateSquad and JoinSquad
 * both go through Gather, which writes the Squad record and picks the mates at once; Members then
 * lets them appear one after another as time passes. A squad the player leads enters through
 * EnterAsSquad, while one led by somebody else enters when LookAtSquad finds it full. From then on
 * the Survival record holds the match, and LookAtSquad answers by its room id.
 */
namespace Torvane;

// Squads of four in the rooms of survival. Whoever opens one is joined by people who are here.
static partial class LocalWorld
{
    const int FirstMate = 3, EachMate = 6;

    /// <summary>The squad that gathers around the player.</summary>
    sealed class Squad
    {
        public int number;
        public DateTime opened;
        /// <summary>
        /// Null while the player is in no squad. Leaving clears only this, so the last number can
        /// still be joined again.
        /// </summary>
        public PvPSurvivalSquadUser me;
        public List<string> mates = [];
        public bool isLed;                     // by somebody else

        /// <summary>The last friend who gathered one, its number and when.</summary>
        public string caller;
        public int called;
        public DateTime calledAt;
    }

    /// <summary>
    /// On the day of the squads a friend gathers one, which has a place for the player for a quarter of an hour. Gives its number; 0 where there is none today.
    /// </summary>
    public static int OpenSquadOf(Person leader)
    {
        var squad = Keep<Squad>();
        // Uses the same opening times that the game is told. They are checked first, so IsDue is
        // not reached on other days.
        if (!ReadSetting(new()).squad.ontime || !IsDue(ref squad.calledAt, days: 1))
            return 0;
        (squad.caller, squad.called, squad.calledAt) = (leader.Id, Rand.Looks.Range(100_000, 1_000_000), Now);
        return squad.called;
    }

    [Answers(ClanRequestType.CREATE_SQUAD)]
    static CreateSquadResponse CreateSquad(CreateSquadRequest request)
    {
        var squad = Gather(Rand.Range(100_000, 1_000_000),
            new() { id = request.id, name = request.name, ava = request.ava, cc = request.cc, tLd = true }, isLed: false);
        return new() { squadId = squad.number, squad = Members(squad) };
    }

    /// <summary>Only a squad that was opened can be joined: a friend's, or the last one of the player.</summary>
    [Answers(ClanRequestType.JOIN_SQUAD)]
    static JoinSquadResponse JoinSquad(JoinSquadRequest request)
    {
        const int Minutes = 15;
        var known = Keep<Squad>();
        // A fresh record has 0 for both numbers, so 0 is refused first. A friend's squad called at
        // 12:00 can be joined until 12:15; once joined, its number is also known.number, and the
        // limit no longer applies to it.
        if (request.squadId == 0 || request.squadId != known.number && (request.squadId != known.called || Now > known.calledAt.AddMinutes(Minutes)))
            return new() { status = 404 };
        return new()
        {
            squad = Members(Gather(request.squadId, new() { id = request.id, name = request.name, ava = request.ava, cc = request.cc }, isLed: true)),
        };
    }

    [Answers(ClanRequestType.LEAVE_SQUAD)]
    static LeaveSquadResponse LeaveSquad(LeaveSquadRequest request)
    {
        Keep<Squad>().me = null;
        return new();
    }

    /// <summary>
    /// Skip(1) leaves out the player, whom Members puts first. Mates who have not come yet are not
    /// taken along.
    /// </summary>
    [Answers(ClanRequestType.SQUAD_JOIN_SURVIVAL_SQUAD)]
    static JoinPvPSurvivalSquadResponse EnterAsSquad(SquadJoinPvPSurvivalSquadRequest request) => Keep<Squad>() is { me: { } me } squad
        ? OpenForSquad(me, Members(squad).Skip(1).Select(static mate => mate.id), request.dataLevel) : new() { status = 404 };

    [Answers(ClanRequestType.QUICK_JOIN_SURVIVAL_SQUAD)]
    static JoinPvPSurvivalSquadResponse QuickJoinSquad(QuickJoinPvPSurvivalSquadRequest request) =>
        OpenForSquad(new() { id = request.id, name = request.name, ava = request.ava, cc = request.cc }, [], request.dataLevel);

    [Answers(ClanRequestType.PUSH_DATA_SURVIVAL_SQUAD)]
    static PushDataPvPSurvivalSquadResponse LookAtSquad(PushDataPvPSurvivalSquadRequest request)
    {
        if (string.IsNullOrEmpty(request.roomId))
        {
            var squad = Keep<Squad>();
            if (squad.me == null)
                return new() { status = 404 };
            var members = Members(squad);
            // A squad the player leads goes on waiting for EnterAsSquad, however full it is.
            if (!squad.isLed || members.Count < SquadSize)
                return new() { squad = members };
            var entry = OpenForSquad(squad.me, members.Skip(1).Select(static mate => mate.id), Game.DrawWaves());
            return new() { room = entry.room, squad = entry.squad };
        }
        var mine = Keep<Survival>();
        if (request.roomId != mine.Id)
            return new() { status = 404 };
        // Comes before the room is filled, so that the answer is built from the record as it
        // stands after the report.
        Report(mine, request.data);
        var room = Fill(new PvPSurvivalSquadRoom { users = Rows<PvPSurvivalSquadUser>(mine) }, mine);
        return new() { trap = NextTrap(mine), room = room, squad = Own(room) };
    }

    [Answers(ClanRequestType.TRAP_SURVIVAL_SQUAD)]
    static TrapPvPSurvivalSquadResponse SetSquadTrap(TrapPvPSurvivalSquadRequest request) => Strike<TrapPvPSurvivalSquadResponse>(request.trap, request.roomId);

    [Answers(ClanRequestType.LEAVE_SURVIVAL_SQUAD)]
    static LeavePvPSurvivalSquadResponse LeaveSquadRoom(LeavePvPSurvivalSquadRequest request) => new();

    static JoinPvPSurvivalSquadResponse OpenForSquad(PvPSurvivalSquadUser me, IEnumerable<string> mates, string level)
    {
        // The mates go into the record first, as OpenSurvival is not handed them; avatar and
        // country are set on the record it returns.
        Keep<Survival>().mates = [.. mates];
        var mine = OpenSurvival(PvPSurvivalType.SurvivalSquad, me.id, me.name, level);
        (mine.avatar, mine.country) = (me.ava, me.cc);
        var room = Fill(new PvPSurvivalSquadRoom { users = Rows<PvPSurvivalSquadUser>(mine) }, mine);
        return Enter(new JoinPvPSurvivalSquadResponse { room = room, squad = Own(room) }, mine);
    }

    static List<PvPSurvivalSquadUser> Own(PvPSurvivalSquadRoom room) => [.. room.users.Where(static user => user.tId == 1)];

    static Squad Gather(int number, PvPSurvivalSquadUser me, bool isLed)
    {
        var squad = Keep<Squad>();
        (squad.number, squad.opened, squad.me, squad.isLed) = (number, Now, me, isLed);
        // The friend who called is taken even if he is not here, and -1 sorts him to the front,
        // where Members marks him as leader. The rest are ordered by a draw that depends on the
        // squad's number.
        squad.mates = [.. People.All.Where(person => person.IsHere(Now) || number == squad.called && person.Id == squad.caller)
            .OrderBy(person => number == squad.called && person.Id == squad.caller ? -1 : person.Luck($"squad {number}")).Take(SquadSize - 1)
            .Select(static person => person.Id)];
        return squad;
    }

    /// <summary>Who has come by now.</summary>
    static List<PvPSurvivalSquadUser> Members(Squad squad)
    {
        // The first mate comes after 3 seconds, the second after 9, the third after 15: at 9
        // seconds, (9 - 3) / 6 + 1 gives 2. Just after opening the result is 0.5, which the cast
        // cuts to 0, so the player is alone.
        var came = (int)(((Now - squad.opened).TotalSeconds - FirstMate) / EachMate + 1);
        return
        [
            squad.me,
            .. squad.mates.Take(Math.Max(0, came)).Select(People.Find).Select((person, i) => new PvPSurvivalSquadUser
            {
                id = person.Id, name = person.Name, ava = person.Avatar, cc = person.Country, tLd = squad.isLed && i == 0,
            }),
        ];
    }
}
