namespace Torvane;

/// <summary>Sinks onto the convoy. Hits only push it up again, and out of the field it is gone.</summary>
public sealed class WKPushableBox : Enemy
{
    const float Gone = 7.6f, Reach = 0.75f, Bang = 5;

    public WKCD_Ally ally;
    public float sinks = 0.9f;             // units a second
    public float push = 0.01f;             // that it gains for each point of damage
    public float fastest = 3.5f, brakes = 2.2f;

    float speed;

    protected override void OnWake()
    {
        enemyOld = dontDestroy = true;
        canDie = false;
        base.OnWake();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        speed = 0;
    }

    public override void TakeDamage(float damage, DamageType dmgType)
    {
        base.TakeDamage(damage, dmgType);
        speed = Math.Min(fastest, speed + push * damage);
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        speed = Math.Max(0, speed - brakes * Time.Delta);
        Transform.Position += new Vector2(0, speed - sinks) * Time.Delta;
        var isThere = ally != null && Vector2.Distance(ally.Transform.Position, Transform.Position) < Reach;
        if (isThere)
        {
            BulletController.SpawnImpact("Explosion", Transform.Position, 0, ImpactType.DeadExplosion, true, 1);
            ally.Hurt(Bang);
        }
        if (isThere || Transform.Position.Y > Gone)
            Host.Destroy();
    }
}
