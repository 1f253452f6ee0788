/*
 * Holds the next wave back while a skill is on offer. OfferSkills asks how many skill points the
 * present wave gives: with none it starts the next wave at once, otherwise it stops the enemy
 * spawner's timer and puts a skill box on the field.
 */
namespace Torvane;

/// <summary>The waves of the roguelite mode wait until the player has chosen a skill.</summary>
public partial class LevelManager
{
    const float LuckyChance = 0.2f;

    static readonly Vector2 boxPlace = new(0, 9);

    public RaduvizoZSkillBox raduvizoZSkillBox;

    /// <summary>The ship's level follows the waves.</summary>
    public void RaduvizoZWaveUpdate() => ShipStatsManager.Instance.Level = waveIndex;

    internal void OfferSkills()
    {
        var points = ShipStatsManager.Instance.GetWaveSkillPoint(waveIndex);
        if (points < 1)
        {
            StartSpawnNextWaveRaduvizoZ();
            return;
        }
        if (RaduvizoZEnemySpawner.instance != null)
            RaduvizoZEnemySpawner.instance.spawnTimer?.Stop();
        raduvizoZSkillBox = PoolUtils.Spawn<RaduvizoZSkillBox>("RaduvizoZSkillBox", boxPlace);
        if (raduvizoZSkillBox == null)
            return;
        // Exactly one point gives box type 0, two or more give type 1.
        raduvizoZSkillBox.SetBoxType(points == 1 ? 0 : 1);
        raduvizoZSkillBox.PlayAnimation(0);
    }

    void StartSpawnNextWaveRaduvizoZ()
    {
        RaduvizoZManager.Instance.StartWave(waveIndex + 1);
        Run(DelaySpawnNextWave(0));
        // The chance is drawn only if there is a spawner, and holds one time in five.
        if (RaduvizoZEnemySpawner.instance != null && Utilities.PercentRandom(LuckyChance))
            RaduvizoZEnemySpawner.instance.SpawnLucky(Utilities.WheelRandom(RaduvizoZManager.Instance.curLevelPathSO.luckyRate));
        _SpawnMiniWave?.Invoke();
    }
}
