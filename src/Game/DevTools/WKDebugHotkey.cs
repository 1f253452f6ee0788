namespace Torvane;

/// <summary>The developers' panel, with F1 on any screen. It is there with <c>./play --dev</c>.</summary>
public partial class WKDebugHotkey : Component
{
    public static WKDebugHotkey instance;

    /// <summary>A boss that the panel asked for is on its way.</summary>
    public static bool waitingBossLoad;

    public bool infiniteBoosters;

    /// <summary>The dragon's bomb and the shield of scales are augmented, and what they send to the others of a match strikes here.</summary>
    public bool isAugmented, fakePvp;

    public int startShip;            // the ship that the panel wants, or 0

    public int tasPower;             // the weapon level that the panel wants, or 0
    public bool isShooting = true;
    public string dcTestWave = "";   // plays in place of every wave of a daily challenge

    string bossId = "";              // as in "24-2": comes in place of every boss of a boss battle or a match
    float bossHealth;                // how many times as much the next boss has; 0 leaves it
    int deaths;

    /// <summary>The boss that the panel wants in place of the battle's own.</summary>
    public string ChooseBossId(string bossId) => this.bossId == "" ? bossId : $"LevelBoss{this.bossId}";

    /// <summary>The stronger health is for one boss.</summary>
    public void OnFinishBossLoad(SceneObject boss)
    {
        if (bossHealth > 0)
            LevelManager.SetBossHP(boss, 0, 0, newHpChangeMult: bossHealth);
        (bossHealth, waitingBossLoad) = (0, false);
    }

    public void OnClickToggleAI(bool on) => WKPlayerAI.Switch(on);

    public void ShowText(string text)
    {
        Log.Warn(text);
        ToastManager.Show(text);
    }

    /// <summary>The deaths of a ship that cannot die.</summary>
    public void CountDeath() => ToastManager.Show($"Death {++deaths}");

    protected override void OnWake() => instance = this;

    [Tests("Battle")]
    static (string, Action)[] Battle() =>
    [
        ("The same scene anew", TransScene.ReloadScene),
        (Is("The ship flies itself", WKPlayerAI.isEnabled), static () => WKPlayerAI.Switch(!WKPlayerAI.isEnabled)),
        (Is("It cannot die", !WKBufferLite.canDie), static () => WKBufferLite.Set_CanDie(!WKBufferLite.canDie)),
        (Is("It holds its fire", !instance.isShooting), static () => instance.isShooting = !instance.isShooting),
        (Is("Boosters never end", instance.infiniteBoosters), static () => instance.infiniteBoosters = !instance.infiniteBoosters),
        (Is("Bomb and shield are augmented", instance.isAugmented), static () => instance.isAugmented = !instance.isAugmented),
        (Is("What they send to others strikes here", instance.fakePvp), static () => instance.fakePvp = !instance.fakePvp),
        (Is("Begins with ship N", instance.startShip), static () => instance.startShip = Number),
        (Is("Weapon at level N", instance.tasPower), static () => instance.tasPower = Number),
        ("Drone N comes", static () => PoolUtils.Spawn<BonusMiniController>("BonusMini", new(0, 5)).SetType(Math.Clamp(Number, 1, SyncDataUtil.MAX_DRONE) - 1)),
        (Is("Boss N, as 24-2", instance.bossId), static () => instance.bossId = Word),
        (Is("Next boss has N times the health", (int)instance.bossHealth), static () => instance.bossHealth = Number),
        (Is("Challenge of wave N, as 12-3", instance.dcTestWave), static () => instance.dcTestWave = Word),
        (Is("Health of enemies", WKDebug.showEnemyHp), static () => WKDebug.showEnemyHp = UpdateProfileBehaviour.config.kestruneHp = !WKDebug.showEnemyHp),
        (Is("Damage a second", ExtraConfig.instance.mdps), static () => ExtraConfig.instance.mdps = !ExtraConfig.instance.mdps),
        (Is("Ship 5's beam splashes", PlayerController.Instance != null && PlayerController.Instance.laser5splashDmgEnabled),
            static () => Weapon(static gun => gun.laser5splashDmgEnabled = !gun.laser5splashDmgEnabled)),
        (Is("Ship 5's beam burns on", PlayerController.Instance != null && PlayerController.Instance.laser5UseDoT),
            static () => Weapon(static gun => gun.laser5UseDoT = !gun.laser5UseDoT)),
        (Is("Ship 6's bullets do not burst", PlayerController.ship6_noFrags), static () => PlayerController.ship6_noFrags = !PlayerController.ship6_noFrags),
    ];

    static void Weapon(Action<PlayerController> change)
    {
        if (PlayerController.Instance != null)
            change(PlayerController.Instance);
    }

    internal static string Is(string name, bool isOn) => isOn ? $"{name}: on" : name;

    static string Is(string name, int value) => value != 0 ? $"{name}: {value}" : name;

    static string Is(string name, string value) => value != "" ? $"{name}: {value}" : name;
}
