namespace Torvane;

/// <summary>What expert items and wings let the ship do: an electric blast, a turret, columns of ice and fire, smaller bosses.</summary>
public partial class Player
{
    public SceneObject empBlast;
    public WKPointDefence pointDefence;
    public Routine corActivatePointDefence;
    public WKIceColumn iceColumn;
    public WKFlameColumn flameColumn;
    public float flameColumnDamage = 500;
    public SceneObject flameColumnIndicator;

    // What others play on the ship
    public Template fxBurningWing = Content.Load("Pools/BurningField");
    public SceneObject fxUpgradeBullet;
    public Particles fxElectric;                  // the first jump of a chain leaves the ship
    public Sound acEggSplash = "etfx_explosion_bubble";

    public List<Enemy> emberstarWingBosses = [];
    public Sound shrinkBossSound = "Shield Down", enlargeBossSound = "ShieldStart1";

    public void UseEmpBlast(float duration)
    {
        Reshow(empBlast);
        foreach (var enemy in GameManager.aliveEnemies.ToArray())
            enemy.GotHitByEMP(duration);
    }

    public void ActivatePointDefence(float dur)
    {
        if (pointDefence != null)
            Restart(ref corActivatePointDefence, _ActivatePointDefence(dur));
    }

    public void ActivateIceColumn(float frozen = 3) => Raise(ref iceColumn, "IceColumn", column => column.frozenDur = frozen);

    public void ActivateFlameColumn() => Raise(ref flameColumn, "FlameColumn", column => column.damage = flameColumnDamage);

    /// <summary>A column of fire is armed, and rises a moment later.</summary>
    public void InitFlameColumn(float damage)
    {
        const float ArmingTime = 0.7f;
        if (damage > 0)
            flameColumnDamage = damage;
        Reshow(flameColumnIndicator);
        Battle.After(ArmingTime, ActivateFlameColumn); // the ship's own calls end with each safe zone
    }

    /// <param name="invincibleDur">Seconds in which the bosses cannot be hurt.</param>
    public void WeakenBossSize(float invincibleDur)
    {
        emberstarWingBosses = [.. GameManager.aliveBosses];
        if (emberstarWingBosses.Count == 0)
        {
            Log.Info("No bosses found in the scene.");
            return;
        }
        SoundManager.Instance.PlaySoundFx(shrinkBossSound);
        foreach (var boss in emberstarWingBosses)
            boss.ApplyShrink(ItemManager.GetSuperWingStar(SuperWings.EmberstarHawk), invincibleDur);
    }

    public void EndWeakenBossSize()
    {
        if (emberstarWingBosses.Count == 0)
        {
            Log.Info("No bosses found in the scene.");
            return;
        }
        SoundManager.Instance.PlaySoundFx(enlargeBossSound);
        foreach (var boss in emberstarWingBosses)
            if (boss != null)
                boss.RemoveShrink(ItemManager.GetSuperWingStar(SuperWings.EmberstarHawk));
    }

    static void Reshow(SceneObject effect)
    {
        effect?.SetActive(false);
        effect?.SetActive(true);
    }

    void Raise<T>(ref T column, string name, Action<T> arm = null) where T : WKInstantColumn
    {
        Vector2 at = new(Transform.Position.X, 0);
        if (column == null)
            column = PoolUtils.Spawn<T>(name, at);
        if (column == null)
            return;
        column.Transform.Position = at;
        column.Host.SetActive(true);
        arm?.Invoke(column);
        column.Activate(true);
    }
}
