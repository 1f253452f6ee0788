namespace Torvane;

/// <summary>One planet of the daily challenge: its stages and their waves, the ships that may fly there, and what each stage gives.</summary>
public class DailyChallengeTypeConfig
{
    public class Stage
    {
        public bool canShield;
        public Wave[] waves = [];
    }

    /// <summary>One of the variants is drawn: a level and a wave of the campaign, "12-3". Of bosses, as "20-1" with their difficulty, the day chooses.</summary>
    public class Wave
    {
        public string[] variants = [];
    }

    // By stage.
    public int[] boss = [];
    public int[] waveNum = [];
    public List<Stage> stages = [];

    /// <summary>They take as long as those of the stages. On each day one half of all waits on the planet, and the other one in its hunt.</summary>
    public int[] otherBosses = [];

    /// <summary>What each stage gives that the player reaches; the last one is for the victory.</summary>
    public Dictionary<DailyChallengeRewardType, int>[] rewards = [];

    /// <summary>The same at a difficulty, from 0.</summary>
    public IEnumerable<Dictionary<DailyChallengeRewardType, int>> RewardsAt(int difficulty) =>
        rewards.Select(stage => stage.ToDictionary(static gift => gift.Key, gift => gift.Value * (difficulty + 1)));

    /// <summary>Waves that every stage leaves out, from 0.</summary>
    public int[] skipWaves = [];

    /// <summary>The health of each wave, all stages in a row.</summary>
    public int[] waveHp = [];

    public float waveTime = 30;

    // What a boss does near the end of its time.
    public float angryTime = 10, angryMoveMult = 1.5f, angryAnimMult = 1.5f, angryFireRateMult = 1.5f, angryBullSpdMult = 1.5f;

    /// <summary>The ship that the player begins with, from 1.</summary>
    public int startShip = 1;

    /// <summary>The ships that may be flown are those from the one number to the other.</summary>
    public int minShip = 1, maxShip = 1;

    public bool canMerge = true;
}
