/*
 * Loads and shows the waves that PvPLevelGenerator holds for live matches and survival rooms, and
 * keeps the local player's wave and time up to date for the others. LoadMatch and LoadSurvival set
 * waveLength and pass the waves to LoadBatch. ShowPvPWave waits for preloadCompleted, takes the
 * next wave, assigns it and sets boss health; in a match it also sends the player's data.
 * SyncMatchTime then counts that wave's seconds and sends them on.
 */
using Torvane.TZScript;

namespace Torvane;

/// <summary>The waves of live matches and survival rooms, and what the other players hear of them.</summary>
public partial class LevelManager
{
    const int SurvivalMore = 20;
    const int PVP_PRELOAD_WAVES_SUPERLEAGUE = 30, PVP_PRELOAD_2ND_TIME = 10, MatchWaves = 31;
    internal const int ShipRaceWaves = 20;

    // The stronger the player, the more waves he will see.
    static readonly int[] PVP_PRELOAD_WAVES = [20, 25, 30], PVP_PRELOAD_CP = [200_000, 1_000_000];

    /// <summary>
    /// Tells LoadMatch whether to take the first, larger batch or a later one.
    /// </summary>
    public bool loadedWavesOnce;
    public int timeInWave;                 // seconds that a match's wave lasts already
    /// <summary>
    /// Time gathered towards the next full second in SyncMatchTime.
    /// </summary>
    public float second;

    static PvPPlayerData LocalPlayer => PvPGameManager.localPlayerData;

    /// <summary>
    /// Missing player data counts as being alive.
    /// </summary>
    static bool HasLife => LocalPlayer is null or { life: > 0 };

    /// <summary>The player is back in the match: its waves go on.</summary>
    public void OnRevive()
    {
        if (LocalPlayer is { } player)
            player.life = 1;
        if (assignedWaveObj == null && !nextWaveSpawed)
            nextWaveSpawed = true;
    }

    internal void LoadMatch()
    {
        var first = FirstMatchBatch(new CombatPowerManager().CalculateTotalCP(), PvPGameFlowHandler.Instance.IsSuperLeague());
        var size = !loadedWavesOnce ? first : Mode.HasTeams ? PVP_PRELOAD_2ND_TIME : LaterMatchBatch(first);
        loadedWavesOnce = true;
        WKDebug.Log(DevId.Quessa, "LOAD PVP WAVES, count: " + size);
        var waves = PvPLevelGenerator.Instance.pvpLevelData;
        waveLength = PvpMultiverseManager.IsRunning(PvpMultiverseModeType.F1ShipRace) ? ShipRaceWaves : waves.Length + 1;
        LoadBatch(size, waves, static wave => (wave.ToLevelNamePath(), wave.B));
    }

    /// <summary>
    /// The first limit above the player's power picks the batch: 150,000 gives 20 waves, exactly
    /// 200,000 gives 25. From 1,000,000 on no limit is found, the index is -1 and the last size,
    /// 30, is taken.
    /// </summary>
    internal static int FirstMatchBatch(int combatPower, bool isSuperLeague)
    {
        if (isSuperLeague)
            return PVP_PRELOAD_WAVES_SUPERLEAGUE;
        var tier = Array.FindIndex(PVP_PRELOAD_CP, limit => combatPower < limit);
        return PVP_PRELOAD_WAVES[tier < 0 ? ^1 : tier];
    }

    /// <summary>
    /// Keeps both batches together within 31 waves: after 20 come 10, after 25 come 6, after 30
    /// comes 1.
    /// </summary>
    internal static int LaterMatchBatch(int first) => Math.Min(MatchWaves - first, PVP_PRELOAD_2ND_TIME);

    internal void LoadSurvival(int size)
    {
        var waves = PvPLevelGenerator.Instance.pvpLevelData;
        waveLength = waves.Length + 1;
        LoadBatch(size, waves, static wave => (wave.ToLevelNamePath(), wave.B));
    }

