namespace Torvane;

/// <summary>Lays no more eggs while enough of what hatched from them is there.</summary>
public class WKBossSkillFilter_Egg : Component
{
    public WKBossController boss;
    public int phase, skill;               // the shot that lays eggs
    public int maxUnits;
    public string spawnId = "";

    /// <summary>Listens to a boss's choice of shots.</summary>
    public void FilterPhaseShots()
    {
        if (boss.currentPhase == phase && WKEggSpawnManager.spawned.TryGetValue(spawnId, out var brood) && brood.Count >= maxUnits)
            boss.extFilteredPhaseShots.Remove(skill);
    }
}
