namespace Torvane;

/// <summary>Whom the player meets in live matches: the same people as on every board, of his own size, and as good as makes a match worth flying.</summary>
static class Rivals
{
    const int FewestShips = 3, LastLeague = 15;
    const float LeastOfHis = 0.8f, MostOfHis = 1.25f;

    /// <summary>The number of whoever is nearest in power in the player's region, but for those whom he has met of late.</summary>
    public static int Nearest(int combatPower) => Near(combatPower).First();

    /// <summary>
    /// Who comes into a room. Its filter names him; where he is there already, or the filter names nobody, whoever is next by power.
    /// </summary>
    public static Person For(int filter, int combatPower, ICollection<string> present)
    {
        int[] firsts = [LocalWorld.RoomsOfTeams, LocalWorld.RoomsOfClans, LocalWorld.RoomsOfArena, LocalWorld.RoomsOfFour, LocalWorld.RoomsOfTwo];
        var named = filter - firsts.FirstOrDefault(first => filter >= first);
        if (filter >= LocalWorld.RoomsOfTwo && named < People.All.Count && !present.Contains(People.All[named].Id))
            return People.All[named];
        return Near(combatPower).Select(static i => People.All[i]).First(person => !present.Contains(person.Id));
    }

    /// <summary>What he publishes. People grow with the date, and the player by playing, so his figures are held near the player's.</summary>
    public static PvPPlayerData Describe(Person person, PvPPlayerData player)
    {
        var now = LocalWorld.Now;
        var own = PVPPointCalculator.GetLevelPvP(player.pvpPoint);
        var league = Math.Clamp(PVPPointCalculator.GetLevelPvP(person.PvPPoints(now)), Math.Max(0, own - 1), Math.Min(LastLeague, own + 1));
        var points = PVPPointCalculator.PointDatas;
        var most = league == LastLeague ? points[league] * 5 / 4 : points[league + 1] - 1;
        return new()
        {
            id = person.Id, name = person.Name, countryCode = person.Country, avaOff = person.Avatar, clanName = person.Clan, clanAvatar = People.EmblemOf(person.Clan), vip = person.Vip,
            cp = (int)Math.Clamp(person.Power(now), player.cp * LeastOfHis, player.cp * MostOfHis), userLv = person.Level(now) * 3 / 4 + 1,
            pvpPoint = points[league] + (int)((most - points[league]) * person.Luck("points")), winPercent = 35 + (int)(30 * person.Talent),
            winPoint = player.winPoint, startLevelBullet = player.startLevelBullet, life = player.life,
            unlockedShips = [.. Enumerable.Range(1, Math.Max(FewestShips, person.Ship))], ownedShip = person.Ship, shipSkill = Math.Min(person.Skin, 2), shipSkinLevel = 1,
            arenaWin = player.arenaWin < 0 ? -1 : Math.Clamp(player.arenaWin + (int)(4 * person.Luck("arena")) - 2, 0, 11), arenaRemainHeart = player.arenaWin < 0 ? -1 : 1 + (int)(3 * person.Luck("hearts")),
            pvpShip1SkillDelay = 30, isRedTeam = !player.isRedTeam, lastHonor = Math.Max(0, league - 9),
        };
    }

    static IEnumerable<int> Near(int combatPower)
    {
        var (now, met) = (LocalWorld.Now, LocalWorld.Keep<MetRivals>().ids);
        return Enumerable.Range(0, People.All.Count).OrderBy(i => met.Contains(People.All[i].Id)).ThenByDescending(i => PhotonRegionSelector.IsNear(People.All[i].Country)).ThenBy(i => Math.Abs(People.All[i].Power(now) - combatPower));
    }
}

/// <summary>The last ones whom the player has met.</summary>
sealed class MetRivals
{
    const int Most = 19;

    public List<string> ids = [];

    public void Add(string id)
    {
        ids.Remove(id);
        ids.Add(id);
        if (ids.Count > Most)
            ids.RemoveAt(0);
    }
}
