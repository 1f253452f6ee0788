namespace Torvane;

/// <summary>
/// A daily challenge: stages of a few waves, each ending with a boss, drawn anew for every battle. A wave whose time runs out is thrown across
/// the field and blown up; a boss gets a blast and some more time.
/// </summary>
public partial class LevelManager
{
    const float ForceKillWait = 2, LongestStagger = 0.15f, BlastDamage = 10;
    const int BlastRadius = 2;

    /// <summary>The present stage and its wave, both from 0.</summary>
    public static int dailyChStage, dailyChWave;

    /// <summary>The waves' paths by stage.</summary>
    public List<List<string>> listLevelDailyChallenge = [];

    // Without the waves that every stage leaves out.
    public int[] dailyChallengeTrimmedWaveNum;
    public List<int> dailyChallengeTrimmedWaveHp = [];

    /// <summary>The last wave whose time has run out.</summary>
    public int dailyChJumpedWave = -1;

    Routine forceKillWait;

    static DailyChallengeTypeConfig Challenge => DailyChallengeSO.typeConfig;

    /// <summary>From 1, as bosses count them.</summary>
    static int BossDifficulty => ItemManager.DificultMode + 1;

    public void InitDailyChallengeTrimmedWaveHp()
    {
        if (dailyChallengeTrimmedWaveHp.Count > 0)
            return;
        var at = 0;
        foreach (var waves in Challenge.waveNum)
            for (var wave = 0; wave < waves; wave++, at++)
                if (!Challenge.skipWaves.Contains(wave) && at < Challenge.waveHp.Length)
                    dailyChallengeTrimmedWaveHp.Add(Challenge.waveHp[at]);
    }

    /// <summary>How many waves a stage has, from 0.</summary>
    public int GetDailyChallengeWaves(int stage) => WavesByStage is var waves && stage < waves.Length ? waves[stage] : 0;

    public void ShowAllDailyChalengeWave()
    {
        CheckChangeBackgroundMusic();
        WKDebug.Log(DevId.Quessa, $"levelWaveObjs{levelWaveObjs.Count}    waveIndex {waveIndex}");
        if (levelWaveObjs.Count > 0)
            Assign();
        if (isBossWave && assignedWaveObj != null)
        {
            SetBossHP(assignedWaveObj, WaveHp(DailyChallengeSO.instance.bossHpMult) * BossDesign.Harder(BossDifficulty).Health, 0, splitHpMultiBoss: true);
            NameBossView.Instance.Show(LevelContent.LevelOf(listLevelDailyChallenge[dailyChStage][^1]) / BossEvery, BossDifficulty, -1);
        }
        GameManager.Instance.StartCountdownDailyChallenge(0);
    }

    /// <summary>Gives a boss that got a blast its last seconds.</summary>
    public void StartDelayNextFKE()
    {
        StopDelayNextFKE();
        forceKillWait = Run(DelayNextFKE());
    }

    public void StopDelayNextFKE() => Halt(forceKillWait);

    internal void LoadDailyChallenge()
    {
        waveLength = 0;
        listLevelDailyChallenge.Clear();
        var testWave = WKDebugHotkey.instance != null ? WKDebugHotkey.instance.dcTestWave : "";
        foreach (var stage in Challenge.stages)
        {
            var paths = new List<string>();
            for (var wave = 0; wave < stage.waves.Length; wave++)
            {
                if (Challenge.skipWaves.Contains(wave))
                    continue;
                var variants = stage.waves[wave].variants;
                paths.Add(wave == stage.waves.Length - 1 ? Bosses + Harder(BossOfToday(variants, listLevelDailyChallenge.Count))
                    : "Level" + (testWave.Length > 0 ? testWave : variants.GetRandomELement()));
            }
            listLevelDailyChallenge.Add(paths);
            waveLength += paths.Count;
        }
        foreach (var paths in listLevelDailyChallenge)
            foreach (var path in paths)
                HandleLoadLevel(path, isBoss: paths == listLevelDailyChallenge[^1]);
    }

    internal void FindStageAndWave()
    {
        if (waveIndex >= DailyChallengeSO.instance.maxWave)
            return;
        var waves = WavesByStage;
        dailyChWave = waveIndex;
        for (dailyChStage = 0; dailyChStage < waves.Length - 1 && dailyChWave >= waves[dailyChStage]; dailyChStage++)
            dailyChWave -= waves[dailyChStage];
    }

    /// <summary>Each day has an order of its own, the same for everybody. Hunts take it from its end, and so have other bosses than the planet.</summary>
    static string BossOfToday(string[] bosses, int stage)
    {
        var chance = new RandomStream(DateOnly.FromDateTime(ItemManager.Now).DayNumber);
        string[] order = [.. bosses.OrderBy(_ => chance.Value)];
        return ItemManager.Challenge.isHunt ? order[^(stage % order.Length + 1)] : order[stage % order.Length];
    }

