namespace Torvane;

// Who comes into which room, and when.
public sealed partial class RoomBot
{
    const int FirstComes = 3, LastComes = 6, FriendComes = 12, LastFriendComes = 30;

    static readonly List<RoomBot> here = [];

    /// <summary>When the next one enters each room that waits.</summary>
    static readonly Dictionary<string, double> visits = [];

    /// <summary>The friend who is on his way into each room that its name leads to.</summary>
    static readonly Dictionary<string, Person> invited = [];

    /// <summary>A friend comes into the room of this name as soon as the player is in it. Until then nobody else does.</summary>
    internal static void Invite(string room, Person friend) => invited[room] = friend;

    /// <summary>Sends rivals to rooms that wait, and lets those go on who play.</summary>
    public static void StepAll(Rooms rooms)
    {
        foreach (var bot in here.ToArray())
            bot.Step();
        here.RemoveAll(static bot => bot.IsGone);
        var now = Time.Real;
        var waiting = rooms.Waiting.Where(room => (room.IsListed || invited.ContainsKey(room.Name) || HasCode(room)) && room.Players.Any(static player => !IsBot(player.Id) && !player.IsAway)).ToArray();
        foreach (var room in waiting)
        {
            if (!visits.TryGetValue(room.Name, out var due))
                visits[room.Name] = now
                    + (HasCode(room) && !invited.ContainsKey(room.Name) ? Rand.Range((float)FriendComes, LastFriendComes) : Rand.Range((float)FirstComes, LastComes));
            else if (now >= due && Send(rooms, room))
                visits[room.Name] = now + Rand.Range(1f, 3);
        }
        foreach (var name in visits.Keys.Where(name => !Array.Exists(waiting, room => room.Name == name)).ToArray())
            visits.Remove(name);
    }

    /// <summary>It is found by its code alone.</summary>
    static bool HasCode(Room room) => !room.IsListed && int.TryParse(room.Name, out _);

    /// <summary>Whoever the player would tell a code: a friend who is here, or else somebody whom he has met of late.</summary>
    static Person Friend(Room room)
    {
        var (follows, followers) = LocalWorld.FriendsNow();
        return follows.Concat(followers).Concat(LocalWorld.Keep<MetRivals>().ids.AsEnumerable().Reverse().Select(People.Find))
            .FirstOrDefault(person => person != null && room.Players.All(player => player.Id != person.Id) && !here.Exists(bot => bot.person == person));
    }

    /// <summary>Who meets in the arena has come about as far: from two wins less to three more.</summary>
    internal static int WinsNear(int wins, float luck)
    {
        var (least, end) = (Math.Max(wins - 2, 0), Math.Min(wins + 4, PVPArenaControler.MAX_TOTAL_WIN));
        return least + (int)((end - least) * luck);
    }

    /// <summary>What he publishes. People grow with the date, and the player by playing, so his figures are held near the player's.</summary>
    static PvPPlayerData Describe(Person person, PvPPlayerData player)
    {
        const int FewestShips = 3, LastLeague = 15, LeaguesAnEvolving = 5, BombsFrom = 3, ShieldsFrom = 6;
        const float LeastOfHis = 0.8f, MostOfHis = 1.25f;
        var now = LocalWorld.Now;
        var (own, his) = (PVPPointCalculator.GetLevelPvP(player.pvpPoint), PVPPointCalculator.GetLevelPvP(person.PvPPoints(now)));
        var league = Math.Clamp(his, Math.Max(0, own - 1), Math.Min(LastLeague, own + 1));
        var points = PVPPointCalculator.PointDatas;
        var most = league == LastLeague ? points[league] * 5 / 4 : points[league + 1] - 1;
        return new()
        {
            id = person.Id, name = person.Name, countryCode = person.Country, avaOff = person.Avatar,
            clanName = person.Clan, clanAvatar = People.EmblemOf(person.Clan), vip = person.Vip,
            cp = (int)Math.Clamp(person.Power(now), player.cp * LeastOfHis, player.cp * MostOfHis),
            userLv = (int)Math.Clamp(person.ProfileLevel(now), player.userLv * LeastOfHis, player.userLv * MostOfHis),
            pvpPoint = league == his ? person.PvPPoints(now) : points[league] + (int)((most - points[league]) * person.Luck("points")),
            winPercent = (int)person.WinRate,
            winPoint = player.winPoint, startLevelBullet = player.startLevelBullet, life = player.life,
            unlockedShips = [.. Enumerable.Repeat(1, Math.Max(FewestShips, person.Ship))],
            ownedShip = person.Ship, shipSkill = PlainLook(person), shipSkinLevel = 1 + league,
            pilot = person.Pilot(person.Level(now)), bBomb = league < BombsFrom ? -1 : Brings(person, PvPBooster.Bomb),
            bShield = league < ShieldsFrom ? -1 : Brings(person, PvPBooster.Shield), bSupport = IsTeams ? Brings(person, PvPBooster.Support) : -1,
            evolveLevel = league / LeaguesAnEvolving, evolveMaxShipLevel = league / LeaguesAnEvolving, droneEvolveLevel = league / LeaguesAnEvolving / 2,
            arenaWin = player.arenaWin < 0 ? -1 : WinsNear(player.arenaWin, person.Luck("arena")),
            arenaRemainHeart = player.arenaWin < 0 ? -1 : 1 + (int)(3 * person.Luck("hearts")),
            pvpShip1SkillDelay = 30, isRedTeam = !player.isRedTeam, lastHonor = Math.Max(0, league - 9),
        };
    }

    static bool Send(Rooms rooms, Room room)
    {
        var host = room.Players.First(static player => !IsBot(player.Id));
        if (PvPPlayerData.Parse(host.Get<Dictionary<string, object>>(PvPConst.KEY_PLAYER_DATA)) is not { } player)
            return false;
        Person person;
        if (invited.Remove(room.Name, out var expected))
            person = expected; // if he goes, others may come
        else if (HasCode(room) && Friend(room) is { } friend)
            person = friend;
        else if (HasCode(room) && room.Players.Count() == 1)
            return false; // nobody knows the code; whoever does, may tell it to others
        else
        {
            var filter = room.Properties.GetValueOrDefault(PvPConst.KEY_ROOM_FILTER + room.MaxPlayers) is int number ? number : 0;
            person = Rivals.For(filter, player.cp, [.. room.Players.Select(static one => one.Id), .. here.Select(static bot => bot.person.Id)]);
        }
        var bot = new RoomBot(rooms.Connect, static () => Time.Real, person, player);
        bot.hasStake = PvPGameFlowHandler.hasInstance && PvPGameFlowHandler.Instance.Config is { bet: > 0 };
        bot.Record.isRedTeam = room.Players.Count(static one => PvPPlayerData.Parse(one.Get<Dictionary<string, object>>(PvPConst.KEY_PLAYER_DATA)) is { isRedTeam: true }) < 2;
        bot.Join(room.Name);
        here.Add(bot);
        return true;
    }
}
