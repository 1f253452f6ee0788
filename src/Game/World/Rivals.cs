namespace Torvane;

/// <summary>Whom the player meets in live matches. They are the same people as on every board.</summary>
static class Rivals
{
    /// <summary>The number of whoever is nearest in power, but for those whom the player has met of late.</summary>
    public static int Nearest(int combatPower)
    {
        var now = LocalWorld.Now;
        return Enumerable.Range(0, People.All.Count).OrderBy(i => Met.Contains(People.All[i].Id)).ThenBy(i => Math.Abs(People.All[i].Power(now) - combatPower)).First();
    }

    static HashSet<string> Met => [.. LocalWorld.Keep<MetRivals>().ids];
}

/// <summary>The last ones whom the player has met.</summary>
sealed class MetRivals
{
    public const int Most = 19;

    public List<string> ids = [];

    public void Add(string id)
    {
        ids.Remove(id);
        ids.Add(id);
        if (ids.Count > Most)
            ids.RemoveAt(0);
    }
}
