namespace Torvane;

/// <summary>The same outside the card mode: the enemy's own ice and fire in place of that mode's statuses.</summary>
[StandIn]
public partial class EnemyNImpact : EnemyXImpact
{
    public override void StartEffect(AOEDamage.EFFECT type, float time, float damage)
    {
        if (time <= 0 || enemy == null || enemy.hp <= 0)
            return;
        if (type == AOEDamage.EFFECT.FREEZE)
            enemyFly?.BeFrozen(time);
        else if (type == AOEDamage.EFFECT.BURN)
            enemy.ApplyBurned(time, 0);
    }
}
