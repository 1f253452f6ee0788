namespace Torvane;

/// <summary>Tuning of single campaign waves, by level and wave.</summary>
public partial class CampaignConfig : WKRemoteScriptableObject<CampaignConfig>
{
    public Dictionary<int, Level> levels = [];

    public class Level
    {
        public Dictionary<int, Wave> waves = [];
    }

    /// <summary>Factors on a boss.</summary>
    public class Wave
    {
        public float hpm;           // health
        public float bsm;           // speed of its bullets
        public float asm;           // speed of its animations
        public float bnm;           // number of its bullets
        public float adm;           // delay after each shot
        public float hpa, msm, frm; // unused
    }

    /// <summary>The record of a wave, or null.</summary>
    public Wave GetWave(int level, int wave) =>
        levels.TryGetValue(level, out var found) && found.waves.TryGetValue(wave, out var record) ? record : null;

    /// <summary>The record of a level's boss, which comes in its tenth wave, or null.</summary>
    public Wave GetBoss(int level)
    {
        Log.Info("Getting Campaign Boss config at lv " + level);
        return GetWave(level, 10);
    }

    public void ListLevels() => Log.Info("Levels: " + string.Join(", ", levels.Keys));
}
