namespace Torvane;

/// <summary>The waves and bosses of a chapter.</summary>
[StandIn]
public partial class LevelPathSO
{
    public List<RaduvizoZLevelData> LevelData = [];
    public List<BossData> BossList = [];
    public float HPPercent = 1;
    public List<float> luckyRate = [], SpecialBulletRate = [];

    /// <summary>A wave is drawn from these levels and wave numbers.</summary>
    public class RaduvizoZLevelData
    {
        public List<int> LevelIndex = [], WaveIndex = [];
        public int WaveHP, TimeLoopPercent, IsFirePercent;
    }

    public class BossData
    {
        public int BossIndex, BossDifficulty;
        public float bossHpMulti = 1, bossBullSpeedMulti = 1;
    }
}
