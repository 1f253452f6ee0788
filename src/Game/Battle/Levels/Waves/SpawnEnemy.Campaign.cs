/*
 * Hardens the waves of a campaign level in three separate ways. Tuning changes an enemy's record
 * and flight by a row picked from the level and the player's skill, and AdjustForMode calls for it
 * before its own limits are applied. Bombers are spread over a wave by counters that live as long
 * as the spawner, so ModifyLevelHard relies on one call for each enemy, in order. Rockets come
 * from a set drawn by chance, and need dataPathRocket to be filled first.
 */
using static Torvane.CampaignDifficulty;

namespace Torvane;

/// <summary>What the difficulties of the campaign add to a wave: rows of tuning, a few bombers, and laser rockets.</summary>
public partial class SpawnEnemy
{
    const int FirstLevelWithBombers = 6, LastLevelWithBombers = 100, RocketSets = 5;

    public bool attachBomb;                // some of its enemies become bombers
    /// <summary>
    /// Compared with doneModify, which counts from 0: at 0 the very first enemy is the bomber.
    /// </summary>
    public int nextEnemy;                  // after how many others the next one does
    public int nextEnemyDifficult;         // so far
    public int totalEnemyModifylHard = 2, totalEnemyModifylCrazy = 2;
    public bool attachRocket;
    public DataPathRocket dataPathRocket;
    public DataBombLaser[] listRocketHard, listRocketCrazy;

    int doneModify = -1;

    /// <summary>The row of the tuning for the player's skill in this level.</summary>
    public void ConfigLevelofDefficult(EnemyObject record, EnemyFlyObject flight)
    {
        // Both ends of a pack's range belong to it. A level in none of them takes the first pack.
        var level = LevelManager.Instance.level;
        var packs = GAMESTATE.dataConfig.PackData;
        var pack = packs.Find(p => p.startLevel <= level && level <= p.endLevel) ?? packs[0];
        ConfigLevelofDefficult(packs.IndexOf(pack), (int)ItemManager.GetUserSkillLevel(level) - 1, record, flight);
    }

    public void ConfigLevelofDefficult(int range, int tier, EnemyObject record, EnemyFlyObject flight)
    {
        // A tier that has no row leaves the enemy as it was.
        if (GAMESTATE.dataConfig.PackData[range].data.ElementAtOrDefault(tier) is not { } row)
            return;
        // Whole numbers, rounded towards zero: 30 health and 5 percent give 1 more, not 1.5.
        record.hp += record.hp * row.hp / 100;
        record.speedBullet += row.speedBulletChange;
        if (row.timeLoopFireChange != 0)
        {
            // A percentage of the pause, but at most one second off, and never below 0.2 seconds
            // in the end. A pause of 4 with -50 would lose 2, loses 1 and becomes 3.
            var change = Math.Max(-1, record.timeLoop * row.timeLoopFireChange / 100);
            WKDebug.Log(DevId.Quessa, $"------ChangeFireloop:{change}");
            record.timeLoop = Math.Max(0.2f, record.timeLoop + change);
        }
        flight.durationHit += row.durationJumChange;
        // Zero means that the row has no say, and the record's own rate stays.
        if (row.fireRate != 0)
            record.rateFire = row.fireRate;
        flight.durationMove += flight.durationMove * row.timeMoveChange / 100;
    }

    /// <summary>Asked for each enemy in the order of their coming: makes a bomber of some.</summary>
    public void ModifyLevelHard(EnemyObject record)
    {
        // Counted before any return, so that the number stays in step with the enemies.
        doneModify++;
        if (doneModify != nextEnemy || Battle is not { Mode.HardensWaves: true } || GameManager.levelScene is < FirstLevelWithBombers or > LastLevelWithBombers)
            return;
        var difficulty = GameManager.difficultLevelCampaign;
        // Bombers allowed in all; other difficulties get none.
        var quota = difficulty switch { Hard => totalEnemyModifylHard, Crazy => totalEnemyModifylCrazy, _ => 0 };
        if (nextEnemyDifficult >= quota)
            return;
        WKDebug.Log(DevId.Pavo, difficulty == Hard ? "Boom hard" : "Boom Crazy");
        record.isDeadZone = difficulty == Crazy;
        record.isFire = record.isFireBomb = true;
        record.delayStartFire = difficulty == Crazy ? 1 : Rand.Range(1, 3);
        record.timeLoop = Rand.Range(3, 5);
        record.speedBullet = Rand.Range(4, 6);
        nextEnemyDifficult++;
        // Spreads the rest over the wave. With a count of 20 and a quota of 2, a bomber at 0 is
        // followed by one at 0 + 10 - 1 = 9.
        if (quota >= 2)
            nextEnemy += count / quota - 1;
    }

    public void AttachRocket()
    {
        var difficulty = GameManager.difficultLevelCampaign;
        if (dataPathRocket == null || difficulty is not (Hard or Crazy))
            return;
        // The sets lie in blocks of five, one block for each difficulty: 1 draws from 0 to 4, and
        // 2 from 5 to 9.
        var rockets = dataPathRocket.sets[(difficulty - 1) * RocketSets + Rand.Range(0, RocketSets)];
        if (difficulty == Hard)
            listRocketHard = rockets;
        else
            listRocketCrazy = rockets;
        // Chance shifts each start on its own. Only on Crazy can a rocket come earlier than its
        // set says, by a second.
        foreach (var rocket in rockets)
            SpawnRocket(rocket.timeDelayStart + Rand.Range(difficulty == Hard ? 1 : -1, 5), rocket.positionX);
    }

    public void SpawnRocket(float delay, float x)
    {
        var rocket = PoolUtils.Spawn<BombLaser>("BombLaser", new(x, 0), Transform.Rotation);
        rocket.timeDelayStart = delay;
        rocket.StartBomb();
    }

    void ReadDataRocket() => dataPathRocket = DataPathRocket.Read();
}
