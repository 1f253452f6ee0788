namespace Torvane;

/// <summary>A circle that hurts again and again. A boss feels it once, however many of its parts stand in it.</summary>
public sealed class PveDotZoneLite : Component
{
    public float radius = 3;
    public bool radiusMultScale;
    public float damagePerTick = 10, tickInterval = 0.5f;
    public DamageType damageType = DamageType.Pure;
    public float lvlBullIncrMult = 1;             // what each weapon level adds; 0 is nothing
    public float bossMult = 2;

    readonly Dictionary<WKBossController, int> partsInside = [];
    double nextTickTime;

    protected override void OnBegin() => nextTickTime = Time.Now + tickInterval;

    protected override void OnFrame()
    {
        if (Time.Now < nextTickTime)
            return;
        nextTickTime = Time.Now + tickInterval;
        DamageEnemiesInRange();
    }

    public void DamageEnemiesInRange()
    {
        if (!GameManager.hasInstance)
            return;
        var reach = radiusMultScale ? radius * Transform.LocalScale.X : radius;
        var inside = GameManager.Instance.GetAliveEnemiesInCircleByRaycast(Transform.Position, reach, true);
        inside.RemoveAll(static enemy => !enemy.enableDamage); // a shut part of a boss takes no share from the open ones
        var damage = damagePerTick;
        if (lvlBullIncrMult > 0 && PlayerController.Instance != null)
            damage *= 1 + lvlBullIncrMult * PlayerController.Instance.levelBull;
        partsInside.Clear();
        foreach (var enemy in inside)
            if (BossOf(enemy) is { } boss)
                partsInside[boss] = partsInside.GetValueOrDefault(boss) + 1;
        foreach (var enemy in inside)
        {
            var share = BossOf(enemy) is { } boss ? bossMult / partsInside[boss] : enemy.isBoss || enemy is WKBaseModule ? bossMult : 1;
            enemy.TakeDamageByLazer(damage * share, 0, damageType, 1);
        }
    }

    static WKBossController BossOf(Enemy enemy) => enemy is WKBaseModule { parentBossController: { } boss } and not WKBossController ? boss : null;
}
