/*
 * Places an extra wave in a battle that is already running and tells the caller through a callback
 * whether it was placed. SpawnAdditionalWave finds the template by its checked name and starts the
 * PlaceAdditionalWave routine, which waits until the battle's own wave has something alive. The
 * routine then builds the wave and either sets up and starts its spawner or leaves the wave to
 * SendBosses. One request is pending at a time, held in additionalWave and additionalWaveDone, so
 * a new request ends the one before it.
 */
namespace Torvane;

/// <summary>Waves that an opponent sends into a running battle. They run beside its own and end nothing.</summary>
public partial class LevelManager
{
    const float SPAWN_ADDITIONAL_WAVE_WAIT_TIME = 5, BossBarDown = 0.2f, BossBarScale = 0.7f;
    const int ShrinkLevel = 3, BossOrder = -4;

    Routine additionalWave;
    Action<bool> additionalWaveDone;

    /// <param name="waveId">"Level12-3", or "LevelBoss12-1" for a boss.</param>
    /// <param name="enemyIndexes">Which enemies of the wave may come.</param>
    /// <param name="onComplete">Hears whether the wave was placed.</param>
    public void SpawnAdditionalWave(string waveId, Transform spawnPoint, List<int> enemyIndexes, bool canSpawnMiniBoss, Action<bool> onComplete)
    {
        // The old routine stops before its caller hears false. Left running, it would finish later
        // and report to the new request's callback. If it had already reported, the callback is
        // null and nobody hears twice.
        Halt(additionalWave);
        EndAdditionalWave(false);
        additionalWaveDone = onComplete;
        if (FindAdditionalWave(waveId) is { } template)
            additionalWave = Run(PlaceAdditionalWave(template, waveId, spawnPoint, enemyIndexes, canSpawnMiniBoss));
        else
        {
            Log.Error($"[SpawnAdditionalWave] Failed to load wave: {waveId}");
            EndAdditionalWave(false);
        }
    }

    /// <summary>
    /// Clears the field before the call, so a callback that asks for another wave at once does not
    /// hear its own failure or lose its new callback.
    /// </summary>
    void EndAdditionalWave(bool isPlaced)
    {
        var done = additionalWaveDone;
        additionalWaveDone = null;
        done?.Invoke(isPlaced);
    }

    /// <summary>The name came over the wire: only that of a wave leads anywhere.</summary>
    Template FindAdditionalWave(string waveId)
    {
        // Only ASCII letters, digits, '-' and '_' pass, so the name cannot hold a slash or a dot
        // and point into another folder: "Level12-3" passes, "Level1/x" does not.
        if (string.IsNullOrEmpty(waveId) || !waveId.StartsWith("Level", StringComparison.Ordinal)
            || waveId.Any(static sign => !char.IsAsciiLetterOrDigit(sign) && sign is not ('-' or '_')))
            return null;
        WKDebug.Log(DevId.Quessa, "[SpawnAdditionalWave] Loading wave: " + waveId);
        if (Find(waveId) is { } template)
            return template;
        // A part of an id is enough here: the first id in waveIds that contains the name and leads
        // to a template wins.
        var known = waveIds.Find(id => id.Contains(waveId) && Find(id) != null);
        if (known != null)
            WKDebug.Log(DevId.Quessa, "[SpawnAdditionalWave] Found in waveIds: " + known);
        return known != null ? Find(known) : null;

        // Boss waves are kept in a folder, so "LevelBoss12-1" is looked up as
        // "DataBossCampaign/LevelBoss12-1" and "Level12-3" as it stands.
        static Template Find(string id) => LevelContent.Find(id.StartsWith("LevelBoss", StringComparison.Ordinal) ? "DataBossCampaign/" + id : id);
    }