    internal void ShowPvPWave()
    {
        const float Retry = 0.1f;
        if (!preloadCompleted)
        {
            // Tries again until the preload is done. Life is checked only after that, so a player
            // who lost his meanwhile gets no wave.
            After(Retry, ShowPvPWave);
            return;
        }
        var isMatch = Mode.SendsAttacks;
        if (isMatch && !HasLife)
            return;
        var run = PvPLevelGenerator.Instance;
        // A match ends when its waves run out; a survival room loads 20 more and shows the next
        // one in the same call.
        if (run.IsLevelEnded(goesOn: !isMatch))
        {
            if (isMatch)
            {
                Mode.EndLastWave();
                return;
            }
            LoadSurvival(SurvivalMore);
        }
        waveStartTime = (float)Time.Real;
        var wave = run.GetNextWave(waveIndex);
        // The last argument is -1 below 600 and the remainder from there on, so 603 gives 3.
        if (wave.B)
            NameBossView.Instance.Show(wave.L / BossEvery, wave.W, wave.L < FirstMiniBoss ? -1 : wave.L % FirstMiniBoss);
        Assign();
        var slot = assignedWaveObj?.Get<WKBossVariant>();
        // Without a wave object slot is null as well, so neither branch runs, yet the counters
        // below still move on.
        if (wave.H != 0 && assignedWaveObj != null)
            SetBossHP(assignedWaveObj, slot is { spawnCount: > 1 } ? wave.H / 2 : wave.H, wave.S, splitHpMultiBoss: true); // twins last longer
        else if (slot != null)
            SetBossHP(assignedWaveObj, run.HealthOfGuest(waveIndex), 0);
        timeInWave = 0;
        coutWave = waveIndex + 1;
        if (!isMatch)
        {
            (GameManager.Instance as SurvivalGameManager)?.OnNextWaveEvent(waveIndex);
            return;
        }
        // The player's data is changed before it is sent, so the others see the new wave start at
        // 0 seconds.
        if (LocalPlayer is { } player)
            (player.wave, player.waveTime) = (coutWave, 0);
        SendMatchData();
        if (waveIndex == 0)
            MatchFootball.Begin();
    }

    /// <summary>The others see how long this player's wave lasts.</summary>
    internal void SyncMatchTime()
    {
        // The sum keeps growing until the match has started, so the first report goes out without
        // another second's wait. It then restarts from 0, dropping any fraction.
        second += Time.Delta;
        if (second < 1 || !GameManager.Instance.IsPVPGameStarted())
            return;
        second = 0;
        // A dead player's clock stands still, and his data is sent only if syncInD is set.
        if (HasLife)
        {
            timeInWave++;
            if (LocalPlayer is { } player)
                player.waveTime = timeInWave;
        }
        else if (!PvpConfig.instance.syncInD)
            return;
        SendMatchData();
    }

    /// <summary>Players count waves from 1.</summary>
    internal void ReportWaveEnd()
    {
        UIPvpMatchSummary.EndWave(waveIndex + 1);
        if (DPSMeter.instanceExists)
            DPSMeter.Instance.EndWave();
    }

    internal void ReportWaveStart()
    {
        PVPDifficultController.ChangePVPConfigHPAndSpeed(coutWave, RoomManager.CalcCPRange() - 1, out var bonus, out _);
        // A wave whose place is empty or not loaded yet is reported with an empty name;
        // "Level12-3(Clone)" becomes "12-3".
        var wave = waveIndex < levelWaveObjs.Count ? levelWaveObjs[waveIndex] : null;
        var name = wave != null ? wave.Name.Replace("Level", "").Replace("(Clone)", "") : "";
        UIPvpMatchSummary.AddEvent(PvpSumEventType.Wave_Start, waveIndex + 1, bonus, name);
    }

    static void SendMatchData() => PvPGameFlowHandler.Instance.FireGameEvent(PvPSyncDataCode.GameDataChange, LocalPlayer);
}
