namespace Torvane;

/// <summary>What the modes make of a wave's records.</summary>
public partial class SpawnEnemy
{
    /// <summary>By mode: health for each wave and for each level, in the first three waves and after them.</summary>
    static readonly Dictionary<GamePlayMode, ((int Wave, int Level) First, (int Wave, int Level) Later)> heroHealth = new()
    {
        [GamePlayMode.Terra] = ((10, 3), (8, 15)),
        [GamePlayMode.Biotox] = ((25, 5), (17, 25)),
        [GamePlayMode.Hydron] = ((50, 7), (30, 40)),
        [GamePlayMode.Void] = ((85, 9), (47, 60)),
        [GamePlayMode.Hellion] = ((130, 11), (68, 85)),
    };

    /// <summary>By difficulty, from 1: health where the prize is gold, tickets or something else, bullet speed, the chance of bombs, jump time.</summary>
    static readonly (float Gold, float Ticket, float Other, float Bullet, int Bombs, float Jump)[] dailyChallenge =
        [(2, 1.5f, 1.7f, 1.5f, 10, -0.1f), (3.5f, 2.1f, 2.25f, 2.5f, 20, -0.2f)];

    /// <summary>
    /// By the last level that the player lost, up to the one named: health for each level and besides, the chance of bombs, and danger zones.
    /// </summary>
    static readonly (int Upto, int PerLevel, int Base, int Bombs, bool Zone)[] afterLoss =
        [(9, 2, 50, 0, false), (19, 2, 100, 5, false), (29, 3, 150, 7, false), (39, 3, 200, 10, true), (int.MaxValue, 4, 250, 15, true)];

    /// <summary>Health that the mode adds to every enemy.</summary>
    public int hpBonus;

    public int levelEndless;

    /// <summary>In late waves without end whoever is still there after a while leaps at the ship, so that none drags on: darts, mantas and moths.</summary>
    const int FirstRestless = 20;

    static readonly int[] restless = [0, 2, 5];

    public void CheckCustomizeHP()
    {
        if (Battle == null || !LevelManager.instanceExists)
            return;
        var wave = LevelManager.Instance.coutWave;
        if (Battle.isPvP)
            PVPDifficultController.ChangePVPConfigHPAndSpeed(wave, RoomManager.CalcCPRange() - 1, out hpBonus, out levelEndless);
        else if (Battle.survival)
            ChangeEndlessConfigHPAndSpeed(wave, 2);
        else if (Battle.endless)
            ChangeEndlessConfigHPAndSpeed(wave, RoomManager.CalcCPRange() - 1);
    }

    public void ChangeEndlessConfigHPAndSpeed(int lvl, int leagueIndex)
    {
        levelEndless = lvl;
        hpBonus = lvl < 10 ? lvl / 3 * (leagueIndex + 1) : (lvl / 10 + 3) * leagueIndex + 3;
    }

    public int getHPEnemyInHeroMode(int level, int wave)
    {
        if (!heroHealth.TryGetValue(Battle.GetGameMode(), out var health))
            return 0;
        var (forWave, forLevel) = wave < 3 ? health.First : health.Later;
        return wave + forWave * (wave + 1) + forLevel * level;
    }

    /// <summary>Takes away what only enemies placed by hand do.</summary>
    public void ResetEnemy(Transform spawned)
    {
        var host = spawned.Host;
        spawned.Rotation = 0;
        if (Battle.isTerra)
            Remove<QorBaseShot>(host);
        Remove<NMoveAttack>(host);
        Remove<DirectionToPlayer>(host);
        Remove<NMoveAround>(host);
        Remove<NEnemyShotControl>(host);
        Remove<NEnemyMoveRandom>(host);
        if (host.InChildren<NTransformer>() is { } part)
            part.Host.SetActive(false);
        host.Get<Enemy>().disableShield();
        Remove<NEnemyShield>(host);
    }

    public void ConfigForDailyChalenge(EnemyObject record, EnemyFlyObject flight)
    {
        if (ItemManager.DificultMode < 1 || ItemManager.DificultMode > dailyChallenge.Length)
            return;
        var row = dailyChallenge[ItemManager.DificultMode - 1];
        record.hp = (int)(record.hp * ItemManager.typeChallenge switch { TypeChallenge.Gold => row.Gold, TypeChallenge.Ticket => row.Ticket, _ => row.Other });
        record.speedBullet += row.Bullet;
        flight.durationHit += row.Jump;
        if (Rand.Range(0, 100) >= row.Bombs)
            return;
        record.isFire = record.isFireBomb = true;
        record.timeLoop += Rand.Range(1, 3);
    }

