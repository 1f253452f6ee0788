using System.Text.Json;

namespace Torvane;

/// <summary>Development runs keep a log of what killed the ship, battle by battle.</summary>
public partial class Player
{
    const string DeathLogs = "DebugDeathLogs";

    public List<DeathLogGame> deathLogs;
    public bool loadedDeathLogs;

    /// <summary>A battle and its deaths, under the short names that are stored.</summary>
    public class DeathLogGame
    {
        public int gm, lv;                      // the mode and the level
        public List<DeathLog> dl = [];
        public long st;                         // its start, in milliseconds of the trusted clock
    }

    public class DeathLog
    {
        public string ks, ls;                   // what killed the ship, and what saved it
        public long ts;
        public string wn;                       // the wave
        public int wi = -1;
        public string wp;                       // the weapon
    }

    static long Now => ItemManager.ConvertUTCtimeToTimestamp(TimeFromToGoogle.UtcNow);

    /// <summary>Begins the log of this battle.</summary>
    public void LoadDeathLogs()
    {
        if (loadedDeathLogs || WKDebugHotkey.instance == null && !WKDebug.publicDebugLog)
            return;
        deathLogs = Stored.Read<List<DeathLogGame>>(DeathLogs) ?? [];
        deathLogs.Add(new() { gm = (int)Battle.Mode.Kind, lv = LevelManager.LevelStage, st = Now });
        loadedDeathLogs = true;
    }

    /// <summary>Tells of a death, or of what absorbed one.</summary>
    /// <param name="lifeSource">Empty for a real death.</param>
    public void LogDie(string killSource, string lifeSource, string weaponPath)
    {
        ReportBoss(killSource, weaponPath);
        AddToDeathLog(killSource, lifeSource, weaponPath);
    }

    static void ReportBoss(string killSource, string weaponPath)
    {
        if (!UpdateProfileBehaviour.config.trkDie || !BossConfig.instance.trkDieFilter.TryGetValue(Battle.Mode.Kind, out var names)
            || Enemy.bossInstances.Find(static one => one != null) is not { } boss)
            return;
        var name = boss.GetBossPrefabName();
        if (names.Count > 0 && !names.Contains(name))
            return;
        var shots = boss as WKBossController;
        UpdateProfileBehaviour.OnKilledByBoss(Battle.Mode.Kind, name, LevelManager.LevelStage, GameManager.difficultLevelCampaign,
            LevelManager.GetWaveIndex(), shots?.lastShotTypeName ?? "", shots?.currentShotTypeName ?? "", killSource, weaponPath);
    }

    void AddToDeathLog(string killSource, string lifeSource, string weaponPath)
    {
        if (!WKDebug.publicDebugLog || !loadedDeathLogs)
            return;
        var level = LevelManager.instanceExists ? LevelManager.Instance : null;
        deathLogs[^1].dl.Add(new()
        {
            ks = killSource, ls = lifeSource, ts = Now, wp = weaponPath,
            wn = level?.assignedWaveObj?.Name, wi = level?.waveIndex ?? -1,
        });
        WKEncryptedData.SetString(DeathLogs, JsonSerializer.Serialize(deathLogs, WKExtensionMethods.WithFields));
    }
}
