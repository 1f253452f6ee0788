/*
 * Takes hits for an enemy and passes them to its Enemy and EnemyFly, which Initialize must set
 * first. TakeDamage scales the damage by MulDamage, remembers the attacker for the statuses that
 * follow and credits the skill behind the hit. Hops and hit pictures are separate calls and change
 * no health. OnDisabled ends the statuses and resets what was set for this life, so that the next
 * one starts without them.
 */
namespace Torvane;

/// <summary>An enemy as a target of areas and skills.</summary>
public partial class EnemyXImpact : Component, IDamageable
{
    const float HopTime = 0.2f, SplashTime = 0.5f;

    public static event Action<Transform, Enemy> OnEnemyDie;

    public Enemy enemy;
    public EnemyFly enemyFly;
    public float MulDamage = 1;

    /// <summary>Who hurt it last: the statuses that follow are his.</summary>
    public SceneObject Attacker;

    public float Hp => enemy != null ? enemy.hp : 0;

    public static void RaiseEnemyDie(Transform at, Enemy enemy) => OnEnemyDie?.Invoke(at, enemy);

    public void Initialize(Enemy enemy, EnemyFly fly) => (this.enemy, enemyFly) = (enemy, fly);

    /// <summary>True when the bullet flies on, and the enemy's own handling of it ends.</summary>
    public bool PenetrateImpact(BulletController bullet, Transform at)
    {
        if (bullet.typeBull != BulletController.RADUVIZOZ_PENETRATE)
            return false;
        BulletController.SpawnImpact("EffHitBull8Skin1", at.Position, 0, ImpactType.BulletImpact, false, 1);
        return true;
    }

    public virtual float TakeDamage(int damage, SceneObject source)
    {
        if (enemy == null || enemy.hp <= 0)
            return 0;
        // A shielded enemy reports its health unchanged, and the source is not remembered as the
        // attacker.
        if (enemy.protectByShield)
            return enemy.hp;
        // A hit without a source leaves the earlier attacker in place.
        Attacker = source ?? Attacker;
        if (source?.InParents<RaduvizoZSkill>() is { } skill)
            skill.Dealt += Math.Min(enemy.hp, MulDamage * damage);
        // The skill's credit is counted before this, while hp is still what it was before the hit.
        // With 30 hp, MulDamage 1.5 and damage 40, the hit is 60 but the skill gets 30.
        enemy.TakeDame((int)(MulDamage * damage));
        enemyFly?.TakeDmg();
        return enemy.hp;
    }

    /// <summary>Only what hops when it is hit does so here, and no boss.</summary>
    public virtual void RunTakeDamageAnim(float intensity)
    {
        if (enemy == null || !enemy.Host.Active || enemy.checkTake || Transform.Count == 0 || !enemy.jumpOnHit || enemy.boss)
            return;
        // Blocks another hop while this one runs; a second would start from a raised LocalPosition
        // and leave the body there.
        enemy.checkTake = true;
        var body = Transform[0];
        body.LocalJumpTo(body.LocalPosition, body.LocalPosition.Y + intensity, 1, HopTime).Then(enemy.EndTake);
    }

    /// <summary>
    /// Only ExplodeSpecial uses the scale, and a type without a case shows nothing.
    /// </summary>
    public virtual void SpawnHitImpact(IDamageable.HitImpactType type, float scale)
    {
        var at = Transform.Position;
        switch (type)
        {
            case IDamageable.HitImpactType.Laser:
                BulletController.SpawnImpact("EffHitBull8", at, 0, ImpactType.BulletImpact, true, 1);
                break;
            case IDamageable.HitImpactType.ExplodeSpecial:
                BulletController.SpawnImpact("ExplosionSpecial", at, 0, ImpactType.BulletImpact, true, scale);
                break;
            case IDamageable.HitImpactType.Penetrate:
                BulletController.SpawnImpact("EffHitBull8Skin1", at, 0, ImpactType.BulletImpact, false, 1);
                break;
            case IDamageable.HitImpactType.Slash:
                PoolUtils.Despawn(PoolUtils.Spawn("SlashHitVFX", at), SplashTime);
                break;
            case IDamageable.HitImpactType.Toxic:
                PoolUtils.Despawn(PoolUtils.Spawn("ToxicHitVFX", at), SplashTime);
                break;
        }
    }

    protected override void OnDisabled()
    {
        // Each Stop must lead to RemoveEffect, which shortens the list; that is why the first is
        // taken again and again, and why the loop ends.
        while (effects.Count > 0)
            effects[0].Stop();
        MulDamage = 1;
        Attacker = null;
    }
}