    /// <summary>"20-1" names a boss at its easiest.</summary>
    static string Harder(string boss) => BossDifficulty == 1 ? boss : $"{boss[..boss.IndexOf('-')]}-{BossDifficulty}";

    int[] WavesByStage => Challenge.skipWaves.Length == 0 ? Challenge.waveNum
        : dailyChallengeTrimmedWaveNum ??= [.. Challenge.waveNum.Select(waves => waves - Challenge.skipWaves.Length)];

    int WaveHp(float factor)
    {
        InitDailyChallengeTrimmedWaveHp();
        var byWave = Challenge.skipWaves.Length == 0 ? (IReadOnlyList<int>)Challenge.waveHp : dailyChallengeTrimmedWaveHp;
        return waveIndex < byWave.Count ? (int)MathF.Ceiling(byWave[waveIndex] * factor) : 0;
    }

    /// <summary>One wave of the battle, or two, may drop the challenge's reward, and the banner says so; with gold every wave does.</summary>
    internal void MarkLuckyWave()
    {
        var lucky = ItemManager.listLuckWave;
        if (lucky.Count > 0)
        {
            if (lucky[0] != waveIndex + 1)
                return;
            lucky.RemoveAt(0);
            ItemManager.isCanDropReward = true;
        }
        else if (ItemManager.typeChallenge == TypeChallenge.Gold || waveIndex is 7 or 14)
            ItemManager.isCanDropReward = true;
        else
            return;
        if (ItemManager.typeChallenge != TypeChallenge.Gold && ItemManager.totalReward == 0)
            WaveDisplay.Instance?.ShowWaveBonusHeroMode();
    }

    internal void SetTotalHp(SpawnEnemy spawner) => spawner.totalHpToSet = WaveHp(DailyChallengeSO.instance.waveHpMult);

    internal void CheckWaveTimeOut()
    {
        var battle = GameManager.Instance;
        if (dailyChJumpedWave >= waveIndex || GameManager.aliveEnemies.Count == 0 || waveIndex >= waveLength || assignedWaveObj == null
            || battle.dailyChallengeWaveTime > 0)
            return;
        dailyChJumpedWave = waveIndex;
        SoundManager.instance.PlaySoundFx(battle.acWarningEnd);
        var enemies = GameManager.aliveEnemies.ToArray();
        var heights = JumpHeights(enemies.Length, GameManager.screenHalfHeight, DailyChallengeSO.instance.jumpYRange);
        var stagger = Math.Min(1f / enemies.Length, LongestStagger);
        for (var i = 0; i < enemies.Length; i++)
        {
            var enemy = enemies[i];
            if (enemy.eFly != null || enemy.enemyOld && enemy.bossMove != null)
                Run(Throw(enemy, new(Rand.Range(-GameManager.screenHalfWidth, GameManager.screenHalfWidth), heights[i]), stagger * i));
            else if (enemy.isBoss)
            {
                battle.ForceKillExpode(enemy.Transform, () => enemy.OrNull()?.Des());
                StartDelayNextFKE();
            }
        }
    }

    /// <summary>One height for each enemy, spread over a band about the middle of the field, in any order.</summary>
    internal static List<float> JumpHeights(int count, float halfHeight, float range)
    {
        float from = Math.Clamp(-1 - range, 1 - halfHeight, -1), to = Math.Clamp(range - 1, -1, halfHeight - 1);
        var slice = (to - from) / count;
        var heights = new List<float>(count);
        for (var i = 0; i < count; i++)
            heights.Add(from + (i + Rand.Value) * slice);
        heights.Shuffle();
        return heights;
    }

    IEnumerator<Wait> Throw(Enemy enemy, Vector2 target, float delay)
    {
        if (delay > 0)
            yield return delay;
        if (enemy == null || !enemy.Host.Active || enemy.hp <= 0)
            yield break;
        var config = DailyChallengeSO.instance;
        if (enemy.eFly != null)
            enemy.eFly.JumpTo(target, config.jumpPower, 1, config.jumpDur, false, config.jumpEase, BlowUp);
        else
            enemy.bossMove.JumpTo(target, config.jumpPower, 1, config.jumpDur, false, config.jumpEase, BlowUp);

        void BlowUp()
        {
            if (enemy == null || enemy.hp <= 0)
                return;
            var at = enemy.VisualTransform.Position;
            enemy.Des();
            WKExplosionManager.ExplodeAt(true, at, BlastRadius, "PurpleLightningExplosion", BlastDamage);
        }
    }

    IEnumerator<Wait> DelayNextFKE()
    {
        yield return ForceKillWait;
        if (Player.Instance == null || Player.Instance.IsDeath)
            yield break;
        GameManager.Instance.StartCountdownDailyChallenge(Challenge.angryTime);
        dailyChJumpedWave = waveIndex - 1;
    }
}
