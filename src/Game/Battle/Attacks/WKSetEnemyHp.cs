namespace Torvane;

/// <summary>Sets or adds to the health of an enemy, in points or in percent of its most.</summary>
public class WKSetEnemyHp : Component
{
    public Enemy target;                          // the one it hangs on, where nobody says
    public float addMult = 1;                     // on all percentages that are added; to points it is added itself
    public float fixedPercent = 20;
    public bool clamped = true;                   // never above its most
    public bool setWhileDead;

    public void SetHp(float amount)
    {
        if (target == null || !setWhileDead && target.hp <= 0)
            return;
        target.health = clamped ? Math.Clamp(amount, 0, target.maxHp) : amount;
    }

    public void SetHpPercent(float percent)
    {
        if (target != null)
            SetHp(target.maxHp * percent / 100);
    }

    public void AddHp(float amount)
    {
        if (target != null)
            SetHp(target.hp + amount + addMult);
    }

    public void AddHpPercent(float percent)
    {
        if (target != null)
            SetHp(target.hp + addMult * target.maxHp * percent / 100);
    }

    public void AddFixedPercent() => AddHpPercent(fixedPercent * addMult);

    protected override void OnEnabled() => target ??= InParents<Enemy>();
}