    IEnumerator<Wait> PlaceAdditionalWave(Template template, string waveId, Transform spawnPoint, List<int> enemyIndexes, bool canSpawnMiniBoss)
    {
        var latest = Time.Now + SPAWN_ADDITIONAL_WAVE_WAIT_TIME;
        // Looks once a frame for an enemy or boss of the main wave and gives up after 5 seconds.
        // The count is checked before the clock, so an enemy that shows up in the very last frame
        // still lets the wave in.
        while (SpawnEnemy.GetEnemyCount() < 1 && GameManager.aliveBosses.Count == 0)
        {
            if (Time.Now > latest)
            {
                Log.Warn("[SpawnAdditionalWave] Main wave is taking too long to spawn, giving up");
                EndAdditionalWave(false);
                yield break;
            }
            yield return Wait.Frame;
        }

        var wave = template.Build();
        wave.Name = "AdditionalWave_" + waveId;
        // Done before the wave wakes. Switching the host off is not enough, as SendBosses wakes
        // the hosts again; it passes over those whose On is false.
        if (!canSpawnMiniBoss)
            foreach (var enemy in wave.AllInChildren<Enemy>(inactive: true))
                if (enemy.enemyOld)
                {
                    enemy.Host.SetActive(false);
                    enemy.On = false;
                }
        wave.SetActive(true);
        wave.Place();
        if (wave.Get<BaseSpawner>() is { } spawner)
        {
            BaseSpawner.AddAdditionalInstance(spawner);
            yield return Wait.Frame; // it reads its enemies, and hides
            wave.SetActive(true);
            // The limits and marks have to be in place before StartSpawn below, which sets the
            // spawner going.
            spawner.allowedIndexes = enemyIndexes;
            spawner.isAdditionalWave = true;
            if (spawner is SpawnEnemy enemies)
            {
                enemies.spawnPoint = spawnPoint;
                if (PvpConfig.instance.s15k3esd > 0)
                    enemies.ConfigShieldProtection(PvpConfig.instance.s15k3esd, false);
            }
            spawner.StartSpawn();
        }
        else
            SendBosses(wave, spawnPoint);
        EndAdditionalWave(true);
    }

    static void SendBosses(SceneObject wave, Transform spawnPoint)
    {
        WakeParts(wave);
        foreach (var enemy in wave.AllInChildren<Enemy>(inactive: true))
        {
            if (!enemy.On)
                continue;
            // Mark, place and size are set while the host may still be asleep, and only then is it
            // woken.
            Shrink(enemy, spawnPoint);
            enemy.Host.SetActive(true);
        }
        if (wave.Get<WKBossVariant>() is not { } slot)
            return;
        slot.isSentFromOpp = true;
        slot.Host.SetActive(true);
        slot.ApplyDifficult();
        if (slot.instObject == null)
            return;
        // The boss controller is preferred; any other enemy in the instance is taken only when
        // there is none.
        var boss = slot.instObject.InChildren<WKBossController>(inactive: true) ?? slot.instObject.InChildren<Enemy>(inactive: true);
        if (boss != null)
            Shrink(boss, spawnPoint);
    }

    /// <summary>A boss that an opponent sends is a small one.</summary>
    static void Shrink(Enemy enemy, Transform spawnPoint)
    {
        // Ordinary enemies get the mark too, but keep their size and place.
        enemy.isSentFromOpp = true;
        if (!enemy.isBoss)
            return;
        // The wrapper is what gets moved, so it is made first. Without a spawn point the boss
        // stays where the wave put him.
        enemy.CreateBossWrapper();
        if (enemy.bossWrapper != null && spawnPoint != null)
            enemy.bossWrapper.Position = spawnPoint.Position;
        enemy.ApplyShrink(ShrinkLevel, PvpConfig.instance.s15k3baid);
        if (enemy.Get<SortingGroup>() == null)
            enemy.Host.Add(new SortingGroup { Order = BossOrder });
        if (enemy.hpBoss == null || enemy.hpBoss.Transform.Parent is not { } bar)
            return;
        // Both changes build on the bar's present values, so a second call for the same boss would
        // leave it at 0.49 of its scale instead of 0.7.
        bar.LocalPosition -= new Vector2(0, BossBarDown);
        bar.LocalScale *= BossBarScale;
    }
}
