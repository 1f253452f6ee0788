/*
 * Takes a wave that is already shown to the point where its enemies are there. OnFrame calls
 * StartSpawnNextWave, which puts up the banner, marks the start as under way and hands over to the
 * mode. Spawn runs DelaySpawnNextWave, which waits, wakes the wave's object, starts the spawner
 * beside it and gives the bomb and the gift their chance. The object comes from assignedWaveObj
 * and the spawner from waveIndex, so both must be set before.
 */
namespace Torvane;

/// <summary>Starting a wave that is shown: its banner, then after a delay its enemies.</summary>
public partial class LevelManager
{
    internal const float StartDelay = 2;

    const float BombermanDelay = 5;
    const int EnemiesWithBonus = 17;

    static readonly Vector2 giftPlace = new(0, 9.27f);

    /// <summary>Gift enemies of this battle.</summary>
    public int xmasGiftCount;

    void StartSpawnNextWave()
    {
        ItemManager.spawBonusIndex = LevelDifficultController.Instance.GetEnemyNumberToAddPowerOrSuper(level, waveIndex, EnemiesWithBonus);
        if (EnemyAttackDesign.instance != null)
            EnemyAttackDesign.instance.SetInfoNextWave();
        if (PowerController.Instance != null)
            PowerController.Instance.HideBossCrawl();
        WKDebug.Log(DevId.Quessa, "StartSpawnNextWave");
        if (WaveDisplay.Instance != null)
        {
            WaveDisplay.Instance.HideLoading();
            WaveDisplay.Instance.ShowWave(waveIndex, waveLength);
        }
        // From here on OnFrame does not start this wave again, and takes an empty assignedWaveObj
        // to mean that it is cleared.
        nextWaveSpawed = true;
        RestartClock();
        Mode.StartWave(this);
    }

    /// <summary>Brings the enemies of the present wave.</summary>
    internal void Spawn(float delay) => Run(DelaySpawnNextWave(delay));

    IEnumerator<Wait> DelaySpawnNextWave(float delay)
    {
        if (Mode.SweepsField)
            GameManager.Instance.ForceKillActiveEnemies();
        OnSpawnNextWave?.Invoke();
        if (delay > 0)
            yield return delay;

        WKDebug.Log(DevId.Quessa, "IDelaySpawnNextWave");
        // Read only after the delay, so that a wave which has gone in the meantime is not woken.
        var wave = assignedWaveObj;
        if (wave != null)
        {
            wave.SetActive(true);
            WakeParts(wave);
        }
        // The sweep of stuck enemies counts its time from here. WaveSeconds ran on during the
        // delay, so it is set back once more.
        wavePlayTime = (float)Time.Now;
        RestartClock();
        StartSpawner(waveIndex < spawnEnemys.Count ? spawnEnemys[waveIndex] : null);
        // Runs beside this routine, so its own wait does not hold up the gift.
        Run(WaitExpertBomberman());
        SpawnGift();
        yield return Wait.Frame;
    }

    /// <summary>All that stands in a wave, but for the boss who rises only when one of a pair has fallen.</summary>
    static void WakeParts(SceneObject wave)
    {
        var slot = wave.Get<WKBossVariant>();
        // Without a slot the lookup yields null, which also differs from true, so each child is
        // woken.
        foreach (var child in wave.Transform)
            if (slot?.bossCtrls.Exists(boss => boss.grief_clone == child.Host) != true)
                child.Host.SetActive(true);
    }

    void StartSpawner(BaseSpawner spawner)
    {
        if (spawner == null)
            return;
        spawner.Host.SetActive(true);
        // Only a SpawnEnemy is prepared by the mode, and that before it starts; other spawners
        // start as they are.
        if (spawner is SpawnEnemy enemies)
            Mode.Prepare(this, enemies);
        spawner.StartSpawn();
    }

    /// <summary>The pilots' squad may drop a bomb into the wave.</summary>
    IEnumerator<Wait> WaitExpertBomberman()
    {
        WKDebug.Log(DevId.Quessa, "-----WaitExpertBomberman");
        yield return BombermanDelay;
        if (UIGameplay.Squad == PilotSquad.None || !Inventory.IsUsingNewExpertItem(ExpertItemId.Bomberman))
            yield break;
        var chance = Inventory.GetValueNewExpertItem(ExpertItemId.Bomberman);
        WKDebug.Log(DevId.Quessa, $"-----Bomberman Value:{chance}");
        // The value is a percentage: with 25, the draw falls below it about one time in four.
        if (Rand.Range(0f, 100) < chance)
            ItemInGamePlay.Instance.BoomClick(true, false);
    }

    /// <summary>A ship in its winter costume meets a few enemies that carry gifts.</summary>
    void SpawnGift()
    {
        const int GiftCostume = 7;
        var config = ShipConfig.instance;
        // The && binds before the ||, so a try-out needs no mode with gift bearers, but the limit
        // on gifts holds for it too.
        if (xmasGiftCount >= config.co7gl || !ItemManager.isTryNow && !Mode.HasGiftBearers
            || PlayerController.Instance == null)
            return;
        var ship = PlayerController.Instance.typeBull + 1;
        if (ItemManager.GetShipCostumeUsing(ship) != GiftCostume && ItemManager.costumeTryNow != (ship, GiftCostume))
            return;
        var isTrial = ItemManager.isTryNow || WKDebugHotkey.instance != null;
        // A trial has two draws: with co7gc at 0.1 it succeeds in 0.6 + 0.4 * 0.1 = 64% of cases,
        // a normal battle in 10%.
        if (!(isTrial && Rand.Value <= 0.6f) && Rand.Value > config.co7gc)
            return;
        WKDebug.Log(DevId.Quessa, "Spawn xmas gift");
        // Gifts of a trial do not use up the battle's limit.
        if (!isTrial)
            xmasGiftCount++;
        PoolUtils.Spawn("XmasEnemyLucky", giftPlace);
    }
}
