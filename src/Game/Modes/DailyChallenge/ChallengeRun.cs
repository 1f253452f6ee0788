namespace Torvane;

/// <summary>What a battle of the daily challenge is flown for, and what it has given so far. It belongs to its <see cref="Sortie"/>.</summary>
sealed class ChallengeRun
{
    /// <summary>What the chosen planet gives.</summary>
    public TypeChallenge kind;

    /// <summary>It is a hunt, and no flight to a planet of the day.</summary>
    public bool isHunt;

    /// <summary>How hard it is, from 0; planets of the day know one difficulty. Each step wants as much energy again, and gives the prize once more.</summary>
    public int difficulty;

    /// <summary>The waves in which an enemy drops a reward.</summary>
    public List<int> luckyWaves = [];

    /// <summary>An enemy of this wave still has to drop it.</summary>
    public bool owesReward;

    /// <summary>The rewards and the gold that were collected.</summary>
    public int rewards, gold;

    /// <summary>The token under which the last reward was granted.</summary>
    public string token;

    /// <summary>The key of what it is called.</summary>
    public string Name => isHunt ? UiTypeDailyChallenge.NameOf(kind) : ChallengePlanet.Of(kind).Name;

    /// <summary>The number of its record: that of its world, but where this belongs to a planet of the day, the hunt's stands behind all others.</summary>
    public int Record
    {
        get
        {
            var world = ChallengePlanet.Of(kind).Number;
            return isHunt && world < ChallengePlanet.OfDay.Length ? world + ChallengePlanet.All.Length : world;
        }
    }

    /// <summary>How many there are.</summary>
    public static int Records => ChallengePlanet.All.Length + ChallengePlanet.OfDay.Length;
}
