namespace Torvane;

/// <summary>Brings a whole group back to life, but only some time after its last one fell.</summary>
public class WKEnemyReEnabler : Component
{
    public Enemy[] enemies = [];
    public SceneObject[] extras = [];             // come back with them
    public float allDeadDelay = 10;
    public Action onRespawn, onRespawnAllDead;

    public bool allDead;
    public double spawnAvailTime;                 // from then on they may

    public void Check()
    {
        var wereDead = allDead;
        allDead = !Array.Exists(enemies, static enemy => enemy is { hp: > 0 });
        if (allDead && !wereDead)
            spawnAvailTime = Time.Now + allDeadDelay;
    }

    public void RespawnAll()
    {
        var wereDead = allDead;
        Check();
        if (Time.Now < spawnAvailTime)
            return;
        foreach (var enemy in enemies)
            if (enemy != null)
            {
                enemy.hp = enemy.maxHp;
                enemy.Host.SetActive(true);
                enemy.HealToFull();
            }
        foreach (var extra in extras)
            extra?.SetActive(true);
        allDead = false;
        (wereDead ? onRespawnAllDead : onRespawn)?.Invoke();
    }

    protected override void OnEnabled()
    {
        // Who has fallen in its last life has rested since.
        allDead = !Array.Exists(enemies, static enemy => enemy is { hp: > 0 });
        Run(CorCheck());
    }

    IEnumerator<Wait> CorCheck()
    {
        while (true)
        {
            yield return 1;
            Check();
        }
    }
}
