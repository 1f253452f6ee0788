namespace Torvane;

/// <summary>The traps of a battle.</summary>
public partial class TrapManager : Component
{
    public static TrapManager instance;

    /// <summary>Until then, in the time of the match, attacks are thrown back.</summary>
    public float reflectEndTime;

    /// <summary>When the next booster of a match may be used.</summary>
    public float pvpBoosterNextAvail;

    // What the opponent's traps do to the enemies on the field, and how many they have changed.
    public bool isFrozen, isShield, isBombBullet;
    public int countEnemyFrozen, countEnemyShield, countEnemyBomb, maxEnemyShield;

    public TrapExploseArena trapExplose;

    public TrapPredatorWings trapEnemySpawn;

    // What enemies leave when they die, and do while they live.
    public TrapElectricBarrier trapElectricBarrier;
    public TrapPoisonBull trapPoisonBull;
    public TrapEvilWings trapDarkMist;
    public EnemyDarkMist enemyMist;

    /// <summary>Matches without limits do not let anybody wait for long.</summary>
    public void OnUsePvpBooster(float cooldown)
    {
        if (IsFree)
            cooldown = Math.Min(cooldown, PvpConfig.instance.maxClBoCd);
        if (GameManager.Instance.hud != null)
            GameManager.Instance.hud.boosterMaxCd = cooldown;
        pvpBoosterNextAvail = (float)Time.Now + cooldown;
    }

    /// <summary>A battle brings its own, which sleeps until somebody needs it.</summary>
    public static void InitInstance()
    {
        if (instance != null)
            return;
        if (GameManager.Instance is { trapManager: { } own })
            own.Host.SetActive(true);
        else
            Content.Load("TrapManager").Make();
    }

    protected override void OnWake() => instance = this;

    protected override void OnBegin()
    {
        StartLevelTraps();
        if (GameManager.Instance is PvPGameManager)
            StartMatch();
    }
}