    /// <summary>The roguelite mode's chapter knows how strong a wave is. Small waves fly the paths of their own spawner.</summary>
    public void ConfigForRaduvizoZ(EnemyObject record, EnemyFlyObject flight, int index)
    {
        var chapter = RaduvizoZManager.Instance.curLevelPathSO;
        var wave = LevelManager.GetWaveIndex();
        if (wave >= chapter.LevelData.Count)
            return;
        var row = chapter.LevelData[wave];
        record.hp = (int)(row.WaveHP * (chapter.HPPercent + 1));
        if (!isMiniWave)
        {
            record.timeLoop -= record.timeLoop * row.TimeLoopPercent / 100;
            record.isFire |= Utilities.PercentRandom(row.IsFirePercent / 100f);
            return;
        }
        record.hp /= 5;
        flight.loopPath = record.isFire = false;
        var spawner = RaduvizoZEnemySpawner.instance;
        List<Vector2[]>[] shapes = [spawner.flock, spawner.rain, spawner.diagonal, spawner.slam, spawner.cross, spawner.twist, spawner.star, spawner.twistRain];
        const int Twist = 5;
        if (spawner.pathIndex < 0 || spawner.pathIndex >= shapes.Length)
            return;
        flight.paths = shapes[spawner.pathIndex][index];
        flight.delayTimeStart = spawner.pathIndex switch { 0 => Rand.Range(0, 0.2f), 1 => index * 0.2f, 2 or 3 => 1, _ => spawner.delaySpawnTime[index] };
        flight.durationMove = spawner.GetPathSpeed(spawner.pathIndex);
        flight.isCuver = spawner.pathIndex == Twist;
    }

    public static void ConfigEnemyParameter(EnemyFlyObject flight, EnemyObject record)
    {
        var lost = GAMESTATE.lastLoseLevel;
        var row = Array.Find(afterLoss, r => lost <= r.Upto);
        record.hp = row.PerLevel * lost + row.Base;
        if (Rand.Range(0, 100) >= row.Bombs)
            return;
        record.isFire = record.isFireBomb = true;
        record.isDeadZone |= row.Zone;
    }

    public void ConfigForTrap(EnemyObject record, EnemyFlyObject flight, int index)
    {
        record.hp = 20000;
        record.pointForDie = 0;
        record.isLoop = record.isFire = false;
        record.isShield = true;
        flight.loopPath = false;
        flight.paths = Battle.trapManager.trapEnemySpawn.path[index];
        flight.durationMove = 1.8f;
        flight.delayTimeStart = index * TrapPredatorWings.Gap;
    }

    static void Remove<T>(SceneObject host) where T : Component
    {
        if (host.Get<T>() is { } part)
            host.Remove(part);
    }

    void AdjustForMode(EnemyObject record, EnemyFlyObject flight, int index)
    {
        if (GAMESTATE.isChangeLevelofDefficult && Battle is { isCampaign: true })
            ConfigLevelofDefficult(record, flight);
        if (Battle is { isDailyChallenge: true })
            ConfigForDailyChalenge(record, flight);
        record.speedBullet = Math.Clamp(record.speedBullet, 2, 12);
        flight.durationHit = Math.Max(flight.durationHit, 1.2f);
        Battle?.Mode.Adjust(this, record, flight, index);
        if (Battle is { endless: true } && LevelManager.Instance.coutWave >= FirstRestless && restless.Contains(record.typeEnemy))
            (flight.flyEndless, timedelayMoveEndless) = (11, 7);
        if (isTrap)
            ConfigForTrap(record, flight, index);
    }

    /// <summary>A record's health with what the mode adds.</summary>
    int HealthFor(EnemyObject record)
    {
        var hp = record.hp + hpBonus;
        if (Battle == null)
            return hp;
        if (Battle.isPvP)
        {
            const int Strong = 10;
            if (hp > 2 * hpBonus && record.hp >= Strong)
                hp = 2 * hpBonus;
            hp = (int)MathF.Ceiling(PvpConfig.instance.hpMul * hp);
        }
        return Battle.GetGameMode() == GamePlayMode.PVP && PvPGameManager.mPVPStartHPController is { } start ? start.GetEnemyHP(hp) : hp;
    }

    /// <summary>Three to six enemies of a daily challenge carry something; never the last two.</summary>
    static List<int> ChooseBonusBearers(int enemies)
    {
        var positions = Math.Max(0, enemies - 2);
        return WKUtils.GetRandomIndexes(positions, Math.Min(Rand.Range(3, 7), positions));
    }
}
