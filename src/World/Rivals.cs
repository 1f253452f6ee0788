namespace Torvane;

/// <summary>Whom the player meets in live matches: the same people as on every board, of his own size.</summary>
static class Rivals
{
    /// <summary>The number of whoever is nearest in power in the player's region, but for those whom he has met of late and who fly as the last one.</summary>
    public static int Nearest(int combatPower) => Near(combatPower).First();

    /// <summary>
    /// Who comes into a room. Its filter names him; where he is there already or has just been, or the filter names nobody, whoever is next by power.
    /// </summary>
    public static Person For(int filter, int combatPower, ICollection<string> present)
    {
        int[] firsts = [LocalWorld.RoomsOfTeams, LocalWorld.RoomsOfClans, LocalWorld.RoomsOfArena, LocalWorld.RoomsOfFour, LocalWorld.RoomsOfTwo];
        var named = filter - firsts.FirstOrDefault(first => filter >= first);
        if (filter >= LocalWorld.RoomsOfTwo && named < People.All.Count && !present.Contains(People.All[named].Id)
            && !LocalWorld.Keep<MetRivals>().ids.Contains(People.All[named].Id))
            return People.All[named];
        return Near(combatPower).Select(static i => People.All[i]).First(person => !present.Contains(person.Id));
    }

    static IEnumerable<int> Near(int combatPower)
    {
        var (now, met) = (LocalWorld.Now, LocalWorld.Keep<MetRivals>().ids);
        var last = People.Find(met.LastOrDefault() ?? "")?.Freedom;
        var away = LocalWorld.FriendsAway(); // the player sees that they are
        return Enumerable.Range(0, People.All.Count).OrderBy(i => away.Contains(People.All[i])).ThenBy(i => met.Contains(People.All[i].Id))
            .ThenByDescending(i => LocalWorld.Game.IsNear(People.All[i].Country))
            .ThenBy(i => People.All[i].Freedom - last is > -1 and < 1).ThenBy(i => Math.Abs(People.All[i].Power(now) - combatPower));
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
