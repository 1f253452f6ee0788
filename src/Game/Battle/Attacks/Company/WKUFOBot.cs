namespace Torvane;

/// <summary>
/// Mends the parts of a disc boss: it turns its arm to the one that needs it most, and heals it stroke by stroke. Those that fire just now it
/// leaves alone. Nearly dead itself, it mends itself first. Its clips call what begins with "On".
/// </summary>
public class WKUFOBot : Component
{
    const float REACH_ANGLE = 5, HP_SWITCH_GAP = 0.2f, SWITCH_INTERVAL = 3, QuarterTurn = 90;
    const float Weak = 0.2f, Well = 0.8f, ForItself = 0.33f;

    public WKBoss_Disc disc;
    public Animator anim;
    public Enemy enemy;
    public WKBossController boss;
    public Transform container;            // its arm
    public float repairHpPerSec = 400;     // what a stroke gives
    public float rotSpeed = 2;             // quarters a second
    public WKBaseModule currentModule;

    bool isBroken;

    protected override void OnPhysicsStep()
    {
        if (enemy.hp <= 0)
            return;
        if (enemy.hpPercent < Weak)
            isBroken = true;
        else if (enemy.hpPercent > Well)
            isBroken = false;
        anim.Set("SelfRepair", isBroken);
        if (currentModule != null && !IsModuleRepairable(currentModule))
            currentModule = null;
        var isThere = false;
        if (currentModule == null || isBroken)
            container.LocalRotation += WKUtils.ShortWay(-container.LocalRotation) * Math.Min(1, rotSpeed * Time.PhysicsStep);
        else
        {
            var left = WKUtils.ShortWay(currentModule.Transform.Rotation - container.Rotation);
            var most = rotSpeed * QuarterTurn * Time.PhysicsStep;
            isThere = MathF.Abs(left) < REACH_ANGLE;
            container.Rotation += isThere ? left : Math.Clamp(left, -most, most);
        }
        anim.Set("Working", isThere);
    }

    public void OnDoneIntro() => Run(CorSwitchCheck());

    public void OnRepair()
    {
        if (currentModule != null)
            Mend(currentModule, repairHpPerSec);
    }

    public void OnSelfRepair() => Mend(enemy, repairHpPerSec * ForItself);

    public bool IsModuleRepairable(WKBaseModule module) =>
        !module.isDead && module.hp < module.maxHp && (disc == null || !disc.GetCurrentShotSet().modules.Contains(module));

    /// <summary>The part with the least of its health left, among those that it may mend.</summary>
    public WKBaseModule GetModuleToRepair() => boss == null || boss.isDead ? null
        : boss.childModules.Where(module => module != null && module.Host.Active && IsModuleRepairable(module)).MinBy(static module => module.hpPercent);

    /// <summary>It raises nobody from the dead.</summary>
    static void Mend(Enemy patient, float health)
    {
        if (patient.hp > 0)
            patient.health = Math.Min(patient.hp + health, patient.maxHp);
    }

    IEnumerator<Wait> CorSwitchCheck()
    {
        while (enemy.hp > 0)
        {
            if (GetModuleToRepair() is { } worst
                && (currentModule == null || currentModule.hp >= currentModule.maxHp || worst.hpPercent < currentModule.hpPercent - HP_SWITCH_GAP))
                currentModule = worst;
            yield return SWITCH_INTERVAL;
        }
    }
}
