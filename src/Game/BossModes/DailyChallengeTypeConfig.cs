namespace Torvane;

/// <summary>One kind of daily challenge.</summary>
[StandIn]
public partial class DailyChallengeTypeConfig
{
    public class Stage
    {
        public bool canShield = true;
        public Wave[] waves = [];
    }

    /// <summary>One of the variants is drawn: a level and a wave of the campaign, "12-3", or a boss and its difficulty.</summary>
    public class Wave
    {
        public string[] variants = [];
    }

    public bool canMerge = true;

    public List<Stage> stages = [];

    // By stage.
    public int[] waveNum = [];
    public int[] boss = [];

    /// <summary>Waves that every stage leaves out, from 0.</summary>
    public int[] skipWaves = [];

    /// <summary>The health of each wave, all stages in a row.</summary>
    public int[] waveHp = [];

    public float waveTime = 35;

    // What a boss does near the end of its time.
    public float angryTime = 10, angryMoveMult = 1.5f, angryAnimMult = 1.5f, angryFireRateMult = 1.5f, angryBullSpdMult = 1.5f;

    /// <summary>The ships that may be flown are those up to this number.</summary>
    public int maxShip = 1;
}
